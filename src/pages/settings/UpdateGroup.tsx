import { useState } from "react";
import { type AppUpdateInfo, checkAppUpdate, restartAppForUpdate } from "#/app/appUpdate";
import { Rows } from "#/components/Card";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import { useShown } from "#/platform/page";
import styles from "./settings.module.css";

/** Only there when the native shell holds a newer version. */
export function UpdateGroup() {
  const { t } = useTranslation();
  const [update, setUpdate] = useState<AppUpdateInfo | null>(null);
  useShown(async () => setUpdate(await checkAppUpdate()));
  if (!update) return null;

  function restart() {
    if (!restartAppForUpdate()) toast(t("settings.appUpdateManualHint"));
  }

  return (
    <Rows title={t("settings.appUpdateTitle")}>
      <ListRow
        icon={<Pictograph>⬆️</Pictograph>}
        title={
          update.mandatory ? (
            <strong className={styles.urgent}>{t("settings.appUpdateMandatory")}</strong>
          ) : (
            t("settings.appUpdateReady")
          )
        }
        leads={false}
        onClick={restart}
      />
    </Rows>
  );
}
