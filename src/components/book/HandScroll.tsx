import type { ReactNode } from "react";
import { classes } from "#/components/classes";
import styles from "./HandScroll.module.css";

interface HandScrollProps {
  className?: string;
  children: ReactNode;
}

/** An opened scroll between its two rods: paper and ink are the same in every theme. */
export function HandScroll({ className, children }: HandScrollProps) {
  return (
    <section className={classes(styles.scroll, className)}>
      <div className={styles.paper}>{children}</div>
    </section>
  );
}
