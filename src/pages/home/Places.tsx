import { fortuneApi } from "#/app/api/fortune";
import { useLoaded } from "#/app/useLoaded";
import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { SectionTitle } from "#/components/SectionTitle";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { YearlyIconName } from "#/components/yearlyIcons";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";

const icon = (name: YearlyIconName) => (
  <YearlyIcon name={name} size={22} color="--brand-primary-text" accent="--brand-primary" />
);

/** The ways from here. */
export function Places({ today }: { today: string }) {
  const { t } = useTranslation();
  const page = usePage();
  const fortune = useLoaded(fortuneApi.getDaily, { of: today, guests: true });
  const isWritten = Boolean(fortune.data?.description?.trim());
  return (
    <Card>
      <SectionTitle>{t("home.entrySectionTitle")}</SectionTitle>
      <Entries>
        <Entry
          mark={icon("calendar")}
          title={t("home.entryDailyTitle")}
          note={t("home.entryDailyUpdated")}
          action={isWritten ? t("home.entryDailyTagUpdated") : ""}
          onClick={() => page.open("pages/daily/index")}
        />
        <Entry
          mark={icon("classics")}
          title={t("home.entryMirrorTitle")}
          note={t("home.entryMirrorDesc")}
          action={t("home.entryDailyTagUpdated")}
          onClick={() => page.open("pages/mirror/index")}
        />
        <Entry
          mark={icon("celebs")}
          title={t("home.entryKinTitle")}
          note={t("home.entryKinNew")}
          action={t("home.entryKinTagNew")}
          onClick={() => page.open("pages/kin/index")}
        />
        <Entry
          mark={icon("taohua")}
          title={t("home.entryDriftTitle")}
          note={t("home.entryDriftDesc")}
          action={t("home.entryDriftTagNew")}
          onClick={() => page.open("pages/drift/index")}
        />
      </Entries>
    </Card>
  );
}
