import type { ReactNode } from "react";
import { ThreadBook } from "#/components/book/ThreadBook";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import type { ChartArchive } from "#/contract/chart";
import { useTranslation } from "#/locales";
import { ganzhiAxis } from "#/lore/romanize";
import { usePage } from "#/platform/page";
import styles from "./BooksFold.module.css";
import { KeptFold } from "./KeptFold";
import { shelfOf } from "./rules";

/** The books written for this person, and those that could be. */
export function BooksFold({ record }: { record: ChartArchive }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const { x2, annual } = record.fate_books;
  const { hasNatal, natalSummary } = shelfOf(record.fate_books);
  const year = annual?.year ?? new Date().getFullYear();
  const readEdition = () => page.open("pages/fate-book-x2/index");

  return (
    <KeptFold name="fatebooks" title={t("archive.sectFateBooks")}>
      <div className={styles.shelf}>
        <Book
          mark={x2.exists ? <ThreadBook width={72} /> : "📖"}
          title={
            hasNatal
              ? t("archive.fateNatalYear", { year: new Date().getFullYear() })
              : t("archive.fateNatalOpen")
          }
          notes={[hasNatal ? natalSummary : t("archive.fateNatalDesc")]}
          action={hasNatal && t("archive.fateNatalFull")}
          onClick={readEdition}
        />
        {(x2.exists || record.bazi?.four_pillars) && (
          <ListRow
            icon={<Way>曲</Way>}
            title={t("archive.archLineCurve")}
            note={t("archive.archLineCurveDesc")}
            onClick={() => page.open("pages/dayun-detail/index")}
          />
        )}
        {x2.exists && (
          <>
            <ListRow
              icon={<Way>问</Way>}
              title={t("archive.archLineAsk")}
              note={t("archive.archLineAskDesc")}
              onClick={() => page.open("pages/ai-chat/index", { type: "report_qa" })}
            />
            <ListRow
              icon={<Way>卷</Way>}
              title={t("archive.archLineReread")}
              note={t("archive.archLineRereadDesc")}
              onClick={readEdition}
            />
          </>
        )}
        {annual?.exists ? (
          <Book
            mark="⏳"
            title={t("archive.fateAnnual")}
            notes={[
              [`${year} ${ganzhiAxis(annual.year_ganzhi, language)}`, annual.yearly_theme]
                .filter(Boolean)
                .join(" · "),
              annual.summary,
            ]}
            action={t("archive.fateAnnualView")}
            onClick={() => page.open("pages/fortune-book/index", { year })}
          />
        ) : (
          <Book
            mark="⏳"
            title={t("archive.fateAnnualUnlock")}
            notes={[t("archive.fateAnnualDesc")]}
            onClick={() => page.open("pages/fortune-book/index")}
          />
        )}
      </div>
    </KeptFold>
  );
}

interface BookProps {
  mark: ReactNode;
  title: string;
  notes: string[];
  /** Without it, the title itself leads on. */
  action?: string | false;
  onClick(): void;
}

const Book = ({ mark, title, notes, action, onClick }: BookProps) => (
  <button type="button" className={styles.book} onClick={onClick}>
    <span className={styles.mark}>{typeof mark === "string" ? <Pictograph>{mark}</Pictograph> : mark}</span>
    <span className={styles.words}>
      <span className={styles.title}>
        {title}
        {!action && " ›"}
      </span>
      {notes.filter(Boolean).map((note) => (
        <span key={note}>{note}</span>
      ))}
      {action && <span className={styles.action}>{action} ›</span>}
    </span>
  </button>
);

const Way = ({ children }: { children: string }) => (
  <Pictograph className={styles.way}>{children}</Pictograph>
);
