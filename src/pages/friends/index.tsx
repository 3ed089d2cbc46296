import { useState } from "react";
import { Column } from "#/components/Column";
import { NavBar } from "#/components/NavBar";
import { SignedOut } from "#/components/SignedOut";
import { Tabs } from "#/components/Tabs";
import { WhenLoaded } from "#/components/WhenLoaded";
import { useTranslation } from "#/locales";
import { AddSheet } from "./AddSheet";
import { Code } from "./Code";
import { Friends } from "./Friends";
import styles from "./friends.module.css";
import { Invitations } from "./Invitations";
import { Kin } from "./Kin";
import { useFriends } from "./useFriends";

/** One's invite code, friends and invitations. */
export default function FriendsPage() {
  const { t } = useTranslation();
  const { loaded, drop } = useFriends();
  const [tab, setTab] = useState<"kin" | "all" | "invite">("kin");
  const [adding, setAdding] = useState(false);
  const { data } = loaded;

  return (
    <>
      <NavBar title={t("navBar.titles.friends")} />
      {loaded.state === "signedOut" ? (
        <SignedOut mark="👥" text={t("friends.loginRequired")} />
      ) : (
        <Column className={styles.page}>
          <Code
            code={data?.card.invite_code}
            isComing={loaded.state === "loading"}
            onAdd={() => setAdding(true)}
          />
          <Tabs<"kin" | "all" | "invite">
            label={t("navBar.titles.friends")}
            value={tab}
            onChoose={setTab}
            tabs={[
              { key: "kin", label: t("friends.tabKin"), count: data?.kin.total },
              { key: "all", label: t("friends.tabAll"), count: data?.friends.total },
              {
                key: "invite",
                label: t("friends.tabInvite"),
                count: data?.incoming.list.length,
                urgent: true,
              },
            ]}
          />
          <WhenLoaded loaded={loaded} failed={t("friends.loadFailed")}>
            {({ kin, friends, incoming, sent }) =>
              tab === "kin" ? (
                <Kin {...kin} />
              ) : tab === "all" ? (
                <Friends {...friends} onEnd={drop} />
              ) : (
                <Invitations incoming={incoming.list} sent={sent.list} onEnd={drop} />
              )
            }
          </WhenLoaded>
        </Column>
      )}
      <AddSheet open={adding} onClose={() => setAdding(false)} onSent={loaded.load} />
    </>
  );
}
