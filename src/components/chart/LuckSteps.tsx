import { useReadable } from "#/app/theme/useReadable";
import { StepLine } from "#/components/book/StepLine";
import { useTranslation } from "#/locales";
import { localizeTenGod } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { culturalGanzhi } from "#/lore/romanize";
import { type DayunStep, scoreBandColor } from "#/share/luckSteps";
import styles from "./LuckSteps.module.css";

/** All periods, hung on a line. */
export const LuckSteps = ({ steps }: { steps: DayunStep[] }) => (
  <StepLine
    steps={steps.map((step) => ({
      key: step.order,
      badge: step.order,
      isCurrent: step.is_current,
      content: <LuckStep step={step} />,
    }))}
  />
);

/** One period: its pillar, theme and score, its ages, and what it is like. */
function LuckStep({ step }: { step: DayunStep }) {
  const { t, language } = useTranslation();
  const { start_age, start_year, ten_god, theme_label, is_current, score, detail } = step;
  const ages = `${start_age}-${start_age + 9} ${t("dayunDetail.ageUnit")}`;
  return (
    <>
      <p className={styles.head}>
        <span className={styles.names}>
          <span className={styles.pillar}>{culturalGanzhi(step.pillar, language)}</span>
          <span className={styles.theme}>
            {[theme_label, is_current && t("dayunDetail.currentTag")].filter(Boolean).join("\u00a0· ")}
          </span>
        </span>
        <b className={styles.score} style={{ color: useReadable(scoreBandColor(score)) }}>
          {score}
        </b>
      </p>
      <p className={styles.ages}>
        <span className={styles.range}>{ages}</span>
        {[ten_god && localizeTenGod(ten_god, isEnLang(language), t), start_year].map(
          (fact) => fact && `\u00a0· ${fact}`,
        )}
      </p>
      {detail && (
        <p className={styles.detail} data-now={is_current || undefined}>
          {detail}
        </p>
      )}
    </>
  );
}
