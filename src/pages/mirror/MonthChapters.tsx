/*
 * Lists the month's chapters, each opening its own page. The year and month from the mirror object
 * go along with the chapter's key, so the page opened knows which month is meant.
 */
import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./mirror.module.css";
import type { Mirror } from "./useMirror";

/** What this month does with one's chart, in four short chapters. */
export function MonthChapters({ mirror: { chapters, year, month } }: { mirror: Mirror }) {
  const { t } = useTranslation();
  const page = usePage();
  // With no chapters the whole card is left out, heading and note included.
  if (!chapters.length) return null;
  // A chapter without a title of its own takes the translated name for its key.
  return (
    <Card>
      <SectionTitle>{`🌙 ${t("extSection.title")}`}</SectionTitle>
      <Entries>
        {chapters.map(({ chapter, title, summary, free }) => (
          <Entry
            key={chapter}
            title={title || t(`extSection.chapters.${chapter}`)}
            note={summary}
            action={t(free ? "extSection.freeThisMonth" : "extSection.read")}
            onClick={() => page.open("pages/extension-chapter/index", { year, month, chapter })}
          />
        ))}
      </Entries>
      <p className={styles.small}>{t("extSection.note")}</p>
    </Card>
  );
}
