import { milestonesOf, summaryOf } from "#/backend/rewards/badges";
import { balance } from "#/backend/rewards/ledger";
import { openRoute, route } from "#/backend/route";

export const gamificationRoutes = [
  route("GET /gamification/summary", {}, (call) => summaryOf(call, call.user)),
  openRoute("GET /badges/mine", {}, (call) => milestonesOf(call, call.user?.id)),
  route("GET /points/balance", {}, ({ db, user }) => ({ balance: balance(db, user.id, "points") })),
];
