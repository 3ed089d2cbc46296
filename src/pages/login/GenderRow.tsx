/*
 * Renders one chip per entry of `genders` and hands a tap to `change`, so the choice lives in the
 * login form and this row keeps no state of its own. The id of the row is the name under which
 * `useLogin` finds it and scrolls to it when no gender was chosen.
 */
import { Chip, Chips } from "#/components/Chip";
import { useTranslation } from "#/locales";
import { genders } from "./form";
import styles from "./GenderRow.module.css";
import type { Login } from "./useLogin";

/**
 * Indexed below by the values of `genders`: a gender added there needs an entry here, or the
 * lookup no longer compiles.
 */
const faces = {
  male: { sign: "♂", text: "login.genderMale" },
  female: { sign: "♀", text: "login.genderFemale" },
  other: { sign: "⚧", text: "login.genderOther" },
} as const;

export function GenderRow({ login: { form, change, warned } }: { login: Login }) {
  const { t } = useTranslation();
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row
    <div
      id="gender"
      className={styles.row}
      role="group"
      aria-label={t("login.gender")}
      data-warned={warned === "gender" || undefined}
    >
      <span className={styles.label}>{t("login.gender")}</span>
      <Chips>
        {genders.map((gender) => (
          <Chip key={gender} selected={form.gender === gender} onClick={() => change({ gender })}>
            {faces[gender].sign} {t(faces[gender].text)}
          </Chip>
        ))}
      </Chips>
    </div>
  );
}
