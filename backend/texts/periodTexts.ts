import type { TenGod } from "#/backend/chart/pairs";
import type { DayTie } from "#/backend/chart/ties";
import type { Pair } from "./choose";

/** What ten years under a ten god tend to be about. */
export const decades: Record<TenGod, readonly [Pair, Pair]> = {
  比肩: [
    [
      "这十年常要自己拿主意，也会遇到和你很像的同伴。",
      "Ten years of making up your own mind, and of meeting people a lot like you.",
    ],
    [
      "这十年练的是站稳：别人都说好，你还要自己觉得好。",
      "These ten years are about footing: when everyone says it's good, you still want to think so yourself.",
    ],
  ],
  劫财: [
    [
      "这十年身边人多，谁欠谁一顿饭，到后来谁也说不清。",
      "Ten years full of people. By the end, nobody can say who owes whom a dinner.",
    ],
    [
      "这十年你会分出去不少，也从别人那里学到不少。",
      "You give away a good deal in these ten years, and you learn a good deal in return.",
    ],
  ],
  食神: [
    [
      "这十年适合养一门手艺，日子会越过越有味道。",
      "Ten years for growing a craft. The days gain flavor as they go.",
    ],
    [
      "这十年不必赶，做喜欢的事反而走得远。",
      "No hurry in these ten years. Doing what you enjoy takes you far.",
    ],
  ],
  伤官: [
    [
      "这十年想法多，话也多，作品是最好的出口。",
      "Ten years full of ideas and opinions. Make something; it's the best way to let them out.",
    ],
    [
      "这十年你会挑战旧规矩，记得带上愿意听的人。",
      "You take on some old rules in these ten years. Bring along the people who'll listen.",
    ],
  ],
  偏财: [
    [
      "这十年走动多，机会在路上，也在人情里。",
      "Ten years on the move. The chances are on the road, and among friends.",
    ],
    [
      "这十年眼界打开，什么都想试，一回只试一样。",
      "The world gets wider in these ten years, and you want to try it all. Try one thing at a time.",
    ],
  ],
  正财: [
    ["这十年靠积累，一砖一瓦都看得见。", "Ten years of building, and you can see every brick."],
    [
      "这十年日子落到实处：屋里、手上、锅里，一样样都有着落。",
      "Life gets practical in these ten years: the house, the work in your hands, what's for dinner, one after another.",
    ],
  ],
  偏官: [
    [
      "这十年常有人把难题交给你，你会发现自己比想的能扛。",
      "People bring you the hard ones in these ten years, and you find out that you can carry more than you thought.",
    ],
    [
      "这十年有几段上坡路，睡眠和朋友是你的后方。",
      "These ten years have a few uphill stretches. Sleep and friends are your base camp.",
    ],
  ],
  正官: [
    [
      "这十年会有人把事情托付给你，名声来自一次次守信。",
      "People trust you with things in these ten years. A good name is made of kept promises.",
    ],
    [
      "这十年有规矩可依，适合在一个地方做深。",
      "There's order to lean on in these ten years. Go deep in one place.",
    ],
  ],
  偏印: [
    [
      "这十年向内走，适合钻研一门冷静的学问。",
      "Ten years of turning inward, good for studying something quiet and deep.",
    ],
    [
      "这十年你需要更多独处，灵感多在安静里来。",
      "You need more time alone in these ten years. The ideas come when it's quiet.",
    ],
  ],
  正印: [
    [
      "这十年有人愿意教你、护着你，好好学，也好好歇。",
      "In these ten years people want to teach you and look out for you. Learn well, and rest well.",
    ],
    [
      "这十年适合补课：补没看的书、没睡的觉、没和家人说完的话。",
      "Ten years for catching up: on books, on sleep, on talks with the family that were never finished.",
    ],
  ],
};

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

