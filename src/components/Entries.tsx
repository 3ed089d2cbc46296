import type { ReactNode } from "react";
import styles from "./Entries.module.css";
import { Pictograph } from "./pictographs";

/** Entries in two columns with hairlines between them; lies in a card, below its title. */
export const Entries = ({ children }: { children: ReactNode }) => (
  <div className={styles.entries}>{children}</div>
);

interface EntryProps {
  /** A pictograph or another picture as small. */
  mark?: ReactNode;
  title: string;
  note?: string;
  /** What a tap does, in a word; "" shows the arrow alone. */
  action?: string;
  onClick(): void;
}

export function Entry({ mark, title, note, action, onClick }: EntryProps) {
  return (
    <button
      type="button"
      className={styles.entry}
      data-named={action !== undefined || undefined}
      data-noted={note ? "" : undefined}
      onClick={onClick}
    >
      {typeof mark === "string" ? <Pictograph className={styles.mark}>{mark}</Pictograph> : mark}
      <span className={styles.words}>
        <span className={styles.title}>{title}</span>
        {note && <span className={styles.note}>{note}</span>}
        {action && (
          <span className={styles.action}>
            {action}
            <span aria-hidden="true">{"\u00a0›"}</span>
          </span>
        )}
      </span>
      {action === "" && <span aria-hidden="true">›</span>}
    </button>
  );
}
