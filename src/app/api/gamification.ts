/*
 * Reads points and badges for the signed-in user and equips a badge; the wanted state is sent, not
 * a toggle, so repeating a call asks for the same thing.
 */
import type { BadgeCode } from "#/contract/badges";
import { call } from "./client";

export const gamificationApi = {
  summary: () => call("GET /gamification/summary"),
  badges: () => call("GET /gamification/badges"),
  setEquipped: (code: BadgeCode, equipped: boolean) =>
    call("POST /gamification/badges/set-equipped", { body: { code, equipped } }),
};

export const badgeApi = { mine: () => call("GET /badges/mine") };
export const pointsApi = { getBalance: () => call("GET /points/balance") };
