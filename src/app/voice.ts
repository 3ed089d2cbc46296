/*
 * Holds the settings of voice input and spoken answers, and keeps the user's choices in
 * `plainStore`. The option tables decide what is valid in both directions: setters ignore a value
 * that is not in its table, and getters check the stored one again. A choice whose option has
 * since been removed therefore reads as the default instead of reaching the caller.
 */
import { spokenVoices } from "#/contract/chat";
import { plainStore } from "#/platform/stores";

/** Where the speech detector's model and runtime lie. */
export const vadAssetBasePath = "/vad/";
export const voiceSegmentMs = 4000;
export const voiceMaxUtteranceMs = 60_000;
export const voiceNoInputMs = 30_000;
export const voiceMaxErrors = 3;
export const speakSettleDelayMs = 800;
export const voiceTypewriterMs = 60;

/**
 * The first entry is also the default of `getTtsVoice`, so a new order can change the voice of
 * users who chose none.
 */
export const ttsVoices = [
  { voice: spokenVoices[0], nameKey: "aiChat.ttsVoiceNameYunxi", descKey: "aiChat.ttsVoiceDescYunxi" },
  {
    voice: spokenVoices[1],
    nameKey: "aiChat.ttsVoiceNameYunyang",
    descKey: "aiChat.ttsVoiceDescYunyang",
  },
  {
    voice: spokenVoices[2],
    nameKey: "aiChat.ttsVoiceNameYunjian",
    descKey: "aiChat.ttsVoiceDescYunjian",
  },
  {
    voice: spokenVoices[3],
    nameKey: "aiChat.ttsVoiceNameXiaoxiao",
    descKey: "aiChat.ttsVoiceDescXiaoxiao",
  },
  { voice: spokenVoices[4], nameKey: "aiChat.ttsVoiceNameXiaoyi", descKey: "aiChat.ttsVoiceDescXiaoyi" },
] as const;

/**
 * Keep 2500 among these: `getVadSilenceMs` falls back to that number, and a picker could not show
 * it as chosen otherwise.
 */
export const vadSilenceOptions = [
  { ms: 2000, labelKey: "profileDetail.vadSilenceFast" },
  { ms: 2500, labelKey: "profileDetail.vadSilenceStandard" },
  { ms: 3500, labelKey: "profileDetail.vadSilenceRelaxed" },
] as const;

const knownVoice = (voice: string) => ttsVoices.some((option) => option.voice === voice);
const knownSilence = (ms: number) => vadSilenceOptions.some((option) => option.ms === ms);

export function getTtsVoice(): string {
  const stored = plainStore.get("tts_voice") ?? "";
  return knownVoice(stored) ? stored : ttsVoices[0].voice;
}

export function setTtsVoice(voice: string) {
  if (knownVoice(voice)) plainStore.set("tts_voice", voice);
}

export function getVadSilenceMs() {
  // `Number` makes 0 of null and NaN of undefined or of words; neither is an option, so each ends
  // as 2500.
  const stored = Number(plainStore.get("vad_silence_ms"));
  return knownSilence(stored) ? stored : 2500;
}

export function setVadSilenceMs(ms: number) {
  if (knownSilence(ms)) plainStore.set("vad_silence_ms", String(ms));
}

/** How long the speech detector waits before it takes an utterance as ended. */
export const getVadRedemptionMs = getVadSilenceMs;

/**
 * Whatever is stored other than exactly "vad", or nothing at all, counts as "segmented".
 */
export const getVoiceVadMode = () => (plainStore.get("voice_vad_mode") === "vad" ? "vad" : "segmented");
