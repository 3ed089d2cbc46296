/*
 * Tests the casting of hexagram lines and the readings made from them: the odds of the coins,
 * fixed casts with known names and verses, hundreds of random casts in both languages, and the
 * route with its history. Random casts use a seeded coin, so each run sees the same throws.
 */
import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { startTestServer } from "#/backend/testing";
import { inLang } from "#/backend/texts/choose";
import { readLines } from "#/backend/texts/hexagrams/reading";
import { speakersOf } from "#/backend/texts/hexagrams/speaking";
import { matterWords } from "#/backend/texts/question/matters";
import { understand } from "#/backend/texts/question/understand";
import { stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { HexagramLine } from "#/contract/insight";
import { mulberry32 } from "#/lore/seeds";
import { castLines } from "./lines";

/**
 * Each call starts its own sequence, so tests don't disturb one another's throws; the same seed
 * gives the same 0s and 1s.
 */
const seededCoin = (seed: number) => {
  const random = mulberry32(seed);
  return () => (random() < 0.5 ? 0 : 1);
};

test("three coins give 6, 7, 8 and 9 as 1:3:3:1", () => {
  const coin = seededCoin(1);
  // Six lines to a cast make 60,000 lines, enough for the shares to settle near their odds.
  const thrown = Array.from({ length: 10_000 }, () => castLines(coin)).flat();
  const shares = [6, 7, 8, 9].map((line) => thrown.filter((one) => one === line).length / thrown.length);
  // Shares are turned into eighths and rounded to a tenth: 0.125 becomes 1 and 0.375 becomes 3. A
  // share may thus be off by about 0.006 before the test fails.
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
test.each(casts)("%s is %s and turns into %s, %s", (lines, name, changed, changedName, verses) => {
  // The digits are lines from the bottom up. A moving 9 turns into 8 and a moving 6 into 7, while
  // 7 and 8 stay: 789678 becomes 788778.
  const cast = [...lines].map(Number) as HexagramLine[];
  const { output } = readLines(cast, understand("我该不该换工作"), { isOther: false }, "zh", "");
  expect(output).toEqual({
    original_hexagram: { lines: cast, name },
    changed_hexagram: { lines: [...changed].map(Number), name: changedName },
  });
  // Compares the first five characters of each verse, and also which verses speak and in what
  // order.
  expect(speakersOf(cast).map(({ verse: [received] }) => received.slice(0, 5))).toEqual(verses);
});

/**
 * Six for each language, to match the `i % 6` below. The empty question and the insult are there
 * because they too must get a whole answer.
 */
const asked: Record<Lang, string[]> = {
  zh: [
    "我们还有机会复合吗",
    "近期财运会好转吗",
    "我该不该换工作",
    "怎么跟婆婆相处",
    "",
    "你们这破软件就是骗人的",
  ],
  en: [
    "Does he like me?",
    "Should I sell my stocks?",
    "Should I quit my job?",
    "Will I recover soon?",
    "",
    "fuck you",
  ],
};
test.each(["zh", "en"] as Lang[])(
  "whatever is thrown, the answer in %s is whole and about the matter",
  (lang) => {
    const coin = seededCoin(2);
    for (let i = 0; i < 600; i++) {
      const question = understand(asked[lang][i % 6] ?? "", lang);
      // Every fifth reading has no chart, as for somebody who has told no birth date. Days stop at
      // 28, so the dates all exist.
      const chart =
        i % 5 ? natalChart({ year: 1950 + (i % 60), month: 1 + (i % 12), day: 1 + (i % 28) }) : undefined;
      const { interpretation, llm_interpretation = "" } = readLines(
        castLines(coin),
        question,
        { isOther: i % 7 === 0, chart },
        lang,
        `${i}`,
      );
      const text = `${interpretation} ${llm_interpretation}`;
      // Finds missing values and unfilled placeholders in either of the two texts.
      expect(text).not.toMatch(/undefined|NaN|[{}]/);
      // The answer has to take up the question's own phrase and name its matter, so that a general
      // text wouldn't do.
      expect(text).toContain(question.phrase);
      expect(text).toContain(inLang(matterWords[question.matter], lang));
      // With a chart, the stem of the birth day has to be named as well.
      if (chart) expect(text).toContain(stemWord(stemOf(chart.day), lang));
      // Parentheses are cut out first, since Chinese characters may stand there in English text.
      if (lang === "en") expect(text.replace(/\(.*?\)/g, "")).not.toMatch(/\p{Script=Han}/u);
    }
  },
);

test("the same lines say one thing about love and another about money", () => {
  const sentences = (question: string) => {
    // Lines, person and language are the same for both questions, so whatever differs comes from
    // the question.
    const reading = readLines([7, 8, 9, 6, 7, 8], understand(question), { isOther: false }, "zh", "");
    return reading.llm_interpretation?.split(/[。？！\n]+/) ?? [];
  };
  const aboutMoney = new Set(sentences("近期财运会好转吗"));
  // Leaves the sentences that the reading about money doesn't have word for word.
  const onlyLove = sentences("我们还有机会复合吗").filter((sentence) => !aboutMoney.has(sentence));
  // The question, two pieces of advice, what to do and what to leave.
  expect(onlyLove.length).toBeGreaterThanOrEqual(5);
});

test("what was cast can be read again with its question, and despair gets care instead", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  const body = { question: "我该不该换工作？" };
  const { body: reading } = await me("POST /insights/iching", { body });
  expect(reading.output?.original_hexagram.lines).toHaveLength(6);
  const { body: kept } = await me("GET /insights/history", { query: { type: "iching" } });
  const { body: record } = await me("GET /insights/history/:id", { params: { id: kept.list[0]?.id ?? 0 } });
  // The record must hold everything the first answer held, along with its type and the question as
  // it was sent.
  expect(record).toMatchObject({ ...reading, type: "iching", input: body });

  // Words of despair must get a text without a hexagram, so `output` has to be missing.
  const { body: care } = await me("POST /insights/iching", { body: { question: "我不想活了" } });
  expect(care.output).toBeUndefined();
  expect(care.interpretation).toContain("12356");
  close();
});
