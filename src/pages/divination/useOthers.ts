/*
 * Keeps the sticks drawn for somebody else today together with the form that asks for one. The
 * list is loaded for the current day and language, while the draft starts from what the device has
 * stored. `draw` turns the draft into a recipient, asks for consent, sends the request and puts
 * the answer at the head of the loaded list. The form closes and the draft is stored only after a
 * record has come back, so a failed try leaves the form as it was.
 */
import { useState } from "react";
import { divinationApi } from "#/app/api/divination";
import { orNothing } from "#/app/api/orNothing";
import { useToday } from "#/app/dayChange";
import { noticeOwnWords } from "#/app/ownWords";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import type { OtherDivinationRecord } from "#/contract/divination";
import { t, useTranslation } from "#/locales";
import { backendLang } from "#/lore/language";
import { useBusy } from "#/platform/busy";
import { confirm, loading, toast } from "#/platform/feedback";
import { deviceStore } from "#/platform/stores";
import { noDraft, type OtherDraft, recipientOf } from "./others";

const draftKey = "divination_other_birth_draft";

/** Sticks drawn for somebody else today, and the form that asks for one. */
export function useOthers() {
  const lang = backendLang(useTranslation().language);
  const loaded = useLoaded<{ items?: OtherDivinationRecord[] }>(
    async () => (await orNothing(divinationApi.otherToday(lang))) ?? {},
    { of: useToday(), once: true },
  );
  const [isOpen, setOpen] = useState(false);
  // Stored values are laid over the blank draft, so a field absent from the store keeps its
  // default. The function form reads the store once per mount, not at each render.
  const [draft, setDraft] = useState<OtherDraft>(() => ({ ...noDraft, ...deviceStore.get(draftKey) }));
  const [isSending, run] = useBusy();

  const draw = () =>
    run(async () => {
      // A draft that gives no recipient ends here, before the question and before any request.
      const recipient = recipientOf(draft);
      if (!recipient) return toast(t("divination.otherSignInvalidBirth"));
      noticeOwnWords(recipient, true);
      const name = recipient.recipient_name ?? t("divination.otherSignNameFallback");
      const sure = await confirm({
        title: t("divination.otherSignConfirmTitle"),
        content: t("divination.otherSignConfirmText", { name }),
        confirmText: t("divination.otherSignConfirmBtn"),
        cancelText: t("divination.otherSignCancelBtn"),
      });
      if (!sure) return;
      // Closed in `finally`, so the early return for an answer without a record and a thrown error
      // both take the loading sign away.
      const done = loading(t("divination.otherSignSubmitting"));
      try {
        const drawn = await divinationApi.drawForOther(recipient, lang);
        // An answer can arrive without a record and without an error. It must not enter the list,
        // whose entries are told apart by `record_id`: with ids 7 and 5 listed, drawing 5 again
        // gives 5, 7 and no double.
        if (!drawn.record_id) return toast(drawn.message || t("divination.otherSignFailed"));
        // The same person gets the same stick again.
        loaded.change(({ items = [] }) => ({
          items: [drawn, ...items.filter(({ record_id }) => record_id !== drawn.record_id)],
        }));
        setOpen(false);
        deviceStore.set(draftKey, draft);
        toast(drawn.message || t("divination.otherSignSuccess"), { duration: 2200 });
      } catch (error) {
        toastFailure(error, t("divination.otherSignFailed"));
      } finally {
        done();
      }
    });

  return {
    items: loaded.data?.items ?? [],
    isOpen,
    toggle: () => setOpen(!isOpen),
    draft,
    // Merges into the latest draft, so two fields changed before the next render do not undo each
    // other.
    type: (part: Partial<OtherDraft>) => setDraft((now) => ({ ...now, ...part })),
    isSending,
    draw,
  };
}

export type Others = ReturnType<typeof useOthers>;
