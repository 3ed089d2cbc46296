import { Pictograph } from "#/components/pictographs";
import { WeekStamp } from "#/components/Seal";
import { useTranslation } from "#/locales";
import { dateOf, weekOf } from "./rules";
import type { Daily } from "./useDaily";
import type { Streak } from "./useStreak";
import styles from "./Week.module.css";

/** This week from Sunday on: signed days burn, and yesterday may still be mended. */
export function Week({ daily, streak }: { daily: Daily; streak: Streak }) {
  const { t, textList } = useTranslation();
  const { today, week, isDone, missed, coming } = daily;
  if (!week.length && !coming.week) return null;
  const weekdays = textList("home.weekday");
  return (
    <ol className={styles.week}>
      {weekOf(today, week, isDone).map(({ date, status }) => {
        const isToday = date === today;
        const day = dateOf(date);
        return (
          <li key={date} className={styles.day} aria-current={isToday ? "date" : undefined}>
            <span className={styles.name}>{weekdays[day.getDay()]}</span>
            {status === "missed" && !coming.week ? (
              <button
                type="button"
                className={`${styles.mend} reach`}
                disabled={date !== missed || streak.isRepairing}
                onClick={streak.askToRepair}
              >
                <WeekStamp day="missed">{t("daily.calendarRepair")}</WeekStamp>
              </button>
            ) : (
              <WeekStamp day={status}>
                {status === "signed" && (
                  <>
                    <Pictograph>🔥</Pictograph>
                    {isToday && daily.streak > 0 && <small className={styles.streak}>{daily.streak}</small>}
                  </>
                )}
              </WeekStamp>
            )}
            <span className={styles.name}>{day.getDate()}</span>
          </li>
        );
      })}
    </ol>
  );
}
