import * as v from "valibot";
import { chartOf } from "#/backend/accounts/births";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { digits, text } from "#/backend/checks";
import { openRoute, route } from "#/backend/route";

const date = v.object({ month: digits(1, 12), day: digits(1, 31) });

/** True answers as long as there are no people, so that the pages around them show their empty views. */
export const celebrityRoutes = [
  openRoute("GET /celebrities/avatar", { query: v.object({ name: text(100) }) }, () => ({ url: "" })),
  openRoute("GET /celebrities/historic", { query: date }, () => ({ events: [] })),
  openRoute("GET /celebrities/birth/:month/:day", { params: date }, () => ({ list: [] })),
  route("GET /celebrities/match", {}, ({ db, user }) => {
    const chart = chartOf(db, user.id);
    return {
      celebrity: null,
      match_score: 0,
      all_siblings: [],
      ...(chart && { user_bazi: chartSnapshot(chart) }),
    };
  }),
];
