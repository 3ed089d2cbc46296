/*
 * Shows quotations from old books in one card, a section for each entry with its source, the
 * original words and a plainer retelling. Either text may be empty, and then its block is left
 * out. Both are drawn through Reading, so the elements are marked in each, but just the original
 * is set as a quote.
 */
import { Card } from "#/components/Card";
import { ProseQuote } from "#/components/prose/Prose";
import type { FortuneBook } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import styles from "./cards.module.css";
import { Heading } from "./Heading";
import { Reading } from "./Reading";

/** What the old books say to a year like this. */
export function Classics({ classics = [] }: { classics?: FortuneBook["classics"] }) {
  const { t } = useTranslation();
  // A list left out has become [] by now, so it ends here as well: no card, rather than a heading
  // with nothing under it.
  if (!classics.length) return null;
  return (
    <Card>
      <Heading icon="classics">{t("fortuneBook.classicsTitle")}</Heading>
      {classics.map(({ book, source_section: section, original, vernacular }) => (
        <section key={`${book} ${section} ${original}`} className={styles.item}>
          <h3 className={styles.name}>{[book, section].filter(Boolean).join("\u00a0· ")}</h3>
          {original && (
            <ProseQuote>
              {/* Old Chinese words stay as they are in an English book. */}
              <span lang={/[\u4e00-\u9fff]/.test(original) ? "zh" : undefined}>
                <Reading>{original}</Reading>
              </span>
            </ProseQuote>
          )}
          {vernacular && (
            <p className={styles.after}>
              <Reading>{vernacular}</Reading>
            </p>
          )}
        </section>
      ))}
    </Card>
  );
}
