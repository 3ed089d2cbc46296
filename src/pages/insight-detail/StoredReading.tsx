/*
 * Loads one reading by its id and shows it under the heading of its tool, through the same results
 * as a fresh one. The heading stands from the start, while the body waits for the record.
 */
import { insightApi } from "#/app/api/insight";
import { summaryOf } from "#/app/readings/records";
import { toolOf } from "#/app/readings/tools";
import { useLoaded } from "#/app/useLoaded";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { WhenLoaded } from "#/components/WhenLoaded";
import { useTranslation } from "#/locales";
import { Results } from "./Results";
import { ToolHead } from "./ToolHead";

/** A reading from the history, with nothing to fill in. */
export function StoredReading({ id, type }: { id: number; type?: string }) {
  const { t } = useTranslation();
  const record = useLoaded(() => insightApi.historyDetail(id), { once: true });
  // The type in the record wins; the one passed in names the tool until the record is here, or if
  // it cannot be loaded.
  const kind = record.data?.type ?? type;
  const tool = toolOf(kind);
  return (
    <Column>
      <ToolHead tool={tool} stored={record.data ? summaryOf(record.data.type, record.data.input) : ""} />
      <WhenLoaded loaded={record} waiting={t("insight.loading")} failed={t("insight.loadFailed")}>
        {(reading) => <Results tool={tool} answer={{ reading, input: reading.input ?? {} }} />}
      </WhenLoaded>
      <DisclaimerFooter variant="insight" />
    </Column>
  );
}
