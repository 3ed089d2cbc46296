/*
 * Leads each press through the history, the stack, out of the app or home, in that order.
 */
import { now } from "#/platform/device";
import { exitApp, isNativeShell, onBackButton } from "#/platform/native";
import { back, currentRoute, depth, historyBack, switchTab } from "#/platform/navigation";
import { isTab } from "#/platform/routes";

const quickPressMs = 800;

/** The system's own back button, which only the shell on Android reports. */
export function installBackButton() {
  if (!isNativeShell()) return;
  let last = Number.NEGATIVE_INFINITY;
  onBackButton((canGoBack) => {
    const quick = now() - last < quickPressMs;
    // Set by quick presses too: of presses at 0, 500 and 1000 ms, the second and the third are
    // both quick.
    last = now();
    if (canGoBack && !quick) historyBack();
    else if (depth() > 1) back();
    else if (isTab(currentRoute())) exitApp().catch(() => {});
    else switchTab("pages/home/index").catch(() => {});
  });
}
