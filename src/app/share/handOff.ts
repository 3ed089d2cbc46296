import { deviceStore } from "#/platform/stores";
import type { ShareData } from "./records";

/** The one record that the share page reads. Throws when it cannot be stored: then there is no poster. */
export const setShareData = (record: ShareData) => deviceStore.set("share_card_data", { ...record });

export function getShareData(): ShareData | null {
  try {
    return (deviceStore.get("share_card_data") as unknown as ShareData | undefined) || null;
  } catch {
    return null;
  }
}
