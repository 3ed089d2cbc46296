import type { Sign } from "./sign";
import { signsFrom1 } from "./signs/from1";

export const signs: readonly Sign[] = [...signsFrom1];

const byNumber = new Map(signs.map((sign) => [sign.number, sign]));

export function signOf(number: number): Sign {
  const sign = byNumber.get(number);
  if (!sign) throw new Error(`There is no sign ${number}.`);
  return sign;
}
