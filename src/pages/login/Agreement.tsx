/*
 * Shows the consent line of the login form. The tick lives in the shared form as `agreed`. The two
 * links stand outside the label, so opening a document does not flip the box.
 */
import { TextButton } from "#/components/Button";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./Agreement.module.css";
import type { Login } from "./useLogin";

/** The line can be tapped anywhere but on its links. */
export function Agreement({ login: { form, change } }: { login: Login }) {
  const { t } = useTranslation();
  const page = usePage();
  // Both documents are opened through the same page, and `type` tells it which one to show.
  const read = (type: "agreement" | "privacy") => page.open("pages/about/index", { type });
  return (
    <div className={styles.line}>
      <label className={styles.tick}>
        <input
          type="checkbox"
          className={styles.box}
          checked={form.agreed}
          onChange={() => change({ agreed: !form.agreed })}
        />
        {t("login.agreePrefix")}
      </label>
      <TextButton className={styles.link} onClick={() => read("agreement")}>
        {t("login.userAgreement")}
      </TextButton>
      {` ${t("login.and")} `}
      <TextButton className={styles.link} onClick={() => read("privacy")}>
        {t("login.privacyPolicy")}
      </TextButton>
    </div>
  );
}
