/*
 * Holds all currencies as entries in one table, and a balance is the sum of its entries. Nothing
 * is updated in place, so spending is a credit with a negative amount.
 */
import type { Database } from "#/backend/database";

type Currency = "points" | "experience" | "repair_card";

/** One entry for each reason and reference: a second one changes nothing, and answers false. */
export function credit(
  { db, at }: { db: Database; at: number },
  userId: number,
  kind: Currency,
  reason: string,
  reference: string,
  amount: number,
) {
  const changes = db.run(
    `INSERT OR IGNORE INTO ledger (user_id, kind, reason, reference, amount, created_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
    userId,
    kind,
    reason,
    reference,
    amount,
    at,
  );
  // An ignored insert changes no row, which is how callers learn of a repeat.
  return changes > 0;
}

export function balance(db: Database, userId: number, kind: Currency) {
  // Without entries sum gives null, which coalesce turns into 0.
  const row = db.get<{ sum: number }>(
    "SELECT coalesce(sum(amount), 0) AS sum FROM ledger WHERE user_id = ? AND kind = ?",
    userId,
    kind,
  );
  return row?.sum ?? 0;
}
