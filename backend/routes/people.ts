/*
 * Serves the circle's posts, the star note of the day, invitation figures and share counts. The
 * first two go through `openRoute` and need no user, while the others work on the user's own rows.
 */
import * as v from "valibot";
import { text } from "#/backend/checks";
import { startOfDay } from "#/backend/days";
import { pageQuery } from "#/backend/paging";
import { circlePosts } from "#/backend/people/circlePosts";
import { starNote } from "#/backend/people/starNotes";
import { logShare, totalShares } from "#/backend/rewards/shares";
import { openRoute, route } from "#/backend/route";
import type { InviteStats } from "#/contract/people";

/**
 * Pages count from 1: page 2 of size 10 takes the posts at 10 to 19.
 */
export const peopleRoutes = [
  openRoute("GET /circle/posts", { query: v.object(pageQuery) }, ({ query, today, lang }) => ({
    list: circlePosts(today, lang).slice((query.page - 1) * query.page_size, query.page * query.page_size),
  })),
  openRoute("GET /star-daily/today", {}, ({ today, lang }) => starNote(today, lang)),

  route("GET /invitations/stats", {}, ({ db, user, today, offset }) => {
    // The comparison gives 1 or 0, so its sum counts today's rows. Without any rows a sum is null,
    // which `coalesce` turns into 0.
    const stats = db.get<InviteStats>(
      `SELECT count(*) AS total_invited, coalesce(sum(created_at >= ?), 0) AS today_invited,
       coalesce(sum(amount), 0) AS total_rewarded_points
       FROM ledger WHERE user_id = ? AND kind = 'points' AND reason = 'invited_friend'`,
      startOfDay(today, offset),
      user.id,
    );
    // Totals without GROUP BY come back as one row even when nothing matches, so this is never
    // undefined.
    return stats as InviteStats;
  }),
  route("POST /share-logs", { body: v.object({ share_type: v.pipe(text(50), v.nonEmpty()) }) }, (call) => {
    logShare(call, call.user, call.body.share_type);
    return {};
  }),
  route("GET /share-logs/stats", {}, ({ db, user }) => ({ total_shares: totalShares(db, user.id) })),
];
