/*
 * Joins two sources in one card: the year's detail gives the four part scores as bars, and the
 * book's snapshot of the birth gives the pillars for PillarTable. Each half is drawn when its
 * source is there, with a rule between them if both are.
 */
import { Card } from "#/components/Card";
import { Progress } from "#/components/Progress";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { FortuneBook } from "#/contract/fateBook";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import { useTranslation } from "#/locales";
import { Heading } from "./Heading";
import styles from "./PillarCard.module.css";
import { PillarTable } from "./PillarTable";

/**
 * `part` is the field of the detail that holds the score. Scores are out of 5, and Progress takes
 * a share: 4 is written as "4/5" and fills 0.8 of the bar.
 */
const parts = [
  { part: "score_career", icon: "career", text: "yearly.dimCareer" },
  { part: "score_love", icon: "love", text: "yearly.dimLove" },
  { part: "score_wealth", icon: "wealth", text: "yearly.dimWealth" },
  { part: "score_health", icon: "health", text: "yearly.dimHealth" },
] as const;

/** Four parts of life in this year, and how its pillar meets those of the birth. */
export function PillarCard({ book, detail }: { book?: FortuneBook; detail?: YearlyFortuneDetail }) {
  const { t } = useTranslation();
  const pillars = book?.bazi_snapshot?.four_pillars;
  // Year, month and day must be there before the table is drawn. The remaining pillar may be
  // missing, and PillarTable then shows a placeholder in its column.
  const isKnown = pillars?.year && pillars.month && pillars.day;
  if (!detail && !isKnown) return null;
  return (
    <Card>
      <Heading icon="dim">{t("fortuneBook.dimPillarTitle")}</Heading>
      {detail && (
        <ul className={styles.parts}>
          {parts.map(({ part, icon, text }) => (
            <li key={part}>
              <YearlyIcon name={icon} />
              <span className={styles.name}>{t(text)}</span>
              <span>{detail[part]}/5</span>
              <Progress done={detail[part] / 5} height={10} className={styles.bar} />
            </li>
          ))}
        </ul>
      )}
      {detail && isKnown && <hr />}
      {isKnown && <PillarTable pillars={pillars} year={book?.year_ganzhi ?? ""} />}
    </Card>
  );
}
