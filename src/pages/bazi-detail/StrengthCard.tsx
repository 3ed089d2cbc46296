/*
 * Shows how strong the day stem is as a word, a number and a mark on a scale, then the three
 * factors behind it with two dots each. The level picks the word and one colour, which is used
 * throughout the card: made readable for the text, unchanged for the scale and the dots. Score and
 * level are both taken from the answer, and neither is worked out from the other.
 */
import type { CSSProperties } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { clampPercent } from "#/components/arc";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import type { BaziChart, StrengthLevel } from "#/contract/chart";
import { useTranslation } from "#/locales";
import styles from "./StrengthCard.module.css";

/**
 * "satisfies" makes the compiler ask for an entry here whenever StrengthLevel gains a member,
 * while "as const" keeps the text keys literal for t.
 */
const levels = {
  strong: { text: "baziDetail.strengthStrong", color: "#C0392B" },
  balanced: { text: "baziDetail.strengthBalanced", color: "#A48862" },
  weak: { text: "baziDetail.strengthWeak", color: "#5C8FBE" },
} as const satisfies Record<StrengthLevel, unknown>;

/**
 * Each part is the name of a field of strength, and the order is that of the rows on the card.
 */
const factors = [
  { part: "de_ling", name: "baziDetail.deLing" },
  { part: "de_di", name: "baziDetail.deDi" },
  { part: "de_shi", name: "baziDetail.deShi" },
] as const;

/** How firmly the day stem stands, and on what. */
export function StrengthCard({ strength }: { strength: NonNullable<BaziChart["strength"]> }) {
  const { t } = useTranslation();
  const { text, color } = levels[strength.level];
  // The mark is placed by the variable --at, which goes through clampPercent first; the number
  // beside the word is the score as it came.
  return (
    <Card>
      <SectionTitle>{t("baziDetail.strengthTitle")}</SectionTitle>
      <p className={styles.level} style={{ color: useReadable(color) }}>
        {t(text)}
        <small>
          {"\u00a0· "}
          {strength.score}
          {t("baziDetail.scoreUnit")}
        </small>
      </p>
      <div
        className={styles.scale}
        style={{ "--at": `${clampPercent(strength.score)}%`, color } as CSSProperties}
      >
        <i />
      </div>
      {factors.map(({ part, name }) => {
        // A thin answer leaves a factor out.
        const factor = strength[part] ?? { score: 0, desc: "" };
        // The dots are numbered 1 and 2 and light up to the score: 1 lights the first, 2 lights
        // both, and 0 leaves both dark. The label says the same to a screen reader, such as "1/2".
        // A factor left out is shown like one with a score of 0, without a description.
        return (
          <div key={part} className={styles.factor}>
            <span className={styles.name}>
              {t(name)}
              <span className={styles.dots} style={{ color }} role="img" aria-label={`${factor.score}/2`}>
                {[1, 2].map((dot) => (
                  <i key={dot} data-lit={dot <= factor.score || undefined} />
                ))}
              </span>
            </span>
            <span>{factor.desc}</span>
          </div>
        );
      })}
      {strength.summary && <p className={styles.summary}>{strength.summary}</p>}
    </Card>
  );
}
