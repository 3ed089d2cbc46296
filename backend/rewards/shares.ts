/*
 * Logs a share and pays for it. Every share is stored and counts toward the badges, but the ledger
 * takes experience and kin card points only once a day each.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { refuseFlood } from "#/backend/dailyLimits";
import type { Database } from "#/backend/database";
import { experience, points } from "#/contract/rewards";
import { earnBadge } from "./badges";
import { credit } from "./ledger";

export const totalShares = (db: Database, userId: number) =>
  db.get<{ total: number }>("SELECT count(*) AS total FROM shares WHERE user_id = ?", userId)?.total ?? 0;

export function logShare(visit: Visit, user: User, type: string) {
  const { db, at, today } = visit;
  // Comes before the insert, so a refused share is neither stored nor paid.
  refuseFlood(visit, user.id, "share");
  db.run("INSERT INTO shares (user_id, type, created_at) VALUES (?, ?, ?)", user.id, type, at);
  credit(visit, user.id, "experience", "share", today, experience.share);
  // A reason of its own, so a kin card still brings points after another share that day.
  if (type === "kin") credit(visit, user.id, "points", "shared_kin_card", today, points.sharedKinCard);
  earnBadge(visit, user.id, "share_first");
  // The count includes the share just inserted, so the fiftieth earns the badge.
  if (totalShares(db, user.id) >= 50) earnBadge(visit, user.id, "share_50");
}
