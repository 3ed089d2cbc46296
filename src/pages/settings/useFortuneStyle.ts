import { useState } from "react";
import { userApi } from "#/app/api/user";
import { isFortuneStyle, keepFortuneStyle, storedFortuneStyle } from "#/app/fortuneStyle";
import { toastFailure } from "#/app/toastFailure";
import type { FortuneStyle } from "#/contract/user";
import { t } from "#/locales";
import { useBusy, useNewestOnly } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";

export function useFortuneStyle() {
  const page = usePage();
  const begin = useNewestOnly();
  const [style, setStyle] = useState(storedFortuneStyle);
  const [, run] = useBusy();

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

  async function change(next: FortuneStyle) {
    if (next === style) return;
    begin();
    show(next);
    try {
      await userApi.updateFortuneStyle(next);
      if (!page.isClosed()) toast(t("settings.fortuneStyleUpdated"));
    } catch (error) {
      show(style);
      if (!page.isClosed()) toastFailure(error, t("settings.settingFailed"));
    }
  }

  return [style, (next: FortuneStyle) => void run(() => change(next))] as const;
}
