import { deviceStore } from "#/platform/stores";

type CacheKey = `cache:${string}`;

/** Keeps an answer so that its page shows something at once the next time. A full store is no failure. */
export function cacheSet(key: CacheKey, data: unknown, hours = 24) {
  try {
    deviceStore.set(key, { data, expiresAt: Date.now() + hours * 3_600_000 });
  } catch {}
}

export function cacheGet<Data>(key: CacheKey): Data | null {
  try {
    const entry = deviceStore.get(key) as { data?: Data; expiresAt?: unknown } | null | undefined;
    if (typeof entry !== "object" || entry === null || typeof entry.expiresAt !== "number") return null;
    if (Date.now() < entry.expiresAt) return entry.data ?? null;
    if (entry.data !== undefined) deviceStore.remove(key);
  } catch {}
  return null;
}

export function cacheClear(prefix: CacheKey) {
  try {
    for (const key of deviceStore.keys()) if (key.startsWith(prefix)) deviceStore.remove(key);
  } catch {}
}
