/**
 * Defines the twelve animals and finds the relation between two of them by searching groups in
 * order of precedence. The result does not depend on the order of the arguments.
 */
export const animals = [..."鼠牛虎兔龙蛇马羊猴鸡狗猪"];

export type Relation = "he" | "san" | "chong" | "hai" | "xing" | "po" | "none";

/** The first one that holds for a pair counts. */
const groups: [Relation, string[]][] = [
  ["he", ["鼠牛", "虎猪", "兔狗", "龙鸡", "蛇猴", "马羊"]],
  ["san", ["猴鼠龙", "猪兔羊", "虎马狗", "蛇鸡牛"]],
  ["chong", ["鼠马", "牛羊", "虎猴", "兔鸡", "龙狗", "蛇猪"]],
  ["hai", ["鼠羊", "牛马", "虎蛇", "兔龙", "猴猪", "鸡狗"]],
  ["xing", ["虎蛇猴", "牛狗羊", "鼠兔"]],
  ["po", ["鼠鸡", "兔马", "龙牛", "狗羊", "虎猪", "蛇猴"]],
];

export function relOf(one: string, other: string): Relation {
  // Must come before the search, where an animal would match any set containing it: 鼠 with itself
  // would be "he".
  if (one === other) return "龙马鸡猪".includes(one) ? "xing" : "none";
  const found = groups.find(([, sets]) => sets.some((set) => set.includes(one) && set.includes(other)));
  return found?.[0] ?? "none";
}
