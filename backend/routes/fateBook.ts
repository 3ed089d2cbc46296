/*
 * Serves two books from the reports desk: one for life, with its text in both languages, and one
 * for each year, in the language it was written in. Generating writes when no book is held or
 * force is set, waits for it, and then answers through the same function as plain reading. A book
 * out of date is still served, with a flag.
 */
import * as v from "valibot";
import { chartBirth, fortuneYear } from "#/backend/accounts/births";
import type { Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { almanacYear, flag } from "#/backend/checks";
import { dayAt, dayLength, timeAt } from "#/backend/days";
import { notWritten } from "#/backend/failure";
import { sameBorn } from "#/backend/people/sameBorn";
import type { ReportKey } from "#/backend/reports/desk";
import { route, slowRoute } from "#/backend/route";
import { type FateBookText, milestoneText } from "#/backend/texts/fateBook/fateBook";
import type { FortuneBookText } from "#/backend/texts/fortuneBook/fortuneBook";
import type { BilingualText, Lang } from "#/contract/common";
import type { FateBook, FortuneBook } from "#/contract/fateBook";

const order = v.object({ force: flag, lang: v.optional(v.picklist(["zh", "en"])) });
const ofYear = v.object({ year: v.optional(almanacYear) });
const keyOf = (user_id: number): ReportKey => ({ user_id, kind: "fate", year: 0 });
/**
 * The year is settled before the key is made, so a request without a year and one naming the
 * current year meet the same book. A year before the birth is refused here.
 */
const yearKey = (user_id: number, { db, today }: Visit, year?: number): ReportKey => ({
  user_id,
  kind: "fortune",
  year: fortuneYear(db, user_id, today, year),
});

/** Local days that both have had together, the first one included. */
const daysTogether = ({ at, offset }: Visit, since: number) =>
  (Date.parse(dayAt(at, offset)) - Date.parse(dayAt(since, offset))) / dayLength + 1;

function readFateBook(visit: Visit, userId: number, lang: Lang): FateBook {
  // The stored text is a pair of texts by language, so changing language needs no new writing.
  const report = visit.reports.read<Record<keyof BilingualText, FateBookText>>(keyOf(userId));
  const birth = report && chartBirth(report.birth);
  // A missing report and a birth that gives no chart end in the same answer.
  if (!birth) throw notWritten();
  // Counted from created_at, which renewal leaves alone: made on 5 March and read on 12 March
  // gives 7 days between and 1 added, so 8.
  const days = daysTogether(visit, report.created_at);
  return {
    ...report.text[lang],
    stale: report.isStale,
    days_accompanied: days,
    milestone_text: milestoneText(days, lang),
    bazi_snapshot: chartSnapshot(natalChart(birth)),
  };
}

/**
 * The language asked for does not choose the text here; it is compared with the book's own to set
 * lang_mismatch.
 */
function readFortuneBook({ reports, offset }: Visit, key: ReportKey, lang: Lang): FortuneBook {
  const report = reports.read<FortuneBookText>(key);
  const birth = report && chartBirth(report.birth);
  if (!birth) throw notWritten();
  return {
    ...report.text,
    created_at: timeAt(report.written_at, offset),
    stale: report.isStale,
    lang_mismatch: report.lang !== lang,
    bazi_snapshot: chartSnapshot(natalChart(birth)),
    same_born_celebs: sameBorn(report.birth),
  };
}

export const fateBookRoutes = [
  route("GET /fate-books/fate-book", {}, (call) => readFateBook(call, call.user.id, call.lang)),
  slowRoute("POST /fate-books/fate-book/generate", { query: order }, async (call) => {
    const { reports, user, query } = call;
    const key = keyOf(user.id);
    const lang = query.lang ?? call.lang;
    // The writing has to be awaited, as the reading below refuses when it finds no report.
    if (query.force || !reports.read(key)) await reports.write({ ...key, lang, tier: "" });
    return readFateBook(call, user.id, lang);
  }),
  route("GET /fate-books/fortune-book", { query: ofYear }, (call) =>
    readFortuneBook(call, yearKey(call.user.id, call, call.query.year), call.lang),
  ),
  slowRoute(
    "POST /fate-books/fortune-book/generate",
    { query: v.object({ ...order.entries, ...ofYear.entries }) },
    async (call) => {
      const { reports, user, query } = call;
      const key = yearKey(user.id, call, query.year);
      const lang = query.lang ?? call.lang;
      // Staleness and another language are no reason to write: without force the held book comes
      // back with its flags set.
      if (query.force || !reports.read(key)) await reports.write({ ...key, lang, tier: "" });
      return readFortuneBook(call, key, lang);
    },
  ),
];
