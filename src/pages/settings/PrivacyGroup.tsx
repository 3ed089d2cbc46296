import { userApi } from "#/app/api/user";
import { useSend } from "#/app/useSend";
import { Rows } from "#/components/Card";
import { SwitchRow } from "#/components/SwitchRow";
import { useTranslation } from "#/locales";
import type { AccountProps } from "./useAccount";

export function PrivacyGroup({ account, change }: AccountProps) {
  const { t } = useTranslation();
  const [send, saving] = useSend();
  const { discoverable } = account;

  const save = (on: boolean) =>
    send(() => userApi.updateMe({ discoverable: on }), {
      done: t(on ? "settings.discoverableOn" : "settings.discoverableOff"),
      failed: t("settings.settingFailed"),
      ahead() {
        change(() => ({ discoverable: on }));
        return () => change(() => ({ discoverable: !on }));
      },
    });

  return (
    <Rows title={t("settings.privacyTitle")}>
      <SwitchRow
        title={t("settings.discoverableTitle")}
        note={t("settings.discoverableDesc")}
        on={discoverable === true}
        disabled={discoverable === undefined || saving}
        onChange={save}
      />
    </Rows>
  );
}
