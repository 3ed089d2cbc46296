import { periodIn } from "#/backend/chart/luck";
import { fullness, type NatalChart } from "#/backend/chart/natal";
import {
  branchName,
  branchOf,
  elementKey,
  kinship,
  mod,
  pairName,
  stemElement,
  stemName,
  stemOf,
  tenGod,
} from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import { dayAt } from "#/backend/days";
import type { Subject } from "#/backend/reports/desk";
import { inLang, type Pair } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { elementWord, pairWord, seasonOf, soundWord, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FateBook, FateBookCardKey } from "#/contract/fateBook";
import { chineseZodiac } from "#/lore/animals";
import { ganzhiAxis } from "#/lore/romanize";
import {
  baseMarks,
  baseNotes,
  daySounds,
  monthSeasons,
  seasonHabits,
  seasonName,
  soundHabits,
  stemImages,
  strengthEnds,
} from "./base";
import {
  careerEnds,
  careerLines,
  careerMarks,
  careerNotes,
  careerPeriods,
  careerSounds,
  careerYears,
  workHabits,
} from "./career";
import {
  minefieldCautions,
  minefieldDays,
  minefieldEnds,
  minefieldLines,
  minefieldMarks,
  minefieldMoments,
  minefieldNotes,
} from "./minefield";
import { talentEnds, talentLines, talentMarks, talentNotes, talentTraces, yearSounds } from "./talent";
import { wealthElements, wealthEnds, wealthHabits, wealthLines, wealthMarks, wealthNotes } from "./wealth";
import { balances, closings, milestones, openings, wishes } from "./whole";

export type FateBookText = Pick<FateBook, "summary" | "report_data">;

const of = <Line>(table: Readonly<Record<string, Line>>, key: string) => table[key] as Line;

/** What stands between two halves of a sentence. */
const joints = {
  semicolon: ["；", "; "],
  colon: ["：", ": "],
  comma: ["，", ", "],
} as const;

const heaviest = (weights: readonly number[]) => weights.indexOf(Math.max(...weights));

/** The animal whose branch combines with that of the day. */
function allyOf(branch: number, lang: Lang) {
  const animal = chineseZodiac[mod(1 - branch, 12)];
  return (lang === "en" ? animal?.en : animal?.cn) ?? "";
}

function luckNow(chart: NatalChart, at: number, lang: Lang) {
  const period = periodIn(chart.luck, Number(dayAt(at, 480).slice(0, 4)));
  return period && { luck: pairWord(period.pair, lang), from: period.startYear, to: period.startYear + 9 };
}

/** The five cards in one language; everything in them follows from the chart. */
export function fateBookText({ chart, user_id, at }: Subject, lang: Lang): FateBookText {
  const { pillars, day, forces, strength, counts } = chart;
  const en = lang === "en";
  const pen = new Pen(`${user_id} ${Object.values(pillars).join()}`, lang);
  const stem = stemOf(day);
  const branch = branchOf(day);
  const { most, least } = fullness(chart);
  const kin = heaviest(forces.kin);
  const wealth = (stemElement(stem) + 2) % 5;
  const season = seasonOf(branchOf(pillars.month));
  const luck = luckNow(chart, at, lang);
  const values = {
    pillars: [pillars.year, pillars.month, day, ...(pillars.hour === null ? [] : [pillars.hour])]
      .map((pair) => pairWord(pair, lang))
      .join(en ? ", " : "、"),
    // The first sentence has shown their characters.
    year: ganzhiAxis(pairName(pillars.year), lang),
    month: ganzhiAxis(pairName(pillars.month), lang),
    day: ganzhiAxis(pairName(day), lang),
    hour: ganzhiAxis(pairName(pillars.hour ?? day), lang),
    stem: stemWord(stem, lang),
    naYin: soundWord(pillars.year, lang),
    sound: soundWord(day, lang),
    workSound: soundWord(pillars.month, lang),
    // Six stems and six branches on: the pair against which both signs of the day stand.
    facing: pairWord((day + 6) % 60, lang),
    ally: allyOf(branch, lang),
    most: elementWord(most, lang),
    least: elementWord(least, lang),
    wealth: elementWord(wealth, lang),
    season: seasonName(season, lang),
    ...luck,
  };
  const one = (lines: readonly Pair[], place: string) => pen.say(lines, place, values);
  const ended = (text: string) => (en ? `${text}.` : `${text}。`);
  const both = (
    first: readonly Pair[],
    second: readonly Pair[],
    place: string,
    joint: keyof typeof joints = "semicolon",
  ) => one(first, `${place} 1`) + inLang(joints[joint], lang) + one(second, `${place} 2`);
  const card = (
    key: FateBookCardKey,
    icon: string,
    title: Pair,
    sentences: string[],
    marks: readonly Pair[],
    insight: string,
  ) => ({
    key,
    icon,
    title: inLang(title, lang),
    summary: sentences.map(ended).join(en ? " " : ""),
    highlights: pen.sayAll(marks, `${key} marks`, 2),
    insight,
  });

  return {
    summary: [one(openings, "opening"), one(balances, "balance"), both(closings, wishes, "closing")]
      .map(ended)
      .join(en ? " " : ""),
    report_data: {
      cards: [
        card(
          "destiny_base",
          "🌿",
          ["你的命格底色", "Your Chart's Foundation"],
          [
            both(of(stemImages, stemName(stem)), strengthEnds[strength.level], "base"),
            both(monthSeasons, seasonHabits[season], "season", "colon"),
            both(daySounds, soundHabits, "sound", "colon"),
          ],
          of(baseMarks, elementKey(most)),
          one(baseNotes, "destiny_base note"),
        ),
        card(
          "hidden_talent",
          "✨",
          ["你的隐藏天赋", "Your Hidden Talents"],
          [
            both(talentLines[tenGod(stem, stemOf(pillars.month))], talentEnds, "talent"),
            both(yearSounds, talentTraces, "talent root", "colon"),
          ],
          talentMarks[kin] ?? [],
          one(talentNotes, "hidden_talent note"),
        ),
        card(
          "minefield",
          "🌊",
          ["你的人际雷区", "Your Relationship Minefields"],
          [
            both(of(minefieldLines, branchName(branch)), minefieldEnds, "minefield"),
            both(minefieldDays, minefieldCautions, "minefield day", "colon"),
          ],
          minefieldMarks[kin] ?? [],
          both(minefieldMoments, minefieldNotes, "minefield note", "comma"),
        ),
        card(
          "career_runway",
          "🧭",
          ["你的事业跑道", "Your Career Runway"],
          [
            both(careerLines[workGod(chart)], careerEnds, "career"),
            both(careerSounds, workHabits, "career sound", "colon"),
            one(luck ? careerPeriods : careerYears, "career period"),
          ],
          careerMarks[kinship(stem, most)] ?? [],
          one(careerNotes, "career_runway note"),
        ),
        card(
          "wealth_code",
          "💰",
          ["你的财富密码", "Your Wealth Code"],
          [
            both(wealthLines[Math.min(2, counts[wealth] ?? 0)] ?? [], wealthEnds[strength.level], "wealth"),
            both(wealthElements, of(wealthHabits, elementKey(wealth)), "wealth root", "colon"),
          ],
          wealthMarks[kin] ?? [],
          one(wealthNotes, "wealth_code note"),
        ),
      ],
    },
  };
}

/** What is said about the time that reader and book have had together. */
export const milestoneText = (days: number, lang: Lang) => {
  const reached = milestones.find((milestone) => days >= milestone.days);
  return reached && inLang(reached.line, lang);
};
