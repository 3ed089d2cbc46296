import { noticeOwnWords } from "#/app/ownWords";
import { whenSessionEnds } from "#/app/session/session";
import { deviceStore } from "#/platform/stores";
import type { ShareData } from "./records";

/** Where the storage is full. */
let unsaved: ShareData | undefined;
whenSessionEnds(() => {
  unsaved = undefined;
});

/** The one record that the share page reads. */
export function setShareData(record: ShareData) {
  unsaved = deviceStore.set("share_card_data", { ...record }) ? undefined : record;
}

export function getShareData() {
  const record = unsaved ?? (deviceStore.get("share_card_data") as unknown as ShareData | undefined);
  noticeOwnWords(record);
  return record || null;
}
