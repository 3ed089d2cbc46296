import { Awards } from "#/components/Awards";
import { BadgePicture } from "#/components/BadgePicture";
import { streakBadges } from "#/contract/rewards";
import { useTranslation } from "#/locales";
import styles from "./Milestones.module.css";
import { progressText } from "./rules";
import type { Daily } from "./useDaily";
import type { Streak } from "./useStreak";

/** The badges that a streak earns, unfolded by a tap or by a new one. */
export function Milestones({ daily, streak }: { daily: Daily; streak: Streak }) {
  const { t, codeText } = useTranslation();
  const { badges, total } = daily;
  // Nothing is said about a streak that could not be asked for.
  const isKnown = badges || daily.user || !daily.signedIn;
  const progress = isKnown && progressText(badges, daily.streak, total);
  const { showsBadges: isOpen } = streak;
  return (
    <>
      <hr />
      <button type="button" className={styles.head} aria-expanded={isOpen} onClick={streak.toggleBadges}>
        <span className={styles.words}>
          <span className={styles.title}>{t("home.badgeMilestone")}</span>
          {!isOpen && <span className={styles.progress}>{progress || "\u00a0"}</span>}
        </span>
        <span className={styles.mark} aria-hidden="true">
          {isOpen ? "▴" : "▾"}
        </span>
      </button>
      {isOpen && (
        <div className={styles.body}>
          <Awards
            awards={streakBadges.map(({ code, goal }) => ({
              key: code,
              isEarned: badges?.unlocked?.some((badge) => badge.code === code) ?? false,
              picture: <BadgePicture code={code} />,
              name: codeText("gamification.badges", `${code}.name`),
              note: t("home.badgeCond", { days: goal }),
            }))}
          />
          <p className={styles.progress}>{progress}</p>
        </div>
      )}
    </>
  );
}
