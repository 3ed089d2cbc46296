/*
 * Shows one month of check-ins as a grid with lunar dates, a legend and buttons for turning the
 * month. useSignMonth holds the month on show, the signed days and the reactions to taps; the code
 * here turns these into cells. Only the grid waits for the signed days, so the title, the legend
 * and the month bar stay in place while another month loads.
 */
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { MonthLegend } from "#/components/month/DayMark";
import { MonthBar } from "#/components/month/MonthBar";
import { type MonthDay, MonthGrid } from "#/components/month/MonthGrid";
import { SectionTitle } from "#/components/SectionTitle";
import { WhenLoaded } from "#/components/WhenLoaded";
import type { Day } from "#/contract/common";
import { lunarText, useTranslation } from "#/locales";
import { daysInMonth } from "#/lore/days";
import { lunarDayCn, lunarMonthCn, solarToLunar } from "#/lore/lunar";
import type { SignedDay } from "./rules";
import styles from "./SignCalendar.module.css";
import { useSignMonth } from "./useSignMonth";

/**
 * Names the lunar month in which the given day falls. If lunarMonthCn has no name for it, that
 * falsy value is passed on, and the title then goes without its lunar side text.
 */
function monthName(year: number, month: number, day = 1) {
  const lunar = solarToLunar(year, month, day);
  const name = lunarMonthCn(lunar.month, lunar.isLeap);
  return name && lunarText(`${name}月`);
}

/** The first day of a lunar month bears its name. */
function lunarCell(year: number, month: number, day: number) {
  const lunar = solarToLunar(year, month, day);
  // Without a lunar month there is no lunar day to name either, so the cell's text stays empty.
  return lunar.day === 1 ? monthName(year, month, day) : lunar.month ? lunarDayCn(lunar.day) : "";
}

interface SignCalendarProps {
  onChoose(date: Day): void;
  onRepaired(): void;
}

/** On which days one has checked in, and in which mood; a day just missed can be made up for. */
export function SignCalendar(props: SignCalendarProps) {
  const { t } = useTranslation();
  // The props go on whole: the hook decides when onChoose and onRepaired are called.
  const calendar = useSignMonth(props);
  const { today, year, month, prefix, isThisMonth } = calendar;
  const title = t("signWall.calendar.title", { year, month });
  // Taken from the 1st, although another lunar month usually begins before the calendar month is
  // over; that one is named in its own cell.
  const lunarMonth = monthName(year, month);

  const cells = (signed: Map<Day, SignedDay>) =>
    Array.from({ length: daysInMonth(year, month) }, (_, index): MonthDay => {
      // The padding makes the date match the keys of signed and lets dates be compared as text.
      // With the prefix 2024-03, index 8 gives 2024-03-09, which sorts before 2024-03-10; an
      // unpadded 9 would sort after it.
      const date = `${prefix}-${String(index + 1).padStart(2, "0")}`;
      const sign = signed.get(date);
      const lunar = lunarCell(year, month, index + 1);
      // Comes before the test for today, so that today counts as open only until it has been
      // signed.
      if (sign) {
        const badge = sign.repaired ? t("signWall.calendar.repairBadge") : undefined;
        return { date, lunar, state: "signed", mark: sign.mood, badge, isNew: date === calendar.repaired };
      }
      if (date === today) return { date, lunar, mark: "open" };
      // Today has been dealt with above, so a date that isn't later lies in the past.
      return { date, lunar, state: date > today ? "future" : "missed" };
    });

  return (
    <Card className={styles.card}>
      <p className={styles.hint}>{t("signWall.calendar.historyHint")}</p>
      <SectionTitle side={lunarMonth && t("signWall.calendar.lunarMonth", { month: lunarMonth })}>
        {title}
      </SectionTitle>
      <div className={styles.grid}>
        <WhenLoaded loaded={calendar.signed} waiting={t("signWall.calendar.loading")}>
          {(signed) => (
            <MonthGrid
              label={title}
              look="stamps"
              days={cells(signed)}
              onChoose={calendar.tap}
              onTurn={calendar.turn}
            />
          )}
        </WhenLoaded>
      </div>
      <MonthLegend
        rows={[
          { marks: ["signed"], text: t("signWall.calendar.legendSigned") },
          { marks: ["missed"], text: t("signWall.calendar.legendMissed") },
          { marks: ["open"], text: t("signWall.calendar.legendToday") },
          {
            marks: ["superior_plus", "superior", "middle", "inferior"],
            text: t("signWall.calendar.legendMood"),
          },
        ]}
      />
      <MonthBar onTurn={calendar.turn} last={isThisMonth}>
        {!isThisMonth && (
          <TextButton onClick={calendar.toThisMonth}>{t("signWall.calendar.backToThisMonth")}</TextButton>
        )}
      </MonthBar>
    </Card>
  );
}
