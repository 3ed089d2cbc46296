import { deviceStore } from "#/platform/stores";
import { noticeOwnWords } from "./ownWords";

export type CacheKey = `cache:${string}`;
const isCacheKey = (key: string): key is CacheKey => key.startsWith("cache:");

/** Keeps an answer so that its page shows something at once the next time. */
export function cacheSet(key: CacheKey, data: unknown, hours = 24) {
  // Nobody asks again for what was kept under an earlier day: reading removes what has expired.
  for (const other of deviceStore.keys()) if (isCacheKey(other)) cacheGet(other);
  deviceStore.set(key, { data, expiresAt: Date.now() + hours * 3_600_000 });
}

export function cacheGet<Data>(key: CacheKey): Data | null {
  const entry = deviceStore.get(key) as { data?: Data; expiresAt?: unknown } | null | undefined;
  if (typeof entry !== "object" || entry === null || typeof entry.expiresAt !== "number") return null;
  if (Date.now() < entry.expiresAt) {
    noticeOwnWords(entry.data);
    return entry.data ?? null;
  }
  if (entry.data !== undefined) deviceStore.remove(key);
  return null;
}

export function cacheClear(prefix: CacheKey) {
  for (const key of deviceStore.keys()) if (key.startsWith(prefix)) deviceStore.remove(key);
}
