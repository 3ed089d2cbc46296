import type { ReactNode } from "react";
import styles from "./Seal.module.css";

const isWord = (text: string) => [...text].length > 1;

interface SealProps {
  /** `red`: auspicious, done. `ink`: to avoid. `redLine`: a clash. */
  look?: "red" | "ink" | "redLine";
  children: string;
}

/** A small seal: one character in a square, or a word. */
export function Seal({ look = "red", children }: SealProps) {
  return (
    <span className={styles.seal} data-look={look} data-word={isWord(children) || undefined}>
      {children}
    </span>
  );
}

interface WeekStampProps {
  day: "signed" | "missed" | "today" | "ahead";
  children?: ReactNode;
}

export function WeekStamp({ day, children }: WeekStampProps) {
  return (
    <span className={styles.stamp} data-day={day}>
      {children}
    </span>
  );
}
