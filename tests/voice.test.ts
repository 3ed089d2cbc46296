/*
 * Talks to the app through a browser whose microphone plays a sound file, while a local server
 * stands in for the speech and language models. The file and the model server must exist before
 * startApp, which receives the path and the addresses. phoneOf prepares a signed-in phone in one
 * of the two recording modes and reports open microphones and requests for the speech detector.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, test } from "vitest";
import { startModels } from "#/backend/testingModels";
import { wavOf } from "#/pages/ai-chat/voice/wav";
import { startApp } from "./app";
import { babble } from "./babble";
import { account, button, says } from "./steps";

const folder = mkdtempSync(join(tmpdir(), "lumivar-voice-"));
const fileOf = async (samples: Float32Array) => new Uint8Array(await wavOf(samples).arrayBuffer());
// Somebody who speaks for a moment, waits and speaks again: the browser begins anew at the end.
const spoken = new Float32Array(16_000 * 4.5);
spoken.set(babble(1.5));
writeFileSync(join(folder, "spoken.wav"), await fileOf(spoken));
const models = await startModels({ sound: await fileOf(babble(1)) });
models.say(["月亮好大。"]);
// Runs after the one of the app, which still asks them.
afterAll(() => {
  models.close();
  rmSync(folder, { recursive: true, force: true });
});
const app = await startApp({
  env: { SPEECH_URL: models.url, MODEL_URL: models.url },
  args: [
    "--use-fake-device-for-media-stream",
    "--use-fake-ui-for-media-stream",
    `--use-file-for-fake-audio-capture=${join(folder, "spoken.wav")}`,
  ],
});

/** A phone in the chat that counts its open microphones. */
async function phoneOf(email: string, mode: "segmented" | "vad") {
  const page = await app.phone({ permissions: ["microphone"] });
  const { access_token } = await account(page, email);
  await page.addInitScript(
    ([token, mode]) => {
      localStorage.setItem("token", JSON.stringify(token));
      localStorage.setItem("voice_vad_mode", mode);
      const tracks: MediaStreamTrack[] = [];
      const { mediaDevices } = navigator;
      // Bound, because getUserMedia has to be called on its own mediaDevices object. The wrapper
      // must be in place before the app first asks for the microphone, hence the init script.
      const open = mediaDevices.getUserMedia.bind(mediaDevices);
      mediaDevices.getUserMedia = async (wanted) => {
        const stream = await open(wanted);
        tracks.push(...stream.getTracks());
        return stream;
      };
      Object.assign(window, {
        // A stopped track turns from "live" to "ended", so only microphones still in use are
        // counted. It hangs on window because the test can reach it there by name.
        openMicrophones: () => tracks.filter((track) => track.readyState === "live").length,
      });
    },
    [access_token, mode] as const,
  );
  const detector: string[] = [];
  page.on("request", (request) => {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith("/vad/")) detector.push(pathname);
  });
  // Home is opened first so that going back from the chat has somewhere to lead.
  await page.goto("/pages/home/index");
  await page.goto("/pages/ai-chat/index?type=rerod");
  return { page, detector, microphones: () => page.evaluate("openMicrophones()") };
}

test.concurrent("a question is spoken, its answer heard, and the mascot listens again until one leaves", async ({
  expect,
}) => {
  const { page, detector, microphones } = await phoneOf("hands@example.com", "segmented");
  await button(page, "语音对话").click();
  await says(page, "聆听中");
  expect(await microphones()).toBe(1);
  await says(page, "vU说话中");
  await says(page, "聆听中");
  // Speech and model addresses lead to the same server with its one scripted sentence, which is
  // expected twice, for the question and for the answer.
  expect(await page.getByText("月亮好大。").count()).toBe(2);
  await page.goBack();
  // Letting go of the microphone may take a moment, so this asks until the count is 0.
  await expect.poll(microphones).toBe(0);
  expect(detector).toEqual([]);
});

test.concurrent("a speech detector comes with the app, for those who have chosen it", async ({ expect }) => {
  const { page, detector } = await phoneOf("detector@example.com", "vad");
  await button(page, "语音对话").click();
  await says(page, "月亮好大。");
  expect(models.asked.some(({ body }) => body.includes('filename="speech.wav"'))).toBe(true);
  expect(detector).toContain("/vad/silero_vad_legacy.onnx");
});

test.concurrent("where the app carries no speech detector, it records in segments", async ({ expect }) => {
  const { page, detector } = await phoneOf("segments@example.com", "vad");
  // The chat is already open, but this is still in time, as the detector is fetched only after the
  // button is pressed.
  await page.route("**/vad/**", (route) => route.fulfill({ status: 404 }));
  await button(page, "语音对话").click();
  await says(page, "月亮好大。");
  // The refused request is listed as well. After it nothing else under /vad/ may be asked for, the
  // model included.
  expect(detector).toEqual(["/vad/bundle.min.js"]);
});
