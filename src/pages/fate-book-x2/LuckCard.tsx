import { dayunCurveApi } from "#/app/api/chart";
import { dayunPoster } from "#/app/share/dayunPoster";
import { useSharePoster } from "#/app/share/useSharePoster";
import { useLoaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { LuckCurve } from "#/components/chart/LuckCurve";
import { LuckNow } from "#/components/chart/LuckNow";
import { LuckSteps } from "#/components/chart/LuckSteps";
import { rangeText, trendKey } from "#/components/chart/luckTexts";
import { FeatureRow } from "#/components/FeatureRow";
import { SectionTitle } from "#/components/SectionTitle";
import type { FateBookX2 } from "#/contract/collectorsEdition";
import { useTranslation } from "#/locales";
import { parsePillar } from "#/lore/ganzhi";
import { log } from "#/platform/log";
import { usePage } from "#/platform/page";
import { toDayunSteps } from "#/share/luckSteps";
import styles from "./fateBookX2.module.css";

/** The ten-year periods, with what each of them is like. */
export function LuckCard({ book }: { book: FateBookX2 }) {
  const { t } = useTranslation();
  const page = usePage();
  const [share, sharing] = useSharePoster();
  const curve = useLoaded(dayunCurveApi.get, {
    once: true,
    onFailure: (error) => log.warn("[x2 dayun] no texts for the periods", error),
  });
  const details = new Map(curve.data?.da_yun?.map(({ order, detail }) => [order, detail]));
  const steps = toDayunSteps(book.da_yun ?? []).map((step) => ({
    ...step,
    detail: details.get(step.order) || step.detail,
  }));
  const open = () => page.open("pages/dayun-detail/index");
  if (!steps.length)
    return (
      <FeatureRow
        mark="📈"
        title={t("fateBookX2.dayunTitle")}
        note={t("fateBookX2.dayunEntryDesc")}
        onClick={open}
      />
    );

  const now = steps.find(({ is_current }) => is_current);
  const currentDayun = book.current_dayun ?? null;
  const [dayMaster = ""] = parsePillar(book.chart_table?.four_pillars.day)?.chars ?? [];
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton
            leads
            disabled={sharing}
            onClick={() => share(dayunPoster({ steps, dayMaster, currentDayun }))}
          >
            {t("fateBookX2.dayunShare")}
          </TextButton>
        }
      >
        {t("fateBookX2.dayunTitle")}
      </SectionTitle>
      <LuckCurve steps={steps} />
      {now && (
        <LuckNow
          pillar={now.pillar}
          tenGod={now.ten_god}
          facts={[rangeText(now, currentDayun, t("fateBookX2.dayunAgeUnit")), t(trendKey(now.score))]}
          theme={now.theme_label}
          score={now.score}
        />
      )}
      <hr />
      <h3 className={styles.list}>{t("fateBookX2.dayunDetailList")}</h3>
      <LuckSteps steps={steps} />
      <p className={styles.fine}>{t("fateBookX2.dayunCurveNote")}</p>
      <TextButton leads onClick={open}>
        {t("fateBookX2.dayunEntryDesc")}
      </TextButton>
    </Card>
  );
}
