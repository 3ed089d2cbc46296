/*
 * Lists scores as labelled bars with the number beside each. The bar's width goes through
 * `clampPercent`, while the number is rounded on its own: 72.6 reads as 73/100. Screen readers
 * skip the bar and get the number.
 */
import { clampPercent } from "./arc";
import styles from "./DimensionRows.module.css";
import { Pictograph } from "./pictographs";

interface Dimension {
  /** A pictograph. */
  mark: string;
  /**
   * Also the React key of the row, so it must differ between rows.
   */
  label: string;
  /** 0 to 100. */
  score: number;
  /**
   * Goes into the bar's CSS `background` as it is.
   */
  color: string;
}

/** Scores of parts of life, as bars one below the other. */
export function DimensionRows({ rows }: { rows: Dimension[] }) {
  return (
    <ul className={styles.rows}>
      {rows.map(({ mark, label, score, color }) => (
        <li key={label} className={styles.row}>
          <span className={styles.label}>
            <Pictograph className={styles.mark}>{mark}</Pictograph>
            {label}
          </span>
          <span className={styles.bar} aria-hidden="true">
            <span className={styles.track}>
              <i style={{ width: `${clampPercent(score)}%`, background: color }} />
            </span>
          </span>
          <span className={styles.score}>
            {Math.round(score)}
            <small>/100</small>
          </span>
        </li>
      ))}
    </ul>
  );
}
