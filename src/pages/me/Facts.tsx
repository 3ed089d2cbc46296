import { Children, type ReactNode } from "react";
import styles from "./Facts.module.css";

/** Short facts in a line, a thin stroke between them. What is empty is left out. */
export function Facts({ children }: { children: ReactNode }) {
  return (
    <ul className={styles.facts}>
      {Children.toArray(children)
        .filter(Boolean)
        .map((fact, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <li key={place}>{fact}</li>
        ))}
    </ul>
  );
}
