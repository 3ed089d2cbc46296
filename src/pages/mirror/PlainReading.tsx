/*
 * Shows the chart's reading as one paragraph joined from up to four parts. The chart tells whether
 * the hour is known, and the loaded reading supplies the text. With no hour, a request to add it
 * takes the place of the paragraph, whatever the reading holds.
 */
import type { Loaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { SectionTitle } from "#/components/SectionTitle";
import type { ChartSnapshot, PlainReading as Reading } from "#/contract/chart";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import styles from "./mirror.module.css";

interface PlainReadingProps {
  chart: ChartSnapshot;
  plain: Loaded<Reading | undefined>;
}

/** The chart in words that anybody understands; it needs the hour of birth. */
export function PlainReading({ chart, plain }: PlainReadingProps) {
  const { t, language } = useTranslation();
  const page = usePage();
  const goToChart = () => page.open("pages/bazi-detail/index");
  // Before the reading arrives, the empty object leaves all four parts undefined, and the filter
  // below drops them. A reading with two parts gives a text of two.
  const { day_master, elements, pillars, closing } = plain.data ?? {};
  // Chinese sentences need no blank between them.
  const text = [day_master, elements, pillars, closing].filter(Boolean).join(isEnLang(language) ? " " : "");
  const needsHour = !chart.four_pillars.hour;
  // With the hour known, no text and no load running, there is nothing to say, so the rule and the
  // heading go too. During a load they stay, with a waiting text.
  if (!needsHour && !text && plain.state !== "loading") return null;
  return (
    <>
      <hr />
      <SectionTitle
        side={
          <TextButton leads onClick={goToChart}>
            {t("mirror.baziFullDetail")}
          </TextButton>
        }
      >
        {`📝 ${t("mirror.baziPlainTitle")}`}
      </SectionTitle>
      {needsHour ? (
        <>
          <p className={styles.reading}>{t("baziDetail.plainNeedHourTitle")}</p>
          <p className={styles.pending}>{t("baziDetail.plainNeedHourSub")}</p>
          <TextButton leads onClick={goToChart}>
            {t("baziDetail.plainFixHour")}
          </TextButton>
        </>
      ) : (
        <p className={text ? styles.reading : styles.pending}>{text || t("baziDetail.plainLoading")}</p>
      )}
    </>
  );
}
