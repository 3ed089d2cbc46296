import type { ReactNode } from "react";
import styles from "./ChoiceList.module.css";
import { Pictograph } from "./pictographs";

interface ChoiceListProps<Key> {
  choices: readonly {
    key: Key;
    /** A pictograph or another picture. */
    mark?: ReactNode;
    title: ReactNode;
    note?: ReactNode;
  }[];
  value: Key;
  onChoose(key: Key): void;
  /** What they choose between, for screen readers. */
  label: string;
  disabled?: boolean;
}

/** Rows in a sheet, one of them chosen. */
export function ChoiceList<Key extends string | number>({
  choices,
  value,
  onChoose,
  label,
  disabled,
}: ChoiceListProps<Key>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out like the other lists
    <div className={styles.list} role="group" aria-label={label}>
      {choices.map(({ key, mark, title, note }) => (
        <button
          key={key}
          type="button"
          className={styles.choice}
          aria-pressed={key === value}
          disabled={disabled}
          onClick={() => onChoose(key)}
        >
          {typeof mark === "string" ? <Pictograph className={styles.sign}>{mark}</Pictograph> : mark}
          <span className={styles.words}>
            <span className={styles.title}>{title}</span>
            {note && <span className={styles.note}>{note}</span>}
          </span>
          {key === value && <Pictograph className={styles.mark}>✓</Pictograph>}
        </button>
      ))}
    </div>
  );
}
