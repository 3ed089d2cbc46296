import { authApi } from "#/app/api/auth";
import { userApi } from "#/app/api/user";
import { endSession } from "#/app/session/session";
import { useSend } from "#/app/useSend";
import { Rows } from "#/components/Card";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { useTranslation } from "#/locales";
import { confirm, toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";
import styles from "./settings.module.css";

/** At once: the pages below still show the user who has left. The toast stays over the change. */
function leave(done: string) {
  endSession();
  toast(done, { icon: "success" });
  return relaunch("pages/login/index", { from: "guard" });
}

export function LeaveGroup() {
  const { t } = useTranslation();
  const [send] = useSend();

  async function signOut() {
    const yes = await confirm({
      title: t("me.logoutTitle"),
      content: t("me.logoutMsg"),
      confirmText: t("me.logoutConfirm"),
      cancelText: t("me.logoutCancel"),
    });
    if (!yes) return;
    authApi.logout();
    await leave(t("me.logoutDone"));
  }

  async function deleteAccount() {
    const yes = await confirm({
      title: t("me.deleteTitle"),
      content: t("me.deleteMsg"),
      confirmText: t("me.deleteConfirm"),
      cancelText: t("me.deleteCancel"),
      confirmColor: "var(--seal)",
    });
    if (!yes) return;
    const sent = await send(userApi.deleteMe, {
      failed: t("me.deleteFailed"),
      wait: t("me.deleteProcessing"),
    });
    if (sent) await leave(t("me.deleteDone"));
  }

  return (
    <Rows>
      <ListRow
        icon={<LineIcon name="exit" size={19} />}
        title={t("me.menuLogout")}
        leads={false}
        onClick={signOut}
      />
      <ListRow
        icon={<LineIcon name="trash" size={19} className={styles.danger} />}
        title={<span className={styles.danger}>{t("me.menuDeleteAccount")}</span>}
        leads={false}
        onClick={deleteAccount}
      />
    </Rows>
  );
}
