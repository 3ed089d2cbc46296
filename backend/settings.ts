import { resolve } from "node:path";

export type Provider = {
  /** Our id at the provider; without it sign-in through it is refused. */
  clientId: string;
  issuer: string | RegExp;
  /** Address of the provider's public keys. */
  keys: string;
};

/** A server that speaks the usual protocol of chat completions; without an address there is none. */
type ModelServer = { url: string; name: string; key: string };

/** One that reads aloud and writes down what it hears. */
type SpeechServer = {
  url: string;
  key: string;
  /** Reads aloud. */
  model: string;
  /** Writes down. */
  listener: string;
  /** One for all, or one for each voice of the app; without any it takes the app's own names. */
  voices: string[];
};

export type Settings = {
  port: number;
  /** Where the server listens: this machine alone, or "0.0.0.0" for its whole network. */
  host: string;
  /** How the world calls this server, when it stands behind a proxy. */
  publicOrigin: string;
  /** ":memory:" keeps nothing. */
  dataFolder: string;
  /** Origins of native shells, whose pages don't come from this server. */
  appOrigins: string[];
  apple: Provider;
  google: Provider;
  /** How much work a password's hash takes: a power of two. */
  passwordCost: number;
  /** How long a report is written, in ms: readers are told that it takes a while. */
  reportPace: { least: number; most: number };
  model: ModelServer;
  /** How long a language model may take for one answer, in ms: pages wait for a minute. */
  modelTime: number;
  speech: SpeechServer;
  /** How long a chat pauses between two pieces of an answer, in ms. */
  chatPace: { least: number; most: number };
  /** Answers whoever asks for a phone's code with the code itself: for tests only. */
  showsPhoneCodes: boolean;
  /** Invented people, for whoever tries the app alone. */
  hasSamplePeople: boolean;
  /** Lets tests set the clock and break requests. */
  isTestControlled: boolean;
};

const list = (text: string | undefined) => (text ?? "").split(",").flatMap((item) => item.trim() || []);

/** What whoever starts the server can put right; its message says how. */
export class SetupError extends Error {}

function readPort(text: string) {
  const port = /^\d{1,5}$/.test(text) ? Number(text) : Number.NaN;
  if (port <= 65_535) return port;
  throw new SetupError(`PORT must be a number up to 65535, not "${text}".`);
}

function readOrigin(text: string) {
  if (!text) return "";
  if (URL.canParse(text) && /^https?:/.test(text)) return new URL(text).origin;
  throw new SetupError(`PUBLIC_URL must be an address like https://example.com, not "${text}".`);
}

/** The address that the protocol's own paths are added to. */
function readServer(name: string, text = "") {
  if (!text || (URL.canParse(text) && /^https?:/.test(text))) return text.replace(/\/+$/, "");
  throw new SetupError(`${name} must be an address like http://localhost:8080/v1, not "${text}".`);
}

export function readSettings(env: NodeJS.ProcessEnv): Settings {
  return {
    port: readPort(env.PORT || "4600"),
    host: env.HOST || "127.0.0.1",
    publicOrigin: readOrigin(env.PUBLIC_URL ?? ""),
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
    reportPace: { least: 2000, most: 6000 },
    model: {
      url: readServer("MODEL_URL", env.MODEL_URL),
      name: env.MODEL_NAME ?? "",
      key: env.MODEL_KEY ?? "",
    },
    modelTime: 50_000,
    speech: {
      url: readServer("SPEECH_URL", env.SPEECH_URL),
      key: env.SPEECH_KEY ?? "",
      model: env.SPEECH_MODEL ?? "",
      listener: env.SPEECH_LISTENER ?? "",
      voices: list(env.SPEECH_VOICE),
    },
    chatPace: { least: 40, most: 120 },
    showsPhoneCodes: env.SHOW_PHONE_CODES === "1",
    hasSamplePeople: env.SAMPLE_PEOPLE === "1",
    isTestControlled: env.TEST_CONTROL === "1",
  };
}
