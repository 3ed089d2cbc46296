/*
 * Checks that uploaded photos lose their metadata, that limits hold, and that a photo can be
 * fetched only while its bottle is afloat. The first half feeds withoutMetadata with real pictures
 * into which a piece of camera data has been spliced, and with files built from endless empty
 * parts. The second half uploads over the test server and follows a photo from sending to casting,
 * catching and reporting.
 */
import { readFileSync } from "node:fs";
import { afterEach, expect, test, vi } from "vitest";
import { startTestServer } from "#/backend/testing";
import { driftErrorCodes as codes } from "#/contract/codes";
import { limits } from "#/contract/limits";
import { withoutMetadata } from "./pictures";

afterEach(() => vi.restoreAllMocks());

const secret = "Exif\0\0GPS 31.2304 N 121.4737 E";
/**
 * Four bytes, highest first, as PNG writes the length of a chunk.
 */
const size = (length: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(length);
  return bytes;
};
/**
 * Puts the parts in at an offset and leaves the bytes on both sides as they were.
 */
const insert = (file: Buffer, at: number, ...parts: (string | Buffer)[]) =>
  Buffer.concat([file.subarray(0, at), ...parts.map((part) => Buffer.from(part)), file.subarray(at)]);

const jpeg = readFileSync("public/static/images/assets/talisman-papers/paper-love.jpg");
const png = readFileSync("public/favicon.png");
const webp = Buffer.from("UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==", "base64");

/**
 * The segment goes right after the two bytes that open a JPEG. Its length counts its own two bytes
 * as well, so 30 characters are written as 32.
 */
const jpegOfPhone = Buffer.concat([
  insert(jpeg, 2, Buffer.of(0xff, 0xe1, 0, secret.length + 2), secret),
  // A film that belongs to the photo.
  Buffer.from(`ftyp${secret}`),
]);
/**
 * 33 is where the first chunk of a PNG ends: 8 bytes of signature and 25 of IHDR. The zero at the
 * end takes the place of the checksum.
 */
const pngOfPhone = insert(png, 33, size(secret.length), "eXIf", secret, size(0));
/**
 * WebP writes its lengths lowest byte first, so the four bytes are turned round.
 */
const exif = Buffer.concat([Buffer.from("EXIF"), size(secret.length).reverse(), Buffer.from(secret)]);
/**
 * Chunks are padded to an even length; the 30 characters here need no extra byte.
 */
const webpOfPhone = Buffer.concat([webp, exif, Buffer.alloc(secret.length % 2)]);

test.each([
  ["image/jpeg", jpeg, jpegOfPhone],
  ["image/png", png, pngOfPhone],
  ["image/webp", webp, webpOfPhone],
])("%s: the picture stays, and what the camera wrote is gone", (type, plain, photo) => {
  // Makes sure that the data is there to begin with, or its absence later would prove nothing.
  expect(photo.includes("GPS")).toBe(true);
  const kept = withoutMetadata(photo);
  expect(kept?.type).toBe(type);
  expect(Buffer.from(kept?.bytes ?? []).includes("GPS")).toBe(false);
  // Guards against passing by throwing the picture away along with the metadata.
  expect(kept?.bytes.length).toBeGreaterThan(plain.length * 0.9);
  // The clean file and the one from the phone must come out the same, byte for byte.
  expect(kept).toEqual(withoutMetadata(plain));
  // The first 20 bytes alone are a broken file, which gives undefined rather than half a picture.
  expect(withoutMetadata(plain.subarray(0, 20))).toBeUndefined();
});

test.each([
  ["JPEG", "\xff\xd8", "\xff\xdb\0\x02", "\xff\xda\0\x02"],
  ["PNG", "\x89PNG\r\n\x1a\n", "\0\0\0\0IDAT\0\0\0\0", "\0\0\0\0IEND\0\0\0\0"],
  ["WebP", "RIFF\0\0\0\0WEBP", "VP8 \0\0\0\0", ""],
])("a %s of countless empty parts is no picture", (_, head, part, end) => {
  // In latin1 each character becomes one byte, so the escapes above arrive as written.
  const photo = (parts: number) => Buffer.from(head + part.repeat(parts) + end, "latin1");
  // A thousand parts still pass and twenty thousand don't, so the number of parts is bounded and
  // not just the size of the file.
  expect(withoutMetadata(photo(1000))).toBeDefined();
  expect(withoutMetadata(photo(20_000))).toBeUndefined();
});

