import { calendarDay } from "#/backend/chart/calendar";
import { fitOf } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import {
  branchName,
  branchOf,
  elementKey,
  mod,
  pairName,
  stemElement,
  stemName,
  stemOf,
} from "#/backend/chart/pairs";
import { doStemsCombine, relationsOf } from "#/backend/chart/relations";
import { monthPair, solarMonth } from "#/backend/chart/sky";
import { lifeStage, lifeStages, starsAt } from "#/backend/chart/stars";
import { dayText } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Charted } from "#/backend/texts/dayTheme";
import { Pen } from "#/backend/texts/pen";
import { type AgeGroup, ageGroupOn, isYoung } from "#/backend/texts/readers";
import { branchWord, capital, pairWord, stemWord } from "#/backend/texts/words";
import type { Lang, Pillar } from "#/contract/common";
import type {
  ChangshengContent,
  ExtensionChapter,
  ShenshaContent,
  ShenshaYear,
  StarKey,
  XingchongContent,
  YingqiContent,
  YingqiDay,
} from "#/contract/extension";
import { daysInMonth } from "#/lore/days";
import {
  noRelation,
  pillarDomains,
  pillarNames,
  relationEnd,
  relationLead,
  relationLines,
  relationNames,
  stemUnion,
} from "./relationLines";
import { coda, pacing, science, stageLead, stageLines, stageNames, stagePhases, trends } from "./stageLines";
import { noStarBody, starBody, starLines, starLinesForYoung, starNames, starOrigin } from "./starLines";
import { timingEnd, timingEvents, timingLead, timingRest } from "./timingLines";

/** Everything a chapter is written from: one person, one Gregorian month, one language. */
type Page = {
  chart: NatalChart;
  /** The age of whoever reads, in that month. */
  ageGroup: AgeGroup;
  year: number;
  month: number;
  pair: number;
  lang: Lang;
  pen: Pen;
};

const pillarKeys: readonly Pillar[] = ["year", "month", "day", "hour"];
const lines = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n");
const fill = (text: Pair, lang: Lang, values: Record<string, string>) =>
  inLang(text, lang).replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? "");

/** The pillar that begins in a Gregorian month: 寅 in February. */
const pairOfMonth = (year: number, month: number) => monthPair(solarMonth(year, month));

const starsOfMonth = (chart: NatalChart, year: number, month: number) =>
  starsAt(chart.pillars, branchOf(pairOfMonth(year, month)));

const starName = (key: StarKey, lang: Lang) => inLang(starNames[key], lang);

// The phoenix and its joy are reckoned from the year, nobles, scholars and plenty from the day stem.
const fromYear: readonly StarKey[] = ["hong_luan", "tian_xi"];
const fromStem: readonly StarKey[] = ["tian_yi", "wen_chang", "lu_shen"];

function originOf(key: StarKey, { chart, pair, lang }: Page) {
  const pillar = fromYear.includes(key) ? "year" : "day";
  const own = chart.pillars[pillar];
  const sign = fromStem.includes(key) ? stemName(stemOf(own)) : branchName(branchOf(own));
  return fill(starOrigin, lang, {
    pillar: inLang(pillarNames[pillar], lang),
    sign,
    branch: branchWord(branchOf(pair), lang),
  });
}

function nextWithStars({ chart, year, month }: Page) {
  for (let ahead = 1; ahead <= 12; ahead++) {
    const at = 12 * year + month - 1 + ahead;
    const next = { year: Math.floor(at / 12), month: mod(at, 12) + 1 };
    if (starsOfMonth(chart, next.year, next.month).length) return next;
  }
}

function shensha(page: Page): ShenshaContent {
  const { chart, ageGroup, year, month, pair, lang, pen } = page;
  const lines = isYoung(ageGroup) ? { ...starLines, ...starLinesForYoung } : starLines;
  const keys = starsOfMonth(chart, year, month);
  const next = nextWithStars(page);
  return {
    month_ganzhi: pairName(pair),
    body: pen.say(keys.length ? starBody : noStarBody, "stars", { month: pairWord(pair, lang) }),
    stars: keys.map((key) => ({
      key,
      name: starName(key, lang),
      name_en: starName(key, "en"),
      from: originOf(key, page),
      desc: pen.say(lines[key], key),
    })),
    ...(next && { preview_month: next }),
  };
}

