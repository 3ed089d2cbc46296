/*
 * Reads and changes the daily sign through the ordinary client; the lists are paged from 1.
 */
import { call } from "./client";

export const dailySignApi = {
  getToday: () => call("GET /daily-sign/today"),
  checkin: () => call("POST /daily-sign/checkin"),
  repair: () => call("POST /daily-sign/repair"),
  getHistory: (page = 1, page_size = 20) => call("GET /daily-sign/history", { query: { page, page_size } }),
  // Same address as `getHistory`, but asks by days instead of by page.
  getWeek: () => call("GET /daily-sign/history", { query: { days: 7 } }),
  getWall: (page = 1, page_size = 30) => call("GET /daily-sign/wall", { query: { page, page_size } }),
};
