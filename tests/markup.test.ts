/*
 * Builds the markup of every kind of poster in two languages, once with hardly any text and once
 * with too much, and measures the result in a real browser. The records go through posterMarkup,
 * markupPage turns its output into HTML, and faultsOf lists what overlaps, sticks out or fails to
 * load. An empty list is the only result that passes. All cases share one page, whose content is
 * replaced for each poster.
 */
import type { Browser, Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import type { ShareData } from "#/app/share/records";
import { setCurrentLanguage } from "#/locales";
import { posterColors } from "#/share/colors";
import { posterMarkup } from "#/share/markup/poster";
import { launchBrowser } from "./browser";
import { faultsOf, markupPage } from "./markupRenderer";

let browser: Browser;
let page: Page;
beforeAll(async () => {
  browser = await launchBrowser();
  page = await browser.newPage({ viewport: { width: 750, height: 1600 } });
});
// The browser is undefined if its launch failed, and closing must not hide that error behind
// another.
afterAll(() => browser?.close());

/**
 * Each language has a short text and a sentence that is repeated for the long case. The English
 * sentence ends with a space so that its repetitions don't grow together into one word.
 */
const sentences = {
  zh: ["水到渠成。", "事在将成未成之间，急则伤，缓则得；灯暗一点，也看得见自己的手。"],
  en: [
    "Be patient.",
    "Halfway there, haste does harm and patience pays; a dim lamp still shows your hands. ",
  ],
};

/** One record of each type with little to say, and one with too much. */
function records(language: "zh" | "en", long: boolean): ShareData[] {
  const [short, sentence] = sentences[language] as [string, string];
  // Twelve times the sentence is far more than a poster can hold, so the markup has to cut or wrap
  // it.
  const text = long ? sentence.repeat(12) : short;
  // Left undefined in the short case, so the posters also have to do without these parts.
  const optional = long ? text : undefined;
  const elements = ["金", "木", "水", "火", "土"].map((cn, place) => {
    // The long case mixes zeros with large shares: 5 gives 62.5 percent, 3 gives 37.5, and the
    // other three give 0. In the short case all are equal.
    const count = long ? [0, 5, 0, 3, 0][place] : 2;
    return { cn, color: "#5C8FBE", count: count ?? 0, percent: 12.5 * (count ?? 0) };
  });
  // The steps lie ten years apart. Place 2 starts at age 4 + 20 = 24 in 1998 + 20 = 2018 and is
  // the current one in the long case; the scores there run from 30 to 100.
  const da_yun = Array.from({ length: long ? 8 : 2 }, (_, place) => ({
    order: place + 1,
    pillar: "庚午",
    start_age: 4 + 10 * place,
    start_year: 1998 + 10 * place,
    ten_god: language === "zh" ? "正官" : "Direct Officer",
    score: 30 + 10 * place,
    theme_label: language === "zh" ? "循序渐进" : "Step by step towards it",
    is_current: long && place === 2,
  }));
  // Same start as the step at place 2, so that the current span and the list agree.
  const span = {
    pillar: "戊辰",
    ten_god: "正财",
    start_year: 2018,
    end_year: 2027,
    start_age: 24,
    end_age: 33,
  };
  return [
    {
      type: "divination",
      number: 27,
      title: long ? text : "云开见月",
      luckLevel: "上",
      poem: long ? `${sentence}\n`.repeat(4) : "云开月自圆",
      interpretation: optional,
      interpretationAi: optional,
      sealTag: long ? "上签·<木>命" : undefined,
    },
    {
      type: "kin",
      celebName: long ? text : "苏轼",
      matchScore: 87,
      celebOccupation: optional,
      celebQuote: optional,
      userDayMaster: optional && "乙",
      celebDayMaster: "丙",
    },
    { type: "energy", dayMaster: "乙", elements },
    {
      type: "book",
      fourPillars: { year: "甲戌", month: "辛未", day: "乙巳", hour: long ? "辛巳" : "" },
      dayMaster: "乙",
      elements,
      patronBuddha: optional,
      summary: optional,
    },
    { type: "dayun", dayMaster: "乙", da_yun, currentDayun: long ? span : null },
    {
      type: "zodiac",
      signKey: "Cancer",
      moonKey: long ? "Sagittarius" : undefined,
      tags: long ? [short, sentence, short, short, short, short] : [],
      traits: long ? [text, text].map((value) => ({ label: "", value })) : [],
      strengths: optional,
      weaknesses: optional,
      careers: optional,
    },
    { type: "invite" },
  ];
}

/**
 * Encoding matters twice: a bare # would end the address, and a bare quotation mark would end the
 * src attribute into which markupPage writes it.
 */
const square = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg"><path fill="${color}" d="M0 0h2e3v2e3H0z"/></svg>`)}`;

/**
 * The short case passes no pictures at all, so the poster has to hold together without ground,
 * logo or code.
 */
function markupOf(record: ShareData, long: boolean, text: string) {
  const info = {
    nickname: long ? text : "澈",
    realmLine: long ? text : "",
    solarLine: long ? text : "1994",
    lunarLine: long ? text : "",
    dayMasterBadge: long ? text : "",
    inviteCode: long ? "2X8Z6Y" : "",
    watermark: "云篆观星 · 知命知己，运道由心",
  };
  const pictures = {
    ground: square("#876"),
    code: square("#222"),
    curve: square("#ca8"),
    logo: square("#a33"),
  };
  return posterMarkup(record, { colors: posterColors(), info, pictures: long ? pictures : {} });
}

test.each([
  ["zh", false],
  ["zh", true],
  ["en", false],
  ["en", true],
] as const)("posters in markup are whole: %s, much to say: %s", async (language, long) => {
  // posterMarkup is not told the language, so it has to be set before the markup is made.
  await setCurrentLanguage(language);
  for (const record of records(language, long)) {
    const markup = markupOf(record, long, sentences[language][1] ?? "");
    // A kind without markup must fail here, or it would pass as a poster without faults.
    if (!markup) throw new Error(`No markup for ${record.type}`);
    await page.setContent(markupPage(markup));
    // The type goes along as the message, since one test runs through all the records.
    expect(await faultsOf(page), record.type).toEqual([]);
  }
});
