import type { TokenPair } from "#/contract/auth";
import { forgetUser } from "#/platform/stores";
import { isDemoMode } from "./demo";
import { checkPair, tokens } from "./tokens";

const ends = new Set<() => void>();

/** For what is kept in memory about the signed-in user: it must not reach the next one. */
export const whenSessionEnds = (forget: () => void) => void ends.add(forget);

export const isSignedIn = () => tokens.access() !== "";

/** Signed in, or a visitor with the demo account: whoever has something of their own to see. */
export const hasUser = () => isSignedIn() || isDemoMode();

const forgetMemory = () => {
  for (const forget of ends) forget();
};

function forgetEverything(expired: boolean) {
  forgetMemory();
  forgetUser({ expired });
}

/** The only end of a session: signing out, deleting the account, a renewal that was refused. */
export function endSession({ expired = false } = {}) {
  tokens.drop();
  forgetEverything(expired);
}

/** Cleans up first: a session that was cut off may have left something behind. */
export function beginSession(pair: TokenPair) {
  checkPair(pair);
  forgetEverything(false);
  tokens.keep(pair);
}

/** Another window has ended the session. What is stored may already be the next user's: leave it alone. */
export function leaveSession() {
  tokens.letGo();
  forgetMemory();
}
