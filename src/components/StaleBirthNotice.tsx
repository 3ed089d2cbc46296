import { useTranslation } from "#/locales";
import { Button } from "./Button";
import styles from "./StaleBirthNotice.module.css";

interface StaleBirthNoticeProps {
  visible: boolean;
  busy?: boolean;
  onRegenerate?(): void;
  label?: string;
}

/** Above a report made from birth data that have been changed since. */
export function StaleBirthNotice({ visible, busy = false, onRegenerate, label }: StaleBirthNoticeProps) {
  const { t } = useTranslation();
  if (!visible) return null;
  const desc = t("staleNotice.desc");
  return (
    <aside className={styles.notice}>
      <p className={styles.title}>
        <span aria-hidden="true">⟳ </span>
        {t("staleNotice.title")}
      </p>
      {desc && <p className={styles.desc}>{desc}</p>}
      {onRegenerate && (
        <Button small className={styles.button} busy={busy} onClick={onRegenerate}>
          {busy ? t("staleNotice.regenerating") : label || t("staleNotice.regenerate")}
        </Button>
      )}
    </aside>
  );
}