export const decadeTides: Record<"high" | "middle" | "low", readonly Pair[]> = {
  high: [
    [
      "心里有把握的时候，试一次从前不敢试的。",
      "While you feel this sure of yourself, try what you never dared to try.",
    ],
    [
      "顺水的船也要看方向，每年定一个小目标。",
      "Even with the current, a boat needs steering. Set one small goal a year.",
    ],
    ["收成好的年份，记得留种子。", "In the good harvest years, put some seed aside."],
    [
      "门开得大，进来的人和事都可以挑一挑。",
      "The door is wide open, so be choosy about who and what comes in.",
    ],
    [
      "这步运的五行正合你用，一直想做的那件事，可以排进来。",
      "The elements of this period suit you, so make room for what you've always wanted to do.",
    ],
    [
      "种一棵结果慢的树，先在树荫里坐着。",
      "Plant a tree that's slow to bear fruit, and sit in its shade meanwhile.",
    ],
    ["走起来省力，别忘了给身边的人搭把手。", "The going is easy. Give the people beside you a hand."],
    [
      "底子厚的时候，正好修一修长久的关系。",
      "With solid ground under you, look after the friendships that last.",
    ],
  ],
  middle: [
    ["平常日子占多数，把它们过好就赢了。", "Most of it is ordinary days. Live those well, and you've won."],
    ["不必等风来，划几下桨也会走。", "Don't wait for the wind. A few strokes of the oar will do."],
    ["小决定比大转弯更能改变这段路。", "Small decisions shape this stretch more than sharp turns."],
    ["给自己留一门爱好，忙的时候它会接住你。", "Keep one hobby. It'll catch you when things get busy."],
    ["有顺风也有顶风，按自己的节奏来。", "Some tailwind, some headwind. Keep your own pace."],
    ["天气时晴时雨，常备一把伞就好。", "Sun and showers take turns. Keep an umbrella by the door."],
    ["每年回头看一次，方向就不会偏太远。", "Look back once a year, and you won't drift far."],
    [
      "一半靠环境，一半靠习惯，习惯在你手里。",
      "Half of it is circumstance and half is habit. The habits are yours.",
    ],
  ],
  low: [
    ["期限放宽一点，事情反而做得成。", "Give yourself looser deadlines, and things get done after all."],
    ["冬天不种地，正好修农具、读读书。", "Nobody plows in winter. Mend the tools, and read."],
    ["少添新的，留下的每一样都会更亲。", "Add little, and whatever stays grows dearer."],
    ["身体说累的时候，信它一次。", "When your body says it's tired, believe it."],
    [
      "力气省着点花，先把觉睡好，再谈远方。",
      "Spend your strength with care, and look after your sleep before you look at the horizon.",
    ],
    ["适合收一收摊子，把一件事做细。", "A time to close a few stalls and do one thing beautifully."],
    ["走得慢的时候，路边的东西看得清。", "When you walk slowly, you see what's by the road."],
    ["多向人开口，这十年不必一个人走。", "Ask for help more often. Nobody said you had to walk this alone."],
  ],
};

/** A life meets harmony and friction up to three times. */
export const decadeTies: Record<DayTie, readonly Pair[]> = {
  clash: [
    [
      "途中也许会换一次环境，早点留意自己真正想住的地方。",
      "You may change your surroundings along the way, so notice early where you'd like to live.",
    ],
  ],
  combination: [
    ["亲近的关系会是这段路上的暖意。", "The people close to you are the warmth of this stretch."],
  ],
  harmony: [
    ["一群同路人会替你省下不少力气。", "Good company on the road saves you a lot of effort."],
    [
      "找得到合拍的人，很多事不用解释第二遍。",
      "You'll find people in tune with you, and you won't have to explain things twice.",
    ],
    [
      "朋友的朋友里，会有人一起走很久。",
      "Among your friends' friends is somebody who'll walk along for years.",
    ],
  ],
  friction: [
    [
      "小摩擦难免，话说开了就不留疤。",
      "There will be some friction. Talk it over, and it won't leave a scar.",
    ],
    ["有些人要隔一臂远才相处得好。", "Some people are easier to get along with at arm's length."],
    [
      "吵架的时候，记得你们原本站在同一边。",
      "When you argue, remember that you started out on the same side.",
    ],
  ],
  same: [
    [
      "老习惯会回来找你，好的留下，旧的道别。",
      "Old habits will come back to visit. Keep the good ones and wave goodbye to the rest.",
    ],
  ],
};
