/*
 * Loads the long book, has a teaser written if there is none, and runs what can be asked for
 * afterwards. The loaded book in edition.data is the single source: actions either put a new book
 * into it or read it again through reveal. Longer jobs go through start, poll and conclude, and
 * share one busy flag with the following of a pending book. Since answers can come long after the
 * reader has left, the steps check page.isClosed() before they speak.
 */
import { useEffect, useRef, useState } from "react";
import { track } from "#/app/analytics";
import { isGenerationInFlight } from "#/app/api/ApiError";
import { apiClient } from "#/app/api/client";
import { fateBookX2Api } from "#/app/api/collectorsEdition";
import { orUnwritten } from "#/app/api/orNothing";
import { pollX2GenStatus, useJobProgress } from "#/app/reportJob";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { FateBookX2, GenerationStatus } from "#/contract/collectorsEdition";
import { useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { confirm, toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";
import { wait } from "#/platform/timers";
import { isChapterHealing, prewarmStage } from "./rules";

/** The first edition may be on its way already, begun when the app started. */
async function whenWritten(): Promise<FateBookX2> {
  // It waits before the first read, as the job was only just found running. The deadline is tested
  // after an empty read, so one last read can still fall slightly past the 180 seconds and be
  // accepted.
  for (const end = Date.now() + 180_000; ; ) {
    await wait(5000);
    const book = await orUnwritten(fateBookX2Api.getX2());
    if (book) return book;
    if (Date.now() > end) throw new Error("The book has not been written in time");
  }
}

/** The long book about a birth chart, and all that can be done to have it written. */
export function useEdition() {
  const { t } = useTranslation();
  const page = usePage();
  const failedFor = 5000;
  useOpened(() => track("report_view", { report_type: "fate" }));

  async function readOrBegin() {
    // A book that exists is returned without a message; the toast below is for a teaser that had
    // to be waited for.
    const written = await orUnwritten(fateBookX2Api.getX2());
    if (written) return written;
    const book = await fateBookX2Api.generateX2Teaser(apiClient.getLang()).catch((error) => {
      // Another request is already writing the teaser, so this one waits for its result. Other
      // errors go on to the loader.
      if (isGenerationInFlight(error)) return whenWritten();
      throw error;
    });
    if (!page.isClosed()) toast(t("fateBookX2.teaserDone"), { icon: "success" });
    return book;
  }
  const edition = useLoaded(readOrBegin, {
    onFailure: (error, kept) => !kept && toastFailure(error, t("fateBookX2.loadFailed")),
  });
  const prewarm = useLoaded(fateBookX2Api.prewarmStatus);
  const book = edition.data;

  const [isJobRunning, runJob] = useBusy();
  const progress = useJobProgress(isJobRunning, 100);
  const [sendTranslation, isTranslating] = useSend();
  const [sendRefresh, isRefreshing] = useSend();
  const [refreshedAt, setRefreshedAt] = useState<string>();

  /** It stands at the top, while what was tapped lies far down. */
  const showProgress = () => page.scrollTo(0, { duration: 300 });
  // Replaces the held book outright, whatever was there before.
  const show = (next: FateBookX2) => edition.change(() => next);

  /** Shows what has been written, and only then says so. */
  async function reveal(done: string) {
    try {
      // The order matters: if the read throws, no success has been claimed and the old book stays
      // on screen.
      show(await fateBookX2Api.getX2());
      if (!page.isClosed()) toast(done, { icon: "success" });
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, t("fateBookX2.loadFailed"));
    }
  }

  /** How a job went that was asked for. */
  async function conclude({ status }: GenerationStatus, done: string, failed: string) {
    if (page.isClosed()) return;
    // Polling can end with the job still running. The book is left as it is then, and the reader
    // is only told to wait longer.
    if (status === "generating") return toast(t("fateBookX2.stillWriting"), { duration: failedFor });
    if (status === "failed") return toast(failed, { duration: failedFor });
    await reveal(done);
  }

  // Something is being written that nobody here has asked for, or that an earlier visit did.
  const isFollowing = useRef(false);
  // Holds the book object itself, not a boolean, so a fresh load that is still pending runs the
  // effect again.
  const pending = book?.gen_status === "pending" ? book : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: looks anew whenever the book has come anew
  useEffect(() => {
    if (!pending || isFollowing.current) return;
    const follow = async () => {
      isFollowing.current = true;
      const { status } = await pollX2GenStatus(pending.id);
      // Lowered before the reload: a book that comes back pending must be able to start a new
      // round. A poll that ends in "generating" doesn't reload, which keeps this from going round
      // endlessly.
      isFollowing.current = false;
      // After a failure, too: the chapters that didn't come are no longer on their way.
      if (status !== "generating" && !page.isClosed()) await edition.load();
    };
    // A standard or full book with some chapters outstanding can be read meanwhile, so it is
    // followed silently. A pending teaser, for example, goes through runJob and shows progress.
    if (isChapterHealing(pending)) void follow();
    else void runJob(follow);
  }, [pending]);

  const writeFull = () =>
    runJob(async () => {
      if (!book) return;
      showProgress();
      const told = [t("fateBookX2.unlockSuccess"), t("fateBookX2.unlockFailed")] as const;
      try {
        // Completing keeps the language of the book, even when the interface has another one.
        const started = await fateBookX2Api.generateX2Lang(book.id, "full", book.lang);
        await conclude(started.status === "ready" ? started : await pollX2GenStatus(book.id), ...told);
      } catch (error) {
        // The same job is already running, perhaps from an earlier tap, so its outcome is awaited
        // as if it had been started here.
        if (isGenerationInFlight(error)) return conclude(await pollX2GenStatus(book.id), ...told);
        if (!page.isClosed()) toastFailure(error, told[1], failedFor);
      }
    });

  async function rewriteFull() {
    const yes = await confirm({
      title: t("fateBookX2.regenerateTitle"),
      content: t("fateBookX2.regenerateMsg"),
      confirmText: t("fateBookX2.regenerateConfirm"),
      cancelText: t("fateBookX2.thinkAgain"),
      confirmColor: "#C0392B",
    });
    // Asked before runJob, so that declining shows no progress.
    if (!yes) return;
    await runJob(async () => {
      showProgress();
      try {
        // This call answers with the finished book itself, so there is nothing to poll or read
        // again.
        const next = await fateBookX2Api.regenerateX2Full();
        if (page.isClosed()) return;
        show(next);
        toast(t("fateBookX2.regenerateSuccess"), { icon: "success" });
      } catch (error) {
        if (!page.isClosed()) toastFailure(error, t("fateBookX2.unlockFailed"), failedFor);
      }
    });
  }

  /** Into the language of the interface; it takes the place of the book in the other one. */
  async function translate() {
    if (!book || isJobRunning) return;
    // Read once, so that the messages and the request agree on the language.
    const lang = apiClient.getLang();
    const failed = t(lang === "en" ? "fateBookX2.generateEnFailed" : "fateBookX2.unlockFailed");
    const done = t(lang === "en" ? "fateBookX2.generateEnSuccess" : "fateBookX2.regenerateSuccess");
    await sendTranslation(
      async () => {
        // A teaser comes back whole from its own endpoint; higher tiers are started as a job and
        // may need polling.
        if (book.tier === "teaser") {
          show(await fateBookX2Api.generateX2Teaser(lang));
          if (!page.isClosed()) toast(done, { icon: "success" });
          return;
        }
        const started = await fateBookX2Api.generateX2Lang(book.id, book.tier, lang);
        await conclude(started.status === "ready" ? started : await pollX2GenStatus(book.id), done, failed);
      },
      { failed, failedFor },
    );
  }

  const refresh = () =>
    sendRefresh(
      async () => {
        if (!book) return;
        const { refreshed_at, sections_added = 0 } = await fateBookX2Api.refresh(book.id);
        // Without a time from the server the local clock stands in. The date is set before any
        // rereading, so it changes even if that fails.
        setRefreshedAt(refreshed_at ?? new Date().toISOString());
        // With 2 added sections the book is read again; with 0, or no count, it is unchanged and a
        // toast is enough.
        if (sections_added > 0) return reveal(t("fateBookX2.refreshedToLatest"));
        if (!page.isClosed()) toast(t("fateBookX2.alreadyLatest"), { icon: "success" });
      },
      { failed: t("fateBookX2.loadFailed") },
    );

  return {
    edition,
    book,
    stage: prewarmStage(prewarm.data),
    isJobRunning,
    progress,
    isTranslating,
    isRefreshing,
    refreshedAt,
    writeFull,
    rewriteFull,
    translate,
    refresh,
  };
}

export type Edition = ReturnType<typeof useEdition>;
