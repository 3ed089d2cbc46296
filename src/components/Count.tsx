import styles from "./Count.module.css";

/** How far a text has come that must end somewhere: "12/50". */
export const Count = ({ text, limit }: { text: string; limit: number }) => (
  <span className={`${styles.count} tabular`} data-full={text.length >= limit || undefined}>
    {text.length}/{limit}
  </span>
);
