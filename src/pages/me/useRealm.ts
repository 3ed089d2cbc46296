import { useState } from "react";
import { gamificationApi } from "#/app/api/gamification";
import type { RealmCode } from "#/contract/gamification";
import { events } from "#/platform/events";
import { useOpened, useShown } from "#/platform/page";

/** The user's realm; a breakthrough shows here too while another page is open. */
export function useRealm() {
  const [realm, setRealm] = useState<RealmCode>();

  async function load() {
    try {
      setRealm((await gamificationApi.summary()).realm_code);
    } catch {
      // The last known one stays.
    }
  }
  useShown(load);
  useOpened(() => events.on("gamification:updated", load));
  return realm;
}
