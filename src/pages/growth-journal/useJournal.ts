import { useState } from "react";
import { growthJournalApi } from "#/app/api/people";
import { toastFailure } from "#/app/toastFailure";
import { usePagedList } from "#/app/usePagedList";
import { useSend } from "#/app/useSend";
import type { Care } from "#/contract/chat";
import type { GrowthJournalEntry } from "#/contract/people";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { useHidden, usePage } from "#/platform/page";

/** What is being written: a new entry as long as there is no `id`. */
interface Draft {
  id?: number;
  content: string;
  is_public: boolean;
}
type Tab = "mine" | "friends";
const blank: Draft = { content: "", is_public: false };

export function useJournal() {
  const entries = usePagedList(growthJournalApi.list, {
    onFailure: (error) => toastFailure(error, t("growthJournal.loadFailed")),
  });
  const { values } = usePage<"pages/growth-journal/index">();
  const [tab, setTab] = useState<Tab>(values.tab === "friends" ? "friends" : "mine");
  const [draft, setDraft] = useState<Draft>();
  const [fresh, setFresh] = useState<number>();
  const [care, setCare] = useState<Care>();
  const [send, saving] = useSend();
  // Its arrival is shown once, not at each return to the page.
  useHidden(() => setFresh(undefined));

  async function save() {
    if (!draft) return;
    const { id } = draft;
    const text = { content: draft.content.trim(), is_public: draft.is_public };
    if (!text.content) return toast(t("growthJournal.contentRequired"));
    const sent = await send(
      () => (id === undefined ? growthJournalApi.create(text) : growthJournalApi.update(id, text)),
      { done: t("growthJournal.saved"), failed: t("common.saveFailed") },
    );
    if (!sent) return;
    const { care_text, hotlines, ...answer } = sent.answer;
    if (care_text) setCare({ care_text, hotlines });
    setDraft(undefined);
    setTab("mine");
    if (id === undefined) setFresh(answer.id);
    // Without a list, because it failed to come, the entry comes with the next one.
    if (!entries.data) return entries.load();
    entries.change((rows) =>
      id === undefined
        ? [answer, ...rows.filter((row) => row.id !== answer.id)]
        : rows.map((row) => (row.id === id ? answer : row)),
    );
  }

  return {
    tab,
    setTab,
    entries,
    draft,
    saving,
    /** The id of an entry that has just been written. */
    fresh,
    save,
    /** For whoever has written something worrying. */
    care,
    closeCare: () => setCare(undefined),
    /** Words typed while the others are on their way would be lost: until then the draft stays as it is. */
    write(next: Draft | undefined = blank) {
      if (!saving) setDraft(next);
    },
    close() {
      if (!saving) setDraft(undefined);
    },
    forget(id: GrowthJournalEntry["id"]) {
      entries.change((rows) => rows.filter((row) => row.id !== id));
      setDraft((now) => (now?.id === id ? undefined : now));
    },
  };
}

export type Journal = ReturnType<typeof useJournal>;
