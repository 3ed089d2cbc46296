import { Card } from "#/components/Card";
import { chartEmptyMark, pillarColumnDefs } from "#/components/chart/columns";
import type { FusionReport } from "#/contract/fusionReport";
import { useTranslation } from "#/locales";
import styles from "./fusionReport.module.css";
import { bigThree, planetName } from "./rules";

export function EastCard({ report: { eastern_facts } }: { report: FusionReport }) {
  const { t } = useTranslation();
  const pillars = eastern_facts?.four_pillars ?? {};
  const isKnown = Object.values(pillars).some(Boolean);
  return (
    <Card>
      <h2 className={styles.side}>{t("fusion.eastCardTitle")}</h2>
      {isKnown ? (
        <>
          <div className={styles.pillars} lang="zh">
            {pillarColumnDefs.map(({ key }) => (
              <span key={key}>{pillars[key] || chartEmptyMark}</span>
            ))}
          </div>
          {eastern_facts.day_master && (
            <p className={styles.fact}>
              <span>{t("fusion.dayMaster")}</span>
              <b lang="zh">{eastern_facts.day_master}</b>
            </p>
          )}
        </>
      ) : (
        <p className={styles.empty}>{t("fusion.teaserEmpty")}</p>
      )}
    </Card>
  );
}

export function WestCard({ report: { western_facts } }: { report: FusionReport }) {
  const { t, language } = useTranslation();
  const planets = bigThree(western_facts);
  return (
    <Card>
      <h2 className={styles.side}>{t("fusion.westCardTitle")}</h2>
      {planets.length > 0 ? (
        planets.map(({ name, sign }) => (
          <p key={name} className={styles.fact}>
            <span>{planetName(name, language) || chartEmptyMark}</span>
            <b>{sign}</b>
          </p>
        ))
      ) : (
        <p className={styles.empty}>{t("fusion.teaserEmpty")}</p>
      )}
      {western_facts?.ascendant_available === false && (
        <p className={styles.empty}>{t("fusion.ascendantUnavailable")}</p>
      )}
    </Card>
  );
}
