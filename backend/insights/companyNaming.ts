/*
 * Adds no endpoint, as the exported route list is empty.
 */
import type { Route } from "#/backend/route";

export const companyNamingRoutes: Route[] = [];
