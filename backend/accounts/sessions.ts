import type { Context } from "hono";
import type { Service, Visit } from "#/backend/call";
import { dayLength } from "#/backend/days";
import { digest, newToken } from "#/backend/secrets";
import type { TokenPair } from "#/contract/auth";
import { limits } from "#/contract/limits";
import type { User } from "./users";

const accessLife = 60 * 60_000;
const refreshLife = limits.signInDays * dayLength;

export const bearer = (context: Context) =>
  /^Bearer (.+)$/i.exec(context.req.header("authorization") ?? "")?.[1];

export const signedIn = ({ db, now }: Service, token: string) =>
  db.get<User>(
    `SELECT users.* FROM sessions JOIN users ON users.id = sessions.user_id
     WHERE access_hash = ? AND access_until > ? AND deleted_at IS NULL`,
    digest(token),
    now(),
  );

type Pair = { user_id: number; chain: string; replaces: string | null; is_over: 0 | 1 };

/** A sign-in and its renewals make one chain. */
export function openSession(
  { db, at, device }: Visit,
  userId: number,
  renewed?: { chain: string; by: string },
) {
  const pair: TokenPair = { access_token: newToken(), refresh_token: newToken() };
  const refreshHash = digest(pair.refresh_token);
  db.run(
    `INSERT INTO sessions (user_id, access_hash, access_until, refresh_hash, refresh_until, chain, replaces)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    userId,
    digest(pair.access_token),
    at + accessLife,
    refreshHash,
    at + refreshLife,
    renewed?.chain ?? refreshHash,
    renewed?.by ?? null,
  );
  if (device) db.run("INSERT OR IGNORE INTO devices (user_id, device) VALUES (?, ?)", userId, device);
  return pair;
}

/**
 * A renewed token stays good until one that replaced it is renewed itself: the answer may have been lost, and
 * two open tabs hold separate copies. Whoever comes with it later has stolen it, or was stolen from.
 */
export function renewSession(visit: Visit, refreshToken: string) {
  const { db, at } = visit;
  const by = digest(refreshToken);
  const pair = db.get<Pair>("SELECT * FROM sessions WHERE refresh_hash = ? AND refresh_until > ?", by, at);
  if (pair?.is_over) db.run("DELETE FROM sessions WHERE chain = ?", pair.chain);
  if (!pair || pair.is_over) return undefined;
  db.run("UPDATE sessions SET is_over = 1 WHERE refresh_hash = ?", pair.replaces);
  return openSession(visit, pair.user_id, { chain: pair.chain, by });
}

/** On this device alone; the token tells which, also when the access token is over. */
export const endSession = ({ db }: Visit, refreshToken: string) =>
  db.run(
    "DELETE FROM sessions WHERE chain = (SELECT chain FROM sessions WHERE refresh_hash = ?)",
    digest(refreshToken),
  );

export const endAllSessions = ({ db }: Visit, userId: number) =>
  db.run("DELETE FROM sessions WHERE user_id = ?", userId);
