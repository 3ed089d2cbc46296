import type { Pillars } from "./birth";
import { branchOf, hiddenStems, kinship, stemElement, stemOf, type TenGod, tenGod } from "./pairs";

/** The branch in which each stem has its salary, 禄. */
export const salaryBranches = [2, 3, 5, 6, 5, 6, 8, 9, 11, 0];
/** The blade of the yang stems; 甲 丙 戊 庚 壬. */
const bladeBranches = new Map([
  [0, 3],
  [2, 6],
  [4, 6],
  [6, 9],
  [8, 0],
]);

type PatternReason = "salary" | "blade" | "open" | "main" | "store" | "peers";
export type Pattern = { name: string; reason: PatternReason; stem?: number };

export function patternOf(pillars: Pillars): Pattern {
  const dayStem = stemOf(pillars.day);
  const month = branchOf(pillars.month);
  if (salaryBranches[dayStem] === month) return { name: "建禄格", reason: "salary" };
  if (bladeBranches.get(dayStem) === month) return { name: "阳刃格", reason: "blade" };

  const inside = hiddenStems(month);
  const others = inside.filter((stem) => kinship(dayStem, stemElement(stem)) !== 0);
  const open = [pillars.year, pillars.month, pillars.hour].map((pair) => pair !== null && stemOf(pair));
  const named = (stem: number, reason: PatternReason) => ({
    name: `${tenGod(dayStem, stem)}格`,
    reason,
    stem,
  });

  const shown = others.find((stem) => open.includes(stem));
  if (shown !== undefined) return named(shown, "open");
  const [first] = others;
  if (first !== undefined && first === inside[0]) return named(first, "main");
  if (first !== undefined && month % 3 === 1) return named(first, "store");
  return { name: "月劫格", reason: "peers" };
}

/** The ten god by which one works; a pattern without a god of its own rests on peers. */
export function workGod({ day, pattern }: { day: number; pattern: Pattern }): TenGod {
  if (pattern.stem !== undefined) return tenGod(stemOf(day), pattern.stem);
  return pattern.reason === "salary" ? "比肩" : "劫财";
}
