import { useRef, useState } from "react";
import { t } from "#/locales";
import { dayKey } from "#/lore/days";
import { events } from "#/platform/events";
import { toast } from "#/platform/feedback";
import { onAppActive, useOpened, usePage } from "#/platform/page";

const checkEveryMs = 60_000;

/** Reloads a page that shows "today" when the local date changes while the app stays open. */
export function useCrossDayRefresh(refresh: () => void, { toast: announce = true } = {}) {
  const latest = useRef(refresh);
  latest.current = refresh;
  const day = useRef(dayKey());
  const page = usePage();

  useOpened(() => {
    function check() {
      const today = dayKey();
      if (today === day.current) return;
      day.current = today;
      try {
        latest.current();
      } catch {
        // The page says itself what failed; the day has changed all the same.
      }
      if (announce) toast(t("home.crossDayToast"), { duration: 2500 });
    }
    let stopChecking = page.every(checkEveryMs, check);
    const stopListening = onAppActive((active) => {
      stopChecking();
      if (!active) return;
      check();
      stopChecking = page.every(checkEveryMs, check);
    });
    return () => {
      stopChecking();
      stopListening();
    };
  });
}

/** The local day, renewed at midnight: give it to `useLoaded` as what its data are about. */
export function useToday(options?: { toast?: boolean }) {
  const [today, setToday] = useState(() => dayKey());
  useCrossDayRefresh(() => setToday(dayKey()), options);
  return today;
}

export const emitUserUpdated = () => events.emit("user:updated");
