/*
 * Puts the profile page together from its groups of rows. useProfile supplies the loading state
 * and the two ways to change the profile; UserPage gets that state with the texts for waiting,
 * failure and being signed out, and its child function draws the groups from the user it receives.
 * Saves made in the groups come back through onSaved, which updates the same state.
 */
import { Rows } from "#/components/Card";
import { Column } from "#/components/Column";
import { ListRow } from "#/components/ListRow";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { AccountGroup } from "./AccountGroup";
import { BasicGroup } from "./BasicGroup";
import { BirthGroup } from "./BirthGroup";
import { useProfile } from "./useProfile";

export default function ProfileDetail() {
  const { t } = useTranslation();
  const page = usePage();
  // Both editing groups share this one onSaved, so a save in either refreshes the whole page.
  const { loaded, onSaved, pickAvatar } = useProfile();
  return (
    <UserPage
      title={t("navBar.titles.profileDetail")}
      loaded={loaded}
      signedOut={{ text: t("profileDetail.loginRequired") }}
      waiting={t("profileDetail.loading")}
      failed={t("profileDetail.loadFailed")}
      retry={t("profileDetail.retry")}
    >
      {(user) => (
        <Column>
          <BasicGroup user={user} onPickAvatar={pickAvatar} onSaved={onSaved} />
          <BirthGroup user={user} onSaved={onSaved} />
          <AccountGroup points={user.points ?? 0} hasPassword={Boolean(user.email)} />
          <Rows>
            <ListRow
              title={t("profileDetail.insightHistoryLabel")}
              note={t("profileDetail.insightHistoryHint")}
              onClick={() => page.open("pages/insight-history/index")}
            />
          </Rows>
        </Column>
      )}
    </UserPage>
  );
}
