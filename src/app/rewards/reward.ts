import type { GamificationReward } from "#/contract/gamification";
import { codeText, t } from "#/locales";
import { events } from "#/platform/events";
import { toast } from "#/platform/feedback";
import { after } from "#/platform/timers";
import { levelToRealm } from "./realms";

const toastMs = 1600;

/** Celebrates what a check-in or repair has brought. The toasts follow each other, whatever page is open. */
export function handleGamificationReward(reward?: Partial<GamificationReward> | null, delay = 0) {
  const level = reward?.level_up;
  if (level?.realm_code) {
    if (levelToRealm(level.from) !== level.realm_code) events.emit("gamification:levelup", level);
    events.emit("gamification:updated");
  }
  for (const [i, code] of (reward?.new_badges ?? []).entries()) {
    after(delay + toastMs * i, () => {
      const name = codeText("gamification.badges", `${code}.name`);
      toast(t("gamification.badgeUnlocked", { name }), { duration: toastMs });
    });
  }
}
