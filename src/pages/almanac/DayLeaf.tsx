import { ChineseTerms } from "#/components/ChineseTerms";
import { Chip, Chips } from "#/components/Chip";
import { Leaf } from "#/components/Leaf";
import { Seal } from "#/components/Seal";
import type { AlmanacDay } from "#/contract/almanac";
import { lunarText, useTranslation } from "#/locales";
import { culturalGanzhi } from "#/lore/romanize";
import styles from "./DayLeaf.module.css";
import { termName } from "./termName";

/** One day of the almanac, with its lunar date for a headline. */
export function DayLeaf({ day }: { day: AlmanacDay }) {
  const { t, language } = useTranslation();
  const term = termName(day.jieqi);
  const pillars = [
    [t("almanac.ganzhiYear"), culturalGanzhi(day.ganzhi_year, language)],
    [t("almanac.ganzhiMonth"), culturalGanzhi(day.ganzhi_month, language)],
    [t("almanac.ganzhiDay"), culturalGanzhi(day.ganzhi_day, language)],
    [t("almanac.ganzhiZhiXing"), day.zhi_xing],
  ];
  const facts = [
    [t("almanac.chong"), t("almanac.chongValue", { chong: day.chong, desc: day.chong_desc })],
    [t("almanac.sha"), t("almanac.shaDirection", { sha: day.sha })],
    [t("almanac.positionXi"), day.position_xi],
    [t("almanac.positionCai"), day.position_cai],
    [t("almanac.positionFu"), day.position_fu],
    [t("almanac.constellation"), t("almanac.constellationValue", { xiu: day.xiu, luck: day.xiu_luck })],
  ];
  const listed = (doings: string[]) => doings.join("\u00a0· ") || t("almanac.none");

  return (
    <Leaf>
      <header className={styles.head}>
        <div>
          <p className={styles.solar}>{`${day.solar} ${day.weekday}`}</p>
          <h2 className={styles.lunar}>{lunarText(day.lunar)}</h2>
        </div>
        {term && <span className={styles.term}>{term}</span>}
      </header>
      <Facts className={styles.pillars} facts={pillars} />
      <dl className={styles.doings}>
        <dt>
          <Seal>{t("almanac.yi")}</Seal>
        </dt>
        <dd>{listed(day.yi)}</dd>
        <dt>
          <Seal look="ink">{t("almanac.ji")}</Seal>
        </dt>
        <dd>{listed(day.ji)}</dd>
      </dl>
      <hr />
      <Facts className={styles.facts} facts={facts} />
      {day.ji_shen.length > 0 && (
        <div className={styles.gods}>
          <span>{t("almanac.sectionJiShen")}</span>
          <Chips>
            {day.ji_shen.map((god) => (
              <Chip key={god}>{god}</Chip>
            ))}
          </Chips>
        </div>
      )}
    </Leaf>
  );
}

function Facts({ className, facts }: { className?: string; facts: string[][] }) {
  return (
    <dl className={className}>
      {facts.map(([name = "", value = ""]) => (
        <div key={name}>
          <dt>{name}</dt>
          <dd>
            <ChineseTerms>{value}</ChineseTerms>
          </dd>
        </div>
      ))}
    </dl>
  );
}
