import type { ReactNode } from "react";
import { classes } from "./classes";
import styles from "./Tally.module.css";

interface TallyHalfProps {
  /** `own` is the left half, the two others are the right one. `missing`: nobody has brought it yet. */
  half: "own" | "other" | "missing";
  /** The whole half can be tapped. */
  onClick?(): void;
  className?: string;
  children?: ReactNode;
}

/** One half of a tally, with teeth at the side where the other one fits. */
export function TallyHalf({ half, onClick, className, children }: TallyHalfProps) {
  const look = { className: classes(styles.half, className), "data-half": half };
  return onClick ? (
    <button type="button" {...look} onClick={onClick}>
      {children}
    </button>
  ) : (
    <div {...look}>{children}</div>
  );
}

interface TallyNameProps {
  children: string;
  /** The name on the other half: both are written in one size. */
  beside?: string;
}

/** Whose half it is. Names vary between two characters and twenty. */
export const TallyName = ({ children, beside = "" }: TallyNameProps) => (
  <h2
    className={styles.name}
    data-long={[children, beside].some((name) => [...name].length > 5) || undefined}
  >
    {children}
  </h2>
);

/** Two halves side by side, whose teeth fit. */
export function Tally({ className, children }: { className?: string; children: ReactNode }) {
  return <div className={classes(styles.tally, className)}>{children}</div>;
}
