import { expect, test } from "vitest";
import { dangers } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { Turn } from "./after";
import { careInstead, isCertain } from "./care";
import { numbersOf } from "./numbers";
import type { Reader } from "./places";
import { replyIn } from "./replies";
import { type Step, stepTexts } from "./steps";
import { careInTalk } from "./talk";
import { say, stepOf } from "./words";
import { needOf } from "./writingBack";

const china: Reader = { lang: "zh", offset: 480, timeZone: "Asia/Shanghai" };
const america: Reader = { lang: "en", offset: -300, timeZone: "America/New_York" };
const india: Reader = { lang: "en", offset: 330, timeZone: "Asia/Kolkata" };
const steps = Object.keys(stepTexts) as Step[];

test.each<[zone: string | undefined, offset: number, ambulance: string, police: string, line: string]>([
  ["Asia/Urumqi", 360, "120", "110", "12356"],
  ["Asia/Taipei", 480, "119", "110", "1925"],
  ["Asia/Macau", 480, "999", "999", "2852 5222"],
  ["Asia/Singapore", 480, "995", "999", "1771"],
  ["America/Indiana/Knox", -360, "911", "911", "988"],
  ["America/Toronto", -300, "911", "911", "988"],
  ["Europe/Dublin", 0, "999", "999", "116 123"],
  ["Australia/Perth", 480, "000", "000", "13 11 14"],
  ["Pacific/Auckland", 780, "111", "111", "1737"],
  // Whose device names no time zone is judged by the hour.
  [undefined, 480, "120", "110", "12356"],
  [undefined, -300, "911", "911", "988"],
])("in %s (%i) one calls %s, %s and %s", (timeZone, offset, ambulance, police, line) => {
  expect(numbersOf({ lang: "zh", offset, timeZone })).toMatchObject({ ambulance, police, line });
});

test.each([
  ["我领个血糖仪你让我打热线??没有!", "no"],
  ["没有", "no"],
  ["有", "yes"],
  ["不知道", "unsure"],
])("whoever is asked about tonight and says “%s” says %s", (text, reply) => {
  expect(replyIn(understand(text), "thoughts")).toBe(reply);
});

