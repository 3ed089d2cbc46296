/*
 * Answers requests about badges and points by handing the call and its user to the rewards
 * functions. GET /badges/mine is the open route here: it passes user?.id, so it can be called
 * without a user, while the others read call.user directly.
 */
import * as v from "valibot";
import { milestonesOf, summaryOf } from "#/backend/rewards/badges";
import { badgeWall, wearBadge } from "#/backend/rewards/badgeWall";
import { balance } from "#/backend/rewards/ledger";
import { openRoute, route } from "#/backend/route";
import { badgeCodes } from "#/contract/badges";

/**
 * The code must be one of badgeCodes, so wearBadge never sees an unknown one.
 */
const wearing = v.object({ code: v.picklist(badgeCodes), equipped: v.boolean() });

export const gamificationRoutes = [
  route("GET /gamification/summary", {}, (call) => summaryOf(call, call.user)),
  route("GET /gamification/badges", {}, (call) => badgeWall(call, call.user.id)),
  route("POST /gamification/badges/set-equipped", { body: wearing }, (call) => ({
    equipped: wearBadge(call, call.user, call.body.code, call.body.equipped),
  })),
  openRoute("GET /badges/mine", {}, (call) => milestonesOf(call, call.user?.id)),
  route("GET /points/balance", {}, ({ db, user }) => ({ balance: balance(db, user.id, "points") })),
];
