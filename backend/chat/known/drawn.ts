/*
 * Explains a tarot card or a hexagram, whether the message names it or it was drawn last.
 * drawnAnswer looks for a card, then for a hexagram, and turns to the last draw only if the text
 * names neither and asks about a draw. Named and drawn ones are worded by the same two tell
 * functions. An undefined result means that there is nothing to explain here.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import { hexagramName, hexagrams } from "#/backend/texts/hexagrams/hexagrams";
import type { HexagramText } from "#/backend/texts/hexagrams/verse";
import { cardWord, type TarotCard, tarotCards, textOf } from "#/backend/texts/tarot/deck";
import { capital } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { LiuyaoOutput, TarotOutput } from "#/contract/insight";
import type { Asker } from "./asker";

/** What the person drew last, if that was not long ago. */
export type LastDraw = TarotOutput | LiuyaoOutput;

const isReversed = (text: string) => /逆位|倒(着|过来)|\b(reversed|upside down)\b/.test(text);

/**
 * The text of each side holds four strings in a fixed order: key words in Chinese and English,
 * then the sense in Chinese and English.
 */
function tellCard(card: TarotCard, isUpright: boolean, lang: Lang) {
  const [wordsZh, wordsEn, senseZh, senseEn] = textOf(card)[isUpright ? "upright" : "reversed"];
  const name = capital(cardWord(card, lang));
  if (lang === "zh") return `${name}${isUpright ? "" : "逆位"}说的是${wordsZh}。${senseZh}`;
  return `${name}${isUpright ? "" : ", reversed,"} stands for ${wordsEn}. ${senseEn}`;
}

/**
 * The first two entries of the judgement are skipped. The two after them are the plain wording,
 * Chinese before English.
 */
function tellHexagram(hexagram: HexagramText, lang: Lang) {
  const [, , ...plain] = hexagram.judgement;
  return lang === "zh"
    ? `${hexagram.name}：${hexagram.picture[0]}${plain[0]}`
    : `${hexagramName(hexagram, lang)}: ${hexagram.picture[1]} ${plain[1]}`;
}

const speaksOfCards =
  /牌|塔罗|\bcards?\b|\btarot\b|逆位|正位|\breversed\b|抽到|\bwhat does the \w+( of \w+)? mean\b/;
/** Few words mean only a card. */
const cardOnly =
  /倒吊人|愚者|女祭司|(权杖|圣杯|宝剑|星币)[一二三四五六七八九十首侍骑王国]|\b(hanged man|high priestess|hierophant)\b|\b(of|the) (wands|cups|swords|pentacles)\b/;

/**
 * Names such as Death or The Tower are everyday words, so the deck is searched only if the text
 * speaks of cards or has a word from cardOnly. If two cards are named, the one that comes first in
 * the deck wins, not the one that comes first in the text.
 */
const cardIn = (text: string) =>
  speaksOfCards.test(text) || cardOnly.test(text)
    ? tarotCards.find(({ name_cn, name_en }) => {
        // "The Tower" becomes "tower", which fits "the tower card" as well as "tower" alone. The
        // word boundaries below keep it from matching inside a longer word.
        const name = name_en.toLowerCase().replace(/^the /, "");
        return text.replace("愚人", "愚者").includes(name_cn) || new RegExp(`\\b${name}\\b`).test(text);
      })
    : undefined;

/** 火地晋 is a name; 晋 or Progress alone only where a hexagram is spoken of. */
const hexagramIn = (text: string) =>
  hexagrams.find(({ name, en }) => {
    // The short name is the first character where the second is 为, so 乾为天 gives 乾. Otherwise it is
    // what follows the first two characters: 水天需 gives 需, and 需卦 is then understood.
    const own = name[1] === "为" ? name.charAt(0) : name.slice(2);
    return (
      text.includes(name) ||
      text.includes(`${own}卦`) ||
      (/\bhexagram\b/.test(text) && new RegExp(`\\b${en.toLowerCase()}\\b`).test(text))
    );
  });

const asksDrawn =
  /(刚(才|刚)?|上次).{0,8}(抽|摇|起|占|得)(到|出|了)?.{0,6}(牌|卦)|我.{0,8}(抽|摇|起|占|得)(到|出|了|的).{0,6}(牌|卦)|(那|这)(一)?(张|副)牌|(那|这)(一)?卦|\b(my|that|the|those) (card|cards|hexagram|reading|draw)\b.{0,20}\b(mean|meant|say|again|drew|just)\b|\bwhat did i (just )?draw\b|\b(card|hexagram) (that )?i (just )?(drew|got|threw)\b/;

const nothingDrawn: Pair = [
  "这两天没看到你抽过牌，也没有卦。告诉我牌名，我就能讲。",
  "I can't see a card or a hexagram of yours from the last two days. Tell me its name, and I'll tell you about it.",
];

function tellDraw(draw: LastDraw, lang: Lang) {
  // Only a hexagram draw has this field, so it tells the two kinds of draw apart.
  if ("original_hexagram" in draw) {
    const hexagram = hexagrams.find(({ name }) => name === draw.original_hexagram.name);
    return hexagram && tellHexagram(hexagram, lang);
  }
  // Cards that the deck doesn't know are dropped, so the number told below counts only those that
  // were found. If none is left, there is no answer.
  const cards = draw.cards.flatMap(({ card_name_cn, upright }) => {
    const card = tarotCards.find(({ name_cn }) => name_cn === card_name_cn);
    return card ? [{ card, upright }] : [];
  });
  const last = cards.at(-1);
  if (!last) return undefined;
  const told = tellCard(last.card, last.upright, lang);
  if (cards.length === 1) return told;
  const names = cards.map(({ card }) => cardWord(card, lang));
  return lang === "zh"
    ? `你抽了${cards.length}张：${names.join("、")}。最后一张要紧些：${told}`
    : `You drew ${cards.length}: ${names.join(", ")}. The last one counts most. ${told}`;
}

/** A card or hexagram by its name, or the one that was drawn last. `before` is what they wrote just before. */
export function drawnAnswer({ text, lang }: Asker, before: string, lastDraw: () => LastDraw | undefined) {
  // "逆位呢" names no card. Joined to an earlier "死神是什么意思", it finds 死神 and is told reversed.
  const isOtherSide =
    /^(那|如果|要是)?(逆位|正位|倒过来)|^(and |what about |what if it's )?(reversed|upside down)/.test(text);
  const asked = isOtherSide ? `${before} ${text}` : text;
  const card = cardIn(asked);
  if (card) return tellCard(card, !isReversed(asked), lang);
  const hexagram = hexagramIn(asked);
  if (hexagram) return tellHexagram(hexagram, lang);
  // This looks at the new text alone, so the words written before can't bring up the last draw by
  // themselves.
  if (!asksDrawn.test(text)) return undefined;
  const draw = lastDraw();
  return draw ? tellDraw(draw, lang) : inLang(nothingDrawn, lang);
}
