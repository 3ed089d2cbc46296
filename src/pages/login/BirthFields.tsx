import type { ReactNode } from "react";
import { animalName } from "#/app/signNames";
import { BirthPlacePicker } from "#/components/birthPlace/BirthPlacePicker";
import { BirthDateRows } from "#/components/birthTime/BirthDateRows";
import { BirthHourRow } from "#/components/birthTime/BirthHourRow";
import { Leaf } from "#/components/Leaf";
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { animalOfYear } from "#/lore/animals";
import { getZodiac } from "#/lore/signs";
import styles from "./BirthFields.module.css";
import { birthYears } from "./form";
import type { Login } from "./useLogin";

/** Date, hour and place of birth, under the two signs they give. */
export function BirthFields({ login: { form, change, busy } }: { login: Login }) {
  const { t, codeText } = useTranslation();
  const sign = getZodiac(form.date.month, form.date.day);
  const animal = animalOfYear(form.date.year);
  return (
    <Leaf className={styles.leaf}>
      <div className={styles.signs}>
        <Sign label={t("login.yourZodiac")} mark={codeText("zodiac.symbol", sign)}>
          {codeText("zodiac.name", sign)}
        </Sign>
        <Sign label={t("login.yourChineseZodiac")} mark={animal.symbol}>
          {t("login.zodiacPrefix")}
          {animalName(animal.key)}
        </Sign>
      </div>
      <div className={styles.rows}>
        <BirthDateRows
          value={form.date}
          onChange={(date) => change({ date })}
          years={birthYears}
          disabled={busy}
        />
        <BirthHourRow value={form.hour} onChange={(hour) => change({ hour })} disabled={busy} />
      </div>
      <p className={styles.hint}>{t("login.birthHourHint")}</p>
      <hr />
      <p className={styles.hint}>{t("login.birthPlaceOptional")}</p>
      <div className={styles.rows}>
        <BirthPlacePicker value={form.city?.zh} onSelect={(city) => change({ city })} disabled={busy} />
      </div>
    </Leaf>
  );
}

function Sign({ label, mark, children }: { label: string; mark: string; children: ReactNode }) {
  return (
    <div className={styles.sign}>
      <Pictograph className={styles.mark}>{mark}</Pictograph>
      <div>
        <p className={styles.label}>{label}</p>
        <p className={styles.name}>{children}</p>
      </div>
    </div>
  );
}
