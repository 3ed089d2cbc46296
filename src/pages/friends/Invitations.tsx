import { friendshipApi } from "#/app/api/friendship";
import { useSend } from "#/app/useSend";
import { Button, ButtonRow } from "#/components/Button";
import { EmptyState } from "#/components/EmptyState";
import { SectionTitle } from "#/components/SectionTitle";
import type { Invitation } from "#/contract/friendship";
import { useTranslation } from "#/locales";
import { confirm } from "#/platform/feedback";
import styles from "./Invitations.module.css";
import { Person } from "./Person";

interface InvitationsProps {
  incoming: Invitation[];
  sent: Invitation[];
  onEnd(id: number): void;
}

export function Invitations({ incoming, sent, onEnd }: InvitationsProps) {
  const { t } = useTranslation();
  if (!incoming.length && !sent.length)
    return <EmptyState mark="✉" title={t("friends.inviteEmptyTitle")} text={t("friends.inviteEmptyHint")} />;
  return (
    <>
      {incoming.length > 0 && (
        <SectionTitle>{t("friends.incomingSectionTitle", { count: incoming.length })}</SectionTitle>
      )}
      {incoming.map((invitation) => (
        <Incoming key={invitation.id} {...invitation} onEnd={onEnd} />
      ))}
      {sent.length > 0 && (
        <SectionTitle>{t("friends.sentSectionTitle", { count: sent.length })}</SectionTitle>
      )}
      {sent.map((invitation) => (
        <Sent key={invitation.id} {...invitation} onEnd={onEnd} />
      ))}
    </>
  );
}

type InvitationProps = Invitation & Pick<InvitationsProps, "onEnd">;

function Incoming({ id, counterpart, message, onEnd }: InvitationProps) {
  const { t } = useTranslation();
  const [send, sending] = useSend();

  async function answer(give: (id: number) => Promise<unknown>, done: string) {
    if (await send(() => give(id), { done, failed: t("friends.actionFailed") })) onEnd(id);
  }

  return (
    <Person person={counterpart}>
      <Note>{message}</Note>
      <p>{t("friends.requestIncoming")}</p>
      <div className={styles.actions}>
        <ButtonRow>
          <Button
            small
            look="secondary"
            disabled={sending}
            onClick={() => answer(friendshipApi.reject, t("friends.rejected"))}
          >
            {t("friends.reject")}
          </Button>
          <Button
            small
            disabled={sending}
            onClick={() => answer(friendshipApi.accept, t("friends.accepted"))}
          >
            {t("friends.accept")}
          </Button>
        </ButtonRow>
      </div>
    </Person>
  );
}

function Sent({ id, counterpart, message, onEnd }: InvitationProps) {
  const { t } = useTranslation();
  const [send, sending] = useSend();

  async function withdraw() {
    if (!(await confirm({ title: t("friends.revokeTitle"), content: t("friends.revokeConfirm") }))) return;
    const withdrawn = await send(() => friendshipApi.remove(id), {
      done: t("friends.revoked"),
      failed: t("friends.actionFailed"),
    });
    if (withdrawn) onEnd(id);
  }

  return (
    <Person person={counterpart}>
      <Note>{message}</Note>
      <p>{t("friends.requestOutgoing")}</p>
      <div className={styles.actions}>
        <Button small look="secondary" busy={sending} onClick={withdraw}>
          {t("friends.revoke")}
        </Button>
      </div>
    </Person>
  );
}

const Note = ({ children }: { children?: string }) =>
  children && <p className={styles.note}>「{children}」</p>;
