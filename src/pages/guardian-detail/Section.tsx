import type { ReactNode } from "react";
import { Card } from "#/components/Card";
import styles from "./Section.module.css";

interface SectionProps {
  title?: string;
  note?: string;
  /** A large pale character behind the text. */
  mark?: string;
  /** Without padding of its own. */
  bare?: boolean;
  children: ReactNode;
}

/** A heading on the bare page, and its card. */
export function Section({ title, note, mark, bare, children }: SectionProps) {
  return (
    <>
      {title && <SectionHead title={title} note={note} />}
      <Card className={bare ? styles.bare : styles.card}>
        {mark && (
          <span className={styles.mark} lang="zh" aria-hidden="true">
            {mark}
          </span>
        )}
        {children}
      </Card>
    </>
  );
}

export const SectionHead = ({ title, note }: Pick<SectionProps, "title" | "note">) => (
  <div className={styles.head}>
    <h2>{title}</h2>
    {note && <p>{note}</p>}
  </div>
);
