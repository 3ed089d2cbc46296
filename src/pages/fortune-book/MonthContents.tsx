/*
 * Stands for the months in one of several states: an error with a retry, an offer to write the
 * book, nothing, or the table of contents. The checks run from the request to the book to its
 * months, so each may rely on the one before. In the table, a row scrolls to the chapter that
 * MonthChapter draws on the same page.
 */
import { Button } from "#/components/Button";
import { Contents } from "#/components/book/Contents";
import { Card } from "#/components/Card";
import { ErrorState } from "#/components/ErrorState";
import { Leaf } from "#/components/Leaf";
import { YearlyIcon } from "#/components/YearlyIcon";
import { useTranslation } from "#/locales";
import { numeralIn } from "#/lore/numerals";
import { usePage } from "#/platform/page";
import { Heading } from "./Heading";
import styles from "./MonthContents.module.css";
import { monthName, monthShort } from "./monthTexts";
import { chapterId, scoreColor, signsOf } from "./rules";
import type { YearBook } from "./useFortuneBook";

/** The chapters of the months, or the offer to write them. */
export function MonthContents({ yearBook }: { yearBook: YearBook }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const { year, book, written, detail, isWriting, write, retry } = yearBook;

  // `written` is the request and `book` what it brought, so a request with data but no book means
  // that none has been written yet, which is the case after this one.
  if (!written.data)
    // Without anything of the year, the leaf says so already.
    return detail.data ? (
      <Card>
        <ErrorState title={t("fortuneBook.loadFailed")} onRetry={retry} />
      </Card>
    ) : null;

  if (!book)
    return (
      <Leaf className={styles.unwritten}>
        <YearlyIcon name="classics" size={64} />
        <h2 className={styles.title}>{t("fortuneBook.emptyTitle", { year })}</h2>
        <p>{t("fortuneBook.emptyDesc")}</p>
        <Button busy={isWriting} onClick={write}>
          {t(isWriting ? "fortuneBook.generating" : "fortuneBook.generateBtn")}
        </Button>
      </Leaf>
    );

  // A book without months has no contents to show, and nothing to offer either.
  if (!book.monthly_data?.length) return null;
  return (
    <Card>
      <Heading icon="toc">{t("fortuneBook.tocTitle")}</Heading>
      <Contents
        rows={book.monthly_data.map((chapter, at) => {
          const { isOpportunity, isChallenge, isCaution } = signsOf(chapter, book.yearly_overview);
          // The number comes from the place in the list, while the key and the scroll target come
          // from chapter.month. There is room for one mark, so the first sign that holds wins: a
          // month with both challenge and caution shows the challenge.
          return {
            key: chapter.month,
            number: numeralIn(at + 1, language),
            name: monthName(chapter, language),
            note: monthShort(chapter, language),
            dot: scoreColor(chapter.score),
            mark:
              (isOpportunity && t("fortuneBook.tocMarkOpportunity")) ||
              (isChallenge && t("fortuneBook.tocMarkChallenge")) ||
              (isCaution && t("fortuneBook.guardTagCaution")) ||
              undefined,
            // chapterId also makes the id in MonthChapter, so the two always agree.
            onOpen: () => page.scrollTo(chapterId(chapter.month), { offset: 16, duration: 300 }),
          };
        })}
      />
    </Card>
  );
}