function xingchong({ chart, pair, lang, pen }: Page): XingchongContent {
  const branch = branchOf(pair);
  const relations = pillarKeys.flatMap((pillar) => {
    const own = chart.pillars[pillar];
    if (own === null) return [];
    const kinds = relationsOf(branch, branchOf(own));
    const combine = doStemsCombine(stemOf(pair), stemOf(own));
    // The lower one is named first: 乙庚.
    const stems = [stemOf(pair), stemOf(own)]
      .sort((a, b) => a - b)
      .map(stemName)
      .join("");
    return {
      pillar,
      pillar_zhi: branchName(branchOf(own)),
      domains: inLang(pillarDomains[pillar], lang),
      activated: kinds.length > 0 || combine,
      ...(combine && { gan_rel: fill(stemUnion, lang, { stems }) }),
      zhi_rels: kinds.map((kind) => ({
        kind,
        label: `${branchName(branch)}${branchName(branchOf(own))} ${inLang(relationNames[kind], lang)}`,
      })),
    };
  });
  const stirred = relations.filter(({ zhi_rels }) => zhi_rels.length);
  return {
    month_ganzhi: pairName(pair),
    relations,
    body: lines(
      pen.say(relationLead, "relations", { month: pairWord(pair, lang), branch: branchWord(branch, lang) }),
      ...stirred.map(({ pillar, zhi_rels: [first] }) =>
        first
          ? `**${capital(inLang(pillarNames[pillar], lang))}** ${inLang(relationLines[first.kind][pillar], lang)}`
          : "",
      ),
      stirred.length ? pen.say(relationEnd, "end") : pen.say(noRelation, "none"),
    ),
  };
}

/** Its headings are the places at which the page cuts the text. */
function changsheng({ chart, year, month, pair, lang, pen }: Page): ChangshengContent {
  const stem = stemOf(chart.day);
  const at = branchOf(pair);
  const branchAt = (stage: string) =>
    Array.from({ length: 12 }, (_, branch) => branch).find((branch) => lifeStage(stem, branch) === stage) ??
    0;
  const nameOf = (stage: (typeof lifeStages)[number]) => (lang === "en" ? stageNames[stage] : stage);
  const stage = lifeStage(stem, at);
  const phase = stagePhases[stage];
  const en = lang === "en";
  const ahead = [1, 2, 3].map((months) => {
    const next = pairOfMonth(year, month + months);
    const then = lifeStage(stem, branchOf(next));
    const good = pen.say(trends[stagePhases[then]], `ahead ${months}`);
    const when = en ? `${pairWord(next, lang)}, ${nameOf(then)}: ` : `${pairWord(next, lang)}（${then}位）：`;
    return `- ${when}${good}`;
  });
  return {
    month_ganzhi: pairName(pair),
    stage: nameOf(stage),
    phase,
    day_master_element: elementKey(stemElement(stem)),
    sequence: lifeStages.map((name) => ({
      stage: nameOf(name),
      zhi: branchName(branchAt(name)),
      phase: stagePhases[name],
      current: name === stage,
    })),
    body: lines(
      pen.say(stageLead, "lead", {
        month: pairWord(pair, lang),
        stem: stemWord(stem, lang),
        stage: nameOf(stage),
      }),
      en ? "## The twelve-stage wheel" : "## 十二长生全景图",
      lifeStages.map((name) => `${nameOf(name)} (${branchName(branchAt(name))})`).join(" → "),
      `**${en ? "Where you stand" : "当前宫详解"}** ${inLang(stageLines[stage], lang)}`,
      en ? "## This month's pacing" : "## 本月节奏建议",
      ...pen.sayAll(pacing[phase], "pacing", 2).map((text) => `- ${text}`),
      en ? "## The next three months" : "## 未来三月趋势",
      ...ahead,
      `${en ? "In one line:" : "**一句话总纲**"} ${inLang(coda[stage], lang)}`,
      `**${en ? "Why twelve stages" : "为什么叫十二长生"}** ${inLang(science, lang)}`,
    ),
  };
}

/** 0 to 5: what the almanac offers, and how well the day suits this person. */
function timingDay(chart: NatalChart, year: number, month: number, day: number, lang: Lang): YingqiDay {
  const facts = calendarDay(year, month, day);
  const pair = facts.pairs.day;
  const stars = starsAt(chart.pillars, branchOf(pair));
  const fit = fitOf(chart, pair);
  const suits = (fit >= 64 ? 1 : 0) + (fit >= 75 ? 1 : 0) + (facts.luck === "auspicious" ? 1 : 0);
  const noble = stars.some((key) => key === "tian_yi" || key === "lu_shen") ? 1 : 0;
  return {
    date: dayText(year, month, day),
    ganzhi: pairName(pair),
    zhi_xing: facts.officer,
    term: facts.term,
    yuepo: facts.isMonthBreak,
    stars,
    events: timingEvents
      .filter(({ doings }) => doings.some((doing) => facts.good.includes(doing)))
      .map(({ key, label }) => ({ key, label: inLang(label, lang), score: 1 + suits + noble })),
  };
}

