import type { CSSProperties } from "react";
import type { BlessingLevel } from "#/contract/dailySign";
import styles from "./DayMark.module.css";

/** Luck, the mood of a signed day, or how things stand with the check-in. */
export type Mark = "good" | "bad" | BlessingLevel | "signed" | "missed" | "open" | "future";

/** Of a signed day's mood, wherever it is shown. */
export const blessingColors: Record<BlessingLevel, string> = {
  superior_plus: "var(--gold)",
  superior: "var(--brand-primary)",
  middle: "#a39c92",
  inferior: "#a8324a",
};
const colors: Partial<Record<Mark, string>> = { ...blessingColors, bad: blessingColors.middle };

/** The dot below a day. */
export const DayMark = ({ mark }: { mark: Mark }) => (
  <i className={styles.mark} data-mark={mark} style={{ "--dot": colors[mark] } as CSSProperties} />
);

interface MonthLegendProps {
  rows: readonly { marks: readonly Mark[]; text: string }[];
}

/** What the dots mean. */
export function MonthLegend({ rows }: MonthLegendProps) {
  return (
    <ul className={styles.legend}>
      {rows.map(({ marks, text }) => (
        <li key={text} className={styles.row}>
          {marks.map((mark) => (
            <DayMark key={mark} mark={mark} />
          ))}
          {text}
        </li>
      ))}
    </ul>
  );
}
