/*
 * Names the theme of a luck period from its ten god and its score. Each god has three themes, in
 * the order high, middle, low, and luckTheme picks one by two fixed limits and returns it in the
 * wanted language.
 */
import type { TenGod } from "#/backend/chart/pairs";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";

/** A period's theme by its ten god: for high, middle and low scores. */
const themes: Record<TenGod, readonly [high: Pair, middle: Pair, low: Pair]> = {
  比肩: [
    ["同道并进", "Good company"],
    ["自立门户", "On your own feet"],
    ["守住本心", "Stay yourself"],
  ],
  劫财: [
    ["合力破局", "Joining forces"],
    ["人来人往", "Many hands"],
    ["分清你我", "Clear boundaries"],
  ],
  食神: [
    ["从容生长", "Easy growth"],
    ["手艺渐成", "A craft ripens"],
    ["慢养心气", "Slow days"],
  ],
  伤官: [
    ["才华出鞘", "Talent shows"],
    ["敢说敢做", "Speaking up"],
    ["收敛锋芒", "Softer edges"],
  ],
  偏财: [
    ["开门迎风", "Open doors"],
    ["四处探路", "New trails"],
    ["见好就收", "Enough is enough"],
  ],
  正财: [
    ["稳稳收成", "Steady harvest"],
    ["细水长流", "Slow and sure"],
    ["精打细算", "Careful keeping"],
  ],
  偏官: [
    ["乘风破浪", "Riding waves"],
    ["迎难而上", "Facing it"],
    ["以柔化刚", "Soft strength"],
  ],
  正官: [
    ["渐入正轨", "On track"],
    ["责任在肩", "In charge"],
    ["循序渐进", "Step by step"],
  ],
  偏印: [
    ["独辟蹊径", "Your own path"],
    ["潜心钻研", "Deep study"],
    ["向内整理", "Inner tidying"],
  ],
  正印: [
    ["良师益友", "Good mentors"],
    ["厚积学养", "Learning years"],
    ["休养生息", "Resting roots"],
  ],
};

export function luckTheme(god: TenGod, score: number, lang: Lang) {
  const [high, middle, low] = themes[god];
  // Both limits belong to the better side: 70 is high, 69 and 50 are middle, and 49 is low. The
  // order of the tests matters, since a score of 80 would also pass the second one.
  return inLang(score >= 70 ? high : score >= 50 ? middle : low, lang);
}