const dayCount = (days: number, lang: Lang) =>
  lang === "en" ? `${days} ${days === 1 ? "day" : "days"}` : `${days}天`;

const bestOf = ({ yuepo, events }: YingqiDay) =>
  yuepo ? 0 : Math.max(0, ...events.map(({ score }) => score));

function yingqi({ chart, year, month, pair, lang, pen }: Page): YingqiContent {
  const days = Array.from({ length: daysInMonth(year, month) }, (_, i) =>
    timingDay(chart, year, month, i + 1, lang),
  );
  const strong = days.filter((day) => bestOf(day) >= 4).length;
  return {
    month_ganzhi: pairName(pair),
    days,
    body: lines(
      strong
        ? pen.say(timingLead, "timing", { month: pairWord(pair, lang), strong: dayCount(strong, lang) })
        : pen.say(timingEnd, "quiet"),
      pen.say(timingRest, "rest"),
      strong ? pen.say(timingEnd, "end") : undefined,
    ),
  };
}

const titles: Record<ExtensionChapter["chapter"], Pair> = {
  shensha: ["神煞入命", "Lunar Stars"],
  xingchong: ["刑冲合害", "Clash & Harmony"],
  changsheng: ["长生十二宫", "Twelve Stages"],
  yingqi: ["应期推演", "Timing Calendar"],
};

/** One line on what is inside, for whoever has not opened the chapter yet. */
function summaryOf(kind: ExtensionChapter["chapter"], content: unknown, lang: Lang) {
  const en = lang === "en";
  const listed = (names: string[]) => names.join(en ? ", " : "、");
  if (kind === "shensha") {
    const { stars } = content as ShenshaContent;
    if (!stars.length) return en ? "No star this month" : "本月无星入命";
    const names = listed(stars.map(({ name }) => name));
    return en ? `${names} this month` : `${names}入命`;
  }
  if (kind === "xingchong") {
    const stirred = (content as XingchongContent).relations.filter(({ activated }) => activated);
    if (!stirred.length) return en ? "All pillars at rest" : "四柱安稳，无牵动";
    const names = listed(stirred.map(({ pillar }) => inLang(pillarNames[pillar], lang)));
    return en ? `Stirred: ${names}` : `${names}被引动`;
  }
  if (kind === "changsheng") {
    const { stage, sequence } = content as ChangshengContent;
    // Some names frighten whoever reads them alone.
    const at = lifeStages[sequence.findIndex(({ current }) => current)] ?? "长生";
    const meaning = inLang(coda[at], lang);
    return en ? `You have reached "${stage}." ${meaning}` : `本月行至「${stage}」：${meaning}`;
  }
  const strong = (content as YingqiContent).days.filter((day) => bestOf(day) >= 4).length;
  if (!strong) return en ? "A month of ordinary days" : "平平常常的一个月";
  return `${dayCount(strong, lang)}${en ? " to choose" : "可以挑"}`;
}

export function monthChapters(person: Charted, year: number, month: number, lang: Lang): ExtensionChapter[] {
  const pair = pairOfMonth(year, month);
  const { id, chart } = person;
  const ageGroup = ageGroupOn(dayText(year, month, 1), person);
  const page = { chart, ageGroup, year, month, pair, lang, pen: new Pen(`${id} ${year}-${month}`, lang) };
  const about = (chapter: ExtensionChapter["chapter"], content: unknown, free: boolean) => ({
    title: inLang(titles[chapter], lang),
    summary: summaryOf(chapter, content, lang),
    free,
  });
  const [stars, ties, stages, days] = [shensha(page), xingchong(page), changsheng(page), yingqi(page)];
  return [
    { chapter: "shensha", content: stars, ...about("shensha", stars, !stars.stars.length) },
    {
      chapter: "xingchong",
      content: ties,
      ...about("xingchong", ties, !ties.relations.some(({ activated }) => activated)),
    },
    { chapter: "changsheng", content: stages, ...about("changsheng", stages, false) },
    { chapter: "yingqi", content: days, ...about("yingqi", days, false) },
  ];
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
