import { type DeviceKey, type DeviceValues, deviceKeyRow, plainKeys, type tabKeys } from "./storeKeys";
import type { Stop } from "./timers";

// Even reading `window.localStorage` throws where storage is blocked, so each call looks it up anew.
const local = () => window.localStorage;
const session = () => window.sessionStorage;

function fromText(text: string | null): unknown {
  if (text === null) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Keeps values with their type. Every call may throw: storage can be full or blocked. */
export const deviceStore = {
  get: <Key extends DeviceKey>(key: Key) => fromText(local().getItem(key)) as DeviceValues[Key] | undefined,
  set<Key extends DeviceKey>(key: Key, value: DeviceValues[Key]) {
    local().setItem(key, JSON.stringify(value));
  },
  remove(key: DeviceKey) {
    local().removeItem(key);
  },
  keys: () => Object.keys(local()).filter((key): key is DeviceKey => deviceKeyRow(key) !== undefined),
  /** Tells of a change made by another open window of the app. */
  onChangedElsewhere(key: DeviceKey, fn: (removed: boolean) => void): Stop {
    const listener = (event: StorageEvent) => {
      if (event.key === key || event.key === null) fn(event.newValue === null);
    };
    window.addEventListener("storage", listener);
    return () => window.removeEventListener("storage", listener);
  },
};

function textStore<Key extends string>(storage: () => Storage) {
  return {
    get: (key: Key): string | undefined => storage().getItem(key) ?? undefined,
    set: (key: Key, text: string) => storage().setItem(key, text),
    remove: (key: Key) => storage().removeItem(key),
  };
}

export const plainStore = textStore<(typeof plainKeys)[number]>(local);
export const tabStore = textStore<(typeof tabKeys)[number]>(session);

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

/** Removes every stored value but the session, key by key: an interruption must not sign anyone out. */
export function clearStores() {
  for (const key of deviceStore.keys())
    if (key !== "token" && key !== "refresh_token") deviceStore.remove(key);
  for (const key of plainKeys) plainStore.remove(key);
}
