import { useTranslation } from "#/locales";
import { relaunch } from "#/platform/navigation";
import { Button } from "./Button";
import { EmptyState } from "./EmptyState";
import styles from "./SignedOut.module.css";

export interface SignedOutProps {
  /** One Song character or a pictograph. */
  mark?: string;
  title?: string;
  text?: string;
  /** Of the button that leads to the sign-in page. */
  action?: string;
}

/** In the place of a page that has nothing to show without its user. */
export function SignedOut({ mark = "🪪", title, text, action }: SignedOutProps) {
  const { t } = useTranslation();
  return (
    <div className={styles.page}>
      <EmptyState mark={mark} title={title} text={text ?? t("common.signInFirst")}>
        <Button
          small
          className={styles.button}
          onClick={() => relaunch("pages/login/index", { from: "guard" })}
        >
          {action ?? t("profileDetail.goLogin")}
        </Button>
      </EmptyState>
    </div>
  );
}
