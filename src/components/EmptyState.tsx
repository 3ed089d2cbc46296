import type { ReactNode } from "react";
import { Pictograph } from "./pictographs";
import styles from "./states.module.css";

interface EmptyStateProps {
  /** One Song character or a pictograph. */
  mark: string;
  title?: string;
  text: string;
  /** One link that helps. */
  children?: ReactNode;
}

export function EmptyState({ mark, title, text, children }: EmptyStateProps) {
  return (
    <div className={styles.state}>
      <Pictograph className={styles.character}>{mark}</Pictograph>
      {title && <p className={styles.title}>{title}</p>}
      <p className={styles.text}>{text}</p>
      {children}
    </div>
  );
}
