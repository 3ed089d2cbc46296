import type { ReactNode } from "react";
import { Pictograph } from "./pictographs";
import styles from "./states.module.css";

interface EmptyStateProps {
  /** One Song character or a pictograph. */
  mark: string;
  text: string;
  /** One link that helps. */
  children?: ReactNode;
}

export function EmptyState({ mark, text, children }: EmptyStateProps) {
  return (
    <div className={styles.state}>
      <Pictograph className={styles.character}>{mark}</Pictograph>
      <p className={styles.text}>{text}</p>
      {children}
    </div>
  );
}
