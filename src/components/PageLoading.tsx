import { useTranslation } from "#/locales";
import styles from "./PageLoading.module.css";

/** Shows nothing for the first quarter of a second. */
export function PageLoading({ text }: { text?: string }) {
  const { t } = useTranslation();
  return (
    <div className={styles.page} role="status">
      <LoadingSign text={text ?? t("common.loading")} />
    </div>
  );
}

/** The sign alone, for a card or a mask. */
export function LoadingSign({ text }: { text: string }) {
  return (
    <div className={styles.sign}>
      <span className={styles.taiji} aria-hidden="true">
        ☯
      </span>
      <span className={styles.dots} aria-hidden="true">
        <i />
        <i />
        <i />
      </span>
      <span className={styles.text}>{text}</span>
    </div>
  );
}
