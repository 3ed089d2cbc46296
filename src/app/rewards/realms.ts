import type { RealmCode } from "#/contract/gamification";
import { lastLevel, realmBands } from "#/contract/rewards";

export function levelToRealm(level: number): RealmCode {
  const whole = Math.min(lastLevel, Math.max(1, Math.floor(level)));
  return realmBands.find(([, last]) => whole <= last)?.[0] ?? "realm_01";
}
