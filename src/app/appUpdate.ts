import { log } from "#/platform/log";
import { nativePlatform, updateBridge } from "#/platform/native";
import { call } from "./api/client";

export type AppUpdateInfo = {
  actionRequired: true;
  mandatory: boolean;
  pendingVersion: string | null;
  latestVersion: string | null;
};

/** Absent in a browser, and in a shell that cannot renew the pages by itself. */
export const getOtaBridge = updateBridge;

async function ask(question?: () => unknown) {
  try {
    const answer = await question?.();
    return typeof answer === "string" ? answer.trim() : "";
  } catch {
    return "";
  }
}

/** The version that is here already and begins with the next start, "" for none. */
export const pendingUpdate = () => ask(() => getOtaBridge()?.getPendingVersion?.());

/** null when nothing is offered, and when nobody could be asked. */
export async function checkAppUpdate(): Promise<AppUpdateInfo | null> {
  const bridge = getOtaBridge();
  if (!bridge) return null;
  const current =
    (await ask(() => bridge.getCurrentVersion?.())) || (await ask(() => bridge.getActiveVersion?.()));
  const pending = await pendingUpdate();
  try {
    const answer = await call("GET /app/update/check", {
      query: { platform: nativePlatform(), current, channel: "stable", pending },
      auth: false,
      timeout: 8000,
    });
    if (answer.action_required !== true) return null;
    const latestVersion = answer.latest_version || null;
    return {
      actionRequired: true,
      mandatory: answer.mandatory === true,
      pendingVersion: answer.pending_version || latestVersion,
      latestVersion,
    };
  } catch {
    return null;
  }
}

export function restartAppForUpdate() {
  const bridge = getOtaBridge();
  if (!bridge?.restartApp) return false;
  try {
    bridge.restartApp();
    return true;
  } catch (error) {
    log.warn("[update]", error);
    return false;
  }
}
