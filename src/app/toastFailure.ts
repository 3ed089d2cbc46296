import { toast } from "#/platform/feedback";
import { ApiError } from "./api/ApiError";

/** The backend's own words, such as which rule refused a change, else the page's. */
export const toastFailure = (error: unknown, text: string, duration?: number) =>
  toast((error instanceof ApiError && error.message) || text, { icon: "error", duration });
