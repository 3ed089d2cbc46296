import { tokens } from "#/app/session/tokens";
import type { Failure } from "#/contract/common";
import { t } from "#/locales";
import { ApiError } from "./ApiError";
import { call } from "./client";
import { changing } from "./shared";

// These calls go past the ordinary client and carry the token alone.
export const bearer = (): Record<string, string> => {
  const token = tokens.access();
  return token ? { Authorization: `Bearer ${token}` } : {};
};

/** Once more when the token has lapsed: an ordinary call renews it, or ends the session. */
export const askAgain = <Answer extends { status: number }>(ask: () => Promise<Answer>) =>
  changing(async () => {
    const answer = await ask();
    if (answer.status !== 401) return answer;
    await call("GET /users/me");
    return ask();
  });

export function refusal({ status, body }: { status: number; body: unknown }) {
  const { message, code, details } = (typeof body === "object" && body ? body : {}) as Partial<Failure>;
  return new ApiError(message || t("common.requestFailed", { status }), code, status, details ?? {});
}
