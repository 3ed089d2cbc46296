/*
 * Tells somebody who wishes for a child of a certain zodiac animal when it would have to be
 * conceived. The animal is read from the text, the next reachable year of that animal is looked
 * up, and both ends of that year are moved back by the length of a pregnancy. The years run from
 * one lunar new year to the eve of the next, not from January. Undefined means that no such wish
 * was found, and the caller goes on with its other readings.
 */
import { addDays, partsOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { dateWord } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import { animalOfYear, chineseZodiac, type ZodiacAnimal } from "#/lore/animals";
import { dayOfLunar } from "./holidays";

const cn = chineseZodiac.map((animal) => animal.cn).join("");
const en = chineseZodiac.map((animal) => animal.en.toLowerCase()).join("|");
/**
 * The Chinese names are single characters and fit into a class, the English ones need
 * alternatives. `en` catches "dragon baby" and `year` "a baby born in the year of the dragon": two
 * group names for the same list, since a name may not be used twice.
 */
const wished = new RegExp(
  `(?:生|怀|要|想要)[^,，。]{0,6}?属?(?<cn>[${cn}])的?(?:宝宝|孩子|娃|宝)|\\b(?<en>${en}) (?:year )?baby\\b|\\bbaby\\b.{0,30}\\byear of the (?<year>${en})\\b`,
);

/** From conception to birth. */
const pregnancy = 266;

/** 想生个属羊的宝宝: until when it can begin, or nothing where no animal is wished for. */
export function zodiacBaby(text: string, today: Day): Pair | undefined {
  const groups = wished.exec(text)?.groups;
  const animal = chineseZodiac.find(
    (one) => one.cn === groups?.cn || one.en.toLowerCase() === (groups?.en ?? groups?.year),
  ) as ZodiacAnimal | undefined;
  if (!groups || !animal) return undefined;
  const [now] = partsOf(today);
  // The last day is the one before the next lunar new year, so a birth in January still belongs to
  // the animal of the year before.
  const lives = (year: number) => [dayOfLunar(year, 1, 1), addDays(dayOfLunar(year + 1, 1, 1), -1)] as const;
  // A year counts only if its last day less 266 days is still ahead. When it's too late for the
  // current year's animal, the same animal returns at count 12, so a list of twelve years, 0 to
  // 11, would miss it.
  const year = Array.from({ length: 14 }, (_, count) => now + count).find(
    (year) => animalOfYear(year) === animal && addDays(lives(year)[1], -pregnancy) > today,
  );
  if (!year) return undefined;
  const [born, last] = lives(year);
  // A year that ends on 16 February gives 26 May of the year before as the last day to conceive.
  const [from, to] = [addDays(born, -pregnancy), addDays(last, -pregnancy)];
  const say = (date: Day, lang: "zh" | "en") =>
    lang === "zh"
      ? `${partsOf(date)[0]} 年 ${partsOf(date)[1]} 月 ${partsOf(date)[2]} 日`
      : `${dateWord(date, lang)}, ${partsOf(date)[0]}`;
  // Once the window has opened, its first day is of no more use, and only the deadline is told.
  const begins: Pair =
    from > today ? [`${say(from, "zh")}到 `, `between ${say(from, "en")} and `] : ["最晚 ", "by "];
  // Hardly anybody means to wait for ten years.
  const missed: Pair =
    year > now + 3
      ? [`最近的${animal.cn}年赶不上了。`, `You've missed the last ${animal.en} year. `]
      : ["", ""];
  return [
    `${missed[0]}**${begins[0]}${say(to, "zh")}怀上，多半就属${animal.cn}。**那一年从 ${say(born, "zh")}到 ${say(last, "zh")}。早生晚生两三个星期很平常，别卡着边上算。先一起做一次孕前检查，她提前三个月开始吃叶酸。`,
    `${missed[1]}**Conceived ${begins[1]}${say(to, "en")}, it'll probably be a ${animal.en}.** That year runs from ${say(born, "en")} to ${say(last, "en")}. Babies come two or three weeks early or late, so don't count on the last days. See a doctor together first. She should take folic acid three months ahead.`,
  ];
}
