import { BottomSheet } from "#/components/BottomSheet";
import { HourBranches, hourToZhi } from "#/lore/hours";
import styles from "./BirthHourSheet.module.css";
import { hourName } from "./hourLabel";

interface BirthHourSheetProps {
  open: boolean;
  onClose(): void;
  title: string;
  note?: string;
  /** Any hour of the branch that is chosen now. */
  value?: number | null;
  /** Gets the first hour of the branch, as it is stored. */
  onPick(hour: number): void;
  /** A choice is being saved. */
  busy?: boolean;
}

/** The twelve two-hour branches to choose from; a tap is the choice. */
export function BirthHourSheet({ value, onPick, busy, ...sheet }: BirthHourSheetProps) {
  const chosen = hourToZhi(value);
  return (
    <BottomSheet {...sheet}>
      <div className={styles.hours}>
        {HourBranches.map((branch) => (
          <button
            key={branch.zhi}
            type="button"
            className={styles.hour}
            aria-pressed={branch.zhi === chosen}
            disabled={busy}
            onClick={() => onPick(branch.hours[0])}
          >
            <span className={styles.name}>{hourName(branch)}</span>
            <span className={styles.range}>{branch.range}</span>
          </button>
        ))}
      </div>
    </BottomSheet>
  );
}
