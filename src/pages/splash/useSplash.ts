import { useState } from "react";
import { baziChartApi } from "#/app/api/chart";
import { userApi } from "#/app/api/user";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { pickSplashQuote } from "#/content/natalQuotes";
import { getCurrentLanguage } from "#/locales";
import { useBusy } from "#/platform/busy";
import { now } from "#/platform/device";
import { useOpened, usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";

export const splashTime = 5000;

function readSignInTime() {
  const time = Number(deviceStore.get("last_login_ts"));
  return time > 0 && Number.isFinite(time) ? time : Date.now();
}

/** True once on every device, whoever signs in. */
const isFirstVisit = () =>
  deviceStore.get("splash_seen") === undefined && deviceStore.set("splash_seen", true);

export function useSplash() {
  const page = usePage();
  const [signedInAt] = useState(readSignInTime);
  const [isFirst, setFirst] = useState(false);
  const [remaining, setRemaining] = useState(splashTime);
  const [, run] = useBusy();

  const goHome = () => void run(() => page.open("pages/home/index"));

  const ask = together({}, { user: userApi.getMe, chart: () => baziChartApi.get(0) });
  const { data: { user, chart } = {}, state } = useLoaded(ask, { once: true });
  const stem = chart?.has_birth ? chart.day_master?.gan : undefined;
  const quote =
    state === "loading" ? "" : pickSplashQuote(user?.nickname ?? "", getCurrentLanguage(), signedInAt);

  useOpened(() => {
    setFirst(isFirstVisit());
    const start = now();
    const stop = page.every(100, () => {
      // By the clock: late ticks don't make it longer.
      const left = Math.max(0, splashTime - (now() - start));
      setRemaining(left);
      if (left > 0) return;
      stop();
      goHome();
    });
  });

  return { isFirst, user, stem, quote, remaining, goHome };
}
