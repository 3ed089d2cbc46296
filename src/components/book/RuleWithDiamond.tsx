import styles from "./RuleWithDiamond.module.css";

/** Parts a heading from what follows. `gold` on the cover of a book. */
export function RuleWithDiamond({ gold }: { gold?: boolean }) {
  return (
    <div className={styles.rule} data-gold={gold || undefined} aria-hidden="true">
      <i />
    </div>
  );
}
