import { useState } from "react";
import { isDemoMode } from "#/app/session/demo";
import { isSignedIn } from "#/app/session/session";
import { BadgePicture } from "#/components/BadgePicture";
import { Button, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Progress } from "#/components/Progress";
import { Pictograph, splitMark } from "#/components/pictographs";
import { RealmPicture } from "#/components/RealmPicture";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import type { Badge, GamificationSummary } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import { relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./Path.module.css";
import { PathSheet } from "./PathSheet";
import { badgesToShow, stepOf } from "./path";
import { useCheckIn } from "./useCheckIn";
import type { Home } from "./useHome";

const signIn = () => relaunch("pages/login/index", { from: "guard" });

/** How far the reader has come, what they have earned, and today's check-in. */
export function Path({ home }: { home: Home }) {
  const { t } = useTranslation();
  const page = usePage();
  const [open, setOpen] = useState(false);
  const { summary, badges } = home.rewards.data ?? {};

  function openBadges() {
    setOpen(false);
    void (isSignedIn() ? page.open("pages/badges/index") : signIn());
  }

  return (
    <Card>
      <Realm summary={summary} low={home.rewards.state === "signedOut"} onAsk={() => setOpen(true)} />
      <hr />
      <SectionTitle
        side={
          <>
            <span className={styles.earned}>
              {t("home.badgeEarnedCount", { n: summary?.badge_stats?.earned ?? 0 })}
            </span>
            <TextButton leads onClick={openBadges}>
              {t("gamification.badgeWall")}
            </TextButton>
          </>
        }
      >
        {t("home.achvBadgeHead")}
      </SectionTitle>
      <Badges badges={badgesToShow(badges?.badges)} onOpen={openBadges} />
      {summary && <CheckInRow home={home} streak={summary.signin_streak ?? 0} />}
      <PathSheet open={open} onClose={() => setOpen(false)} onBadges={openBadges} />
    </Card>
  );
}

interface RealmProps {
  summary?: GamificationSummary;
  /** On two lines, for guests. */
  low: boolean;
  onAsk(): void;
}

function Realm({ summary, low, onAsk }: RealmProps) {
  const { t, codeText } = useTranslation();
  const step = summary && stepOf(summary);
  return (
    <div className={styles.realm}>
      {summary && (
        <span className={styles.plaque}>
          <RealmPicture realm={summary.realm_code} />
        </span>
      )}
      <div className={styles.words} data-low={low || undefined}>
        <p className={styles.title}>
          <span>
            <span className={styles.name}>
              {summary ? codeText("gamification.realms", summary.realm_code) : t("gamification.realmLabel")}
            </span>{" "}
            {step && <span className={styles.stage}>{step.stage}</span>}
          </span>
          {step?.next && (
            <span className={styles.next}>
              {t("home.achvNextRealm", { name: codeText("gamification.realms", step.next) })}
            </span>
          )}
        </p>
        <Progress done={(step?.width ?? 0) / 100} className={styles.bar} />
        <p className={styles.left}>
          {summary ? t("home.achvXpToNext", { n: summary.xp_to_next }) : "—"}
          <button
            type="button"
            className={`${styles.ask} reach`}
            aria-label={t("gamification.title")}
            onClick={onAsk}
          >
            ?
          </button>
        </p>
      </div>
    </div>
  );
}

function Badges({ badges, onOpen }: { badges: Badge[]; onOpen(): void }) {
  const { codeText } = useTranslation();
  if (!badges.length) return null;
  return (
    <div className={styles.badges}>
      {badges.map(({ code, equipped }) => (
        <button key={code} type="button" className={styles.badge} onClick={onOpen}>
          <span className={styles.medal} data-worn={equipped || undefined}>
            <BadgePicture code={code} />
          </span>
          {codeText("gamification.badges", `${code}.name`)}
        </button>
      ))}
    </div>
  );
}

function CheckInRow({ home, streak }: { home: Home; streak: number }) {
  const { t } = useTranslation();
  const page = usePage();
  const { done, busy, falls, checkIn } = useCheckIn({ today: home.today, streak, reload: home.rewards.load });
  const [mark, text] = splitMark(t(done ? "home.signinDone" : "home.signinTodo", { n: streak }));
  const more = !done && streak > 0 ? ` · ${t("home.signinStreakN", { n: streak })}` : "";
  return (
    <>
      <hr />
      <div className={styles.checkIn}>
        <p className={styles.state}>
          <Pictograph className={styles.mark}>{mark}</Pictograph>
          {text}
          {more}
        </p>
        {!isDemoMode() &&
          (done ? (
            <span className={styles.seal} data-falls={falls || undefined}>
              <Seal>{t("home.signinCapsuleDone")}</Seal>
            </span>
          ) : (
            <Button look="ritual" small busy={busy} onClick={checkIn}>
              {t("home.signinCapsuleDo")}
            </Button>
          ))}
        <TextButton leads className={styles.calendar} onClick={() => page.open("pages/sign-wall/index")}>
          {t("home.signinCalendar")}
        </TextButton>
      </div>
    </>
  );
}
