/*
 * Draws one column for each element it is given, with a mark, a name, a cup of five levels and the
 * score in figures.
 */
import { InElement } from "#/components/InElement";
import { Pictograph } from "#/components/pictographs";
import { elementMarks } from "#/lore/elements";
import styles from "./EnergyColumns.module.css";
import type { Energy } from "./rules";

/** The five elements side by side, filled from below like cups. */
export function EnergyColumns({ energy }: { energy: readonly Energy[] }) {
  // The levels run from 5 down to 1 so that the fill starts at the bottom: a score of 3 leaves the
  // first two blank and colours the last three. Screen readers skip the cup and get the figures
  // instead.
  return (
    <ul className={styles.columns}>
      {energy.map(({ key, label, color, score }) => (
        <li key={key}>
          <Pictograph className={styles.mark}>{elementMarks[key]}</Pictograph>
          <span className={styles.name}>
            <InElement color={color}>{label}</InElement>
          </span>
          <span className={styles.cup} aria-hidden="true">
            {[5, 4, 3, 2, 1].map((level) => (
              <i key={level} style={level <= score ? { background: color } : undefined} />
            ))}
          </span>
          <span className={styles.score}>{score}/5</span>
        </li>
      ))}
    </ul>
  );
}
