/*
 * Shows the days in a row inside a ring of beads, with the records beside it. days is drawn
 * whether or not answer is there; missing totals count as 0. The ring turns gold from 7 days, and
 * the badge appears from 30.
 */
import { Seal } from "#/components/Seal";
import type { SignWall } from "#/contract/dailySign";
import { useTranslation } from "#/locales";
import styles from "./Streak.module.css";

/**
 * Also sets the spacing: 360 / 30 puts a bead every 12 degrees from the top, and a longer streak
 * adds none to the full ring.
 */
const mostBeads = 30;
const goldFrom = 7;
const keeperFrom = 30;

interface StreakProps {
  days: number;
  answer?: Pick<SignWall, "total" | "best_streak" | "months_recorded">;
}

/** The days in a row as a string of beads. */
export function Streak({ days, answer }: StreakProps) {
  const { t } = useTranslation();
  // Splitting at the number lets it stand in bold while each language keeps its word order: "5
  // days" gives "" and " days".
  const [before, after] = t("signWall.streakDays", { count: days }).split(`${days}`);
  const { total = 0, best_streak = 0, months_recorded = 0 } = answer ?? {};
  return (
    <section className={styles.streak}>
      <p className={styles.ring} data-gold={days >= goldFrom || undefined}>
        <svg viewBox="-105 -105 210 210" aria-hidden="true">
          <circle r="97" className={styles.track} />
          {Array.from({ length: Math.min(days, mostBeads) }, (_, bead) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the beads never change places
            <circle key={bead} r="8" cy="-97" transform={`rotate(${(360 / mostBeads) * bead})`} />
          ))}
        </svg>
        {before}
        <b>{days}</b> <span>{after?.trim()}</span>
      </p>
      <div className={styles.facts}>
        <h2>{t("signWall.streakLabel")}</h2>
        <p>{t("signWall.bestRecord", { count: best_streak })}</p>
        <p>
          {`${t("signWall.totalSigns", { count: total })} · ${t("signWall.monthsRecorded", { count: months_recorded })}`}
        </p>
        {days >= keeperFrom && <Seal>{t("signWall.keeperBadge")}</Seal>}
      </div>
    </section>
  );
}
