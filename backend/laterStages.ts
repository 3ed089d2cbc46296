import type { Context } from "hono";
import { bearer, signedIn } from "./accounts/sessions";
import type { Service } from "./call";
import { Failure, sessionOver } from "./failure";
import { refuseGuest } from "./guests";

/** Open to guests: asking them to sign in would not help. */
const open = /^\/(almanac|celebrities)\//;

/** Operations that are not built yet still tell guests and lapsed sessions apart. */
export const laterStages = (service: Service) => (context: Context) => {
  const path = context.req.path.slice("/api/v1".length);
  const token = bearer(context);
  if (!token && !open.test(path)) throw refuseGuest(path);
  if (token && !signedIn(service, token)) throw sessionOver();
  throw new Failure(501, { zh: "此功能尚未开放", en: "This is not available yet." });
};
