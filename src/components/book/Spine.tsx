import type { ReactNode } from "react";
import { Card } from "#/components/Card";
import { classes } from "#/components/classes";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./Spine.module.css";

interface SpineProps {
  /** "第 三 章"; its blanks are left out in upright writing. */
  chapter: string;
  /** "三" or "3": English shows it alone. */
  number: string;
  look?: "opportunity" | "caution";
  /** For jumping to the chapter. */
  id?: string;
  className?: string;
  children: ReactNode;
}

/** The card of a chapter. Its number stays in view while the chapter is read. */
export function Spine({ chapter, number, look, id, className, children }: SpineProps) {
  const { language } = useTranslation();
  return (
    <Card id={id} className={classes(styles.chapter, className)}>
      <div className={styles.spine} data-look={look}>
        <p className={styles.mark}>
          <i className={styles.fishtail} />
          {isEnLang(language) ? (
            <span className={styles.number} role="img" aria-label={chapter}>
              {number}
            </span>
          ) : (
            <span className={styles.number}>{chapter.replaceAll(" ", "")}</span>
          )}
          <i className={styles.fishtail} />
        </p>
      </div>
      <div className={styles.text}>{children}</div>
    </Card>
  );
}
