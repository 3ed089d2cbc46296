import type { Route } from "#/backend/route";

export const ichingRoutes: Route[] = [];
