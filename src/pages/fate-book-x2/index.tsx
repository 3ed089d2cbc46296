/*
 * Shows the long birth-chart book and lets the reader complete, translate or refresh it. One
 * useEdition call at the top holds the loaded book, the running job and the actions, and the same
 * object goes down to Book and Opening, so both work on the same state. Book decides from tier,
 * language, gen_status and the running job which notices and offers appear. Opening draws the
 * cover, the chart and a contents list whose rows either scroll to a chapter or start the writing
 * of the full edition.
 */
import { TextButton } from "#/components/Button";
import { BookCover } from "#/components/book/BookCover";
import { BookHead } from "#/components/book/BookHead";
import { Contents } from "#/components/book/Contents";
import { coverDate } from "#/components/book/coverDate";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { chartColumns, reportPillars } from "#/components/chart/columns";
import { EnglishReportNotice } from "#/components/EnglishReportNotice";
import { ErrorState } from "#/components/ErrorState";
import { FeatureRow } from "#/components/FeatureRow";
import { Leaf } from "#/components/Leaf";
import { LineIcon } from "#/components/LineIcon";
import { LongJob } from "#/components/LongJob";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { SealPicture } from "#/components/SealPicture";
import { SectionTitle } from "#/components/SectionTitle";
import { SignedOut } from "#/components/SignedOut";
import { StaleBirthNotice } from "#/components/StaleBirthNotice";
import type { FateBookX2 } from "#/contract/collectorsEdition";
import { useTranslation } from "#/locales";
import { localizeNaYin } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { numeralIn } from "#/lore/numerals";
import { usePage } from "#/platform/page";
import { BackMatter } from "./BackMatter";
import { Chapters, chapterId } from "./Chapters";
import styles from "./fateBookX2.module.css";
import { LuckCard } from "./LuckCard";
import { type Edition, useEdition } from "./useEdition";

/** The long book about a birth chart, bound for its owner. */
export default function FateBookX2Page() {
  const { t } = useTranslation();
  // Call this here and nowhere below: a second call would have its own book and its own job, and
  // the progress shown by Book would no longer match the buttons in Opening.
  const edition = useEdition();
  const { state } = edition.edition;
  // Loading alone isn't enough to bring up the waiting page. When the book is fetched again after
  // a job, the one already held stays readable in the meantime.
  const isWaiting = state === "loading" && !edition.book;
  return (
    <>
      <NavBar title={t("navBar.titles.fateBookX2")} />
      {state === "signedOut" ? (
        <SignedOut />
      ) : isWaiting ? (
        <PageLoading text={t("fateBookX2.generatingTeaser")} />
      ) : (
        <Book edition={edition} />
      )}
    </>
  );
}

/**
 * With no book this still renders: the retry panel, the back matter and the link to the fusion
 * report need none, while the opening, the chapters and the luck card are left out.
 */
