import type { Loaded } from "#/app/useLoaded";
import { DimensionRows } from "#/components/DimensionRows";
import { splitMark } from "#/components/pictographs";
import { SectionTitle } from "#/components/SectionTitle";
import { SignedOut } from "#/components/SignedOut";
import { Skeleton } from "#/components/Skeleton";
import type { AiDailyFortune } from "#/contract/fortune";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./DayLeaf.module.css";

/**
 * The literal types from as const let each part index the fortune directly.
 */
const dimensions = [
  { part: "score_career", title: "home.career", color: "#C4A882" },
  { part: "score_wealth", title: "home.wealth", color: "#E8C547" },
  { part: "score_love", title: "home.love", color: "#D4A5B5" },
  { part: "score_health", title: "home.health", color: "#85A77D" },
] as const;

interface DayReadingProps {
  reading: Loaded<AiDailyFortune>;
  scores?: AiDailyFortune;
}

/** The reader's fortune on that day: in four bars, in words, and in one sentence. */
export function DayReading({ reading: { data, state }, scores }: DayReadingProps) {
  const { t, language } = useTranslation();
  // Signed out, the notice replaces both halves, even if scores were handed in.
  if (state === "signedOut") return <SignedOut />;
  const isWaiting = state === "loading";
  // One numeric score is enough to draw all four bars. Zero counts as a number, so a day of zeros
  // still gets bars and not the empty notice.
  const hasScores = dimensions.some(({ part }) => typeof scores?.[part] === "number");
  const [open, close] = isEnLang(language) ? "“”" : "「」";
  return (
    <>
      <SectionTitle>{t("fortuneBook.calFourFortune")}</SectionTitle>
      {hasScores ? (
        <DimensionRows
          rows={dimensions.map(({ part, title, color }) => {
            const [mark, label] = splitMark(t(title));
            // Scores are scaled by 20: a 4 becomes 80 and a 5 becomes 100. A part that is missing
            // beside others is drawn as 0.
            return { mark, label, score: 20 * (scores?.[part] ?? 0), color };
          })}
        />
      ) : isWaiting ? (
        <Skeleton lines={4} />
      ) : (
        <p className={styles.missing}>{t("fortuneBook.calFortuneEmpty")}</p>
      )}
      <hr />
      <SectionTitle>{t("fortuneBook.calAiAnalysis")}</SectionTitle>
      {data?.content ? (
        <p>{data.content}</p>
      ) : (
        <p className={isWaiting ? styles.waiting : styles.missing} role="status">
          {t(isWaiting ? "fortuneBook.loading" : "fortuneBook.dailyLoadFailed")}
        </p>
      )}
      {data?.assertion && (
        <>
          <p className={styles.label}>{t("fortuneBook.dailyDetailAssert")}</p>
          <p className={styles.assertion}>
            {open}
            {data.assertion}
            {close}
          </p>
        </>
      )}
    </>
  );
}
