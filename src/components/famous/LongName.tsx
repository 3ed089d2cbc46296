import styles from "./LongName.module.css";

/** A foreign name in Chinese, such as 玛丽·冯·埃布纳: it breaks after its dots, not inside its parts. */
export const LongName = ({ children }: { children: string }) =>
  (children.match(/[^·]+·?/g) ?? [children]).map((part, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: parts may be the same
    <span key={place} className={styles.part}>
      {part}
    </span>
  ));
