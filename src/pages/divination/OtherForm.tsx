/*
 * Collects the birth date, hour, gender and name of the person a stick is drawn for. The form
 * keeps no state: its fields show `draft` and report each edit to `type` as a partial draft, and
 * its buttons call `draw` and `toggle` from the same object.
 */
import { Button, TextButton } from "#/components/Button";
import { TypedDateFields } from "#/components/birthTime/TypedDateFields";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { SectionTitle } from "#/components/SectionTitle";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import styles from "./OtherForm.module.css";
import type { Others } from "./useOthers";

/**
 * Pairs of the draft's value and its text key. The empty value equals the one in `noDraft`, so an
 * untouched draft selects the third chip, and `recipientOf` then leaves the gender undefined.
 */
const genders = [
  ["male", "divination.otherSignGenderMale"],
  ["female", "divination.otherSignGenderFemale"],
  ["", "divination.otherSignGenderNone"],
] as const;

/**
 * The hour is free text: two characters have room for "23" and for "卯时", which `recipientOf` reads
 * as 5.
 */
export function OtherForm({ others: { draft, type, isSending, draw, toggle } }: { others: Others }) {
  const { t } = useTranslation();
  return (
    <Card className={styles.form}>
      <div>
        <SectionTitle>{t("divination.otherSignFormTitle")}</SectionTitle>
        <p className={styles.note}>{t("divination.otherSignFormHint")}</p>
      </div>
      <TypedDateFields label={t("divination.otherSignBirthLabel")} value={draft} onChange={type}>
        <TextField
          aria-label={t("divination.otherSignHourPh")}
          placeholder={t("divination.otherSignHourPh")}
          limit={2}
          value={draft.hour}
          onChange={(hour) => type({ hour })}
        />
      </TypedDateFields>
      <div>
        <p className={styles.label}>{t("divination.otherSignGenderLabel")}</p>
        <Chips>
          {genders.map(([gender, name]) => (
            <Chip key={gender} selected={draft.gender === gender} onClick={() => type({ gender })}>
              {t(name)}
            </Chip>
          ))}
        </Chips>
      </div>
      <TextField
        label={t("divination.otherSignNameLabel")}
        placeholder={t("divination.otherSignNamePh")}
        limit={20}
        value={draft.name}
        onChange={(name) => type({ name })}
      />
      <Button busy={isSending} onClick={draw}>
        {t(isSending ? "divination.otherSignSubmitting" : "divination.otherSignSubmit")}
      </Button>
      <TextButton className={styles.cancel} onClick={toggle}>
        {t("common.cancel")}
      </TextButton>
    </Card>
  );
}
