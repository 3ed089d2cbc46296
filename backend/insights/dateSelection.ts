import type { Route } from "#/backend/route";

export const dateSelectionRoutes: Route[] = [];
