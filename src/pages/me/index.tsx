import { Rows } from "#/components/Card";
import { ErrorState } from "#/components/ErrorState";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { PageLoading } from "#/components/PageLoading";
import { SignedOut } from "#/components/SignedOut";
import { TopPattern } from "#/components/TopPattern";
import { useTranslation } from "#/locales";
import { InviteCard } from "./InviteCard";
import { Menu } from "./Menu";
import styles from "./me.module.css";
import { ProfileHeader } from "./ProfileHeader";
import { Self } from "./Self";
import { useMe } from "./useMe";

export default function Me() {
  const { t } = useTranslation();
  const me = useMe();
  const { card } = me;

  if (me.state === "signedOut") return <SignedOut />;
  if (!card) {
    if (me.state === "loading") return <PageLoading text={t("me.loading")} />;
    return <ErrorState title={t("me.loadFailed")} retryText={t("me.retry")} onRetry={me.load} />;
  }
  return (
    <main className={styles.page}>
      <TopPattern height={190} />
      <ProfileHeader card={card} onPickAvatar={me.pickAvatar} />
      <Self card={card} />
      <InviteCard
        code={card.invite_code ?? ""}
        counts={me.counts}
        onCopyCode={me.copyCode}
        onInvite={me.invite}
      />
      <Menu />
      {card.is_admin === true && (
        <Rows>
          <ListRow
            icon={<LineIcon name="lock" size={20} />}
            title={t("me.menuAdminConsole")}
            onClick={me.openAdminConsole}
          />
        </Rows>
      )}
    </main>
  );
}
