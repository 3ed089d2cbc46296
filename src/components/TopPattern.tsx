import { type CSSProperties, useMemo } from "react";
import { buildDipper } from "./dipper";
import styles from "./TopPattern.module.css";

interface TopPatternProps {
  /** Of the header, in design pixels. */
  height?: number;
}

const rem = (designPixels: number) => `${designPixels / 40}rem`;

/** The faint Big Dipper behind the top of a page; stands first in a positioned element. */
export function TopPattern({ height = 320 }: TopPatternProps) {
  const stars = useMemo(() => buildDipper(height), [height]);
  return (
    <div className={styles.pattern} style={{ height: rem(height) }} aria-hidden="true">
      {stars.map(({ tier, size, left, top, delay }) => (
        <i
          key={delay}
          className={styles.star}
          data-tier={tier}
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
