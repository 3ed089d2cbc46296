import { useTranslation } from "#/locales";
import { Notice } from "./Notice";

interface StaleBirthNoticeProps {
  visible: boolean;
  busy?: boolean;
  onRegenerate?(): void;
  /** Where something else than the button renews the report. */
  text?: string;
}

/** Above a report made from birth data that have been changed since. */
export function StaleBirthNotice({ visible, busy = false, onRegenerate, text }: StaleBirthNoticeProps) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <Notice
      mark="⟳"
      title={t("staleNotice.title")}
      text={text ?? t("staleNotice.desc")}
      action={busy ? t("staleNotice.regenerating") : t("staleNotice.regenerate")}
      busy={busy}
      onAct={onRegenerate}
    />
  );
}
