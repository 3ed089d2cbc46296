import styles from "./Neighbors.module.css";

interface Neighbor {
  label: string;
  /** Missing at either end of the book. */
  title?: string;
  onOpen(): void;
}

/** At the end of a chapter: the one before and the one after. */
export const Neighbors = ({ before, after }: { before: Neighbor; after: Neighbor }) => (
  <nav className={styles.row}>
    {[before, after].map(({ label, title, onOpen }) => (
      <button key={label} type="button" disabled={!title} onClick={onOpen}>
        <span>{label}</span>
        <b>{title ?? "—"}</b>
      </button>
    ))}
  </nav>
);
