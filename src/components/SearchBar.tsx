import { Pictograph } from "./pictographs";
import styles from "./SearchBar.module.css";

interface SearchBarProps {
  onClick(): void;
  children: string;
}

/** Looks like a field that waits for a question; a tap leads to where one asks it. */
export function SearchBar({ onClick, children }: SearchBarProps) {
  return (
    <button type="button" className={styles.bar} onClick={onClick}>
      <Pictograph className={styles.mark}>🔍</Pictograph>
      <span className={styles.text}>{children}</span>
      <span className={styles.caret} aria-hidden="true">
        ›
      </span>
    </button>
  );
}
