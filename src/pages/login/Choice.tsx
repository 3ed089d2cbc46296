import styles from "./Choice.module.css";

interface ChoiceProps<Key extends string> {
  choices: readonly { key: Key; label: string }[];
  value: Key;
  onChoose(key: Key): void;
  /** One of the two on a line leads, the other stays small. */
  small?: boolean;
}

/** Two words, one of them chosen. */
export function Choice<Key extends string>({ choices, value, onChoose, small }: ChoiceProps<Key>) {
  return (
    <div className={styles.choice} data-small={small || undefined}>
      {choices.map(({ key, label }) => (
        <button
          key={key}
          type="button"
          className={styles.word}
          aria-pressed={key === value}
          onClick={() => onChoose(key)}
        >
          {label}
        </button>
      ))}
    </div>
  );
}
