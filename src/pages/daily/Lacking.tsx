import { TextButton } from "#/components/Button";
import { useTranslation } from "#/locales";
import styles from "./daily.module.css";
import type { Daily } from "./useDaily";

/** Says that something of today could not be loaded; what is there stays. */
export function Lacking({ daily: { loads } }: { daily: Daily }) {
  const { t } = useTranslation();
  const failed = [loads.main, loads.calendar].filter(({ state }) => state === "failed");
  if (!failed.length) return null;
  return (
    <p className={styles.lacking} role="status">
      {t("daily.lacking")}
      <TextButton onClick={() => failed.map((load) => load.load())}>{t("common.retry")}</TextButton>
    </p>
  );
}
