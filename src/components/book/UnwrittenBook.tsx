import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { EmptyState } from "#/components/EmptyState";
import { useTranslation } from "#/locales";
import styles from "./UnwrittenBook.module.css";

interface UnwrittenBookProps {
  title: string;
  text: string;
  /** On the button. */
  ask: string;
  isWriting: boolean;
  onWrite(): void;
}

/** Stands in the place of a fate book that nobody has asked for yet. */
export function UnwrittenBook({ title, text, ask, isWriting, onWrite }: UnwrittenBookProps) {
  const { t } = useTranslation();
  return (
    <Card>
      <EmptyState mark="📜" title={title} text={text} />
      <Button busy={isWriting} onClick={onWrite}>
        {isWriting ? t("fateBook.generating") : ask}
      </Button>
      <p className={styles.free}>{t("fateBook.generateFreeSub")}</p>
    </Card>
  );
}
