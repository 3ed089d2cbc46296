import { Rows } from "#/components/Card";
import { ErrorState } from "#/components/ErrorState";
import { ListRow } from "#/components/ListRow";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { SignedOut } from "#/components/SignedOut";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { AccountGroup } from "./AccountGroup";
import { BasicGroup } from "./BasicGroup";
import { BirthGroup } from "./BirthGroup";
import styles from "./profileDetail.module.css";
import { useProfile } from "./useProfile";

export default function ProfileDetail() {
  const { t } = useTranslation();
  return (
    <>
      <NavBar title={t("navBar.titles.profileDetail")} />
      <Profile />
    </>
  );
}

function Profile() {
  const { t } = useTranslation();
  const page = usePage();
  const { state, user, points, load, save, pickAvatar } = useProfile();

  if (state === "signedOut") return <SignedOut />;
  if (!user) {
    if (state === "loading") return <PageLoading text={t("profileDetail.loading")} />;
    return (
      <ErrorState title={t("profileDetail.loadFailed")} retryText={t("profileDetail.retry")} onRetry={load} />
    );
  }
  return (
    <main className={styles.page}>
      <BasicGroup user={user} onPickAvatar={pickAvatar} save={save} />
      <BirthGroup user={user} save={save} />
      <AccountGroup points={points} hasPassword={Boolean(user.email)} />
      <Rows>
        <ListRow
          title={t("profileDetail.insightHistoryLabel")}
          note={t("profileDetail.insightHistoryHint")}
          onClick={() => page.open("pages/insight-history/index")}
        />
      </Rows>
    </main>
  );
}
