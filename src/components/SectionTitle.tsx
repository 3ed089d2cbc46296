import type { ReactNode } from "react";
import { Pictograph, splitMark } from "./pictographs";
import styles from "./SectionTitle.module.css";

interface SectionTitleProps {
  /** A pictograph at its beginning takes the place of the fishtail. */
  children: string;
  /** At the right: a link or a short fact. */
  side?: ReactNode;
}

export function SectionTitle({ children, side }: SectionTitleProps) {
  const [mark, title] = splitMark(children);
  return (
    <div className={styles.line}>
      <h2 className={styles.title}>
        {mark ? (
          <Pictograph className={styles.mark}>{mark}</Pictograph>
        ) : (
          <span className={styles.fishtail} aria-hidden="true" />
        )}
        {title}
      </h2>
      {side !== undefined && <div className={styles.side}>{side}</div>}
    </div>
  );
}
