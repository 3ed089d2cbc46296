import type { ReactNode } from "react";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Card } from "#/components/Card";
import { Seal } from "#/components/Seal";
import type { Invitation } from "#/contract/friendship";
import { useTranslation } from "#/locales";
import styles from "./Person.module.css";

interface PersonProps {
  person: Invitation["counterpart"];
  children: ReactNode;
}

/** The card of a friend, or of somebody who may become one. */
export function Person({ person: { nickname, avatar, is_kin }, children }: PersonProps) {
  const { t } = useTranslation();
  return (
    <Card className={styles.card}>
      <UserAvatar size={104} value={avatar} name={nickname} />
      <div className={styles.words}>
        <p className={styles.head}>
          <b className={styles.name}>{nickname}</b>
          {is_kin && <Seal look="redLine">{t("friends.kinBadge")}</Seal>}
        </p>
        {children}
      </div>
    </Card>
  );
}
