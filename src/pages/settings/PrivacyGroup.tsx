import { userApi } from "#/app/api/user";
import { toastFailure } from "#/app/toastFailure";
import { Rows } from "#/components/Card";
import { SwitchRow } from "#/components/SwitchRow";
import { useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import type { AccountProps } from "./useAccount";

export function PrivacyGroup({ account, change }: AccountProps) {
  const { t } = useTranslation();
  const page = usePage();
  const [saving, run] = useBusy();
  const { discoverable } = account;

  async function save(on: boolean) {
    change({ discoverable: on });
    try {
      await userApi.updateMe({ discoverable: on });
      if (!page.isClosed()) toast(t(on ? "settings.discoverableOn" : "settings.discoverableOff"));
    } catch (error) {
      change({ discoverable: !on });
      if (!page.isClosed()) toastFailure(error, t("settings.settingFailed"));
    }
  }

  return (
    <Rows title={t("settings.privacyTitle")}>
      <SwitchRow
        title={t("settings.discoverableTitle")}
        note={t("settings.discoverableDesc")}
        on={discoverable === true}
        disabled={discoverable === undefined || saving}
        onChange={(on) => void run(() => save(on))}
      />
    </Rows>
  );
}
