import type { CelebrityMatch } from "#/contract/celebrity";
import { log } from "./log";
import type { Stop } from "./timers";

interface AppEvents {
  "gamification:levelup": { from: number; to: number; realm_code: string };
  "gamification:updated": undefined;
  /** Somebody else for the person of the day. */
  "match:chosen": CelebrityMatch;
  "user:updated": undefined;
}

type Name = keyof AppEvents;
type Listener = (payload: never) => void;

const listeners = new Map<Name, Listener[]>();
const raised: (() => void)[] = [];
let telling = false;

export const events = {
  on<Event extends Name>(name: Event, fn: (payload: AppEvents[Event]) => void): Stop {
    // A function of its own, so that the same one may listen twice and stop once.
    const listener: Listener = (payload) => fn(payload);
    listeners.set(name, [...(listeners.get(name) ?? []), listener]);
    return () => {
      listeners.set(
        name,
        (listeners.get(name) ?? []).filter((other) => other !== listener),
      );
    };
  },

  /** Calls all listeners before it returns; an event raised by a listener follows the present one. */
  emit<Event extends Name>(
    name: Event,
    ...[payload]: AppEvents[Event] extends undefined ? [] : [AppEvents[Event]]
  ) {
    raised.push(() => {
      for (const listener of listeners.get(name) ?? []) {
        try {
          listener(payload as never);
        } catch (error) {
          log.error("[event]", name, error);
        }
      }
    });
    if (telling) return;
    telling = true;
    for (let tell = raised.shift(); tell; tell = raised.shift()) tell();
    telling = false;
  },
};
