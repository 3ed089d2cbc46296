import type { Pair } from "#/backend/texts/choose";
import { tarotCards, textOf } from "#/backend/texts/tarot/deck";

const speaksOfCards = /牌|塔罗|\bcards?\b|\btarot\b|逆位|正位|\breversed\b/;
/** Few words mean only a card. */
const cardOnly = /倒吊人|愚者|女祭司|\b(hanged man|high priestess|hierophant)\b/;
const isReversed = (text: string) => /逆位|倒(着|过来)|\b(reversed|upside down)\b/.test(text);

/**
 * The card that somebody drew elsewhere or asks about, with its meaning; both texts must be in lower case.
 * "And reversed?" goes on about the one named just before.
 */
export function cardTold(asked: string, before = ""): Pair | undefined {
  const isOtherSide =
    /^(那|如果|要是)?(逆位|正位|倒过来)|^(and |what about |what if it's )?(reversed|upside down)/.test(asked);
  const text = isOtherSide ? `${before} ${asked}` : asked;
  if (!speaksOfCards.test(text) && !cardOnly.test(text)) return undefined;
  const card = tarotCards.find(({ name_cn, name_en }) => {
    const name = name_en.toLowerCase().replace(/^the /, "");
    return text.includes(name_cn) || new RegExp(`\\b${name}\\b`).test(text);
  });
  if (!card) return undefined;
  const [wordsZh, wordsEn, senseZh, senseEn] = textOf(card)[isReversed(text) ? "reversed" : "upright"];
  return [`「${card.name_cn}」说的是${wordsZh}。${senseZh}`, `${card.name_en}: ${wordsEn}. ${senseEn}`];
}
