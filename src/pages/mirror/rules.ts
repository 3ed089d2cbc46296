import { elementTraits } from "#/content/elementTexts";
import type { CelebrityMatch } from "#/contract/celebrity";
import type { ChartSnapshot } from "#/contract/chart";
import type { ElementCounts, ElementKey } from "#/contract/common";
import type { FateBook, FortuneBook } from "#/contract/fateBook";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import { type TextKey, t } from "#/locales";
import { elementOrder, elementPalette } from "#/lore/elements";
import { isEnLang, pickByLang } from "#/lore/language";

/** How many chapters and cards the books ask to be read. */
export const mustRead = 8;

/** The chart of today's data counts before the one that a book was written from. */
export const chartOf = ({
  match,
  book,
}: {
  match?: CelebrityMatch;
  book?: FateBook | null;
}): ChartSnapshot | undefined => match?.user_bazi ?? book?.bazi_snapshot;

/** A book, unless it was written for a birth that has been corrected since: it would contradict the chart. */
export const current = <Book extends { stale: boolean }>(book?: Book | null) =>
  book?.stale ? undefined : (book ?? undefined);

/** Stands where a book has nothing to say: null is still to be written, undefined could not be asked for. */
export function pendingText(book?: { stale: boolean } | null) {
  if (book === undefined) return "mirror.briefFailed";
  return book?.stale ? "staleNotice.title" : "mirror.briefPending";
}

export interface Energy {
  key: ElementKey;
  label: string;
  color: string;
  count: number;
  percent: number;
  /** 0 to 5. */
  score: number;
}

/** What each element has of the chart, in the order in which they are always shown. */
export function energyOf(counts: Partial<ElementCounts> = {}): Energy[] {
  const total = elementOrder.reduce((sum, key) => sum + (counts[key] ?? 0), 0) || 1;
  return elementOrder.map((key) => {
    const count = counts[key] ?? 0;
    const percent = Math.round((count / total) * 100);
    const { color, nameKey } = elementPalette[key];
    return {
      key,
      label: t(nameKey),
      color,
      count,
      percent,
      score: Math.min(5, Math.max(0, Math.round(percent / 20))),
    };
  });
}

/** The strongest element with its character, and what is missing. */
export function energyInsight(energy: readonly Energy[], language: string) {
  const strongest = energy.reduce<Energy | undefined>(
    (best, row) => (row.count > (best?.count ?? 0) ? row : best),
    undefined,
  );
  if (!strongest) return "";
  const values = {
    element: strongest.label,
    count: strongest.count,
    trait: pickByLang(elementTraits[strongest.key], language),
  };
  const missing = energy.filter(({ count }) => !count).map(({ label }) => label);
  if (!missing.length) return t("content.energyDescComplete", values);
  return t("content.energyDescMissing", {
    ...values,
    missing: missing.join(isEnLang(language) ? ", " : "、"),
  });
}

const seasons: { month: number; key: TextKey }[] = [
  { month: 2, key: "mirror.seasonSpring" },
  { month: 5, key: "mirror.seasonSummer" },
  { month: 8, key: "mirror.seasonAutumn" },
  { month: 11, key: "mirror.seasonWinter" },
];

/** The first two seasons whose middle month has a theme. */
export const highlightsOf = ({ monthly_data = [] }: Partial<FortuneBook>) =>
  seasons
    .flatMap(({ month, key }) => {
      const text = monthly_data.find((chapter) => chapter.month === month)?.theme;
      return text ? [{ label: t(key), text }] : [];
    })
    .slice(0, 2);

/** Up to its first end mark. */
export const firstSentence = (text: string) =>
  (/^[^。！？!?]*[。！？!?]/.exec(text.trim())?.[0] ?? text).trim();

export const percentOf = (score: unknown) =>
  typeof score === "number" && Number.isFinite(score)
    ? Math.min(100, Math.max(0, Math.round(score * 20)))
    : undefined;

/** What the year's card says at its top. */
export function yearHero(yearly?: Partial<YearlyFortuneDetail>, annual?: Partial<FortuneBook>) {
  const { overall_score: score } = yearly ?? {};
  const theme = annual?.yearly_theme ?? "";
  const own = yearly?.keyword?.trim() ?? "";
  return {
    score:
      typeof score === "number" && Number.isFinite(score)
        ? Math.min(100, Math.max(0, Math.round(score)))
        : undefined,
    keyword: own || theme,
    meaning: (own && theme) || firstSentence(annual?.summary ?? ""),
  };
}
