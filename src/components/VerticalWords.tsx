import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { classes } from "./classes";
import styles from "./VerticalWords.module.css";

interface VerticalWordsProps {
  /** Columns from right to left, each of 2 to 7 characters. */
  lines: string[];
  size?: "keyword" | "word" | "verse";
  className?: string;
}

/** English has no vertical writing: there the words become lines. At most one such group in view. */
export function VerticalWords({ lines, size = "word", className }: VerticalWordsProps) {
  const { language } = useTranslation();
  return (
    <p
      className={classes(isEnLang(language) ? styles.lines : styles.columns, className)}
      data-size={size}
      lang={isEnLang(language) ? undefined : "zh"}
    >
      {lines.map((line) => (
        <span key={line} className={styles.line}>
          {line}
        </span>
      ))}
    </p>
  );
}
