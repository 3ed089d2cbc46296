/*
 * Turns drawn cards and a question into a finished reading. The question is first understood,
 * which may give names for two options; the cards then go two ways, into a draw that the shared
 * answer code works into prose, and into a list with one entry for each place. Both ways get the
 * same road names, so text and list agree. What is said of a card comes from the side that lies
 * up, a tuple read by position: keywords at 0 and 1, meaning at 2 and 3, themes at 4, an optional
 * tone at 5.
 */
import { answerTo, type Reader } from "#/backend/texts/answers/answer";
import type { Draw } from "#/backend/texts/answers/draw";
import type { Move } from "#/backend/texts/answers/moves";
import { roadName } from "#/backend/texts/answers/options";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import type { Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { Lang } from "#/contract/common";
import type { InsightReading, TarotOutput, TarotSpread } from "#/contract/insight";
import { cardWord, type Drawn, sideOf, suitName, textOf } from "./deck";
import { spreads } from "./spreads";
import { moveOf, type Theme, type Tone, toneOf } from "./themes";

/** What those cards mean whose names frighten people who know them from films. */
const frightening: Record<number, Pair> = {
  12: [
    "停下来，换个角度看，没有人受伤。",
    "it's time to pause and look from another side. Nobody gets hurt.",
  ],
  13: ["一段日子过去了，跟谁的生死都没有关系。", "something is over. It isn't about anybody dying."],
  15: ["自己系上的一个结，跟邪不邪没有关系。", "you've tied a knot yourself. There's nothing evil about it."],
  16: [
    "撑不住的东西松动了，不是说要出事。",
    "something shaky is coming loose. It doesn't foretell an accident.",
  ],
};
/**
 * The arcana has to be checked first, because cards of a suit also carry numbers such as 12 and 13
 * and would pick up a note that isn't theirs.
 */
const noteOn = ({ card }: Drawn) => (card.arcana === "major" ? frightening[card.number] : undefined);

/**
 * Themes are stored as one string with spaces between them, and the first one leads.
 */
const leadTheme = (one: Drawn) => sideOf(one)[4].split(" ")[0] as Theme;
/**
 * The fallback is ?? and not ||, because a tone of 0 set on the card is a real value and must win
 * over the theme's.
 */
const toneOfCard = (one: Drawn): Tone => sideOf(one)[5] ?? toneOf(leadTheme(one));
/** Some cards feel brighter or heavier than what they talk about. */
const movesByTone: Record<Tone, Move> = { 1: "go", 0: "care", [-1]: "wait" };
/**
 * The theme's own advice holds only while the card feels like its theme. A card led by "alone"
 * (wait, 0) but given the tone 1 says "go" instead of "wait".
 */
const moveOfCard = (one: Drawn) =>
  toneOfCard(one) === toneOf(leadTheme(one)) ? moveOf(leadTheme(one)) : movesByTone[toneOfCard(one)];

const keywordsOf = (drawn: Drawn, lang: Lang) => inLang([sideOf(drawn)[0], sideOf(drawn)[1]], lang);

const nameOf = ({ card, upright }: Drawn, lang: Lang) =>
  cardWord(card, lang) + (upright ? "" : inLang(["逆位", " reversed"], lang));

/** The name of a card and, in the same breath, what it stands for. */
function cardTold(drawn: Drawn, lang: Lang) {
  const name = nameOf(drawn, lang);
  const note = noteOn(drawn);
  // A note replaces the keywords and brings its own full stop; the keyword sentence below has to
  // add one.
  if (note) return inLang([`${name}，说的是${note[0]}`, `${name}, which means that ${note[1]}`], lang);
  // Splits at the Chinese or the English list mark, so one pattern serves both languages and only
  // the first keyword is kept.
  const key = keywordsOf(drawn, lang).split(/、|, /)[0];
  return inLang([`${name}，说的是${key}。`, `${name}, which stands for ${key}.`], lang);
}

/**
 * Place names are written with a capital, but here they stand inside a sentence: "The past"
 * becomes "For the past there's".
 */
const small = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** What is seen on the card, unless its name needs explaining more. */
const pictureTold = (drawn: Drawn, lang: Lang) => inLang(noteOn(drawn) ?? textOf(drawn.card).image, lang);

/** The card that answers, and the others that are worth a look. */
const leads: Record<TarotSpread, { lead: number; others: readonly number[]; frame: Pair }> = {
  single: { lead: 0, others: [], frame: ["你抽到", "You drew "] },
  three_card: { lead: 2, others: [0, 1], frame: ["最后一张是", "The last one is "] },
  relationship: { lead: 4, others: [0, 1, 2], frame: ["最后一张是", "The last one is "] },
  decision: { lead: 1, others: [0, 3], frame: ["", ""] },
  celtic_cross: { lead: 9, others: [0, 1, 6, 8], frame: ["最后一张是", "The last one is "] },
};

type Roads = readonly [string, string];

/** What the two roads of the decision spread are called. */
function roadsOf({ options }: Meaning, lang: Lang): Roads | undefined {
  return options && [roadName(options[0], lang), roadName(options[1], lang)];
}

function drawOf(spread: TarotSpread, drawn: readonly Drawn[], roads: Roads | undefined, lang: Lang): Draw {
  const { lead, others, frame } = leads[spread];
  // The cast rests on there being one card for each place; a shorter hand would give undefined
  // here.
  const at = (place: number) => drawn[place] as Drawn;
  // Left as a function, so the sentences about the other cards are built only if somebody calls
  // for them.
  const closer = () =>
    joined(
      others.map((place) => {
        const name = inLang(spreads[spread].places[place] as Pair, lang);
        const card = cardTold(at(place), lang);
        return inLang([`${name}是${card}`, `For ${small(name)} there's ${card}`], lang);
      }),
      lang,
    );
  if (spread === "decision") {
    const [one, other] = [at(1), at(2)];
    // Holds the index of the brighter road: tones 1 and -1 give 0, tones -1 and 0 give 1, and
    // equal tones give undefined, so neither road is favored.
    const better =
      toneOfCard(one) === toneOfCard(other) ? undefined : toneOfCard(one) > toneOfCard(other) ? 0 : 1;
    // Without two options in the question, the roads are doing the thing and leaving it.
    const [first, second] =
      roads ??
      inLangs(
        [
          ["去做", "doing it"],
          ["先不做", "leaving it"],
        ],
        lang,
      );
    const say = joined(
      [
        inLang([`${first}那边是${cardTold(one, lang)}`, `For ${first} there's ${cardTold(one, lang)}`], lang),
        inLang(
          [`${second}这边是${cardTold(other, lang)}`, `For ${second} there's ${cardTold(other, lang)}`],
          lang,
        ),
      ],
      lang,
    );
    // The move is seen from the first road: "go" if it is brighter, "wait" if the second is,
    // "care" on a tie. The outlook below follows the first road's card too, whichever wins.
    const move = better === undefined ? "care" : better === 0 ? "go" : "wait";
    return {
      tool: "cards",
      move,
      outlook: toneOfCard(one),
      says: say,
      whole: say,
      closer,
      roads: { better },
    };
  }
  const card = at(lead);
  // For a card with a note, the told text already holds that note, and adding the picture would
  // say it twice.
  const told = inLang(frame, lang) + cardTold(card, lang);
  // A card that lies upside down doesn't mean what it shows.
  const says = noteOn(card) || !card.upright ? told : joined([told, pictureTold(card, lang)], lang);
  return {
    tool: "cards",
    move: moveOfCard(card),
    outlook: toneOfCard(card),
    says,
    whole: says,
    closer,
  };
}

function inLangs([one, other]: readonly [Pair, Pair], lang: Lang): Roads {
  return [inLang(one, lang), inLang(other, lang)];
}

function outputOf(
  spread: TarotSpread,
  drawn: readonly Drawn[],
  roads: Roads | undefined,
  lang: Lang,
): TarotOutput {
  const { name, about, places } = spreads[spread];
  return {
    spread_name: inLang(name, lang),
    spread_desc: inLang(about, lang),
    cards: places.map((place, at) => {
      const one = drawn[at] as Drawn;
      const { card, upright } = one;
      // Places 1 and 2 map to roads 0 and 1. Place 0 asks for index -1 and later places for 2 and
      // up, which are undefined, so those keep their ordinary names.
      const road = spread === "decision" ? roads?.[at - 1] : undefined;
      return {
        position: road ? capital(road) : inLang(place, lang),
        arcana: card.arcana,
        suit: card.suit,
        suit_cn: suitName(card.suit),
        number: card.number,
        card_name_cn: card.name_cn,
        card_name_en: card.name_en,
        upright,
        keywords: keywordsOf(one, lang),
        meaning: inLang([sideOf(one)[2], sideOf(one)[3]], lang),
      };
    }),
  };
}

/** `drawn` holds one card for each place of the spread. */
export function readTarot(
  spread: TarotSpread,
  drawn: readonly Drawn[],
  question: string,
  reader: Reader,
): InsightReading<TarotOutput> {
  const { lang } = reader;
  const meaning = understand(question, lang);
  const roads = roadsOf(meaning, lang);
  return {
    ...answerTo(question, meaning, drawOf(spread, drawn, roads, lang), reader),
    output: outputOf(spread, drawn, roads, lang),
  };
}
