/*
 * Writes one paragraph for each drawn card: a bold title, a lead for its place, sometimes a turn
 * of tone, then what the card says on the matter. The cards are handled in the order drawn and
 * share a set of themes already told, so a later card's words depend on those before it.
 */
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Pen } from "#/backend/texts/pen";
import type { Matter } from "#/backend/texts/question/matters";
import type { Lang } from "#/contract/common";
import type { TarotSpread } from "#/contract/insight";
import { type Drawn, sideOf } from "./deck";
import { anyLines } from "./matters/any";
import { familyLines } from "./matters/family";
import { friendsLines } from "./matters/friends";
import { healthLines } from "./matters/health";
import { loveLines } from "./matters/love";
import { moneyLines } from "./matters/money";
import { selfLines } from "./matters/self";
import { studyLines } from "./matters/study";
import { travelLines } from "./matters/travel";
import { workLines } from "./matters/work";
import { spreads } from "./spreads";
import { themesOf, toneOfCard } from "./table";
import type { Theme } from "./themes";
import { turns } from "./turns";

const matterLines: Record<Matter, Record<Theme, Pair>> = {
  love: loveLines,
  work: workLines,
  money: moneyLines,
  study: studyLines,
  health: healthLines,
  family: familyLines,
  travel: travelLines,
  friends: friendsLines,
  self: selfLines,
  choice: anyLines,
  other: anyLines,
};

/**
 * keyOf cuts this text at “、” or a comma with a space, so the keyword lists must keep those
 * separators: “a full heart, kindness, a feeling that begins” gives “a full heart”.
 */
export const keywordsOf = (drawn: Drawn, lang: Lang) => inLang([sideOf(drawn)[0], sideOf(drawn)[1]], lang);
/** The keyword that stands for the card. */
export const keyOf = (drawn: Drawn, lang: Lang) => keywordsOf(drawn, lang).split(/、|, /)[0] ?? "";

function titleOf({ card, upright }: Drawn, place: Pair, lang: Lang) {
  const title: Pair = [
    `${place[0]} · ${card.name_cn}（${upright ? "正位" : "逆位"}）`,
    `${place[1]} · ${card.name_en} (${upright ? "upright" : "reversed"})`,
  ];
  return `**${inLang(title, lang)}**`;
}

/** What each card says about the matter in its place. */
export function cardParagraphs(pen: Pen, spread: TarotSpread, drawn: readonly Drawn[], matter: Matter) {
  const { lang } = pen;
  const { places } = spreads[spread];
  const told = new Set<Theme>();
  return drawn.map((one, at) => {
    // The cast hides a missing place, so there may be no more cards than the spread has places.
    const { name, leads } = places[at] as (typeof places)[number];
    // A card that lies alone says all it has to say, the others only what has not been said.
    const fresh = themesOf(one).filter((theme) => !told.has(theme));
    const themes = drawn.length === 1 ? fresh : fresh.slice(0, 1);
    // Only themes really used are marked. After “offer begin” has told offer, a second “offer
    // begin” tells begin, and a third falls back on its plain sense.
    for (const theme of themes) told.add(theme);
    const [, , senseZh, senseEn] = sideOf(one);
    const lines = themes.length
      ? themes.map((theme) => matterLines[matter][theme])
      : [[senseZh, senseEn] as Pair];
    // Tone 1 reads entry 0, tone 0 entry 1 and tone -1 entry 2. A place without turns gets none.
    const turn = turns[spread][at]?.[1 - toneOfCard(one)];
    const said = [
      pen.say(leads, `lead ${at}`, { key: keyOf(one, lang) }),
      turn && pen.say(turn, `turn ${at}`),
      ...lines.map((line) => inLang(line, lang)),
    ];
    return `${titleOf(one, name, lang)} ${joined(said, lang)}`;
  });
}
