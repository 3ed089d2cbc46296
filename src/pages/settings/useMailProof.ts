/*
 * Requests the verification mail and reports how long to wait before the next. An address that is
 * already proved leads to onVerified, otherwise countDown starts and its seconds come out as
 * resendIn, which the caller has to heed.
 */
import { useState } from "react";
import { authApi } from "#/app/api/auth";
import { useSend } from "#/app/useSend";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";

/** Sends the mail whose link proves the address, at most once a minute. */
export function useMailProof(onVerified: () => void) {
  const page = usePage();
  const [resendIn, setResendIn] = useState(0);
  const [send] = useSend();

  function countDown(seconds: number) {
    setResendIn(seconds);
    // Each tick books the next: 60 is set at once, 59 a second later, and at 0 no further timer
    // follows.
    if (seconds) page.after(1000, () => countDown(seconds - 1));
  }

  async function askForMail() {
    const sent = await send(authApi.verifyEmailRequest, { failed: t("settings.settingFailed"), wait: "" });
    if (!sent || page.isClosed()) return;
    const { already_verified } = sent.answer;
    if (already_verified) onVerified();
    else countDown(60);
    toast(t(already_verified ? "settings.emailVerified" : "settings.emailVerifySent"));
  }

  return { resendIn, askForMail };
}
