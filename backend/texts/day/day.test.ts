/*
 * Renders what people of four age groups would read on 120 days in a row, and checks the wording
 * instead of fixed outputs. pageOf gathers the texts of one day from the fortune, the reading, the
 * sign and the almanac, and pagesOf repeats that over all dates. The tests then look for words
 * unfit for an age, a tone that belies the score, sentences that come back too soon, and sides of
 * life that don't match their scores. People and dates are fixed, so a failure names a person and
 * a day that can be run again.
 */
import { expect, test } from "vitest";
import type { Birth } from "#/backend/chart/birth";
import { natalChart } from "#/backend/chart/natal";
import { addDays } from "#/backend/days";
import { contradicts } from "#/backend/texts/advice";
import type { Lang } from "#/contract/common";
import { almanacDay } from "./almanac";
import { dailyFortune, dailySign } from "./dailyFortune";
import { dailyReading } from "./dailyReading";
import type { Person } from "./dayTheme";
import { dayThought } from "./thought";

const styles = ["zen", "warm", "savage"] as const;
/**
 * Ids count up from 0, so the three styles take turns: id 13 gives 13 % 3 = 1, "warm". In people()
 * the birth year also moves with i % 3, so each style goes with one year of its group.
 */
const born = (birth: Birth, id = 0): Person => ({
  id,
  chart: natalChart(birth),
  birthYear: birth.year,
  style: styles[id % 3],
});
/** One for each stem and some more, born around a year. */
const people = (year: number) =>
  Array.from({ length: 14 }, (_, i) => born({ year: year + (i % 3), month: 1 + (i % 12), day: 1 + i }, i));
/**
 * Each number is the first of three birth years: the child group is born in 2018 to 2020 and turns
 * 6 to 8 in 2026.
 */
const readers = { child: people(2018), teen: people(2012), grown: people(1975), old: people(1938) };
/**
 * Runs from 2026-10-05 to 2027-02-01, so the turn of the year, when ages by year change, is among
 * the days tested.
 */
const dates = Array.from({ length: 120 }, (_, i) => addDays("2026-10-05", i));

/** Everything that a person reads of one day, place by place. */
function pageOf(date: string, lang: Lang, person: Person) {
  // What is left after taking out the description and the overall score is kept as worths, which
  // the last test sorts by side of life.
  const { description, overall_score: score, ...worths } = dailyFortune(date, lang, person);
  const { content, assertion } = dailyReading(date, lang, person);
  const { keyword, title, interpretation } = dailySign(date, lang, person);
  const hint = almanacDay(date, lang, person).personal_hint ?? "";
  // The order of texts matters, because the tests take them apart by position: description first,
  // keyword fourth, title fifth. The hint stays apart, since it may speak of the birth day and the
  // other texts may not.
  return {
    score,
    worths,
    texts: [description, content, assertion, keyword, title, interpretation.text],
    hint,
  };
}
const pagesOf = (person: Person, lang: Lang) =>
  dates.map((date) => ({ date, ...pageOf(date, lang, person) }));

/**
 * Grown readers have no row, as nothing is barred for them. The Chinese patterns match inside
 * longer words, so 剪 bars each word that contains it, while the English ones need word boundaries
 * and ignore case.
 */
