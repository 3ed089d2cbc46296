export type Direction = "东" | "南" | "西" | "北" | "东南" | "东北" | "西南" | "西北";

const list = (names: string) => names.split(" ") as Direction[];

// By day stem, 甲 to 癸.
const joy = list("东北 西北 西南 南 东南 东北 西北 西南 南 东南");
const wealth = list("东北 东北 西南 西南 北 北 东 东 南 南");
const fortune = list("东南 东南 东 东 北 南 西南 西南 西北 西");

export const directionsOf = (stem: number) => ({
  joy: joy[stem] as Direction,
  wealth: wealth[stem] as Direction,
  fortune: fortune[stem] as Direction,
});

/** Where the day's 煞 stands: opposite the side of the branch's harmony. */
export const shaOf = (branch: number) => list("南 东 北 西")[branch % 4] as Direction;

const sides = list("北 东北 东北 东 东南 东南 南 西南 西南 西 西北 西北");
/** Where a branch stands on the compass. */
export const sideOf = (branch: number) => sides[branch] as Direction;
