import { addDays, dayText, partsOf } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { dateWord, weekdayWord } from "#/backend/texts/words";
import type { Day } from "#/contract/common";

/** The days on which a family remembers somebody, counted from the day of the death as the first. */
const counted: Readonly<Record<string, number>> = {
  头七: 7,
  二七: 14,
  三七: 21,
  四七: 28,
  五七: 35,
  六七: 42,
  七七: 49,
  断七: 49,
  尾七: 49,
};
const named = new RegExp(Object.keys(counted).join("|"));
const died =
  /(?:(\d{1,2})月)?(\d{1,2})[日号][^,，。]{0,6}(?:走|去世|过世|没了|离世)|(今天|昨天|前天)[^,，。]{0,6}(?:走|去世|过世|没了|离世)/;

/** 头七是哪天: nothing where the day of the death isn't told. */
export function mourningDay(text: string, today: Day): Pair | undefined {
  const [name] = named.exec(text) ?? [];
  const found = died.exec(text);
  if (!name || !found) return undefined;
  const [, month, date, near] = found;
  const [year, now] = partsOf(today);
  const ago = near ? ["今天", "昨天", "前天"].indexOf(near) : undefined;
  // The last such date: on the 2nd, "the 28th" was in the month before.
  const dates = month
    ? [year, year - 1].map((one) => dayText(one, Number(month), Number(date)))
    : [
        dayText(year, now, Number(date)),
        dayText(now > 1 ? year : year - 1, now > 1 ? now - 1 : 12, Number(date)),
      ];
  const first = ago === undefined ? dates.find((one) => one <= today) : addDays(today, -ago);
  if (!first) return undefined;
  const day = addDays(first, (counted[name] ?? 7) - 1);
  const [, onMonth, onDay] = partsOf(day);
  return [
    `请节哀。**${name}是 ${onMonth} 月 ${onDay} 日，${weekdayWord(day, "zh")}。**走的那天算第一天。有的地方前一晚就开始守，问一声家里的长辈。`,
    `I'm sorry for your loss. **That day is ${weekdayWord(day, "en")}, ${dateWord(day, "en")}.** The day of the death counts as the first. Some families begin the evening before, so ask the older ones in yours.`,
  ];
}
