/*
 * Keeps one report per user, written on request in a tier and a language, and shows it together
 * with the chart it rests on. The reports desk on the call is the shared state: routes write under
 * keyOf and read through the same key. Teaser, refresh and unlock wait for the writing and then
 * read the result, while generate-async starts it and answers with a job status that the page asks
 * for later. Routes with an id in the path go through recordOf first.
 */
import * as v from "valibot";
import { birthOf, chartBirth } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Call, Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { flag, id } from "#/backend/checks";
import { timeAt } from "#/backend/days";
import { notWritten } from "#/backend/failure";
import { isLarger, type ReportKey } from "#/backend/reports/desk";
import { jobStatus } from "#/backend/reports/jobStatus";
import { rereadOf } from "#/backend/reports/reread";
import { route, slowRoute } from "#/backend/route";
import { dayunCurve } from "#/backend/texts/chart/baziChart";
import type { EditionText } from "#/backend/texts/edition/edition";
import type { FateBookX2 } from "#/contract/collectorsEdition";

const lang = v.optional(v.picklist(["zh", "en"]));
/**
 * Neither tier nor language is part of the key, so a full book takes the place of a teaser instead
 * of standing beside it.
 */
const keyOf = (user: User): ReportKey => ({ user_id: user.id, kind: "edition", year: 0 });

const reportOf = ({ reports }: Visit, user: User) => reports.read<EditionText>(keyOf(user));

/** The user's own record, by the id that the page knows. */
function recordOf(call: Call<{ params: { id: number } }, User>) {
  const report = reportOf(call, call.user);
  // Without a report the left side is undefined, which equals no number, so a missing book and an
  // id that is not the user's end in the same refusal.
  if (report?.id !== call.params.id) throw notWritten();
  return report;
}

/**
 * One incomplete chapter makes the book unfinished; an empty list of chapters counts as whole.
 */
const isWhole = ({ chapters }: EditionText) => chapters.every(({ incomplete }) => !incomplete);

function readEdition(visit: Visit, user: User): FateBookX2 {
  const report = reportOf(visit, user);
  // The chart comes from the birth on the report, so the table fits the text even after the user
  // has changed their birth. The reread field below gets the birth held now.
  const birth = report && chartBirth(report.birth);
  if (!birth) throw notWritten();
  const chart = natalChart(birth);
  const { four_pillars, ten_gods, na_yin, hidden_gans } = chartSnapshot(chart);
  const { year, month, day, hour } = birth;
  const { da_yun, current_dayun } = dayunCurve(
    { id: user.id, chart, birthYear: year },
    visit.lang,
    visit.today,
  );
  // The text is spread first, so the fields named after it win where both have the same name. The
  // hour is tested by type, which keeps an hour of 0.
  return {
    ...report.text,
    id: report.id,
    tier: report.tier || "teaser",
    lang: report.lang,
    stale: report.isStale,
    can_generate_en: report.lang === "zh",
    gen_status: jobStatus(visit, keyOf(user)).status === "generating" ? "pending" : "done",
    report_complete: isWhole(report.text),
    cover: {
      nickname: user.nickname,
      na_yin: na_yin.year,
      created_at: timeAt(report.written_at, visit.offset),
    },
    chart_table: {
      four_pillars,
      ten_gods,
      na_yin,
      hidden_gans,
      birth: { year, month, day, ...(typeof hour === "number" && { hour }) },
    },
    da_yun,
    ...(current_dayun && { current_dayun }),
    reread: rereadOf(birthOf(visit.db, user.id), visit, report.created_at),
  };
}

export const collectorsEditionRoutes = [
  route("GET /fate-books/fate-book-x2", {}, (call) => readEdition(call, call.user)),
  slowRoute(
    "POST /fate-books/fate-book-x2/generate",
    { query: v.object({ tier: v.literal("teaser"), lang }) },
    async (call) => {
      const { reports, user, query } = call;
      const written = reportOf(call, user);
      const wanted = query.lang ?? call.lang;
      // Pages also ask for a teaser when reading failed: a larger book stays as it is.
      if (!written || (written.tier === "teaser" && written.lang !== wanted)) {
        // With a Chinese teaser held and "en" wanted, the teaser is written anew; a Chinese full
        // book would come back in Chinese.
        await reports.write({ ...keyOf(user), lang: wanted, tier: "teaser" });
      }
      return readEdition(call, user);
    },
  ),
  slowRoute(
    "POST /fate-books/fate-book-x2/:id/generate-async",
    { params: id, query: v.object({ tier: v.picklist(["standard", "full"]), lang }) },
    (call) => {
      const { text, isStale, ...written } = recordOf(call);
      // A smaller request does not shrink the book: "standard" asked while "full" is held stays
      // "full".
      const tier = isLarger(call.query.tier, written.tier) ? call.query.tier : written.tier;
      const wanted = call.query.lang ?? written.lang;
      const isThere = tier === written.tier && wanted === written.lang && isWhole(text) && !isStale;
      // The page asks for the end of it by and by.
      if (!isThere) call.reports.write({ ...keyOf(call.user), lang: wanted, tier }).catch(() => {});
      return jobStatus(call, keyOf(call.user));
    },
  ),
  route("GET /fate-books/fate-book-x2/:id/status", { params: id }, (call) => {
    // Called for its check of the id alone; the status itself is found by the user's key.
    recordOf(call);
    return jobStatus(call, keyOf(call.user));
  }),
  route("GET /fate-books/fate-book-x2/prewarm/status", {}, ({ reports, user }) => {
    const job = reports.state(keyOf(user));
    if (job?.state !== "generating" || job.tier === "teaser") return { generating: [], states: {} };
    return { generating: [`x2_${job.tier}`], states: { [`x2_${job.tier}`]: "writing" } };
  }),
  slowRoute("POST /fate-books/fate-book-x2/:id/refresh", { params: id }, async (call) => {
    const { tier, lang, text } = recordOf(call);
    await call.reports.write({ ...keyOf(call.user), tier, lang });
    // The record must keep its id through the writing, or this second lookup refuses.
    const renewed = recordOf(call);
    // Chapters are compared by position. With five before and six after, one of them reworded, the
    // count is 2: the reworded one and the sixth, which has nothing to match.
    const isNew = renewed.text.chapters.map(
      (chapter, i) => JSON.stringify(chapter) !== JSON.stringify(text.chapters[i]),
    );
    return {
      refreshed_at: timeAt(renewed.written_at, call.offset),
      sections_added: isNew.filter(Boolean).length,
    };
  }),
  slowRoute(
    "POST /fate-books/fate-book-x2/unlock/full",
    { query: v.object({ force: flag }) },
    async (call) => {
      const { reports, user, query } = call;
      const written = reportOf(call, user);
      // Staleness does not count here: a whole full book that is out of date comes back unchanged
      // unless force is set.
      const isThere = written?.tier === "full" && isWhole(written.text);
      if (query.force || !isThere) {
        await reports.write({ ...keyOf(user), lang: written?.lang ?? call.lang, tier: "full" });
      }
      return readEdition(call, user);
    },
  ),
];
