/*
 * Shows one chapter of the library, chosen by the topic in the page's values. The outer component
 * looks up the chapter's card, the next one loads the full chapter from it, and the article then
 * draws cover, figure, contents, sections and links to the neighbouring chapters. The fold state
 * lives in the article and is shared by the contents list and the sections, so either can open
 * what the other shows.
 */
import { useLoaded } from "#/app/useLoaded";
import { Button } from "#/components/Button";
import { chapterCloth } from "#/components/book/cloth";
import { Neighbors } from "#/components/book/Neighbors";
import { VolumeCover } from "#/components/book/Volume";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { EmptyState } from "#/components/EmptyState";
import { NavBar } from "#/components/NavBar";
import { RichText } from "#/components/prose/Prose";
import { WhenLoaded } from "#/components/WhenLoaded";
import { CHAPTERS, type ChapterCard, getChapter, readChapter } from "#/content/library";
import type { CultureChapter } from "#/content/library/records";
import type { BilingualText } from "#/contract/common";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import styles from "./cultureDetail.module.css";
import { CultureChart } from "./figures/CultureChart";
import { anchorOf, thousands } from "./rules";
import { Section } from "./Section";
import { Toc } from "./Toc";
import { useFolds } from "./useFolds";

/** One chapter of the library. */
export default function CultureDetail() {
  const { t, language } = useTranslation();
  const page = usePage<"pages/culture/detail">();
  const card = getChapter(page.values.topic);
  // A topic without a card ends here with a notice and a way back, so the components below can
  // rely on having one.
  if (!card)
    return (
      <>
        <NavBar title={t("mirror.assetsTitle")} />
        <EmptyState mark="空" text={t("culture.notFound")}>
          <Button onClick={() => page.back()}>{t("culture.back")}</Button>
        </EmptyState>
      </>
    );
  const title = isEnLang(language) ? card.titleShort.en : card.titleShort.zh;
  return (
    <>
      <NavBar title={card.no === "00" ? t("culture.guideEntry") : title} />
      <Chapter card={card} />
    </>
  );
}

function Chapter({ card }: { card: ChapterCard }) {
  // The card is enough to draw the navigation bar, which therefore does not wait for the chapter;
  // the article is built from the loaded content.
  const loaded = useLoaded(() => readChapter(card), { guests: true, once: true });
  return <WhenLoaded loaded={loaded}>{(chapter) => <Article chapter={chapter} />}</WhenLoaded>;
}

/**
 * Milliseconds between opening a section and scrolling to it.
 */
const jumpMs = 90;

function Article({ chapter }: { chapter: CultureChapter }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const { no, titleShort, subtitle, sections, minutes, charCount, wordCount, chart } = chapter;
  const english = isEnLang(language);
  // Falls back to Chinese when a text has no English, so a partly translated chapter still shows
  // every heading.
  const say = (text: { zh: string; en?: string }) => (english && text.en) || text.zh;
  const folds = useFolds(chapter);
  // Uses unfoldNow rather than toggle, which would shut a section that is already open. Scrolling
  // has to wait because the height of the page changes as the section opens.
  function jump(key: string) {
    folds.unfoldNow(key);
    // Once it has opened.
    page.after(jumpMs, () => page.scrollTo(anchorOf(key), { duration: 300, offset: 8 }));
  }
  // The guide, "00", and the appendix, "07", have labels of their own; other chapters show their
  // number.
  const kicker =
    no === "00"
      ? t("culture.guideLabel")
      : no === "07"
        ? t("culture.appendixLabel")
        : t("culture.chapterLabel", { no });
  // English readers get the word count if the chapter has one, otherwise the character count. Both
  // are passed in thousands, so 12345 becomes 12.3.
  const length =
    english && wordCount
      ? t("culture.wordCount", { n: thousands(wordCount) })
      : t("culture.charCount", { n: thousands(charCount) });

  return (
    <Column>
      <VolumeCover cloth={chapterCloth[no]} title={say(titleShort)}>
        <p className={styles.kicker}>{kicker}</p>
        <p>
          <RichText text={say(subtitle)} zh={!english} />
        </p>
        <p className={styles.facts}>
          <span>{t("culture.cardMeta", { sections: sections.length, minutes })}</span>
          <span>{length}</span>
          <span>{t("culture.chartTag")}</span>
        </p>
      </VolumeCover>
      <CultureChart id={chart} lang={english ? "en" : "zh"} />
      <Toc sections={sections} say={say} onJump={jump} onFoldAll={folds.foldAll} />
      {sections.map((section) => (
        <Section
          key={section.key}
          section={section}
          title={say(section.h)}
          isFolded={folds.isFolded(section.key)}
          isDrawn={folds.isDrawn(section.key)}
          onToggle={() => folds.toggle(section.key)}
        />
      ))}
      <Ends no={no} say={say} />
      <DisclaimerFooter />
    </Column>
  );
}

function Ends({ no, say }: { no: CultureChapter["no"]; say(text: BilingualText): string }) {
  const { t } = useTranslation();
  const page = usePage();
  // The neighbours are the entries directly before and after this one, so the order of CHAPTERS is
  // the reading order.
  const place = CHAPTERS.findIndex((chapter) => chapter.no === no);
  // The first chapter has nothing at index −1 and the last nothing after it. The chapter is then
  // undefined, which leaves the title undefined and makes onOpen do nothing.
  const neighbor = (label: string, chapter?: ChapterCard) => ({
    label,
    title: chapter && say(chapter.titleShort),
    onOpen: () => chapter && page.replace("pages/culture/detail", { topic: chapter.key }),
  });
  return (
    <Neighbors
      before={neighbor(t("culture.prevChapter"), CHAPTERS[place - 1])}
      after={neighbor(t("culture.nextChapter"), CHAPTERS[place + 1])}
    />
  );
}
