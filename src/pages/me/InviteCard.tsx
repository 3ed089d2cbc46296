import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { LineIcon } from "#/components/LineIcon";
import { SectionTitle } from "#/components/SectionTitle";
import { type TextKey, useTranslation } from "#/locales";
import styles from "./InviteCard.module.css";

interface InviteCardProps {
  code: string;
  counts: readonly { key: TextKey; count: number }[];
  onCopyCode(): void;
  onInvite(): void;
}

export function InviteCard({ code, counts, onCopyCode, onInvite }: InviteCardProps) {
  const { t } = useTranslation();
  return (
    <Card>
      <SectionTitle>{t("me.inviteTitle")}</SectionTitle>
      {code && (
        <button type="button" className={`${styles.code} reach`} onClick={onCopyCode}>
          {t("me.inviteCodeLabel", { code })}
          <LineIcon name="copy" size={13} />
        </button>
      )}
      <dl className={styles.counts}>
        {counts.map(({ key, count }) => (
          <div key={key}>
            <dt>{t(key)}</dt>
            <dd>{count}</dd>
          </div>
        ))}
      </dl>
      <Button onClick={onInvite}>{t("me.inviteCta")}</Button>
    </Card>
  );
}
