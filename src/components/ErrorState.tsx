import { useTranslation } from "#/locales";
import { Button } from "./Button";
import { Pictograph } from "./pictographs";
import styles from "./states.module.css";

interface ErrorStateProps {
  icon?: string;
  /** What failed, in plain words. */
  title?: string;
  desc?: string;
  /** Missing where another try would not help. */
  onRetry?(): void;
  retryText?: string;
}

export function ErrorState({ icon = "⚠", title, desc, onRetry, retryText }: ErrorStateProps) {
  const { t } = useTranslation();
  return (
    <div className={styles.state} data-page="" role="alert">
      <Pictograph className={styles.sign}>{icon}</Pictograph>
      <p className={styles.text}>{title || t("baziDetail.loadFailed")}</p>
      {desc && <p className={styles.more}>{desc}</p>}
      {onRetry && (
        <Button look="secondary" small className={styles.retry} onClick={onRetry}>
          {retryText || t("common.retry")}
        </Button>
      )}
    </div>
  );
}
