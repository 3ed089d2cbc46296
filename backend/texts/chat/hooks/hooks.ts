import type { ActLines } from "#/backend/texts/chat/acts/act";
import { ahead } from "./ahead";
import { boss } from "./boss";
import { child } from "./child";
import { classmate } from "./classmate";
import { count } from "./count";
import { coworker } from "./coworker";
import { days } from "./days";
import { early } from "./early";
import { friend } from "./friend";
import { grandchild } from "./grandchild";
import { grandparent } from "./grandparent";
import { hours } from "./hours";
import { inLaw } from "./inLaw";
import { late } from "./late";
import { minutes } from "./minutes";
import { months } from "./months";
import { named } from "./named";
import { neighbor } from "./neighbor";
import { parent } from "./parent";
import { partner } from "./partner";
import { roommate } from "./roommate";
import { sibling } from "./sibling";
import { teacher } from "./teacher";
import { weeks } from "./weeks";
import { years } from "./years";

/** Lines that take up something of the message itself, by what it is. */
export const hooks = {
  ...{ years, months, weeks, days, hours, minutes, count, ahead, late, early },
  ...{ partner, parent, child, sibling, grandparent, grandchild, inLaw },
  ...{ friend, roommate, boss, coworker, neighbor, teacher, classmate, named },
} satisfies Record<string, ActLines>;
export type HookName = keyof typeof hooks;
