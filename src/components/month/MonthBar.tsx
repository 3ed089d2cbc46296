import type { ReactNode } from "react";
import { useTranslation } from "#/locales";
import styles from "./MonthBar.module.css";

interface MonthBarProps {
  onTurn(step: -1 | 1): void;
  /** There is no later month. */
  last?: boolean;
  /** Signs alone instead of words. */
  arrows?: boolean;
  /** The month's name, or what else stands between the two buttons. */
  children?: ReactNode;
}

/** Previous and next month, above or below a `MonthGrid`. */
export function MonthBar({ onTurn, last, arrows, children }: MonthBarProps) {
  const { t } = useTranslation();
  const [previous, next] = [t("fortuneBook.calPrev"), t("fortuneBook.calNext")];
  return (
    <div className={styles.bar} data-arrows={arrows || undefined}>
      <button type="button" className={styles.turn} aria-label={previous} onClick={() => onTurn(-1)}>
        {arrows ? "‹" : previous}
      </button>
      <div className={styles.title}>{children}</div>
      <button
        type="button"
        className={styles.turn}
        aria-label={next}
        disabled={last}
        onClick={() => onTurn(1)}
      >
        {arrows ? "›" : next}
      </button>
    </div>
  );
}
