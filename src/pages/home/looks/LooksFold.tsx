import { Fold } from "#/components/Fold";
import { YearlyIcon } from "#/components/YearlyIcon";
import { useTranslation } from "#/locales";
import { LanguageRow } from "./LanguageRow";
import { ThemePanel } from "./ThemePanel";

export function LooksFold() {
  const { t } = useTranslation();
  return (
    <Fold
      mark={<YearlyIcon name="palette" size={22} color="--brand-primary-text" accent="--brand-primary" />}
      title={t("home.themeLookTitle")}
      note={t("home.themeLookSub")}
    >
      <ThemePanel />
      <LanguageRow />
    </Fold>
  );
}
