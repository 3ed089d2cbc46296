import type { Badge, GamificationSummary } from "#/contract/gamification";
import { realmBands } from "#/contract/rewards";
import { getCurrentLanguage, t } from "#/locales";
import { numeralIn } from "#/lore/numerals";

/** How far somebody has come: the step inside their realm, the bar, and the realm that follows. */
export function stepOf({ realm_code, level, xp_progress }: Partial<GamificationSummary>) {
  const realm = Number(realm_code?.slice(-2)) || 1;
  const stage = Math.max(1, (level ?? 1) - (realmBands[realm - 2]?.[1] ?? 0));
  const percent = Math.round(100 * Math.min(1, Math.max(0, xp_progress ?? 0)));
  return {
    stage: t("home.achvStage", { stage: numeralIn(stage, getCurrentLanguage()) }),
    /** A beginning can be seen too. */
    width: Math.max(4, percent),
    next: realmBands[realm]?.[0],
  };
}

const shownAtMost = 8;

/** Those worn first, then those whose next step is nearest; none while there are hardly any. */
export function badgesToShow(badges: Badge[] = []) {
  const rank = ({ equipped }: Badge) => (equipped ? 0 : 1);
  const left = ({ goal, progress }: Badge) =>
    goal === undefined || progress === undefined ? Number.MAX_SAFE_INTEGER : goal - progress;
  const earned = badges
    .filter((badge) => badge.earned)
    .sort((one, other) => rank(one) - rank(other) || left(one) - left(other));
  return earned.length > 2 ? earned.slice(0, shownAtMost) : [];
}
