import { useMemo, useState } from "react";
import type { Day } from "#/contract/common";
import type { YingqiDay } from "#/contract/extension";
import { useTranslation } from "#/locales";
import { dayKey } from "#/lore/days";
import { Legend } from "./Legend";
import {
  dayTier,
  gridOf,
  lunarCellText,
  plainColor,
  starBadge,
  starColors,
  starCount,
  tierColors,
} from "./timing";
import styles from "./YingqiHeatmap.module.css";

const weekdays = [
  "extChapter.wd1",
  "extChapter.wd2",
  "extChapter.wd3",
  "extChapter.wd4",
  "extChapter.wd5",
  "extChapter.wd6",
  "extChapter.wd7",
] as const;
const red = "#b03a2e";

/** Which days of the month are good for doing things, and for what. */
export function YingqiHeatmap({ days: list }: { days: YingqiDay[] }) {
  const { t } = useTranslation();
  const [chosen, choose] = useState<Day>();
  const [today] = useState(() => dayKey());
  const { days, before } = useMemo(() => gridOf(list), [list]);
  const shown = days.find(({ date }) => date === chosen);
  return (
    <>
      <div className={styles.month}>
        {weekdays.map((key) => (
          <span key={key} className={styles.weekday}>
            {t(key)}
          </span>
        ))}
        {days.map((day, at) => (
          <DayCell
            key={day.date}
            day={day}
            column={at ? undefined : before + 1}
            isToday={day.date === today}
            isChosen={day.date === chosen}
            onTap={() => choose(day.date === chosen ? undefined : day.date)}
          />
        ))}
      </div>
      {shown && <DayPanel day={shown} />}
      <Legend
        square
        entries={[
          { color: tierColors.s3, text: t("extChapter.legendStrong") },
          { color: tierColors.s1, text: t("extChapter.legendMild") },
          { color: plainColor, text: t("extChapter.legendNone") },
          { color: tierColors.calm, text: t("extChapter.legendCalm") },
          { color: red, text: t("extChapter.legendToday"), framed: true },
        ]}
      />
    </>
  );
}

interface DayCellProps {
  day: YingqiDay;
  /** Where the first day of the month stands. */
  column?: number;
  isToday: boolean;
  isChosen: boolean;
  onTap(): void;
}

function DayCell({ day, column, isToday, isChosen, onTap }: DayCellProps) {
  const stars = starCount(day);
  const badge = starBadge(day);
  return (
    <button
      type="button"
      className={styles.day}
      style={{ gridColumnStart: column, background: tierColors[dayTier(day)] }}
      data-stars={badge ? true : undefined}
      data-calm={day.yuepo || undefined}
      data-today={isToday || undefined}
      aria-current={isToday ? "date" : undefined}
      aria-pressed={isChosen}
      onClick={onTap}
    >
      <b>{Number(day.date.slice(8, 10))}</b>
      {!day.yuepo && <Stars count={stars} />}
      <span className={styles.lunar} lang="zh">
        {lunarCellText(day)}
      </span>
      <span className={styles.badge} lang="zh">
        {day.yuepo ? "破" : badge}
      </span>
    </button>
  );
}

const Stars = ({ count }: { count: number }) => (
  <span className={styles.stars} style={{ color: starColors[count] }} aria-hidden="true">
    {"★".repeat(count)}
    <i>{"★".repeat(3 - count)}</i>
  </span>
);

function DayPanel({ day }: { day: YingqiDay }) {
  const { t } = useTranslation();
  const { date, ganzhi, zhi_xing, yuepo, events = [] } = day;
  return (
    <div className={styles.panel} role="status">
      <p className={styles.head}>
        <b>{date.slice(5)}</b>
        <span lang="zh">{[ganzhi, ganzhi && zhi_xing].filter(Boolean).join("\u00a0· ")}</span>
        {yuepo ? (
          <span className={styles.calm}>{t("extChapter.calmDay")}</span>
        ) : (
          <span className={styles.rating}>{"★".repeat(starCount(day)) + "☆".repeat(3 - starCount(day))}</span>
        )}
      </p>
      {events.length ? (
        <ul className={styles.events}>
          {events.map(({ key, label }) => (
            <li key={key}>{label}</li>
          ))}
        </ul>
      ) : (
        <p>{t("extChapter.noEventsDay")}</p>
      )}
    </div>
  );
}
