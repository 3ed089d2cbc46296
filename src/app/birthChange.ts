import { cacheClear } from "./cache";

let changes = 0;

/** Another number once the user's birth data have changed: what was said about the earlier ones is over. */
export const birthChanges = () => changes;

/** Pages ask anew when they are shown next, those too that load only once. */
export function forgetEarlierBirth() {
  changes++;
  cacheClear("cache:");
}
