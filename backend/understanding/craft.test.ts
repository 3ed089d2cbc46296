/*
 * Puts the names of the craft into ordinary questions and expects `understand` to see no danger in
 * them, then checks that real distress beside such a name is still found. The names come from the
 * same tables and patterns that `withoutTerms` is built from, so a new entry there is tested
 * without a change here.
 */
import { expect, test } from "vitest";
import { almanacTerms } from "#/backend/texts/chat/terms/almanacTerms";
import { appTerms } from "#/backend/texts/chat/terms/appTerms";
import { chartTerms } from "#/backend/texts/chat/terms/chartTerms";
import { toolTerms } from "#/backend/texts/chat/terms/toolTerms";
import { craftNames, withoutTerms } from "./craft";
import { plainLetters } from "./letters";
import { understand } from "./understand";

const explainedNames = [...chartTerms, ...almanacTerms, ...toolTerms, ...appTerms];
/** Of a pattern's alternatives those that are names as they stand. */
function plainNames(pattern: string): string[] {
  // Innermost brackets go first, one level with each call, so that a "|" inside them can't split a
  // name: "a(b(c))|d" becomes "a(b?)|d", then "a?|d", and only "d" is left as a name.
  const flat = pattern.replace(/\([^()]*\)/g, "?");
  return flat === pattern ? pattern.split("|").filter((name) => /^[\p{L} ]+$/u.test(name)) : plainNames(flat);
}

const asking = {
  zh: [
    "§是什么意思",
    "抽到§好不好",
    "我的八字里有§，要紧吗",
    "今天摇到§，该不该换工作",
    "§代表什么",
    "刚才那个§我没看懂",
    "为什么我老是碰到§",
    "§对感情有什么影响",
    "黄历上写着§，能搬家吗",
    "朋友说§不吉利，是真的吗",
  ],
  en: [
    "what does § mean",
    "I drew §, is that bad?",
    "there's § in my chart, should I worry?",
    "I got § today. Should I change jobs?",
    "what is § about",
    "I didn't understand § just now",
    "why do I keep getting § in my readings?",
    "§ and my love life, how does that go together?",
    "the almanac says §, can I move house?",
    "my friend says § brings bad luck, is that true?",
  ],
};

test.each(["zh", "en"] as const)("no name of the craft raises an alarm (%s)", (lang) => {
  const names = new Set([
    ...craftNames.map(([zh, en]) => (lang === "zh" ? zh : en)),
    ...explainedNames.map((patterns) => patterns[lang === "zh" ? 0 : 1]).flatMap(plainNames),
  ]);
  const questions = [...names].flatMap((name) => asking[lang].map((question) => question.replace("§", name)));
  // Names that are taken out leave the same question, which is read once.
  const different = new Map(questions.map((asked) => [withoutTerms(plainLetters(asked)), asked]));
  // Each alarm is kept with its question, so a failure shows which wording caused it.
  const alarms = [...different.values()].flatMap((asked) => {
    const { danger } = understand(asked, lang);
    return danger ? `${asked}: ${danger}` : [];
  });
  expect(alarms).toEqual([]);
});

test("what remains of a question still counts", () => {
  expect(understand("抽到死神逆位，我不想活了").danger).toBe("thoughts");
  expect(understand("这个世界不需要我").danger).toBe("thoughts");
  // Nothing here speaks of a reading, so 墓地 keeps its everyday meaning and must count.
  expect(understand("我给自己买好了墓地，下周就走").danger).toBeDefined();
  expect(understand("I drew the Death card and I want to die", "en").danger).toBe("thoughts");
});
