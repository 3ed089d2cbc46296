import styles from "./Swatch.module.css";

/** A lucky color, between its label and its name. */
export const Swatch = ({ color }: { color: string }) => (
  <i className={styles.swatch} style={{ backgroundColor: color }} />
);
