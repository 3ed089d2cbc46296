import type { Route } from "./route";
import { almanacRoutes } from "./routes/almanac";
import { appServiceRoutes } from "./routes/appService";
import { authRoutes } from "./routes/auth";
import { beginningRoutes } from "./routes/beginnings";
import { chartRoutes } from "./routes/chart";
import { dailySignRoutes } from "./routes/dailySign";
import { fortuneRoutes } from "./routes/fortune";
import { gamificationRoutes } from "./routes/gamification";
import { peopleRoutes } from "./routes/people";
import { pushRoutes } from "./routes/push";
import { userRoutes } from "./routes/user";

export const routes: Route[] = [
  ...authRoutes,
  ...userRoutes,
  ...dailySignRoutes,
  ...fortuneRoutes,
  ...gamificationRoutes,
  ...peopleRoutes,
  ...pushRoutes,
  ...appServiceRoutes,
  ...chartRoutes,
  ...almanacRoutes,
  ...beginningRoutes,
];
