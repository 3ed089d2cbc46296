import { userApi } from "#/app/api/user";
import { type Loaded, useLoaded } from "#/app/useLoaded";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";

export interface AccountProps {
  /** Each field is missing until the backend has answered. */
  account: Partial<UserProfile>;
  change: Loaded<UserProfile>["change"];
}

export function useAccount() {
  // The link in the mail leads here and says whether it was still good.
  const { verified } = usePage<"pages/settings/index">().values;
  const loaded = useLoaded(userApi.getMe, { once: true });

  useOpened(() => {
    if (verified === "1") toast(t("settings.emailVerifyOk"), { icon: "success" });
    if (verified === "0") toast(t("settings.emailVerifyBad"));
  });

  const props: AccountProps = { account: loaded.data ?? {}, change: loaded.change };
  return { loaded, props };
}
