import { useRef, useState } from "react";
import type { AvatarValue } from "#/contract/common";
import { t } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { userApi } from "./api/user";
import { emitUserUpdated } from "./dayChange";

/**
 * A picked avatar lies over the stored one while it is being saved, so a failure takes back nothing else.
 * `keep` puts a saved one into the page's own record.
 */
export function useAvatarChange(keep: (avatar: AvatarValue) => void) {
  const [picked, setPicked] = useState<AvatarValue>();
  const page = usePage();
  const begin = useNewestOnly();
  const before = useRef(Promise.resolve());

  async function save(avatar: AvatarValue, isNewest: () => boolean) {
    if (!isNewest()) return;
    const isInView = () => isNewest() && !page.isClosed();
    try {
      await userApi.updateMe({ avatar });
      keep(avatar);
      emitUserUpdated();
      if (isInView()) toast(t("kin.avatarUpdated"), { icon: "success" });
    } catch {
      if (isInView()) toast(t("kin.avatarUpdateFailed"));
    }
    if (isNewest()) setPicked(undefined);
  }

  /** One after the other, so that the last one picked is the one that stays. */
  function pick(avatar: AvatarValue) {
    const isNewest = begin();
    setPicked(avatar);
    before.current = before.current.then(() => save(avatar, isNewest));
  }

  return [picked, pick] as const;
}
