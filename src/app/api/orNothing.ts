import { isNotWritten } from "./ApiError";

/** For answers that a page can do without; the client has logged why one is missing. */
export const orNothing = <Answer>(answer: Promise<Answer>) => answer.catch(() => undefined);

/** Null says that a report is still to be written, which only the backend knows. */
export const orUnwritten = <Report>(answer: Promise<Report>) =>
  answer.catch((error) => {
    if (isNotWritten(error)) return null;
    throw error;
  });
