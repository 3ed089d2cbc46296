import { Rows } from "#/components/Card";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Seal } from "#/components/Seal";
import { resolveLuckLevel } from "#/content/dailyAdvice";
import type { AlmanacHour } from "#/contract/almanac";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { culturalGanzhi } from "#/lore/romanize";
import styles from "./Hours.module.css";

const luckWords = {
  auspicious: "home.luckGood",
  neutral: "home.luckNeutral",
  inauspicious: "home.luckBad",
} as const;

/** What each double-hour of the day is good for. */
export function Hours({ hours }: { hours: AlmanacHour[] }) {
  const { t, language } = useTranslation();
  // English doings have several words each.
  const gap = isEnLang(language) ? ", " : " ";
  const listed = (doings: string[]) => doings.slice(0, 3).join(gap) || t("almanac.hourNone");
  return (
    <Rows title={t("almanac.sectionHours")}>
      {hours.map(({ zhi, start, end, ganzhi, yi, ji, luck_level, luck }) => {
        const level = resolveLuckLevel(luck_level, luck);
        return (
          <div key={zhi} className={styles.hour} data-luck={level}>
            <p className={styles.time}>
              <b lang="zh">{zhi}</b>
              {`${start}-${end}`}
            </p>
            <div className={styles.words}>
              <p className={styles.pair}>
                <ChineseTerms>{culturalGanzhi(ganzhi, language)}</ChineseTerms>
              </p>
              <p className={styles.doings}>
                <span>{t("almanac.hourYi", { yi: listed(yi) })}</span>
                <span>{t("almanac.hourJi", { ji: listed(ji) })}</span>
              </p>
            </div>
            <Seal look={level === "auspicious" ? "red" : "ink"}>{t(luckWords[level])}</Seal>
          </div>
        );
      })}
    </Rows>
  );
}
