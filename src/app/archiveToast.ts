import { t } from "#/locales";
import { toast } from "#/platform/feedback";

const quietMs = 30_000;
let last = Number.NEGATIVE_INFINITY;

/** Says that a reading is in the archive now, however many follow each other. */
export function showArchiveToast(now = Date.now()) {
  if (now - last < quietMs) return;
  last = now;
  toast(`${t("archive.toastArchived")} · ${t("archive.toastArchivedSub")}`, { duration: 1800 });
}
