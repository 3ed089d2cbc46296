/*
 * Draws a card that unfolds into the chapter's table of contents, with one button per section and
 * two that open or fold all sections. Its own open state is separate from the folds of the
 * sections, which it changes through the callbacks it is given.
 */
import { useState } from "react";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import type { CultureSection } from "#/content/library/records";
import { useTranslation } from "#/locales";
import styles from "./Toc.module.css";

interface TocProps {
  sections: readonly CultureSection[];
  say(text: CultureSection["h"]): string;
  onJump(key: string): void;
  /**
   * True folds every section and false opens every one, as the two buttons above the entries pass
   * it.
   */
  onFoldAll(all: boolean): void;
}

/** What the chapter holds. */
export function Toc({ sections, say, onJump, onFoldAll }: TocProps) {
  const { t } = useTranslation();
  // The list starts closed, and its entries are not rendered until the head is pressed.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Card className={styles.toc}>
      <button type="button" className={styles.head} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        <b>{t("culture.tocTitle")}</b>
        <span className={styles.chevron} aria-hidden="true">
          ▾
        </span>
      </button>
      {isOpen && (
        <>
          <p className={styles.all}>
            <TextButton onClick={() => onFoldAll(false)}>{t("culture.expandAll")}</TextButton>
            <TextButton onClick={() => onFoldAll(true)}>{t("culture.collapseAll")}</TextButton>
          </p>
          {sections.map(({ key, no, h }) => (
            <button key={key} type="button" className={styles.entry} onClick={() => onJump(key)}>
              {no && <span>{no}</span>}
              <b>{say(h)}</b>
              <span aria-hidden="true">›</span>
            </button>
          ))}
        </>
      )}
    </Card>
  );
}
