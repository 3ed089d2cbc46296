import { useTranslation } from "#/locales";
import { relaunch } from "#/platform/navigation";
import { Button } from "./Button";
import { EmptyState } from "./EmptyState";
import styles from "./SignedOut.module.css";

/** In the place of a page that has nothing to show without its user. */
export function SignedOut() {
  const { t } = useTranslation();
  return (
    <div className={styles.page}>
      <EmptyState mark="🪪" text={t("profileDetail.loginRequired")}>
        <Button
          small
          className={styles.button}
          onClick={() => relaunch("pages/login/index", { from: "guard" })}
        >
          {t("profileDetail.goLogin")}
        </Button>
      </EmptyState>
    </div>
  );
}
