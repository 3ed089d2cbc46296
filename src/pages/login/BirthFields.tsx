/*
 * Edits the birth data of the login form without any state of its own: each picker shows a value
 * from `form` and sends back only its own field through `change`. All of them are locked while
 * `busy`.
 */
import { BirthPlacePicker } from "#/components/birthPlace/BirthPlacePicker";
import { BirthDateRows } from "#/components/birthTime/BirthDateRows";
import { BirthHourRow } from "#/components/birthTime/BirthHourRow";
import { Leaf } from "#/components/Leaf";
import { useTranslation } from "#/locales";
import styles from "./BirthFields.module.css";
import { birthYears } from "./form";
import type { Login } from "./useLogin";

/** Date, hour and place of birth. */
export function BirthFields({ login: { form, change, busy, warned } }: { login: Login }) {
  const { t } = useTranslation();
  // The date block is marked when `warned` names it, by the same word as its id. The picker is
  // shown only the city's `zh` name, but the whole city is stored, and clearing it puts undefined
  // there.
  return (
    <Leaf className={styles.leaf}>
      <div id="birthDate" className={styles.rows} data-warned={warned === "birthDate" || undefined}>
        <BirthDateRows
          value={form.date}
          onChange={(date) => change({ date })}
          years={birthYears}
          disabled={busy}
        />
      </div>
      <div className={styles.rows}>
        <BirthHourRow value={form.hour} onChange={(hour) => change({ hour })} disabled={busy} />
      </div>
      <p className={styles.hint}>{t("login.birthHourHint")}</p>
      <hr />
      <p className={styles.hint}>{t("login.birthPlaceOptional")}</p>
      <div className={styles.rows}>
        <BirthPlacePicker
          value={form.city?.zh}
          onSelect={(city) => change({ city })}
          onClear={() => change({ city: undefined })}
          disabled={busy}
        />
      </div>
    </Leaf>
  );
}
