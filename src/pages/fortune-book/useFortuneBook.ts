/*
 * Holds the state of the year book page: the chosen year, three loads for the book, the yearly
 * detail and the reader, and the orders that have a book written. Changing the year gives the
 * first two loads a new key, while the reader is loaded apart from it. An order's answer is not
 * used directly; the book is read again afterwards, so the page shows what the server holds.
 */
import { useEffect, useState } from "react";
import { track } from "#/app/analytics";
import { apiClient } from "#/app/api/client";
import { fateBookApi } from "#/app/api/fateBook";
import { fortuneApi } from "#/app/api/fortune";
import { orUnwritten } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { isYoungIn } from "#/app/readers";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { useTranslation } from "#/locales";
import { confirm } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";
import { yearOf } from "./rules";

/** Without a book it is still to be written. */
const readBook = async (year: number) => ({
  book: (await orUnwritten(fateBookApi.getFortuneBook(year))) ?? undefined,
});

export function useFortuneBook() {
  const { t, language } = useTranslation();
  const page = usePage<"pages/fortune-book/index">();
  // Read from the address once, on the first render; later changes go through turnTo.
  const [year, setYear] = useState(() => yearOf(page.values.year));
  useOpened(() => track("report_view", { report_type: "fortune" }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the title is in the language of the interface
  useEffect(() => page.setTitle(t("fortuneBook.pageTitle")), [page, language]);

  const written = useLoaded(() => readBook(year), {
    of: year,
    once: true,
    onFailure: (error) => toastFailure(error, t("fortuneBook.loadFailed")),
  });
  // No onFailure here: a failure shows in detail.state, which retry looks at.
  const detail = useLoaded(() => fortuneApi.getYearlyDetail(year), { of: year, once: true });
  // Until the reader is known, the birth year counts as 0 for isFirst, so no year the page opens
  // in is taken for the first.
  const user = useLoaded(userApi.getMe, { once: true });

  const [send, sending] = useSend();
  const told = {
    failed: t("fortuneBook.generateFailed"),
    failedFor: 5000,
    wait: t("fortuneBook.generateLoading"),
  };
  const order = (force: boolean) => fateBookApi.generateFortuneBook(year, force, apiClient.getLang());

  async function write() {
    // Reads the book again only if the order went through; after a failure the page stays as it
    // was.
    if (await send(() => order(false), { ...told, done: t("fortuneBook.generateSuccess") }))
      await written.load();
  }

  async function rewrite() {
    const yes = await confirm({
      title: t("fortuneBook.regenerateTitle"),
      content: t("fortuneBook.regenerateDesc", { year }),
      confirmText: t("fortuneBook.regenerateConfirm"),
      cancelText: t("fortuneBook.thinkAgain"),
      confirmColor: "#C0392B",
    });
    if (!yes) return;
    const request = async () => {
      await order(true);
      // Takes the stale mark off the held book at once, before the new text arrives. Without a
      // held book there is nothing to mark.
      written.change(({ book }) => ({ book: book && { ...book, stale: false } }));
      // Belongs to the request, so the sending is not over until the new book has been read.
      await written.load();
    };
    await send(request, { ...told, done: t("staleNotice.done") });
  }

  return {
    year,
    /** Nobody has a book of the time before their birth. */
    isFirst: year <= (user.data?.birth_year ?? 0),
    // Sets both: the state drives the loads, and the address keeps the year for the next opening.
    turnTo(next: number) {
      setYear(next);
      page.setValues({ year: next });
    },
    written,
    book: written.data?.book,
    detail,
    userId: user.data?.id,
    isYoung: isYoungIn(year, user.data?.birth_year),
    retry() {
      // Reloads just the parts that failed, so a part already on show is not fetched again.
      for (const part of [written, detail]) if (part.state === "failed") void part.load();
    },
    isWriting: sending,
    write,
    rewrite,
  };
}

export type YearBook = ReturnType<typeof useFortuneBook>;
