/*
 * Explains the celebrity tiers in a bottom sheet, one entry with label, description and examples
 * for each member of `tiers`, in that order. Whether it is open is the caller's to keep: the sheet
 * and its button both just call `onClose`.
 */
import { tierDesc, tierExamples, tierLabel, tiers } from "#/app/kin/celebrity";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { useTranslation } from "#/locales";
import styles from "./TierSheet.module.css";

/** What the tiers stand for. */
export function TierSheet({ open, onClose }: { open: boolean; onClose(): void }) {
  const { t } = useTranslation();
  return (
    <BottomSheet open={open} onClose={onClose} title={t("kin.tierTipTitle")} note={t("kin.tierTipDesc")}>
      <dl className={styles.tiers}>
        {tiers.map((tier) => (
          <div key={tier}>
            <dt>{tierLabel(tier)}</dt>
            <dd>{tierDesc(tier)}</dd>
            <dd className={styles.examples}>{tierExamples(tier)}</dd>
          </div>
        ))}
      </dl>
      <Button onClick={onClose}>{t("kin.tierTipClose")}</Button>
    </BottomSheet>
  );
}
