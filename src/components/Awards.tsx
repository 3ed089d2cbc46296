import type { ReactNode } from "react";
import styles from "./Awards.module.css";
import { Pictograph } from "./pictographs";

interface Award {
  key: string;
  isEarned: boolean;
  /** Shown once it has been earned. */
  picture: ReactNode;
  name: string;
  /** What it takes. */
  note: string;
}

/** Three to a row; a lock stands for those that are still to be earned. */
export const Awards = ({ awards }: { awards: readonly Award[] }) => (
  <ul className={styles.awards}>
    {awards.map(({ key, isEarned, picture, name, note }) => (
      <li key={key} data-locked={!isEarned || undefined}>
        <span className={styles.picture}>{isEarned ? picture : <Pictograph>🔒</Pictograph>}</span>
        <span>{name}</span>
        <span className={styles.note}>{note}</span>
      </li>
    ))}
  </ul>
);
