/*
 * Gathers what the page about the user shows and does. Card, invitation counts and share counts
 * are loaded together, and an avatar picked here is laid over the card. Inviting and opening the
 * admin console each fall back to the clipboard when the first way fails.
 */
import { apiOrigin } from "#/app/api/address";
import { invitationApi, shareLogApi } from "#/app/api/people";
import { userApi } from "#/app/api/user";
import { isSignedIn } from "#/app/session/session";
import { together } from "#/app/together";
import { useAvatarChange } from "#/app/useAvatarChange";
import { useLoaded } from "#/app/useLoaded";
import { copyWithToast } from "#/components/copying";
import { t } from "#/locales";
import { copy } from "#/platform/device";
import { events } from "#/platform/events";
import { toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { openOutside } from "#/platform/navigation";
import { useOpened, usePage } from "#/platform/page";

export function useMe() {
  const page = usePage();
  const loaded = useLoaded(
    together({}, { card: userApi.getMyCard, invited: invitationApi.getStats, shared: shareLogApi.getStats }),
  );
  const { card, invited, shared } = loaded.data ?? {};
  // The callback writes the avatar into the loaded card, and leaves the card alone if none has
  // arrived.
  const [pickedAvatar, pickAvatar] = useAvatarChange((avatar) =>
    loaded.change(({ card }) => ({ card: card && { ...card, avatar } })),
  );
  // A change may be saved only after the page where it was made has closed.
  useOpened(() => events.on("user:updated", () => page.onTop() && loaded.load()));

  const code = card?.invite_code ?? "";

  async function invite() {
    try {
      await page.open("packageShare/pages/share/index", { type: "invite", invite_code: code || undefined });
    } catch (error) {
      // When the share page cannot be opened, the invite code is copied so that the user can still
      // pass it on. Without a code there is nothing to copy, and the failure is just logged.
      log.error("[me]", error);
      if (code) await copyWithToast(code, t("me.inviteCopied"));
    }
  }

  /** The console signs its user in itself: no token ever stands in its address. */
  async function openAdminConsole() {
    // Without a session the tap does nothing.
    if (!isSignedIn()) return;
    const address = `${apiOrigin()}/admin`;
    try {
      openOutside(address);
    } catch {
      // Both outcomes of copying are handled in one call, so a refused clipboard ends in a toast
      // and not in an unhandled rejection.
      await copy(address).then(
        () => toast(t("me.adminConsoleCopied")),
        () => toast(t("me.adminConsoleCopyFailed")),
      );
    }
  }

  // Settings and support are reached without it too.
  const isAsked = loaded.data !== undefined || loaded.state === "failed";
  // Data stays undefined until something has loaded or the load has failed. After a failure it is
  // a card with little more than an avatar, enough to draw the page. A picked avatar goes before
  // the saved one, and an empty string stands for neither.
  return {
    loaded: {
      ...loaded,
      data: isAsked ? { ...card, avatar: pickedAvatar ?? card?.avatar ?? "" } : undefined,
    },
    counts: [
      { key: "me.inviteTotal", count: invited?.total_invited },
      { key: "me.inviteToday", count: invited?.today_invited },
      { key: "me.invitePoints", count: invited?.total_rewarded_points },
      { key: "me.totalSharesLabel", count: shared?.total_shares },
    ] as const,
    pickAvatar,
    copyCode: () => void copyWithToast(code),
    invite,
    openAdminConsole,
  };
}
