import { log } from "./log";
import { type DeviceKey, type DeviceValues, deviceKeyRow, plainKeys, type tabKeys } from "./storeKeys";
import type { Stop } from "./timers";

// Even reading `window.localStorage` throws where storage is blocked, so each call looks it up anew.
const local = () => window.localStorage;
const session = () => window.sessionStorage;

function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}

/** Texts that stay. Full or blocked storage stops nobody: what is not there is undefined. */
function textStore<Key extends string>(storage: () => Storage) {
  return {
    get: (key: Key) => attempt(() => storage().getItem(key)) ?? undefined,
    /** False when it could not be kept. */
    set(key: Key, text: string) {
      try {
        storage().setItem(key, text);
        return true;
      } catch (error) {
        log.warn("[store]", key, error);
        return false;
      }
    },
    remove: (key: Key) => attempt(() => storage().removeItem(key)),
  };
}

export const plainStore = textStore<(typeof plainKeys)[number]>(local);
export const tabStore = textStore<(typeof tabKeys)[number]>(session);
const jsonStore = textStore<DeviceKey>(local);

const ownKeys = () => Object.keys(local()).filter((key): key is DeviceKey => deviceKeyRow(key) !== undefined);

/** The same for values, which keep their type. */
export const deviceStore = {
  get: <Key extends DeviceKey>(key: Key): DeviceValues[Key] | undefined =>
    attempt(() => JSON.parse(jsonStore.get(key) ?? "null")) ?? undefined,
  /** False when it could not be kept. */
  set: <Key extends DeviceKey>(key: Key, value: DeviceValues[Key]) =>
    jsonStore.set(key, JSON.stringify(value)),
  remove: jsonStore.remove,
  keys: () => attempt(ownKeys) ?? [],
  /** Tells of a change made by another open window of the app. */
  onChangedElsewhere(key: DeviceKey, fn: (removed: boolean) => void): Stop {
    const listener = (event: StorageEvent) => {
      if (event.key === key || event.key === null) fn(event.newValue === null);
    };
    window.addEventListener("storage", listener);
    return () => window.removeEventListener("storage", listener);
  },
};

/**
 * Removes all that belongs to the signed-in user, so that the next one sees none of it. After an
 * expired session the half-filled sign-in form stays: that is when it helps.
 */
export function forgetUser({ expired = false } = {}) {
  for (const key of deviceStore.keys()) {
    const ownPhoto = key.startsWith("poster_template_") && deviceStore.get(key) === "custom";
    if (deviceKeyRow(key)?.belongsTo !== "user" && !ownPhoto) continue;
    if (!(expired && key === "login_draft")) deviceStore.remove(key);
  }
}

/**
 * Removes every stored value but the session, key by key: an interruption must not sign anyone out.
 * Throws where storage is blocked.
 */
export function clearStores() {
  for (const key of ownKeys()) if (key !== "token" && key !== "refresh_token") deviceStore.remove(key);
  for (const key of plainKeys) plainStore.remove(key);
}
