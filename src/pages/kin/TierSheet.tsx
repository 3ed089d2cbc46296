import { useState } from "react";
import { tierDesc, tierExamples, tierLabel, tiers } from "#/app/kin/celebrity";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { useTranslation } from "#/locales";
import styles from "./TierSheet.module.css";

/** The "?" beside a tier, and what it opens. */
export function TierSheet() {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <button
        type="button"
        className={`${styles.help} reach`}
        aria-label={t("kin.tierHelp")}
        onClick={() => setOpen(true)}
      >
        ?
      </button>
      <BottomSheet open={open} onClose={close} title={t("kin.tierTipTitle")} note={t("kin.tierTipDesc")}>
        <dl className={styles.tiers}>
          {tiers.map((tier) => (
            <div key={tier}>
              <dt>{tierLabel(tier)}</dt>
              <dd>{tierDesc(tier)}</dd>
              <dd className={styles.examples}>{tierExamples(tier)}</dd>
            </div>
          ))}
        </dl>
        <Button onClick={close}>{t("kin.tierTipClose")}</Button>
      </BottomSheet>
    </>
  );
}
