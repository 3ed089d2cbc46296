import type { Lang } from "#/contract/common";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { Notice } from "./Notice";

interface EnglishReportNoticeProps {
  /** Of the report. */
  lang: Lang;
  busy: boolean;
  onTranslate(): void;
}

/** Above a report in English, for readers of Chinese. */
export function EnglishReportNotice({ lang, busy, onTranslate }: EnglishReportNoticeProps) {
  const { t, language } = useTranslation();
  if (lang !== "en" || isEnLang(language)) return null;
  return (
    <Notice
      mark="🌐"
      title={t("fusion.langMismatch")}
      text={t("langMismatchNotice.replaces")}
      action={t(busy ? "langMismatchNotice.regenerating" : "langMismatchNotice.regenerate")}
      busy={busy}
      onAct={onTranslate}
    />
  );
}
