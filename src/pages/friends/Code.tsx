import { copyWithToast } from "#/components/copying";
import { Tally, TallyHalf } from "#/components/Tally";
import { useTranslation } from "#/locales";
import styles from "./Code.module.css";

/** Half a tally with the reader's code on it; whoever adds a friend brings the other one. */
export function Code({ code, isComing, onAdd }: { code?: string; isComing: boolean; onAdd(): void }) {
  const { t } = useTranslation();
  return (
    <>
      <Tally>
        <TallyHalf half="own" className={styles.own}>
          <p className={styles.label}>{t("friends.myInviteCode")}</p>
          <p className={styles.code} data-coming={!code || undefined}>
            {code || (isComing ? t("common.loading") : "—")}
          </p>
          <button
            type="button"
            className={`${styles.copy} reach`}
            disabled={!code}
            onClick={() => code && copyWithToast(code)}
          >
            {t("common.copy")}
          </button>
        </TallyHalf>
        <TallyHalf half="missing" className={styles.add} onClick={onAdd}>
          {t("friends.addFriend")}
        </TallyHalf>
      </Tally>
      <p className={styles.hint}>{t("friends.inviteHint")}</p>
    </>
  );
}
