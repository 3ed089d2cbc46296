/*
 * Shows the nineteen-year cycle as a row of numbered years with the leap years marked, followed by
 * a legend and three bars comparing year lengths. The years are generated, while the leap
 * positions and the bars' figures are constants.
 */
import { Bar, type FigureLang, Frame, hues, Legend } from "./Frame";
import styles from "./figures.module.css";

/**
 * Counted from 1, like the years drawn below. Seven years of 13 months and twelve of 12 make 91 +
 * 144 = 235, the number in the caption.
 */
const leapYears = [3, 6, 9, 11, 14, 17, 19];

/** In which of nineteen years a month is put in. */
export function LiRunChart({ lang }: { lang: FigureLang }) {
  // For ordinary years data-leap is undefined, which makes React leave the attribute out; false
  // would be written as the text "false".
  const say = (zh: string, en: string) => (lang === "en" ? en : zh);
  return (
    <Frame
      lang={lang}
      title={{ zh: "十九年七闰 · 阴阳如何合上", en: "Seven leap months in nineteen years" }}
      caption={{
        zh: "十九个回归年约合二百三十五个朔望月，相差只有两小时左右。闰月落在哪几年只是示意，实际由朔日与节气的先后决定。",
        en: "Nineteen tropical years come to about 235 lunar months, some two hours apart. The leap years shown are an indication; the true new moons and solar terms decide.",
      }}
    >
      <ol className={styles.years}>
        {Array.from({ length: 19 }, (_, index) => index + 1).map((year) => (
          <li key={year} data-leap={leapYears.includes(year) || undefined}>
            {year}
          </li>
        ))}
      </ol>
      <Legend
        dots={[
          [hues.gold, say("闰年（13 个月）", "Leap year (13 months)")],
          [hues.pale, say("平年（12 个月）", "Common year (12 months)")],
        ]}
      />
      <div>
        <Bar label={say("回归年", "Tropical year")} fill={100} value="365.2422" />
        <Bar label={say("12 朔望月", "12 lunar months")} fill={97} color={hues.cyan} value="354.367" />
        <Bar label={say("差额", "Gap")} fill={6} color={hues.red} value="10.875" />
      </div>
    </Frame>
  );
}
