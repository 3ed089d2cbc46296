/*
 * Draws the user and the friend as two halves of a tally with their score between them. Both
 * halves go through Person, which is told its side and picks its name from a shared pair. Level
 * and badges travel apart from the person: the friend's come with the friend, the user's from a
 * separate summary that may be absent.
 */
import { birthDateText } from "#/app/signNames";
import { readable } from "#/app/theme/color";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { BadgePicture } from "#/components/BadgePicture";
import { RealmChip } from "#/components/RealmChip";
import { SignTags } from "#/components/SignTags";
import { Tally, TallyHalf, TallyName } from "#/components/Tally";
import type { FriendCompare } from "#/contract/friendship";
import type { GamificationSummary } from "#/contract/gamification";
import { limits } from "#/contract/limits";
import type { UserCard } from "#/contract/user";
import { useTranslation } from "#/locales";
import styles from "./Pair.module.css";
import { scoreColor } from "./rules";

interface PairProps {
  me: UserCard;
  friend: FriendCompare["friend"];
  score: number;
  /** Comes later, or not at all. */
  progress?: GamificationSummary;
}

/** Both halves of the tally, with the score on its seam. */
export function Pair({ me, friend, score, progress }: PairProps) {
  // An empty nickname also falls back to "我", which is why this is not a nullish check. The order
  // is fixed, the user first, and Person relies on it.
  const names = [me.nickname || "我", friend.nickname] as const;
  return (
    <div className={styles.pair}>
      <Tally className={styles.halves}>
        <Person half="own" person={me} names={names} progress={progress} />
        <Person half="other" person={friend} names={names} progress={friend} />
      </Tally>
      <p className={styles.score} lang="zh">
        <b style={{ color: readable(scoreColor(score), "#38323d", ["#f8f0df"]) }}>{score}</b>
        契合度
        <span>VS</span>
      </p>
    </div>
  );
}

interface PersonProps {
  half: "own" | "other";
  /**
   * Level and equipped are left out because the user's card does not have to supply them; they
   * come through progress.
   */
  person: Omit<FriendCompare["friend"], "level" | "equipped">;
  /** The user's first. */
  names: readonly [string, string];
  /**
   * Only level and equipped are required, so the friend can be passed here as well as a full
   * summary.
   */
  progress?: Pick<GamificationSummary, "level" | "equipped"> & Partial<GamificationSummary>;
}

function Person({ half, person, names, progress }: PersonProps) {
  const { t } = useTranslation();
  // Each half gets its own name first and the other's beside it. With names ["我", "Li"], the other
  // half reads name "Li" and beside "我".
  const [name, beside] = half === "own" ? names : [names[1], names[0]];
  // Without progress the whole chain gives undefined and the list is empty, so the badge row is
  // left out. Badges beyond the limit are cut from the end.
  const worn = progress?.equipped.slice(0, limits.wornBadges) ?? [];
  return (
    <TallyHalf half={half} className={styles.half}>
      <div className={styles.who}>
        <UserAvatar size={128} value={person.avatar} name={name} className={styles.avatar} />
        <TallyName beside={beside}>{name}</TallyName>
      </div>
      <div className={styles.facts}>
        {progress && <RealmChip level={progress.level} realm={progress.realm_code} />}
        {worn.length > 0 && (
          <p className={styles.worn}>
            {t("gamification.equippedLabel")}
            <span className={styles.badges}>
              {worn.map((code) => (
                <span key={code}>
                  <BadgePicture code={code} />
                </span>
              ))}
            </span>
          </p>
        )}
        <SignTags sun={person.zodiac} animal={person.chinese_zodiac} />
        <SignTags birthday={birthDateText(person)} />
      </div>
    </TallyHalf>
  );
}
