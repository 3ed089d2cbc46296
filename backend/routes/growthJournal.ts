/*
 * Keeps a user's journal: lists, writes, changes and deletes their own entries, and lists the
 * public entries of friends. Rows leave through entryRecord, which holds back the columns that a
 * list doesn't ask for. Writing and changing store the entry first and then add to the answer
 * whatever careFor returns. Statements that touch an existing entry also name its owner, so
 * another person's entry looks the same as a missing one.
 */
import * as v from "valibot";
import type { Visit } from "#/backend/call";
import { id } from "#/backend/checks";
import { refuseFlood } from "#/backend/dailyLimits";
import { timeAt } from "#/backend/days";
import { Failure } from "#/backend/failure";
import { friendsOf, otherOf } from "#/backend/friends/friends";
import { pageOf, pageQuery } from "#/backend/paging";
import { route } from "#/backend/route";
import { careForWriter } from "#/backend/texts/care/care";
import { understand } from "#/backend/understanding/understand";
import { limits } from "#/contract/limits";
import type { GrowthJournalEntry } from "#/contract/people";

const page = { query: v.object(pageQuery) };
/**
 * Trimming comes first, so a content of spaces alone is refused as empty, and the length limit
 * counts the trimmed text.
 */
const entry = v.object({
  content: v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(limits.journalText)),
  is_public: v.boolean(),
});

type Row = {
  id: number;
  user_id: number;
  content: string;
  is_public: 0 | 1;
  created_at: number;
  nickname?: string;
};

/**
 * The user_id is left out on purpose of the record type; the public list adds it and the nickname
 * itself. The stored 0 or 1 becomes a boolean, and the time is written for the caller's offset.
 */
const entryRecord = ({ id, content, is_public, created_at }: Row, { offset }: Visit): GrowthJournalEntry => ({
  id,
  content,
  is_public: is_public === 1,
  created_at: timeAt(created_at, offset),
});

/** An entry is kept whatever it says, and whoever is in danger reads whom to call as well. */
const careFor = (call: Visit & { body: { content: string } }) =>
  careForWriter(understand(call.body.content, call.lang), call);

const isGone = () => new Failure(404, { zh: "这篇日记已经不在了", en: "This entry is no longer there." });

export const growthJournalRoutes = [
  route("GET /growth-journals", page, (call) => {
    const own = "SELECT * FROM journal_entries WHERE user_id = ? ORDER BY id DESC";
    const { list, ...rest } = pageOf<Row>(call, own, call.user.id);
    return { list: list.map((row) => entryRecord(row, call)), ...rest };
  }),
  route("GET /growth-journals/public", page, (call) => {
    // The ids travel as one JSON parameter, because their number varies. Without friends it is
    // "[]", which matches no row, so the list is empty rather than an SQL error.
    const friends = friendsOf(call.db, call.user.id).map((row) => otherOf(row, call.user.id));
    const { list, ...rest } = pageOf<Row>(
      call,
      `SELECT journal_entries.*, nickname FROM journal_entries JOIN users ON users.id = user_id
       WHERE is_public = 1 AND user_id IN (SELECT value FROM json_each(?)) ORDER BY journal_entries.id DESC`,
      JSON.stringify(friends),
    );
    return {
      list: list.map((row) => ({ ...entryRecord(row, call), user_id: row.user_id, nickname: row.nickname })),
      ...rest,
    };
  }),
  route("POST /growth-journals", { body: entry }, (call) => {
    const { db, user, body, at } = call;
    // This has to stand before the insert, so that a refused call leaves no entry behind.
    refuseFlood(call, user.id, "diary");
    const row = db.get<Row>(
      "INSERT INTO journal_entries (user_id, content, is_public, created_at) VALUES (?, ?, ?, ?) RETURNING *",
      user.id,
      body.content,
      Number(body.is_public),
      at,
    );
    return { ...entryRecord(row as Row, call), ...careFor(call) };
  }),
  route("PATCH /growth-journals/:id", { params: id, body: entry }, (call) => {
    const { db, user, body, params } = call;
    // The owner is part of the condition, so RETURNING yields no row for an unknown id and for
    // someone else's entry alike; both end in the same 404.
    const row = db.get<Row>(
      "UPDATE journal_entries SET content = ?, is_public = ? WHERE id = ? AND user_id = ? RETURNING *",
      body.content,
      Number(body.is_public),
      params.id,
      user.id,
    );
    if (!row) throw isGone();
    return { ...entryRecord(row, call), ...careFor(call) };
  }),
  route("DELETE /growth-journals/:id", { params: id }, ({ db, user, params }) => {
    // A falsy result means that nothing was deleted, so deleting the same entry twice gives a 404
    // the second time.
    if (!db.run("DELETE FROM journal_entries WHERE id = ? AND user_id = ?", params.id, user.id))
      throw isGone();
    return {};
  }),
];
