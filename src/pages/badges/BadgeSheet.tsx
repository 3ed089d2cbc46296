/*
 * Shows the badge chosen on the wall in a bottom sheet, with a button that puts it on or takes it
 * off. The sheet keeps no state of its own: it is open as long as the wall has a chosen badge, and
 * closing it calls choose without an argument, which clears the choice. The button hands the badge
 * to toggle, and the outcome comes back through the same wall as a changed badge.
 */
import { rarityColors, rarityLabelKeys } from "#/app/rewards/badges";
import { useReadable } from "#/app/theme/useReadable";
import { BadgePicture } from "#/components/BadgePicture";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import type { Badge } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import styles from "./BadgeSheet.module.css";
import type { BadgeWall } from "./useBadgeWall";

/** One badge from close by, to be put on or taken off. */
export function BadgeSheet({ wall: { chosen, choose, toggle, sending } }: { wall: BadgeWall }) {
  const { codeText } = useTranslation();
  return (
    <BottomSheet
      open={!!chosen}
      onClose={() => choose()}
      title={chosen ? codeText("gamification.badges", `${chosen.code}.name`) : ""}
    >
      {chosen && <About badge={chosen} sending={sending} onToggle={() => toggle(chosen)} />}
    </BottomSheet>
  );
}

interface AboutProps {
  badge: Badge;
  /**
   * True while a change is on its way; it is handed to the button as its busy state.
   */
  sending: boolean;
  onToggle(): void;
}

/**
 * Mounted with a badge at hand, so the colour hook below has a rarity to work with. The date is
 * the first ten characters of the time, so "2026-03-01T08:00:00+08:00" shows as 2026-03-01: the
 * day as written, not moved to the reader's time zone. A badge without earned_at gets no date
 * line.
 */
function About({ badge: { code, rarity, equipped, earned_at }, sending, onToggle }: AboutProps) {
  const { t, codeText } = useTranslation();
  return (
    <div className={styles.about}>
      <span className={styles.badge}>
        <BadgePicture code={code} />
      </span>
      <p className={styles.rarity} style={{ color: useReadable(rarityColors[rarity]) }}>
        {t(rarityLabelKeys[rarity])}
      </p>
      <p>{codeText("gamification.badges", `${code}.desc`)}</p>
      {earned_at && (
        <p className={styles.date}>{t("gamification.earnedAt", { date: earned_at.slice(0, 10) })}</p>
      )}
      <Button look={equipped ? "secondary" : "primary"} busy={sending} onClick={onToggle}>
        {t(equipped ? "gamification.unequip" : "gamification.equip")}
      </Button>
    </div>
  );
}
