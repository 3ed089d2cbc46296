import { fortuneApi } from "#/app/api/fortune";
import { useLoaded } from "#/app/useLoaded";
import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { SectionTitle } from "#/components/SectionTitle";
import { YearlyIcon } from "#/components/YearlyIcon";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";

const places = [
  {
    route: "pages/daily/index",
    icon: "calendar",
    title: "home.entryDailyTitle",
    note: "home.entryDailyUpdated",
    news: "home.entryDailyTagUpdated",
  },
  {
    route: "pages/mirror/index",
    icon: "classics",
    title: "home.entryMirrorTitle",
    note: "home.entryMirrorDesc",
    news: "home.entryDailyTagUpdated",
  },
  {
    route: "pages/kin/index",
    icon: "celebs",
    title: "home.entryKinTitle",
    note: "home.entryKinNew",
    news: "home.entryKinTagNew",
  },
  {
    route: "pages/drift/index",
    icon: "taohua",
    title: "home.entryDriftTitle",
    note: "home.entryDriftDesc",
    news: "home.entryDriftTagNew",
  },
] as const;

/** The ways from here, each with its news. */
export function Places({ today }: { today: string }) {
  const { t } = useTranslation();
  const page = usePage();
  const fortune = useLoaded(fortuneApi.getDaily, { of: today, guests: true });
  const hasNews = (route: string) =>
    route !== "pages/daily/index" || Boolean(fortune.data?.description?.trim());
  return (
    <Card>
      <SectionTitle>{t("home.entrySectionTitle")}</SectionTitle>
      <Entries>
        {places.map(({ route, icon, title, note, news }) => (
          <Entry
            key={route}
            mark={<YearlyIcon name={icon} size={22} color="--brand-primary-text" accent="--brand-primary" />}
            title={t(title)}
            note={t(note)}
            action={t(hasNews(route) ? news : "home.view")}
            onClick={() => page.open(route)}
          />
        ))}
      </Entries>
    </Card>
  );
}
