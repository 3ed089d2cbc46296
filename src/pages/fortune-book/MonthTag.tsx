import { useTranslation } from "#/locales";
import styles from "./tags.module.css";

/** Marks a month or day that opens doors, or one that asks for care. */
export function MonthTag({ look }: { look: "opportunity" | "challenge" }) {
  const { t } = useTranslation();
  return (
    <span className={styles.tag} data-look={look}>
      {t(look === "opportunity" ? "fortuneBook.tagOpportunity" : "fortuneBook.tagChallenge")}
    </span>
  );
}
