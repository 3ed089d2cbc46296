import { log } from "./log";
import type { Stop } from "./timers";

/** What the shell puts into its web view before any script runs. */
interface Bridge {
  isNativePlatform?(): boolean;
  getPlatform?(): string;
  isPluginAvailable?(name: string): boolean;
  nativePromise?(plugin: string, method: string, options: object): Promise<unknown>;
}
const bridge = () => (globalThis as { Capacitor?: Bridge }).Capacitor;

export function isNativeShell() {
  try {
    return bridge()?.isNativePlatform?.() === true;
  } catch {
    return false;
  }
}

export function nativePlatform(): "android" | "ios" {
  try {
    return bridge()?.getPlatform?.() === "ios" ? "ios" : "android";
  } catch {
    return "android";
  }
}

export function hasPlugin(name: "App" | "Filesystem" | "Media" | "Share" | "InAppReview") {
  try {
    return isNativeShell() && bridge()?.isPluginAvailable?.(name) === true;
  } catch {
    return false;
  }
}

// The calls below are for the shell only, so their code never reaches a browser.
const appPlugin = () => import("@capacitor/app");

/** Listening begins a moment later, and can be stopped before that too. */
function listen(start: () => Promise<{ remove(): Promise<void> }>): Stop {
  const handle = start();
  handle.catch((error) => log.warn("[shell]", error));
  return () => void handle.then((listener) => listener.remove()).catch(() => {});
}

export const onBackButton = (fn: (canGoBack: boolean) => void) =>
  listen(async () => (await appPlugin()).App.addListener("backButton", (press) => fn(press.canGoBack)));

export const onNativeState = (fn: (active: boolean) => void) =>
  listen(async () =>
    (await appPlugin()).App.addListener("appStateChange", (state) => fn(state.isActive === true)),
  );

export const exitApp = async () => (await appPlugin()).App.exitApp();
export const nativeAppVersion = async () => (await (await appPlugin()).App.getInfo()).version;

/** The phone's clock and battery stand on the page itself: light on dark paper, dark on light. */
export async function fitSystemBars(paper: { dark: boolean }) {
  await bridge()?.nativePromise?.("SystemBars", "setStyle", { style: paper.dark ? "DARK" : "LIGHT" });
}

/** Writes into the cache folder and gives the address of the file. */
export async function writeCacheFile(name: string, base64: string) {
  const { Directory, Filesystem } = await import("@capacitor/filesystem");
  const file = await Filesystem.writeFile({
    path: name,
    data: base64,
    directory: Directory.Cache,
    recursive: true,
  });
  return file.uri ?? "";
}

export async function saveToPhotos(path: string) {
  const { Media } = await import("@capacitor-community/media");
  if (nativePlatform() === "ios") return void (await Media.savePhoto({ path }));
  // Android saves into an album only, so the app has one of its own.
  const name = "Lumivar";
  const find = async () => (await Media.getAlbums()).albums.find((album) => album.name === name)?.identifier;
  let albumIdentifier = await find();
  if (!albumIdentifier) {
    await Media.createAlbum({ name });
    albumIdentifier = await find();
  }
  await Media.savePhoto({ path, albumIdentifier });
}

export async function shareFile(title: string, path: string) {
  const { Share } = await import("@capacitor/share");
  await Share.share({ title, files: [path] });
}

export async function requestReview() {
  const { InAppReview } = await import("@capacitor-community/in-app-review");
  await InAppReview.requestReview();
}

interface UpdateBridge {
  getCurrentVersion?(): unknown;
  getActiveVersion?(): unknown;
  getPendingVersion?(): unknown;
  restartApp?(): unknown;
}

/** The shell's own object for updates of the pages; each call of it may be missing or throw. */
export const updateBridge = (): UpdateBridge | null =>
  (isNativeShell() && (globalThis as { RezedazOzi?: UpdateBridge }).RezedazOzi) || null;
