import { fortuneStyles } from "#/app/fortuneStyle";
import { Rows } from "#/components/Card";
import { ChoiceList } from "#/components/ChoiceList";
import type { FortuneStyle } from "#/contract/user";
import { type TextKey, useTranslation } from "#/locales";
import { useFortuneStyle } from "./useFortuneStyle";

const texts: Record<FortuneStyle, { title: TextKey; note: TextKey }> = {
  zen: { title: "settings.fortuneStyleZen", note: "settings.fortuneStyleZenDesc" },
  warm: { title: "settings.fortuneStyleWarm", note: "settings.fortuneStyleWarmDesc" },
  savage: { title: "settings.fortuneStyleSavage", note: "settings.fortuneStyleSavageDesc" },
};

export function StyleGroup() {
  const { t } = useTranslation();
  const [style, choose] = useFortuneStyle();
  return (
    <Rows title={t("settings.fortuneStyleTitle")} note={t("settings.fortuneStyleDesc")}>
      <ChoiceList
        label={t("settings.fortuneStyleTitle")}
        choices={fortuneStyles.map((key) => ({ key, title: t(texts[key].title), note: t(texts[key].note) }))}
        value={style}
        onChoose={choose}
      />
    </Rows>
  );
}
