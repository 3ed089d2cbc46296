import { useState } from "react";
import { isGenerationInFlight } from "#/app/api/ApiError";
import { baziChartApi } from "#/app/api/chart";
import { apiClient } from "#/app/api/client";
import { fateBookApi } from "#/app/api/fateBook";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { useSharePoster } from "#/app/share/useSharePoster";
import { useLoaded } from "#/app/useLoaded";
import type { BaziChart } from "#/contract/chart";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import type { TabRoute } from "#/platform/routes";
import { bookPoster } from "./rules";

export function useReveal() {
  const page = usePage();
  const [bookBegun, setBookBegun] = useState(true);
  const [, runLeave] = useBusy();
  const [sharePoster, sharing] = useSharePoster();

  const { data, state } = useLoaded(async (shown?: { user?: UserProfile; chart?: BaziChart }) => {
    // Without a birth date once more, after it was filled in on the profile page.
    if (shown?.chart?.has_birth) return shown;
    // The book takes a while to write: by the time its owner asks for it, it is under way.
    fateBookApi
      .generateFateBook(false, apiClient.getLang())
      .then(() => setBookBegun(true))
      .catch((error) => setBookBegun(isGenerationInFlight(error)));
    const [user, chart] = await Promise.all([orNothing(userApi.getMe()), orNothing(baziChartApi.get(0))]);
    return { user: user ?? shown?.user, chart: chart ?? shown?.chart };
  });
  const { user, chart } = data ?? {};

  const leave = (tab: TabRoute) => void runLeave(() => page.open(tab));

  function share() {
    const poster = chart && bookPoster(chart);
    if (poster) void sharePoster(poster, user);
    else toast(t("reveal.shareSoon"));
  }

  const isWaiting = !data && state === "loading";
  return { user, chart, isWaiting, bookBegun, leave, share, sharing };
}
