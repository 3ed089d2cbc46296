/*
 * Works out the zodiac sign and the Chinese zodiac animal from the date as it stands in the form
 * and shows each beside its label. Nothing is stored: both are derived anew on every render, so
 * they follow the date while it is being chosen.
 */
import type { ReactNode } from "react";
import { animalName } from "#/app/signNames";
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac } from "#/lore/signs";
import type { Form } from "./form";
import styles from "./Signs.module.css";

/** The two signs that the chosen date gives. */
export function Signs({ date: { year, month, day } }: Pick<Form, "date">) {
  const { t, codeText } = useTranslation();
  // Needs no year, so the two can appear at different times: month 7 and day 18 without a year
  // give a zodiac sign, while the animal still shows "☆" and a dash.
  const sign = month && day ? getZodiac(month, day) : undefined;
  const animal = year && month && day ? animalOfBirth(year, month, day) : undefined;
  return (
    <div className={styles.signs}>
      <Sign label={t("login.yourZodiac")} mark={sign ? codeText("zodiac.symbol", sign) : "☆"}>
        {sign && codeText("zodiac.name", sign)}
      </Sign>
      <Sign label={t("login.yourChineseZodiac")} mark={animal?.symbol ?? "☆"}>
        {animal && t("login.zodiacPrefix") + animalName(animal.key)}
      </Sign>
    </div>
  );
}

/**
 * Empty children stand for a sign not yet known: they set `data-unset` and put a dash in place of
 * the name.
 */
function Sign({ label, mark, children }: { label: string; mark: string; children: ReactNode }) {
  return (
    <div className={styles.sign} data-unset={!children || undefined}>
      <Pictograph className={styles.mark}>{mark}</Pictograph>
      <div>
        <p className={styles.label}>{label}</p>
        <p className={styles.name}>{children || "—"}</p>
      </div>
    </div>
  );
}
