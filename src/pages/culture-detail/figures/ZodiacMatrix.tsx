/*
 * Draws a table of twelve by twelve animals in which each cell is coloured by the relation of its
 * row and column. The relation comes from relOf, and one table of looks turns it into a colour and
 * a name for both the cells and the legend.
 */
import { type FigureLang, Frame, hues, Legend } from "./Frame";
import styles from "./figures.module.css";
import { animals, type Relation, relOf } from "./relations";

/**
 * The record type demands a look for every relation. The order of the entries is the order of the
 * legend.
 */
const looks: Record<Relation, { color: string; zh: string; en: string }> = {
  he: { color: hues.gold, zh: "六合", en: "Six Combination" },
  san: { color: hues.green, zh: "三合", en: "Three Harmony" },
  chong: { color: hues.red, zh: "六冲", en: "Six Clash" },
  hai: { color: hues.warning, zh: "六害", en: "Six Harm" },
  xing: { color: hues.tan, zh: "三刑", en: "Three Punishment" },
  po: { color: hues.pale, zh: "相破", en: "Destruction" },
  none: { color: "var(--inset)", zh: "其他", en: "Other" },
};

/** Every animal beside every other. */
export function ZodiacMatrix({ lang }: { lang: FigureLang }) {
  // The caption states the precedence that relOf follows, so a change to the order of its groups
  // has to be repeated in both languages here.
  return (
    <Frame
      lang={lang}
      title={{ zh: "生肖关系矩阵 · 12 × 12", en: "Zodiac relation matrix · 12 × 12" }}
      caption={{
        zh: "每一格是两个生肖的关系。同时符合几种时，按六合、三合、六冲、六害、三刑、相破的先后取第一种。",
        en: "Each cell is the relation of two animals. Where several apply, the strongest is shown: combination, harmony, clash, harm, punishment, destruction, in this order.",
      }}
    >
      <table className={styles.matrix}>
        <thead>
          <tr>
            <td />
            {animals.map((animal) => (
              <th key={animal} scope="col" lang="zh">
                {animal}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {animals.map((one) => (
            <tr key={one}>
              <th scope="row" lang="zh">
                {one}
              </th>
              {animals.map((other) => {
                // The computed key picks the name in the current language: 鼠 and 牛 give "he", thus
                // gold with "六合" or "Six Combination". The name goes into the cell as text, so the
                // relation is not told by colour alone.
                const { color, [lang]: name } = looks[relOf(one, other)];
                return (
                  <td key={other} style={{ background: color }}>
                    <span className={styles.heard}>{name}</span>
                  </td>
                );
              })}
            </tr>
          ))}
        </tbody>
      </table>
      <Legend dots={Object.values(looks).map(({ color, [lang]: name }) => [color, name])} />
    </Frame>
  );
}
