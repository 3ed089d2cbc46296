/*
 * Draws one almanac day: its date, lunar line, listed doings, the reader's scores and words, and
 * advice. The day itself comes whole from the almanac, while scores, reading and books come from
 * the calendar state and may still be absent, so the leaf has to draw without them. adviceDay
 * gathers what is known of the day, counselOf turns that into lines and at most one caution, and
 * their keys are translated only when drawn.
 */
import { DiamondList } from "#/components/book/DiamondList";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Leaf } from "#/components/Leaf";
import { ScoreRing } from "#/components/ScoreRing";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import type { AlmanacMonthDay } from "#/contract/almanac";
import { lunarText, useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { culturalGanzhi } from "#/lore/romanize";
import styles from "./DayLeaf.module.css";
import { DayReading } from "./DayReading";
import { adviceDay, counselOf } from "./rules";
import type { FortuneMonth } from "./useFortuneMonth";

interface DayLeafProps {
  day: AlmanacMonthDay;
  calendar: FortuneMonth;
}

/** The chosen day as the leaf of a calendar, hung from its month. */
export function DayLeaf({ day, calendar }: DayLeafProps) {
  const { t, language } = useTranslation();
  const { userId, isYoung, books, reading, scores } = calendar;
  // The defaults let a day without these lists reach listed as an empty array.
  const { lunar_month, lunar_day, zhi_xing, luck, yi_top3 = [], ji_top2 = [] } = day;
  // Only the month is handed to t, so {{day}} has to survive translation for the split to work.
  // With "{{month}}月{{day}}日" and month 2, before is "2月" and after is "日", and the day can stand
  // in bold between them.
  const [before, after] = t("fortuneBook.formatDate", { month: calendar.month }).split("{{day}}");
  // An empty list joins to "", which is falsy, so the placeholder takes its place. The no-break
  // space keeps the dot on the line of the doing before it.
  const listed = (doings: string[]) =>
    doings.join(isEnLang(language) ? "\u00a0· " : "、") || t("fortuneBook.placeholder");

  // The ganzhi belongs to the day, so it is read from reading and not from scores, which may still
  // be those of the day before. The elements belong to the person, so kept ones serve as well.
  const known = adviceDay(day, {
    userId,
    books,
    ganzhi: culturalGanzhi(reading.data?.astro_context?.ganzhi_day ?? "", language),
    elements: scores?.astro_context?.five_elements,
  });
  const { lines, caution } = counselOf(known, isYoung);

  return (
    <div className={styles.hanging}>
      <Leaf className={styles.leaf}>
        <div className={styles.head}>
          <h2 className={styles.date}>
            {before}
            <b>{day.day}</b>
            {after}
          </h2>
          {typeof scores?.overall_score === "number" && (
            <ScoreRing
              size={160}
              percent={scores.overall_score}
              color="#B03A2E"
              unit={t("fortuneBook.scoreUnit")}
            />
          )}
        </div>
        <p className={styles.lunar}>
          <ChineseTerms>
            {`${lunarText(`农历${lunar_month}${lunar_day}`)} · ${zhi_xing} · ${luck}`}
          </ChineseTerms>
        </p>
        <dl className={styles.doings}>
          <dt>
            <Seal>{t("fortuneBook.dailyRowYi")}</Seal>
          </dt>
          <dd>{listed(yi_top3)}</dd>
          <dt>
            <Seal look="ink">{t("fortuneBook.dailyRowJi")}</Seal>
          </dt>
          <dd>{listed(ji_top2)}</dd>
        </dl>
        <hr />
        <DayReading reading={reading} scores={scores} />
        <hr />
        <SectionTitle>{t("fortuneMonthly.adviceTitle")}</SectionTitle>
        <DiamondList
          items={lines.map(({ key, params }) => <ChineseTerms key={key}>{t(key, params)}</ChineseTerms>)}
        />
        {caution && (
          <p className={styles.caution} data-look={caution.isOpportunity ? "opportunity" : undefined}>
            <b>{t("fortuneMonthly.avoidTitle")}</b>
            {t(caution.key, caution.params)}
          </p>
        )}
      </Leaf>
    </div>
  );
}
