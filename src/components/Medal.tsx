import type { ReactNode } from "react";
import styles from "./Medal.module.css";

interface MedalProps {
  /** Round or square, 72 to 88 wide. */
  picture: ReactNode;
  label?: string;
  children: ReactNode;
}

/** One thing that a person is by the stars: its picture with the name beside it. */
export function Medal({ picture, label, children }: MedalProps) {
  return (
    <span className={styles.medal}>
      {picture}
      <span className={styles.words}>
        {label && <span className={styles.label}>{label}</span>}
        <span className={styles.name}>{children}</span>
      </span>
    </span>
  );
}
