/*
 * Loads the fate book of a page and has a new one written on demand, asking the user first where
 * that would replace one. An order's answer is used at most for its message: the book shown comes
 * from readBook, which is why both ways of writing end with written.load(). Each wait may outlast
 * the page, so `write` looks whether it is closed before it shows anything more.
 */
import { useEffect } from "react";
import { useTranslation } from "#/locales";
import { confirm, toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { apiClient } from "./api/client";
import { fateBookApi } from "./api/fateBook";
import { orUnwritten } from "./api/orNothing";
import { maybePromptRateOnce } from "./storeRating";
import { toastFailure } from "./toastFailure";
import { useLoaded } from "./useLoaded";
import { useSend } from "./useSend";

/** Without a book it is still to be written. */
const readBook = async () => ({ book: (await orUnwritten(fateBookApi.getFateBook())) ?? undefined });

/** The five cards about a birth chart. `during` may show something while they are written. */
export function useFateBook(title: string, during?: <Answer>(work: Promise<Answer>) => Promise<Answer>) {
  const { t } = useTranslation();
  const page = usePage();
  const written = useLoaded(readBook, {
    once: true,
    onFailure: (error) => toastFailure(error, t("fateBook.loadFailed")),
  });
  const [send, isWriting] = useSend();
  useEffect(() => page.setTitle(title), [page, title]);

  const order = (force: boolean) => fateBookApi.generateFateBook(force, apiClient.getLang());
  const told = { failed: t("fateBook.generateFailed") };
  const wait = t("fateBook.generating");

  const mayReplace = () =>
    confirm({
      title: t("fateBook.regenerateTitle"),
      content: t("fateBook.regenerateWarning"),
      confirmText: t("fateBook.regenerateConfirm"),
      cancelText: t("fateBook.thinkAgain"),
      confirmColor: "#C0392B",
    });

  async function write(force = false) {
    // A first book replaces nothing, so only a forced order needs the user's consent.
    if (force && !(await mayReplace())) return;
    // A caller that passes `during` shows the waiting in its own way, so no wait text is given
    // then.
    const sent = await send(() => (during ? during(order(force)) : order(force)), {
      ...told,
      wait: during ? undefined : wait,
    });
    if (!sent || page.isClosed()) return;
    const { message } = sent.answer;
    toast(message || t("fateBook.generateSuccess"), { icon: message ? "none" : "success" });
    await written.load();
    // Asked again because the page may have been closed during the reload.
    if (!page.isClosed()) await maybePromptRateOnce();
  }

  /** After a change of the birth date. */
  async function rewrite() {
    if (!(await mayReplace())) return;
    // The reload is part of the request here, so for `send` the work lasts until the book has been
    // asked for anew. A reload that fails doesn't make the request fail, as load() catches the
    // error and reports it through onFailure.
    const request = async () => {
      await order(true);
      await written.load();
    };
    await send(request, { ...told, wait, done: t("staleNotice.done") });
  }

  return { written, book: written.data?.book, isWriting, write, rewrite };
}
