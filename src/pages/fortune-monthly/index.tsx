/*
 * Lays out a month grid with the leaf of the chosen day below it. All state lives in
 * useFortuneMonth: the bar and the grid call its turn and choose, and the new month or date comes
 * back through the same object.
 */
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { ErrorState } from "#/components/ErrorState";
import { GuideTip } from "#/components/GuideTip";
import { MonthBar } from "#/components/month/MonthBar";
import { MonthGrid } from "#/components/month/MonthGrid";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { useTranslation } from "#/locales";
import { solarTermIndex } from "#/lore/solarTerms";
import { DayLeaf } from "./DayLeaf";
import styles from "./fortuneMonthly.module.css";
import { useFortuneMonth } from "./useFortuneMonth";

/** A month of the almanac, and what its chosen day holds for the reader. */
export default function FortuneMonthly() {
  const { t } = useTranslation();
  const calendar = useFortuneMonth();
  // No leaf is drawn while day is undefined, which lasts until the loaded month holds the chosen
  // date. The leaf is keyed by date, so another day mounts a fresh one.
  const { year, month, days, day, date } = calendar;
  const title = t("almanac.calendarTitle", { year, month });
  const isWaiting = days.state === "loading";

  // The date here is the cell's own and hides the chosen one outside. Without data the list is
  // empty, and the loading sign or the error with its retry appears under the grid.
  const cells = (days.data ?? []).map(({ date, lunar_day, jieqi }) => {
    // A term found in the index gets its translated name; any other value of jieqi passes through
    // as it came.
    const term = solarTermIndex.get(jieqi);
    return { date, lunar: lunar_day, term: term ? t(term.nameKey) : jieqi };
  });

  return (
    <>
      <NavBar title={t("fortuneMonthly.pageTitle")} />
      <Column className={isWaiting ? styles.waiting : undefined}>
        <GuideTip feature="fortune_monthly" text={t("guide.fortuneMonthly")} />
        <Card className={styles.month}>
          <MonthBar onTurn={calendar.turn}>{title}</MonthBar>
          <MonthGrid
            label={title}
            look="ruled"
            days={cells}
            chosen={date}
            onChoose={calendar.choose}
            onTurn={calendar.turn}
          />
          {!cells.length &&
            (isWaiting ? (
              <PageLoading text={t("fortuneBook.loading")} />
            ) : (
              <ErrorState title={t("fortuneBook.dailyFlowEmpty")} onRetry={days.load} />
            ))}
        </Card>
        {day && <DayLeaf key={date} day={day} calendar={calendar} />}
        {!isWaiting && <DisclaimerFooter />}
      </Column>
    </>
  );
}
