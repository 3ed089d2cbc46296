import type { Stop } from "./timers";

interface Bridge {
  isNativePlatform?(): boolean;
  getPlatform?(): string;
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

/** The services of the shell. None is there in a browser; where one is missing, its call rejects. */
export declare function onBackButton(fn: (canGoBack: boolean) => void): Stop;
export declare function exitApp(): Promise<void>;
export declare function appVersion(): Promise<string>;
/** Writes into the cache folder and gives the address of the file. */
export declare function writeCacheFile(name: string, base64: string): Promise<string>;
export declare function saveToPhotos(path: string): Promise<void>;
export declare function shareFile(title: string, path: string): Promise<void>;
export declare function requestReview(): Promise<void>;
