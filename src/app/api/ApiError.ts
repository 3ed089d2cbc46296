import { failureCodes } from "#/contract/codes";
import type { Failure } from "#/contract/common";

/** What every call to the backend fails with; `message` is written for people. */
export class ApiError extends Error {
  constructor(
    message: string,
    /** Business code, when the answer carried one. */
    readonly code?: number,
    readonly httpStatus?: number,
    readonly details?: Failure["details"],
  ) {
    super(message);
    this.name = "ApiError";
  }
}

/** The report is being written already: callers ask for its state instead of failing. */
export function isGenerationInFlight(error: unknown) {
  const { code, message } = (error ?? {}) as Partial<ApiError>;
  return (
    code === failureCodes.reportInProgress ||
    code === 409 ||
    /正在生成|生成中|generating/i.test(message ?? "")
  );
}

/** Nobody has asked for this report yet. */
export function isNotWritten(error: unknown) {
  const { httpStatus, message } = (error ?? {}) as Partial<ApiError>;
  return httpStatus === 404 || /404|未找到|未生成|Not Found|not generated/.test(message ?? "");
}

/** The backend offers no voice chat. */
export const isVoiceGateError = (error: unknown) => (error as ApiError | null)?.httpStatus === 423;