test("photos that are too many are refused unread", async () => {
  const { db, join, setClock, close } = startTestServer();
  await setClock("2026-03-05T08:00:00Z");
  const me = await join();
  const send = async (length: number) => {
    const body = new FormData();
    body.append("file", new Blob([new Uint8Array(length)]), "gift.jpg");
    return me.raw("POST /drift/gift-photos", { body });
  };
  // Seven at once: five are read and refused with 400, since zeros are no picture, and two are
  // turned away with 429. The answers may finish in any order, hence the sort.
  const together = await Promise.all(Array.from({ length: 7 }, () => send(100_000)));
  expect(together.map(({ status }) => status).sort()).toEqual([400, 400, 400, 400, 400, 429, 429]);
  expect((await send(2 * limits.bottlePhotoBytes)).body.code).toBe(codes.giftTooLarge);
  // Fills the day's quota directly. User 1 is the only person who has joined.
  for (let count = 0; count < limits.bottlePhotosPerDay; count++)
    db.run(
      `INSERT INTO bottle_photos (user_id, name, type, bytes, day, created_at)
       VALUES (1, ?, '', x'', '2026-03-05', 0)`,
      String(count),
    );
  // The same oversized file was too large a moment ago. Now the quota answers first, so the size
  // is no longer looked at.
  expect((await send(2 * limits.bottlePhotoBytes)).body.code).toBe(codes.giftAuditLimit);
  close();
});

test("a photo travels once, with a bottle of its sender, for as long as the bottle does", async () => {
  const { ask, join } = startTestServer();
  const [an, bo] = [await join(), await join()];
  const send = async (who: typeof an, ...parts: (Buffer | string)[]) => {
    const body = new FormData();
    body.append("file", new Blob(parts.map((part) => Uint8Array.from(Buffer.from(part)))), "gift.jpg");
    const answer = await who.raw("POST /drift/gift-photos?lang=zh", { body });
    return answer.body as { photo_id?: number; code?: number };
  };
  expect((await send(an, "<svg/>")).code).toBe(codes.giftBadType);
  // Filled with the bytes of a real JPEG and one byte over the limit, so it is the size that gets
  // it refused and not the type.
  expect((await send(an, Buffer.alloc(limits.bottlePhotoBytes + 1, jpeg))).code).toBe(codes.giftTooLarge);
  expect((await send(an, Buffer.alloc(2 * limits.bottlePhotoBytes))).code).toBe(codes.giftTooLarge);

  const { photo_id } = await send(an, jpegOfPhone);
  const cast = (who: typeof an) =>
    who("POST /drift/bottles", {
      body: { template: "heart", content: "门口捡的", show_zodiac_tags: false, gift_photo_id: photo_id },
    });
  // A photo can't be sent by somebody else. That failed attempt must not use it up either, as its
  // owner casts it on the next line.
  expect((await cast(bo)).body.code).toBe(codes.giftInvalid);
  expect((await cast(an)).body.accepted).toBe(true);
  // The photo already belongs to a bottle.
  expect((await cast(an)).body.code).toBe(codes.giftInvalid);

  // High enough to miss both the empty net and the official bottle, so bo catches the one with the
  // photo.
  vi.spyOn(Math, "random").mockReturnValue(0.9);
  const { body: caught } = await bo("POST /drift/pick", {});
  // The test client takes routes without the prefix that the address carries.
  const address = `GET ${caught.gift?.url.replace("/api/v1", "")}`;
  expect((await ask.raw(address)).status).toBe(200);
  await bo("POST /drift/bottles/:id/report", { params: { id: caught.bottle_id ?? 0 } });
  expect((await ask.raw(address)).status).toBe(404);
  const [own] = (await an("GET /drift/me/today")).body.my_bottles;
  // The writer still sees the words of the sunk bottle, but no photo.
  expect(own).toMatchObject({ status: "sunk", content: "门口捡的" });
  expect(own).not.toHaveProperty("gift");
});
