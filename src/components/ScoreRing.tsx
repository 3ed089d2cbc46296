import { useReadable } from "#/app/theme/useReadable";
import { arcTo, clampPercent } from "./arc";
import styles from "./ScoreRing.module.css";

interface ScoreRingProps {
  /** In design pixels. */
  size?: number;
  percent: number;
  color?: string;
  /** What stands in the center, when it isn't the percent. */
  value?: string | number;
  unit?: string;
  trackColor?: string;
  /** In hundredths of the size. */
  strokeWidth?: number;
  /** In design pixels. */
  valueFontSize?: number;
  /** Lies on painted paper, which is pale in every theme: the number keeps the ring's color. */
  onPaper?: boolean;
}

const rem = (designPixels: number) => `${designPixels / 40}rem`;

export function ScoreRing({
  size = 88,
  percent,
  color = "#C4A882",
  value,
  unit,
  trackColor = "rgba(164, 136, 98, 0.22)",
  strokeWidth = 11,
  valueFontSize = 0.34 * size,
  onPaper = false,
}: ScoreRingProps) {
  const reached = clampPercent(percent);
  const inTheme = useReadable(color);
  return (
    <div
      className={styles.ring}
      style={{ width: rem(size), height: rem(size), color: onPaper ? color : inTheme }}
    >
      <svg viewBox="0 0 100 100" strokeWidth={strokeWidth} aria-hidden="true">
        <circle cx="50" cy="50" r="42" stroke={trackColor} />
        {reached > 0 && <path d={arcTo(reached)} stroke={color} strokeLinecap="round" />}
      </svg>
      <span className={styles.value} style={{ fontSize: rem(valueFontSize) }}>
        {value ?? Math.round(reached)}
      </span>
      {unit && <span style={{ fontSize: `max(var(--least), ${rem(0.15 * size)})` }}>{unit}</span>}
    </div>
  );
}
