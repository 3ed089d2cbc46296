import type { Lines } from "#/backend/texts/chat/lines";
import { ahead } from "./ahead";
import { days } from "./days";
import { early } from "./early";
import { hours } from "./hours";
import { late } from "./late";
import { minutes } from "./minutes";
import { months } from "./months";
import { sum } from "./sum";
import { weeks } from "./weeks";
import { years } from "./years";

/** Lines that take up something of the message itself, by what it is. */
export const hooks = {
  ...{ years, months, weeks, days, hours, minutes, ahead, late, early, sum },
} satisfies Record<string, Lines>;
export type HookName = keyof typeof hooks;
