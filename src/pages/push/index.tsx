/*
 * Lays out the push page around usePush, which owns the data, the choice and the requests. The
 * subscriptions and the switches are drawn once loaded; the log may be missing, in which case its
 * title goes to Lacking and the list with its test button is left out, while the rest stays
 * usable.
 */
import { Column } from "#/components/Column";
import { Lacking } from "#/components/Lacking";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { MessageLog } from "./MessageLog";
import { Subscriptions } from "./Subscriptions";
import { TypeChoice } from "./TypeChoice";
import { usePush } from "./usePush";

export default function Push() {
  const { t } = useTranslation();
  const push = usePush();
  return (
    <UserPage
      title={t("navBar.titles.push")}
      loaded={push.loaded}
      waiting={t("push.loading")}
      failed={t("push.loadFailed")}
    >
      {({ subscriptions, log }) => (
        <Column>
          <Lacking loads={[push.loaded]} names={log ? [] : [t("push.logsTitle")]} />
          <Subscriptions subscriptions={subscriptions} onCancel={push.cancel} />
          <TypeChoice
            selected={push.selected}
            onToggle={push.toggle}
            sending={push.sending}
            onSend={push.subscribe}
          />
          {log && <MessageLog log={log} onTest={push.test} />}
        </Column>
      )}
    </UserPage>
  );
}
