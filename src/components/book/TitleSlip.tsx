import type { CSSProperties } from "react";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./TitleSlip.module.css";

interface TitleSlipProps {
  /** For a book on the shelf, an open chapter, or the cover of a whole page. */
  size?: "small" | "medium" | "large";
  children: string;
}

// As many characters as a column takes at full size.
const room = { small: 5, medium: 6, large: 5 };

/** The paper with a book's name: upright; in English across the cover. */
export function TitleSlip({ size = "small", children }: TitleSlipProps) {
  const { language } = useTranslation();
  if (isEnLang(language))
    return (
      <p className={styles.slip} data-size={size}>
        <span className={styles.line}>{children}</span>
      </p>
    );
  // Names and titles in two parts take two columns, whatever is still too long smaller characters.
  const columns = children.length > room[size] ? children.split(/\s*·\s*/) : [children];
  const longest = Math.max(...columns.map((column) => [...column].length));
  const fit = Math.min(1, room[size] / longest);
  return (
    <p className={styles.slip} data-size={size} data-upright="" style={{ "--fit": fit } as CSSProperties}>
      <span className={styles.columns}>
        {columns.map((column) => (
          <span key={column} className={styles.line}>
            {column}
          </span>
        ))}
      </span>
    </p>
  );
}
