/*
 * Shows the subscriptions with their channel, types and terms, and how many of them are active.
 * Inactive ones stay in the list but have no cancel button, so onCancel is only ever called with
 * the id of an active one.
 */
import { TextButton } from "#/components/Button";
import { Rows } from "#/components/Card";
import { RowFace } from "#/components/ListRow";
import type { PushSubscription } from "#/contract/push";
import { useTranslation } from "#/locales";
import styles from "./push.module.css";
import { channelName, termsOf, typeName } from "./rules";

interface SubscriptionsProps {
  subscriptions: PushSubscription[];
  onCancel(id: number): void;
}

export function Subscriptions({ subscriptions, onCancel }: SubscriptionsProps) {
  const { t } = useTranslation();
  // Counts active entries only, so it can be 0 while rows are still shown; the "none" note depends
  // on the length of the whole list instead.
  const count = subscriptions.filter((each) => each.is_active).length;
  return (
    <Rows title={t("push.currentSubscriptions")} side={t("push.activeCount", { count })}>
      {!subscriptions.length && <p className={styles.none}>{t("push.noSubscriptions")}</p>}
      {subscriptions.map((each) => (
        <RowFace
          key={each.id}
          title={channelName(each.channel)}
          note={
            <>
              {each.push_types.map(typeName).join("\u00a0· ")}
              <br />
              {termsOf(each)}
            </>
          }
          end={
            each.is_active && (
              <TextButton className={styles.cancel} onClick={() => onCancel(each.id)}>
                {t("push.cancelBtn")}
              </TextButton>
            )
          }
        />
      ))}
    </Rows>
  );
}
