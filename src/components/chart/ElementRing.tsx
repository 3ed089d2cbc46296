import type { ReactNode } from "react";
import type { ElementCounts } from "#/contract/common";
import { elementOrder, elementPalette } from "#/lore/elements";
import styles from "./ElementRing.module.css";

/** The arcs of a ring, as stops of a gradient, in percent of the whole turn. */
function elementArcs(counts: Partial<ElementCounts>) {
  const total = elementOrder.reduce((sum, key) => sum + (counts[key] ?? 0), 0);
  let from = 0;
  return elementOrder.flatMap((key) => {
    const share = ((counts[key] ?? 0) / (total || 1)) * 100;
    if (!share) return [];
    const arc = `${elementPalette[key].color} ${from}% ${from + share}%`;
    from += share;
    return arc;
  });
}

interface ElementRingProps {
  counts: Partial<ElementCounts>;
  /** In the middle. */
  children: ReactNode;
}

/** How much of each element a chart holds. The figures stand beside it. */
export function ElementRing({ counts, children }: ElementRingProps) {
  const arcs = elementArcs(counts);
  return (
    <div
      className={styles.ring}
      style={{ backgroundImage: arcs.length ? `conic-gradient(${arcs.join()})` : undefined }}
    >
      <div className={styles.middle}>{children}</div>
    </div>
  );
}
