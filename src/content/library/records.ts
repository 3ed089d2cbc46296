import type { BilingualText } from "#/contract/common";
import type { Topic } from "#/platform/routes";

export interface CultureListItem extends BilingualText {
  sub?: readonly BilingualText[];
}

export type CultureBlock =
  | { t: "p"; zh: string; en: string }
  | { t: "h"; no?: string; zh: string; en: string }
  | { t: "ul" | "ol"; items: readonly CultureListItem[] }
  | {
      t: "table";
      head: readonly string[];
      rows: readonly (readonly string[])[];
      headEn: readonly string[];
      rowsEn: readonly (readonly string[])[];
    }
  | { t: "quote"; blocks: readonly CultureBlock[] }
  | { t: "pre"; text: string; textEn: string }
  | { t: "chart"; id: FigureId };

export interface SectionContent {
  /** "2.3", or nothing in the appendix. */
  no: string;
  zh: string;
  blocks: readonly CultureBlock[];
}

/** A chapter as it is written. */
export interface ChapterContent {
  no: ChapterNumber;
  title: string;
  subtitle: string;
  sections: readonly SectionContent[];
}

export type ChapterNumber = "00" | "01" | "02" | "03" | "04" | "05" | "06" | "07" | "08";
export type Family = "east" | "west" | "rational" | "appendix";
export type FigureId =
  | "rational-layers"
  | "li-run"
  | "wuxing-cycle"
  | "jieqi-wheel"
  | "bagua-tree"
  | "zodiac-matrix"
  | "term-ratio"
  | "tarot-deck";

export interface ChapterMeta {
  key: Topic;
  /** Older keys that still lead here. */
  legacy: readonly string[];
  family: Family;
  icon: string;
  minutes: number;
  source: string;
  chart: FigureId;
  short: BilingualText;
  subtitleEn: string;
  summary: BilingualText;
}

export interface CultureSection {
  key: string;
  no: string;
  h: { zh: string; en?: string };
  blocks: readonly CultureBlock[];
}

/** A chapter as it is read. */
export interface CultureChapter extends Pick<ChapterMeta, "key" | "legacy" | "family" | "icon" | "summary"> {
  no: ChapterNumber;
  title: BilingualText;
  titleShort: BilingualText;
  subtitle: BilingualText;
  minutes: number;
  charCount: number;
  wordCount: number;
  source: string;
  chart: FigureId;
  sections: readonly CultureSection[];
}

export interface ReadingPath {
  id: string;
  title: BilingualText;
  chain: readonly Topic[];
  note: BilingualText;
}
