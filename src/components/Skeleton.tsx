import styles from "./Skeleton.module.css";

const widths = ["36%", "100%", "82%", "94%"];

/** Bars in the place of a text that is still coming. */
export function Skeleton({ lines = 3 }: { lines?: number }) {
  return (
    <div className={styles.bars} aria-hidden="true">
      {Array.from({ length: lines }, (_, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
        <div key={line} style={{ width: widths[line % widths.length] }} />
      ))}
    </div>
  );
}
