import { userApi } from "#/app/api/user";
import { languageForApi, switchLanguage } from "#/app/languageChoice";
import { isSignedIn } from "#/app/session/session";
import { useSend } from "#/app/useSend";
import { PickerRow } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import styles from "./looks.module.css";

const languages = [
  { code: "zh", name: "home.langSimplified" },
  { code: "zh-Hant", name: "home.langTraditional" },
  { code: "en", name: "home.langEnglish" },
] as const;

export function LanguageRow() {
  const { t, language } = useTranslation();
  const [send] = useSend();
  const now = languages.findIndex(({ code }) => code === language);

  function choose(place: number) {
    const chosen = languages[place];
    if (!chosen || place === now) return;
    // The phone speaks it at once, whatever the backend makes of it.
    if (isSignedIn()) userApi.updateLanguage(languageForApi(chosen.code)).catch(() => {});
    void send(() => switchLanguage(chosen.code), { failed: t("settings.settingFailed"), wait: "" });
  }

  return (
    <div className={styles.last}>
      <PickerRow
        title={t("home.themeLangLabel")}
        shown={t(languages[now]?.name ?? "home.langSimplified")}
        range={languages.map(({ name }) => t(name))}
        value={now}
        onChange={({ detail }) => choose(detail.value)}
      />
    </div>
  );
}
