import type { ReactNode } from "react";
import styles from "./Card.module.css";
import { classes } from "./classes";

interface CardProps {
  className?: string;
  children: ReactNode;
}

/** Parts of one card are separated by `<hr />`. */
export function Card({ className, children }: CardProps) {
  return <section className={classes(styles.card, className)}>{children}</section>;
}

/** A card of rows with hairlines between them. */
export function Rows({ className, children }: CardProps) {
  return <div className={classes(styles.card, styles.rows, className)}>{children}</div>;
}
