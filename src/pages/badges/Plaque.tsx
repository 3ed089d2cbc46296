/*
 * Draws the head of the badge page: the realm with its progress, and below it the number of badges
 * beside three places for the worn ones. All of it is read from the wall, and nothing is loaded or
 * changed here. The realm is left out until the summary has arrived and names one, while the lower
 * part is drawn in any case, with a dash as long as the count is unknown.
 */
import { BadgePicture } from "#/components/BadgePicture";
import { Leaf } from "#/components/Leaf";
import { Progress } from "#/components/Progress";
import { RealmPicture } from "#/components/RealmPicture";
import type { GamificationSummary } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import styles from "./Plaque.module.css";
import type { BadgeWall } from "./useBadgeWall";

/** The realm, and below it the badges that are worn. */
export function Plaque({ wall: { summary, count, worn, hung } }: { wall: BadgeWall }) {
  const { t, codeText } = useTranslation();
  // The number stands in bold inside a translated sentence, so the sentence is asked for with "|"
  // in its place and cut there. "You have | badges" would give "You have " and " badges", each set
  // on its own side of the number. This works as long as a translation uses the number once.
  const [before, after] = t("gamification.badgeEarnedCount", { n: "|" }).split("|");
  return (
    <section>
      {summary.data?.realm_code && <Realm summary={summary.data} />}
      <div className={styles.below}>
        <div className={styles.count}>
          <p>
            {before}
            <b>{count ?? "—"}</b>
            {after}
          </p>
          <p>{t("gamification.title")}</p>
        </div>
        <ul className={styles.worn} aria-label={t("gamification.equippedLabel")}>
          {[0, 1, 2].map((cord) => {
            // With fewer than three badges worn the code is undefined here, and the place shows a
            // plus and takes its index as key. The fresh mark is set to undefined rather than
            // false, so that React leaves the attribute off.
            const code = worn[cord];
            return (
              <li key={code ?? cord} data-fresh={(code && code === hung) || undefined}>
                {code ? (
                  <span
                    className={styles.badge}
                    role="img"
                    aria-label={codeText("gamification.badges", `${code}.name`)}
                  >
                    <BadgePicture code={code} />
                  </span>
                ) : (
                  <span className={styles.free}>+</span>
                )}
              </li>
            );
          })}
        </ul>
      </div>
    </section>
  );
}

/**
 * The summary gives what is still to be earned, not the size of the level, so the goal is the sum
 * of both: 30 earned with 70 to go reads as 30 of 100. With nothing left to earn, the text for the
 * highest realm takes its place. The line about the next realm depends on its code alone.
 */
function Realm({ summary }: { summary: GamificationSummary }) {
  const { t, codeText } = useTranslation();
  const { realm_code, next_realm_code, level, xp_progress, xp_in_level, xp_to_next } = summary;
  return (
    <Leaf className={styles.plaque}>
      <span className={styles.picture}>
        <RealmPicture realm={realm_code} />
      </span>
      <div className={styles.words}>
        <p className={styles.note}>{t("gamification.realmLabel")}</p>
        <h2 className={styles.name}>
          {codeText("gamification.realms", realm_code)}
          <span>{t("gamification.level", { level })}</span>
        </h2>
        <Progress done={xp_progress} height={12} />
        <p className={styles.notes}>
          <span>
            {xp_to_next > 0
              ? t("gamification.xpProgress", { cur: xp_in_level, need: xp_in_level + xp_to_next })
              : t("gamification.realmMax")}
          </span>
          {next_realm_code && (
            <span>
              {t("gamification.nextRealm", { name: codeText("gamification.realms", next_realm_code) })}
            </span>
          )}
        </p>
      </div>
    </Leaf>
  );
}
