import { Count } from "#/components/Count";
import { limits } from "#/contract/limits";
import styles from "./Reply.module.css";

/** Below a text that is being written. */
export const Counter = ({ hint, text }: { hint: string; text: string }) => (
  <div className={styles.counter}>
    <span>{hint}</span>
    <Count text={text} limit={limits.bottleText} />
  </div>
);
