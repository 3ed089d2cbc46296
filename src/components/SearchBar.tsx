import { Pictograph } from "./pictographs";
import styles from "./SearchBar.module.css";

interface SearchBarProps {
  /** When it opens a panel below itself instead of leading on. */
  open?: boolean;
  onClick(): void;
  children: string;
}

/** Looks like a field that waits for a question; a tap leads to where one asks it. */
export function SearchBar({ open, onClick, children }: SearchBarProps) {
  return (
    <button type="button" className={styles.bar} aria-expanded={open} onClick={onClick}>
      <Pictograph className={styles.mark}>🔍</Pictograph>
      <span className={styles.text}>{children}</span>
      <span className={styles.caret} data-open={open} aria-hidden="true">
        ›
      </span>
    </button>
  );
}
