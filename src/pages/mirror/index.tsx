/*
 * Lays out the mirror tab from one useMirror call, whose result is handed down to the cards so
 * that they share the same loads. A full-page loader stands until the person's data has come or
 * failed; the books have their own skeleton, so a slow book does not hold up the chart. Whoever
 * has no birth date gets a row leading to the page where it is given.
 */
import { Card, Rows } from "#/components/Card";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { FeatureRow } from "#/components/FeatureRow";
import { GuideTip } from "#/components/GuideTip";
import { Lacking } from "#/components/Lacking";
import { ListRow } from "#/components/ListRow";
import { PageLoading } from "#/components/PageLoading";
import { Skeleton } from "#/components/Skeleton";
import { TopPattern } from "#/components/TopPattern";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { ChartLeaf } from "./ChartLeaf";
import { Guardian } from "./Guardian";
import { Hero } from "./Hero";
import { MonthChapters } from "./MonthChapters";
import styles from "./mirror.module.css";
import { NatalCard } from "./NatalCard";
import { Tools } from "./Tools";
import { useMirror } from "./useMirror";
import { YearCard } from "./YearCard";

/** One's chart, one's books and the year, each with the way to the whole of it. */
export default function MirrorTab() {
  const { t } = useTranslation();
  const page = usePage();
  // The flags exclude each other: isUnknown means signed in without a loaded profile, and then
  // needsBirth is false, so nobody is asked for a birth date they may already have given. If the
  // books fail, areBriefsComing turns false too and the cards show their own explanation.
  const mirror = useMirror();
  // This return must stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (mirror.isWaiting) return <PageLoading text={t("mirror.loading")} />;
  return (
    <Column className={styles.page}>
      <TopPattern height={313} />
      <Hero mirror={mirror} />
      <GuideTip feature="mirror" text={t("guide.mirror")} />
      <Lacking loads={mirror.loads} />
      {mirror.needsBirth && (
        <Rows>
          <ListRow title={t("mirror.generateAllBirth")} onClick={() => page.open("pages/me/index")} />
        </Rows>
      )}
      {(mirror.chart || mirror.needsBirth) && <ChartLeaf mirror={mirror} />}
      {mirror.areBriefsComing ? (
        <Card>
          <Skeleton lines={9} />
        </Card>
      ) : (
        <>
          <NatalCard mirror={mirror} />
          <YearCard mirror={mirror} />
        </>
      )}
      {!mirror.isUnknown && <Guardian animal={mirror.user?.chinese_zodiac} />}
      <MonthChapters mirror={mirror} />
      <FeatureRow
        mark="☯"
        title={t("fusion.pageTitle")}
        note={t("fusion.entryDesc")}
        onClick={() => page.open("pages/fusion-report/index")}
      />
      <Tools />
      <p className={styles.closing}>{t("mirror.subtitle")}</p>
      <DisclaimerFooter />
    </Column>
  );
}
