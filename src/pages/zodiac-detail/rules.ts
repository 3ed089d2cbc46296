import { signElementName } from "#/app/signNames";
import type { SunSign } from "#/contract/common";
import { type TextKey, t, textList } from "#/locales";
import { zodiacSignTable } from "#/lore/signDetails";

const colors = { 火: "#C0392B", 土: "#A48862", 风: "#5C8FBE", 水: "#7A8FB8" };
export const colorOf = (sign: SunSign) => colors[zodiacSignTable[sign].element];

const rulers: Record<string, TextKey> = {
  太阳: "zodiac.rulerName.sun",
  月亮: "zodiac.rulerName.moon",
  水星: "zodiac.rulerName.mercury",
  金星: "zodiac.rulerName.venus",
  火星: "zodiac.rulerName.mars",
  木星: "zodiac.rulerName.jupiter",
  土星: "zodiac.rulerName.saturn",
  天王星: "zodiac.rulerName.uranus",
  海王星: "zodiac.rulerName.neptune",
  冥王星: "zodiac.rulerName.pluto",
};

/** Element, ruler, lucky color and number, as they stand below the name. */
export function tagsOf(sign: SunSign) {
  const { element, ruler, luckyNumber } = zodiacSignTable[sign];
  const name = rulers[ruler];
  return [
    t("zodiac.element", { el: signElementName(element) }),
    t("zodiac.ruler", { ruler: name ? t(name) : ruler }),
    t("zodiac.luckyColor", { color: t(`zodiac.colorName.${sign}`) }),
    t("zodiac.luckyNumber", { num: luckyNumber }),
  ];
}

export const traitsOf = (sign: SunSign) => textList(`zodiac.data.${sign}.traits`);
export const listOf = (sign: SunSign, list: "strengths" | "weaknesses" | "careers") =>
  textList(`zodiac.data.${sign}.${list}`).join("\u00a0· ");

/** 20261223 */
const getDailySeed = (date: Date) =>
  10000 * date.getFullYear() + 100 * (date.getMonth() + 1) + date.getDate();

/** Which line of each pool the day brings. */
export function placesOfDay(count: number, date = new Date()) {
  const seed = getDailySeed(date);
  return [0, 1, 2, 3].map((offset) => (seed + (seed % 5) + offset) % count);
}

const pools = ["overall", "love", "career", "wealth"] as const;

/** The same all day for everybody of the sign. */
export function fortuneOfDay(sign: SunSign) {
  const lines = pools.map((pool, index) => {
    const lines = textList(`zodiac.data.${sign}.daily.${pool}`);
    return [pool, lines[placesOfDay(lines.length)[index] ?? 0] ?? ""];
  });
  return Object.fromEntries(lines) as Record<(typeof pools)[number], string>;
}
