import { Rows } from "#/components/Card";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./settings.module.css";
import type { AccountProps } from "./useAccount";
import { useMailProof } from "./useMailProof";

export function AccountGroup({ account, change }: AccountProps) {
  const { t } = useTranslation();
  const page = usePage();
  const { resendIn, askForMail } = useMailProof(() => change(() => ({ email_verified: true })));
  const verified = account.email_verified === true;

  function status() {
    if (verified) return `✅ ${t("settings.emailVerified")}`;
    if (resendIn) return t("settings.emailVerifyResendIn", { n: resendIn });
    return (
      <>
        {t("settings.emailUnverified")} · <span className={styles.link}>{t("settings.emailVerifySend")}</span>
      </>
    );
  }

  return (
    <Rows title={t("profileDetail.groupAccount")}>
      <ListRow
        icon={<LineIcon name="user" size={19} />}
        title={t("settings.menuProfile")}
        onClick={() => page.open("pages/profile-detail/index")}
      />
      {account.email && (
        <ListRow
          icon={<LineIcon name="mail" size={19} />}
          title={status()}
          note={verified ? undefined : t("settings.emailVerifyHint")}
          value={<span className={styles.address}>{account.email}</span>}
          leads={false}
          onClick={verified || resendIn ? undefined : askForMail}
        />
      )}
    </Rows>
  );
}
