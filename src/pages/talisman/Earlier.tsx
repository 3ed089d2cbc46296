import { useReadable } from "#/app/theme/useReadable";
import { ListRow } from "#/components/ListRow";
import type { TalismanRecord } from "#/contract/talisman";
import { useTranslation } from "#/locales";
import styles from "./Earlier.module.css";
import { themeName } from "./rules";

interface EarlierProps {
  record: TalismanRecord;
  onShare(record: TalismanRecord): void;
}

/** A tap makes a poster of it. */
export function Earlier({ record, onShare }: EarlierProps) {
  const { t } = useTranslation();
  const { template, recipient_name: name } = record;
  const color = useReadable(template?.primary_color ?? "");
  const isForOther = record.blessing_scope === "other" && Boolean(name);
  const whose = isForOther
    ? t("talisman.historyMetaOther", { name: name ?? "" })
    : t("talisman.historyMetaSelf");
  return (
    <ListRow
      title={<span className={styles.name}>{template?.name || t("talisman.historyFallbackName")}</span>}
      note={`${record.talisman_date ?? ""}${whose}`}
      value={template && <span style={{ color }}>{themeName(template)}</span>}
      leads={false}
      onClick={() => onShare(record)}
    />
  );
}
