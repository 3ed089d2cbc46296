import { useTranslation } from "#/locales";
import { HourBranches } from "#/lore/hours";
import { isEnLang } from "#/lore/language";
import { BottomSheet } from "./BottomSheet";
import { Button } from "./Button";
import styles from "./HourSheet.module.css";

interface HourSheetProps {
  open: boolean;
  onClose(): void;
  title: string;
  note?: string;
  /** The branch character of the hour known so far. */
  value?: string;
  /** Gets the first hour of the branch, which is how it is stored. */
  onPick(hour: number): void;
  disabled?: boolean;
}

/** The twelve two-hour branches to choose a birth hour from. */
export function HourSheet({ value, onPick, disabled, ...sheet }: HourSheetProps) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  return (
    <BottomSheet {...sheet}>
      <div className={styles.grid}>
        {HourBranches.map(({ zhi, roman, range, hours: [first] }) => (
          <button
            key={zhi}
            type="button"
            className={styles.hour}
            aria-pressed={zhi === value}
            disabled={disabled}
            onClick={() => onPick(first)}
          >
            <span className={styles.zhi}>{english ? roman : zhi}</span>
            <span className={styles.range}>{range}</span>
          </button>
        ))}
      </div>
      <p className={styles.note}>{t("profileDetail.hourMidnight")}</p>
      <Button look="secondary" onClick={sheet.onClose}>
        {t("common.cancel")}
      </Button>
    </BottomSheet>
  );
}
