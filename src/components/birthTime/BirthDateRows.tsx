import { PickerRow } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import { clampDay, type DateChoice, lastDay, upTo } from "./birthDate";

interface BirthDateRowsProps {
  value: DateChoice;
  /** The day is always one that the month has. */
  onChange(date: DateChoice): void;
  /** In the order of the list. */
  years: readonly number[];
  /** In place of "year of birth" and so on, where the heading says it already. */
  short?: boolean;
  disabled?: boolean;
}

const firstShown = 1995;

/** Three rows of `Rows`: year, month and day of birth. */
export function BirthDateRows({ value, onChange, years, short, disabled }: BirthDateRowsProps) {
  const { t } = useTranslation();
  const rows = [
    {
      part: "year",
      title: t(short ? "profileDetail.birthColYear" : "login.birthYear"),
      suffix: t("login.yearSuffix"),
      range: years,
    },
    {
      part: "month",
      title: t(short ? "profileDetail.birthColMonth" : "login.birthMonth"),
      suffix: t("login.monthSuffix"),
      range: upTo(12),
    },
    {
      part: "day",
      title: t(short ? "profileDetail.birthColDay" : "login.birthDay"),
      suffix: t("login.daySuffix"),
      range: upTo(lastDay(value)),
    },
  ] as const;
  return rows.map(({ part, title, suffix, range }) => {
    const chosen = value[part];
    return (
      <PickerRow
        key={part}
        title={title}
        shown={chosen ? `${chosen}${suffix}` : t("common.choose")}
        unset={!chosen}
        range={range.map((number) => `${number}${suffix}`)}
        value={chosen ? range.indexOf(chosen) : -1}
        start={part === "year" ? range.indexOf(firstShown) : 0}
        onChange={({ detail }) => onChange(clampDay({ ...value, [part]: range[detail.value] }))}
        disabled={disabled}
      />
    );
  });
}
