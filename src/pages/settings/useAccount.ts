import { useState } from "react";
import { userApi } from "#/app/api/user";
import { hasUser } from "#/app/session/session";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { useOpened, usePage, useShown } from "#/platform/page";

export type Account = Partial<Pick<UserProfile, "email" | "email_verified" | "discoverable">>;

export interface AccountProps {
  account: Account;
  change(fields: Account): void;
}

/** What the backend knows of the user; each field is missing until it has answered. */
export function useAccount() {
  // The link in the mail leads here and says whether it was still good.
  const { verified } = usePage<"pages/settings/index">().values;
  const [account, setAccount] = useState<Account>({ email_verified: verified === "1" });
  const change = (fields: Account) => setAccount((own) => ({ ...own, ...fields }));

  useOpened(() => {
    if (verified === "1") toast(t("settings.emailVerifyOk"), { icon: "success" });
    if (verified === "0") toast(t("settings.emailVerifyBad"));
  });

  useShown(async () => {
    if (!hasUser() || account.discoverable !== undefined) return;
    try {
      const { email, email_verified, discoverable } = await userApi.getMe();
      change({ email, email_verified, discoverable });
    } catch {
      // Asked again when the page next shows.
    }
  });

  return [account, change] as const;
}
