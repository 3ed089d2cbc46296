/*
 * Gives each season of the year a section with its icon, graded score and text.
 */
import { Card } from "#/components/Card";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { Season, YearlyFortuneDetail } from "#/contract/fortune";
import { useTranslation } from "#/locales";
import styles from "./cards.module.css";
import { GradeTag } from "./GradeTag";
import { Heading } from "./Heading";
import { Reading } from "./Reading";

/**
 * The seasons that have an icon of their own. Any other value falls back to the general "seasons"
 * icon below.
 */
const known: Season[] = ["spring", "summer", "autumn", "winter"];

/**
 * The seasons in the order they are given, without sorting. An empty or missing list gives no
 * card. The label uses season_cn in every language, while `season` serves as key and icon name.
 */
export function Seasons({ seasons = [] }: { seasons?: YearlyFortuneDetail["seasons"] }) {
  const { t } = useTranslation();
  if (!seasons.length) return null;
  return (
    <Card>
      <Heading icon="seasons">{t("yearly.fourSeasons")}</Heading>
      {seasons.map(({ season, season_cn, score, desc }) => (
        <section key={season} className={styles.item}>
          <h3 className={styles.line}>
            <YearlyIcon name={known.includes(season) ? season : "seasons"} />
            <span className={styles.name}>{t("yearly.seasonLabel", { name: season_cn })}</span>
            <GradeTag score={score} withScore />
          </h3>
          <p>
            <Reading>{desc}</Reading>
          </p>
        </section>
      ))}
    </Card>
  );
}
