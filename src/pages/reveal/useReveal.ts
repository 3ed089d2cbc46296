import { useState } from "react";
import { isGenerationInFlight } from "#/app/api/ApiError";
import { baziChartApi } from "#/app/api/chart";
import { apiClient } from "#/app/api/client";
import { fateBookApi } from "#/app/api/fateBook";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { useSharePoster } from "#/app/share/useSharePoster";
import type { BaziChart } from "#/contract/chart";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage, useShown } from "#/platform/page";
import type { TabRoute } from "#/platform/routes";
import { bookPoster } from "./rules";

export function useReveal() {
  const page = usePage();
  const [user, setUser] = useState<UserProfile>();
  const [chart, setChart] = useState<BaziChart>();
  const [bookBegun, setBookBegun] = useState(true);
  const [, runLeave] = useBusy();
  const [sharePoster, sharing] = useSharePoster();

  // Again after the missing birth date was filled in on the profile page.
  useShown(async () => {
    if (chart?.has_birth) return;
    // The book takes a while to write: by the time its owner asks for it, it is under way.
    fateBookApi
      .generateFateBook(false, apiClient.getLang())
      .then(() => setBookBegun(true))
      .catch((error) => setBookBegun(isGenerationInFlight(error)));
    const [newUser, newChart] = await Promise.all([
      orNothing(userApi.getMe()),
      orNothing(baziChartApi.get(0)),
    ]);
    if (page.isClosed()) return;
    if (newUser) setUser(newUser);
    if (newChart) setChart(newChart);
  });

  const leave = (tab: TabRoute) => void runLeave(() => page.open(tab));

  function share() {
    const poster = chart && bookPoster(chart);
    if (poster) void sharePoster(poster, user);
    else toast(t("reveal.shareSoon"));
  }

  return { user, chart, bookBegun, leave, share, sharing };
}
