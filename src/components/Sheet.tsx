import type { ReactNode } from "react";
import { classes } from "./classes";
import styles from "./Sheet.module.css";

interface SheetProps {
  /** From the upper roll down, or back up to it. */
  moves?: "unrolls" | "rollsUp";
  children: ReactNode;
}

/** Letter paper between two rolls. What lies on it has the default theme's colors in every theme. */
export function Sheet({ moves, children }: SheetProps) {
  return (
    <section className={classes("theme-default", styles.sheet)} data-moves={moves}>
      <i className={styles.roll} />
      <div className={styles.paper}>{children}</div>
      <span className={styles.foot}>
        <i className={styles.roll} />
      </span>
    </section>
  );
}

/** What somebody wrote, on ruled lines. For writing there is `TextArea ruled`. */
export const Letter = ({ children }: { children: string }) => <p className={styles.letter}>{children}</p>;
