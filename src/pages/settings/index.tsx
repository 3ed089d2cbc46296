/*
 * Lays out the settings page as a column of groups. useAccount yields both the load state, which
 * decides between the full-page loader and the column, and the account props that AccountGroup and
 * PrivacyGroup share. PrivacyGroup and StyleGroup appear only when hasUser() holds, LeaveGroup
 * only when isSignedIn() does.
 */
import { hasUser, isSignedIn } from "#/app/session/session";
import { Column } from "#/components/Column";
import { Lacking } from "#/components/Lacking";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { useTranslation } from "#/locales";
import { AccountGroup } from "./AccountGroup";
import { DataGroup } from "./DataGroup";
import { HelpGroups } from "./HelpGroups";
import { LanguageGroup } from "./LanguageGroup";
import { LeaveGroup } from "./LeaveGroup";
import { PrivacyGroup } from "./PrivacyGroup";
import { StyleGroup } from "./StyleGroup";
import styles from "./settings.module.css";
import { UpdateGroup } from "./UpdateGroup";
import { useAccount } from "./useAccount";

export default function Settings() {
  const { t } = useTranslation();
  // The loader shows only while a first load is running. After a failure the column still appears,
  // with an empty account, and Lacking gets the failed load.
  const { loaded, props: account } = useAccount();
  return (
    <>
      <NavBar title={t("navBar.titles.settings")} />
      {!loaded.data && loaded.state === "loading" ? (
        <PageLoading />
      ) : (
        <Column>
          <Lacking loads={[loaded]} />
          <AccountGroup {...account} />
          <LanguageGroup />
          {hasUser() && <PrivacyGroup {...account} />}
          {hasUser() && <StyleGroup />}
          <DataGroup />
          <HelpGroups />
          <UpdateGroup />
          {isSignedIn() && <LeaveGroup />}
          <footer className={styles.footer}>{t("settings.footer")}</footer>
        </Column>
      )}
    </>
  );
}
