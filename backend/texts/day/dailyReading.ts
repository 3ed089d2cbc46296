/*
 * Puts together a day's longer reading in one language: dayTheme supplies the scores and the
 * calendar, dayThought the words, and both work from the same date and person, so numbers and text
 * speak of one day.
 */
import { countElements } from "#/backend/chart/natal";
import { elementKey, pairName, stemElement, stemName, stemOf } from "#/backend/chart/pairs";
import { elementCounts } from "#/backend/chart/snapshot";
import { partsOf } from "#/backend/days";
import { inLang, joined } from "#/backend/texts/choose";
import type { Day, Lang } from "#/contract/common";
import type { AiDailyFortune } from "#/contract/fortune";
import { elementCnNames } from "#/lore/elements";
import { dayTheme, type Person } from "./dayTheme";
import { dayThought } from "./thought";

/** The longer reading of a day; its scores are those of the day's fortune. */
export function dailyReading(date: Day, lang: Lang, person: Person): AiDailyFortune {
  const { chart } = person;
  const { calendar, score, worths } = dayTheme(chart, ...partsOf(date));
  const { reading, note } = dayThought(date, person);
  // Stays undefined without a chart. The checks below compare with undefined and not by
  // truthiness, so a stem numbered 0 would still get its name and element.
  const own = chart && stemOf(chart.day);
  // Without a chart the two day master fields are empty strings, and the elements are counted from
  // the calendar's own pairs. A date alone has no hour, hence the null there.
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
