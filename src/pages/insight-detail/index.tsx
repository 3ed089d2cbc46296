/*
 * Shows one stored reading when the address has a record id, and the tools otherwise.
 */
import { NavBar } from "#/components/NavBar";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { StoredReading } from "./StoredReading";
import { ToolPage } from "./ToolPage";

/** The reading tools, or one stored reading. */
export default function InsightDetail() {
  const { t } = useTranslation();
  const { values } = usePage<"pages/insight-detail/index">();
  // A missing id becomes NaN, which is falsy like 0, so both lead to the tools.
  const record = Number(values.record_id);
  return (
    <>
      <NavBar title={t("navBar.titles.insightDetail")} />
      {record ? <StoredReading id={record} type={values.type} /> : <ToolPage />}
    </>
  );
}
