import { route } from "#/backend/route";

/** True as long as none can be drawn. */
export const talismanRoutes = [route("GET /talismans/today", {}, () => ({}))];
