import { deviceStore } from "#/platform/stores";
import type { ShareData } from "./records";

/** The one record that the share page reads. Throws when it cannot be kept: then there is no poster. */
export function setShareData(record: ShareData) {
  if (!deviceStore.set("share_card_data", { ...record })) throw new Error("No room for the poster's record");
}

export const getShareData = () =>
  (deviceStore.get("share_card_data") as unknown as ShareData | undefined) || null;
