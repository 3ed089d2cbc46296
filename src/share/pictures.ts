import { loadImage } from "#/platform/canvas";
import { log } from "#/platform/log";
import { after } from "#/platform/timers";

/** A poster doesn't wait any longer for one of its pictures. */
const patienceMs = 8000;

/** The picture, or nothing when it doesn't come: the poster is drawn without it. */
export async function posterPicture(source: string | undefined): Promise<HTMLImageElement | undefined> {
  if (!source) return;
  let stop = () => {};
  try {
    const tooLate = new Promise<never>((_, fail) => {
      stop = after(patienceMs, () => fail(new Error("Too slow")));
    });
    return await Promise.race([loadImage(source), tooLate]);
  } catch (error) {
    log.warn("[share] a picture is left out", source.slice(0, 100), error);
  } finally {
    stop();
  }
}
