import { useState } from "react";
import { authApi } from "#/app/api/auth";
import { toastFailure } from "#/app/toastFailure";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { loading, toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";

/** Sends the mail whose link proves the address, at most once a minute. */
export function useMailProof(onVerified: () => void) {
  const page = usePage();
  const [resendIn, setResendIn] = useState(0);
  const [, run] = useBusy();

  function countDown(seconds: number) {
    setResendIn(seconds);
    if (seconds) page.after(1000, () => countDown(seconds - 1));
  }

  async function ask() {
    const done = loading("", { mask: false });
    try {
      const { already_verified } = await authApi.verifyEmailRequest();
      if (page.isClosed()) return;
      if (already_verified) onVerified();
      else countDown(60);
      toast(t(already_verified ? "settings.emailVerified" : "settings.emailVerifySent"));
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, t("settings.settingFailed"));
    } finally {
      done();
    }
  }

  return { resendIn, askForMail: () => void run(ask) };
}
