import { ownOrigin } from "#/platform/launch";
import { isNativeShell } from "#/platform/native";
import { loadScript } from "#/platform/script";
import { after } from "#/platform/timers";

export type Provider = "apple" | "google";

const env = import.meta.env;
const clientIds: Record<Provider, string> = {
  apple: env.VITE_APPLE_CLIENT_ID || "",
  google: env.VITE_GOOGLE_CLIENT_ID || "",
};

/** Those this installation is registered with. Their scripts work in a browser only. */
export const providers = (["apple", "google"] as const).filter(
  (provider) => clientIds[provider] && !isNativeShell(),
);

interface AppleId {
  auth: {
    init(options: { clientId: string; scope: string; redirectURI: string; usePopup: boolean }): void;
    signIn(): Promise<{ authorization: { id_token: string } }>;
  };
}

interface Google {
  accounts: {
    id: {
      initialize(options: { client_id: string; callback(answer: { credential: string }): void }): void;
      prompt(onMoment: (moment: { isSkippedMoment(): boolean; isNotDisplayed?(): boolean }) => void): void;
    };
  };
}

/** Asked for only at the tap: nobody else has anything to do with these two. */
const scripts = {
  apple: () =>
    loadScript<AppleId>(
      "https://appleid.cdn-apple.com/appleauth/static/jsapi/appleid/1/en_US/appleid.auth.js",
      "AppleID",
    ),
  google: () => loadScript<Google>("https://accounts.google.com/gsi/client", "google"),
};

const cancelled = ["popup_closed_by_user", "user_cancelled_authorize", "user_trigger_new_signin_flow"];

async function askApple() {
  const { auth } = await scripts.apple();
  auth.init({
    clientId: clientIds.apple,
    scope: "name email",
    redirectURI: `${ownOrigin()}/pages/login/index`,
    usePopup: true,
  });
  try {
    return (await auth.signIn()).authorization.id_token;
  } catch (failure) {
    if (cancelled.includes((failure as { error?: string } | null)?.error ?? "")) return null;
    throw failure;
  }
}

async function askGoogle() {
  const { id } = (await scripts.google()).accounts;
  return new Promise<string | null>((done, fail) => {
    id.initialize({ client_id: clientIds.google, callback: ({ credential }) => done(credential) });
    id.prompt((moment) => {
      if (moment.isSkippedMoment()) done(null);
      // Such as when nobody is signed in to Google in this browser.
      if (moment.isNotDisplayed?.()) fail(new Error("Google asks nothing here"));
    });
    // Some browsers close the question without a word.
    after(120_000, () => done(null));
  });
}

/** The token that proves who somebody is, null when they changed their mind. */
export const askProvider = (provider: Provider) => (provider === "apple" ? askApple() : askGoogle());
