import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "./choose";

/** The first ten years begin with the school bag, when nobody plans or manages anything yet. */
export const childhoods: Record<TenGod, Pair> = {
  比肩: [
    "这十年你常说“我自己来”，也有一个非要挨着坐的朋友。鞋带是自己学会系的。",
    'These are the years of "let me do it," and of the friend you had to sit next to. You taught yourself to tie your shoes.',
  ],
  劫财: [
    "这十年玩伴成群，零食和秘密都分着吃。分得匀不匀，当时可是天大的事。",
    "Ten years with a crowd of kids, splitting snacks and secrets. Whether it was split fairly was a very serious matter.",
  ],
  食神: [
    "这十年有件事，你一做就忘了吃饭。记住它是什么，往后用得上。",
    "In these ten years there's something you forget dinner over. Remember what it was: it's still a good clue.",
  ],
  伤官: [
    "这十年你问的“为什么”，大人答不完。有几个，到现在也没人答上来。",
    "You ask more whys in these ten years than the grown-ups have answers for. A few are still open.",
  ],
  偏财: [
    "这十年放学总要绕点路，沿街的小店你都认得。口袋里常有捡来的东西。",
    "Ten years of taking the long way home and knowing every store along it. There's usually something in your pocket that you found.",
  ],
  正财: [
    "这十年装得进一个铁盒子，里面有几样东西，你一清二楚。谁动过，你也知道。",
    "These ten years fit into a tin box, and you know exactly what's in it. You also know when someone's been at it.",
  ],
  偏官: [
    "这十年有一位严格的老师，当时你躲着走，后来却常学他说话。",
    "There's a strict teacher in these ten years. You took the other hallway then, and you've been quoting them ever since.",
  ],
  正官: [
    "这十年老师发本子，常叫你帮忙。红灯的时候，你会拉住想跑的那一个。",
    "In these ten years you're the kid who gets to hand out the papers. At a red light, you hold on to the one who wants to run.",
  ],
  偏印: [
    "这十年你有个只有自己知道的角落，书和怪主意都藏在那里。有人喊吃饭，你总是最后一个听见。",
    "In these ten years you have a corner nobody knows about, full of books and odd ideas. You're the last to hear that dinner's ready.",
  ],
  正印: [
    "这十年有人给你留着灯、留着饭。那个味道，你到现在还认得。",
    "Somebody keeps a light on and a plate warm for you in these ten years. You'd still know that smell anywhere.",
  ],
};
