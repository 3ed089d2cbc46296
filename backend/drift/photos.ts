/*
 * Takes in photos that go along with bottles, ties them to a bottle and finds them again by name.
 * A photo is first kept without a bottle, under a new token as its name; casting then packs it,
 * and from then on findPhoto returns it. The id is for the sender to cast with, the name is what
 * the public address is made of.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { Failure, refuse } from "#/backend/failure";
import { newToken } from "#/backend/secrets";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { GiftPhotoUpload } from "#/contract/drift";
import { limits } from "#/contract/limits";
import { withoutMetadata } from "./pictures";

export const photoTooLarge = new Failure(
  413,
  { zh: "照片不能超过 5 MB", en: "A photo can have up to 5 MB." },
  codes.giftTooLarge,
);

export const photoAddress = (name: string) => `/api/v1/drift/photos/${name}`;

export function refuseMorePhotos({ db, today }: Visit, user: User) {
  const sent = db.get<{ count: number }>(
    "SELECT count(*) AS count FROM bottle_photos WHERE user_id = ? AND day = ?",
    user.id,
    today,
  );
  // A row counts towards the day whether or not the photo was ever cast.
  if ((sent?.count ?? 0) >= limits.bottlePhotosPerDay)
    refuse("今天上传的照片够多了，明天再来吧", "That's enough photos for today.", codes.giftAuditLimit);
}

export function keepPhoto(visit: Visit, user: User, file: Uint8Array): GiftPhotoUpload {
  const { db, at, today } = visit;
  // Others may have arrived while this one was on its way.
  refuseMorePhotos(visit, user);
  // Measured before the file is parsed, so that an oversized one costs no further work.
  if (file.length > limits.bottlePhotoBytes) throw photoTooLarge;
  const picture = withoutMetadata(file);
  if (!picture)
    refuse(
      "请选一张 JPEG、PNG 或 WebP 照片",
      "Please choose a JPEG, PNG or WebP picture.",
      codes.giftBadType,
    );
  // What is stored is the picture without its metadata, under the type found in the bytes and not
  // one claimed by the sender.
  const id = db.insert(
    "INSERT INTO bottle_photos (user_id, name, type, bytes, day, created_at) VALUES (?, ?, ?, ?, ?, ?)",
    user.id,
    newToken(),
    picture.type,
    picture.bytes,
    today,
    at,
  );
  return { photo_id: id, audit_state: "passed" };
}

/** Once, and only by whoever sent it. */
export function packPhoto(db: Database, userId: number, photoId: number, bottleId: number) {
  // One statement both checks and claims the photo, so two bottles can't get the same one. No
  // changed row means that it is missing, somebody else's or already packed.
  const packed = db.run(
    "UPDATE bottle_photos SET bottle_id = ? WHERE id = ? AND user_id = ? AND bottle_id IS NULL",
    bottleId,
    photoId,
    userId,
  );
  if (!packed)
    refuse(
      "这张照片已经用不了了，请重新选一张",
      "This photo can't be used any more. Please choose it again.",
      codes.giftInvalid,
    );
}

export const findPhoto = (db: Database, name: string) =>
  db.get<{ type: string; bytes: Uint8Array<ArrayBuffer> }>(
    "SELECT type, bytes FROM bottle_photos WHERE name = ? AND bottle_id IS NOT NULL",
    name,
  );
