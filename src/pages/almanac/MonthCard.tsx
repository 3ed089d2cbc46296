import { Card } from "#/components/Card";
import { ErrorState } from "#/components/ErrorState";
import { MonthLegend } from "#/components/month/DayMark";
import { MonthBar } from "#/components/month/MonthBar";
import { MonthGrid } from "#/components/month/MonthGrid";
import { SmartPicker } from "#/components/SmartPicker";
import { resolveLuckLevel } from "#/content/dailyAdvice";
import type { AlmanacMonthDay } from "#/contract/almanac";
import { useTranslation } from "#/locales";
import { gregorianMonthShort } from "#/lore/romanize";
import styles from "./MonthCard.module.css";
import { monthOf } from "./rules";
import { termName } from "./termName";
import type { Almanac } from "./useAlmanac";

const marks = { auspicious: "good", neutral: undefined, inauspicious: "bad" } as const;

const cell = ({ date, lunar_day, jieqi, luck_level, luck }: AlmanacMonthDay) => ({
  date,
  lunar: lunar_day,
  term: termName(jieqi),
  mark: jieqi ? undefined : marks[resolveLuckLevel(luck_level, luck)],
});

export function MonthCard({ almanac }: { almanac: Almanac }) {
  const { t, language } = useTranslation();
  const { shown, days, isMissing, load, turn, showYear } = almanac;
  const { year, month } = shown;
  const thisYear = monthOf(almanac.today).year;
  const years = [thisYear - 1, thisYear, thisYear + 1];
  const short = gregorianMonthShort(month, language);
  const title = short ? `${short} ${year}` : t("almanac.calendarTitle", { year, month });

  return (
    <Card>
      <MonthBar arrows onTurn={turn}>
        <div className={styles.years}>
          <SmartPicker
            range={years}
            value={years.indexOf(year)}
            start={1}
            minWidth={240}
            onChange={({ detail }) => showYear(years[detail.value] ?? year)}
          >
            {title} <small aria-hidden="true">▾</small>
          </SmartPicker>
        </div>
      </MonthBar>
      {isMissing && <ErrorState onRetry={load} />}
      {days.length > 0 && (
        <div className={styles.days} data-old={almanac.isComing || undefined}>
          <MonthGrid
            label={title}
            days={days.map(cell)}
            chosen={almanac.date}
            onChoose={almanac.choose}
            onTurn={turn}
          />
        </div>
      )}
      <MonthLegend
        rows={[
          { marks: ["good"], text: t("almanac.legendJiDay") },
          { marks: ["bad"], text: t("almanac.legendXiongDay") },
          { marks: [], text: t("almanac.legendToday") },
        ]}
      />
    </Card>
  );
}
