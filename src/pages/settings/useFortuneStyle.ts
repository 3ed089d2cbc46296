/*
 * Keeps the fortune style in step between state, device and backend. The stored style shows at
 * once, a valid answer from the backend replaces it after opening, and a change is shown through
 * the same show(). load and change share one begin, so an answer asked for earlier can't overwrite
 * a later choice.
 */
import { useState } from "react";
import { userApi } from "#/app/api/user";
import { isFortuneStyle, keepFortuneStyle, storedFortuneStyle } from "#/app/fortuneStyle";
import { useSend } from "#/app/useSend";
import type { FortuneStyle } from "#/contract/user";
import { t } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { useOpened, usePage } from "#/platform/page";

export function useFortuneStyle() {
  const page = usePage();
  const begin = useNewestOnly();
  const [style, setStyle] = useState(storedFortuneStyle);
  const [send] = useSend();

  function show(next: FortuneStyle) {
    setStyle(next);
    keepFortuneStyle(next);
  }

  async function load() {
    const isNewest = begin();
    try {
      const { fortune_style } = await userApi.getFortuneStyle();
      if (isNewest() && !page.isClosed() && isFortuneStyle(fortune_style)) show(fortune_style);
    } catch {
      // The stored one stays.
    }
  }
  useOpened(() => void load());

  function change(next: FortuneStyle) {
    if (next === style) return;
    void send(() => userApi.updateFortuneStyle(next), {
      done: t("settings.fortuneStyleUpdated"),
      failed: t("settings.settingFailed"),
      ahead() {
        // Outdates a load that is still under way. The function returned below restores the style
        // that was current when change was called.
        begin();
        show(next);
        return () => show(style);
      },
    });
  }

  return [style, change] as const;
}
