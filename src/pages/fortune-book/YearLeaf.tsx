/*
 * Opens the book with the year in short. The heading carries the switch between years; below it
 * comes a loading sign, an error with a retry, or InShort with the year's facts. The book's
 * summary is a separate matter: it comes from `book`, not from `detail`, so it can show even where
 * the detail failed to load.
 */
import { useReadable } from "#/app/theme/useReadable";
import { coverDate } from "#/components/book/coverDate";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Leaf } from "#/components/Leaf";
import { PageLoading } from "#/components/PageLoading";
import { Swatch } from "#/components/Swatch";
import { VerticalWords } from "#/components/VerticalWords";
import { WhenLoaded } from "#/components/WhenLoaded";
import { isLuckyColor, luckyColors } from "#/content/luckyColors";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import { useTranslation } from "#/locales";
import { GradeTag } from "./GradeTag";
import { Heading } from "./Heading";
import { Reading } from "./Reading";
import { gradeOf } from "./rules";
import type { YearBook } from "./useFortuneBook";
import styles from "./YearLeaf.module.css";

/** The whole year in a word, a number and a few lines, and the way to other years. */
export function YearLeaf({ yearBook, isWaiting }: { yearBook: YearBook; isWaiting: boolean }) {
  const { t, language } = useTranslation();
  // The step back is disabled in the first year; the step forward has no limit here. Both only
  // call turnTo, and the new year comes back through yearBook.
  const { year, isFirst, turnTo, book, detail, retry } = yearBook;
  // Shown under the summary alone, so a book without a summary shows no date.
  const date = coverDate(book?.created_at, language);
  // isWaiting goes first and hides the state of the detail. After that WhenLoaded decides, with
  // `load` replaced so that its retry runs the retry of the whole year book; the async wrapper
  // makes it return a promise.
  return (
    <Leaf className={styles.leaf}>
      <Heading
        icon="overview"
        side={
          <span className={styles.switch}>
            <button
              type="button"
              aria-label={String(year - 1)}
              disabled={isFirst}
              onClick={() => turnTo(year - 1)}
            >
              ‹
            </button>
            <b aria-live="polite">{year}</b>
            <button type="button" aria-label={String(year + 1)} onClick={() => turnTo(year + 1)}>
              ›
            </button>
          </span>
        }
      >
        {t("fortuneBook.yearOverview")}
      </Heading>
      {isWaiting ? (
        <PageLoading text={t("fortuneBook.loading")} />
      ) : (
        <WhenLoaded
          loaded={{ ...detail, load: async () => retry() }}
          waiting={t("yearly.loading")}
          failed={t("yearly.loadFailed")}
          retry={t("yearly.retry")}
        >
          {(known) => <InShort detail={known} />}
        </WhenLoaded>
      )}
      {book?.summary && (
        <>
          <hr />
          <p>
            <ChineseTerms>{book.summary}</ChineseTerms>
          </p>
          {date && <p className={styles.date}>{t("fortuneBook.coverDate", { date })}</p>}
        </>
      )}
    </Leaf>
  );
}

/**
 * The facts of a loaded year: score, color, number and keyword, then the description. It is a
 * component of its own so that its hooks run only once there is a detail to read.
 */
function InShort({ detail }: { detail: YearlyFortuneDetail }) {
  const { t } = useTranslation();
  // The keyword falls back to an empty string, because its length is read below: more than three
  // characters take the "word" size, up to three the "keyword" size.
  const { year, overall_score: score, keyword = "", lucky_color: color, description } = detail;
  // Typed more widely than the contract asks, so that a missing number is allowed for. `??` below
  // then puts in the placeholder for null or undefined but keeps a 0.
  const number: number | null | undefined = detail.lucky_number;
  // Only "#" with six hex digits goes to the swatch; "#fff", a color name or a missing value takes
  // the fallback color. The words beside it are chosen apart from this: the translated name of a
  // known lucky color, else the raw text, else the placeholder.
  const swatch = /^#[\da-f]{6}$/i.test(color) ? color : "#C4A882";
  return (
    <>
      <div className={styles.top}>
        <div className={styles.facts}>
          <p className={styles.year}>
            {year} {t("yearly.yearSuffix").trim()}
            <GradeTag score={score} />
          </p>
          <p className={styles.score} style={{ color: useReadable(gradeOf(score).color) }}>
            {score}
            <small>{t("yearly.scoreUnit")}</small>
          </p>
          <p>
            {t("home.luckyColor")}
            <Swatch color={swatch} />
            <b>{isLuckyColor(color) ? t(luckyColors[color]) : color || t("yearly.placeholder")}</b>
          </p>
          <p>
            {t("home.luckyNumber")}
            <b className={styles.number}>{number ?? t("yearly.placeholder")}</b>
          </p>
        </div>
        <div className={styles.keyword}>
          <span className={styles.label}>{t("yearly.yearlyKeyword")}</span>
          <VerticalWords lines={[keyword]} size={keyword.length > 3 ? "word" : "keyword"} />
        </div>
      </div>
      {description && (
        <p>
          <Reading>{description}</Reading>
        </p>
      )}
    </>
  );
}
