/*
 * Draws the months' scores as two ridges, with the animal of the year standing at the place
 * hillsOf finds. It is decoration, so the whole scene is hidden from screen readers.
 */
import { InkHills } from "#/components/InkHills";
import { InkRidge } from "#/components/InkRidge";
import { Silhouette } from "#/components/Silhouette";
import { animalOfYear } from "#/lore/animals";
import { hillsOf, type MonthScore } from "./rules";
import styles from "./YearHills.module.css";

interface YearHillsProps {
  year: number;
  scores: MonthScore[];
  isWaiting: boolean;
}

/**
 * Sets the drawn size and the offset below, so the feet stay on the ridge: at y = 131 the top is
 * (131 - 91) / 40 = 1rem.
 */
const animalHeight = 91;

/** The months as a range of hills; the animal of the year has come as far as today. */
export function YearHills({ year, scores, isWaiting }: YearHillsProps) {
  // Without a place there are no ridges either: plain hills stand in, or nothing while still
  // waiting.
  const { near, far, place } = hillsOf(year, scores);
  return (
    <div className={styles.scene} aria-hidden="true">
      {place ? (
        <>
          <InkRidge
            height={236}
            className={styles.ridge}
            rows={[
              { points: far, ink: 0.2 },
              { points: near, ink: 0.36 },
            ]}
          />
          <span
            key={year}
            className={styles.animal}
            style={{
              left: `${(place.x - 0.65 * animalHeight) / 40}rem`,
              top: `${(place.y - animalHeight) / 40}rem`,
            }}
          >
            <Silhouette animal={animalOfYear(year).key} height={animalHeight} />
          </span>
        </>
      ) : (
        isWaiting || <InkHills />
      )}
    </div>
  );
}
