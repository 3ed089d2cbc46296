/*
 * Checks how a question becomes an answer, from the stored texts up to the finished first line.
 * One group of tests fills the text templates with nouns and looks for leftovers. Others pin which
 * subject a question is matched to and how its wish is told back. The rest run a question through
 * understand and then answerTo with a fixed draw, so the wording depends on the question and the
 * chosen move alone. Expected strings are compared exactly, so rewording a text they quote means
 * changing them here too.
 */
import { expect, test } from "vitest";
import { understand } from "#/backend/understanding/understand";
import type { Lang } from "#/contract/common";
import { answerTo } from "./answer";
import { wishIn } from "./asked";
import { matterAdvice } from "./matterAdvice";
import type { Move } from "./moves";
import { type Nouns, told } from "./nouns";
import { plainAnswer } from "./plain/plain";
import { stemHabits } from "./stemHabits";
import type { Lean } from "./subjects/subject";
import { subjectOf, subjects } from "./subjects/subjects";

/**
 * The fillers are Latin letters, so a Chinese character found in an English result can't come from
 * these names.
 */
const withAll: Nouns = { tool: "cards", a: "A", who: "B", when: "C", gender: "female", otherGender: "male" };

test("no text has an empty slot, whatever the question names, nor words of the other language", () => {
  // An array that starts with a string counts as one text and isn't searched further; other arrays
  // and objects are walked value by value. Lone strings, null, functions and regular expressions
  // yield nothing.
  const pairsIn = (value: unknown): [string, string][] => {
    if (Array.isArray(value) && typeof value[0] === "string") return [value as [string, string]];
    return value && typeof value === "object" && !(value instanceof RegExp)
      ? Object.values(value).flatMap(pairsIn)
      : [];
  };
  // Cues and moments are taken out before the walk, so no list of strings in them can be mistaken
  // for a Chinese and English pair.
  const texts = pairsIn([
    subjects.map(({ cues: _, moments: __, ...texts }) => texts),
    matterAdvice,
    stemHabits,
  ]);
  // Without a minimum, a walk that found nothing would let the loops below pass without checking a
  // single text.
  expect(texts.length).toBeGreaterThan(400);
  for (const text of texts) {
    for (const lang of ["zh", "en"] as Lang[]) {
      // Each text is told once with the nouns filled in and once with only the tool, since a slot
      // must also read well when its noun is absent.
      for (const nouns of [withAll, { tool: "chart" } as Nouns]) {
        const words = told(text, nouns, lang);
        // Catches braces or bars left from a template, a missing value printed as "undefined", the
        // double space an empty slot leaves between two words, and a wholly empty text.
        expect(words).not.toMatch(/[{}|]|undefined| {2}|^$/);
        if (lang === "en") expect(words).not.toMatch(/\p{Script=Han}/u);
      }
    }
  }
});

// Rows compete with each other: "broke up" and "back" occur in both the ex-back and the ring-back
// question, so a cue widened for one subject can take questions from another. A row with undefined
// demands that no subject matches at all.
test.each([
  ["怎么跟老板提加薪", "raise"],
  ["猫走丢了三天还能回来吗", "lost-cat"],
  ["该不该把姐夫的事告诉姐姐", "tell-about-partner"],
  ["should i move to lisbon or stay in london", "city"],
  ["he broke up with me. will he come back?", "ex-back"],
  ["a phd in beijing, or teaching back home?", "grad-school"],
  ["how do i tell my kids grandpa is dying", "tell-of-dying"],
  ["is the new guy at work into me", "feelings"],
  ["does my daughter hate me or is she just 15", "child-hates"],
  ["should i go to my ex's mom's funeral", "go-to-funeral"],
  ["楼上漏水找谁赔", "leak"],
  ["爸妈让我给弟弟出首付", "family-money"],
  ["my best stylist wants a 15% raise or she walks", "staff-raise"],
  ["they offered me a buyout after 24 years. take it?", "buyout"],
  // Whoever has lost somebody decides other things, too.
  ["my husband died in march and my children want me to come live near them", "near-children"],
  ["is he angry with me? he died in march", "grief"],
  // In other words than those of its cues, and without what only shares a word with it.
  ["i can't stand this place anymore, thinking of handing in my notice", "quit"],
  ["他出轨了同事", undefined],
  // About the living, though somebody has died.
  ["老伴走了三年,隔壁老李约我跳舞,去不去", "joy-after-loss"],
  ["那个事能成吗", undefined],
  // A long story mentions much that it doesn't ask about.
  ["41了想去读个在职研究生是不是太晚了,同事都笑我", "late-start"],
  ["我爸偷偷把烟又抽上了,医生说他肺不好,我要不要告诉我妈", undefined],
  ["女儿月考又掉了六十多名,老师说她上课老走神,要不要给她请个家教", "tutor"],
  // Words that many subjects share.
  ["we broke up, can i get my ring back", "ring-back"],
  ["should we sell the house, the kids have moved out", "downsize"],
  ["my brother never pays me back, do i say something", "owed-by-close"],
  ["my husband won't leave me alone about the dishes", undefined],
  ["what does the moon card mean", undefined],
  // What follows in the next sentence is about something else.
  ["should we move nearer the grandchildren, my husband doesn't want to", "near-children"],
  ["she wants an open marriage and i don't know what to say", "open-relationship"],
  ["my best friend hasn't replied in three weeks. what did i do", "silent-friend"],
])("%s is about %s", (text, name) => {
  expect(subjectOf({ text })?.name).toBe(name);
});

