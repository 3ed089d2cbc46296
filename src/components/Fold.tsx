import { type ReactNode, useId, useState } from "react";
import styles from "./Fold.module.css";

interface FoldProps {
  /** A picture before the title. */
  mark?: ReactNode;
  title: ReactNode;
  /** A second line below the title. */
  note?: string;
  /** A short fact at the end of the head. */
  side?: ReactNode;
  startsOpen?: boolean;
  onToggle?(open: boolean): void;
  children: ReactNode;
}

/** A card that opens and closes. */
export function Fold({ mark, title, note, side, startsOpen = false, onToggle, children }: FoldProps) {
  const [open, setOpen] = useState(startsOpen);
  const body = useId();
  function toggle() {
    setOpen(!open);
    onToggle?.(!open);
  }
  return (
    <section className={styles.card}>
      <h2>
        <button
          type="button"
          className={styles.head}
          aria-expanded={open}
          aria-controls={open ? body : undefined}
          onClick={toggle}
        >
          {mark}
          <span className={styles.words}>
            <span className={styles.title}>{title}</span>
            {note && <span className={styles.note}>{note}</span>}
          </span>
          {side && <span className={styles.side}>{side}</span>}
          <span className={styles.mark} aria-hidden="true">
            {open ? "▴" : "▾"}
          </span>
        </button>
      </h2>
      {open && (
        <div id={body} className={styles.body}>
          {children}
        </div>
      )}
    </section>
  );
}
