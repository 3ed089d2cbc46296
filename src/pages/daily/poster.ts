import type { DailyShareData, ShareOwner } from "#/app/share/records";
import type { FortuneIdiom } from "#/content/idioms";
import { dimensionsOf, parseColor } from "./rules";
import type { Daily } from "./useDaily";

type Shown = Pick<Daily, "today" | "almanac" | "reading" | "fortune" | "sign">;

/** The day as the fortune card shows it. */
export const dailyPoster =
  ({ today, almanac, reading, fortune, sign }: Shown, idiom: FortuneIdiom) =>
  (owner: ShareOwner): DailyShareData => {
    const color = parseColor(fortune?.lucky_color);
    return {
      ...owner,
      type: "daily",
      date: today,
      ganzhiDay: almanac?.ganzhi_day ?? reading?.astro_context?.ganzhi_day,
      overallScore: fortune?.overall_score,
      dims: dimensionsOf(fortune ?? {}).map(({ key, label, score, color }) => ({ key, label, score, color })),
      idiomWord: idiom.word,
      idiomMeaning: idiom.meaning,
      luckyColorHex: color?.hex,
      luckyColorName: color?.name,
      luckyNumber: fortune?.lucky_number ?? undefined,
      interpretation: sign?.interpretation?.text,
      yi: almanac?.yi,
      ji: almanac?.ji,
    };
  };
