import { ChineseTerms } from "#/components/ChineseTerms";
import { Chip, Chips } from "#/components/Chip";
import type { AuspiciousDay } from "#/contract/almanac";
import { lunarText, useTranslation } from "#/locales";
import styles from "./FoundDay.module.css";

export function FoundDay({ day, onChoose }: { day: AuspiciousDay; onChoose(): void }) {
  const { t } = useTranslation();
  return (
    <button type="button" className={styles.day} onClick={onChoose}>
      <span className={styles.date}>
        <b>{day.solar}</b>
        <span>{day.weekday}</span>
        <span>{lunarText(day.lunar)}</span>
      </span>
      <span className={styles.words}>
        <Chips>
          {day.matched_yi.map((doing) => (
            <Chip key={doing}>{doing}</Chip>
          ))}
          <Chip>
            <ChineseTerms>{t("almanac.resultZhi", { zhi: day.zhi_xing })}</ChineseTerms>
          </Chip>
        </Chips>
        <span>{t("almanac.resultScore", { score: day.score })}</span>
        <span>{t("almanac.resultPos", { xi: day.position_xi, cai: day.position_cai })}</span>
      </span>
    </button>
  );
}
