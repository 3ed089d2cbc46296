/*
 * Draws a cross whose accessible name is the translated `common.close`, since the svg is hidden
 * from screen readers; what closing means is left to the caller's `onClick`.
 */
import { useTranslation } from "#/locales";
import styles from "./CloseButton.module.css";
import { classes } from "./classes";

/** The cross of sheets and tips. */
export function CloseButton({ className, onClick }: { className?: string; onClick(): void }) {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      className={classes(styles.close, className)}
      aria-label={t("common.close")}
      onClick={onClick}
    >
      <svg viewBox="0 0 24 24" aria-hidden="true">
        <path d="M1 1 23 23M23 1 1 23" />
      </svg>
    </button>
  );
}
