/*
 * Looks for a newer version of the app's pages while the page is open and carries one offer from
 * being found to the restart. A check puts the offer into state, and begin either leaves it
 * downloading or restarts into it. While it downloads, a poll each minute moves the state on. Two
 * refs hold what must outlive a render: the time of the last tap and the offer now held.
 */
import { useEffect, useRef, useState } from "react";
import { type AppUpdateInfo, checkAppUpdate, pendingUpdate, restartAppForUpdate } from "#/app/appUpdate";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { onAppActive, useOpened, usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import { versionAtMost } from "./version";

const minute = 60_000;

/** The reader has started it once already: offered again only when it must be. */
const isPassed = ({ mandatory, latestVersion }: AppUpdateInfo) => {
  // With "1.2.0" stored, a latest version of "1.2" is passed and "1.3" is offered. A blank or
  // absent mark hides nothing.
  const passed = deviceStore.get("ota_dismissed_version")?.trim();
  return !mandatory && Boolean(passed && latestVersion && versionAtMost(latestVersion, passed));
};

/** Newer pages for the native shell: found now and then, begun with a tap. */
export function useAppUpdate() {
  const page = usePage();
  const [update, setUpdate] = useState<AppUpdateInfo | null>(null);
  const [state, setState] = useState<"idle" | "downloading" | "ready">("idle");
  const [busy, run] = useBusy();
  const begunAt = useRef(0);
  const shown = useRef(update);
  // The check below lives longer than one render, so it reads the current offer through this ref.
  shown.current = update;

  useOpened(() => {
    let checkedAt = 0;
    async function check() {
      if (Date.now() - checkedAt < 30 * minute) return;
      // Stamped before the request, so an overlapping call stops at the line above and a failed
      // check also waits its thirty minutes.
      checkedAt = Date.now();
      if (shown.current) return;
      const found = await checkAppUpdate();
      if (!page.isClosed()) setUpdate(found && isPassed(found) ? null : found);
    }
    void check();
    page.every(240 * minute, () => page.onTop() && void check());
    // Starts as true, so only a return from the background asks again.
    let wasActive = true;
    return onAppActive((active) => {
      if (active && !wasActive) void check();
      wasActive = active;
    });
  });

  useEffect(() => {
    // Polls only while downloading; a changed state ends the old timer through the effect's
    // cleanup.
    if (state !== "downloading") return;
    return page.every(minute, async () => {
      if (await pendingUpdate()) setState("ready");
      else if (!(await checkAppUpdate())) setState("idle");
    });
  }, [page, state]);

  const begin = () =>
    run(async () => {
      if (!update || state === "downloading") return;
      const version = update.latestVersion ?? update.pendingVersion;
      if (version) begunAt.current = Date.now();
      if (!update.pendingVersion && !(await pendingUpdate())) {
        setState("downloading");
        return toast(t("home.updateDownloading"));
      }
      // The mark is written before the restart, which may leave no time for it afterwards. The old
      // one is kept to be put back if the restart is refused.
      const passed = deviceStore.get("ota_dismissed_version");
      if (version) deviceStore.set("ota_dismissed_version", version);
      if (restartAppForUpdate()) return;
      // Nothing was installed, so it must be offered again.
      if (passed) deviceStore.set("ota_dismissed_version", passed);
      else deviceStore.remove("ota_dismissed_version");
      setUpdate(null);
      await page.open("pages/settings/index");
    });

  const isQuiet = Date.now() - begunAt.current < 10 * minute;
  return { update: isQuiet ? null : update, state, busy, begin };
}
