import { elementKey } from "#/backend/chart/pairs";
import { inLang, joined } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { forWhom } from "#/backend/texts/question/forWhom";
import { type Matter, matterWords } from "#/backend/texts/question/matters";
import type { Question } from "#/backend/texts/question/understand";
import type { Lang } from "#/contract/common";
import type { InsightReading, TarotOutput, TarotSpread } from "#/contract/insight";
import { cardParagraphs, keyOf, keywordsOf } from "./cardParagraphs";
import { type Drawn, sideOf, suitName, textOf } from "./deck";
import { elementLines, unknownElement } from "./elements";
import { carefulLeans, leans, openings, roadLeans } from "./openings";
import { spreads } from "./spreads";
import { anyMoment, moments, stepLeads, steps } from "./steps";
import { interplay, leanOf, loudest, toneOfCard } from "./table";

/** Whom the cards are read for; elements are numbers, and unknown without a birth date. */
type Reader = { isOther: boolean; element?: number; good: number[] };

function roadOf(drawn: readonly Drawn[]) {
  const [first = 0, other = 0] = drawn.slice(1, 3).map(toneOfCard);
  if (first === other) return "even";
  return first > other ? "first" : "other";
}

/** The thread through the cards, and what they lean to. */
function shortReading(pen: Pen, spread: TarotSpread, drawn: readonly Drawn[], matter: Matter) {
  const { through, lines } = spreads[spread].thread;
  const [a, b, c] = through.map((at) => drawn[at] && keyOf(drawn[at], pen.lang));
  const thread = pen.say(lines, "thread", {
    matter: inLang(matterWords[matter], pen.lang),
    a: a ?? "",
    b: b ?? "",
    c: c ?? "",
  });
  const lean =
    carefulLeans[matter] ?? (spread === "decision" ? roadLeans[roadOf(drawn)] : leans[leanOf(drawn)]);
  return joined([thread, pen.say(lean, "lean")], pen.lang);
}

function smallStep(pen: Pen, matter: Matter, good: number[]) {
  const helpful = good[0];
  const times = helpful === undefined ? anyMoment : moments[elementKey(helpful)];
  const when = pen.say(times, "moment");
  const line = pen.say(stepLeads, "step lead", { when, step: pen.say(steps[matter], "step") });
  return line.replace(/(?<=\. )[a-z]/, (letter) => letter.toUpperCase());
}

/** The master's reading: question, cards, what they say to each other, the person, and one small thing to do. */
function longReading(
  pen: Pen,
  spread: TarotSpread,
  drawn: readonly Drawn[],
  question: Question,
  { isOther, element, good }: Reader,
) {
  const { lang } = pen;
  const { mood, matter, phrase } = question;
  const opening = pen.say(openings[mood === "desperate" ? "plain" : mood], "opening", {
    phrase,
    matter: inLang(matterWords[matter], lang),
  });
  const own = element === undefined ? [unknownElement] : elementLines[elementKey(element)][loudest(drawn)];
  const paragraphs = [
    joined([opening, forWhom(question, isOther, lang)], lang),
    ...cardParagraphs(pen, spread, drawn, matter),
    interplay(pen, drawn),
    pen.say(own, "element"),
    smallStep(pen, matter, good),
  ];
  return paragraphs.filter(Boolean).join("\n\n");
}

function outputOf(spread: TarotSpread, drawn: readonly Drawn[], lang: Lang): TarotOutput {
  const { name, about, places } = spreads[spread];
  return {
    spread_name: inLang(name, lang),
    spread_desc: inLang(about, lang),
    cards: places.map((place, at) => {
      const one = drawn[at] as Drawn;
      const { card, upright } = one;
      const side = sideOf(one);
      return {
        position: inLang(place.name, lang),
        arcana: card.arcana,
        suit: card.suit,
        suit_cn: suitName(card.suit),
        number: card.number,
        card_name_cn: card.name_cn,
        card_name_en: card.name_en,
        upright,
        keywords: keywordsOf(one, lang),
        meaning: joined([inLang(textOf(card).image, lang), inLang([side[2], side[3]], lang)], lang),
      };
    }),
  };
}

/** The same for the same cards, question and seed. `drawn` holds one card for each place of the spread. */
export function readTarot(
  spread: TarotSpread,
  drawn: readonly Drawn[],
  question: Question,
  reader: Reader,
  lang: Lang,
  seed: string,
): InsightReading<TarotOutput> {
  const cards = drawn.map(({ card, upright }) => `${card.name_en} ${upright}`).join();
  const pen = new Pen(`${seed} ${question.phrase} ${cards}`, lang);
  return {
    interpretation: shortReading(pen, spread, drawn, question.matter),
    llm_interpretation: longReading(pen, spread, drawn, question, reader),
    output: outputOf(spread, drawn, lang),
  };
}
