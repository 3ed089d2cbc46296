import { createPublicKey, type JsonWebKey, type KeyObject, verify } from "node:crypto";
import * as v from "valibot";
import { Failure, refuse } from "#/backend/failure";
import type { Provider } from "#/backend/settings";

const keySet = v.object({ keys: v.array(v.looseObject({ kid: v.string(), kty: v.string() })) });
const header = v.object({ alg: v.picklist(["RS256", "ES256"]), kid: v.string() });
const claims = v.object({
  iss: v.string(),
  aud: v.union([v.string(), v.array(v.string())]),
  sub: v.pipe(v.string(), v.nonEmpty(), v.maxLength(255)),
  exp: v.number(),
});

type Keys = { byId: Map<string, KeyObject>; fetchedAt: number };
const known = new Map<string, Keys>();
const keysLife = 60 * 60_000;
/** An unknown key id asks again, but not for every forged token. */
const shortestPause = 60_000;

async function fetchKeys(address: string): Promise<Keys> {
  try {
    const answer = await fetch(address, { signal: AbortSignal.timeout(8000) });
    const { keys } = v.parse(keySet, await answer.json());
    const byId = new Map(
      keys.map((key) => [key.kid, createPublicKey({ key: key as JsonWebKey, format: "jwk" })] as const),
    );
    return { byId, fetchedAt: Date.now() };
  } catch {
    throw new Failure(503, {
      zh: "暂时无法验证登录信息，请稍后再试",
      en: "The sign-in could not be checked right now. Please try again later.",
    });
  }
}

async function findKey(address: string, id: string) {
  let keys = known.get(address);
  const age = keys ? Date.now() - keys.fetchedAt : Number.POSITIVE_INFINITY;
  if (!keys || age > keysLife || (!keys.byId.has(id) && age > shortestPause)) {
    keys = await fetchKeys(address);
    known.set(address, keys);
  }
  return keys.byId.get(id);
}

const readPart = (part: string) => JSON.parse(Buffer.from(part, "base64url").toString()) as unknown;

async function readToken(provider: Provider, token: string, at: number) {
  const [head = "", body = "", signature = "", ...rest] = token.split(".");
  if (rest.length) return undefined;
  const { alg, kid } = v.parse(header, readPart(head));
  const key = await findKey(provider.keys, kid);
  if (!key || key.asymmetricKeyType !== (alg === "RS256" ? "rsa" : "ec")) return undefined;
  const signed = Buffer.from(`${head}.${body}`);
  const isGenuine = verify(
    "sha256",
    signed,
    { key, dsaEncoding: "ieee-p1363" },
    Buffer.from(signature, "base64url"),
  );
  if (!isGenuine) return undefined;
  const { iss, aud, sub, exp } = v.parse(claims, readPart(body));
  const isForUs = [aud].flat().includes(provider.clientId) && provider.issuers.includes(iss);
  return isForUs && exp * 1000 > at ? sub : undefined;
}

/** The provider's id of the person for whom it issued the token. */
export async function proveIdentity(provider: Provider, token: string, at: number) {
  if (!provider.clientId) {
    refuse("本服务器未开通此登录方式", "This way of signing in is not set up on this server.");
  }
  const subject = await readToken(provider, token, at).catch((error: unknown) => {
    if (error instanceof Failure) throw error;
    return undefined; // Not a token at all.
  });
  return subject ?? refuse("登录凭证无效或已过期", "The sign-in token is not valid or has expired.");
}
