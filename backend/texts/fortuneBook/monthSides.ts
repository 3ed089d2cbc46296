import type { Pair } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import { type BookMonth, type BookYear, easeOf, easyScore } from "./bookYear";
import { type Side, type SidesByGroup, sides } from "./keys";
import { shelfOf } from "./shelves";
import { grownSidesOfEvenYears } from "./tables/grown/evenYears";
import { grownSides } from "./tables/grown/sides";
import { rain, winterSides } from "./tables/grown/winter";
import { openings, openingsFrom, seasonCare } from "./tables/words";

/** The month that brings water to a chart without any, which lives on it. */
export const isRain = ({ chart }: BookYear, { branch, group }: BookMonth) =>
  branch === "子" && group === "resource" && !chart.counts[4];

function byGod(book: BookYear, month: BookMonth, side: Side): Passage {
  const ease = easeOf(month, side);
  if (!month.isWinter) return (book.year % 2 ? grownSides : grownSidesOfEvenYears)[side][month.god][ease];
  if (ease === "easy" && isRain(book, month) && (side === "love" || side === "health")) return rain[side];
  return winterSides[side][month.group][ease];
}

/** The next of the texts that say the same, so that none comes twice in a year; even years begin with the third. */
function byGroup({ months, year }: BookYear, month: BookMonth, side: Side, texts: SidesByGroup): Passage {
  const ease = easeOf(month, side);
  const told = months.filter(
    (other) => other.chapter < month.chapter && other.group === month.group && easeOf(other, side) === ease,
  );
  return texts[side][month.group][ease][(told.length + (year % 2 ? 0 : 2)) % 4] as Passage;
}

/** Where this side of the month stands out, it says so. */
function remarkOn({ months, best, hardest }: BookYear, month: BookMonth, side: Side): Pair {
  const { points, score } = month;
  const isBestSide = sides.every((other) => other === side || points[other] < points[side]);
  const isBestMonth = months.every((other) => other === month || other.points[side] < points[side]);
  if (isBestSide && month === best && isBestMonth) return ["，全年最好", ", the best of the year"];
  if (isBestSide && month === hardest && score < easyScore && easeOf(month, side) === "easy")
    return ["，四样里最好", ", and the best of the four"];
  return ["", ""];
}

/** How it goes, in a word that follows from the score. */
function opening(book: BookYear, month: BookMonth, side: Side): Passage {
  const [zh, en] = openings[side][openingsFrom.findIndex((from) => month.points[side] >= from)] as Pair;
  const [after, afterEn] = remarkOn(book, month, side);
  return { text: [`${zh}${after}。`, `${en}${afterEn}.`] };
}

/** What the month says of one side of life: how it goes, by what, and what to do. */
export function sidePassages(book: BookYear, month: BookMonth, side: Side): Passage[] {
  const shelf = shelfOf(book);
  const season = side === "health" ? [{ text: seasonCare[month.weather] }] : [];
  if (!shelf) return [opening(book, month, side), byGod(book, month, side), ...season];
  const own = shelf.ownMonths?.[month.weather]?.[side]?.[easeOf(month, side)];
  if (own) return [own];
  return [byGroup(book, month, side, shelf.sides), ...(book.reader === "old" ? season : [])];
}
