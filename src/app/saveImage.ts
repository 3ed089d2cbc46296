import { base64Of, download } from "#/platform/download";
import { log } from "#/platform/log";
import { hasPlugin, isNativeShell, saveToPhotos, shareFile, writeCacheFile } from "#/platform/native";

export type SaveImageResult =
  | { ok: true; via: "media" | "share-sheet" | "download" }
  | { ok: false; reason: "no-plugin" | "unsupported" };

/** Keeps a picture where the phone keeps pictures. Rejects only when the file cannot be written. */
export async function saveImage(image: string, name = "lumivar.png"): Promise<SaveImageResult> {
  const isHere = /^(data|blob):/.test(image);
  if (!isNativeShell()) {
    if (!isHere) return { ok: false, reason: "unsupported" };
    await download(name, image);
    return { ok: true, via: "download" };
  }
  const path = isHere ? await writeCacheFile(name, await base64Of(image)) : image;
  if (hasPlugin("Media")) {
    try {
      await saveToPhotos(path);
      return { ok: true, via: "media" };
    } catch (error) {
      log.warn("[save] the photo library refused, trying the share sheet", error);
    }
  }
  if (hasPlugin("Share")) {
    try {
      await shareFile("Lumivar", path);
      return { ok: true, via: "share-sheet" };
    } catch (error) {
      log.warn("[save] the share sheet failed too", error);
    }
  }
  return { ok: false, reason: "no-plugin" };
}
