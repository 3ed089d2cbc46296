import { dayPair } from "#/backend/chart/birth";
import { calendarDay } from "#/backend/chart/calendar";
import { countElements } from "#/backend/chart/natal";
import { elementKey, pairName, stemElement, stemName, stemOf, tenGod } from "#/backend/chart/pairs";
import { elementCounts } from "#/backend/chart/snapshot";
import type { Day, Lang } from "#/contract/common";
import type { AiDailyFortune, DimensionScores } from "#/contract/fortune";
import type { FortuneStyle } from "#/contract/user";
import { julianDay } from "#/lore/days";
import { elementCnNames } from "#/lore/elements";
import { inWords } from "./almanacWords";
import { inLang, inTurn, joined, listed, type Pair } from "./choose";
import { dailyFortune, type Person, partsOf, stepOf, viewpoint } from "./dailyFortune";
import { assertions, officerTexts, sides, tideOf } from "./readingTexts";
import { voices } from "./voices";

const order: (keyof DimensionScores)[] = ["score_career", "score_wealth", "score_love", "score_health"];

/** The longer reading of a day, in the chosen voice; its scores are those of the day's fortune. */
export function dailyReading(date: Day, lang: Lang, person: Person, style: FortuneStyle): AiDailyFortune {
  const { description, lucky_color, lucky_number, ...scores } = dailyFortune(date, lang, person);
  const [year, month, day] = partsOf(date);
  const pair = dayPair(year, month, day);
  const step = stepOf(julianDay(year, month, day));
  const { chart, id } = person;

  const { officer, good, pairs } = calendarDay(year, month, day);
  const air = officerTexts[officer] as Pair;
  const doings = good.filter((doing) => doing !== "安葬").slice(0, 2);
  const favoured =
    lang === "en"
      ? `The almanac speaks for ${listed(inWords(doings, lang), lang).toLowerCase()}.`
      : `黄历上宜${listed(doings, lang)}。`;
  const told = order.map((side) => {
    const texts = sides[side][tideOf(scores[side])];
    return inLang(inTurn(texts, `${id} ${side}`, step), lang);
  });
  const lastWords = voices[style][tideOf(scores.overall_score / 20)];
  const own = viewpoint(date, chart);
  const god = tenGod(own, stemOf(pair));
  return {
    ...scores,
    content: joined(
      [inLang(air, lang), ...told, favoured, inLang(inTurn(lastWords, `${id} ${style}`, step), lang)],
      lang,
    ),
    assertion: inLang(inTurn(assertions[god], `${id} assertion`, Math.floor(step / 11)), lang),
    astro_context: {
      day_master: chart ? stemName(own) : "",
      day_master_element_cn: chart ? elementCnNames[elementKey(stemElement(own))] : "",
      ganzhi_day: pairName(pair),
      five_elements: elementCounts(chart?.counts ?? countElements({ ...pairs, hour: null })),
    },
  };
}