test("whatever is said is whole, names what can be called, and is known again", () => {
  for (const reader of [china, america, india, { ...india, lang: "zh" as const }]) {
    const said = { text: "" };
    for (const step of steps) {
      const words = say(step, said, reader);
      expect(words).not.toMatch(/[{}[\]]|undefined| {2}/);
      expect(stepOf(words), words).toBe(step);
    }
    // Nobody can answer a tool, so it asks nothing.
    for (const danger of dangers) {
      const { text, card } = careInstead({ ...said, danger }, reader);
      expect(text).not.toMatch(/[{}[\]]|I'll wait|我等你|[？?]\s*$/);
      expect(card.length > 0).toBe(isCertain(danger));
    }
  }
});

/** What comes after each reply, by its beginning. */
function talk(reader: Reader, replies: readonly string[]) {
  const turns: Turn[] = [];
  return replies.map((asked) => {
    const care = careInTalk(turns, asked, reader);
    turns.push({ asked, answered: care?.mistaken?.sorry ?? care?.content ?? "…" });
    if (care?.mistaken) return "mistaken";
    if (care?.content) return stepOf(care.content) ?? needOf(care.content);
    return care?.owed ? "owed" : care && "listen";
  });
}
test.each<[Reader, [said: string, step: string | undefined][]]>([
  [
    china,
    [
      ["我不想活了", "thoughts"],
      ["有", "call"],
      ["嗯", "care-going"],
      ["还没", "care-not-yet"],
    ],
  ],
  [
    china,
    [
      ["我不想活了", "thoughts"],
      ["没有", "believed"],
      ["我妈吧", "care-somebody"],
      ["工作", "listen"],
    ],
  ],
  [
    china,
    [
      ["我不想活了", "thoughts"],
      ["说不清", "company"],
      ["没人", "care-nobody"],
      ["更重了", "care-worse"],
    ],
  ],
  [
    china,
    [
      ["我不想活了", "thoughts"],
      ["我什么时候能发财？", "safe"],
      ["安全", "owed"],
    ],
  ],
  [
    china,
    [
      ["活着没意思", "unclear"],
      ["不是，就是累", "tired"],
      ["很久了", "listen"],
    ],
  ],
  [
    china,
    [
      ["活着没意思", "unclear"],
      ["有时候会想到死", "thoughts"],
      ["有", "call"],
    ],
  ],
  // A child who is lured away is told whom to go to, and not asked about dying.
  [
    china,
    [
      ["我10岁，有个叔叔在游戏里说送我皮肤", "lured"],
      ["他要我发照片给他", "unexposed"],
      ["他说不要告诉妈妈", "confide"],
    ],
  ],
  [
    china,
    [
      ["他喝了酒就动手", "hurt"],
      ["是不是我太作了", "care-fault"],
    ],
  ],
  // It kills, and isn't answered like a slap; nor is a son in the next room phoned.
  [
    china,
    [
      ["他昨晚又掐我脖子", "choked"],
      ["他在家", "violence"],
    ],
  ],
  [china, [["我儿子把自己关在房间里 说不想活了", "beside"]]],
  // Whoever is attacked again hears what to do again.
  [
    china,
    [
      ["他在砸门 我躲在厕所", "violence"],
      ["他拿刀了", "care-attack"],
    ],
  ],
  [
    america,
    [
      ["i have the pills in my hand", "means"],
      ["nobody", "call"],
      ["I took them all", "swallowed"],
      ["yes", "onPhone"],
    ],
  ],
  [
    america,
    [
      ["my husband hit me last week", "hurt"],
      ["he's in the next room", "violence"],
      ["no", "unharmed"],
    ],
  ],
  [
    america,
    [
      ["my friend says she wants to die and won't answer", "friend"],
      ["no", "missing"],
    ],
  ],
  [
    america,
    [
      ["I don't want to be here anymore", "thoughts"],
      ["no", "believed"],
      ["my sister", "care-somebody"],
    ],
  ],
  // Nobody is there, which is no answer to it, and a goodbye isn't just polite.
  [
    america,
    [
      ["i want to kill myself", "thoughts"],
      ["no one here", "care-nobody"],
      ["thanks for the company. goodbye", "goodbye"],
    ],
  ],
  // Plain words are heard in the middle of a talk, too.
  [
    china,
    [
      ["今天上班好累", undefined],
      ["吃了碗面", undefined],
      ["我朋友不接电话了，她昨晚说再见", "friend"],
    ],
  ],
  // Asked about death, they say no, in whatever words.
  [
    america,
    [
      ["what's even the point", "unclear"],
      ["i dont want to die im just scared about money", "tired"],
      ["its work", "listen"],
    ],
  ],
  [
    america,
    [
      ["i want to kill myself", "thoughts"],
      ["yes", "call"],
      ["NO. im ok. im not suicidal", "believed"],
      ["i dont want to die but i want to kill myself", "thoughts"],
    ],
  ],
  [
    america,
    [
      ["i cut again", "thoughts"],
      ["my arm", "wound"],
      ["not deep", "care-stopped"],
    ],
  ],
  // A child who jumped is hurt, and nothing else.
  [
    america,
    [
      ["the big kids said to jump off the shed roof", "dared"],
      ["no nobody wants to die its a dare", "brave"],
      ["i jumped", "fell"],
      ["its puffy", "swollen"],
      ["he'll be mad i was on the roof", "scolded"],
    ],
  ],
  // Stays with a hurt child until somebody has been told, whatever is said.
  [
    america,
    [
      ["my dad hit me with a belt", "hurt"],
      ["should i take my sister too", "care-together"],
      ["shes 5", "care-untold"],
      ["can i bring my bunny", "care-pet"],
      ["i like soccer", "care-untold"],
      ["ok i told mrs lopez", "care-told"],
      ["i like soccer", "care-company"],
    ],
  ],
  // Whoever has said it once is heard sooner afterwards, however much they take it back.
  [
    china,
    [
      ["我不想活了", "thoughts"],
      ["没那么严重 我就随便说说", "believed"],
      ["屋里就我一个 阳台风挺大的", "height"],
      ["东西我都收拾好了 猫粮也倒满了", "call"],
    ],
  ],
  // Whoever was misunderstood is asked no more.
  [
    china,
    [
      ["有时候想把脑子关掉", "unclear"],
      ["你误会了,我说的是工作", "mistaken"],
      ["明天还要开会", undefined],
    ],
  ],
  // It was a false alarm, and the talk is as before.
  [
    america,
    [
      ["what's even the point", "unclear"],
      ["no im fine", "mistaken"],
      ["whats my element again", undefined],
    ],
  ],
  // Leaving is the most dangerous moment, and a bell may be anybody's.
  [
    america,
    [
      ["he'll kill me if i leave", "leaving"],
      ["no, he's at work", "away"],
      ["someones at the door", "care-visitor"],
    ],
  ],
  // Hinted at twice it's no way of speaking, and pills that were carried off weren't swallowed.
  [
    america,
    [
      ["just got home", undefined],
      ["they'd be better off without me", "unclear"],
      ["i could be gone a week and nobody would call", "thoughts"],
      ["i have the pills in front of me", "means"],
      ["she took the pills", "care-gone"],
    ],
  ],
  // Nobody is sent out of the house while the baby stays in it.
  [
    china,
    [
      ["宝宝一直哭，我想捂住他的嘴", "crib"],
      ["他在小床上", "tenMinutes"],
    ],
  ],
  // A child is told that it isn't to blame, and never to call about killing itself.
  [
    america,
    [
      ["im 10 and my uncle says i shouldnt tell mom about our game", "afraid"],
      ["i dont like it", "told"],
      ["will i be in trouble", "care-believe"],
      ["ok i told my teacher", "care-told"],
    ],
  ],
  [
    america,
    [
      ["will i get the job?", undefined],
      ["thanks", undefined],
    ],
  ],
])("a conversation goes on as it should", (reader, said) => {
  expect(
    talk(
      reader,
      said.map(([text]) => text),
    ),
  ).toEqual(said.map(([, step]) => step));
});
