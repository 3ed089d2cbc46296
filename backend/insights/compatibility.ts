import type { Route } from "#/backend/route";

export const compatibilityRoutes: Route[] = [];
