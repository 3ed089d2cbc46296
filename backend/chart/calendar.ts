import type { Luck } from "#/contract/common";
import { julianDay } from "#/lore/days";
import { type SolarTermName, solarTermTable } from "#/lore/solarTerms";
import { dayPair, hourPair } from "./birth";
import { utc } from "./clock";
import { breakOfficer, type Doing, doingsOf, type GoodGod, hourGods, type Officer, officers } from "./doings";
import { branchName, branchOf, mod, pairNamed, stemName, stemOf } from "./pairs";
import { isClash, isCombination, isHarmony } from "./relations";
import { monthAt, monthPair, termBegins, yearOfMonth, yearPair } from "./sky";

// The calendar's own facts hold for the whole world by the clock of its meridian, eight hours east.
const chinaAhead = 8 * 3_600_000;
const chinaMidnight = (year: number, month: number, day: number) => utc(year, month, day) - chinaAhead;

/** A day on which a term begins belongs wholly to the new month. */
const monthOfDay = (year: number, month: number, day: number) =>
  monthAt(chinaMidnight(year, month, day + 1) - 1);

export function termOn(year: number, month: number, day: number): SolarTermName | "" {
  const from = chinaMidnight(year, month, day);
  const to = chinaMidnight(year, month, day + 1);
  const begins = [2 * month - 2, 2 * month - 1].find((term) => {
    const begin = termBegins(year, term);
    return begin >= from && begin < to;
  });
  return begins === undefined ? "" : (solarTermTable[begins]?.zh ?? "");
}

/** The date, in China, on which a solar month begins. */
export function firstDayOf(solarMonth: number) {
  const year = Math.floor(solarMonth / 12);
  const month = mod(solarMonth, 12) + 1;
  const date = new Date(termBegins(year, 2 * month - 2) + chinaAhead);
  return { year, month, day: date.getUTCDate() };
}

// By the remainder of the month branch by four: 申子辰 壬, 巳酉丑 庚, 寅午戌 丙, 亥卯未 甲.
const monthVirtues = [8, 6, 2, 0];
const heavenVirtues = "丁申壬辛亥甲癸寅丙乙巳庚";
const pardons = ["戊寅", "甲午", "戊申", "甲子"].map(pairNamed);
const isGrace = (pair: number) => [0, 15, 45].some((first) => pair >= first && pair < first + 5);

function goodGods(pair: number, monthBranch: number): GoodGod[] {
  const branch = branchOf(pair);
  const fromSpring = mod(monthBranch - 2, 12);
  const virtue = heavenVirtues[fromSpring];
  const holds: [GoodGod, boolean][] = [
    ["天德", stemName(stemOf(pair)) === virtue || branchName(branch) === virtue],
    ["月德", stemOf(pair) === monthVirtues[monthBranch % 4]],
    ["天赦", pair === pardons[Math.floor(fromSpring / 3)]],
    ["天恩", isGrace(pair)],
    ["三合", isHarmony(branch, monthBranch)],
    ["六合", isCombination(branch, monthBranch)],
  ];
  return holds.filter(([, isTrue]) => isTrue).map(([god]) => god);
}

/** The bright or dark god of a day in its month, or of an hour in its day. */
const godOf = (branch: number, within: number) =>
  hourGods[mod(branch - 2 * (within - 2), 12)] as (typeof hourGods)[number];

const officerLuck = [0, 1, 0, 0, 1, 1, -1, 1, 1, 0, 1, -1];

function luckOf(officer: number, isGodGood: boolean): Luck {
  const sum = (officerLuck[officer] ?? 0) + (isGodGood ? 1 : -1);
  if (officer === breakOfficer || sum < 0) return "inauspicious";
  return sum > 0 ? "auspicious" : "neutral";
}

const mansions = "角亢氐房心尾箕斗牛女虚危室壁奎娄胃昴毕觜参井鬼柳星张翼轸";
const goodMansions = "角房尾箕斗室壁娄胃毕参井张轸";

type CalendarHour = { branch: number; pair: number; luck: Luck; good: Doing[]; bad: Doing[] };

function hoursOf(pair: number, avoid: Doing[]): CalendarHour[] {
  return Array.from({ length: 12 }, (_, branch) => {
    const god = godOf(branch, branchOf(pair));
    const clashes = isClash(branch, branchOf(pair));
    const luck = clashes ? "inauspicious" : god.isGood ? "auspicious" : "neutral";
    const good = clashes ? [] : god.good.filter((doing) => !avoid.includes(doing));
    return { branch, pair: hourPair(pair, branch), luck, good, bad: clashes ? ["出行", "动土"] : god.bad };
  });
}

export type CalendarDay = {
  pairs: { year: number; month: number; day: number };
  term: SolarTermName | "";
  officer: Officer;
  isMonthBreak: boolean;
  luck: Luck;
  /** The good gods; last the bright one of the twelve, on its days. */
  gods: string[];
  good: Doing[];
  bad: Doing[];
  mansion: string;
  isMansionGood: boolean;
};

type Omens = Pick<CalendarDay, "officer" | "isMonthBreak" | "luck" | "gods" | "good" | "bad">;
const omens = new Map<number, Omens>();

/** What follows from the pair of a day and the branch of its month: 720 cases, which whole years share. */
function omensOf(pair: number, monthBranch: number): Omens {
  const key = 12 * pair + monthBranch;
  const known = omens.get(key);
  if (known) return known;
  const officer = mod(branchOf(pair) - monthBranch, 12);
  const god = godOf(branchOf(pair), monthBranch);
  const gods = goodGods(pair, monthBranch);
  const luck = luckOf(officer, god.isGood);
  const { good, bad } = doingsOf(pair, officer, gods);
  const found = {
    officer: (officers[officer] as (typeof officers)[number]).name,
    isMonthBreak: officer === breakOfficer,
    luck,
    gods: god.isGood ? [...gods, god.name] : gods,
    // A bad day asks for quiet, so it can't send anybody on a journey.
    good: luck === "inauspicious" ? good.filter((doing) => doing !== "出行") : good,
    bad,
  };
  omens.set(key, found);
  return found;
}

/** What the calendar itself says of a day, the same for everybody. */
export function calendarDay(year: number, month: number, day: number): CalendarDay {
  const solarMonth = monthOfDay(year, month, day);
  const pairs = {
    year: yearPair(yearOfMonth(solarMonth)),
    month: monthPair(solarMonth),
    day: dayPair(year, month, day),
  };
  const mansion = mansions[(julianDay(year, month, day) + 11) % 28] ?? "";
  return {
    pairs,
    term: termOn(year, month, day),
    ...omensOf(pairs.day, branchOf(pairs.month)),
    mansion,
    isMansionGood: goodMansions.includes(mansion),
  };
}

export const calendarHours = ({ pairs, bad }: CalendarDay) => hoursOf(pairs.day, bad);
