/*
 * Draws one section of a chapter as a card whose heading is a button that opens and shuts the
 * body. It keeps no state, so folding is decided by the caller, and the card's id from anchorOf is
 * what a jump scrolls to.
 */
import { Card } from "#/components/Card";
import type { CultureSection } from "#/content/library/records";
import { BlockList } from "./BlockList";
import { anchorOf } from "./rules";
import styles from "./Section.module.css";

interface SectionProps {
  section: CultureSection;
  title: string;
  isFolded: boolean;
  /**
   * Being open is not enough for the body to appear: while this is false, the button already
   * reports itself as expanded but no blocks are rendered.
   */
  isDrawn: boolean;
  onToggle(): void;
}

export const Section = ({
  section: { key, no, blocks },
  title,
  isFolded,
  isDrawn,
  onToggle,
}: SectionProps) => (
  <Card id={anchorOf(key)} className={styles.section}>
    <h2>
      <button type="button" className={styles.head} aria-expanded={!isFolded} onClick={onToggle}>
        <span className={styles.number}>{no || "§"}</span>
        <span className={styles.title}>{title}</span>
        <span className={styles.chevron} aria-hidden="true">
          ▾
        </span>
      </button>
    </h2>
    {!isFolded && isDrawn && (
      <div className={styles.body}>
        <BlockList blocks={blocks} />
      </div>
    )}
  </Card>
);
