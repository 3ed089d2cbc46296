/*
 * Draws one bar for each month's score and a legend of the grades below. The bars and the legend
 * take their colors from the same rules, gradeOf and grades, so they have to change together there
 * and not here. Heights are worked out for the whole list at once, then picked by position.
 */
import { Card } from "#/components/Card";
import { useTranslation } from "#/locales";
import { gregorianMonthShort } from "#/lore/romanize";
import { Heading } from "./Heading";
import styles from "./MonthBars.module.css";
import { barHeights, gradeOf, grades, type MonthScore } from "./rules";

/** The scores of the months as slips of bamboo, bound with two threads. */
export function MonthBars({ scores }: { scores: MonthScore[] }) {
  const { t, language } = useTranslation();
  // Percentages of the track, in the order of `scores`: the bar at index 3 takes heights[3], so
  // the list must not be sorted or filtered between here and the map.
  const heights = barHeights(scores.map(({ score }) => score));
  // getMonth counts from 0, so January is 0 and becomes 1 here, to match `month`.
  const thisMonth = new Date().getMonth() + 1;
  return (
    <Card>
      <Heading icon="curve" side={<span className={styles.note}>{t("yearly.curveCalendarNote")}</span>}>
        {t("yearly.monthlyTrend")}
      </Heading>
      <ol className={styles.months}>
        {scores.map(({ month, score }, at) => {
          const { color, isDark } = gradeOf(score);
          return (
            <li key={month} aria-current={month === thisMonth ? "date" : undefined}>
              <span className={styles.track}>
                <span
                  className={styles.bar}
                  data-dark={isDark || undefined}
                  style={{ height: `${heights[at]}%`, backgroundColor: color }}
                >
                  {score}
                </span>
              </span>
              {gregorianMonthShort(month, language) || t("yearly.monthLabel", { month })}
            </li>
          );
        })}
      </ol>
      <p className={styles.legend}>
        {grades.map(({ text, color }) => (
          <span key={text}>
            <i style={{ backgroundColor: color }} />
            {t(text)}
          </span>
        ))}
      </p>
    </Card>
  );
}
