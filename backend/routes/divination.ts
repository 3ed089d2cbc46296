import { route } from "#/backend/route";

/** True as long as none can be drawn. */
export const divinationRoutes = [route("GET /divinations/today", {}, () => ({}))];
