/*
 * Combines a report's job row and its stored text into one status for waiting pages.
 */
import type { Visit } from "#/backend/call";
import type { GenerationStatus } from "#/contract/collectorsEdition";
import { notDone, type ReportKey } from "./desk";

/** What pages that wait for a report are told. */
export function jobStatus({ reports, lang }: Visit, key: ReportKey): GenerationStatus {
  // An earlier report keeps its id in the answer even while a new one is generating or has failed.
  const report = reports.read(key);
  const written = report && { book_id: report.id };
  switch (reports.state(key)?.state) {
    case "generating":
      return { status: "generating", gen_status: "pending", ...written };
    case "failed":
      return { status: "failed", gen_status: "done", message: notDone().text[lang], ...written };
    default:
      return { status: "ready", gen_status: "done", ...written };
  }
}
