import { useEffect, useRef, useState } from "react";
import { isGenerationInFlight, isNotWritten } from "#/app/api/ApiError";
import { apiClient } from "#/app/api/client";
import { fusionReportApi } from "#/app/api/fusionReport";
import { useJobProgress, waitForSettle } from "#/app/reportJob";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import type { GenerationStatus } from "#/contract/collectorsEdition";
import type { Lang } from "#/contract/common";
import type { FusionReport } from "#/contract/fusionReport";
import { useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";

const failedFor = 5000;

/** Starts the writing and waits for its end; joins in where it runs already. */
async function written(lang?: Lang): Promise<GenerationStatus> {
  try {
    const started = await fusionReportApi.generateAsync(lang);
    return started.status === "ready" ? started : await waitForSettle();
  } catch (error) {
    if (isGenerationInFlight(error)) return waitForSettle();
    throw error;
  }
}

/** The reading in two systems, which is written when somebody first asks for it. */
export function useFusion() {
  const { t } = useTranslation();
  const page = usePage();
  const [hasFailed, setHasFailed] = useState(false);
  const [isWriting, runWriting] = useBusy();
  const [isRewriting, runRewriting] = useBusy();
  const [isTranslating, runTranslating] = useBusy();
  const progress = useJobProgress(isWriting);

  /** Without a report it is still to be written. */
  const loaded = useLoaded<{ report?: FusionReport }>(
    async () => {
      try {
        return { report: await fusionReportApi.get() };
      } catch (error) {
        if (isNotWritten(error)) return {};
        throw error;
      }
    },
    { once: true, onFailure: (error) => toastFailure(error, t("fusion.loadFailed")) },
  );
  const report = loaded.data?.report;

  const hasBegun = useRef(false);
  const isMissing = loaded.state === "ready" && !report;
  // biome-ignore lint/correctness/useExhaustiveDependencies: begins by itself once; afterwards people decide
  useEffect(() => {
    if (!isMissing || hasBegun.current) return;
    hasBegun.current = true;
    void write();
  }, [isMissing]);

  interface Told {
    done(report: FusionReport): [text: string, duration?: number];
    failed: string;
    onFailure?(): void;
  }
  async function job(lang: Lang | undefined, { done, failed, onFailure }: Told) {
    try {
      const { status, message } = await written(lang);
      if (page.isClosed()) return;
      if (status === "failed") {
        onFailure?.();
        toast((lang !== "en" && message) || failed, { duration: failedFor });
        return;
      }
      if (status === "generating") {
        toast(t("fusion.genTimeoutHint"), { duration: failedFor });
        return await loaded.load();
      }
      const report = await fusionReportApi.get();
      loaded.change(() => ({ report }));
      if (page.isClosed()) return;
      const [text, duration] = done(report);
      toast(text, { icon: duration ? "none" : "success", duration });
    } catch (error) {
      if (page.isClosed()) return;
      onFailure?.();
      toastFailure(error, failed, failedFor);
    }
  }

  function write() {
    setHasFailed(false);
    return runWriting(() =>
      job(undefined, {
        done: () => [t("fusion.unlockSuccess")],
        failed: t("fusion.unlockFailed"),
        onFailure: () => setHasFailed(true),
      }),
    );
  }

  async function rewrite() {
    if (isWriting) return;
    await runRewriting(() =>
      job(undefined, {
        done: ({ stale }) => (stale ? [t("staleNotice.pending"), 4000] : [t("staleNotice.done")]),
        failed: t("fusion.unlockFailed"),
      }),
    );
  }

  /** Into the language of the interface; it takes the place of the report in the other one. */
  async function translate() {
    if (isWriting || isRewriting) return;
    const lang = apiClient.getLang();
    const [done, failed] =
      lang === "en"
        ? (["fusion.generateEnSuccess", "fusion.generateEnFailed"] as const)
        : (["fusion.unlockSuccess", "fusion.unlockFailed"] as const);
    await runTranslating(() => job(lang, { done: () => [t(done)], failed: t(failed) }));
  }

  return {
    loaded,
    report,
    hasFailed,
    isWriting,
    progress,
    write,
    isRewriting,
    rewrite,
    isTranslating,
    translate,
  };
}
