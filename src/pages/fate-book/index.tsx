/*
 * Shows the first book about a birth chart, or an invitation to have it written. useFateBook
 * supplies the book and the writing actions and is handed during from useRitual, so the ceremony
 * can be run around its work; the resulting phase returns here and goes to Ritual. A written book
 * is laid out as scroll, days accompanied, must-read cards, the way to the long edition and a
 * button to write it again.
 */
import { track } from "#/app/analytics";
import { useFateBook } from "#/app/useFateBook";
import { Button } from "#/components/Button";
import { BookHead } from "#/components/book/BookHead";
import { ThreadBook } from "#/components/book/ThreadBook";
import { UnwrittenBook } from "#/components/book/UnwrittenBook";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { Seal } from "#/components/Seal";
import { StaleBirthNotice } from "#/components/StaleBirthNotice";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { useOpened, usePage } from "#/platform/page";
import styles from "./fateBook.module.css";
import { MustRead } from "./MustRead";
import { PillarScroll } from "./PillarScroll";
import { Ritual, useRitual } from "./Ritual";

/** The first book about a birth chart: the pillars on a scroll, and five cards. */
export default function FateBookPage() {
  const { t } = useTranslation();
  const page = usePage();
  // Must come before useFateBook, which takes during as an argument. This component is where the
  // two hooks meet; neither is given the other's state.
  const [phase, during] = useRitual();
  // write(true) is used when a book exists and write() when there is none, while rewrite serves
  // the notice about changed birth data.
  const { written, book, isWriting, write, rewrite } = useFateBook(t("fateBook.pageTitle"), during);
  useOpened(() => track("report_view", { report_type: "fate" }));

  // Ritual stands beside UserPage, not inside it, so the overlay doesn't depend on what that page
  // is showing. The key on MustRead is the summary of the first card: when a rewrite changes that
  // text, React mounts the list afresh and its reading state starts over. With no cards the key is
  // undefined and MustRead draws nothing. The accompaniment block needs at least one day, so 0
  // hides it.
  return (
    <>
      <UserPage title={t("fateBook.pageTitle")} loaded={written} waiting={t("fateBook.loading")}>
        {() => (
          <Column>
            <BookHead title={t("fateBook.pageTitle")} note={t("fateBook.pageSubtitle")} />
            <StaleBirthNotice visible={book?.stale === true} busy={isWriting} onRegenerate={rewrite} />
            {book ? (
              <>
                <PillarScroll chart={book.bazi_snapshot} />
                {book.days_accompanied > 0 && (
                  <div className={styles.growth}>
                    <Seal>{t("fateBook.growthSealText")}</Seal>
                    <div>
                      <p className={styles.days}>
                        {t("fateBook.growthDays", { days: book.days_accompanied })}
                      </p>
                      {book.milestone_text && <p className={styles.note}>{book.milestone_text}</p>}
                    </div>
                  </div>
                )}
                {/* Cards written anew are read anew. */}
                <MustRead key={book.report_data.cards[0]?.summary} cards={book.report_data.cards} />
                <button
                  type="button"
                  className={styles.edition}
                  onClick={() => page.open("pages/fate-book-x2/index")}
                >
                  <ThreadBook width={176} sealed />
                  <span className={styles.words}>
                    <span className={styles.tag}>{t("fateBook.x2EntryTag")}</span>
                    <span className={styles.title}>{t("fateBook.x2EntryTitle")}</span>
                    <span className={styles.note}>{t("fateBook.x2EntryDesc")}</span>
                  </span>
                  <span aria-hidden="true">›</span>
                </button>
                <Button look="secondary" busy={isWriting} onClick={() => write(true)}>
                  {t("fateBook.regenerateReportBtn")}
                </Button>
              </>
            ) : (
              <UnwrittenBook
                title={t("fateBook.emptyTitle")}
                text={t("fateBook.emptyDesc")}
                ask={t("fateBook.generateFreeBtn")}
                isWriting={isWriting}
                onWrite={() => write()}
              />
            )}
            <DisclaimerFooter />
          </Column>
        )}
      </UserPage>
      <Ritual phase={phase} />
    </>
  );
}