function Book({ edition }: { edition: Edition }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const { book, stage, isJobRunning, progress, isTranslating } = edition;
  // The row is for a reader with an English interface whose book is in another language. It goes
  // away while the book is pending or a job runs, so a translation can't be asked for on top of
  // unfinished writing.
  const canTranslate =
    book?.can_generate_en === true &&
    isEnLang(language) &&
    book.lang !== "en" &&
    book.gen_status !== "pending" &&
    !isJobRunning;
  // Only an explicit false counts as incomplete. A full book with report_complete undefined gets
  // no offer, nor does a pending one, whose chapters may still arrive by themselves.
  const canMend = book?.tier === "full" && book.report_complete === false && book.gen_status !== "pending";

  // The card about an edition in preparation gives way to the progress of a running job, and shows
  // only over a teaser or no book at all. Progress is counted to 100 while the bar takes a
  // fraction, so 45 becomes 0.45.
  return (
    <Column>
      <BookHead
        title={t("fateBookX2.pageTitle")}
        note={t("fateBookX2.subtitle")}
        side={<SealPicture name="book" size={72} turn={-8} />}
      />
      <StaleBirthNotice visible={book?.stale === true} text={t("fateBookX2.staleHint")} />
      {book && book.gen_status !== "pending" && !isJobRunning && (
        <EnglishReportNotice lang={book.lang} busy={isTranslating} onTranslate={edition.translate} />
      )}
      {canTranslate && (
        <FeatureRow
          mark="🌐"
          title={t(isTranslating ? "fateBookX2.generateEnGenerating" : "fateBookX2.generateEnBtn")}
          note={t("langMismatchNotice.replaces")}
          onClick={edition.translate}
        />
      )}
      {isJobRunning && (
        <div>
          <LongJob
            title={t("fateBookX2.unlockGenerating")}
            note={t("fateBookX2.unlockGeneratingHint")}
            done={progress / 100}
          />
          <TextButton className={styles.later} onClick={() => page.back()}>
            {t("fateBookX2.laterView")}
          </TextButton>
        </div>
      )}
      {!isJobRunning && stage && (!book || book.tier === "teaser") && (
        <Card>
          <p className={styles.name}>{t("fateBookX2.prepBannerTitle")}</p>
          <p className={styles.note}>
            {t("fateBookX2.prepBannerHint")} ·{" "}
            {t(stage === "queued" ? "fateBookX2.stageQueued" : "fateBookX2.stageRunning")}
          </p>
        </Card>
      )}
      {!book && (
        <ErrorState
          title={t("fateBookX2.loadFailed")}
          retryText={t("fateBookX2.retry")}
          onRetry={edition.edition.load}
        />
      )}
      {book && <Opening book={book} edition={edition} />}
      {book && <Chapters book={book} onMissing={edition.writeFull} />}
      {book && <LuckCard book={book} />}
      {canMend && (
        <FeatureRow
          mark="⟳"
          title={t("fateBookX2.regenerateBtn")}
          note={t("fateBookX2.regenerateDesc")}
          onClick={edition.rewriteFull}
        />
      )}
      <BackMatter book={book} />
      <FeatureRow
        mark="☯"
        title={t("fusion.x2UpgradeBar")}
        onClick={() => page.open("pages/fusion-report/index")}
      />
    </Column>
  );
}

/** Cover, chart and contents. */
function Opening({ book, edition }: { book: FateBookX2; edition: Edition }) {
  const { t, language } = useTranslation();
  const page = usePage();
  // A book without chapters gets an empty list, and the contents leaf is then left out. Cover and
  // chart may be missing too, each without hiding the others.
  const { cover, chart_table: chart, chapters = [], lang } = book;
  const { refreshedAt, isRefreshing, refresh, writeFull } = edition;
  // Names and numerals on these pages follow the language of the book, not of the interface. The
  // chart table alone also turns English when just the interface is.
  const english = lang === "en";
  // A refresh made during this visit outranks the creation date, so the cover changes at once
  // without the book being read again.
  const date = coverDate(refreshedAt ?? cover?.created_at, lang);
  const naYin = localizeNaYin(cover?.na_yin, english);
  return (
    <>
      {cover && (
        <BookCover
          name={cover.nickname}
          tag={t("fateBookX2.coverTag")}
          title={naYin && t("fateBookX2.coverNaYin", { naYin })}
          preface={book.summary}
          foot={
            <>
              <span>{date && t("fateBookX2.coverDate", { date })}</span>
              <button
                type="button"
                className={styles.refresh}
                aria-label={t("fateBookX2.refreshCta")}
                aria-busy={isRefreshing || undefined}
                disabled={isRefreshing}
                onClick={refresh}
              >
                <LineIcon name="refresh" />
              </button>
            </>
          }
        />
      )}
      {chart && (
        <Card>
          <SectionTitle>{t("fateBookX2.chartTableTitle")}</SectionTitle>
          <BaziChartTable
            columns={chartColumns(reportPillars(chart), english)}
            birth={chart.birth}
            isEn={english || isEnLang(language)}
          />
        </Card>
      )}
      {chapters.length > 0 && (
        <Leaf>
          <Contents
            title={t("fateBookX2.tocTitle")}
            rows={chapters.map(({ key, name, locked }, index) => ({
              key,
              number: numeralIn(index + 1, lang),
              name,
              locked: locked ? t("fateBookX2.tocLocked") : undefined,
              // A locked chapter has no text to scroll to, so its row starts the full edition
              // instead. The scroll target comes from the same chapterId that Chapters exports,
              // and the two must agree. The offset of 8 is passed to the scroll.
              onOpen: () =>
                locked ? writeFull() : page.scrollTo(chapterId(key), { duration: 300, offset: 8 }),
            }))}
          />
        </Leaf>
      )}
    </>
  );
}
