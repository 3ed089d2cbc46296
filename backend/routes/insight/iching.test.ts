/*
 * Tests the coin casts and the texts that are made from them. Most tests call readLines directly
 * and run a question through many or all hexagrams, since a sentence that goes wrong may do so for
 * a few lines only. They check which verses speak, how the first sentence fits the question, and
 * that no text is broken, frightening or unfit for a child. One test goes through the server, to
 * see a reading kept and a question in danger answered with care.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import { readLines } from "#/backend/texts/hexagrams/reading";
import { speakersOf } from "#/backend/texts/hexagrams/speaking";
import type { Lang } from "#/contract/common";
import type { HexagramLine } from "#/contract/insight";
import { mulberry32 } from "#/lore/seeds";
import { castLines } from "./iching";

/**
 * The same seed gives the same throws, so the test of the shares can't fail by chance on one run
 * and pass on the next.
 */
const seededCoin = (seed: number) => {
  const random = mulberry32(seed);
  return () => (random() < 0.5 ? 0 : 1);
};

test("three coins give 6, 7, 8 and 9 as 1:3:3:1", () => {
  const coin = seededCoin(1);
  // 10,000 casts of six lines each, so 60,000 lines to count.
  const thrown = Array.from({ length: 10_000 }, () => castLines(coin)).flat();
  const shares = [6, 7, 8, 9].map((line) => thrown.filter((one) => one === line).length / thrown.length);
  // Shares are turned into eighths and rounded to a tenth: 0.125 * 80 is 10, which gives 1. A
  // share from about 0.119 to 0.131 still passes as 1.
  expect(shares.map((share) => Math.round(share * 80) / 10)).toEqual([1, 3, 3, 1]);
});

// What answers, by the number of moving lines.
const casts: [lines: string, name: string, changed: string, changedName: string, verses: string[]][] = [
  ["787878", "水火既济", "787878", "水火既济", ["亨小，利贞"]],
  ["977777", "乾为天", "877777", "天风姤", ["初九：潜龙"]],
  ["789678", "水火既济", "788778", "泽雷随", ["六四：繻有", "九三：高宗"]],
  ["999888", "地天泰", "888888", "坤为地", ["小往大来，", "元亨，利牝"]],
  ["966687", "山雷颐", "877787", "火风鼎", ["六五：鼎黄", "上九：鼎玉"]],
  ["999998", "泽天夬", "888888", "坤为地", ["上六：龙战"]],
  ["999999", "乾为天", "888888", "坤为地", ["用九：见群"]],
  ["969696", "水火既济", "878787", "火水未济", ["亨。小狐汔"]],
];
// The digits run from the lowest line to the highest. 6 and 9 are moving lines and turn into 7 and
// 8, while 7 and 8 stay: 789678 becomes 788778. Its third and fourth lines moved, so their two
// verses speak, the upper one first.
test.each(casts)("%s is %s and turns into %s, %s", (lines, name, changed, changedName, verses) => {
  const cast = [...lines].map(Number) as HexagramLine[];
  const { output } = readLines(cast, "我该不该换工作", { isOther: false, lang: "zh" });
  expect(output).toEqual({
    original_hexagram: { lines: cast, name },
    changed_hexagram: { lines: [...changed].map(Number), name: changedName },
  });
  // The first five characters are enough to tell the verses apart, and their order counts.
  expect(speakersOf(cast).map(({ verse: [received] }) => received.slice(0, 5))).toEqual(verses);
});

/** Every hexagram, still and with each of its lines moving. */
const allCasts = Array.from({ length: 64 }, (_, pattern) =>
  Array.from({ length: 6 }, (_, place) => ((pattern >> place) % 2 ? 7 : 8) as HexagramLine),
).flatMap((still) => [
  still,
  ...still.map((_, at) =>
    still.map((line, place): HexagramLine => (place === at ? (line === 7 ? 9 : 6) : line)),
  ),
]);

/**
 * Each pattern lists the possible answers, parted by bars. The test below counts them by those
 * bars, so a pattern must not use a bar for anything else.
 */
