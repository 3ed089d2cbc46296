import { ApiError } from "#/app/api/ApiError";
import { apiClient } from "#/app/api/client";
import { driftApi, driftGiftApi } from "#/app/api/drift";
import { toastFailure } from "#/app/toastFailure";
import { driftErrorCodes } from "#/contract/codes";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import type { Page } from "#/platform/page";
import { choosePhoto, redrawPhoto } from "#/platform/photo";
import { deviceStore } from "#/platform/stores";
import { bylineToSend } from "./rules";
import type { Draft, Held } from "./state";

const photoWidth = 1280;
/** For words that want to be read to their end. */
const long = { duration: 2600 };
const sinkingLasts = 900;

interface Tools {
  page: Page;
  held: Held;
  load(): Promise<void>;
  author: { nickname: string; hasBirth: boolean };
}

const ownWords = new Map([
  [driftErrorCodes.giftRejected, "drift.giftRejected"],
  [driftErrorCodes.giftTooLarge, "drift.giftTooLarge"],
  [driftErrorCodes.giftBadType, "drift.giftBadType"],
] as const);

/** From the first word to the bottle under water. */
export function writing({ page, held: { get, change }, load, author }: Tools) {
  const write = (edit: Partial<Draft>) => change({ draft: { ...get().draft, ...edit } });
  const byline = () => get().draft.byline ?? author.nickname;
  const tagged = () => get().draft.tagged && author.hasBirth;

  function closeWriter() {
    if (get().casting === "sinking") return toast(t("drift.castingBlock"));
    change({ writing: false, care: undefined });
  }

  async function addPhoto() {
    if (get().packing) return;
    const chosen = await choosePhoto();
    if (page.isClosed() || get().packing) return;
    if (!chosen) return toast(t("drift.giftNotChosen"), long);
    change({ packing: true });
    try {
      const file = await redrawPhoto(chosen, photoWidth).catch(() => {
        throw new ApiError("", driftErrorCodes.giftBadType);
      });
      const answer = await driftGiftApi.upload(file, apiClient.getLang());
      if (page.isClosed()) return;
      if (answer.audit_state === "passed") write({ photo: { id: answer.photo_id, file } });
      else toast(answer.message || t("drift.giftFailed"), long);
    } catch (error) {
      if (page.isClosed()) return;
      const { code, message } = error as ApiError;
      const own = ownWords.get(code as never);
      toast(own ? t(own) : message || t("drift.giftFailed"), long);
    } finally {
      change({ packing: false });
    }
  }

  function sink() {
    change({ casting: "sinking" });
    toast(t("drift.castSuccess"), { icon: "success" });
    page.after(sinkingLasts, () => {
      write({ content: "", template: "heart", photo: undefined });
      change({ casting: undefined, writing: false });
      void load();
    });
  }

  function refuse(error: ApiError, chars: number) {
    switch (error.code) {
      case driftErrorCodes.noCastsLeft:
        return change({ notice: "casts" });
      case driftErrorCodes.contentRejected:
        return toast(error.message || t("drift.rejected"), long);
      case driftErrorCodes.giftInvalid:
        write({ photo: undefined });
        return toast(error.message || t("drift.giftFailed"), long);
      case driftErrorCodes.contentEmpty:
      case driftErrorCodes.contentTooLong:
        return toast(error.message || t("drift.tooLong", { chars }), long);
      default:
        toastFailure(error, t("drift.submitFailed"));
    }
  }

  async function cast() {
    if (get().casting) return;
    const { template, content, photo, anonymous } = get().draft;
    const text = content.trim();
    if (!text) return toast(t("drift.emptyContent"));
    change({ casting: "sending" });
    try {
      const answer = await driftApi.postBottle(
        {
          template,
          content: text,
          ...bylineToSend({ anonymous, byline: byline() }),
          show_zodiac_tags: tagged(),
          gift_photo_id: photo?.id,
        },
        apiClient.getLang(),
      );
      const isAshore = answer.crisis || answer.accepted === false;
      // Also for somebody who leaves before it has sunk: it isn't there to be cast again.
      if (!isAshore) deviceStore.remove("drift_draft");
      if (page.isClosed()) return;
      // Help must be seen, also by somebody who has closed the writer meanwhile.
      if (isAshore) change({ care: answer, writing: true });
      else sink();
    } catch (error) {
      if (!page.isClosed()) refuse(error as ApiError, text.length);
    } finally {
      if (get().casting === "sending") change({ casting: undefined });
    }
  }

  return {
    write,
    byline: byline(),
    tagged: tagged(),
    openWriter: () => change({ writing: true, care: undefined }),
    closeWriter,
    addPhoto,
    removePhoto: () => !get().packing && write({ photo: undefined }),
    cast,
  };
}
