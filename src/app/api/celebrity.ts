/*
 * Reads celebrities by name, match or birthday, and reads and edits the user's collection. Only a
 * match that may pick somebody new is wrapped in changing.
 */
import { call } from "./client";
import { changing } from "./shared";

export const celebrityApi = {
  getAvatar: (name: string) => call("GET /celebrities/avatar", { query: { name } }),
  match(refresh = false, celeb_id?: number | string, fast = false) {
    // A false fast becomes undefined, while refresh is passed on even when false. Since celeb_id
    // is compared with undefined, an id of 0 counts as a choice too.
    const ask = () =>
      call("GET /celebrities/match", { query: { refresh, celeb_id, fast: fast || undefined } });
    // Somebody else is the person of the day from then on.
    return refresh || celeb_id !== undefined ? changing(ask) : ask();
  },
  listByBirthday: (month: number, day: number) =>
    call("GET /celebrities/birth/:month/:day", { params: { month, day } }),
  getHistoric: (month: number, day: number) => call("GET /celebrities/historic", { query: { month, day } }),
};

export const collectionApi = {
  list: () => call("GET /collections"),
  getCompendium: () => call("GET /collections/compendium"),
  add: (id: number) => call("POST /collections/:id", { params: { id } }),
  remove: (id: number) => call("DELETE /collections/:id", { params: { id } }),
};
