/*
 * Builds the Markdown summary of a hexagram reading from the cast lines and the verses already
 * chosen to answer it. The lines give the names of the hexagram thrown and of the one it turns
 * into; the speakers give the headline and the quotations. Both arguments have to come from the
 * same cast, because nothing here compares them. The order of the speakers counts: the first alone
 * sets the headline, and the quotes follow in the order given. English readers get two paragraphs,
 * Chinese readers a third with the received text.
 */
import { inLang, listed } from "#/backend/texts/choose";
import type { Pen } from "#/backend/texts/pen";
import type { Lang } from "#/contract/common";
import type { HexagramLine } from "#/contract/insight";
import { headlines } from "./headlines";
import { hexagramName, hexagramOf } from "./hexagrams";
import { changedLines, isMoving, type Speakers } from "./speaking";

/**
 * Indexed like the cast itself, from the lowest line at 0 to the top one at 5. Both lists need six
 * entries in that order, since the same index is used to look into `lines` and to name a speaker's
 * place.
 */
const places = {
  zh: ["初爻", "二爻", "三爻", "四爻", "五爻", "上爻"],
  en: ["first", "second", "third", "fourth", "fifth", "top"],
};
/**
 * A judgement has no place, so `undefined` becomes -1, which no array holds, and the result is an
 * empty string. `??` rather than `||` matters here: place 0 is the lowest line and must still give
 * "first". Likewise 5 gives "top" in English, and 6 falls through to the empty string.
 */
export const placeName = (place: number | undefined, lang: Lang) => places[lang][place ?? -1] ?? "";

/** The answer in one breath, what came up, and for readers of Chinese the old words themselves. */
export function linesSummary(pen: Pen, lines: readonly HexagramLine[], speakers: Speakers) {
  // The pen's language decides everything below: the hexagram names, the sentence about the cast,
  // and whether the old words are quoted.
  const { lang } = pen;
  // Takes lines rather than a hexagram, so the same helper can name both the cast as thrown and
  // the cast with its moving lines turned over.
  const boldName = (of: readonly HexagramLine[]) => `**${hexagramName(hexagramOf(of), lang)}**`;
  // Keeps the place names whose line, at the same index, is a 6 or a 9. For the cast 7, 9, 8, 8,
  // 6, 7 that leaves indexes 1 and 4, 二爻 and 五爻 in Chinese. The result has two uses: it is the
  // text of the Chinese sentence, and its being empty or not tells whether anything moves. English
  // uses it only for that second purpose.
  const moving = listed(
    places[lang].filter((_, place) => isMoving(lines[place] as HexagramLine)),
    lang,
  );
  // Turning over makes each 6 a 7 and each 9 an 8, so 9, 7, 7, 7, 7, 7 becomes 8, 7, 7, 7, 7, 7
  // and gets another name. Without moving lines both casts are equal, and the second name goes
  // unused below.
  const [first, changed] = [boldName(lines), boldName(changedLines(lines))];
  // Depends on `listed` giving an empty string for an empty list. If it gave some wording for
  // "none" instead, a still cast would be described as one that changes.
  const came = moving
    ? inLang(
        [`得${first}，${moving}动，变${changed}。`, `You threw ${first}. It turns into ${changed}.`],
        lang,
      )
    : inLang([`得${first}，六爻皆静。`, `You threw ${first}, and no line is moving.`], lang);
  // Chooses what stands between the hexagram's name and the verse. When the third character of the
  // received text is a full-width colon, the verse already opens with a two-character label of its
  // own, and a comma avoids two colons in a row. That check is what catches the verse for all six
  // lines moving, which comes without a place just as a judgement does. Only a verse with neither
  // a place nor such a label gets the colon. The comparison is with the full-width sign, so an
  // ASCII colon in the text would not count.
  const quotes = speakers.map(
    ({ hexagram, place, verse: [received] }) =>
      `> ${hexagram.name}${place === undefined && received.charAt(2) !== "：" ? "：" : "，"}${received}`,
  );
  const answer = `**${pen.say(headlines[speakers[0].verse[1]], "headline")}**`;
  // Blank lines make the parts separate Markdown paragraphs, while the quotes are joined by single
  // line breaks so that they stay together in one block. For English an empty array is spread
  // instead of an empty string, which would leave a blank line dangling at the end.
  return [answer, came, ...(lang === "zh" ? [quotes.join("\n")] : [])].join("\n\n");
}
