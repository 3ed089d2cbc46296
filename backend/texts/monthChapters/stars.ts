/*
 * Finds the stars that a month brings to a chart and writes the page about them, or a compact
 * table for a whole year. Both go through starsOfMonth, so page and table agree on which stars a
 * month has. For the page, each star also gets its origin and a line that varies from one visit to
 * the next, and the next month with a star is looked up as a preview.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { branchName, branchOf, mod, pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { starsAt } from "#/backend/chart/stars";
import { inLang } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { branchWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { ShenshaContent, ShenshaYear, StarKey } from "#/contract/extension";
import { type Page, pairOfMonth, type Written } from "./page";
import { pillarNames } from "./tables/relations";
import { noStars, ownStarLines, someStars, starLines, starNames, starOrigin } from "./tables/stars";

/**
 * The month counts only through its branch; its stem plays no part.
 */
const starsOfMonth = (chart: NatalChart, year: number, month: number) =>
  starsAt(chart.pillars, branchOf(pairOfMonth(year, month)));

const starName = (key: StarKey, lang: Lang) => inLang(starNames[key], lang);

// The phoenix and its joy are reckoned from the year, nobles, scholars and plenty from the day stem.
const fromYear: readonly StarKey[] = ["hong_luan", "tian_xi"];
const fromStem: readonly StarKey[] = ["tian_yi", "wen_chang", "lu_shen"];

function originOf(key: StarKey, { chart, pair, lang }: Page) {
  const pillar = fromYear.includes(key) ? "year" : "day";
  const own = chart.pillars[pillar];
  // With a day pillar of 甲子, wen_chang is told as counted from 甲 and tao_hua from 子; hong_luan
  // takes the branch of the year pillar instead.
  const sign = fromStem.includes(key) ? stemName(stemOf(own)) : branchName(branchOf(own));
  // pillar and branch are pairs because both languages are filled in before one is chosen; sign is
  // the same character in either.
  const words = {
    pillar: pillarNames[pillar],
    sign,
    branch: [branchWord(branchOf(pair), "zh"), branchWord(branchOf(pair), "en")] as const,
  };
  return inLang(withWords(starOrigin, words), lang);
}

/** A star comes once or twice a year, and says something else the next time. */
function lineOf(key: StarKey, { chart, ageGroup, year, month, lang }: Page) {
  const own = ownStarLines[ageGroup]?.[key];
  if (own) return inLang(own, lang);
  const before = Array.from({ length: month - 1 }, (_, i) => starsOfMonth(chart, year, i + 1));
  const turn = year + before.filter((keys) => keys.includes(key)).length;
  return inLang(starLines[key][turn % 2 ? 1 : 0], lang);
}

function nextWithStars({ chart, year, month }: Page) {
  for (let ahead = 1; ahead <= 12; ahead++) {
    // Counts months from zero across years. November 2025 and 3 ahead give 24300 + 10 + 3 = 24313,
    // which is year 2026, remainder 1: February.
    const at = 12 * year + month - 1 + ahead;
    const next = { year: Math.floor(at / 12), month: mod(at, 12) + 1 };
    if (starsOfMonth(chart, next.year, next.month).length) return next;
  }
}

export function stars(page: Page): Written<ShenshaContent> {
  const { chart, year, month, pair, lang } = page;
  const keys = starsOfMonth(chart, year, month);
  const names = keys.map((key) => starName(key, lang));
  const next = nextWithStars(page);
  const en = lang === "en";
  const summary = en ? `${names.join(", ")} this month` : `${names.join("、")}入命`;
  const none = en ? "No star this month" : "本月无星入命";
  // Without a star in the twelve months ahead, preview_month is left out altogether.
  return {
    summary: keys.length ? summary : none,
    free: !keys.length,
    content: {
      month_ganzhi: pairName(pair),
      body: inLang(keys.length ? someStars : noStars, lang),
      stars: keys.map((key) => ({
        key,
        name: starName(key, lang),
        name_en: starName(key, "en"),
        from: originOf(key, page),
        desc: lineOf(key, page),
      })),
      ...(next && { preview_month: next }),
    },
  };
}

/** The stars of a whole year, month by month. */
export function starYear(chart: NatalChart, year: number, lang: Lang): ShenshaYear {
  const months = Array.from({ length: 12 }, (_, i) => i + 1);
  return {
    year,
    available: true,
    months: months.map((month) => ({
      month,
      stars: starsOfMonth(chart, year, month).map((key) => ({ key, name: starName(key, lang) })),
    })),
    // Every month can be read.
    generated_months: months,
  };
}