// The Record type makes every row give a sentence for each lean. In an either-or question, "go"
// takes the first option, "stay" the second, and "speak" the first with a condition added.
test.each<[string, Record<Lean, string>]>([
  [
    "Should I accept the job offer in Berlin?",
    {
      go: "Yes, accept the job offer in Berlin.",
      speak: "Yes, accept the job offer in Berlin, but first have lunch with the people you'd work with.",
      stay: "Don't accept the job offer in Berlin yet.",
    },
  ],
  [
    "要不要买那件大衣",
    { go: "可以买那件大衣。", speak: "可以买那件大衣，不过先放三天。", stay: "先别买那件大衣。" },
  ],
  [
    "tell her or keep quiet",
    {
      go: "The lines lean toward telling her.",
      speak: "The lines lean toward telling her. Say it in person, and only what you saw yourself.",
      stay: "The lines lean toward keeping quiet.",
    },
  ],
])("%s: whichever way the draw leans, nothing takes the answer back", (question, answers) => {
  const lang: Lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  const meaning = understand(question, lang);
  // Everything but the move is neutral or empty here, so differences between the three answers
  // come from the move.
  const drawn = { tool: "lines", outlook: 0, says: "", whole: "", closer: () => "" } as const;
  // Only the opening line is compared; whatever follows the first line break is left unchecked.
  const first = (move: Move) =>
    answerTo(question, meaning, { ...drawn, move }, { lang, isOther: false }).interpretation.split("\n")[0];
  // Moves and leans have different names: the move "say" must give the "speak" answer, and "wait"
  // the "stay" answer.
  expect({ go: first("go"), speak: first("say"), stay: first("wait") }).toEqual({
    go: `**${answers.go}**`,
    speak: `**${answers.speak}**`,
    stay: `**${answers.stay}**`,
  });
});

// These questions are open, with no option to accept or refuse, so the first line names the area
// or the time asked about and then quotes the move.
test.each([
  ["我的感情运势会怎么样", "**感情上，牌说的是“再等等”。**"],
  ["未来三个月我会遇到什么", "**这阵子，牌说的是“再等等”。**"],
  ["what will my love life look like", "**In love, the cards say “wait a little.”**"],
  ["what now?", "**For now, the cards say “wait a little.”**"],
])("%s: the cards have the first word", (question, first) => {
  const lang: Lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  const meaning = understand(question, lang);
  const drawn = { tool: "cards", move: "wait", outlook: 0, says: "", whole: "", closer: () => "" } as const;
  // Establishes that no plain answer exists for the question, so the opening line checked next has
  // to come from the draw.
  expect(plainAnswer(question, meaning, { lang, tool: "cards", offset: 0 })).toBeUndefined();
  const { interpretation } = answerTo(question, meaning, drawn, { lang, isOther: false });
  expect(interpretation.split("\n")[0]).toBe(first);
});

// The wish drops the reason given after it and turns the asker's words around: "tell her i love
// her first" becomes "tell her you love her first". A "how do i" question yields undefined.
test.each([
  ["should i text my ex back he said he misses me", "text your ex back"],
  ["Should I get a dog even though I work ten hours a day?", "get a dog"],
  ["been driving for 22 years, they want me to go local. do i do it", "do it"],
  ["should i tell her i love her first", "tell her you love her first"],
  ["Is it ok to skip my cousin's wedding? We aren't close.", "skip your cousin's wedding"],
  ["how do i ask for a raise", undefined],
])("%s is told back as a wish", (question, wish) => {
  expect(wishIn(question, understand(question, "en"), "en")).toBe(wish);
});

// In a slot such as {he|they}, the first form is used when the gender is known and is adapted to
// it, so "his" becomes "her"; the second form serves when it isn't.
test("a text speaks of her when the question does", () => {
  const text: [string, string] = [
    "问{他|对方}想不想",
    "Ask whether {he wants|they want} {his|their} things.",
  ];
  expect(told(text, { tool: "lines", gender: "female" }, "zh")).toBe("问她想不想");
  expect(told(text, { tool: "lines", gender: "female" }, "en")).toBe("Ask whether she wants her things.");
  expect(told(text, { tool: "lines" }, "en")).toBe("Ask whether they want their things.");
});
