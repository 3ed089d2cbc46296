/*
 * Joins two parts of the yearly overview in one card: the current luck period with its relation to
 * the year, and the days marked by each of three stars. The parts are worked out first, because
 * either may be absent and the card, its headings and the rule between them depend on which are
 * there. Star days pass through markedDays, which gives a string of dates for the reader's
 * language.
 */
import { Card } from "#/components/Card";
import { ChineseTerms } from "#/components/ChineseTerms";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { FortuneBook } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import { localizeTenGod } from "#/lore/chartTerms";
import { culturalGanzhi } from "#/lore/romanize";
import styles from "./cards.module.css";
import { Heading } from "./Heading";
import { markedDays } from "./monthTexts";

/**
 * `days` is the field to read in the lunar calendar, `icon` serves as the React key too, and
 * `text` is a translation key. `as const` keeps the exact strings, so the compiler can check them
 * where they are used.
 */
const kinds = [
  { days: "taohua_days", icon: "taohua", text: "fortuneBook.calendarPeach" },
  { days: "tianyi_days", icon: "tianyi", text: "fortuneBook.calendarTianyi" },
  { days: "yima_days", icon: "yima", text: "fortuneBook.calendarYima" },
] as const;

/** The luck period that the year lies in, and its days with a star of their own. */
export function LuckAndDays({ overview }: { overview: FortuneBook["yearly_overview"] }) {
  const { t, language } = useTranslation();
  const { current_dayun: luck, liunian_dayun_relation: relation } = overview.dayun_liunian ?? {};
  // A kind without dates gives an empty array, which flatMap drops: if only one of the three has
  // dates, there is one row. The string is split at spaces further down, so a date in it must not
  // hold a space itself.
  const rows = kinds.flatMap(({ days, icon, text }) => {
    const dates = markedDays(overview.lunar_calendar?.[days], language);
    return dates ? [{ icon, text, dates }] : [];
  });
  // One part is enough for a card. The relation alone is not, as it is only shown under a luck
  // period.
  if (!luck && !rows.length) return null;
  return (
    <Card>
      {luck && (
        <>
          <Heading icon="dayun">{t("fortuneBook.dayunTitle")}</Heading>
          <p>
            <ChineseTerms>
              {t("fortuneBook.dayunCurrent", {
                pillar: culturalGanzhi(luck.pillar, language),
                range: `${luck.start_year}-${luck.end_year}`,
                tenGod: localizeTenGod(luck.ten_god, true, t),
              })}
            </ChineseTerms>
          </p>
          {relation && (
            <p className={styles.after}>
              <ChineseTerms>{relation}</ChineseTerms>
            </p>
          )}
        </>
      )}
      {luck && rows.length > 0 && <hr />}
      {rows.length > 0 && <Heading icon="calendar">{t("fortuneBook.calendarTitle")}</Heading>}
      {rows.map(({ icon, text, dates }) => (
        <section key={icon} className={styles.item}>
          <h3 className={styles.line}>
            <YearlyIcon name={icon} size={22} />
            <span className={styles.name}>{t(text)}</span>
          </h3>
          <p className={styles.dates}>
            {dates.split(" ").map((date) => (
              <span key={date}>{date} </span>
            ))}
          </p>
        </section>
      ))}
    </Card>
  );
}
