import { isSignedIn } from "#/app/session/session";
import { ErrorState } from "#/components/ErrorState";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { SignedOut } from "#/components/SignedOut";
import { useTranslation } from "#/locales";
import { MessageLog } from "./MessageLog";
import styles from "./push.module.css";
import { Subscriptions } from "./Subscriptions";
import { TypeChoice } from "./TypeChoice";
import { usePush } from "./usePush";

export default function Push() {
  const { t } = useTranslation();
  return (
    <>
      <NavBar title={t("navBar.titles.push")} />
      <Messages />
    </>
  );
}

function Messages() {
  const { t } = useTranslation();
  const push = usePush();
  const { subscriptions } = push;

  if (!subscriptions) {
    if (!push.failed) return <PageLoading text={t("push.loading")} />;
    return isSignedIn() ? <ErrorState title={t("push.loadFailed")} onRetry={push.load} /> : <SignedOut />;
  }
  return (
    <main className={styles.page}>
      <Subscriptions subscriptions={subscriptions} onCancel={push.cancel} />
      <TypeChoice
        selected={push.selected}
        onToggle={push.toggle}
        sending={push.subscribing}
        onSend={push.subscribe}
      />
      <MessageLog log={push.log} onTest={push.test} />
    </main>
  );
}
