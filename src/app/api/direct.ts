import { tokens } from "#/app/session/tokens";
import type { Failure } from "#/contract/common";
import { t } from "#/locales";
import { ApiError } from "./ApiError";

// These calls go past the ordinary client: they carry the token alone and never renew it.
export const bearer = (): Record<string, string> => {
  const token = tokens.access();
  return token ? { Authorization: `Bearer ${token}` } : {};
};

export function refusal({ status, body }: { status: number; body: unknown }) {
  const { message, code, details } = (typeof body === "object" && body ? body : {}) as Partial<Failure>;
  return new ApiError(message || t("common.requestFailed", { status }), code, status, details ?? {});
}
