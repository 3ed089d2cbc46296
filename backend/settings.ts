import { resolve } from "node:path";

export type Provider = {
  /** Our id at the provider; without it sign-in through it is refused. */
  clientId: string;
  issuer: string | RegExp;
  /** Address of the provider's public keys. */
  keys: string;
};

export type Settings = {
  /** ":memory:" keeps nothing. */
  dataFolder: string;
  /** Origins of native shells, whose pages don't come from this server. */
  appOrigins: string[];
  apple: Provider;
  google: Provider;
  /** How much work a password's hash takes: a power of two. */
  passwordCost: number;
  /** Lets tests set the clock and break requests. */
  isTestControlled: boolean;
};

const list = (text: string | undefined) => (text ?? "").split(",").flatMap((item) => item.trim() || []);

export function readSettings(env: NodeJS.ProcessEnv): Settings {
  return {
    dataFolder: resolve(env.DATA_DIR || "data"),
    appOrigins: list(env.APP_ORIGINS),
    apple: {
      clientId: env.APPLE_CLIENT_ID ?? "",
      issuer: "https://appleid.apple.com",
      keys: env.APPLE_KEYS || "https://appleid.apple.com/auth/keys",
    },
    google: {
      clientId: env.GOOGLE_CLIENT_ID ?? "",
      issuer: /^(https:\/\/)?accounts\.google\.com$/,
      keys: env.GOOGLE_KEYS || "https://www.googleapis.com/oauth2/v3/certs",
    },
    passwordCost: 2 ** 15,
    isTestControlled: env.TEST_CONTROL === "1",
  };
}
