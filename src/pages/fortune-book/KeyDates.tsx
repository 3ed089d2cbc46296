/*
 * Lists the year's key dates in order of time as steps along a line. The date of each entry gives
 * its solar term, which supplies the badge and the small note, while its type chooses the tag.
 */
import { StepLine } from "#/components/book/StepLine";
import { Card } from "#/components/Card";
import { Pictograph } from "#/components/pictographs";
import type { FortuneBook } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import { termOf } from "#/lore/solarTerms";
import styles from "./cards.module.css";
import { Heading } from "./Heading";
import { MonthTag } from "./MonthTag";
import { shortDate } from "./monthTexts";
import { Reading } from "./Reading";

/** The days of the year to remember, each with the solar term that it belongs to. */
export function KeyDates({ dates = [] }: { dates?: FortuneBook["key_dates"] }) {
  const { t } = useTranslation();
  if (!dates.length) return null;
  // Sorting works in place, so a copy is sorted and the caller's list keeps its order. The dates
  // are compared as strings, which follows the calendar as long as they are written year first
  // with padded numbers: "2025-02-03" comes before "2025-11-01".
  const inOrder = [...dates].sort((one, other) => (one.date < other.date ? -1 : 1));
  return (
    <Card>
      <Heading icon="keydates">{t("fortuneBook.keyDates")}</Heading>
      <StepLine
        steps={inOrder.map(({ date, type, title, desc }) => {
          // Below, the key joins date and title, so two events on one day stay apart. Any type but
          // "opportunity" gets the challenge tag.
          const term = termOf(date);
          return {
            key: `${date} ${title}`,
            badge: <Pictograph>{term.icon}</Pictograph>,
            content: (
              <>
                <p className={styles.line}>
                  <b className={styles.date}>{shortDate(date)}</b>
                  <span className={styles.note}>{t(term.nameKey)}</span>
                  <MonthTag look={type === "opportunity" ? "opportunity" : "challenge"} />
                </p>
                <h3 className={styles.name}>{title}</h3>
                {desc && (
                  <p>
                    <Reading>{desc}</Reading>
                  </p>
                )}
              </>
            ),
          };
        })}
      />
    </Card>
  );
}
