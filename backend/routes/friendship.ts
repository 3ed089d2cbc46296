import { route } from "#/backend/route";

/** True as long as nobody can have friends. */
export const friendshipRoutes = [route("GET /friendships", {}, () => ({ list: [], total: 0 }))];
