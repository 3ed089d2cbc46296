import { startOfDay } from "#/backend/days";
import { route } from "#/backend/route";
import type { InviteStats } from "#/contract/people";

export const peopleRoutes = [
  route("GET /invitations/stats", {}, ({ db, user, today, offset }) => {
    const stats = db.get<InviteStats>(
      `SELECT count(*) AS total_invited, coalesce(sum(created_at >= ?), 0) AS today_invited,
       coalesce(sum(amount), 0) AS total_rewarded_points
       FROM ledger WHERE user_id = ? AND kind = 'points' AND reason = 'invited_friend'`,
      startOfDay(today, offset),
      user.id,
    );
    return stats as InviteStats;
  }),
  route("GET /share-logs/stats", {}, ({ db, user }) => {
    const row = db.get<{ total: number }>("SELECT count(*) AS total FROM shares WHERE user_id = ?", user.id);
    return { total_shares: row?.total ?? 0 };
  }),
];
