import { route } from "#/backend/route";

/** True as long as no reading can be asked for. */
export const insightRoutes = [route("GET /insights/history", {}, () => ({ list: [], total: 0 }))];
