/*
 * Fetches the ad slots; loadAdSlots keeps the answer for a minute.
 */
import { call } from "./client";

export const adApi = { getSlots: () => call("GET /ads/slots") };
