/*
 * Makes random tokens and codes, and hashes tokens and passwords. A password hash carries its salt
 * and costs, so `isPassword` can repeat the work of `hashPassword` from the string alone.
 */
import { createHash, randomBytes, randomInt, type ScryptOptions, scrypt, timingSafeEqual } from "node:crypto";

export const newToken = () => randomBytes(32).toString("base64url");
/**
 * Padding keeps small numbers at six digits: 42 becomes "000042".
 */
export const newCode = () => String(randomInt(1_000_000)).padStart(6, "0");

/**
 * 32 characters, without I, O, 0 and 1, which are easily mixed up.
 */
const letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const newLetters = (length: number) =>
  Array.from({ length }, () => letters[randomInt(letters.length)]).join("");
export const newInviteCode = () => newLetters(6);
export const newBottleCode = () => newLetters(8);

/** For tokens, which are long and random; passwords need the slow hash below. */
export const digest = (secret: string) => createHash("sha256").update(secret).digest("base64url");

function stretch(password: string, salt: string, options: ScryptOptions) {
  return new Promise<Buffer>((resolve, reject) => {
    const done = (error: Error | null, key: Buffer) => (error ? reject(error) : resolve(key));
    // NFKC makes an é typed as one character or as two the same password. Scrypt needs about 128 ×
    // N × r bytes, and Node's own limit is 32 MiB.
    scrypt(password.normalize("NFKC"), salt, 32, { ...options, maxmem: 2 ** 27 }, done);
  });
}

export async function hashPassword(password: string, N: number) {
  const salt = randomBytes(16).toString("base64url");
  const [r, p] = [8, 3];
  const key = await stretch(password, salt, { N, r, p });
  return ["scrypt", N, r, p, salt, key.toString("base64url")].join("$");
}

export async function isPassword(password: string, hash: string) {
  const [, N, r, p, salt = "", key = ""] = hash.split("$");
  const found = await stretch(password, salt, { N: Number(N), r: Number(r), p: Number(p) });
  // Throws unless both are 32 bytes long.
  return timingSafeEqual(found, Buffer.from(key, "base64url"));
}
