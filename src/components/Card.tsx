import type { ReactNode } from "react";
import styles from "./Card.module.css";
import { classes } from "./classes";
import { SectionTitle } from "./SectionTitle";

interface CardProps {
  id?: string;
  className?: string;
  children: ReactNode;
}

/** Parts of one card are separated by `<hr />`. */
export function Card({ className, children, ...rest }: CardProps) {
  return (
    <section {...rest} className={classes(styles.card, className)}>
      {children}
    </section>
  );
}

interface RowsProps extends CardProps {
  title?: string;
  /** At the right of the title. */
  side?: ReactNode;
  /** A line below the title. */
  note?: ReactNode;
}

/** A card of rows with hairlines between them. */
export function Rows({ title, side, note, className, children }: RowsProps) {
  return (
    <section className={classes(styles.card, styles.rows, className)}>
      {title && (
        <div className={styles.head}>
          <SectionTitle side={side}>{title}</SectionTitle>
          {note && <p className={styles.note}>{note}</p>}
        </div>
      )}
      {children}
    </section>
  );
}
