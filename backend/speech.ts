/*
 * Sends text and recordings to the speech server named in the settings and hands back sound or
 * words. Both directions go through one request helper, which ends in 423 when no address is set
 * and turns a refused, late or failed request into one 503 for the user, while the cause goes to
 * the log. A body that breaks off after a good status ends in the same 503, but without a log
 * entry.
 */
import { spokenVoices } from "#/contract/chat";
import { Failure, refuse } from "./failure";
import type { Log } from "./log";
import type { Settings } from "./settings";

const names: readonly string[] = spokenVoices;
/**
 * In milliseconds. The signal also covers the reading of the body, so a server that starts well
 * and then stalls still ends in the 503.
 */
const patience = 55_000;

export const isVoiceOn = ({ speech }: Settings) => speech.url !== "";

export function expectVoice({ settings }: { settings: Settings }) {
  if (isVoiceOn(settings)) return;
  // Pages end voice mode at this status without another word.
  throw new Failure(423, {
    zh: "这里没有开通语音，打字聊也一样",
    en: "Voice isn't set up here. Typing works just as well.",
  });
}
const noAnswer = () =>
  new Failure(503, {
    zh: "语音服务暂时不可用，请稍后重试",
    en: "The voice service isn't available right now. Please try again later.",
  });

type Place = { settings: Settings; log: Log };

async function send({ settings, log }: Place, path: string, body: FormData | object) {
  expectVoice({ settings });
  const { speech } = settings;
  // A form gets no Content-Type here: fetch must write it itself, with the boundary that separates
  // the parts.
  const isForm = body instanceof FormData;
  const answer = await fetch(speech.url + path, {
    method: "POST",
    headers: {
      ...(!isForm && { "Content-Type": "application/json" }),
      ...(speech.key && { Authorization: `Bearer ${speech.key}` }),
    },
    body: isForm ? body : JSON.stringify(body),
    signal: AbortSignal.timeout(patience),
  }).catch((error: Error) => error);
  if (answer instanceof Response && answer.ok) return answer;
  log(`The speech server failed: ${answer instanceof Response ? `status ${answer.status}` : answer.message}`);
  throw noAnswer();
}

/** What a broken connection says while the answer is read. */
const broken = () => {
  throw noAnswer();
};

/** The text read aloud, as MP3. */
export async function readAloud(place: Place, text: string, voice: string) {
  const { model, voices: own } = place.settings.speech;
  // An unknown voice gives -1 and so becomes the first. With one configured voice, the app's third
  // finds own[2] empty and takes own[0]; with none configured, the app's own name is sent.
  const known = Math.max(0, names.indexOf(voice));
  const answer = await send(place, "/audio/speech", {
    ...(model && { model }),
    input: text,
    voice: own[known] ?? own[0] ?? names[known],
    response_format: "mp3",
  });
  return new Uint8Array(await answer.arrayBuffer().catch(broken));
}

/** Phones name every recording alike: only its first bytes tell what it is. */
const kinds: readonly [type: string, name: string, isIt: (start: string) => boolean][] = [
  ["audio/webm", "speech.webm", (start) => start.startsWith("\x1a\x45\xdf\xa3")],
  ["audio/wav", "speech.wav", (start) => start.startsWith("RIFF") && start.slice(8, 12) === "WAVE"],
  ["audio/mp4", "speech.m4a", (start) => start.slice(4, 8) === "ftyp"],
  ["audio/ogg", "speech.ogg", (start) => start.startsWith("OggS")],
  ["audio/mpeg", "speech.mp3", (start) => start.startsWith("ID3") || /^\xff[\xe2-\xfb]/.test(start)],
];

export async function writeDown(place: Place, recording: Uint8Array<ArrayBuffer>, lang?: unknown) {
  // Latin-1 makes one character of each byte, so positions in the text are positions in the
  // recording. Twelve bytes just reach the end of "WAVE".
  const start = Buffer.from(recording.subarray(0, 12)).toString("latin1");
  const kind = kinds.find(([, , isIt]) => isIt(start));
  if (!kind) refuse("这段录音无法识别，请重新说一次", "This recording can't be read. Please say it again.");
  const [type, name] = kind;
  const { listener } = place.settings.speech;
  const form = new FormData();
  form.set("file", new Blob([recording], { type }), name);
  if (listener) form.set("model", listener);
  if (lang === "zh" || lang === "en") form.set("language", lang);
  form.set("response_format", "json");
  const answer = await send(place, "/audio/transcriptions", form);
  const { text }: { text?: unknown } = await answer.json().catch(broken);
  return { text: typeof text === "string" ? text.trim() : "", engine: listener || "speech" };
}
