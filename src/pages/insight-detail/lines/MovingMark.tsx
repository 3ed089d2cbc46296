import styles from "./MovingMark.module.css";

/** Behind a moving line: a ring when it was whole, a cross when it was broken. Drawn, since fonts disagree on both. */
export const MovingMark = ({ solid }: { solid?: boolean }) => (
  <svg className={styles.mark} viewBox="0 0 20 20" aria-hidden="true">
    <path d={solid ? "M10 1.5A8.5 8.5 0 1 1 9.9 1.5Z" : "M4 4L16 16M16 4L4 16"} />
  </svg>
);
