/*
 * Loads the chart together with the user, then two texts that build on it: the summary points and
 * the plain reading. Both of those carry a key joined from the pillars as their `of`. saveHour
 * sends the new hour, reloads the chart and then announces the change, in that order.
 */
import { useState } from "react";
import { baziChartApi, plainReadingApi } from "#/app/api/chart";
import { userApi } from "#/app/api/user";
import { emitUserUpdated } from "#/app/dayChange";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { t } from "#/locales";

export function useNatalChart() {
  const loaded = useLoaded(together({ chart: () => baziChartApi.get(0) }, { user: userApi.getMe }));
  const { chart } = loaded.data ?? {};
  const pillars = chart?.four_pillars;
  // Without pillars this is the empty string, and both later loads then resolve to undefined
  // without a request.
  const key = Object.values(pillars ?? {})
    .map(({ ganzhi }) => ganzhi)
    .join();

  // Its points are written with care, so they come after the chart.
  const polished = useLoaded(async () => (key ? (await baziChartApi.get(1)).summary : undefined), {
    of: key,
  });

  const [withoutHour, setWithoutHour] = useState(false);
  // True while there is birth data but no hour pillar and the reader has not agreed to go on
  // without one. It is part of the next load's `of` because that agreement changes no pillar, so
  // the key alone would stay the same.
  const needsHour = Boolean(chart?.has_birth) && !pillars?.hour && !withoutHour;
  const plain = useLoaded(async () => (key && !needsHour ? plainReadingApi.get() : undefined), {
    of: `${key} ${needsHour}`,
  });

  const [send, sendingHour] = useSend();
  // Resolves to false after a failed send, with no reload and no event. On success it waits for
  // the reload first, so neither the listeners nor the caller hear of the new hour before that has
  // ended.
  async function saveHour(birth_hour: number) {
    const told = { done: t("zodiac.hourUpdated"), failed: t("zodiac.hourSaveFailed") };
    if (!(await send(() => userApi.updateMe({ birth_hour }), told))) return false;
    await loaded.load();
    emitUserUpdated();
    return true;
  }

  return {
    loaded,
    points: polished.data?.points ?? [],
    plain,
    needsHour,
    // Held in local state and not sent anywhere, so the question returns when the page is mounted
    // anew.
    readWithoutHour: () => setWithoutHour(true),
    saveHour,
    sendingHour,
  };
}

export type NatalChart = ReturnType<typeof useNatalChart>;
