import { useState } from "react";
import { gamificationApi } from "#/app/api/gamification";
import { userApi } from "#/app/api/user";
import { cacheClear } from "#/app/cache";
import { emitUserUpdated } from "#/app/dayChange";
import { isSignedIn } from "#/app/session/session";
import { toastFailure } from "#/app/toastFailure";
import { useAvatarChange } from "#/app/useAvatarChange";
import type { UserProfile, UserUpdate } from "#/contract/user";
import { t } from "#/locales";
import { hourToZhi } from "#/lore/hours";
import { useNewestOnly } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage, useShown } from "#/platform/page";

interface SaveTexts {
  done: string;
  failed?: string;
  /** Of the toast that tells of success. */
  duration?: number;
}

/** Saves one group of fields and tells whether it worked. */
export type Save = (update: UserUpdate, texts: SaveTexts) => Promise<boolean>;

export function useProfile() {
  const page = usePage();
  const begin = useNewestOnly();
  const [user, setUser] = useState<Partial<UserProfile>>();
  const [points, setPoints] = useState<number>();
  const [state, setState] = useState<"loading" | "ready" | "failed" | "signedOut">("loading");
  const change = (fields: Partial<UserProfile>) => setUser((own) => own && { ...own, ...fields });
  const [pickedAvatar, pickAvatar] = useAvatarChange((avatar) => {
    change({ avatar });
    // An answer still on its way would bring back the old one.
    void load();
  });

  async function load() {
    const isNewest = begin();
    if (!isSignedIn()) return setState("signedOut");
    setState("loading");
    try {
      const found = await userApi.getMe();
      if (!isNewest()) return;
      setUser(found);
      setState("ready");
    } catch {
      if (isNewest()) setState("failed");
      return;
    }
    try {
      setPoints((await gamificationApi.summary()).points);
    } catch {
      // The user's own record holds them too.
    }
  }
  useShown(load);

  const save: Save = async (update, { done, failed = t("profileDetail.hourSaveFailed"), duration }) => {
    try {
      await userApi.updateMe(update);
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, failed);
      return false;
    }
    if (!("nickname" in update)) {
      // Built from the birth data as they were.
      cacheClear("cache:mirror");
      cacheClear("cache:daily");
    }
    change("birth_hour" in update ? { ...update, birth_zhi: hourToZhi(update.birth_hour) ?? "" } : update);
    emitUserUpdated();
    if (page.isClosed()) return true;
    toast(done, { icon: "success", duration });
    void load();
    return true;
  };

  return {
    state,
    user: user && { ...user, avatar: pickedAvatar ?? user.avatar ?? "" },
    points: points ?? user?.points ?? 0,
    load,
    save,
    pickAvatar,
  };
}
