/*
 * Sends and answers drift bottles through the ordinary client, and uploads gift photos past it.
 * The upload is a form, so it builds its own address, brings the token through `bearer` and checks
 * the answer itself.
 */
import type { Failure, Lang } from "#/contract/common";
import type { GiftPhotoUpload } from "#/contract/drift";
import type { BodyOf } from "#/contract/operations";
import { t } from "#/locales";
import { sendForm } from "#/platform/network";
import { ApiError } from "./ApiError";
import { apiBase, writePath } from "./address";
import { call } from "./client";
import { bearer } from "./direct";

/**
 * Both kinds of reply take the same body.
 */
type Letter = BodyOf<"POST /drift/bottles/:id/reply">;

export const driftApi = {
  meToday: () => call("GET /drift/me/today"),
  postBottle: (body: BodyOf<"POST /drift/bottles">, lang?: Lang) =>
    call("POST /drift/bottles", { query: { lang }, body }),
  pick: (lang?: Lang) => call("POST /drift/pick", { query: { lang } }),
  reply: (id: number, body: Letter, lang?: Lang) =>
    call("POST /drift/bottles/:id/reply", { params: { id }, query: { lang }, body }),
  replyDrift: (id: number, body: Letter, lang?: Lang) =>
    call("POST /drift/bottles/:id/reply-drift", { params: { id }, query: { lang }, body }),
  report: (id: number) => call("POST /drift/bottles/:id/report", { params: { id } }),
};

export const driftGiftApi = {
  async upload(photo: Blob, lang?: Lang): Promise<GiftPhotoUpload> {
    const address = apiBase() + writePath("/drift/gift-photos", {}, { lang });
    const answer = await sendForm(
      address,
      { file: { blob: photo, name: "gift.jpg" } },
      { headers: bearer() },
    );
    // A body that is null or plain text becomes an empty object, so the checks below can read its
    // fields and fall back to the general message.
    const body = (typeof answer.body === "object" && answer.body ? answer.body : {}) as Partial<
      GiftPhotoUpload & Failure
    >;
    // A success status is not enough: without a numeric `photo_id` the upload counts as failed.
    // The other fields are not checked before the cast.
    if (answer.status >= 400 || typeof body.photo_id !== "number")
      throw new ApiError(body.message || t("common.uploadFailed"), body.code, answer.status);
    return body as GiftPhotoUpload;
  },
};
