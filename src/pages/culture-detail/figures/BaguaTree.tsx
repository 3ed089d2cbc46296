/*
 * Draws the tree of the eight trigrams as four rows of text inside a Frame, each row twice as long
 * as the one above. The rows are fixed Chinese text in both languages, while title, caption and
 * chips follow lang.
 */
import { Chips, type FigureLang, Frame } from "./Frame";
import styles from "./figures.module.css";

/**
 * Order matters: the children of the node at position i stand at 2i and 2i + 1 in the next row, so
 * 少阴 at 1 leads to 离 and 震 at 2 and 3. The row lengths 1, 2, 4 and 8 also serve as React keys and
 * axis labels.
 */
const rows = [
  ["太极"],
  ["阳", "阴"],
  ["太阳", "少阴", "少阳", "太阴"],
  ["乾 ☰", "兑 ☱", "离 ☲", "震 ☳", "巽 ☴", "坎 ☵", "艮 ☶", "坤 ☷"],
];

/** One becomes two, two become four, four become eight. */
export function BaguaTree({ lang }: { lang: FigureLang }) {
  const say = (zh: string, en: string) => (lang === "en" ? en : zh);
  return (
    <Frame
      lang={lang}
      title={{ zh: "八卦生成树 · 太极 → 两仪 → 四象 → 八卦", en: "From Taiji to the eight trigrams" }}
      caption={{
        zh: "《系辞》说：易有太极，是生两仪，两仪生四象，四象生八卦。每一层一分为二，三层就得到三根爻。",
        en: "“In the Changes there is the Great Ultimate; it gives rise to the two modes, these to the four images, these to the eight trigrams.” Every level splits in two, and three levels make three lines.",
      }}
    >
      <div lang="zh">
        {rows.map((row) => (
          <div key={row.length} className={styles.level}>
            <span className={styles.axis}>{row.length}</span>
            {row.map((node) => {
              // "乾 ☰" splits into a name and a sign; "太极" has no space, so its sign is undefined
              // and no <i> is drawn.
              const [name, sign] = node.split(" ");
              return (
                <span key={node} className={styles.node}>
                  <b data-root={row.length === 1 || undefined}>
                    {name}
                    {sign && <i>{sign}</i>}
                  </b>
                </span>
              );
            })}
          </div>
        ))}
      </div>
      <Chips>
        {[
          say("两仪 · 四象 · 八卦", "2 modes · 4 images · 8 trigrams"),
          say("八八相重 = 六十四卦", "8 × 8 = 64 hexagrams"),
        ]}
      </Chips>
    </Frame>
  );
}
