/*
 * Draws one month in three calendar styles: almanac, ruled and sign-in stamps. The first day of
 * the shown month is shared state, so turning any of the three moves them all. The first two also
 * share the chosen day, while the third ignores choices. One helper builds the plain days, and
 * each calendar adds its own marks through a callback.
 */
import { useState } from "react";
import { Card } from "#/components/Card";
import { type Mark, MonthLegend } from "#/components/month/DayMark";
import { MonthBar } from "#/components/month/MonthBar";
import { type MonthDay, MonthGrid } from "#/components/month/MonthGrid";
import { SectionTitle } from "#/components/SectionTitle";
import { SmartPicker } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import { dayKey, daysInMonth } from "#/lore/days";
import { lunarDayCn, solarToLunar } from "#/lore/lunar";
import { Specimen, say } from "./Specimen";

/**
 * Indexed with day % 5, so it needs exactly five items. The const assertion keeps the literal
 * names, which the mark type requires.
 */
const moods = ["superior", "middle", "superior_plus", "superior", "middle"] as const;

export function Months() {
  const { t } = useTranslation();
  const now = new Date();
  // Holds the first day of the month and not today's date. Stepping on from a 31st could spill
  // over into the month after the next.
  const [first, setFirst] = useState(new Date(now.getFullYear(), now.getMonth(), 1));
  // Date counts months from 0, so 1 is added here for titles and the lunar conversion and taken
  // off again wherever a Date is built.
  const [year, month] = [first.getFullYear(), first.getMonth() + 1];
  // A day key and not a Date. Turning the month does not touch it, so the choice is still there on
  // coming back.
  const [chosen, setChosen] = useState(dayKey());
  // Date carries months past either end of the year. From December, 12 - 1 + 1 gives month index
  // 12, which becomes January of the next year; from January, a step of -1 gives index -1, which
  // becomes December of the year before.
  const turn = (step: number) => setFirst(new Date(year, month - 1 + step, 1));
  const title = t("almanac.calendarTitle", { year, month });
  // Produces one entry per day with its key and lunar name. The callback's fields are spread last,
  // so they would win over the common ones if the names met.
  const draw = (more: (day: number, date: string) => Partial<MonthDay>) =>
    Array.from({ length: daysInMonth(year, month) }, (_, index) => {
      const date = dayKey(new Date(year, month - 1, index + 1));
      return {
        date,
        lunar: lunarDayCn(solarToLunar(year, month, index + 1).day),
        ...more(index + 1, date),
      };
    });
  // The two terms sit on fixed day numbers, so they appear on the 7th and the 22nd of whichever
  // month is shown.
  const term = (day: number) =>
    day === 7 ? say("大雪", "Major Snow") : day === 22 ? say("冬至", "Winter Solstice") : undefined;
  // The order of the tests matters. Days with a term get no mark, then the listed days are good,
  // and only what remains is tested for multiples of 6. So 12 and 24 are good, and 6, 18 and 30
  // are bad.
  const luck = (day: number): Mark | undefined =>
    term(day) ? undefined : [3, 5, 12, 13, 16, 24].includes(day) ? "good" : day % 6 ? undefined : "bad";
  const sign = (day: number, date: string): Partial<MonthDay> => {
    // Compares keys as strings, which holds only while dayKey yields text that sorts in date
    // order. Future days leave first, so the 11th counts as missed only once it has passed.
    if (date > dayKey()) return { state: "future" };
    if (date === dayKey()) return { mark: "open" };
    if (day === 11) return { state: "missed" };
    // Past days cycle through moods: the 19th gives 19 % 5 = 4, which is "middle", and it alone
    // carries the badge.
    return { state: "signed", mark: moods[day % 5], badge: day === 19 ? say("补", "R") : undefined };
  };
  return (
    <>
      <Specimen name="月历：黄历">
        <Card>
          <MonthBar onTurn={turn} arrows>
            <SmartPicker range={[2025, 2026, 2027]} value={year - 2025} onChange={() => {}}>
              <span style={{ display: "block", textAlign: "center" }}>
                {title} <small style={{ fontSize: "0.6em", color: "var(--text-tertiary)" }}>▾</small>
              </span>
            </SmartPicker>
          </MonthBar>
          <MonthGrid
            label={title}
            days={draw((day) => ({ term: term(day), mark: luck(day) }))}
            chosen={chosen}
            onChoose={setChosen}
            onTurn={turn}
          />
          <MonthLegend
            rows={[
              { marks: ["good"], text: t("almanac.legendJiDay") },
              { marks: ["bad"], text: t("almanac.legendXiongDay") },
              { marks: [], text: t("almanac.legendToday") },
            ]}
          />
        </Card>
      </Specimen>
      <Specimen name="月历：流年">
        <Card>
          <MonthBar onTurn={turn}>{title}</MonthBar>
          <MonthGrid
            label={title}
            look="ruled"
            days={draw((day) => ({ term: term(day) }))}
            chosen={chosen}
            onChoose={setChosen}
            onTurn={turn}
          />
        </Card>
      </Specimen>
      <Specimen name="月历：签到">
        <Card>
          <SectionTitle side={t("signWall.calendar.lunarMonth", { month: "十月" })}>{title}</SectionTitle>
          <MonthGrid label={title} look="stamps" days={draw(sign)} onChoose={() => {}} onTurn={turn} />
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
          <MonthBar onTurn={turn} last={month === now.getMonth() + 1} />
        </Card>
      </Specimen>
    </>
  );
}
