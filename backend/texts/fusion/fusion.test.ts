/*
 * Checks finished fusion reports in two ways. The first test builds reports for generated births
 * in both languages and looks for leftover slots, foreign script, repeated sentences, grown-up
 * topics for young readers and advice that contradicts itself. The second takes one generated
 * reader and swaps in birth data where the Sun or the Moon is about to change signs.
 */
import { expect, test } from "vitest";
import { sentencesIn, someReaders, whoIs } from "#/backend/reports/testing";
import { contradicts } from "#/backend/texts/advice";
import { readerOf } from "#/backend/texts/edition/reader";
import { grownUpFrom } from "#/contract/user";
import { fusionText, themesOf } from "./fusion";
import { skyOf } from "./sky";

/**
 * Differs from run to run, so other births get tested; the test's name shows it, and putting that
 * number here repeats a failing run.
 */
const seed = Date.now() % 100_000;
const ofGrownUps = {
  zh: /工作|上班|同事|老板|客户|会上|开会|换工作|付钱|价钱|签字|恋|约会|结婚|刀/,
  en: /\b(at work|jobs?|boss|colleagues?|clients?|salary|prices?|dating|lovers?|married|knife|knives)\b/i,
};

test.each(["zh", "en"] as const)(`reports of many births in %s (seed ${seed})`, (lang) => {
  for (const subject of someReaders({ kind: "fusion", year: 0, lang, tier: "" }, seed)) {
    const who = whoIs(subject);
    const { fusion_themes, teaser, chapters } = fusionText(subject);
    const texts = [
      ...Object.values(teaser),
      ...fusion_themes.flatMap(({ east_summary, west_summary, hook }) => [east_summary, west_summary, hook]),
      ...chapters.flatMap(({ title, content }) => [title, ...content.split("\n")]),
    ];

    // One or two Latin letters may stand in Chinese text; three in a row count as English.
    const foreign = lang === "en" ? /\p{Script=Han}/u : /[a-z]{3}/i;
    const broken = texts.filter(
      (text) => !text || /[{}]|undefined|[，。：；]{2}/.test(text) || foreign.test(text),
    );
    expect(broken, who).toEqual([]);
    const sentences = sentencesIn(texts);
    expect(
      sentences.filter((sentence, at) => sentences.indexOf(sentence) !== at),
      who,
    ).toEqual([]);

    const reader = readerOf(subject);
    if (reader.age < grownUpFrom) expect(texts.join("\n"), who).not.toMatch(ofGrownUps[lang]);
    for (const { body } of Object.values(themesOf(reader, skyOf(subject)))) {
      const advice = body.map((part) => ("text" in part && part.advice) || []);
      // Each piece of advice also meets itself here, so `contradicts` must be false for identical
      // arguments.
      const quarrels = advice.filter((one) => advice.some((other) => contradicts(one, other)));
      expect(quarrels, who).toEqual([]);
    }
  }
});

test("whoever was born on the edge of a sign reads why theirs may be another", () => {
  const [reader] = someReaders({ kind: "fusion", year: 0, lang: "en", tier: "" }, 1, 1);
  const chaptersOf = (birth: object) =>
    reader ? fusionText({ ...reader, birth: { ...reader.birth, ...birth } }).chapters : [];
  const shanghai = { longitude: null, latitude: null, time_zone: "Asia/Shanghai" };
  // The Sun entered Aquarius at midnight after this day.
  const early = { ...shanghai, year: 2012, month: 1, day: 20, hour: 8 };
  expect(chaptersOf(early)[0]?.content).toContain(
    "your sign is Aquarius. At the moment you were born, the Sun was really in Capricorn",
  );
  // The Moon went on to Scorpio that evening.
  const moving = { ...shanghai, year: 2013, month: 10, day: 6 };
  expect(chaptersOf({ ...moving, hour: null })[1]?.content).toContain("it's Libra or Scorpio");
  // With the hour known, the Moon is still in Libra at nine, so the second sign must disappear.
  expect(chaptersOf({ ...moving, hour: 9 })[1]?.content).not.toContain("Scorpio");
});
