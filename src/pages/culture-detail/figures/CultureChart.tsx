/*
 * Picks the figure component that belongs to a chapter's figure id and draws it in the given
 * language.
 */
import type { FigureId } from "#/content/library/records";
import { BaguaTree } from "./BaguaTree";
import type { FigureLang } from "./Frame";
import { JieqiWheel } from "./JieqiWheel";
import { LayersChart } from "./LayersChart";
import { LiRunChart } from "./LiRunChart";
import { TarotDeck } from "./TarotDeck";
import { TermRatio } from "./TermRatio";
import { WuXingChart } from "./WuXingChart";
import { ZodiacMatrix } from "./ZodiacMatrix";

/**
 * Every component here must work with lang as its one prop, since nothing else is handed over.
 */
const figures = {
  "rational-layers": LayersChart,
  "li-run": LiRunChart,
  "wuxing-cycle": WuXingChart,
  "jieqi-wheel": JieqiWheel,
  "bagua-tree": BaguaTree,
  "zodiac-matrix": ZodiacMatrix,
  "term-ratio": TermRatio,
  "tarot-deck": TarotDeck,
};

export function CultureChart({ id, lang }: { id: FigureId; lang: FigureLang }) {
  // An id without an entry yields undefined, and the chapter is then drawn without a figure.
  const Figure = figures[id];
  return Figure ? <Figure lang={lang} /> : null;
}
