import type { ReactNode } from "react";
import styles from "./BookHead.module.css";

interface BookHeadProps {
  title: string;
  note?: string;
  /** At the right: a `SealPicture` or a control. */
  side?: ReactNode;
}

/** The first lines of a book, on the bare page. */
export function BookHead({ title, note, side }: BookHeadProps) {
  return (
    <div className={styles.head}>
      <div className={styles.words}>
        <p className={styles.title}>{title}</p>
        {note && <p className={styles.note}>{note}</p>}
      </div>
      {side}
    </div>
  );
}
