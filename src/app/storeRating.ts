import { t } from "#/locales";
import { copy } from "#/platform/device";
import { confirm, toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { hasPlugin, isNativeShell, nativePlatform, requestReview } from "#/platform/native";
import { leaveTo } from "#/platform/navigation";
import { deviceStore } from "#/platform/stores";
import { appPackageId, storePages } from "./settings";

async function copyStoreLink() {
  const address = storePages[nativePlatform()];
  if (!address) return toast(t("me.rateNoStore"));
  try {
    await copy(address);
    toast(t("me.rateLinkCopied"), { duration: 2500 });
  } catch {
    toast(t("common.copyFailed"));
  }
}

/** The store's own dialog where there is one, else the app's page in the store, else its address. */
export async function openStoreRating() {
  if (!isNativeShell()) return copyStoreLink();
  if (hasPlugin("InAppReview")) {
    try {
      return await requestReview();
    } catch (error) {
      log.warn("[rating]", error);
    }
  }
  const platform = nativePlatform();
  const inStore = platform === "android" && appPackageId && `market://details?id=${appPackageId}`;
  const ways = [inStore || "", storePages[platform]];
  for (const address of ways.filter(Boolean)) {
    try {
      return leaveTo(address);
    } catch (error) {
      log.warn("[rating]", error);
    }
  }
  return copyStoreLink();
}

/** Asks once in the life of an installation, and only where the store that it names is. */
export async function maybePromptRateOnce() {
  if (!isNativeShell() || nativePlatform() !== "android" || !storePages.android) return;
  const asked = deviceStore.get("lumivar_rate_prompted_v1");
  // What cannot be remembered would be asked again and again.
  if (asked || !deviceStore.set("lumivar_rate_prompted_v1", true)) return;
  const yes = await confirm({
    title: t("me.ratePromptTitle"),
    content: t("me.ratePromptDesc"),
    confirmText: t("me.ratePromptConfirm"),
  });
  if (yes) await openStoreRating();
}
