import type { AdSlot } from "#/contract/appService";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { track } from "./analytics";
import { adApi } from "./api/appService";

const freshMs = 60_000;
let last: { slots: AdSlot[]; at: number } | null = null;

/** The places where an ad may be shown; an old answer is better than none. */
export async function loadAdSlots(force = false): Promise<{ slots: AdSlot[] } | null> {
  if (!force && last && Date.now() - last.at < freshMs) return last;
  try {
    const { slots } = await adApi.getSlots();
    last = { slots: slots ?? [], at: Date.now() };
  } catch (error) {
    log.warn("[adReward] load slots failed", error);
  }
  return last;
}

export const trackAdRequest = (slot: string, ad_type: string, platform = "wechat") =>
  track("ad_request", { slot, slot_key: slot, platform, ad_type });

export type RewardedVideoResult =
  | { status: "unavailable" | "incomplete" }
  | { status: "rewarded"; rewardValue: number; remaining: number; pointsBalance?: number }
  | { status: "error"; message: string };

/** A web view has no player for rewarded videos, so this says that the place is still being set up. */
export async function watchRewardedVideo(): Promise<RewardedVideoResult> {
  toast(t("ad.slotNotConfigured"));
  return { status: "unavailable" };
}