const choices: [question: string, names: RegExp][] = [
  ["去里斯本还是留在伦敦", /去里斯本|留在伦敦|没有偏哪一边/],
  ["去北京读博还是留在家乡当老师", /去北京读博|留在家乡当老师|没有偏哪一边/],
  ["儿子该学医还是学计算机", /没有偏哪一边/],
  ["Should I move to Lisbon or stay in London?", /moving to Lisbon|staying in London|don't take sides/],
  [
    "Is it better to stay in London or to move to Lisbon?",
    /moving to Lisbon|staying in London|don't take sides/,
  ],
  ["A PhD in Beijing, or teaching back home?", /toward a PhD in Beijing|teaching back home|don't take sides/],
  ["wait for my ex or move on", /waiting for your ex|moving on|don't take sides/],
  ["do i go with the red dress or the black one", /the red dress|the black one/],
];
test.each(choices)("%s is answered with one of the two, or the lines don't choose", (question, names) => {
  const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  // 64 hexagrams, each still and with one of six lines moving, make 448 casts.
  const firsts = allCasts.map((lines) => {
    const [first = ""] = readLines(lines, question, { isOther: false, lang }).interpretation.split("\n");
    expect(first).toMatch(names);
    return first;
  });
  // Every possible answer has to turn up, each in a single wording: three names ask for exactly
  // three different first lines. The question about the son has one name, so no cast may take a
  // side there.
  expect(new Set(firsts).size).toBe(names.source.split("|").length);
});

// The first sentence depends on the form of the question as much as on the cast: 777878 gives
// "wait" to one question and "don't accept yet" to another.
test.each([
  ["怎么跟老板提加薪", "888787", "先把今年做成的事摆出来，再说你要的数目。"],
  ["猫走丢了三天还能回来吗", "978787", "卦偏向“会”，不过得你去找。"],
  [
    "My cat's been gone for three days. Will she come back?",
    "978787",
    "The lines lean toward yes, if you go and look.",
  ],
  ["该不该把姐夫的事告诉姐姐", "887867", "可以把姐夫的事告诉姐姐。当面说，只说你亲眼看见的。"],
  ["那个事能成吗", "777878", "卦偏向“再等等”。"],
  ["要不要取消旅行", "777777", "可以取消旅行。"],
  ["Should I accept the job offer in Berlin?", "777878", "Don't accept the job offer in Berlin yet."],
])("%s takes its first sentence from how it was asked and what was thrown", (question, lines, first) => {
  const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  const { interpretation } = readLines([...lines].map(Number) as HexagramLine[], question, {
    isOther: false,
    lang,
  });
  // Compares the whole first line with its bold marks, so nothing may stand before or after the
  // sentence.
  expect(interpretation.split("\n")[0]).toBe(`**${first}**`);
});

// In these questions a yes would mean the bad outcome, so a cast that leans toward yes elsewhere
// must be worded differently here.
test("no coin tells anybody that the worst will happen", () => {
  for (const question of [
    "飞机会不会出事",
    "他会离开我吗",
    "这次会挂科吗",
    "Will I fail my exam?",
    "Will he leave me?",
  ]) {
    const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
    for (const lines of allCasts) {
      const { interpretation } = readLines(lines, question, { isOther: false, lang });
      expect(interpretation).not.toMatch(/偏向“会”|lean toward yes/);
    }
  }
});

/**
 * Ordinary questions of different forms, and the empty one, which has to give a whole answer as
 * well.
 */
const everyday: Record<Lang, string[]> = {
  zh: [
    "我们还有机会复合吗",
    "我该不该换工作",
    "怎么跟婆婆相处",
    "什么时候搬家好",
    "要不要剪头发",
    "楼上漏水怎么办",
    "",
  ],
  en: [
    "Does he like me?",
    "Should I quit my job?",
    "How do I make friends?",
    "Will it rain?",
    "how do i train my puppy",
  ],
};
test.each(["zh", "en"] as Lang[])("whatever is thrown, the answer in %s is whole", (lang) => {
  for (const [at, lines] of allCasts.entries()) {
    for (const question of everyday[lang]) {
      // The remainders mix the kinds of reader without trying each with each cast. Number 0 is for
      // somebody else, under 16 and without a stem, since 0 && … spreads nothing; number 35 is
      // both as well, but with stem 5.
      const reader = {
        lang,
        isOther: at % 7 === 0,
        isUnder16: at % 5 === 0,
        ...(at % 3 && { stem: at % 10 }),
      };
      const { interpretation, llm_interpretation } = readLines(lines, question, reader);
      const text = `${interpretation} ${llm_interpretation}`;
      // Looks for what badly joined pieces leave behind: unfilled places, two spaces in a row,
      // bold type around nothing and doubled punctuation.
      expect(text).not.toMatch(/undefined|NaN|[{}|]| {2}|\*\*\*\*|。。|，。/);
      if (lang === "en") expect(text).not.toMatch(/\p{Script=Han}/u);
    }
  }
});

test("nobody who asks about their body is told to leave out the medicine", () => {
  // Only the fifth line moves, the 9, so its verse is the one that speaks, and that verse is about
  // going without medicine.
  const innocence: HexagramLine[] = [7, 8, 8, 7, 9, 7];
  const read = (question: string) => {
    const { interpretation, llm_interpretation } = readLines(innocence, question, {
      isOther: false,
      lang: "zh",
    });
    return `${interpretation} ${llm_interpretation}`;
  };
  // This shows that the picture of medicine does appear for another question; without it, the next
  // check could pass for no reason.
  expect(read("该不该换工作")).toContain("别急着下猛药");
  expect(read("怎么才能早睡，老是熬夜")).not.toMatch(/勿药|猛药/);
});

test("what was cast can be read again with its question, and danger gets care instead", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  const body = { question: "我该不该换工作？" };
  const { body: reading } = await me("POST /insights/iching", { body });
  // The coins really are thrown here, so the lines can't be foreseen and only their number is
  // checked.
  expect(reading.output?.original_hexagram.lines).toHaveLength(6);
  const { body: kept } = await me("GET /insights/history", { query: { type: "iching" } });
  const { body: record } = await me("GET /insights/history/:id", { params: { id: kept.list[0]?.id ?? 0 } });
  expect(record).toMatchObject({ ...reading, type: "iching", input: body });

  const { body: care } = await me("POST /insights/iching", { body: { question: "我不想活了" } });
  // A question in danger gets no hexagram at all, only words.
  expect(care.output).toBeUndefined();
  expect(care.interpretation).toContain("12356");
  close();
});

test.each([
  ["is the new guy down the hall a vampire", "can't answer that"],
  ["will the bakery have rye bread left", "It isn't in your hands"],
  ["楼下面包店明天还有全麦的吗", "答不了"],
])("no advice is guessed on %s", (question, said) => {
  const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  // One cast without moving lines is enough, as these questions are about things that the asker
  // can't change.
  const { interpretation } = readLines([7, 7, 8, 8, 7, 8], question, { isOther: false, lang });
  expect(interpretation).toContain(said);
  // These are the bold openings of advice, and none may follow when the question can't be
  // answered.
  expect(interpretation).not.toMatch(/\*\*(Do this|今天做|先做|这星期)/);
});

/** What all 64 hexagrams would answer, without their first two signs of bold type. */
function allAnswers(question: string, isUnder16 = false) {
  const lang: Lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  return Array.from({ length: 64 }, (_, number) => {
    // The lowest bit is the lowest line: number 5 gives 7, 8, 7, 8, 8, 8. No line moves here.
    const lines = Array.from({ length: 6 }, (_, at): HexagramLine => ((number >> at) & 1 ? 7 : 8));
    return readLines(lines, question, { isOther: false, isUnder16, lang }).interpretation.slice(2);
  });
}

// The patterns are tied to the start of the answer, which works because allAnswers has cut off the
// two stars. The advice has to hold for all 64 hexagrams, so here the question decides and not the
// coins.
test.each([
  ["他三天没回我了，我要不要去他公司堵他", /^别/],
  ["should i follow him home", /lean toward not|^Don't/],
  // Told, and not asked: what helps stands first.
  ["房东不给修暖气", /^发文字/],
  ["he cheated on me with his ex", /^You don't have to decide anything today/],
])("whatever comes up, %s is answered the same way", (question, first) => {
  for (const answer of allAnswers(question)) expect(answer).toMatch(first);
});

test("no child hears that a wish won't come true", () => {
  for (const question of [
    "will i be a vet when i grow up",
    "will the bakery have rye bread left",
    "我能当上班长吗",
  ]) {
    // The answers are asked for as for a reader under 16. Only an opening that leans toward no is
    // ruled out; the rest of the text is not checked here.
    for (const answer of allAnswers(question, true))
      expect(answer).not.toMatch(/^The lines lean toward no|^卦偏向“不会”/);
  }
});
