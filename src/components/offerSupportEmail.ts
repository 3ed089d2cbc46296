import { supportEmail } from "#/app/settings";
import { t } from "#/locales";
import { confirm } from "#/platform/feedback";
import { copyWithToast } from "./copying";

/** Shows where to write to, ready to be copied. */
export async function offerSupportEmail(title: string, why: string) {
  const address = supportEmail();
  const yes = await confirm({
    title,
    content: `${why}\n${address}`,
    confirmText: t("me.supportCopy"),
    cancelText: t("common.cancel"),
  });
  if (yes) await copyWithToast(address);
}
