import { sideOf } from "#/backend/chart/directions";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, kinship, stemElement, stemOf, tenGod } from "#/backend/chart/pairs";
import { dimensions, luckyThings, yearScore } from "#/backend/chart/scores";
import { yearPair } from "#/backend/chart/sky";
import { starsOf } from "#/backend/chart/stars";
import { tieBetween } from "#/backend/chart/ties";
import { byScore, gregorianMonth, monthsOfYear } from "#/backend/chart/year";
import { directionsEn } from "#/backend/texts/almanacWords";
import { joined } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { Season, YearlyFortuneDetail } from "#/contract/fortune";
import { chineseZodiac } from "#/lore/animals";
import { tideOfScore } from "./chapters";
import { chapterMonth, type YearPage, yearWords } from "./overview";
import { arrivals, benefactors, commonTaboos, keywords, manners, seasonLines, taboos } from "./yearCard";

const seasons: readonly { season: Season; zh: string; en: string }[] = [
  { season: "spring", zh: "春", en: "Spring" },
  { season: "summer", zh: "夏", en: "Summer" },
  { season: "autumn", zh: "秋", en: "Fall" },
  { season: "winter", zh: "冬", en: "Winter" },
];

function seasonsOf({ months, pen }: YearPage): YearlyFortuneDetail["seasons"] {
  return seasons.map(({ season, ...names }, i) => {
    const own = months.slice(3 * i, 3 * i + 3);
    const score = Math.round(own.reduce((sum, month) => sum + month.score, 0) / 3);
    const best = chapterMonth(byScore(own)[0]?.chapter ?? 0, pen.lang);
    return {
      season,
      season_cn: names[pen.lang],
      score,
      desc: pen.say(seasonLines[season][tideOfScore(score)], season, { best }),
    };
  });
}

/** Of the two branches of the noble star the one that gets on better with the year. */
function benefactor({ chart, year, pen }: YearPage): YearlyFortuneDetail["benefactor_direction"] {
  const ranks = ["combination", "harmony", "same", undefined, "friction", "clash"] as const;
  const rank = (branch: number) => ranks.indexOf(tieBetween(branch, branchOf(yearPair(year))));
  const [branch = 0] = [...starsOf(chart.pillars).tian_yi].sort((one, other) => rank(one) - rank(other));
  const direction = sideOf(branch);
  const animal = chineseZodiac[branch];
  const en = pen.lang === "en";
  return {
    dir: en ? directionsEn[direction] : direction,
    desc: pen.say(benefactors, "benefactor", {
      side: en ? directionsEn[direction].toLowerCase() : direction,
      animal: (en ? animal?.en : animal?.cn) ?? "",
    }),
  };
}

/** The year on its own, with or without a book. */
export function yearlyDetail(
  userId: number,
  chart: NatalChart,
  year: number,
  lang: Lang,
): YearlyFortuneDetail {
  const months = monthsOfYear(chart, year);
  const pen = new Pen(`${userId} ${year} ${Object.values(chart.pillars).join()} detail`, lang);
  const page: YearPage = { chart, year, months, pen };
  const pair = yearPair(year);
  const own = stemOf(chart.day);
  const god = tenGod(own, stemOf(pair));
  const score = yearScore(chart, year);
  const tide = tideOfScore(score);
  return {
    year,
    overall_score: score,
    ...dimensions(score, own, pair),
    keyword: pen.say(keywords[god][tide === "low" ? "careful" : "bright"], "keyword"),
    description: joined(
      [
        pen.say(arrivals[god], "arrival", { ...yearWords(year, lang), stem: stemWord(own, lang) }),
        pen.say(manners[tide], "manner"),
      ],
      lang,
    ),
    ...luckyThings(chart.favor.good[0] ?? 0, pair),
    // The January bar stands for the last chapter, whose days lie in the January after.
    monthly_trend: months
      .map(({ chapter, score: overall_score, worths }) => ({
        month: gregorianMonth(chapter),
        overall_score,
        ...worths,
      }))
      .sort((one, other) => one.month - other.month),
    seasons: seasonsOf(page),
    benefactor_direction: benefactor(page),
    taboos: [
      ...pen.sayAll(taboos[kinship(own, stemElement(stemOf(pair)))] ?? [], "taboo", 2),
      ...pen.sayAll(commonTaboos, "common taboo", 2),
    ],
  };
}
