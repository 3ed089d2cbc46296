/*
 * Draws a card with a year's opportunity months, its challenge months and, when there is any, its
 * advice. Both month rows go through one local helper, which turns chapter numbers into month
 * names in the current language or falls back to a text of its own for an empty row. Nothing is
 * loaded or kept here.
 */
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import type { FortuneBook } from "#/contract/fateBook";
import { type TextKey, useTranslation } from "#/locales";
import { monthLabel } from "./monthTexts";
import styles from "./YearOverview.module.css";

/** Which months open doors, which ones ask for care, and the advice of the year. */
export function YearOverview({ overview }: { overview: FortuneBook["yearly_overview"] }) {
  const { t, language } = useTranslation();
  // An undefined list counts as an empty one, and both give the fallback text. The chapter number
  // is the React key, so a list must not hold the same chapter twice.
  const months = (title: TextKey, chapters: number[] = [], none: TextKey) => (
    <>
      <dt>{t(title)}</dt>
      <dd className={chapters.length ? styles.months : undefined}>
        {chapters.length
          ? chapters.map((chapter) => <span key={chapter}>{monthLabel(chapter, language)}</span>)
          : t(none)}
      </dd>
    </>
  );
  return (
    <Card>
      <SectionTitle>{`☯ ${t("fortuneBook.yearOverview")}`}</SectionTitle>
      <dl className={styles.rows}>
        {months(
          "fortuneBook.opportunityMonths",
          overview.opportunity_months,
          "fortuneBook.noOpportunityMonths",
        )}
        {months("fortuneBook.challengeMonths", overview.challenge_months, "fortuneBook.noChallengeMonths")}
      </dl>
      {overview.advice && (
        <>
          <hr />
          <dl className={styles.rows}>
            <dt>{t("fortuneBook.yearAdvice")}</dt>
            <dd>{overview.advice}</dd>
          </dl>
        </>
      )}
    </Card>
  );
}
