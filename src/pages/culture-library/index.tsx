import type { CSSProperties } from "react";
import { chapterCloth } from "#/components/book/cloth";
import { VolumeEdge } from "#/components/book/Volume";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { GuideTip } from "#/components/GuideTip";
import { Leaf } from "#/components/Leaf";
import { NavBar } from "#/components/NavBar";
import { Picture } from "#/components/Picture";
import { SectionTitle } from "#/components/SectionTitle";
import { type ChapterCard, LIBRARY_CHAPTERS, LIBRARY_STATS } from "#/content/library";
import { FAMILY_NOTES, FAMILY_ORDER, FAMILY_TITLES, READING_PATHS } from "#/content/library/meta";
import type { ReadingPath } from "#/content/library/records";
import type { BilingualText } from "#/contract/common";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import type { Topic } from "#/platform/routes";
import styles from "./cultureLibrary.module.css";

/** The shelf: eight volumes, and six ways through them. */
export default function CultureLibrary() {
  const { t, language } = useTranslation();
  const page = usePage();
  const say = (text: BilingualText) => (isEnLang(language) && text.en) || text.zh;
  const open = (topic: Topic) => page.open("pages/culture/detail", { topic });
  return (
    <>
      <NavBar title={t("culture.knowledgeTitle")} />
      <Column>
        <GuideTip feature="culture_library" text={t("guide.cultureLibrary")} />
        <Hero onGuide={() => open("guide")} />
        <Card>
          <SectionTitle>{t("culture.pathsTitle")}</SectionTitle>
          <p className={styles.note}>{t("culture.pathsHint")}</p>
          {READING_PATHS.map((path) => (
            <Path key={path.id} path={path} say={say} onOpen={open} />
          ))}
        </Card>
        {FAMILY_ORDER.map((family) => {
          const chapters = LIBRARY_CHAPTERS.filter((chapter) => chapter.family === family);
          if (!chapters.length) return null;
          return (
            <section key={family} className={styles.family}>
              <h2>{say(FAMILY_TITLES[family])}</h2>
              <p className={styles.note}>{say(FAMILY_NOTES[family])}</p>
              {chapters.map((chapter) => (
                <Chapter key={chapter.key} chapter={chapter} say={say} onOpen={open} />
              ))}
            </section>
          );
        })}
      </Column>
    </>
  );
}

function Hero({ onGuide }: { onGuide(): void }) {
  const { t, language } = useTranslation();
  const { chapters, sections, minutes, wanChars, kWords } = LIBRARY_STATS;
  const english = isEnLang(language);
  const totals = [
    [chapters, "culture.statChapters"],
    [sections, "culture.statSections"],
    [(english ? kWords : wanChars).toFixed(1), english ? "culture.statKWords" : "culture.statWan"],
    [minutes, "culture.statMinutes"],
  ] as const;
  return (
    <Leaf>
      <div className={styles.hero}>
        <div className={styles.words}>
          <p className={styles.note}>{t("culture.kicker")}</p>
          <h2 className={styles.title}>{t("culture.libraryTitle")}</h2>
          <p className={styles.desc}>{t("culture.libraryDesc")}</p>
        </div>
        <Picture
          src="static/images/assets/objects/book-stack.svg"
          alt=""
          fit="width"
          size={[432, 490]}
          className={styles.stack}
        />
      </div>
      <dl className={styles.totals}>
        {totals.map(([count, unit]) => (
          <div key={unit}>
            <dt>{t(unit)}</dt>
            <dd>{count}</dd>
          </div>
        ))}
      </dl>
      <button type="button" className={styles.guide} onClick={onGuide}>
        {t("culture.guideEntry")}
        <span aria-hidden="true">›</span>
      </button>
    </Leaf>
  );
}

interface PartProps {
  say(text: BilingualText): string;
  onOpen(topic: Topic): void;
}

const chapterOf = (key: Topic) => LIBRARY_CHAPTERS.find((chapter) => chapter.key === key);
const bound = ({ no }: ChapterCard) => ({ "--cloth": `var(--cloth-${chapterCloth[no]})` }) as CSSProperties;

function Path({ path, say, onOpen }: PartProps & { path: ReadingPath }) {
  const { t } = useTranslation();
  const [first] = path.chain;
  const start = first && chapterOf(first);
  return (
    <button type="button" className={styles.path} onClick={() => first && onOpen(first)}>
      <span className={styles.letter}>{path.id}</span>
      <span className={styles.words}>
        <span className={styles.name}>{say(path.title)}</span>
        <span className={styles.note}>{say(path.note)}</span>
        <span className={styles.chain}>
          {path.chain.map((key) => {
            const chapter = chapterOf(key);
            return (
              chapter && (
                <span key={key} className={styles.stop} style={bound(chapter)}>
                  {chapter.no} {say(chapter.titleShort)}
                </span>
              )
            );
          })}
        </span>
        <span className={styles.go}>
          {t("culture.readNow")}
          {start && ` · ${start.no}`} ›
        </span>
      </span>
    </button>
  );
}

function Chapter({ chapter, say, onOpen }: PartProps & { chapter: ChapterCard }) {
  const { t } = useTranslation();
  const { key, no, titleShort, summary, sections, minutes } = chapter;
  return (
    <button type="button" className={styles.chapter} onClick={() => onOpen(key)}>
      <VolumeEdge cloth={chapterCloth[no]}>{no}</VolumeEdge>
      <span className={styles.words}>
        <span className={styles.note}>
          {no === "07" ? t("culture.appendixLabel") : t("culture.chapterLabel", { no })}
        </span>
        <span className={styles.name}>{say(titleShort)}</span>
        <span>{say(summary)}</span>
        <span className={styles.note}>
          {t("culture.cardMeta", { sections, minutes })}&nbsp;· {t("culture.chartTag")}
        </span>
      </span>
      <span aria-hidden="true">›</span>
    </button>
  );
}
