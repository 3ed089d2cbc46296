import { gamificationApi } from "#/app/api/gamification";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { cacheClear } from "#/app/cache";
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

/** Saves one group of fields and tells whether it worked. */
export type Save = (update: UserUpdate, texts: SaveTexts) => Promise<boolean>;

export function useProfile() {
  const loaded = useLoaded(async (): Promise<Partial<UserProfile>> => {
    const [user, summary] = await Promise.all([userApi.getMe(), orNothing(gamificationApi.summary())]);
    return { ...user, points: summary?.points ?? user.points };
  });
  const [pickedAvatar, pickAvatar] = useAvatarChange((avatar) => loaded.change(() => ({ avatar })));
  const [send] = useSend();

  const save: Save = async (update, texts) => {
    const told = { failed: t("profileDetail.hourSaveFailed"), ...texts };
    if (!(await send(() => userApi.updateMe(update), told))) return false;
    if (!("nickname" in update)) {
      // Built from the birth data as they were.
      cacheClear("cache:mirror");
      cacheClear("cache:daily");
    }
    loaded.change(() =>
      "birth_hour" in update ? { ...update, birth_zhi: hourToZhi(update.birth_hour) ?? "" } : update,
    );
    emitUserUpdated();
    void loaded.load();
    return true;
  };

  const user = loaded.data && { ...loaded.data, avatar: pickedAvatar ?? loaded.data.avatar ?? "" };
  return { loaded: { ...loaded, data: user }, save, pickAvatar };
}
