import { isFramed, onHostMessage, postToHost } from "#/platform/hostPage";
import { launch } from "#/platform/launch";
import { tabStore } from "#/platform/stores";
import { after } from "#/platform/timers";

/** The website that shows the app in a frame; without one there is no demo. */
const demoSiteOrigin: string = import.meta.env.VITE_DEMO_SITE_ORIGIN ?? "";
const longestSession = 3600 + 60;

const seconds = () => Math.floor(Date.now() / 1000);

export function clearDemoSession() {
  tabStore.remove("demo_access_token");
  tabStore.remove("demo_session_at");
}

export function isDemoMode() {
  if (!demoSiteOrigin || !tabStore.get("demo_access_token")) return false;
  const start = Number(tabStore.get("demo_session_at")) || 0;
  if (start === 0 || seconds() - start <= longestSession) return true;
  clearDemoSession();
  return false;
}

export const getDemoToken = () => (isDemoMode() && tabStore.get("demo_access_token")) || "";

function keepToken(message: unknown) {
  const { type, accessToken } = (message ?? {}) as { type?: unknown; accessToken?: unknown };
  if (type !== "lumivar:demo-token" || typeof accessToken !== "string" || !accessToken) return false;
  tabStore.set("demo_access_token", accessToken);
  tabStore.set("demo_session_at", String(seconds()));
  return true;
}

/** Asks the embedding website for a demo token; tells whether a demo session is active in the end. */
export function bootstrapDemoSession(): Promise<boolean> {
  if (!demoSiteOrigin) return Promise.resolve(false);
  if (isDemoMode()) return Promise.resolve(true);
  if (launch().query.demo !== "1" && !isFramed()) return Promise.resolve(false);
  return new Promise((done) => {
    const stopListening = onHostMessage(demoSiteOrigin, (message) => {
      if (keepToken(message)) done(true);
    });
    postToHost({ type: "lumivar:demo-ready" }, demoSiteOrigin);
    after(2500, () => done(isDemoMode()));
    after(3000, stopListening);
  });
}
