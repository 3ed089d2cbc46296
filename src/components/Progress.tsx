import { clampPercent } from "./arc";
import { classes } from "./classes";
import styles from "./Progress.module.css";

interface ProgressProps {
  /** 0 to 1. */
  done: number;
  /** In design pixels. */
  height?: number;
  className?: string;
}

/** How far something has come. The words beside it say the same. */
export const Progress = ({ done, height = 6, className }: ProgressProps) => (
  <span
    className={classes(styles.track, className)}
    style={{ height: `${height / 40}rem` }}
    aria-hidden="true"
  >
    <i style={{ transform: `translateX(${clampPercent(100 * done) - 100}%)` }} />
  </span>
);
