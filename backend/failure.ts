import type { BilingualText } from "#/contract/common";

type Status = 400 | 401 | 403 | 404 | 413 | 423 | 429 | 503;

/** A refusal with words for the person who reads it. */
export class Failure extends Error {
  constructor(
    readonly status: Status,
    readonly text: BilingualText,
    readonly code?: number,
  ) {
    super(text.en);
  }
}

export function refuse(zh: string, en: string, code?: number): never {
  throw new Failure(400, { zh, en }, code);
}

/** The kin pages count on being led to sign-in; all others have a signed-out view and ask all the same. */
export const refuseGuest = (path: string) =>
  new Failure(path.startsWith("/friendships") ? 401 : 403, { zh: "请先登录", en: "Please sign in first" });

export const sessionOver = () =>
  new Failure(401, { zh: "登录已过期，请重新登录", en: "Your session has ended. Please sign in again." });

/** The pages look for the Chinese words, in English too. */
export const notWritten = () => new Failure(404, { zh: "尚未生成", en: "尚未生成 · Not written yet" });
