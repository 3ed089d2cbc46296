import type { Writers } from "./desk";

/** Who writes which report. */
export const writers: Partial<Writers> = {};
