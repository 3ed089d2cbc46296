/*
 * Serves the birth chart, its curve and plain reading, and the archive that gathers everything a
 * user has. The first two also answer guests, passing null where a person would be; the others
 * need a user. The archive writes nothing: it joins kept readings, sticks, questions and finished
 * books with a snapshot of the chart.
 */
import * as v from "valibot";
import { type BirthRecord, birthOf, chartOf, personOf } from "#/backend/accounts/births";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { questionsAsked } from "#/backend/chat/chats";
import { keptReadings } from "#/backend/insights/kept";
import type { ReportKind } from "#/backend/reports/desk";
import { openRoute, route } from "#/backend/route";
import { keptSticks } from "#/backend/sticks/kept";
import { baziChart, dayunCurve } from "#/backend/texts/chart/baziChart";
import { chartSummary } from "#/backend/texts/chart/chartPoints";
import { plainReading } from "#/backend/texts/chart/plainReading";
import { isCharted } from "#/backend/texts/day/dayTheme";
import type { EditionText } from "#/backend/texts/edition/edition";
import type { FateBookText } from "#/backend/texts/fateBook/fateBook";
import type { FortuneBookText } from "#/backend/texts/fortuneBook/fortuneBook";
import type { Lang } from "#/contract/common";

/**
 * Turns "0" and "1" into numbers and leaves a missing value undefined, which the chart route
 * treats like 1.
 */
const polish = v.object({
  polish: v.optional(
    v.pipe(
      v.picklist(["0", "1"]),
      v.transform((text) => (text === "1" ? 1 : 0)),
    ),
  ),
});

/** What a chart was reckoned without; the page turns it into a wish for what is missing. */
function chartNote({ hour, longitude }: BirthRecord) {
  // Compared with null because 0 is a real hour, midnight, just as longitude 0 is a real place. If
  // both are missing, the note speaks of the hour alone.
  if (hour === null) return "生时不详，按年、月、日三柱推算";
  return longitude === null ? "按公历推算，仅供参考" : "";
}

/**
 * The same keys as a real reading, so the page needs no special case for a user without a chart.
 */
const noReading = { day_master: "", elements: "", pillars: "", closing: "" };

export const chartRoutes = [
  openRoute("GET /bazi/chart", { query: polish }, ({ db, user, lang, today, query }) => {
    const person = user && personOf(db, user.id);
    const record = baziChart(person, lang, today);
    // Only an explicit 0 keeps the plain summary; the richer one also needs a person with a chart.
    return isCharted(person) && query.polish !== 0
      ? { ...record, summary: chartSummary(person, lang, today) }
      : record;
  }),
  openRoute("GET /bazi/dayun-curve", {}, ({ db, user, lang, today }) =>
    dayunCurve(user && personOf(db, user.id), lang, today),
  ),
  route("GET /bazi/plain-reading", {}, ({ db, user, lang, today }) => {
    const person = personOf(db, user.id);
    return isCharted(person) ? plainReading(person, lang, today) : noReading;
  }),
  route("GET /users/me/archive", {}, (call) => {
    const { db, user, lang, today, reports } = call;
    const sticks = keptSticks(call, user);
    const readings = keptReadings(call, user);
    // Newest first, by comparing the times as text. That holds as long as readings and sticks
    // write created_at in the same sortable form.
    const timeline = [...readings, ...sticks].sort((one, other) =>
      other.created_at.localeCompare(one.created_at),
    );
    const questions = questionsAsked(call, user);
    const chart = chartOf(db, user.id);
    const year = Number(today.slice(0, 4));
    // The fate book and the edition are filed under year 0, since they belong to no year. The
    // annual book is read under the current one: on 2026-03-05 that is 2026, and a book for 2025
    // would not appear.
    const readBook = <Text>(kind: ReportKind, of = 0) =>
      reports.read<Text>({ user_id: user.id, kind, year: of })?.text;
    const lite = readBook<Record<Lang, FateBookText>>("fate");
    const edition = readBook<EditionText>("edition");
    const annual = readBook<FortuneBookText>("fortune", year);
    // The fate book holds a text for each language and shows the one asked for; the edition has a
    // single text and shows it in whatever language it was written. Spreading a missing annual
    // book adds no key.
    return {
      stats: {
        insight_total: readings.length,
        divination_total: sticks.length,
        archive_total: timeline.length,
      },
      timeline,
      qa_total: questions.length,
      qa_list: questions,
      fate_books: {
        lite: { exists: Boolean(lite), summary: lite?.[lang].summary ?? "" },
        x2: { exists: Boolean(edition), summary: edition?.summary ?? "" },
        ...(annual && {
          annual: {
            exists: true,
            year,
            year_ganzhi: annual.year_ganzhi,
            yearly_theme: annual.yearly_theme,
            summary: annual.summary,
          },
        }),
      },
      bazi: chart ? { ...chartSnapshot(chart), note: chartNote(birthOf(db, user.id)) } : null,
    };
  }),
];
