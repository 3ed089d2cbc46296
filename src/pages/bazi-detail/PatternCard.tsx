/*
 * Shows the pattern of the chart with its basis and name, and below it a count for each of the ten
 * gods. The gods come from a fixed list and not from the answer, so all ten appear in the same
 * order on each chart, also those that are not in it.
 */
import { Card } from "#/components/Card";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { VerticalWords } from "#/components/VerticalWords";
import type { BaziChart } from "#/contract/chart";
import { useTranslation } from "#/locales";
import styles from "./PatternCard.module.css";

/**
 * The names are keys into ten_god_counts and must match them character for character; what the
 * reader sees is the translated text. The order here is the order on the card. "as const" keeps
 * the keys literal, so the compiler can check them.
 */
const tenGods = [
  { name: "比肩", text: "terminology.peer" },
  { name: "劫财", text: "terminology.robWealth" },
  { name: "食神", text: "terminology.eatingGod" },
  { name: "伤官", text: "terminology.hurtingOfficer" },
  { name: "偏财", text: "terminology.indirectWealth" },
  { name: "正财", text: "terminology.directWealth" },
  { name: "偏官", text: "terminology.sevenKillings" },
  { name: "正官", text: "terminology.directOfficer" },
  { name: "偏印", text: "terminology.indirectResource" },
  { name: "正印", text: "terminology.directResource" },
] as const;

/** The pattern of the chart, and how often each of the ten gods is in it. */
export function PatternCard({ pattern }: { pattern: NonNullable<BaziChart["pattern"]> }) {
  const { t } = useTranslation();
  return (
    <Card>
      <SectionTitle>{t("baziDetail.patternTitle")}</SectionTitle>
      <div className={styles.pattern}>
        <p>{pattern.basis}</p>
        <span className={styles.name} lang="zh">
          <VerticalWords lines={[pattern.name]} />
          <Seal>格</Seal>
        </span>
      </div>
      <ul className={styles.gods}>
        {tenGods.map(({ name, text }) => {
          // A god left out of the counts, or an answer without counts, gives 0. The entry then
          // carries data-none, by which the stylesheet can tell it apart.
          const count = pattern.ten_god_counts?.[name] ?? 0;
          return (
            <li key={name} data-none={!count || undefined}>
              <b>{count}</b>
              {t(text)}
            </li>
          );
        })}
      </ul>
    </Card>
  );
}
