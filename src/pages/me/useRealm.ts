import { gamificationApi } from "#/app/api/gamification";
import { useLoaded } from "#/app/useLoaded";
import { events } from "#/platform/events";
import { useOpened } from "#/platform/page";

/** The user's realm; a breakthrough shows here too while another page is open. */
export function useRealm() {
  const { data, load } = useLoaded(gamificationApi.summary);
  useOpened(() => events.on("gamification:updated", load));
  return data?.realm_code;
}
