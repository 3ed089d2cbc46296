import { Rows } from "#/components/Card";
import { ChoiceList } from "#/components/ChoiceList";
import { useTranslation } from "#/locales";
import { useLanguageChoice } from "./useLanguageChoice";

export function LanguageGroup() {
  const { t } = useTranslation();
  const [language, choose] = useLanguageChoice();
  return (
    <Rows title={t("settings.languageTitle")}>
      <ChoiceList
        label={t("settings.languageTitle")}
        choices={[
          {
            key: "auto",
            mark: "🌐",
            title: t("settings.followSystem"),
            note: t("settings.followSystemDesc"),
          },
          { key: "zh", mark: "ZH", title: t("settings.chinese"), note: t("settings.chineseDesc") },
          {
            key: "zh-Hant",
            mark: "繁",
            title: t("settings.traditional"),
            note: t("settings.traditionalDesc"),
          },
          { key: "en", mark: "EN", title: t("settings.english"), note: t("settings.englishDesc") },
        ]}
        value={language}
        onChoose={choose}
      />
    </Rows>
  );
}
