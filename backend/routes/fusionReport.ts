/*
 * Serves one combined reading per user, in one language at a time. Generating starts the writing
 * without waiting and answers with a job status; the page asks for that status until it is done
 * and then reads the text. Reading adds facts worked out afresh from the birth on the report.
 */
import * as v from "valibot";
import { chartBirth } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import { natalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { notWritten } from "#/backend/failure";
import type { ReportKey } from "#/backend/reports/desk";
import { jobStatus } from "#/backend/reports/jobStatus";
import { route, slowRoute } from "#/backend/route";
import { dayMasterText } from "#/backend/texts/chart/baziChart";
import type { FusionText } from "#/backend/texts/fusion/fusion";

/**
 * The language is not in the key, so an English reading replaces the Chinese one.
 */
const keyOf = (user: User): ReportKey => ({ user_id: user.id, kind: "fusion", year: 0 });

export const fusionReportRoutes = [
  route("GET /fusion-report", {}, ({ reports, user, lang }) => {
    const report = reports.read<FusionText>(keyOf(user));
    const birth = report && chartBirth(report.birth);
    if (!birth) throw notWritten();
    const chart = natalChart(birth);
    // The text keeps the language it was written in, while the day master follows the language of
    // the request, so the two can differ when lang_mismatch is true.
    return {
      ...report.text,
      lang: report.lang,
      lang_mismatch: report.lang !== lang,
      can_generate_en: report.lang === "zh",
      stale: report.isStale,
      eastern_facts: {
        four_pillars: chartSnapshot(chart).four_pillars,
        day_master: dayMasterText(stemOf(chart.day), lang),
      },
    };
  }),
  slowRoute(
    "POST /fusion-report/generate-async",
    { query: v.object({ lang: v.optional(v.picklist(["zh", "en"])) }) },
    (call) => {
      const { reports, user, query } = call;
      const lang = query.lang ?? call.lang;
      const written = reports.read(keyOf(user));
      // With nothing written the left side is undefined and the test fails, so a first request
      // writes too. A Chinese reading held and "en" asked for also leads to a new writing.
      const isThere = written?.lang === lang && !written.isStale;
      // The page asks for the end of it by and by.
      if (!isThere) reports.write({ ...keyOf(user), lang, tier: "" }).catch(() => {});
      // Asked after the writing has been started, so the first answer can already say
      // "generating".
      return jobStatus(call, keyOf(user));
    },
  ),
  route("GET /fusion-report/status", {}, (call) => jobStatus(call, keyOf(call.user))),
];
