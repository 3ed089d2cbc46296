import type { TokenPair } from "#/contract/auth";
import { deviceStore } from "#/platform/stores";

type Held = { access: string; refresh: string };
const none: Held = { access: "", refresh: "" };

const stored = (): Held => ({
  access: deviceStore.get("token") || "",
  refresh: deviceStore.get("refresh_token") || "",
});

/** Whatever answered in the backend's place has no tokens to give. */
export function checkPair({ access_token, refresh_token }: TokenPair) {
  if (!access_token || !refresh_token) throw new Error("There are no tokens in this answer");
}

let held = stored();
let session = 0;

export const tokens = {
  access: () => held.access,
  refresh: () => held.refresh,
  /** Another number for each sign-in: answers that an earlier one waits for are no longer its own. */
  session: () => session,

  /** The pair of a new sign-in, or a renewed one. */
  keep(pair: TokenPair, { renewed = false } = {}) {
    if (!renewed) session++;
    held = { access: pair.access_token, refresh: pair.refresh_token };
    // Both or none: what cannot be kept holds until the app is closed.
    if (deviceStore.set("refresh_token", held.refresh)) deviceStore.set("token", held.access);
  },

  /** In this window alone. */
  letGo() {
    session++;
    held = none;
  },

  drop() {
    tokens.letGo();
    deviceStore.remove("token");
    deviceStore.remove("refresh_token");
  },

  /** Takes the pair that another open window has renewed; true when there was one. */
  takeNewer() {
    const newest = stored();
    if (!newest.access || newest.access === held.access) return false;
    held = newest;
    return true;
  },

  /** Another window of the app has signed out, or signs in somebody else. */
  onDroppedElsewhere: (fn: () => void) =>
    deviceStore.onChangedElsewhere("token", (removed) => {
      if (removed && held.access) fn();
    }),
};
