import type { ReactNode } from "react";
import styles from "./Chip.module.css";

interface ChipProps {
  selected?: boolean;
  /** Without it the chip is only a label. */
  onClick?(): void;
  children: ReactNode;
}

export function Chip({ selected, onClick, children }: ChipProps) {
  const face = (
    <span className={styles.chip} data-selected={selected || undefined}>
      {children}
    </span>
  );
  if (!onClick) return face;
  return (
    <button type="button" className={styles.button} aria-pressed={selected ?? false} onClick={onClick}>
      {face}
    </button>
  );
}

/** Chips in a row; they wrap. */
export function Chips({ children }: { children: ReactNode }) {
  return <div className={styles.chips}>{children}</div>;
}
