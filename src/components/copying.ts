import { t } from "#/locales";
import { copy } from "#/platform/device";
import { toast } from "#/platform/feedback";

/** "Copied" shows only once it is true. Call it straight from the tap. */
export async function copyWithToast(text: string, done = t("common.copied")) {
  try {
    await copy(text);
    toast(done, { icon: "success" });
    return true;
  } catch {
    toast(t("common.copyFailed"));
    return false;
  }
}
