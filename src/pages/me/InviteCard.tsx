/*
 * Shows the invite code, a button to invite, and a line of counts. The card keeps no state and
 * does nothing itself: copying and inviting are left to the callbacks of its parent.
 */
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { LineIcon } from "#/components/LineIcon";
import { SectionTitle } from "#/components/SectionTitle";
import { type TextKey, useTranslation } from "#/locales";
import { Facts } from "./Facts";
import styles from "./InviteCard.module.css";

interface InviteCardProps {
  /**
   * When it is "", the button for copying is left out and the one for inviting stays.
   */
  code: string;
  /** Those that are known. */
  counts: readonly { key: TextKey; count?: number }[];
  onCopyCode(): void;
  onInvite(): void;
}

export function InviteCard({ code, counts, onCopyCode, onInvite }: InviteCardProps) {
  const { t } = useTranslation();
  // A count of 0 is shown, as only undefined means unknown. An unknown one turns into false, which
  // `Facts` drops, so it leaves no empty item in the line.
  return (
    <Card>
      <SectionTitle>{t("me.inviteTitle")}</SectionTitle>
      <div className={styles.ways}>
        {code && (
          <button type="button" className={`${styles.code} reach`} onClick={onCopyCode}>
            {t("me.inviteCodeLabel", { code })}
            <LineIcon name="copy" size={13} />
          </button>
        )}
        <Button look="secondary" small onClick={onInvite}>
          {t("me.inviteCta")}
        </Button>
      </div>
      <div className={styles.counts}>
        <Facts>{counts.map(({ key, count }) => count !== undefined && `${t(key)} ${count}`)}</Facts>
      </div>
    </Card>
  );
}
