/*
 * Gathers the route lists of the feature modules into one table and puts it in the order in which
 * addresses are matched. The spread lists keep the operation of each route in their type, so the
 * compiler can compare what is answered with what the contract promises, uploads and streams
 * included. When the module loads, inOrder refuses two routes for one place and sorts the rest. A
 * new module takes part once it is both imported here and spread into the list.
 */
import type { Operation, Streams, Uploads } from "#/contract/operations";
import type { Route } from "./route";
import { almanacRoutes } from "./routes/almanac";
import { appServiceRoutes } from "./routes/appService";
import { authRoutes } from "./routes/auth";
import { celebrityRoutes } from "./routes/celebrity";
import { chartRoutes } from "./routes/chart";
import { chatRoutes } from "./routes/chat";
import { collectionRoutes } from "./routes/collection";
import { collectorsEditionRoutes } from "./routes/collectorsEdition";
import { dailySignRoutes } from "./routes/dailySign";
import { divinationRoutes } from "./routes/divination";
import { driftRoutes } from "./routes/drift";
import { extensionRoutes } from "./routes/extension";
import { fateBookRoutes } from "./routes/fateBook";
import { fortuneRoutes } from "./routes/fortune";
import { friendshipRoutes } from "./routes/friendship";
import { fusionReportRoutes } from "./routes/fusionReport";
import { gamificationRoutes } from "./routes/gamification";
import { growthJournalRoutes } from "./routes/growthJournal";
import { insightRoutes } from "./routes/insight";
import { peopleRoutes } from "./routes/people";
import { pushRoutes } from "./routes/push";
import { talismanRoutes } from "./routes/talisman";
import { userRoutes } from "./routes/user";

/** The first route that fits an address answers: none may stand twice, and /x/today comes before /x/:date. */
export function inOrder(routes: Route<string>[]) {
  const places = new Map<string, Route<string>>();
  for (const route of routes) {
    // The name of a parameter doesn't count: "GET /x/:id" and "GET /x/:key" both become "GET /x/~"
    // and collide. The tilde sorts after letters and digits, so "GET /almanac/today" lands before
    // "GET /almanac/~".
    const place = route.operation.replace(/:\w+/g, "~");
    if (places.has(place)) throw new Error(`${route.operation} is answered in two places.`);
    places.set(place, route);
  }
  // Map keys are unique, so the comparison never meets two equal places and needs no zero.
  return [...places].sort(([one], [other]) => (one < other ? -1 : 1)).map(([, route]) => route);
}

const answered = [
  ...almanacRoutes,
  ...appServiceRoutes,
  ...authRoutes,
  ...celebrityRoutes,
  ...chartRoutes,
  ...chatRoutes,
  ...collectionRoutes,
  ...collectorsEditionRoutes,
  ...dailySignRoutes,
  ...divinationRoutes,
  ...driftRoutes,
  ...fortuneRoutes,
  ...fateBookRoutes,
  ...fusionReportRoutes,
  ...extensionRoutes,
  ...friendshipRoutes,
  ...gamificationRoutes,
  ...growthJournalRoutes,
  ...insightRoutes,
  ...peopleRoutes,
  ...pushRoutes,
  ...talismanRoutes,
  ...userRoutes,
];

type Promised = Operation | keyof Uploads | keyof Streams;
/**
 * With nothing left over this is never, and the empty object below fits. A promised operation
 * without a route becomes a required key, which fails the type check.
 */
type Unanswered = Exclude<Promised, (typeof answered)[number]["operation"]>;
// The compiler names every operation here that the contract promises and no route answers.
void ({} satisfies Record<Unanswered, never>);

export const routes = inOrder(answered);
