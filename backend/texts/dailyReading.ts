/*
 * Builds the longer reading of a day, joining scores from dayTheme with the sentences and the note
 * from dayThought. It adds the astrological facts behind them, which stay in Chinese whatever the
 * language of the text.
 */
import { countElements } from "#/backend/chart/natal";
import { elementKey, pairName, stemElement, stemName, stemOf } from "#/backend/chart/pairs";
import { elementCounts } from "#/backend/chart/snapshot";
import type { Day, Lang } from "#/contract/common";
import type { AiDailyFortune } from "#/contract/fortune";
import { elementCnNames } from "#/lore/elements";
import { inLang, joined } from "./choose";
import { dayThought } from "./day/thought";
import { dayTheme, type Person, partsOf } from "./dayTheme";

/** The longer reading of a day; its scores are those of the day's fortune. */
export function dailyReading(date: Day, lang: Lang, person: Person): AiDailyFortune {
  const { chart } = person;
  const { calendar, score, worths } = dayTheme(chart, ...partsOf(date));
  const { reading, note } = dayThought(date, person);
  // Left undefined without a chart. The tests below compare with undefined and don't rely on
  // truthiness, so a stem numbered 0 would still get its name and element.
  const own = chart && stemOf(chart.day);
  // Without a chart both day master fields are empty strings, and the elements are counted from
  // the day's own pairs instead of the birth chart. The hour is null there because a date alone
  // has none.
  return {
    ...worths,
    overall_score: score,
    content: joined(
      reading.map((text) => inLang(text, lang)),
      lang,
    ),
    assertion: inLang(note, lang),
    astro_context: {
      day_master: own === undefined ? "" : stemName(own),
      day_master_element_cn: own === undefined ? "" : elementCnNames[elementKey(stemElement(own))],
      ganzhi_day: pairName(calendar.pairs.day),
      five_elements: elementCounts(chart?.counts ?? countElements({ ...calendar.pairs, hour: null })),
    },
  };
}
