import { Rows } from "#/components/Card";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { useTranslation } from "#/locales";
import { confirm, toast } from "#/platform/feedback";
import { clearStores } from "#/platform/stores";

export function DataGroup() {
  const { t } = useTranslation();

  async function clear() {
    const yes = await confirm({
      title: t("settings.clearCache"),
      content: t("settings.clearCacheConfirm"),
      confirmText: t("settings.clearBtn"),
      confirmColor: "var(--seal)",
    });
    if (!yes) return;
    try {
      clearStores();
      toast(t("settings.cacheCleared"), { icon: "success" });
    } catch {
      toast(t("settings.clearFailed"), { icon: "error" });
    }
  }

  return (
    <Rows title={t("settings.dataManagement")}>
      <ListRow
        icon={<LineIcon name="trash" size={19} />}
        title={t("settings.clearCache")}
        leads={false}
        onClick={clear}
      />
    </Rows>
  );
}
