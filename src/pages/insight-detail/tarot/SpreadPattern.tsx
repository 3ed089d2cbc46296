/*
 * Draws a small picture of a spread from a table of card middles. SpreadPattern looks up the
 * pattern, sizes the drawing at 40 units to the rem and draws the same card shape at each place,
 * moved, scaled and turned as needed.
 */
import type { TarotSpread } from "#/contract/insight";
import styles from "./SpreadPattern.module.css";

/** The middle of each card, in design pixels, and whether it lies across. */
type Place = [x: number, y: number, across?: boolean];

interface Pattern {
  width: number;
  height: number;
  /** Of a card whose full size is 36 × 60. */
  scale?: number;
  /**
   * The order matters: later cards are painted over earlier ones, and those after the sixth get a
   * smaller scale.
   */
  places: Place[];
}

/**
 * A card's half width is 18 and its half height 30. So row(3, 52) has its middles at 18, 70 and
 * 122 and ends at 140, the width of three_card.
 */
const row = (count: number, step: number): Place[] =>
  Array.from({ length: count }, (_, i) => [18 + i * step, 30]);

const patterns: Record<TarotSpread, Pattern> = {
  single: { width: 36, height: 60, places: row(1, 0) },
  three_card: { width: 140, height: 60, places: row(3, 52) },
  relationship: { width: 188, height: 60, places: row(5, 38) },
  decision: {
    width: 170,
    height: 90,
    scale: 0.8,
    places: [
      [15, 24],
      [47, 45],
      [85, 66],
      [123, 45],
      [155, 24],
    ],
  },
  celtic_cross: {
    width: 192,
    height: 122,
    scale: 0.58,
    places: [
      [61, 61],
      [61, 61, true],
      [61, 18],
      [61, 104],
      [11, 61],
      [111, 61],
      ...[0, 1, 2, 3].map((i): Place => [181, 15 + i * 30.7]),
    ],
  },
};

/** How the cards of a spread will lie. */
export function SpreadPattern({ spread }: { spread: TarotSpread }) {
  // This scale holds for the first six places. Only celtic_cross has more: its last four are drawn
  // at 0.46, 27.6 high, and fit their step of 30.7.
  const { width, height, scale = 1, places } = patterns[spread];
  return (
    <svg
      className={styles.pattern}
      style={{ width: `${width / 40}rem`, height: `${height / 40}rem` }}
      viewBox={`0 0 ${width} ${height}`}
      aria-hidden="true"
    >
      {places.map(([x, y, across], i) => (
        <g
          // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
          key={i}
          transform={`translate(${x} ${y}) scale(${i > 5 ? 0.46 : scale})${across ? " rotate(90)" : ""}`}
        >
          <path className={styles.edge} d="M-18-30H18V30H-18Z" fill="#2c3352" />
          <path d="M0-13Q1.6-1.6 13 0Q1.6 1.6 0 13Q-1.6 1.6-13 0Q-1.6-1.6 0-13Z" fill="#e3c06a" />
        </g>
      ))}
    </svg>
  );
}
