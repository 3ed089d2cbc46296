/*
 * Writes the chapter of one month from two sources: the chapter itself, with its texts and total
 * score, and the year's detail, which adds a score for each part of life. The signs found by
 * signsOf steer the look of the spine, the tags and the guard advice. A button leads on to the
 * page of the month. The id on the spine is what the table of contents scrolls to.
 */
import { useReadable } from "#/app/theme/useReadable";
import { useTheme } from "#/app/theme/useTheme";
import { DiamondList } from "#/components/book/DiamondList";
import { Spine } from "#/components/book/Spine";
import { ChineseTerms } from "#/components/ChineseTerms";
import { ScoreRing } from "#/components/ScoreRing";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { FortuneBookMonth } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import { addMonths } from "#/lore/days";
import { isEnLang } from "#/lore/language";
import { numeralIn } from "#/lore/numerals";
import { usePage } from "#/platform/page";
import { guardAdvice } from "./guardAdvice";
import styles from "./MonthChapter.module.css";
import { MonthTag } from "./MonthTag";
import { monthName, monthSpan, rulingElement, sheetFigure, termText } from "./monthTexts";
import { Reading } from "./Reading";
import { chapterId, partScores, scoreColor, signsOf } from "./rules";
import type { YearBook } from "./useFortuneBook";
import { withoutScores } from "./withoutScores";

/**
 * Each `part` is at once the field of the chapter's text, the key into the part scores, the icon
 * name and the React key, so renaming one touches all four uses. The color is for the small ring
 * alone.
 */
const parts = [
  { part: "career", text: "fortuneBook.cellCareer", color: "#2E4A62" },
  { part: "wealth", text: "fortuneBook.cellWealth", color: "#B8860B" },
  { part: "love", text: "fortuneBook.cellLove", color: "#D4A5B5" },
  { part: "health", text: "fortuneBook.cellHealth", color: "#6F9668" },
] as const;

/** One month: how it goes in the four parts of life, and what to do and mind. */
export function MonthChapter({ chapter, yearBook }: { chapter: FortuneBookMonth; yearBook: YearBook }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const { year, book, detail, userId, isYoung } = yearBook;
  const { month, score, theme, solar_term: term, advice, rules_out: ruledOut } = chapter;
  // The book may be undefined, so signsOf has to cope without an overview. The result is kept
  // whole as well as taken apart, since guardAdvice below wants all the signs.
  const signs = signsOf(chapter, book?.yearly_overview);
  const { isOpportunity, isChallenge, isCaution } = signs;
  // Without scores for this month the rings and the "/100" figures are left out, while the four
  // texts still appear.
  const scores = partScores(detail.data?.monthly_trend, month);
  // A young reader gets no guard advice, and the empty list also hides its heading and disclaimer.
  // For others the result is a list of translation keys, which are turned into words only when
  // drawn.
  const guards = isYoung ? [] : guardAdvice({ userId, year, month, score, ruledOut, ...signs });
  const number = numeralIn(month, language);

  // The spine has one look, and opportunity wins over caution when both hold; the tags further
  // down are separate, so a month can carry both the opportunity and the challenge tag. The button
  // counts `month` steps on from January of the book's year, so chapter 1 asks for one step past
  // January, not for January itself. In English the button shows just its figure, and the
  // aria-label still names it.
  return (
    <Spine
      id={chapterId(month)}
      chapter={t("fortuneBook.chapterNo", { n: number })}
      number={number}
      look={isOpportunity ? "opportunity" : isCaution ? "caution" : undefined}
    >
      <div className={styles.head}>
        <div className={styles.words}>
          <h2 className={styles.name}>
            <ChineseTerms>{monthName(chapter, language)}</ChineseTerms>
          </h2>
          <p className={styles.span}>{monthSpan(chapter, language)}</p>
        </div>
        <button
          type="button"
          className={styles.sheet}
          aria-label={t("fortuneBook.tocEntryLabel")}
          onClick={() => page.open("pages/fortune-monthly/index", addMonths({ year, month: 1 }, month))}
        >
          <span>{sheetFigure(chapter)}</span>
          {!isEnLang(language) && t("fortuneBook.tocEntryLabel")}
        </button>
        <div className={styles.score}>
          <ScoreRing percent={score} color={scoreColor(score)} />
          {isCaution && t("fortuneBook.guardTagCaution")}
        </div>
      </div>
      {(term || isOpportunity || isChallenge) && (
        <p className={styles.term}>
          {term &&
            `${termText(term, language)}\u00a0· ${t("fortuneBook.monthHeaderCmd", { el: rulingElement(chapter, language) })}`}
          {isOpportunity && <MonthTag look="opportunity" />}
          {isChallenge && <MonthTag look="challenge" />}
        </p>
      )}
      {theme && <p className={styles.theme}>{theme}</p>}
      {parts.map(({ part, text, color }) => (
        <section key={part} className={styles.part}>
          <h3 className={styles.partHead}>
            <YearlyIcon name={part} size={20} />
            <span>{t(text)}</span>
            {scores && (
              <>
                <SmallRing percent={scores[part]} color={color} />
                <small>{Math.round(scores[part])}/100</small>
              </>
            )}
          </h3>
          <p>
            <Reading>{withoutScores(chapter[part])}</Reading>
          </p>
        </section>
      ))}
      {advice && (
        <section className={styles.part}>
          <h3 className={styles.title}>{t("fortuneBook.monthAdviceTitle")}</h3>
          <p>
            <Reading>{advice}</Reading>
          </p>
        </section>
      )}
      {guards.length > 0 && (
        <section>
          <h3 className={styles.title}>{t("fortuneBook.guardTitle")}</h3>
          <DiamondList items={guards.map((key) => t(key))} />
          <p className={styles.small}>{t("fortuneBook.guardDisclaimer")}</p>
        </section>
      )}
    </Spine>
  );
}

/** Some of the colors are too dark for a dark page. */
function SmallRing({ percent, color }: { percent: number; color: string }) {
  // The ring is a component of its own because it needs hooks, which can't be called inside the
  // map over the parts, where the rings also depend on the scores being there.
  const { dark } = useTheme();
  // Worked out on a light page too, though used only on a dark one: a hook has to run on every
  // render.
  const lit = useReadable(color);
  return <ScoreRing size={32} percent={percent} color={dark ? lit : color} value="" strokeWidth={16} />;
}
