/*
 * Reads the monthly extension data and the shensha of a year.
 */
import { call } from "./client";

export const extensionApi = {
  // Year and month count only together; one alone is dropped and the query stays empty.
  getMonthly: (year?: number, month?: number) =>
    call("GET /extensions/monthly", { query: year && month ? { year, month } : {} }),
  getShenshaYear: (year: number) => call("GET /extensions/monthly/shensha-year", { query: { year } }),
};
