/*
 * Shows year, month and day as three number fields in one labelled line, with room for more fields
 * behind them. It holds no text of its own: what is typed goes to the caller, and is shown once it
 * returns in `value`. Nothing is checked here beyond the limit given to each field.
 */
import { type ReactNode, useId } from "react";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import styles from "./TypedDateFields.module.css";
import type { TypedDate } from "./typedDate";

interface TypedDateFieldsProps {
  label: string;
  value: TypedDate;
  /**
   * Gets only the field that was typed in, such as `{ month: "3" }`; the caller has to merge it
   * into the rest.
   */
  onChange(part: Partial<TypedDate>): void;
  /** Further fields in the same line. */
  children?: ReactNode;
}

/** Somebody else's date of birth, typed each time. */
export function TypedDateFields({ label, value, onChange, children }: TypedDateFieldsProps) {
  const { t } = useTranslation();
  // Ties the group to its visible label, with an id of its own for each set of fields on a page.
  const id = useId();
  const part = (key: keyof TypedDate, limit: number, placeholder: string) => (
    <TextField
      className={styles.field}
      kind="number"
      aria-label={placeholder}
      placeholder={placeholder}
      limit={limit}
      value={value[key]}
      onChange={(text) => onChange({ [key]: text })}
    />
  );
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset breaks the line of its fields
    <div role="group" aria-labelledby={id}>
      <p id={id} className={styles.label}>
        {label}
      </p>
      <div className={styles.fields}>
        {part("year", 4, t("talisman.formBirthYearPh"))}
        <span aria-hidden="true">/</span>
        {part("month", 2, t("talisman.formBirthMonthPh"))}
        <span aria-hidden="true">/</span>
        {part("day", 2, t("talisman.formBirthDayPh"))}
        {children}
      </div>
    </div>
  );
}
