import { useReadable } from "#/app/theme/useReadable";
import type { SignPoem } from "#/contract/divination";
import { type Luck, luckOf } from "./rules";

/** Of the seal, and of the corners of the sheet. */
export function useLuckColor(poem?: SignPoem) {
  const colors: Record<Luck, string> = {
    good: useReadable("#c0392b"),
    mid: "var(--brand-primary-text)",
    bad: useReadable("#5d6d7e"),
  };
  return colors[luckOf(poem?.luck_score)];
}
