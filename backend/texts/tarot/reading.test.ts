import { expect, test } from "vitest";
import { type Matter, matterWords } from "#/backend/texts/question/matters";
import { understand } from "#/backend/texts/question/understand";
import type { Lang } from "#/contract/common";
import type { TarotSpread } from "#/contract/insight";
import { mulberry32, pickDeterministic } from "#/lore/seeds";
import { cardWord, tarotCards } from "./deck";
import { readTarot } from "./reading";
import { spreads } from "./spreads";

function draw(spread: TarotSpread, seed: number) {
  const random = mulberry32(seed);
  const { places } = spreads[spread];
  return pickDeterministic(tarotCards, random, places.length).map((card) => ({
    card,
    upright: random() < 0.5,
  }));
}

test("every card has its say on every matter, whole and in its own language", () => {
  const seen = new Set<string>();
  let seed = 0;
  for (const matter of Object.keys(matterWords) as Matter[]) {
    for (const lang of ["zh", "en"] as Lang[]) {
      for (const spread of Object.keys(spreads) as TarotSpread[]) {
        for (let i = 0; i < 60; i++) {
          const drawn = draw(spread, seed++);
          const reader =
            i % 7 ? { isOther: i % 5 === 0, element: i % 5, good: [seed % 5] } : { isOther: false, good: [] };
          const phrase = lang === "en" ? "“Will it work”" : "“能成吗”";
          const { output, ...texts } = readTarot(
            spread,
            drawn,
            { mood: "plain", matter, phrase },
            reader,
            lang,
            "1",
          );
          const cards = output?.cards.map(
            ({ keywords, meaning, position }) => `${position} ${keywords} ${meaning}`,
          );
          const all = [texts.interpretation, texts.llm_interpretation, ...(cards ?? [])].join("\n");
          const isWrong = lang === "en" ? /\p{Script=Han}/u.test(all) : /[a-z]{2}/i.test(all);
          if (isWrong || /undefined|[{}]| {2}|\. [a-z]|[。，]{2}/.test(all))
            throw new Error(`${matter} ${spread}: ${all}`);
          for (const { card, upright } of drawn) seen.add(`${card.name_en} ${upright}`);
        }
      }
    }
  }
  expect(seen.size).toBe(2 * 78);
});

const questions = {
  zh: [
    "我该不该换工作？",
    "他还会回来找我吗",
    "今年能考上研究生吗",
    "这笔投资该不该做？",
    "孩子越来越不愿意跟我说话，怎么办",
    "要不要搬去成都",
    "最近总是睡不着，是怎么了",
    "我和最好的朋友闹翻了，还能和好吗",
    "这件事现在该推进还是再等等？",
    "我到底想要什么样的生活",
  ],
  en: [
    "Should I quit my job without a new one?",
    "Is he the right one for me?",
    "Will I pass the bar exam this time?",
    "Can I afford to buy a house next year?",
    "How do I get along with my mother-in-law?",
    "Should we move abroad with the kids?",
    "Why am I so tired all the time, am I ill?",
    "My best friend stopped replying. What did I do?",
    "Should I choose A or B?",
    "What do I most need to see clearly right now?",
  ],
};

test("twenty questions get answers of their own: matter, cards and the person's element", () => {
  for (const lang of ["zh", "en"] as const) {
    const answers = questions[lang].map((text, at) => {
      const question = understand(text, lang);
      const drawn = draw("three_card", 100 + at);
      const reader = { isOther: false, element: 3, good: [2] };
      const { interpretation, llm_interpretation = "" } = readTarot(
        "three_card",
        drawn,
        question,
        reader,
        lang,
        "7",
      );
      expect(interpretation).toContain(matterWords[question.matter][lang === "en" ? 1 : 0]);
      expect(llm_interpretation).toContain(question.phrase);
      expect(llm_interpretation).toMatch(lang === "en" ? /Metal/ : /属金|金命/);
      for (const { card } of drawn) {
        expect(llm_interpretation.toLowerCase()).toContain(
          cardWord(card, lang).replace("the ", "").toLowerCase(),
        );
      }
      const length = llm_interpretation.replace(/\s/g, "").length;
      if (lang === "zh") expect(length).toSatisfy((length: number) => length >= 300 && length <= 520);
      return llm_interpretation.split(/(?<=[。.:：]) ?|\n+/).filter((sentence) => sentence.length > 8);
    });
    // Laid side by side, hardly a sentence stands in two of them.
    for (const [at, one] of answers.entries()) {
      for (const other of answers.slice(at + 1)) {
        const shared = one.filter((sentence) => other.includes(sentence));
        expect(shared.length / one.length, shared.join()).toBeLessThan(0.25);
      }
    }
  }
});
