/*
 * Loads the profile and writes changes back to it. useSave sends a group of fields and reports
 * them to its callback on success; useProfile's onSaved is made to be that callback: it patches
 * the loaded data, announces the update and loads again.
 */
import { gamificationApi } from "#/app/api/gamification";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { emitUserUpdated } from "#/app/dayChange";
import { useAvatarChange } from "#/app/useAvatarChange";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { UserProfile, UserUpdate } from "#/contract/user";
import { t } from "#/locales";
import { hourToZhi } from "#/lore/hours";

interface SaveTexts {
  done: string;
  failed?: string;
  duration?: number;
}

/** For one row or sheet: each saves its own group of fields, whatever the others are doing. */
export function useSave(onSaved: (update: UserUpdate) => void) {
  const [send, saving] = useSend();
  /** Tells whether it worked. */
  async function save(update: UserUpdate, texts: SaveTexts) {
    // `texts` is spread last, so a caller's own `failed` replaces this default.
    const told = { failed: t("profileDetail.hourSaveFailed"), ...texts };
    const sent = await send(() => userApi.updateMe(update), told);
    if (sent) onSaved(update);
    return sent !== undefined;
  }
  return [save, saving] as const;
}

export function useProfile() {
  const loaded = useLoaded(async (): Promise<Partial<UserProfile>> => {
    // The summary is optional: without it the points come from the user record.
    const [user, summary] = await Promise.all([userApi.getMe(), orNothing(gamificationApi.summary())]);
    return { ...user, points: summary?.points ?? user.points };
  });
  const [pickedAvatar, pickAvatar] = useAvatarChange((avatar) => loaded.change(() => ({ avatar })));

  function onSaved(update: UserUpdate) {
    // The patch shows at once, before the reload ends. A changed birth hour also needs its
    // birth_zhi, which the update itself doesn't carry.
    loaded.change(() =>
      "birth_hour" in update ? { ...update, birth_zhi: hourToZhi(update.birth_hour) ?? "" } : update,
    );
    emitUserUpdated();
    void loaded.load();
  }

  const user = loaded.data && { ...loaded.data, avatar: pickedAvatar ?? loaded.data.avatar ?? "" };
  return { loaded: { ...loaded, data: user }, onSaved, pickAvatar };
}
