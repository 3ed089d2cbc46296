/*
 * Provides the labelled fields that the reading forms share, from a plain note up to a whole
 * birth. The larger ones are built from the smaller: a birth holds a date, an hour and a gender,
 * and a date is three pickers. None of them keeps a value; each choice goes up as a new value and
 * returns through the props.
 */
import type { ReactNode } from "react";
import { clampDay, type DateChoice, lastDay, upTo } from "#/components/birthTime/birthDate";
import { hourLabel } from "#/components/birthTime/hourLabel";
import { Chip, Chips } from "#/components/Chip";
import { Pictograph, splitMark } from "#/components/pictographs";
import { SmartPicker } from "#/components/SmartPicker";
import { type TextKey, useTranslation } from "#/locales";
import { HourBranches } from "#/lore/hours";
import styles from "./Fields.module.css";
import type { Birth } from "./form";

/**
 * Sets a leading pictograph apart from the words, so that it gets its own styling. A text without
 * one shows only its words.
 */
function Marked({ children }: { children: string }) {
  const [mark, text] = splitMark(children);
  return (
    <>
      {mark && <Pictograph>{mark}</Pictograph>} {text}
    </>
  );
}

export const Note = ({ children }: { children: string }) => (
  <p className={styles.note}>
    <Marked>{children}</Marked>
  </p>
);

/** What is chosen by other means than typing, under the same kind of label. */
export const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  // biome-ignore lint/a11y/useSemanticElements: a fieldset brings a frame and a width of its own
  <div role="group" aria-label={splitMark(label)[1]}>
    <span className={styles.label} aria-hidden="true">
      <Marked>{label}</Marked>
    </span>
    {children}
  </div>
);

interface PickerFieldProps {
  label: string;
  /**
   * The rows as they are read. Choices are reported as an index into this list, so the caller must
   * map them back with a list in the same order.
   */
  range: readonly string[];
  /** Index of the chosen one, -1 for none. */
  value: number;
  /** What is shown when it differs from the row of the list. */
  shown?: string;
  start?: number;
  align?: "left" | "right";
  onChoose(index: number): void;
}

export function PickerField({ label, range, value, shown, start, align, onChoose }: PickerFieldProps) {
  const { t } = useTranslation();
  // With a value of -1 and nothing in shown this is undefined, so the line is marked as unset and
  // asks to choose.
  const chosen = shown ?? range[value];
  return (
    <SmartPicker
      range={range}
      value={value}
      start={start}
      align={align}
      minWidth={240}
      onChange={({ detail }) => onChoose(detail.value)}
    >
      <span className={styles.label}>{label}</span>
      <span className={styles.line} data-unset={!chosen || undefined}>
        {chosen ?? t("common.choose")}
        <span className={styles.arrow} aria-hidden="true">
          ▾
        </span>
      </span>
    </SmartPicker>
  );
}

/**
 * The order matters: the labels are matched by position to the year, month and day pickers.
 */
type Labels = readonly [year: TextKey, month: TextKey, day: TextKey];
const birthLabels: Labels = ["insight.birthYear", "insight.birthMonth", "insight.birthDay"];
const firstYear = 1915;
const firstShown = 1995;

interface DateFieldProps {
  value: DateChoice;
  onChange(date: DateChoice): void;
  labels?: Labels;
  /** Where the list of years opens while none is chosen. */
  around?: number;
}

/** Year, month and day side by side; the day is always one that the month has. */
export function DateField({ value, onChange, labels = birthLabels, around = firstShown }: DateFieldProps) {
  const { t } = useTranslation();
  const thisYear = new Date().getFullYear();
  // Newest first, from this year down to 1915. In 2025 there are 111 of them: a back of 1 gives
  // 2025, and a back of 111 gives 1915.
  const years = upTo(thisYear - firstYear + 1).map((back) => thisYear + 1 - back);
  const parts = [
    { part: "year", range: years, suffix: t("login.yearSuffix"), start: years.indexOf(around) },
    { part: "month", range: upTo(12), suffix: t("login.monthSuffix"), start: 0 },
    { part: "day", range: upTo(lastDay(value)), suffix: t("login.daySuffix"), start: 0 },
  ] as const;
  return (
    <div className={styles.date}>
      {parts.map(({ part, range, suffix, start }, i) => {
        // An unset part gives -1, so its list opens at start. A set one is also passed as shown,
        // so a year before 1915 is still displayed though no row matches it. Each choice goes
        // through clampDay, because going from 31 January to February would leave a day that the
        // month lacks.
        const chosen = value[part];
        return (
          <PickerField
            key={part}
            label={t(labels[i] as TextKey)}
            range={range.map((number) => `${number}${suffix}`)}
            value={chosen ? range.indexOf(chosen) : -1}
            shown={chosen ? `${chosen}${suffix}` : undefined}
            start={start}
            align={i === 0 ? "left" : "right"}
            onChoose={(index) => onChange(clampDay({ ...value, [part]: range[index] }))}
          />
        );
      })}
    </div>
  );
}

interface GenderFieldProps {
  label?: TextKey;
  value: Birth["gender"];
  onChange(gender: Birth["gender"]): void;
}

/**
 * Until one is chosen neither chip is selected, and a choice can be changed but not taken back.
 */
export function GenderField({ label = "insight.gender", value, onChange }: GenderFieldProps) {
  const { t } = useTranslation();
  return (
    <Field label={t(label)}>
      <Chips>
        <Chip selected={value === "male"} onClick={() => onChange("male")}>
          {t("insight.genderMale")}
        </Chip>
        <Chip selected={value === "female"} onClick={() => onChange("female")}>
          {t("insight.genderFemale")}
        </Chip>
      </Chips>
    </Field>
  );
}

interface BirthFieldsProps {
  value: Birth;
  onChange(birth: Birth): void;
  /**
   * Left undefined, it lets the default of DateField apply.
   */
  around?: number;
}

export function BirthFields({ value, onChange, around }: BirthFieldsProps) {
  const { t } = useTranslation();
  // The unknown hour takes row 0, which moves each branch down by one. The third branch, index 2,
  // is thus row 3, and choosing row 3 reads index 2 again. An hour that matches no branch gives -1
  // + 1 = 0, the unknown row, and choosing row 0 finds no branch and stores null. The hour kept is
  // the second entry of the branch's hours.
  const range = [t("insight.hourUnknown"), ...HourBranches.map(hourLabel)];
  return (
    <>
      <DateField value={value.date} onChange={(date) => onChange({ ...value, date })} around={around} />
      <PickerField
        label={t("insight.birthHourOptional")}
        range={range}
        value={HourBranches.findIndex(({ hours }) => hours[1] === value.hour) + 1}
        onChoose={(index) => onChange({ ...value, hour: HourBranches[index - 1]?.hours[1] ?? null })}
      />
      <GenderField value={value.gender} onChange={(gender) => onChange({ ...value, gender })} />
    </>
  );
}
