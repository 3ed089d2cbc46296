/*
 * Exports a route list, typed as Route[], that holds no entries.
 */
import type { Route } from "#/backend/route";

export const tarotRoutes: Route[] = [];
