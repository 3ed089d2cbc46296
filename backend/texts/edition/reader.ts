import { pillarsOf } from "#/backend/chart/forces";
import {
  branchOf,
  hiddenStems,
  kinGroups,
  kinship,
  stemElement,
  stemOf,
  type TenGod,
} from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import type { Subject } from "#/backend/reports/desk";
import { inBoth, type Pair } from "#/backend/texts/choose";
import { bookReaderAt } from "#/backend/texts/readers";
import { elementWord, stemWord } from "#/backend/texts/words";
import { factsOf } from "./facts";

/** Whether the chart was born too hot or too cold for itself. */
export type Climate = "hot" | "cold" | "neither";

/** The old calendar knows the seasons of the north alone. */
export const isSouthern = ({ latitude }: { latitude?: number | null }) => (latitude ?? 0) < 0;

export const birthMonth = ({ birth, climate }: Pick<Reader, "birth" | "climate">): Pair => {
  const [zh, en] = climate === "cold" ? ["冷", "cold"] : ["热", "hot"];
  return isSouthern(birth)
    ? [`老历法照北方算作${zh}的月份`, `what the old calendar, made in the north, calls a ${en} month`]
    : [`${zh}的月份`, `a ${en} month`];
};

/** How the steady and the fiery sign of a partner stand; `fieryFirst` keeps the steady one in the branches. */
export type PartnerStar = "steady" | "fiery" | "both" | "fieryFirst" | "none";

export const elementPair = (element: number) => inBoth((lang) => elementWord(element, lang));
/** 乙木, Yi Wood. */
export const stemPair = (stem: number) => inBoth((lang) => stemWord(stem, lang));

const partnerGods: Record<"officer" | "wealth", [steady: TenGod, fiery: TenGod]> = {
  officer: ["正官", "偏官"],
  wealth: ["正财", "偏财"],
};

/** Old charts read a partner from the officers of a woman and from the wealth of a man, and know no others. */
function partnerOf({ chart, birth }: Pick<Subject, "chart" | "birth">, godOf: (stem: number) => TenGod) {
  if (birth.gender !== "female" && birth.gender !== "male") return undefined;
  const kind = birth.gender === "female" ? "officer" : "wealth";
  const [steady, fiery] = partnerGods[kind];
  const pairs = pillarsOf(chart.pillars);
  const open = pairs.filter(([name]) => name !== "day").map(([, pair]) => godOf(stemOf(pair)));
  const inside = pairs.flatMap(([, pair]) => hiddenStems(branchOf(pair)).map(godOf));
  const star = (): PartnerStar => {
    if (open.includes(steady)) return open.includes(fiery) ? "both" : "steady";
    if (!open.includes(fiery)) return "none";
    return inside.includes(steady) ? "fieryFirst" : "fiery";
  };
  return { kind, star: star() } as const;
}

/** Everything that decides what somebody reads. */
export function readerOf({ birth, chart, at }: Pick<Subject, "birth" | "chart" | "at">) {
  const facts = factsOf(chart, at);
  const { stem, wish, road } = facts;
  const { kin } = chart.forces;
  const age = road.year - (birth.year ?? road.year);
  const climates: Record<number, Climate> = { 4: "hot", 1: "cold" };
  const heaviest = kin.indexOf(Math.max(...kin));
  return {
    ...facts,
    /** By weight, as all chapters see it; other pages go by what shows. */
    most: (stemElement(stem) + heaviest) % 5,
    birth,
    age,
    ageGroup: bookReaderAt(age),
    level: chart.strength.level,
    force: chart.strength.level === "weak" ? ("weak" as const) : ("firm" as const),
    work: workGod(chart),
    /** What weighs most, and what helps most, seen from the day stem. */
    heaviest,
    wishGroup: kinGroups[kinship(stem, wish)] ?? "peers",
    climate: climates[chart.favor.climate ?? -1] ?? "neither",
    partner: partnerOf({ chart, birth }, facts.godOf),
  };
}
export type Reader = ReturnType<typeof readerOf>;
