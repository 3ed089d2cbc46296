/*
 * Reads daily and yearly fortunes; year and date may be left out.
 */
import type { Day } from "#/contract/common";
import { call } from "./client";

export const fortuneApi = {
  getDaily: () => call("GET /fortunes/daily"),
  getYearlyDetail: (year?: number) => call("GET /fortunes/yearly/detail", { query: { year } }),
};

export const dailyFortuneApi = {
  get: (date?: Day) => call("GET /daily-fortune", { query: { date } }),
};
