import { tokens } from "#/app/session/tokens";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { loading, toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { usePage } from "#/platform/page";
import { setShareData } from "./handOff";
import { readShareOwner } from "./owner";
import type { ShareData, ShareOwner } from "./records";

type Make = (owner: ShareOwner) => ShareData | Promise<ShareData>;

/**
 * `share((owner) => ({ type: "energy", …, ...owner }))` opens the share page with that poster. Pages that
 * hold the user's profile already pass it as the second value.
 */
export function useSharePoster() {
  const page = usePage();
  const [busy, run] = useBusy();

  const share = (make: Make, known?: UserProfile | null) =>
    run(async () => {
      const done = loading(t("share.imageGenerating"));
      try {
        const session = tokens.session();
        const record = await make(await readShareOwner(known));
        // Kept now, the next user would find it.
        if (session !== tokens.session()) return;
        setShareData(record);
        await page.open("packageShare/pages/share/index");
      } catch (error) {
        log.warn("[share] the poster could not be handed over", error);
        toast(t("share.drawFailed"));
      } finally {
        done();
      }
    });

  return [share, busy] as const;
}
