/*
 * Checks a sign-in token against its provider's published keys and gives back the subject it
 * names. The key id in the token's header picks between cached keys and a new fetch; then
 * signature, issuer and audience are verified, and expiry last, against the time passed in.
 * Failing to get the keys is kept apart from a bad token all the way up, so the caller learns
 * which it was.
 */
import { decode, verifyWithJwks } from "hono/jwt";
import * as v from "valibot";
import { Failure, refuse } from "#/backend/failure";
import type { Provider } from "#/backend/settings";

/**
 * The loose object keeps the fields not named here, which hold the key material that verification
 * needs; a plain one would drop them.
 */
const keySet = v.object({ keys: v.array(v.looseObject({ kid: v.string(), kty: v.string() })) });
const claims = v.object({ sub: v.pipe(v.string(), v.nonEmpty(), v.maxLength(255)), exp: v.number() });

type Keys = v.InferOutput<typeof keySet>["keys"];
/**
 * Lives in this process's memory, by key address, and is empty after a restart.
 */
const known = new Map<string, { keys: Keys; fetchedAt: number }>();
const keysLife = 60 * 60_000;
/** An unknown key id asks again, but not for every forged token. */
const shortestPause = 60_000;

async function fetchKeys(address: string) {
  try {
    const answer = await fetch(address, { signal: AbortSignal.timeout(8000) });
    return v.parse(keySet, await answer.json()).keys;
  } catch {
    throw new Failure(503, {
      zh: "暂时无法验证登录信息，请稍后再试",
      en: "The sign-in could not be checked right now. Please try again later.",
    });
  }
}

async function keysOf(address: string, id: string | undefined) {
  const last = known.get(address);
  const age = last ? Date.now() - last.fetchedAt : Number.POSITIVE_INFINITY;
  const isKnown = last?.keys.some(({ kid }) => kid === id);
  // With keys 30 minutes old, a listed id uses them and an unlisted one fetches again. At 30
  // seconds even an unlisted id gets the old list, and verification then fails for want of a key.
  if (last && age < (isKnown ? keysLife : shortestPause)) return last.keys;
  const keys = await fetchKeys(address);
  // Reached only after a successful fetch, so a failed one leaves the earlier entry as it was.
  known.set(address, { keys, fetchedAt: Date.now() });
  return keys;
}

async function readToken({ clientId, issuer, keys }: Provider, token: string, at: number) {
  const { header } = decode(token);
  const payload = await verifyWithJwks(token, {
    keys: await keysOf(keys, header.kid),
    allowedAlgorithms: ["RS256", "ES256"],
    // Times are compared with the server's own clock, which tests set.
    verification: { iss: issuer, aud: clientId, exp: false, iat: false, nbf: false },
  });
  const { sub, exp } = v.parse(claims, payload);
  // `exp` is in seconds and `at` in milliseconds.
  return exp * 1000 > at ? sub : undefined;
}

/** The provider's id of the person for whom it issued the token. */
export async function proveIdentity(provider: Provider, token: string, at: number) {
  // Without a client id there would be no audience to hold the token to.
  if (!provider.clientId) {
    refuse("本服务器未开通此登录方式", "This way of signing in is not set up on this server.");
  }
  const subject = await readToken(provider, token, at).catch((error: unknown) => {
    if (error instanceof Failure) throw error;
    return undefined; // Not a token of this provider, or none at all.
  });
  return subject ?? refuse("登录凭证无效或已过期", "The sign-in token is not valid or has expired.");
}
