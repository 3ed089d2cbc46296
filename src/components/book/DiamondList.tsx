import type { ReactNode } from "react";
import styles from "./DiamondList.module.css";

/** Pieces of advice, each behind a diamond. */
export function DiamondList({ items }: { items: readonly ReactNode[] }) {
  return (
    <ul className={styles.list}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no other name and never change places
        <li key={index}>{item}</li>
      ))}
    </ul>
  );
}
