/*
 * Draws three coloured layers of topics and, below them, a struck-through list of what the library
 * does not offer. The texts are fixed pairs in both languages, and the component chooses one of
 * each pair while rendering.
 */
import { type FigureLang, Frame, hues } from "./Frame";
import styles from "./figures.module.css";

/**
 * The Chinese text comes first. It also serves as the React key in either language, so it must be
 * unique within its list.
 */
type Pair = readonly [zh: string, en: string];
/**
 * The layers appear in this order, and the numbers are part of the titles, so moving a layer means
 * renumbering both languages.
 */
const layers: { title: Pair; color: string; parts: Pair[] }[] = [
  {
    title: ["① 哲学底座", "1 · Philosophical base"],
    color: hues.cyan,
    parts: [
      ["阴阳", "Yin-yang"],
      ["五行", "Five Elements"],
      ["气论", "Qi"],
      ["象数", "Image & number"],
      ["天人合一", "Heaven–human unity"],
    ],
  },
  {
    title: ["② 符号系统", "2 · Symbol system"],
    color: hues.brand,
    parts: [
      ["天干地支", "Stems & Branches"],
      ["二十四节气", "Solar Terms"],
      ["六十四卦", "64 hexagrams"],
      ["78 张塔罗", "78 tarot cards"],
    ],
  },
  {
    title: ["③ 应用层", "3 · Application"],
    color: hues.gold,
    parts: [
      ["排盘", "Casting a chart"],
      ["装卦", "Setting a hexagram"],
      ["合盘", "Synastry"],
      ["抽牌", "Drawing cards"],
    ],
  },
];
/**
 * Kept apart from the layers because these are rendered with <s> in a section with a style of its
 * own and no colour from the table.
 */
const refused: Pair[] = [
  ["吉凶断言", "Fortune verdicts"],
  ["结果预测", "Predicting outcomes"],
  ["付费化解", "Remedies for sale"],
  ["恐吓性措辞", "Fear-based copy"],
];

/** What the library tells, and what it leaves alone. */
export function LayersChart({ lang }: { lang: FigureLang }) {
  // Takes a whole pair rather than two arguments, so entries of the tables can be passed as they
  // are.
  const say = ([zh, en]: Pair) => (lang === "en" ? en : zh);
  return (
    <Frame
      lang={lang}
      title={{
        zh: "知识体系的三层结构（以及本库不做的那一层）",
        en: "Three layers — and the one we do not do",
      }}
      caption={{
        zh: "这里只讲它们是什么、从哪里来、怎样用过。第四层是断吉凶、算命运，本库不提供。",
        en: "The library tells what the arts are, where they came from and how they were used. The fourth layer, verdicts on fortune and predictions of fate, is not offered.",
      }}
    >
      {layers.map(({ title, color, parts }) => (
        <section key={title[0]} className={styles.layer} style={{ borderColor: color }}>
          <h3>{say(title)}</h3>
          <p>
            {parts.map((part) => (
              <span key={part[0]}>{say(part)}</span>
            ))}
          </p>
        </section>
      ))}
      <section className={styles.refused}>
        <h3>{say(["✕ 本库不做", "✕ Not offered"])}</h3>
        <p>
          {refused.map((part) => (
            <s key={part[0]}>{say(part)}</s>
          ))}
        </p>
      </section>
    </Frame>
  );
}
