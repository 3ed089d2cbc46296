import type { ReactNode } from "react";
import styles from "./Column.module.css";
import { classes } from "./classes";

/** The body of a page: its cards one below the other. */
export function Column({ className, children }: { className?: string; children: ReactNode }) {
  return <main className={classes(styles.column, className)}>{children}</main>;
}
