/*
 * Lists the must-read cards with their progress and closes with a completion card. The keys of the
 * cards go to useReadMarks, and the keys it returns as read drive everything else: the count in
 * the heading, the seal on each card and the closing card with its way on to the fortune book. No
 * reading state is kept here.
 */
import { useReadMarks } from "#/app/useReadMarks";
import { TextButton } from "#/components/Button";
import { mustReadCardMeta } from "#/components/book/mustRead";
import { Card } from "#/components/Card";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Pictograph } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import { SectionTitle } from "#/components/SectionTitle";
import type { FateBook } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./MustRead.module.css";

/**
 * Goes both to useReadMarks and into the id of each section, so the two stay in step. Changing
 * only one of them would part the marks from the cards they belong to.
 */
const prefix = "must-read-";

/** The cards, each of which gets its seal once it has been read. */
export function MustRead({ cards }: { cards: FateBook["report_data"]["cards"] }) {
  const { t } = useTranslation();
  const page = usePage();
  const read = useReadMarks(
    cards.map(({ key }) => key),
    prefix,
  );
  // Stands after the hooks, which must run on each render. Without it an empty list would count as
  // finished, since 0 >= 0 holds, and the completion card would appear over nothing.
  if (!cards.length) return null;

  return (
    <>
      <SectionTitle side={t("fateBook.mustReadProgress", { read: read.length, total: cards.length })}>
        {t("fateBook.mustReadTitle")}
      </SectionTitle>
      {cards.map(({ key, icon, title, summary, highlights = [], insight }) => {
        // A key without an entry is still shown: its numeral becomes a dot and its title the one
        // that came with the card, instead of a translated one.
        const meta = mustReadCardMeta[key];
        // A read card trades its numeral for the seal. For an unread one data-read is undefined,
        // which leaves the attribute out, so a style can test for its mere presence.
        const isRead = read.includes(key);
        return (
          <section key={key} id={prefix + key} className={styles.card} data-read={isRead || undefined}>
            <div className={styles.edge}>
              <Pictograph className={styles.icon}>{icon}</Pictograph>
              {isRead ? (
                <span className={styles.seal} role="img" aria-label={t("fateBook.cardReadLabel")}>
                  <SealPicture name="yiyue" size={68} />
                </span>
              ) : (
                <span className={styles.numeral} lang="zh">
                  {meta?.numeral ?? "·"}
                </span>
              )}
            </div>
            <div className={styles.text}>
              <h3 className={styles.title}>{meta ? t(meta.titleKey) : title}</h3>
              <p>
                <ChineseTerms>{summary}</ChineseTerms>
              </p>
              {highlights.length > 0 && (
                <ul className={styles.points}>
                  {highlights.map((point) => (
                    <li key={point}>{point}</li>
                  ))}
                </ul>
              )}
              {insight && (
                <>
                  <hr />
                  <p className={styles.label}>{t("fateBook.insightLabel")}</p>
                  <p className={styles.insight}>
                    <ChineseTerms>{insight}</ChineseTerms>
                  </p>
                </>
              )}
            </div>
          </section>
        );
      })}
      {read.length >= cards.length && (
        <Card className={styles.complete}>
          <SealPicture name="yiyue" size={96} turn={-4} />
          <h3 className={styles.title}>{t("fateBook.bookCompleteTitle")}</h3>
          <p className={styles.note}>{t("fateBook.bookCompleteSubtitle")}</p>
          <TextButton leads onClick={() => page.open("pages/fortune-book/index")}>
            {t("fateBook.goAnnual")}
          </TextButton>
        </Card>
      )}
    </>
  );
}
