import { useReadable } from "#/app/theme/useReadable";
import { useReadMarks } from "#/app/useReadMarks";
import { TextButton } from "#/components/Button";
import { DiamondList } from "#/components/book/DiamondList";
import { Spine } from "#/components/book/Spine";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Pictograph } from "#/components/pictographs";
import { textToProseBlocks } from "#/components/prose/blocks";
import { ProseBlocks } from "#/components/prose/Prose";
import { SectionTitle } from "#/components/SectionTitle";
import { Skeleton } from "#/components/Skeleton";
import type { EditionChapter, FateBookX2 } from "#/contract/collectorsEdition";
import { useTranslation } from "#/locales";
import { elementKeyByCn, elementPalette } from "#/lore/elements";
import { numeralIn } from "#/lore/numerals";
import { usePage } from "#/platform/page";
import styles from "./Chapters.module.css";
import { bodyOf, isChapterHealing } from "./rules";

const prefix = "x2-chapter-";
export const chapterId = (key: string) => prefix + key;

interface ChaptersProps {
  book: FateBookX2;
  /** Has what isn't written yet written. */
  onMissing(): void;
}

export function Chapters({ book, onMissing }: ChaptersProps) {
  const chapters = book.chapters ?? [];
  useReadMarks(
    chapters.filter(({ locked }) => !locked).map(({ key }) => key),
    prefix,
  );
  return chapters.map((chapter, index) => (
    <Chapter
      key={chapter.key}
      chapter={chapter}
      book={book}
      number={numeralIn(index + 1, book.lang)}
      onMissing={onMissing}
    />
  ));
}

interface ChapterProps extends ChaptersProps {
  chapter: EditionChapter;
  number: string;
}

function Chapter({ chapter, book, number, onMissing }: ChapterProps) {
  const { t } = useTranslation();
  const page = usePage();
  const { key, name, locked } = chapter;
  const summary = chapter.summary?.trim();
  const preview = chapter.preview?.trim() || summary;
  return (
    <Spine
      id={chapterId(key)}
      chapter={t("fateBookX2.chapterNo", { n: number })}
      number={number}
      className={locked ? styles.locked : undefined}
    >
      <h2 className={styles.name}>{name}</h2>
      {locked ? (
        <button type="button" className={styles.preview} onClick={onMissing}>
          {preview && <span>{preview}</span>}
          <span aria-hidden="true">{book.lang === "en" ? "…" : "……"}</span>
          <span className={styles.missing}>{t("fateBookX2.tocLocked")}</span>
        </button>
      ) : (
        <>
          {summary && (
            <p className={styles.summary}>
              <ChineseTerms>{summary}</ChineseTerms>
            </p>
          )}
          <Body chapter={chapter} book={book} />
        </>
      )}
      <Practice chapter={chapter} lang={book.lang} />
      {!locked && (
        <>
          <hr />
          <TextButton
            leads
            onClick={() =>
              page.open("pages/ai-chat/index", { type: "report_qa", source: "fate_book_x2", chapter: key })
            }
          >
            <Pictograph>🔎</Pictograph> {t("fateBookX2.askChapter")}
          </TextButton>
        </>
      )}
    </Spine>
  );
}

function Body({ chapter, book }: { chapter: EditionChapter; book: FateBookX2 }) {
  const { t } = useTranslation();
  if (chapter.incomplete && isChapterHealing(book))
    return (
      <div role="status">
        <Skeleton lines={2} />
        <p className={styles.note}>{t("fateBookX2.chapterGenerating")}</p>
      </div>
    );
  if (chapter.incomplete) return <p className={styles.note}>{t("fateBookX2.chapterIncomplete")}</p>;
  const body = bodyOf(chapter);
  return body && <ProseBlocks blocks={textToProseBlocks(body)} zh={book.lang !== "en"} mode="element" />;
}

function Practice({ chapter, lang }: { chapter: EditionChapter; lang: FateBookX2["lang"] }) {
  const { t } = useTranslation();
  const { practice = [], practice_type, practice_elem: elem = "" } = chapter;
  const element = elementKeyByCn(elem);
  const color = useReadable(element ? elementPalette[element].color : "#C4A882");
  if (!practice.length) return null;
  return (
    <>
      <hr />
      <SectionTitle
        side={
          elem ? (
            <span className={styles.element} style={{ borderColor: color }}>
              {t(practice_type === "ji" ? "fateBookX2.practiceTagJi" : "fateBookX2.practiceTagXi", { elem })}
            </span>
          ) : undefined
        }
      >
        {t("fateBookX2.practiceTitle")}
      </SectionTitle>
      <DiamondList items={practice.map((item) => item[lang === "en" ? "en" : "zh"])} />
    </>
  );
}
