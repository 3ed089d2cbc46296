/*
 * Draws the year's card from two sources: the yearly detail gives scores, lucky colour and number,
 * and the annual book gives theme, summary and seasons. The book is first narrowed to one that is
 * neither stale nor in another language, and only then passed to yearHero and highlightsOf. Parts
 * without data drop out, while the reading's place is kept and filled with a line saying why it is
 * empty.
 */
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { DimensionRows } from "#/components/DimensionRows";
import { Lucky } from "#/components/Lucky";
import { ScoreRing } from "#/components/ScoreRing";
import { SectionTitle } from "#/components/SectionTitle";
import { isLuckyColor, luckyColors } from "#/content/luckyColors";
import { useTranslation } from "#/locales";
import { animalOfYear } from "#/lore/animals";
import { usePage } from "#/platform/page";
import styles from "./mirror.module.css";
import { current, highlightsOf, pendingText, percentOf, yearHero } from "./rules";
import type { Mirror } from "./useMirror";

/**
 * The literal types kept by "as const" let part index the yearly detail and label pass as a text
 * key. The order here is the order of the bars.
 */
const dimensions = [
  { part: "score_love", mark: "❤️", label: "yearly.dimLove", color: "#D4A5B5" },
  { part: "score_career", mark: "💼", label: "yearly.dimCareer", color: "#C4A882" },
  { part: "score_wealth", mark: "💰", label: "yearly.dimWealth", color: "#E8C547" },
  { part: "score_health", mark: "🌿", label: "yearly.dimHealth", color: "#85A77D" },
] as const;
const ringColor = "#B03A2E";

/** The year in a word, a number and four bars, with the way to its book. */
export function YearCard({ mirror: { year, yearly, annual: book } }: { mirror: Mirror }) {
  // A stale, null or undefined book all become undefined here. That is why the untouched book is
  // still handed to pendingText further down: it needs the difference to choose between failed,
  // stale and pending.
  const fresh = current(book);
  // A book in another language is held back like a stale one, but remembered by this flag so that
  // the card names the language as the reason instead of saying the book is pending.
  const isForeign = fresh?.lang_mismatch === true;
  const annual = isForeign ? undefined : fresh;
  const { t } = useTranslation();
  const page = usePage();
  // A score of 0 is a real result, so the ring is tested against undefined and not for truthiness;
  // an empty keyword, in contrast, hides its whole block.
  const hero = yearHero(yearly, annual);
  // A part without a finite number yields an empty array and so no row, and with no rows the whole
  // section goes. A part of 4.2 becomes 84 percent, and 0 still gets its bar.
  const rows = dimensions.flatMap(({ part, mark, label, color }) => {
    const score = percentOf(yearly?.[part]);
    return score === undefined ? [] : [{ mark, label: t(label), score, color }];
  });
  // The empty fallback keeps the destructuring from throwing while there is no yearly detail. The
  // colour must still pass isLuckyColor before it may index luckyColors.
  const { lucky_color: color, lucky_number: number } = yearly ?? {};
  const goToBook = () => page.open("pages/fortune-book/index");

  return (
    <Card className={styles.whole}>
      <SectionTitle side={t("mirror.annualBadge", { year })}>
        {`${animalOfYear(year).symbol} ${t("terminology.annualMirror")}`}
      </SectionTitle>
      {(hero.keyword || hero.score !== undefined) && (
        <div className={styles.year}>
          <div className={styles.words}>
            {hero.keyword && (
              <>
                <p className={styles.note}>{t("yearly.yearlyKeyword")}</p>
                <p className={styles.keyword}>{hero.keyword}</p>
                {hero.meaning && <p>{hero.meaning}</p>}
              </>
            )}
          </div>
          {hero.score !== undefined && (
            <div className={styles.ring}>
              <ScoreRing
                size={180}
                percent={hero.score}
                color={ringColor}
                trackColor="rgba(176, 58, 46, 0.15)"
                valueFontSize={62}
              />
              <span className={styles.note}>{t("home.overallFortune")}</span>
            </div>
          )}
        </div>
      )}
      <Lucky
        color={isLuckyColor(color) ? { hex: color, name: t(luckyColors[color]) } : undefined}
        number={number}
      />
      {rows.length > 0 && (
        <>
          <hr />
          <SectionTitle>
            {`${t("mirror.titleEmojiDimFortune")} ${t("fortuneBook.calFourFortune")}`}
          </SectionTitle>
          <DimensionRows rows={rows} />
        </>
      )}
      <hr />
      <SectionTitle>{`${t("mirror.titleEmojiAnnualParse")} ${t("mirror.annualParseTitle")}`}</SectionTitle>
      <p className={annual?.summary ? styles.reading : styles.pending}>
        {annual?.summary || t(isForeign ? "mirror.otherLanguage" : pendingText(book))}
      </p>
      {highlightsOf(annual ?? {}).map(({ label, text }) => (
        <p key={label} className={styles.season}>
          <b>{label}</b> {text}
        </p>
      ))}
      <Button look="secondary" className={styles.foot} onClick={goToBook}>
        {t("mirror.annualFullLink", { year })}
      </Button>
    </Card>
  );
}
