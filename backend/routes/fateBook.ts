import * as v from "valibot";
import { chartBirth } from "#/backend/accounts/births";
import type { Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { flag } from "#/backend/checks";
import { dayAt, dayLength } from "#/backend/days";
import { notWritten } from "#/backend/failure";
import type { ReportKey } from "#/backend/reports/desk";
import { route, slowRoute } from "#/backend/route";
import { type FateBookText, milestoneText } from "#/backend/texts/fateBook/fateBook";
import type { BilingualText, Lang } from "#/contract/common";
import type { FateBook } from "#/contract/fateBook";

const order = v.object({ force: flag, lang: v.optional(v.picklist(["zh", "en"])) });
const keyOf = (user_id: number): ReportKey => ({ user_id, kind: "fate", year: 0 });

/** Local days that both have had together, the first one included. */
const daysTogether = ({ at, offset }: Visit, since: number) =>
  (Date.parse(dayAt(at, offset)) - Date.parse(dayAt(since, offset))) / dayLength + 1;

function readFateBook(visit: Visit, userId: number, lang: Lang): FateBook {
  const report = visit.reports.read<Record<keyof BilingualText, FateBookText>>(keyOf(userId));
  const birth = report && chartBirth(report.birth);
  if (!birth) throw notWritten();
  const days = daysTogether(visit, report.created_at);
  return {
    ...report.text[lang],
    stale: report.isStale,
    days_accompanied: days,
    milestone_text: milestoneText(days, lang),
    bazi_snapshot: chartSnapshot(natalChart(birth)),
  };
}

export const fateBookRoutes = [
  route("GET /fate-books/fate-book", {}, (call) => readFateBook(call, call.user.id, call.lang)),
  slowRoute("POST /fate-books/fate-book/generate", { query: order }, async (call) => {
    const { reports, user, query } = call;
    const key = keyOf(user.id);
    const lang = query.lang ?? call.lang;
    if (query.force || !reports.read(key)) await reports.write({ ...key, lang, tier: "" });
    return readFateBook(call, user.id, lang);
  }),
];
