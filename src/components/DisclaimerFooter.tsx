import { useTranslation } from "#/locales";
import { classes } from "./classes";
import styles from "./DisclaimerFooter.module.css";

interface DisclaimerFooterProps {
  /** `insight` adds a line for readings. */
  variant?: "default" | "insight";
  className?: string;
}

export function DisclaimerFooter({ variant = "default", className }: DisclaimerFooterProps) {
  const { t } = useTranslation();
  return (
    <footer className={classes(styles.footer, className)}>
      <p>{t("common.copyright", { year: new Date().getFullYear() })}</p>
      <p>{t("common.disclaimer")}</p>
      {variant === "insight" && <p>{t("common.disclaimerInsight")}</p>}
    </footer>
  );
}
