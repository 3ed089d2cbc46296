import { useState } from "react";
import { baziChartApi } from "#/app/api/chart";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import type { UserProfile } from "#/contract/user";
import { getCurrentLanguage } from "#/locales";
import { pickSplashQuote } from "#/lore/natal-quotes";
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
  const [isFirst, setFirst] = useState(false);
  const [user, setUser] = useState<UserProfile>();
  const [stem, setStem] = useState<string>();
  const [quote, setQuote] = useState("");
  const [remaining, setRemaining] = useState(splashTime);
  const [, run] = useBusy();

  const goHome = () => void run(() => page.open("pages/home/index"));

  async function load(signedInAt: number) {
    const [newUser, chart] = await Promise.all([orNothing(userApi.getMe()), orNothing(baziChartApi.get(0))]);
    if (page.isClosed()) return;
    setUser(newUser);
    if (chart?.has_birth) setStem(chart.day_master?.gan);
    setQuote(pickSplashQuote(newUser?.nickname ?? "", getCurrentLanguage(), signedInAt));
  }

  useOpened(() => {
    const signedInAt = readSignInTime();
    setFirst(isFirstVisit());
    void load(signedInAt);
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
