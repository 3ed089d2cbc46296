import { log } from "#/platform/log";
import { deviceStore } from "#/platform/stores";
import { apiClient } from "./api/client";
import { fateBookX2Api } from "./api/collectorsEdition";
import { fateBookApi } from "./api/fateBook";
import { isDemoMode } from "./session/demo";
import { isSignedIn, whenSessionEnds } from "./session/session";
import { tokens } from "./session/tokens";

type Kind = "x2" | "lite" | "annual";

/** Which books the page found missing. */
type Missing = Partial<Record<Kind, boolean>>;

const write: Record<Kind, () => Promise<unknown>> = {
  x2: () => fateBookX2Api.generateX2Teaser(apiClient.getLang()),
  lite: () => fateBookApi.generateFateBook(false, apiClient.getLang()),
  annual: () => fateBookApi.generateFortuneBook(new Date().getFullYear(), false, apiClient.getLang()),
};
const kinds = Object.keys(write) as Kind[];

const tried = new Set<Kind>();
whenSessionEnds(() => tried.clear());

function todayKey() {
  const now = new Date();
  return `${now.getFullYear()}-${now.getMonth() + 1}-${now.getDate()}`;
}

/**
 * Has missing books written in the background, each once a day at most, so that their owner finds them
 * waiting. Never fails; says which ones are ready now.
 */
export async function ensureFateBooks(missing: Missing) {
  const ready: Record<Kind, boolean> = { x2: false, lite: false, annual: false };
  const today = todayKey();
  const wanted = kinds.filter(
    (kind) =>
      missing[kind] === true &&
      !tried.has(kind) &&
      deviceStore.get(`fate_book_bootstrap_day_${kind}`) !== today,
  );
  if (!wanted.length || !isSignedIn() || isDemoMode()) return { triggered: false, ready };
  // Before the first request, so that another page does not start the same.
  for (const kind of wanted) {
    tried.add(kind);
    deviceStore.set(`fate_book_bootstrap_day_${kind}`, today);
  }
  const session = tokens.session();
  for (const kind of wanted) {
    // Somebody else has come, who finds out for themselves what is missing.
    if (session !== tokens.session()) break;
    try {
      await write[kind]();
      ready[kind] = true;
    } catch (error) {
      log.warn("[books]", kind, error);
      deviceStore.remove(`fate_book_bootstrap_day_${kind}`);
    }
  }
  return { triggered: true, ready };
}
