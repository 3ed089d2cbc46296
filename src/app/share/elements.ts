import type { ElementCounts } from "#/contract/common";
import { elementOrder, elementPalette } from "#/lore/elements";
import type { ShareElement } from "./records";

/** The five elements of a chart with their shares of the whole. */
export function shareElements(counts: Partial<ElementCounts>): ShareElement[] {
  const total = elementOrder.reduce((sum, key) => sum + (counts[key] ?? 0), 0) || 1;
  return elementOrder.map((key) => {
    const { cn, color } = elementPalette[key];
    const count = counts[key] ?? 0;
    return { cn, color, count, percent: Math.round((count / total) * 100) };
  });
}
