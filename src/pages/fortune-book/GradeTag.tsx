/*
 * Turns a score into a colored tag through gradeOf, with the number added on request.
 */
import { useTranslation } from "#/locales";
import { gradeOf } from "./rules";
import styles from "./tags.module.css";

/** How good a score is, in a word. */
export function GradeTag({ score, withScore }: { score: number; withScore?: boolean }) {
  const { t } = useTranslation();
  // A false isDark becomes undefined below, so that React leaves data-dark out instead of writing
  // "false".
  const { text, color, isDark } = gradeOf(score);
  const grade = t(text);
  return (
    <span className={styles.tag} data-dark={isDark || undefined} style={{ backgroundColor: color }}>
      {withScore ? t("yearly.scoreWithGrade", { score, grade }) : grade}
    </span>
  );
}
