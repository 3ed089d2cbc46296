/*
 * Draws a bar for each category of glossary terms, with its count and its share of the total. Bar
 * lengths are relative to the largest category, whereas the printed percentages are relative to
 * the sum.
 */
import { Bar, type FigureLang, Frame, hues } from "./Frame";

const categories: [zh: string, en: string, count: number][] = [
  ["八字类", "Bazi", 39],
  ["西方塔罗类", "Tarot", 32],
  ["易经六爻类", "I Ching / Six Lines", 31],
  ["干支类", "Stems & Branches", 15],
  ["历法类", "Calendars", 14],
  ["合盘类", "Synastry", 14],
  ["节气类", "Solar Terms", 12],
];
/**
 * Comes to 157 and is also put into the caption, so a changed count needs no other edit there.
 */
const total = categories.reduce((sum, [, , count]) => sum + count, 0);
/**
 * Takes the count of the first row, so the largest category must stay first or a bar would exceed
 * 100 percent. Tarot gets a length of 32 / 39, or 82, and the label "32 · 20%".
 */
const [[, , most]] = categories as [(typeof categories)[number]];

/** How many terms of the glossary belong to each art. */
export function TermRatio({ lang }: { lang: FigureLang }) {
  return (
    <Frame
      lang={lang}
      title={{ zh: "术语总表条目分布", en: "Glossary entries by category" }}
      caption={{
        zh: `数字是附录术语表的条目，共 ${total} 条。八字与塔罗最密，因为这两套体系的符号本来就多。`,
        en: `The counts are the entries of the appendix's glossary, ${total} in all. Bazi and tarot fill most of it, in keeping with how much each system has to name.`,
      }}
    >
      <div>
        {categories.map(([zh, en, count]) => (
          <Bar
            key={en}
            label={lang === "en" ? en : zh}
            fill={Math.round((count / most) * 100)}
            color={hues.brand}
            value={`${count} · ${Math.round((count / total) * 100)}%`}
          />
        ))}
      </div>
    </Frame>
  );
}
