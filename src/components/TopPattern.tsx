import { type CSSProperties, useMemo } from "react";
import { buildDipper } from "./dipper";
import styles from "./TopPattern.module.css";

interface TopPatternProps {
  color?: string;
  /** Of the header, in design pixels. */
  height?: number;
  animated?: boolean;
}

const rem = (designPixels: number) => `${designPixels / 40}rem`;

/** The faint Big Dipper behind the top of a page; stands first in a positioned element. */
export function TopPattern({ color, height = 320, animated = true }: TopPatternProps) {
  const stars = useMemo(() => buildDipper(height), [height]);
  return (
    <div className={styles.pattern} style={{ height: rem(height), color }} aria-hidden="true">
      {stars.map(({ tier, size, left, top, delay }) => (
        <i
          key={delay}
          className={styles.star}
          data-tier={tier}
          data-still={!animated || undefined}
          style={
            {
              left: rem(left),
              top: rem(top),
              width: rem(size),
              height: rem(size),
              animationDelay: `${delay}s`,
            } as CSSProperties
          }
        />
      ))}
    </div>
  );
}
