/*
 * Writes the page about the life stage that the day stem reaches in a month. Stem and month branch
 * give the stage; the stage, together with how easy the month is, then selects the text. The full
 * circle of twelve is laid out as data and again as a line of the body. Children get the whole
 * text at once, while other readers get its first part, the wheel, the remainder and a look at the
 * next three months.
 */
import { branchName, branchOf, elementKey, pairName, stemElement, stemOf } from "#/backend/chart/pairs";
import { lifeStage, lifeStages } from "#/backend/chart/stars";
import { inLang, type Pair } from "#/backend/texts/choose";
import { answerIn } from "#/backend/texts/edition/chapter";
import { monthWord } from "#/backend/texts/words";
import type { ChangshengContent } from "#/contract/extension";
import { ganzhiAxis } from "#/lore/romanize";
import { easeOfMonth, linesOf, type Page, pairOfMonth, type Written } from "./page";
import {
  childrensOrigin,
  childrensPaces,
  type LifeStage,
  origin,
  outlooks,
  paces,
  stageNames,
  stagePhases,
} from "./tables/stages";

/** One of the next months: January (Xin-Chou), Waning: … */
function outlook({ chart, year, month, lang }: Page, ahead: number) {
  const pair = pairOfMonth(year, month + ahead);
  const stage = lifeStage(stemOf(chart.day), branchOf(pair));
  // Only the number shown is wrapped; the calls around it get the running count, up to 15. In
  // month 11, two ahead is 13, shown as 1.
  const then = ((month + ahead - 1) % 12) + 1;
  const text = inLang(outlooks[stage][easeOfMonth(chart, year, month + ahead)], lang);
  return lang === "en"
    ? `- ${monthWord(then, lang)} (${ganzhiAxis(pairName(pair), lang)}), ${stageNames[stage]}: ${text}`
    : `- ${then}月（${pairName(pair)}），${stage}：${text}`;
}

/** The page cuts the text at its headings. */
const headings = {
  wheel: ["## 十二长生全景图", "## The twelve-stage wheel"],
  here: ["**当前宫详解**", "**Where you stand**"],
  ahead: ["## 未来三月趋势", "## The next three months"],
  origin: ["**为什么叫十二长生**", "**Why twelve stages**"],
} satisfies Record<string, Pair>;

export function stages(page: Page): Written<ChangshengContent> {
  const { chart, ageGroup, year, month, pair, lang } = page;
  const stem = stemOf(chart.day);
  const stageOf = (branch: number) => lifeStage(stem, branch);
  const stage = stageOf(branchOf(pair));
  const phase = stagePhases[stage];
  const isChild = ageGroup === "child";
  const pace = (isChild ? childrensPaces : paces)[stage][easeOfMonth(chart, year, month)];
  const nameOf = (of: LifeStage) => inLang([of, stageNames[of]], lang);
  // The first part is the summary for all readers. A child's body takes the undivided text
  // instead, so nothing is lost when `further` is left out.
  const { first, rest } = answerIn({ text: pace });
  // Looks the stages up backwards: for each name it tries branches 0 to 11 until one yields that
  // stage for this stem. `current` compares the untranslated names, so it works in both languages.
  const sequence = lifeStages.map((name) => ({
    stage: nameOf(name),
    zhi: branchName([...Array(12).keys()].find((branch) => stageOf(branch) === name) ?? 0),
    phase: stagePhases[name],
    current: name === stage,
  }));
  const further = [
    `${inLang(headings.here, lang)} ${inLang(rest, lang)}`,
    inLang(headings.ahead, lang),
    ...[1, 2, 3].map((ahead) => outlook(page, ahead)),
  ];
  // Inside the body, `stage` in the map is the translated name from sequence and hides the month's
  // own.
  return {
    summary: inLang(first, lang),
    free: false,
    content: {
      month_ganzhi: pairName(pair),
      stage: nameOf(stage),
      phase,
      day_master_element: elementKey(stemElement(stem)),
      sequence,
      body: linesOf(
        inLang(isChild ? pace : first, lang),
        inLang(headings.wheel, lang),
        sequence.map(({ stage, zhi }) => `${stage} (${zhi})`).join(" → "),
        ...(isChild ? [] : further),
        `${inLang(headings.origin, lang)} ${inLang(isChild ? childrensOrigin : origin, lang)}`,
      ),
    },
  };
}
