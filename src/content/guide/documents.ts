import { fill, type InterfaceLanguage } from "#/locales";
import { numeralIn } from "#/lore/numerals";
import { stubbornImport } from "#/platform/stubbornImport";
import { figures } from "./figures";

export type UserGuideNode =
  | { kind: "p" | "quote"; text: string }
  | { kind: "list"; ordered: boolean; items: string[] }
  | { kind: "table"; head: string[]; rows: string[][] };

export interface UserGuideSection {
  id: string;
  title: string;
  nodes: UserGuideNode[];
  subs: { title: string; nodes: UserGuideNode[] }[];
}

export interface UserGuideChapter {
  id: string;
  title: string;
  /** For the contents: the title without what stands in brackets. */
  nav: string;
  /** What comes before the first section. */
  nodes: UserGuideNode[];
  sections: UserGuideSection[];
}

export interface UserGuideDoc {
  title: string;
  /** Edition, languages, readers, position. */
  intro: string[];
  /** What a reader wants, and the number of the chapter that answers it: one row for each chapter. */
  guide: { title: string; head: string[]; rows: string[][] };
  chapters: UserGuideChapter[];
  glossary: UserGuideChapter;
}

/** A document as it is written: what follows from its order is left out. */
interface WrittenGuide extends Pick<UserGuideDoc, "title" | "intro"> {
  guide: { title: string; head: string[]; wishes: string[] };
  chapters: (Pick<UserGuideChapter, "title"> & {
    nav?: string;
    nodes?: UserGuideNode[];
    /** Its sections are topics without numbers. */
    unnumbered?: true;
    sections: (Pick<UserGuideSection, "title" | "nodes"> & Partial<Pick<UserGuideSection, "subs">>)[];
  })[];
  glossary: Pick<UserGuideChapter, "title" | "nodes">;
}

function bindGuide(written: WrittenGuide, language: InterfaceLanguage): UserGuideDoc {
  const { title, intro, guide, chapters, glossary }: WrittenGuide = JSON.parse(
    fill(JSON.stringify(written), figures),
  );
  return {
    title,
    intro,
    guide: {
      title: guide.title,
      head: guide.head,
      rows: guide.wishes.map((wish, i) => [wish, numeralIn(i + 1, language)]),
    },
    chapters: chapters.map(({ title, nav = title, nodes = [], sections, unnumbered }, i) => {
      const id = `ug-ch-${i + 1}`;
      return {
        id,
        title,
        nav,
        nodes,
        sections: sections.map(({ title, nodes, subs = [] }, k) => ({
          id: `${id}-s${k + 1}`,
          title: unnumbered ? title : `${i + 1}.${k + 1} ${title}`,
          nodes,
          subs,
        })),
      };
    }),
    glossary: { id: "ug-glossary", nav: glossary.title, ...glossary, sections: [] },
  };
}

export async function userGuideDocFor(language: InterfaceLanguage) {
  const file = await stubbornImport<{ default: WrittenGuide }>(() => import(`./${language}/guide.json`));
  return bindGuide(file.default, language);
}
