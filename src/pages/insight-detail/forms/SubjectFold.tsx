/*
 * Lets the user say whether a question is about themselves or about someone else, and in the
 * second case takes that person's birth date and gender. Nothing is stored here: the values come
 * in with form, and each choice goes out through change as a part of it.
 */
import { Chip, Chips } from "#/components/Chip";
import { Fold } from "#/components/Fold";
import { useTranslation } from "#/locales";
import { DateField, GenderField } from "./Fields";
import type { FormProps } from "./form";
import styles from "./SubjectFold.module.css";

/** Whom a question is about. */
export function SubjectFold({ form, change }: FormProps) {
  const { t } = useTranslation();
  // other has to be a whole Birth, so a new date is spread into the old one and the gender stays.
  // Choosing the user again sends nothing about other; subjectOf ignores it while isAboutOther is
  // false.
  const { isAboutOther, other } = form;
  return (
    <Fold
      title={t("insight.subjectToggle")}
      side={t(isAboutOther ? "insight.subjectOther" : "insight.subjectSelf")}
    >
      <div className={styles.fields}>
        <Chips>
          <Chip selected={!isAboutOther} onClick={() => change({ isAboutOther: false })}>
            {t("insight.subjectSelf")}
          </Chip>
          <Chip selected={isAboutOther} onClick={() => change({ isAboutOther: true })}>
            {t("insight.subjectOther")}
          </Chip>
        </Chips>
        {isAboutOther && (
          <>
            <p>{t("insight.subjectHint")}</p>
            <DateField
              value={other.date}
              onChange={(date) => change({ other: { ...other, date } })}
              labels={["insight.subjectBirthYear", "insight.subjectBirthMonth", "insight.subjectBirthDay"]}
            />
            <GenderField
              label="insight.subjectGender"
              value={other.gender}
              onChange={(gender) => change({ other: { ...other, gender } })}
            />
          </>
        )}
      </div>
    </Fold>
  );
}
