/*
 * Puts together the page for one year, or shows the signed-out part below the navigation bar when
 * the book's load reports that state. The year, the loaded data and the actions come from one
 * hook, and the page keeps no state of its own. From them it derives a waiting flag, the year's
 * detail and the monthly scores, and hands these down. Book and detail load separately, so the
 * parts are drawn according to what has arrived.
 */
import { Button } from "#/components/Button";
import { BookHead } from "#/components/book/BookHead";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { NavBar } from "#/components/NavBar";
import { SealPicture } from "#/components/SealPicture";
import { SignedOut } from "#/components/SignedOut";
import { useTranslation } from "#/locales";
import { Classics } from "./Classics";
import { Directions } from "./Directions";
import { KeyDates } from "./KeyDates";
import { LuckAndDays } from "./LuckAndDays";
import { MonthBars } from "./MonthBars";
import { MonthChapter } from "./MonthChapter";
import { MonthContents } from "./MonthContents";
import { Notices } from "./Notices";
import { PeopleOfTheDay } from "./PeopleOfTheDay";
import { PillarCard } from "./PillarCard";
import { monthScores } from "./rules";
import { Seasons } from "./Seasons";
import { useFortuneBook } from "./useFortuneBook";
import { YearHills } from "./YearHills";
import { YearLeaf } from "./YearLeaf";
import { YearOverview } from "./YearOverview";

/** A year of one's life as a book: the whole year, its twelve months, and the days to remember. */
export default function FortuneBookPage() {
  const { t } = useTranslation();
  const yearBook = useFortuneBook();
  const { year, book, written } = yearBook;
  // A load that still has data does not count as waiting, so a book already on show stays there
  // while it is read again.
  const isWaiting = !written.data && written.state === "loading";
  // Held back until the book's load has settled, so that the parts fed by the detail do not appear
  // ahead of it.
  const detail = isWaiting ? undefined : yearBook.detail.data;
  // Without a trend this list is empty even if the book's chapters have scores, and the bars are
  // then left out.
  const scores = monthScores(detail?.monthly_trend, book?.monthly_data);

  return (
    <>
      <NavBar title={t("fortuneBook.pageTitle")} />
      {written.state === "signedOut" ? (
        <SignedOut />
      ) : (
        <Column>
          <BookHead
            title={t("fortuneBook.pageTitle")}
            note={t("fortuneBook.pageSubtitleIntegrated")}
            side={<SealPicture name="liunian" />}
          />
          <Notices yearBook={yearBook} />
          <YearHills year={year} scores={scores} isWaiting={isWaiting} />
          <YearLeaf yearBook={yearBook} isWaiting={isWaiting} />
          {book?.yearly_overview && <YearOverview overview={book.yearly_overview} />}
          <PillarCard book={book} detail={detail} />
          {scores.length > 0 && <MonthBars scores={scores} />}
          {!isWaiting && <MonthContents yearBook={yearBook} />}
          {book?.monthly_data?.map((chapter) => (
            <MonthChapter key={chapter.month} chapter={chapter} yearBook={yearBook} />
          ))}
          {detail && <Seasons seasons={detail.seasons} />}
          {book?.yearly_overview && <LuckAndDays overview={book.yearly_overview} />}
          {book && <KeyDates dates={book.key_dates} />}
          {detail && <Directions detail={detail} />}
          {book && (
            <>
              <Classics classics={book.classics} />
              <PeopleOfTheDay people={book.same_born_celebs} />
              <Button look="secondary" busy={yearBook.isWriting} onClick={yearBook.rewrite}>
                {t("fortuneBook.regenerateReportBtn")}
              </Button>
            </>
          )}
          {!isWaiting && <DisclaimerFooter />}
        </Column>
      )}
    </>
  );
}