const unfit: [reader: keyof typeof readers, zh: RegExp, en: RegExp][] = [
  [
    "child",
    /恋|约会|对象|老板|同事|上班|工资|开会|合同|账单|花钱|付款|借钱|刀|剪/,
    /\b(romance|dating|salary|job interview|meetings?|bills?|money|loan|pay(ment)?|knife|scissors)\b/i,
  ],
  [
    "teen",
    /恋|约会|对象|老板|同事|上班|工资|开会|合同|账单|贷款|刀/,
    /\b(romance|boss|jobs?|salary|meetings?|bills?|loan|knife)\b/i,
  ],
  [
    "old",
    /梯子|爬上|赛跑|比赛|倒立|加班|升职|面试|老板|同事|考试/,
    /\b(ladders?|rac(e|ing)|headstand|overtime|promotion|interview|boss|exam)\b/i,
  ],
];
// Taking the first match, and not a plain yes or no, makes a failure show the offending word
// beside the person, date and language.
test.each(unfit)("no day speaks to a reader of this age (%s) of what isn't theirs", (reader, zh, en) => {
  for (const person of readers[reader]) {
    for (const [lang, words] of [["zh", zh] as const, ["en", en] as const])
      for (const { date, texts, hint } of pagesOf(person, lang))
        expect([...texts, hint].join("\n").match(words)?.[0], `${person.id} ${date} ${lang}`).toBeUndefined();
  }
});

test.each(Object.entries(readers))("days of the %s", (_, persons) => {
  for (const person of persons) {
    const pages = pagesOf(person, "zh");
    // The texts are joined with a full stop, so that a title without one doesn't run into the next
    // text. Commas don't split, so a sentence counts as a repeat only when it comes back whole.
    const told = pages.map(({ texts, hint }) => [...texts, hint].join("。").split(/[。！？「」]+/));
    for (const [at, { date, score, texts }] of pages.entries()) {
      const who = `${person.id} ${date}`;
      const [line = "", content = ""] = texts;
      // From 65 up the description may not speak of strain, and at 64 or below it may not speak of
      // ease.
      expect(line, who).not.toMatch(
        score >= 65 ? /费力|吃力|费劲|提不起劲|不省力|不太顺/ : /(很|挺|平)顺|顺手|舒|轻快|状态不错/,
      );
      // The day's advice is held against itself: one thought may not carry two pieces of advice
      // that contradict each other.
      expect(contradicts(dayThought(date, person).advice, dayThought(date, person).advice), who).toBe(false);
      // How the day meets that of their birth stands in the almanac alone.
      expect(texts.join(), who).not.toMatch(/你?出生的?那天|相冲|相合/);
      // Holds the sentences of up to nine days before: for day 20 those of days 11 to 19, for day
      // 0 none. Without Math.max, day 3 would slice from -6, which counts from the end and gives
      // an empty list, so early repeats would pass unseen.
      const lately = new Set(told.slice(Math.max(0, at - 9), at).flat());
      // Sentences of five characters or fewer may come back, and a repeat within one day isn't
      // looked for.
      const again = told[at]?.filter((sentence) => sentence.length > 5 && lately.has(sentence));
      expect([...(again ?? [])], `${who}: ${content}`).toEqual([]);
    }
    // A keyword may return with another title, and a title with another keyword, but the two
    // together must be new on each of the first 100 days.
    const cards = pages.slice(0, 100).map(({ texts: [, , , keyword, title] }) => `${keyword} ${title}`);
    expect(new Set(cards).size, `${person.id}`).toBe(100);
  }
});

// Relies on the order of the reading: its second passage is on the best side and its third on the
// weakest. The sort is stable, so equal scores keep the order of words: with career and wealth at
// 70, love and health at 60, career must be named as best and health as weakest.
test("the sides of life that a reading names are those with the highest and the lowest score", () => {
  const words = { score_career: /做事/, score_wealth: /钱/, score_love: /和人|人来往/, score_health: /身体/ };
  for (const person of readers.grown) {
    for (const date of dates) {
      const { worths } = pageOf(date, "zh", person);
      const [, best = ["", ""], weakest = ["", ""]] = dayThought(date, person).reading;
      const scores = (Object.keys(words) as (keyof typeof words)[]).sort((a, b) => worths[b] - worths[a]);
      expect(best[0], `${person.id} ${date}`).toMatch(words[scores[0] as keyof typeof words]);
      expect(weakest[0], `${person.id} ${date}`).toMatch(words[scores[3] as keyof typeof words]);
    }
  }
});
