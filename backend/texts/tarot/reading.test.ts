/*
 * Runs tarot readings over seeded draws and hand-picked hands, and checks the finished text rather
 * than the parts behind it. The seeded draws make any failure repeatable and sweep through both
 * languages and all the spreads, while the picked hands pin down which road wins and how a
 * frightening name is explained. Randomness enters through the seed alone.
 */
import { expect, test } from "vitest";
import type { Lang } from "#/contract/common";
import type { TarotSpread } from "#/contract/insight";
import { mulberry32, pickDeterministic } from "#/lore/seeds";
import { tarotCards } from "./deck";
import { readTarot } from "./reading";
import { spreads } from "./spreads";

/**
 * One generator serves both the pick and the orientations, so the order of calls matters: changing
 * it gives other tables for the same seeds.
 */
function draw(spread: TarotSpread, seed: number) {
  const random = mulberry32(seed);
  return pickDeterministic(tarotCards, random, spreads[spread].places.length).map((card) => ({
    card,
    upright: random() < 0.5,
  }));
}
/**
 * The cast hides a failed lookup: a misspelled name yields an undefined card, which breaks only
 * when the reading touches it.
 */
const cards = (names: string) =>
  names.split(" ").map((name) => ({
    card: tarotCards.find((card) => card.name_cn === name) as (typeof tarotCards)[number],
    upright: true,
  }));

const questions: Record<Lang, string[]> = {
  zh: [
    "我该不该换工作？",
    "他还会回来找我吗",
    "去里斯本还是留在伦敦",
    "怎么跟婆婆相处",
    "什么时候能脱单",
    "那个事能成吗",
  ],
  en: [
    "Should I quit my job without a new one?",
    "Will he come back?",
    "pizza or sushi",
    "How do I get along with my mother-in-law?",
    "What do I most need to see clearly right now?",
    "Will that thing work out?",
  ],
};

test("every card has its say in every spread, whole and in its own language", () => {
  const seen = new Set<string>();
  // The seed runs on across languages and spreads, so no two of the 2 × 5 × 150 = 1500 readings
  // share one.
  let seed = 0;
  for (const lang of ["zh", "en"] as Lang[]) {
    for (const spread of Object.keys(spreads) as TarotSpread[]) {
      for (let i = 0; i < 150; i++) {
        const drawn = draw(spread, seed++);
        const question = questions[lang][i % 6] as string;
        const { output, ...texts } = readTarot(spread, drawn, question, {
          lang,
          isOther: i % 5 === 0,
          stem: i % 10,
        });
        const told = output?.cards.map(
          ({ keywords, meaning, position }) => `${position} ${keywords} ${meaning}`,
        );
        const all = [texts.interpretation, texts.llm_interpretation, ...(told ?? [])].join("\n");
        // An English text may hold no Chinese character at all; a Chinese one fails on two Latin
        // letters in a row, so a single letter passes.
        const isWrong = lang === "en" ? /\p{Script=Han}/u.test(all) : /[a-z]{2}/i.test(all);
        // Catches the traces of bad assembly: unfilled placeholders, double spaces, a small letter
        // after a period, doubled Chinese punctuation and empty bold marks.
        if (isWrong || /undefined|[{}|]| {2}|\. [a-z]|[。，]{2}|\*{4}/.test(all))
          throw new Error(`${spread}: ${all}`);
        for (const { card, upright } of drawn) seen.add(`${card.name_en} ${upright}`);
      }
    }
  }
  // Each of the 78 cards has to turn up both upright and reversed, which makes 156 entries.
  expect(seen.size).toBe(2 * 78);
});

test("the decision spread has a card for each way, under its name, and the brighter one decides", () => {
  const reader = { lang: "zh" as const, isOther: false };
  const drawn = cards("权杖二 星星 星币四 圣杯六 星币侍从");
  const { interpretation, output } = readTarot("decision", drawn, "去里斯本还是留在伦敦", reader);
  expect(interpretation).toContain("**牌偏向里斯本。**");
  expect(output?.cards.map(({ position }) => position).slice(1, 3)).toEqual(["里斯本", "伦敦"]);
  const other = readTarot("decision", drawn, "儿子该学计算机还是学医", reader);
  expect(other.interpretation).toContain("**牌偏向学计算机。**");
  // The cards at places 1 and 2 have changed seats, so the second road must win now.
  const turned = cards("权杖二 星币四 星星 圣杯六 星币侍从");
  expect(
    readTarot("decision", turned, "Should I move to Lisbon or stay in London?", {
      lang: "en",
      isOther: false,
    }).interpretation,
  ).toContain("**The cards lean toward London.**");
});

test("at most two cards are named in an answer, and a frightening name explains itself", () => {
  for (const spread of Object.keys(spreads) as TarotSpread[]) {
    for (let seed = 0; seed < 60; seed++) {
      const { interpretation } = readTarot(spread, draw(spread, seed), "我该不该换工作？", {
        lang: "zh",
        isOther: false,
      });
      // Names of two characters are left out of the count, since they can also occur as ordinary
      // words.
      const named = tarotCards.filter(
        ({ name_cn }) => name_cn.length > 2 && interpretation.includes(name_cn),
      );
      expect(named.length).toBeLessThanOrEqual(2);
    }
  }
  const reader = { lang: "en" as const, isOther: false };
  expect(readTarot("single", cards("死神"), "Will I get the job?", reader).interpretation).toContain(
    "It isn't about anybody dying.",
  );
});
