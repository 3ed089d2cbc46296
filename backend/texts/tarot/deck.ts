/*
 * Builds the full tarot deck from short name tables and finds the bilingual texts that belong to a
 * card. Cards carry only names, suit and number, while their texts stay in separate lists, so suit
 * and number together are the key from one to the other. That link is purely positional: names,
 * ranks and texts must keep the same order, or a card gets the words of its neighbor with no
 * error. A drawn card goes through sideOf, which asks textOf for the card's text and then picks
 * the side that lies up. The tables are constants, and nothing here changes them after loading.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import type { TarotDeck, TarotSuit } from "#/contract/insight";
import type { CardText, SideText } from "./cards/card";
import { cups } from "./cards/cups";
import { majors } from "./cards/majors";
import { pentacles } from "./cards/pentacles";
import { swords } from "./cards/swords";
import { wands } from "./cards/wands";

/**
 * The element type of the contract's deck array, so a change to the card's shape there reaches the
 * builders below at compile time.
 */
export type TarotCard = TarotDeck["deck"][number];
/**
 * The side is kept beside the card and not in it, so one card object serves for both ways of
 * lying. When upright is false, the card is reversed.
 */
export type Drawn = { card: TarotCard; upright: boolean };

// The same names stand on the pictures.
const majorNames: readonly Pair[] = [
  ["愚者", "The Fool"],
  ["魔术师", "The Magician"],
  ["女祭司", "The High Priestess"],
  ["皇后", "The Empress"],
  ["皇帝", "The Emperor"],
  ["教皇", "The Hierophant"],
  ["恋人", "The Lovers"],
  ["战车", "The Chariot"],
  ["力量", "Strength"],
  ["隐者", "The Hermit"],
  ["命运之轮", "Wheel of Fortune"],
  ["正义", "Justice"],
  ["倒吊人", "The Hanged Man"],
  ["死神", "Death"],
  ["节制", "Temperance"],
  ["恶魔", "The Devil"],
  ["高塔", "The Tower"],
  ["星星", "The Star"],
  ["月亮", "The Moon"],
  ["太阳", "The Sun"],
  ["审判", "Judgement"],
  ["世界", "The World"],
];
/**
 * Position sets the number: index 0 becomes card 1, the Ace, and index 10 becomes card 11, the
 * Page, up to the King at 14. The suit texts follow this same order, so moving a row here without
 * moving the texts in the four suits would give cards the wrong words.
 */
const ranks: readonly Pair[] = [
  ["首牌", "Ace"],
  ["二", "Two"],
  ["三", "Three"],
  ["四", "Four"],
  ["五", "Five"],
  ["六", "Six"],
  ["七", "Seven"],
  ["八", "Eight"],
  ["九", "Nine"],
  ["十", "Ten"],
  ["侍从", "Page"],
  ["骑士", "Knight"],
  ["王后", "Queen"],
  ["国王", "King"],
];
/**
 * One row ties a suit's key to its name and its texts. The order of the rows is also the order of
 * the minor cards in the deck: after the 22 majors at indexes 0 to 21, Wands take 22 to 35, Cups
 * 36 to 49, Swords 50 to 63 and Pentacles 64 to 77. Swapping rows shifts those indexes but leaves
 * textOf right, since it searches by key.
 */
const suits: readonly { suit: TarotSuit; name: Pair; texts: readonly CardText[] }[] = [
  { suit: "wands", name: ["权杖", "Wands"], texts: wands },
  { suit: "cups", name: ["圣杯", "Cups"], texts: cups },
  { suit: "swords", name: ["宝剑", "Swords"], texts: swords },
  { suit: "pentacles", name: ["星币", "Pentacles"], texts: pentacles },
];

/** All 78, majors first. */
export const tarotCards: readonly TarotCard[] = [
  ...majorNames.map(
    ([name_cn, name_en], number): TarotCard => ({
      arcana: "major",
      suit: "",
      number,
      name_cn,
      name_en,
    }),
  ),
  ...suits.flatMap(({ suit, name }) =>
    ranks.map(
      ([rankCn, rankEn], i): TarotCard => ({
        arcana: "minor",
        suit,
        number: i + 1,
        name_cn: name[0] + rankCn,
        name_en: `${rankEn} of ${name[1]}`,
      }),
    ),
  ),
];

/**
 * Gives the Chinese name only, such as 宝剑 for swords. A major card has the suit "", which matches
 * no row, so the result is an empty string and not an error.
 */
export const suitName = (suit: TarotCard["suit"]) =>
  suits.find((known) => known.suit === suit)?.name[0] ?? "";

/**
 * Majors and minors count differently, and this is where the two meet. The texts returned are the
 * shared objects from the lists, not copies, so callers must treat them as read-only.
 */
export function textOf({ suit, number }: TarotCard) {
  // Majors count from 0 and index their list directly, while minors count from 1 and need the
  // shift. The Three of Swords has number 3 and reads texts[2], the three swords through one spot;
  // the Fool has number 0 and reads majors[0]. Test the suit here and not the number, because 0 is
  // a valid major.
  const text = suit ? suits.find((known) => known.suit === suit)?.texts[number - 1] : majors[number];
  // Reached when the suit has no row or the number lies outside the list: 15 of swords reads
  // texts[14], which is undefined. It catches gaps only, since two texts in swapped places still
  // count as found.
  if (!text) throw new Error(`There is no card ${number} of ${suit || "the majors"}`);
  return text;
}
/**
 * Throws through textOf for a card that has no text, so a caller never gets an undefined side.
 */
export const sideOf = ({ card, upright }: Drawn): SideText => textOf(card)[upright ? "upright" : "reversed"];

/** 愚者, the Fool, Strength: as it stands in a sentence. */
export function cardWord({ name_cn, name_en, arcana }: TarotCard, lang: Lang) {
  // Chinese has no article, so the name goes into a sentence unchanged. Any other language value
  // falls through to the English rules.
  if (lang === "zh") return name_cn;
  // The space in the pattern matters: it takes the article off "The Empress" but leaves
  // "Temperance" whole. Names without a leading article come out equal to name_en, which the next
  // line relies on.
  const name = name_en.replace(/^The /, "");
  // Three cases take a small "the": names that just lost a capital one, minor cards, as in "the
  // Three of Swords", and the Wheel of Fortune, whose printed name has no article although a
  // sentence needs it. The rest stay bare, such as Strength, Justice or Death. A new major name
  // without "The" would also stay bare unless it gets its own test here.
  return name !== name_en || arcana === "minor" || name.startsWith("Wheel") ? `the ${name}` : name;
}
