import type { Context } from "hono";
import type { Service, Visit } from "#/backend/call";
import { dayLength } from "#/backend/days";
import { sessionOver } from "#/backend/failure";
import { digest, newToken } from "#/backend/secrets";
import type { TokenPair } from "#/contract/auth";
import type { User } from "./users";

const accessLife = 60 * 60_000;
const refreshLife = 60 * dayLength;
/** Two open tabs hold separate copies of a refresh token, and both may renew. */
const replacedLife = 60_000;

export const bearer = (context: Context) =>
  /^Bearer (.+)$/i.exec(context.req.header("authorization") ?? "")?.[1];

export const signedIn = ({ db, now }: Service, token: string) =>
  db.get<User>(
    `SELECT users.* FROM sessions JOIN users ON users.id = sessions.user_id
     WHERE access_hash = ? AND access_until > ? AND deleted_at IS NULL`,
    digest(token),
    now(),
  );

export function openSession({ db, at }: Visit, userId: number): TokenPair {
  const pair = { access_token: newToken(), refresh_token: newToken() };
  db.run(
    `INSERT INTO sessions (user_id, access_hash, access_until, refresh_hash, refresh_until)
     VALUES (?, ?, ?, ?, ?)`,
    userId,
    digest(pair.access_token),
    at + accessLife,
    digest(pair.refresh_token),
    at + refreshLife,
  );
  return pair;
}

export function renewSession(visit: Visit, refreshToken: string): TokenPair {
  const { db, at } = visit;
  const session = db.get<{ id: number; user_id: number }>(
    `SELECT id, user_id FROM sessions
     WHERE refresh_hash = ? AND refresh_until > ? AND (replaced_at IS NULL OR replaced_at > ?)`,
    digest(refreshToken),
    at,
    at - replacedLife,
  );
  if (!session) throw sessionOver();
  db.run("UPDATE sessions SET replaced_at = coalesce(replaced_at, ?) WHERE id = ?", at, session.id);
  return openSession(visit, session.user_id);
}
