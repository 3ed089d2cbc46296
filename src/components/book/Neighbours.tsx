import styles from "./Neighbours.module.css";

interface Neighbour {
  label: string;
  /** Missing at either end of the book. */
  title?: string;
  onOpen(): void;
}

/** At the end of a chapter: the one before and the one after. */
export const Neighbours = ({ before, after }: { before: Neighbour; after: Neighbour }) => (
  <nav className={styles.row}>
    {[before, after].map(({ label, title, onOpen }) => (
      <button key={label} type="button" disabled={!title} onClick={onOpen}>
        <span>{label}</span>
        <b>{title ?? "—"}</b>
      </button>
    ))}
  </nav>
);
