/*
 * Says that the bottles did not load and leaves both retrying and closing to the caller. The close
 * button stands outside the alert, so the announced part holds just the message and the retry.
 */
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { CloseButton } from "#/components/CloseButton";
import { useTranslation } from "#/locales";
import styles from "./drift.module.css";

/** Today's bottles could not be loaded. */
export function Fog({ onRetry, onClose }: { onRetry(): void; onClose(): void }) {
  const { t } = useTranslation();
  return (
    <Card className={styles.fog}>
      <div role="alert">
        <p>{t("drift.loadFailed")}</p>
        <p className={styles.hint}>{t("drift.loadFailedAutoRetry")}</p>
        <Button small look="secondary" onClick={onRetry}>
          {t("common.retry")}
        </Button>
      </div>
      <CloseButton onClick={onClose} />
    </Card>
  );
}
