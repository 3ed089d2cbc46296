import { ChineseTerms } from "#/components/ChineseTerms";
import { inInk } from "#/components/pictographs";
import { Skeleton } from "#/components/Skeleton";
import { useTranslation } from "#/locales";
import styles from "./Compliment.module.css";

/** What the backend says about the reader and the person; it comes later than they do. */
export function Compliment({ children }: { children?: string }) {
  const { t } = useTranslation();
  if (children)
    return (
      <p className={styles.text}>
        <ChineseTerms>{inInk(t("kin.complimentPrefix", { text: children }))}</ChineseTerms>
      </p>
    );
  return (
    <div className={styles.coming} role="status">
      {t("kin.copyGenerating")}
      <Skeleton lines={2} />
    </div>
  );
}
