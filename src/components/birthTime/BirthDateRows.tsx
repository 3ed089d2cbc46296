import { PickerRow } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import { daysInMonth } from "#/lore/days";
import { type BirthDate, clampDay, upTo } from "./birthDate";

interface BirthDateRowsProps {
  value: BirthDate;
  /** The day is always one that the month has. */
  onChange(date: BirthDate): void;
  /** In the order of the list. */
  years: readonly number[];
  disabled?: boolean;
}

/** Three rows of `Rows`: year, month and day of birth. */
export function BirthDateRows({ value, onChange, years, disabled }: BirthDateRowsProps) {
  const { t } = useTranslation();
  const { year, month, day } = value;
  const rows = [
    { part: "year", title: t("login.birthYear"), suffix: t("login.yearSuffix"), range: years },
    { part: "month", title: t("login.birthMonth"), suffix: t("login.monthSuffix"), range: upTo(12) },
    {
      part: "day",
      title: t("login.birthDay"),
      suffix: t("login.daySuffix"),
      range: upTo(daysInMonth(year, month)),
    },
  ] as const;
  return rows.map(({ part, title, suffix, range }) => (
    <PickerRow
      key={part}
      title={title}
      shown={`${{ year, month, day }[part]}${suffix}`}
      range={range.map((number) => `${number}${suffix}`)}
      value={range.indexOf(value[part])}
      onChange={({ detail }) => onChange(clampDay({ ...value, [part]: range[detail.value] }))}
      disabled={disabled}
    />
  ));
}
