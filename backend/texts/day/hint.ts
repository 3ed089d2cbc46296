import type { CalendarDay } from "#/backend/chart/calendar";
import { branchOf } from "#/backend/chart/pairs";
import { type DayTie, tieBetween } from "#/backend/chart/ties";
import { partsOf } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { ageGroupOn } from "#/backend/texts/readers";
import type { Day, Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { julianDay } from "#/lore/days";
import type { Charted } from "./dayTheme";
import { officerHints } from "./tables/officers";
import { childTieHints, tieHints } from "./tables/ties";
import { dayThought, fitting } from "./thought";

const branches = Array.from({ length: 12 }, (_, branch) => branch);
const animalOf = (branch: number): Pair => [chineseZodiac[branch]?.cn ?? "", chineseZodiac[branch]?.en ?? ""];

/** How often the day's branch has met somebody's own in this way: two or three of twelve may do so. */
function meetingsBefore(number: number, branch: number, own: number, tie: DayTie) {
  const alike = branches.filter((each) => tieBetween(each, own) === tie);
  return alike.length * Math.floor((number + 1) / 12) + alike.indexOf(branch);
}

/** The calendar's own part of a day: how it meets the day of somebody's birth, or else what it is called. */
export function dayHint(date: Day, person: Charted, { pairs, officer }: CalendarDay, lang: Lang) {
  const [branch, own] = [branchOf(pairs.day), branchOf(person.chart.day)];
  const number = julianDay(...partsOf(date));
  const tie = tieBetween(branch, own);
  // The officer of the last day of a month rules the first of the next one, too.
  if (!tie) return inLang(officerHints[officer][number % 2] as Pair, lang);
  const hints = (ageGroupOn(date, person) === "child" ? childTieHints : tieHints)[tie];
  const { text } = fitting(hints, meetingsBefore(number, branch, own, tie), dayThought(date, person).advice);
  return inLang(withWords(text, { animal: animalOf(branch), own: animalOf(own) }), lang);
}
