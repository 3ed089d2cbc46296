import { limits } from "#/contract/limits";
import styles from "./Reply.module.css";

/** Below a text that is being written. */
export const Counter = ({ hint, text }: { hint: string; text: string }) => (
  <div className={styles.counter}>
    <span>{hint}</span>
    <span className="tabular" data-full={text.length >= limits.bottleText || undefined}>
      {text.length}/{limits.bottleText}
    </span>
  </div>
);
