/*
 * Lists a user's stored readings, page by page and by type if wanted, and fetches single ones.
 * Both routes select by the owner and send their rows through recordOf, so a record looks the same
 * in the list and alone.
 */
import * as v from "valibot";
import type { Visit } from "#/backend/call";
import { id, text } from "#/backend/checks";
import { timeAt } from "#/backend/days";
import { Failure } from "#/backend/failure";
import type { StoredReading } from "#/backend/insights/record";
import { pageOf, pageQuery } from "#/backend/paging";
import { route } from "#/backend/route";
import type { InsightRecord } from "#/contract/insight";

const historyQuery = v.object({ ...pageQuery, type: v.optional(text(200)) });

/**
 * Input and reading are stored as JSON text. The reading's own fields are spread into the record
 * beside the id and type; the other columns of the row are not passed on.
 */
const recordOf = (
  { offset }: Visit,
  { reading, input, created_at, ...row }: StoredReading,
): InsightRecord => ({
  id: row.id,
  type: row.type,
  input: JSON.parse(input),
  ...JSON.parse(reading),
  created_at: timeAt(created_at, offset),
});

/** Six lines have been stored under two names. */
const typesNamed = (list: string) => {
  // "naming, iching" becomes ["naming","iching","liuyao"], as JSON for json_each. An unknown type
  // does no harm and finds nothing.
  const types = list.split(",").map((type) => type.trim());
  return JSON.stringify(types.includes("iching") ? [...types, "liuyao"] : types);
};

/**
 * Sorted by id and not by time, since several records may share a created_at and pages need a
 * fixed order.
 */
const all = "SELECT * FROM insight_records WHERE user_id = ? ORDER BY id DESC";
const someTypes = `SELECT * FROM insight_records WHERE user_id = ? AND type IN (SELECT value FROM json_each(?))
  ORDER BY id DESC`;

export const historyRoutes = [
  route("GET /insights/history", { query: historyQuery }, (call) => {
    const { user, query } = call;
    const { list, total } = query.type
      ? pageOf<StoredReading>(call, someTypes, user.id, typesNamed(query.type))
      : pageOf<StoredReading>(call, all, user.id);
    return { list: list.map((row) => recordOf(call, row)), total };
  }),
  route("GET /insights/history/:id", { params: id }, (call) => {
    const { db, user, params } = call;
    const row = db.get<StoredReading>(
      "SELECT * FROM insight_records WHERE id = ? AND user_id = ?",
      params.id,
      user.id,
    );
    // Also thrown for a record of another user, so the answer doesn't tell that it exists.
    if (!row) throw new Failure(404, { zh: "没有找到这条记录", en: "This record could not be found." });
    return recordOf(call, row);
  }),
];
