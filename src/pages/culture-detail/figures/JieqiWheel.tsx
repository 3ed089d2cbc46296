/*
 * Draws the twenty-four solar terms as spokes of an SVG wheel, with a tinted wedge and a legend
 * entry for each season. A term's position in the list decides everything about it: its angle, its
 * colour and whether it is one of the eight that are drawn large and named. All points come from
 * one polar helper, so wedges, spokes, dots and names stay aligned.
 */
import { type FigureLang, Frame, hues, Legend } from "./Frame";
import styles from "./figures.module.css";

/**
 * The list must start at 春分 and keep its order, because index × 15 is the sun's longitude: 夏至 at 6
 * stands for 90°.
 */
const terms =
  "春分 清明 谷雨 立夏 小满 芒种 夏至 小暑 大暑 立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至 小寒 大寒 立春 雨水 惊蛰".split(
    " ",
  );
/**
 * One colour per run of six terms, in the order of the list. The term at 13, 寒露, gives floor(13 /
 * 6) = 2 and so gold. 立春 at 21 still falls into the last run, as the legend says.
 */
const colors = [hues.green, hues.red, hues.gold, hues.cyan];
const colorOf = (index: number) => colors[Math.floor(index / 6)];

/** From the middle, upwards at 0°. */
function at(index: number, radius: number) {
  // SVG measures angles from the right with y pointing down, so taking off 90° puts index 0 at the
  // top and makes the terms run clockwise. Index 6 comes to 0°, the point on the far right.
  const angle = ((15 * index - 90) * Math.PI) / 180;
  return [300 + radius * Math.cos(angle), 300 + radius * Math.sin(angle)] as const;
}
const sector = (season: number) => {
  // The wedge reaches half a step beyond its first and last term, so that no spoke lies on a
  // border. Season 0 runs from −0.5 to 5.5, and season 1 starts at that same 5.5.
  const [from, to] = [at(6 * season - 0.5, 240), at(6 * season + 5.5, 240)];
  return `M300 300L${from.join(" ")}A240 240 0 0 1 ${to.join(" ")}Z`;
};

/** The sun's way through a year, in steps of fifteen degrees. */
export function JieqiWheel({ lang }: { lang: FigureLang }) {
  const say = (zh: string, en: string) => (lang === "en" ? en : zh);
  return (
    <Frame
      lang={lang}
      title={{ zh: "二十四节气圆环 · 按太阳黄经 15° 等分", en: "The 24 Solar Terms on the ecliptic" }}
      caption={{
        zh: "每一格是太阳在黄道上走过的十五度。春分是 0 度，夏至 90 度，秋分 180 度，冬至 270 度；四个“立”都落在两者正中。",
        en: "Each step is fifteen degrees of the sun's path: 春分 at 0, 夏至 at 90, 秋分 at 180 and 冬至 at 270 degrees. The four terms that open a season stand halfway between, at odd multiples of 45.",
      }}
    >
      <svg viewBox="0 0 600 600" className={styles.drawing} aria-hidden="true">
        {colors.map((color, season) => (
          <path key={color} d={sector(season)} fill={color} opacity="0.1" />
        ))}
        {terms.map((term, index) => {
          // Every third term is a multiple of 45°: the equinoxes, the solstices and the four that
          // open a season.
          const isKey = index % 3 === 0;
          // The dots sit at radius 262, outside the wedges, which end at 240.
          const [x, y] = at(index, 262);
          // Interrupted where the name stands.
          const lines = isKey
            ? [
                [96, 138],
                [214, 252],
              ]
            : [[96, 240]];
          // Radius 176 is the middle of the gap between 138 and 214 in the spoke.
          const [nameX, nameY] = at(index, 176);
          return (
            <g key={term} stroke={colorOf(index)}>
              <path
                d={lines
                  .map((ends) => `M${ends.map((radius) => at(index, radius).join(" ")).join("L")}`)
                  .join("")}
                strokeWidth={isKey ? 2.5 : 1.2}
                opacity={isKey ? 1 : 0.5}
              />
              <circle cx={x} cy={y} r={isKey ? 11 : 6} fill={colorOf(index)} stroke="none" />
              {isKey && <circle cx={x} cy={y} r="18" fill="none" strokeWidth="2" />}
              {isKey && (
                <text x={nameX} y={nameY + 9} fontSize="28" className={styles.title} lang="zh">
                  {term}
                </text>
              )}
            </g>
          );
        })}
        <circle cx="300" cy="300" r="92" className={styles.paper} />
        <text x="300" y="308" fontSize="48" className={styles.title}>
          360°
        </text>
        <text x="300" y="342" fontSize="22" className={styles.words}>
          {say("24 等分", "24 × 15°")}
        </text>
      </svg>
      <Legend
        dots={[
          [hues.green, say("春（春分—芒种）", "Spring")],
          [hues.red, say("夏（夏至—白露）", "Summer")],
          [hues.gold, say("秋（秋分—大雪）", "Autumn")],
          [hues.cyan, say("冬（冬至—惊蛰）", "Winter")],
        ]}
      />
    </Frame>
  );
}
