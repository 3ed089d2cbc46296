import { useState } from "react";
import { insightApi } from "#/app/api/insight";
import { inTabs, kinds, type Tool, tools } from "#/app/readings/tools";
import { toastFailure } from "#/app/toastFailure";
import { usePagedList } from "#/app/usePagedList";
import { Rows } from "#/components/Card";
import { Chip } from "#/components/Chip";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { MoreRows } from "#/components/MoreRows";
import { NavBar } from "#/components/NavBar";
import { Pictograph } from "#/components/pictographs";
import { RecordRow } from "#/components/readings/RecordRow";
import { ScrollView } from "#/components/ScrollView";
import { WhenLoaded } from "#/components/WhenLoaded";
import { type TextKey, useTranslation } from "#/locales";
import styles from "./insightHistory.module.css";

/** The backend knows by itself that six lines were once kept as liuyao. */
const kindsOf = (tool: Tool) =>
  Object.entries(kinds).flatMap(([type, kind]) => (kind.tool === tool && type !== "liuyao" ? [type] : []));

/** What each filter asks the backend for; all records without one. */
const filters: { types: string; mark: string; label: TextKey }[] = [
  { types: "", mark: "📜", label: "insight.filterAll" },
  ...inTabs.map((tool) => ({
    types: kindsOf(tool).join(),
    mark: tools[tool].mark,
    label: tools[tool].names.filter,
  })),
];

/** Every reading that was ever asked for, the newest first. */
export default function InsightHistory() {
  const { t } = useTranslation();
  const [types, setTypes] = useState("");
  const records = usePagedList((page, size) => insightApi.history(types || undefined, page, size), {
    of: types,
    once: true,
    onFailure: (error) => toastFailure(error, t("insight.loadFailed")),
  });
  const total = records.answer?.total;

  return (
    <>
      <NavBar title={t("insight.historyTitle")} />
      <Column>
        {records.state !== "signedOut" && (
          <ScrollView sideways className={styles.filters}>
            {filters.map(({ mark, label, ...filter }) => (
              <Chip
                key={filter.types}
                selected={filter.types === types}
                onClick={() => setTypes(filter.types)}
              >
                <Pictograph>{mark}</Pictograph>&nbsp;{t(label)}
              </Chip>
            ))}
          </ScrollView>
        )}
        <WhenLoaded loaded={records} waiting={t("insight.loading")} failed={t("insight.loadFailed")}>
          {(rows) =>
            rows.length === 0 ? (
              <EmptyState mark="📜" title={t("insight.emptyTitle")} text={t("insight.emptyDesc")} />
            ) : (
              <>
                <p className={styles.total}>
                  {t("insight.historySubtitle", { count: total ?? rows.length })}
                </p>
                <Rows>
                  {rows.map((record) => (
                    <RecordRow key={record.id} record={record} />
                  ))}
                </Rows>
                <MoreRows list={records} end={t("insight.noMore")} />
              </>
            )
          }
        </WhenLoaded>
      </Column>
    </>
  );
}
