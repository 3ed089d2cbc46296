/*
 * Reads the cards on the table as a group: their common mood, the dominant family, and what
 * neighbors and repeated features have to say. Everything rests on two views of a card, its tone
 * and its family, where a family is a suit or the majors. The order of the cards matters
 * throughout, because the first and last ones carry the story and ties go to the later card.
 */
import { joined, type Pair } from "#/backend/texts/choose";
import type { Pen } from "#/backend/texts/pen";
import { capital, numberWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { TarotSuit } from "#/contract/insight";
import { cardWord, type Drawn, sideOf } from "./deck";
import {
  dialogues,
  type Family,
  families,
  journeys,
  type Lean,
  manyCourts,
  manyMajors,
  manyOfSuit,
  manyReversed,
  noMajors,
  noneOfSuit,
  noneReversed,
  oneReversed,
  sameNumber,
} from "./interplay";
import { type Theme, toneOf } from "./themes";

export const themesOf = (drawn: Drawn) => sideOf(drawn)[4].split(" ") as [Theme, Theme];
export const toneOfCard = (drawn: Drawn): number => sideOf(drawn)[5] ?? toneOf(themesOf(drawn)[0]);

/** What the cards lean to as a whole. */
export function leanOf(drawn: readonly Drawn[]): Lean {
  // An empty table gives a mean of 0 and ends as "mixed".
  const tones = drawn.map(toneOfCard);
  const [first = 0, last = 0] = [tones[0], tones.at(-1)];
  // Where it leads counts twice.
  const mean = (tones.reduce((sum, tone) => sum + tone, 0) + last) / (tones.length + 1);
  // Tones 1, 0, 1 give (2 + 1) / 4 = 0.75, which is bright. Tones -1, 0, 1 give (0 + 1) / 4 =
  // 0.25, too weak for that, so the ends are compared and the result is "rising".
  if (Math.abs(mean) >= 0.5) return mean > 0 ? "bright" : "heavy";
  if (first === last) return "mixed";
  return first < last ? "rising" : "falling";
}

/** How the last card feels beside the first. */
function journeyOf(drawn: readonly Drawn[]): Lean {
  // Only the two ends count here; the cards between them have no influence.
  const [first = 0, last = 0] = [drawn[0], drawn.at(-1)].map((one) => one && toneOfCard(one));
  if (first !== last) return first < last ? "rising" : "falling";
  return first === 0 ? "mixed" : first > 0 ? "bright" : "heavy";
}

/**
 * Majors have no suit, and the empty value falls through to "major".
 */
const familyOf = ({ card }: Drawn): Family => card.suit || "major";
const suits = families.filter((family): family is TarotSuit => family !== "major");
const countOf = (drawn: readonly Drawn[], family: Family) =>
  drawn.filter((one) => familyOf(one) === family).length;

/** How many of a kind are many among three, five and ten cards. */
const many = (cards: number) => (cards > 5 ? 4 : Math.ceil((cards + 1) / 2));

/** The family with the most cards; between equals the one that comes last on the table. */
export function loudest(drawn: readonly Drawn[]) {
  const most = Math.max(...families.map((family) => countOf(drawn, family)));
  // Reversed so that the search meets the last card first. If three cards are of three families,
  // each counts 1 and the last card's family wins.
  const last = drawn.map(familyOf).reverse();
  return last.find((family) => countOf(drawn, family) === most) ?? "major";
}

/** 两张, but 三张. */
const countWord = (count: number, lang: Lang) =>
  count === 2 && lang === "zh" ? "两" : numberWord(count, lang);

type Remark = { lines: readonly Pair[]; card?: Drawn["card"]; count?: number };

function remarksOn(drawn: readonly Drawn[]): Remark[] {
  // The threshold is 2 of three cards, 3 of five and 4 of ten.
  const enough = many(drawn.length);
  const majors = countOf(drawn, "major");
  const reversed = drawn.filter(({ upright }) => !upright);
  const courts = drawn.filter(({ card }) => card.suit && card.number > 10).length;
  const numbers = drawn.filter(({ card }) => card.suit && card.number <= 10).map(({ card }) => card.number);
  // Finds the first number that was already seen: 3, 7, 7, 3 gives 7, because its second showing
  // comes earlier.
  const repeated = numbers.find((number, at) => numbers.indexOf(number) !== at);
  // Three cards can't cover four suits, so a gap says something only on a larger table.
  const missing = drawn.length > 3 ? suits.filter((suit) => !countOf(drawn, suit)) : [];

  // The order is a ranking, since the caller keeps only the first few remarks.
  const remarks: (Remark | false)[] = [
    majors >= enough && { lines: manyMajors, count: majors },
    !majors && { lines: noMajors },
    ...suits.map((suit) => countOf(drawn, suit) >= enough && { lines: manyOfSuit[suit] }),
    missing.length === 1 && { lines: missing.map((suit) => noneOfSuit[suit]) },
    !reversed.length && { lines: noneReversed },
    reversed.length === 1 && { lines: oneReversed, card: reversed[0]?.card },
    reversed.length > drawn.length / 2 && { lines: manyReversed },
    courts >= enough && { lines: manyCourts, count: courts },
    repeated !== undefined && { lines: [sameNumber[repeated - 1] as Pair] },
  ];
  return remarks.filter((remark) => remark !== false);
}

/** The last two neighbors of different families, in the order in which their lines name them. */
function neighbors(drawn: readonly Drawn[]) {
  // After the slice, index 0 is the second card, so drawn[at] is its left neighbor.
  const pairs = drawn.slice(1).map((one, at) => [drawn[at] as Drawn, one]);
  const pair = pairs.reverse().find((two) => new Set(two.map(familyOf)).size === 2);
  const place = (one: Drawn) => families.indexOf(familyOf(one));
  // Sorting by family order gives one lookup key for both arrangements of a pair. It reorders the
  // small array built above, never the table itself.
  return pair?.sort((one, other) => place(one) - place(other));
}

/** What the cards say to each other. */
export function interplay(pen: Pen, drawn: readonly Drawn[]) {
  // A single card has nothing to talk to.
  if (drawn.length < 2) return "";
  const { lang } = pen;
  const word = (card?: Drawn["card"]) => (card ? cardWord(card, lang) : "");
  const journey = pen.say(journeys[journeyOf(drawn)], "journey", {
    first: word(drawn[0]?.card),
    last: word(drawn.at(-1)?.card),
  });
  const pair = neighbors(drawn);
  const [a, b] = pair ?? [];
  const dialogue =
    pair &&
    pen.say(dialogues[pair.map(familyOf).join(" ")] ?? [], "dialogue", {
      a: word(a?.card),
      b: word(b?.card),
    });
  const remarks = remarksOn(drawn).map(({ lines, card, count }, at) =>
    pen.say(lines, `remark ${at}`, { card: word(card), count: count ? countWord(count, lang) : "" }),
  );
  // Keeps up to 4 remarks for ten cards, 3 for five and 2 for three.
  const shown = remarks.slice(0, drawn.length > 5 ? 4 : drawn.length > 3 ? 3 : 2);
  return joined(
    [journey, dialogue, ...shown].map((line) => line && capital(line)),
    lang,
  );
}
