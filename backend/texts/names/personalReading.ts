import { stemOf } from "#/backend/chart/pairs";
import { listed } from "#/backend/texts/choose";
import { elementWord, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { missingIn, type Recommendation, type Wish, wantedBy } from "./personal";

/** What the names were chosen by, and how to settle on one; in Markdown. */
export function personalReading({ surname, chart }: Wish, names: readonly Recommendation[], lang: Lang) {
  const isEnglish = lang === "en";
  const say = (elements: readonly number[]) =>
    listed(
      elements.map((element) => elementWord(element, lang)),
      lang,
    );
  const oneOf = (elements: readonly number[]) =>
    elements.map((element) => elementWord(element, lang)).join(isEnglish ? " or " : "或");
  const either = oneOf(wantedBy(chart));
  const day = stemWord(stemOf(chart.day), lang);
  const [missing, good] = [missingIn(chart), chart.favor.good];
  const [best] = names;
  if (isEnglish) {
    return [
      `### Names for the family ${surname}`,
      missing.length
        ? `The day stem is ${day}, and the chart holds no ${oneOf(missing)}. So every name here has a character of ${either}; what helps the chart most is ${say(good)}.`
        : `The day stem is ${day}, and all five elements are there. ${say(good)} help most, so every name has a character of ${either}.`,
      best &&
        `The first choice is **${best.name}**, from ${best.allusion?.source}: “${best.allusion?.quote}”`,
      "> Before you decide, call the name across the room, say it in the dialect of your home, and ask whether an elder of the family already bears it.",
    ]
      .filter(Boolean)
      .join("\n\n");
  }
  return [
    `### ${surname}姓，想到这几个名字`,
    missing.length
      ? `日主是${day}，盘里没有${say(missing)}。所以每个名字里都有一个带${either}的字；对这张盘最有帮助的是${say(good)}。`
      : `日主是${day}，五行都在，其中${say(good)}最受用，所以每个名字里都有一个带${either}的字。`,
    best && `头一个推荐**${best.name}**，出自${best.allusion?.source}：“${best.allusion?.quote}”`,
    "> 定下来之前，隔着屋子喊一声，用家乡话念一遍，再问问长辈有没有用过同一个字。",
  ]
    .filter(Boolean)
    .join("\n\n");
}
