/*
 * Draws the five elements on a circle, joined by a solid ring for generation and a dashed star for
 * control, with the day master in the middle. Two orderings of the same five keys produce both
 * outlines from one set of points. Signs and colours of the elements come from the shared palette.
 */
import type { ElementKey } from "#/contract/common";
import { elementPalette } from "#/lore/elements";
import { Chips, type FigureLang, Frame } from "./Frame";
import styles from "./figures.module.css";

/**
 * Sets both the places on the circle and the solid outline. Taking every second key of it gives
 * the star: wood, earth, water, fire, metal.
 */
const ring: ElementKey[] = ["wood", "fire", "earth", "metal", "water"];
/** Each element controls the next. */
const star: ElementKey[] = ["wood", "earth", "water", "fire", "metal"];

/**
 * The cast to a full record holds as long as ring names every ElementKey.
 */
const points = Object.fromEntries(
  ring.map((key, index) => {
    // Five steps of 72°, turned back by 90° so that wood stands at the top, at (300, 60), and the
    // rest follow clockwise.
    const angle = ((72 * index - 90) * Math.PI) / 180;
    return [key, [300 + 216 * Math.cos(angle), 276 + 216 * Math.sin(angle)]];
  }),
) as Record<ElementKey, [number, number]>;
/**
 * The closing Z draws the last link of each cycle, water to wood in the ring and metal to wood in
 * the star.
 */
const path = (keys: ElementKey[]) => `M${keys.map((key) => points[key].join(" ")).join("L")}Z`;

/** Generation around, control across. */
export function WuXingChart({ lang }: { lang: FigureLang }) {
  const say = (zh: string, en: string) => (lang === "en" ? en : zh);
  // SVG paints in document order, so the outlines come first and the discs cover their corners.
  // The middle disc of radius 66 just fits inside the star, whose lines pass the centre at 216 ×
  // cos 72°, about 66.7.
  return (
    <Frame
      lang={lang}
      title={{ zh: "五行生克 · 日主居中", en: "The Five Elements: generation and control" }}
      caption={{
        zh: "外圈实线是相生：木生火，火生土，土生金，金生水，水又生木。里面的虚线五角星是相克：木克土，土克水，水克火，火克金，金克木。",
        en: "The solid ring is generation: Wood feeds Fire, Fire makes Earth, Earth bears Metal, Metal gathers Water, Water feeds Wood. The dashed star is control: Wood over Earth, Earth over Water, Water over Fire, Fire over Metal, Metal over Wood.",
      }}
    >
      <svg viewBox="0 0 600 530" className={styles.drawing} aria-hidden="true">
        <path d={path(ring)} className={styles.solid} />
        <path d={path(star)} className={styles.dashed} />
        <circle cx="300" cy="276" r="66" className={styles.paper} />
        <text x="300" y="272" fontSize={lang === "en" ? 21 : 26} className={styles.title}>
          {say("日主", "Day Master")}
        </text>
        <text x="300" y="304" fontSize="22" className={styles.words}>
          {say("我", "the self")}
        </text>
        {ring.map((key) => {
          // Reading the points by key keeps each sign on its corner of both outlines.
          const [x, y] = points[key];
          const { cn, color } = elementPalette[key];
          return (
            <g key={key}>
              <circle cx={x} cy={y} r="44" className={styles.paper} style={{ stroke: color }} />
              <text x={x} y={y + 14} fontSize="44" className={styles.title} style={{ fill: color }}>
                {cn}
              </text>
            </g>
          );
        })}
      </svg>
      <Chips>
        {[
          say("相生：木 → 火 → 土 → 金 → 水", "Wood → Fire → Earth → Metal → Water"),
          say(
            "相克：木克土\u00a0· 土克水\u00a0· 水克火\u00a0· 火克金\u00a0· 金克木",
            "Wood controls Earth\u00a0· Earth controls Water\u00a0· Water controls Fire\u00a0· Fire controls Metal\u00a0· Metal controls Wood",
          ),
        ]}
      </Chips>
    </Frame>
  );
}
