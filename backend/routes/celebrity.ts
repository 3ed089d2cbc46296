/*
 * Shows famous people and events of a calendar day, and matches a signed-in user with somebody who
 * shares their birthday. The match goes from the birth record to the people born on that day,
 * picks one of them, marks the whole group as chosen or collected, and adds score and texts. Each
 * missing piece ends the way early with an answer that pages can still draw.
 */
import * as v from "valibot";
import { birthOf, chartOf } from "#/backend/accounts/births";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { digits, flag, text } from "#/backend/checks";
import { collectedPeople } from "#/backend/people/collection";
import { famousRecord } from "#/backend/people/famousRecord";
import { meet } from "#/backend/people/match/meeting";
import { matchTexts } from "#/backend/people/match/texts";
import { bornOn, eventsOn } from "#/backend/people/people";
import { personOfTheDay } from "#/backend/people/personOfTheDay";
import { openRoute, route } from "#/backend/route";

/**
 * Month and day are checked separately, so 30 February gets through to the lookup.
 */
const date = { month: digits(1, 12), day: digits(1, 31) };
const wanted = v.object({
  refresh: flag,
  fast: flag,
  celeb_id: v.optional(digits(1, Number.MAX_SAFE_INTEGER)),
});

/** Never discouraging: it is about two people who share a birthday. */
const leastScore = 50;

export const celebrityRoutes = [
  // The app brings no portraits: pages draw the initial of the name.
  openRoute("GET /celebrities/avatar", { query: v.object({ name: text(100) }) }, () => ({ url: "" })),
  openRoute("GET /celebrities/historic", { query: v.object(date) }, ({ query }) => ({
    events: eventsOn(query.month, query.day).map(({ year, cn, en }) => ({ year, zh: cn, en })),
  })),
  openRoute("GET /celebrities/birth/:month/:day", { params: v.object(date) }, ({ params }) => ({
    list: bornOn(params.month, params.day).map((person) => ({
      name_cn: person.name_cn,
      name_en: person.name_en,
      occupation_str: person.occupation_cn,
      occupation_str_en: person.occupation_en,
      birth_year: Number(person.born.slice(0, 4)),
    })),
  })),
  route("GET /celebrities/match", { query: wanted }, (call) => {
    const { db, user, lang, query } = call;
    const { year, month, day } = birthOf(db, user.id);
    const chart = chartOf(db, user.id);
    // Without a chart or a full date there is nobody to compare, so this answer lacks user_bazi
    // too; the later one for a day without a chosen person has it.
    if (!chart || !year || !month || !day) return { celebrity: null, match_score: 0, all_siblings: [] };

    const born = bornOn(month, day);
    // The refresh flag asks for the next person, celeb_id for a certain one; both are handed over,
    // and personOfTheDay settles which counts.
    const shown = personOfTheDay(call, user.id, born, { next: query.refresh, chosen: query.celeb_id });
    const collected = new Set(collectedPeople(db, user.id).map(({ person_id }) => person_id));
    // The chosen person is recognised by object identity, so personOfTheDay has to return an
    // element of this very list and not a copy.
    const siblings = born.map((person) =>
      famousRecord(person, lang, { isPrimary: person === shown, isCollected: collected.has(person.id) }),
    );
    const user_bazi = chartSnapshot(chart);
    if (!shown) return { celebrity: null, match_score: 0, all_siblings: [], user_bazi };
    const reader = { chart, year, month, day };
    // The score has a floor: 37 is shown as 50, while 72 stays 72. With the fast flag the texts
    // are left out; spreading false adds no keys, so the fields are missing rather than empty.
    return {
      celebrity: siblings.find(({ id }) => id === shown.id) ?? null,
      match_score: Math.max(leastScore, meet(reader, shown).match.score),
      all_siblings: siblings,
      user_bazi,
      ...(!query.fast && matchTexts(reader, born, shown, lang)),
    };
  }),
];
