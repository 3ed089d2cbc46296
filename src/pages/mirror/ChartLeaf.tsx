/*
 * Shows the user's chart as a table of pillars, the day master, the five elements and a reading in
 * plain words. All of it comes from the mirror object passed in; without a chart an invitation to
 * fill in the profile takes its place. Two buttons turn the chart into posters, one with the
 * pillars and one with the elements, and they share a single sharing state.
 */
import { bookPoster } from "#/app/share/bookPoster";
import { useSharePoster } from "#/app/share/useSharePoster";
import { TextButton } from "#/components/Button";
import { Chip } from "#/components/Chip";
import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { chartColumns, reportPillars } from "#/components/chart/columns";
import { EmptyState } from "#/components/EmptyState";
import { InElement } from "#/components/InElement";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { localizePattern } from "#/lore/chartTerms";
import { dayMasterElement } from "#/lore/ganzhi";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import styles from "./ChartLeaf.module.css";
import { EnergyColumns } from "./EnergyColumns";
import { PlainReading } from "./PlainReading";
import { energyPoster } from "./posters";
import { energyOf } from "./rules";
import type { Mirror } from "./useMirror";

/** The four pillars, the elements and what they mean in plain words. */
export function ChartLeaf({ mirror }: { mirror: Mirror }) {
  const { t, language } = useTranslation();
  const page = usePage();
  // One hook serves both posters, so while either is being shared both buttons are disabled.
  const [share, sharing] = useSharePoster();
  const { chart, user, book, edition } = mirror;
  const english = isEnLang(language);
  // The edition's summary is taken only when the reader uses English and the edition is in English
  // too. Otherwise it is the book's: with an English reader and a Chinese edition, the poster gets
  // the summary of the book. Either may be missing, and the poster is then made with an undefined
  // summary.
  const summary = (english && edition?.lang === "en" ? edition : book)?.summary;

  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without a chart. From here on the chart is known to exist, which the
  // lines below rely on when they read its pillars and elements.
  if (!chart)
    return (
      <Leaf>
        <SectionTitle>{`☯ ${t("mirror.baziPillarTitle")}`}</SectionTitle>
        <EmptyState mark="☯" title={t("mirror.baziEmptyTitle")} text={t("mirror.baziEmptyDesc")}>
          <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
            {t("mirror.baziEmptyCta")}
          </TextButton>
        </EmptyState>
      </Leaf>
    );

  // The same list feeds the columns further down and the lookup of the day master's element, so
  // colour and label agree in both places.
  const energy = energyOf(chart.five_elements);
  const master = chart.day_master;
  // Finds the entry for the element that belongs to the day pillar. Without a match, the day
  // master's line shows a dash in place of the stem and its element.
  const own = energy.find(({ key }) => key === dayMasterElement(chart.four_pillars.day));
  return (
    <Leaf>
      <SectionTitle
        side={
          <span className={styles.side}>
            {chart.pattern && <Chip>{localizePattern(chart.pattern, english, t)}</Chip>}
            <TextButton
              leads
              disabled={sharing}
              onClick={() => share(bookPoster(chart, language, summary), user)}
            >
              {t("mirror.baziShareChart")}
            </TextButton>
          </span>
        }
      >
        {`☯ ${t("mirror.baziPillarTitle")}`}
      </SectionTitle>
      <BaziChartTable
        columns={chartColumns(reportPillars(chart), english)}
        birth={{
          year: user?.birth_year,
          month: user?.birth_month,
          day: user?.birth_day,
          hour: user?.birth_hour,
        }}
        isEn={english}
        compact
      />
      <p className={styles.master}>
        {t("mirror.dayMaster")}
        {own ? (
          <InElement color={own.color}>
            <span lang="zh">{master}</span>
            {english && " "}
            {own.label}
          </InElement>
        ) : (
          "—"
        )}
      </p>
      <hr />
      <SectionTitle
        side={
          <TextButton leads disabled={sharing} onClick={() => share(energyPoster(chart, language), user)}>
            {t("mirror.baziShareEnergy")}
          </TextButton>
        }
      >
        {`${t("mirror.titleEmojiElementEnergy")} ${t("fateBook.fiveElementsEnergy")}`}
      </SectionTitle>
      <EnergyColumns energy={energy} />
      <PlainReading chart={chart} plain={mirror.plain} />
    </Leaf>
  );
}
