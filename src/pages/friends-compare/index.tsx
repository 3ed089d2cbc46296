/*
 * Loads the user's card and the comparison with one friend as a pair, and shows the sign-in
 * notice, the result, an error or the waiting tally by its state. The user's progress is loaded on
 * its own, so that it neither delays nor fails the comparison.
 */
import { useState } from "react";
import { ApiError } from "#/app/api/ApiError";
import { friendshipApi } from "#/app/api/friendship";
import { gamificationApi } from "#/app/api/gamification";
import { userApi } from "#/app/api/user";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { Column } from "#/components/Column";
import { ErrorState } from "#/components/ErrorState";
import { NavBar } from "#/components/NavBar";
import { SignedOut } from "#/components/SignedOut";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Comparison } from "./Comparison";
import { Waiting } from "./Waiting";

/** Two friends side by side. Its own words are Chinese in every language. */
export default function ComparePage() {
  const { t } = useTranslation();
  // A missing id or one that is no number gives NaN and an empty one gives 0; all are falsy, and
  // the checks below count on that.
  const id = Number(usePage<"pages/friends/compare">().values.id);
  const [reason, setReason] = useState("");
  const pair = useLoaded(
    together(
      {
        me: userApi.getMyCard,
        compared: async () => {
          // Thrown inside the loader, so a bad id ends in the same failed state as a refused
          // request. No retry is offered then, since it would fail again.
          if (!id) throw new ApiError("参数错误");
          return friendshipApi.compare(id);
        },
      },
      {},
    ),
    { once: true, onFailure: (error) => setReason(error instanceof ApiError ? error.message : "") },
  );
  const progress = useLoaded(gamificationApi.summary, { once: true });

  return (
    <>
      <NavBar title={t("navBar.titles.compare")} />
      {pair.state === "signedOut" ? (
        <SignedOut mark="👥" text={t("friends.loginRequired")} />
      ) : pair.data ? (
        <Comparison {...pair.data} progress={progress.data} />
      ) : pair.state === "failed" ? (
        <ErrorState icon="😵" title="加载失败" desc={reason} onRetry={id ? pair.load : undefined} />
      ) : (
        <Column>
          <Waiting />
        </Column>
      )}
    </>
  );
}
