/*
 * Exports an empty list of routes, so it serves nothing.
 */
import type { Route } from "#/backend/route";

export const baziRoutes: Route[] = [];
