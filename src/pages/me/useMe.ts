import { useState } from "react";
import { apiOrigin } from "#/app/api/address";
import { orNothing } from "#/app/api/orNothing";
import { invitationApi, shareLogApi } from "#/app/api/people";
import { userApi } from "#/app/api/user";
import { isDemoMode } from "#/app/session/demo";
import { isSignedIn } from "#/app/session/session";
import { useAvatarChange } from "#/app/useAvatarChange";
import { copyWithToast } from "#/components/copying";
import type { UserCard } from "#/contract/user";
import { t } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { copy } from "#/platform/device";
import { events } from "#/platform/events";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { openOutside } from "#/platform/navigation";
import { useOpened, usePage, useShown } from "#/platform/page";

const hasUser = () => isSignedIn() || isDemoMode();

export function useMe() {
  const page = usePage();
  const begin = useNewestOnly();
  const [card, setCard] = useState<Partial<UserCard>>();
  const [invited, setInvited] = useState({ total_invited: 0, today_invited: 0, total_rewarded_points: 0 });
  const [shares, setShares] = useState(0);
  const [state, setState] = useState<"loading" | "ready" | "signedOut">("loading");
  const [pickedAvatar, pickAvatar] = useAvatarChange((avatar) => setCard((own) => own && { ...own, avatar }));

  async function load() {
    const isNewest = begin();
    if (!hasUser()) return setState("signedOut");
    setState("loading");
    const [newCard, newInvited, newShares] = await Promise.all([
      orNothing(userApi.getMyCard()),
      orNothing(invitationApi.getStats()),
      orNothing(shareLogApi.getStats()),
    ]);
    if (!isNewest()) return;
    // What did not arrive keeps its last value.
    if (newCard) setCard(newCard);
    if (newInvited) setInvited(newInvited);
    if (newShares) setShares(newShares.total_shares);
    setState("ready");
  }
  useShown(load);
  // A change may be saved only after the page where it was made has closed.
  useOpened(() => events.on("user:updated", () => page.onTop() && load()));

  const code = card?.invite_code ?? "";

  async function invite() {
    try {
      await page.open("packageShare/pages/share/index", { type: "invite", invite_code: code || undefined });
    } catch (error) {
      log.error("[me]", error);
      if (code) await copyWithToast(code, t("me.inviteCopied"));
    }
  }

  /** The console signs its user in itself: no token ever stands in its address. */
  async function openAdminConsole() {
    if (!isSignedIn()) return;
    const address = `${apiOrigin()}/admin`;
    try {
      openOutside(address);
    } catch {
      await copy(address).then(
        () => toast(t("me.adminConsoleCopied")),
        () => toast(t("me.adminConsoleCopyFailed")),
      );
    }
  }

  return {
    state,
    card: card && { ...card, avatar: pickedAvatar ?? card.avatar ?? "" },
    counts: [
      { key: "me.inviteTotal", count: invited.total_invited },
      { key: "me.inviteToday", count: invited.today_invited },
      { key: "me.invitePoints", count: invited.total_rewarded_points },
      { key: "me.totalSharesLabel", count: shares },
    ] as const,
    load,
    pickAvatar,
    copyCode: () => void copyWithToast(code),
    invite,
    openAdminConsole,
  };
}
