import { countElements } from "#/backend/chart/natal";
import { elementKey, pairName, stemElement, stemName, stemOf, tenGod } from "#/backend/chart/pairs";
import { elementCounts } from "#/backend/chart/snapshot";
import type { Day, Lang } from "#/contract/common";
import type { AiDailyFortune } from "#/contract/fortune";
import type { FortuneStyle } from "#/contract/user";
import { julianDay } from "#/lore/days";
import { elementCnNames } from "#/lore/elements";
import { inLang, inTurn, joined, type Pair } from "./choose";
import { dayTheme, type Person, partsOf, turnsOn } from "./dayTheme";
import { doingLines, officerLines } from "./reading/almanacLines";
import { assertions } from "./reading/assertions";
import { healthLines } from "./reading/health";
import { loveLines } from "./reading/love";
import { moneyLines } from "./reading/money";
import { voices } from "./reading/voices";
import { workLines } from "./reading/work";

/** The longer reading of a day, in the chosen voice; its scores are those of the day's fortune. */
export function dailyReading(
  date: Day,
  lang: Lang,
  { id, chart }: Person,
  style: FortuneStyle,
): AiDailyFortune {
  const { calendar, own, score, worths, marks } = dayTheme(chart, ...partsOf(date));
  const turns = turnsOn(date, chart);
  const say = (lines: readonly Pair[] | undefined, mark: keyof typeof turns) =>
    lines && inLang(inTurn(lines, `${id} ${mark} ${marks[mark]}`, turns[mark]), lang);
  const told = [
    say(officerLines[marks.officer], "officer"),
    say(marks.doing && doingLines[marks.doing], "doing"),
    say(workLines[marks.work], "work"),
    say(moneyLines[marks.money], "money"),
    say(loveLines[marks.love], "love"),
    say(healthLines[marks.health], "health"),
    say(voices[style][marks.mood], "mood"),
  ];

  const pair = calendar.pairs.day;
  const god = tenGod(own, stemOf(pair));
  // The same ten god returns every ten days.
  const round = Math.floor(julianDay(...partsOf(date)) / 10);
  return {
    ...worths,
    overall_score: score,
    content: joined(told, lang),
    assertion: inLang(inTurn(assertions[god], `${id} assertion`, round), lang),
    astro_context: {
      day_master: chart ? stemName(own) : "",
      day_master_element_cn: chart ? elementCnNames[elementKey(stemElement(own))] : "",
      ganzhi_day: pairName(pair),
      five_elements: elementCounts(chart?.counts ?? countElements({ ...calendar.pairs, hour: null })),
    },
  };
}
