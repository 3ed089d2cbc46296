import { type KeyboardEvent, useEffect, useRef, useState } from "react";
import type { Day } from "#/contract/common";
import { type TextKey, useTranslation } from "#/locales";
import { dayKey } from "#/lore/days";
import { isEnLang } from "#/lore/language";
import { DayMark, type Mark } from "./DayMark";
import styles from "./MonthGrid.module.css";

export interface MonthDay {
  date: Day;
  /** Below the number: "廿三". */
  lunar?: string;
  /** The solar term that begins, as it is shown. */
  term?: string;
  mark?: Mark;
  /** Of the check-in, in the look of stamps. Future days can't be chosen. */
  state?: "signed" | "missed" | "future";
  /** On a day that was made up for: "补". */
  badge?: string;
  /** It was made up for just now, and the badge is pressed onto it. */
  isNew?: boolean;
}

interface MonthGridProps {
  /** What it shows, for screen readers: "2026年12月". */
  label: string;
  /** All days of one month, in order. */
  days: readonly MonthDay[];
  look?: "plain" | "ruled" | "stamps";
  chosen?: Day;
  onChoose(date: Day): void;
  /** By keyboard; for the finger there is `MonthBar`. */
  onTurn?(step: -1 | 1): void;
}

const weekdays = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"] as const;
const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };
const turns: Record<string, -1 | 1> = { PageUp: -1, PageDown: 1 };

const meanings: Partial<Record<Mark, TextKey>> = {
  good: "almanac.legendJiDay",
  bad: "almanac.legendXiongDay",
  superior_plus: "signWall.blessing.superior_plus",
  superior: "signWall.blessing.superior",
  middle: "signWall.blessing.middle",
  inferior: "signWall.blessing.inferior",
  signed: "signWall.calendar.legendSigned",
  missed: "signWall.calendar.legendMissed",
};

const numberOf = (date: Day) => Number(date.slice(8, 10));
const localDate = (date: Day) =>
  new Date(Number(date.slice(0, 4)), Number(date.slice(5, 7)) - 1, numberOf(date));

function weeksOf(days: readonly MonthDay[]) {
  const before = days[0] ? localDate(days[0].date).getDay() : 0;
  const cells = [...Array<undefined>(before), ...days];
  return Array.from({ length: Math.ceil(cells.length / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => cells[week * 7 + column]),
  );
}

/** With soft hyphens in the words that are longer than a cell. */
const parted = (term: string) => term.replace(/Awaken|Bright/, "$&\u00ad");

/** A month of days, weeks from Sunday on. */
export function MonthGrid({ label, days, look = "plain", chosen, onChoose, onTurn }: MonthGridProps) {
  const { t, language } = useTranslation();
  const table = useRef<HTMLTableElement>(null);
  const [held, setHeld] = useState("");
  const turnedFrom = useRef(0);
  const today = dayKey();
  const month = days[0]?.date;
  const reachable = [held, chosen, today].find((date) => days.some((day) => day.date === date)) ?? month;

  const focus = (day?: MonthDay) =>
    day && table.current?.querySelector<HTMLElement>(`[data-date="${day.date}"]`)?.focus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new month takes the focus along
  useEffect(() => {
    if (!month) return;
    if (turnedFrom.current) focus(days[Math.min(turnedFrom.current, days.length) - 1]);
    turnedFrom.current = 0;
  }, [month]);

  function move(event: KeyboardEvent<HTMLTableElement>) {
    const { key } = event;
    const step = steps[key];
    const turn = turns[key];
    if (!step && !turn) return;
    event.preventDefault();
    if (step) focus(days[days.findIndex(({ date }) => date === reachable) + step]);
    if (turn && onTurn && reachable) {
      turnedFrom.current = numberOf(reachable);
      onTurn(turn);
    }
  }

  const spoken = new Intl.DateTimeFormat(language, { month: "long", day: "numeric", weekday: "long" });

  function cell(day: MonthDay) {
    const { date, lunar, term, mark = day.state, badge, isNew, state } = day;
    const meaning = state && state !== "future" ? [state, mark] : [mark];
    const words = meaning.map((each) => each && meanings[each] && t(meanings[each]));
    // English names of terms are too long for a seal.
    const seal = look === "plain" && !isEnLang(language);
    const below = term && !seal ? term : lunar;
    // What can be seen comes first, so that whoever says it aloud finds the day.
    const seen = [numberOf(date), below, seal && term, badge].filter(Boolean).join(" ");
    return (
      <button
        type="button"
        className={styles.day}
        data-date={date}
        data-state={state}
        data-today={date === today || undefined}
        data-chosen={date === chosen || undefined}
        tabIndex={date === reachable ? 0 : -1}
        aria-label={[seen, spoken.format(localDate(date)), below !== lunar && lunar, ...new Set(words)]
          .filter(Boolean)
          .join(", ")}
        aria-current={date === today ? "date" : undefined}
        aria-pressed={chosen === undefined ? undefined : date === chosen}
        aria-disabled={state === "future" || undefined}
        onFocus={() => setHeld(date)}
        onClick={() => state !== "future" && onChoose(date)}
      >
        <span className={styles.number}>{numberOf(date)}</span>
        {term && !seal ? (
          <span className={styles.term}>{parted(term)}</span>
        ) : (
          lunar && (
            <span className={styles.lunar} lang="zh">
              {lunar}
            </span>
          )
        )}
        {mark && <DayMark mark={mark} />}
        {term && seal && <span className={styles.seal}>{term}</span>}
        {badge && (
          <span className={styles.badge} data-falls={isNew || undefined}>
            {badge}
          </span>
        )}
      </button>
    );
  }

  return (
    <table ref={table} className={styles.month} data-look={look} aria-label={label} onKeyDown={move}>
      <thead>
        <tr>
          {weekdays.map((name) => (
            <th key={name} scope="col" className={styles.weekday}>
              {t(`almanac.weekday${name}`)}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {weeksOf(days).map((week, index) => (
          <tr key={week.find(Boolean)?.date ?? index}>
            {week.map((day, column) => (
              <td key={weekdays[column]}>{day && cell(day)}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}
