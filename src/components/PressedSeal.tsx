import styles from "./PressedSeal.module.css";

interface PressedSealProps {
  /** One or two Chinese characters, one below the other. Only decoration: the words beside it say what was done. */
  children: string;
  /** Comes down on the paper just now. */
  falls?: boolean;
}

/** A large seal that somebody has pressed on the paper by hand. */
export function PressedSeal({ children, falls }: PressedSealProps) {
  return (
    <span className={styles.seal} data-falls={falls || undefined} lang="zh" aria-hidden="true">
      <span className={styles.ink}>
        {[...children].map((character) => (
          <span key={character}>{character}</span>
        ))}
      </span>
    </span>
  );
}
