import { PickerRow } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import { HourBranches } from "#/lore/hours";
import { hourLabel } from "./hourLabel";

interface BirthHourRowProps {
  /** Any hour of the branch; null while it is unknown. */
  value: number | null;
  /** The first hour of the branch, null for unknown. */
  onChange(hour: number | null): void;
  disabled?: boolean;
}

/** A row of `Rows`: the two-hour branch of birth, or unknown. */
export function BirthHourRow({ value, onChange, disabled }: BirthHourRowProps) {
  const { t } = useTranslation();
  const range = [t("login.birthHourUnknown"), ...HourBranches.map(hourLabel)];
  const chosen = HourBranches.findIndex(({ hours }) => hours.some((hour) => hour === value)) + 1;
  return (
    <PickerRow
      title={t("login.birthHour")}
      shown={range[chosen] ?? ""}
      unset={chosen === 0}
      range={range}
      value={chosen}
      onChange={({ detail }) => onChange(HourBranches[detail.value - 1]?.hours[0] ?? null)}
      disabled={disabled}
    />
  );
}
