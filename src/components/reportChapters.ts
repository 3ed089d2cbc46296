import type { TextKey } from "#/locales";

export interface ReportQaChapterMeta {
  nameKey: TextKey;
  /** Three questions to begin with. */
  suggestions: readonly TextKey[];
}

const chapter = <Name extends string>(name: Name) => ({
  nameKey: `reportQa.ch${name}` as const,
  suggestions: [`reportQa.s${name}1`, `reportQa.s${name}2`, `reportQa.s${name}3`] as const,
});

/** The chapters of a fate book, in its order, as the chat knows them. */
const reportQaChapters = {
  overview: chapter("Overview"),
  personality: chapter("Personality"),
  career: chapter("Career"),
  marriage: chapter("Marriage"),
  family: chapter("Family"),
  learning: chapter("Learning"),
  health: chapter("Health"),
  luck: chapter("Luck"),
};

export function getReportQaChapterMeta(key: string): ReportQaChapterMeta | null {
  return Object.hasOwn(reportQaChapters, key) ? reportQaChapters[key as keyof typeof reportQaChapters] : null;
}
