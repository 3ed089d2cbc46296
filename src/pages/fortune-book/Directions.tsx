/*
 * Puts two subjects of the year's detail in one card, split by a rule: the direction of help
 * above, the numbered taboos below. The card is drawn whatever the detail holds, since each gap
 * has a text of its own to fill it.
 */
import { Card } from "#/components/Card";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import { useTranslation } from "#/locales";
import styles from "./cards.module.css";
import { Heading } from "./Heading";
import { Reading } from "./Reading";

/** Where help comes from this year, and what to leave alone. */
export function Directions({ detail }: { detail: YearlyFortuneDetail }) {
  const { t } = useTranslation();
  // The empty object keeps the destructuring from throwing when there is no direction. Both names
  // are then undefined, and `||` below puts in the default words, as it does for empty strings.
  const { dir, desc } = detail.benefactor_direction ?? {};
  const taboos = detail.taboos ?? [];
  return (
    <Card>
      <Heading icon="benefactor">{t("yearly.benefactorDir")}</Heading>
      <div className={styles.direction}>
        <p className={styles.compass}>
          <b>{dir || t("yearly.placeholder")}</b>
          {t("yearly.benefactorLabel")}
        </p>
        <p>
          <Reading>{desc || t("yearly.benefactorDefault")}</Reading>
        </p>
      </div>
      <hr />
      <Heading icon="taboo">{t("yearly.taboos")}</Heading>
      {taboos.length ? (
        <ol className={styles.numbered}>
          {taboos.map((taboo) => (
            <li key={taboo}>
              <Reading>{taboo}</Reading>
            </li>
          ))}
        </ol>
      ) : (
        <p>{t("yearly.tabooEmpty")}</p>
      )}
    </Card>
  );
}
