import { Fragment } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { useTranslation } from "#/locales";
import { localizeTenGod } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { culturalGanzhi } from "#/lore/romanize";
import { scoreBandColor } from "#/share/luckSteps";
import styles from "./LuckNow.module.css";

interface LuckNowProps {
  pillar: string;
  tenGod?: string;
  /** Its years and ages, one line each. */
  facts: string[];
  theme: string;
  score: number;
}

/** The luck period one is in. */
export function LuckNow({ pillar, tenGod, facts, theme, score }: LuckNowProps) {
  const { t, language } = useTranslation();
  return (
    <div className={styles.now}>
      <span className={styles.pillar}>{culturalGanzhi(pillar, language)}</span>
      <span className={styles.words}>
        <b>
          {[t("dayunDetail.currentColumn"), tenGod && localizeTenGod(tenGod, isEnLang(language), t)]
            .filter(Boolean)
            .join("\u00a0· ")}
        </b>
        {facts.map((fact) => (
          <span key={fact}>
            {fact.split(" · ").map((part, index) => (
              <Fragment key={part}>
                {index > 0 && "\u00a0· "}
                <span className={styles.whole}>{part}</span>
              </Fragment>
            ))}
          </span>
        ))}
      </span>
      <span className={styles.tag} style={{ color: useReadable(scoreBandColor(score)) }}>
        {[theme, score].filter((part) => part !== "").join("\u00a0· ")}
      </span>
    </div>
  );
}
