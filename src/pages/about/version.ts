import { getOtaBridge } from "#/app/appUpdate";
import { appVersion, buildVersion } from "#/app/settings";
import type { TextKey } from "#/locales";
import { isNativeShell, nativeAppVersion } from "#/platform/native";

export interface Version {
  text: string;
  origin: TextKey;
}

const trimmed = (version: unknown) => (typeof version === "string" ? version.trim() : "");

async function search(): Promise<Version | undefined> {
  const built = trimmed(buildVersion);
  if (built) return { text: built, origin: "about.versionOriginBuild" };
  const bridge = getOtaBridge();
  const updated = trimmed((await bridge?.getCurrentVersion?.()) || (await bridge?.getActiveVersion?.()));
  if (updated) return { text: updated, origin: "about.versionOriginOta" };
  const native = isNativeShell() ? trimmed(await nativeAppVersion()) : "";
  return native ? { text: native, origin: "about.versionOriginNative" } : undefined;
}

/** The version that runs here, and who says so. */
export async function findVersion(): Promise<Version> {
  const found = await search().catch(() => undefined);
  return found ?? { text: appVersion, origin: "about.versionOriginFallback" };
}
