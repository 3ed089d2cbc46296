/*
 * Joins the separate texts about a chart into one Markdown document, or into a short list of
 * points. chartReading collects the sections as pairs of title and text, drops those without text,
 * puts a heading over the others and ends with the closing words. The texts themselves come from
 * the same functions that the chart pages use, with the same seed, so both tell a person the same.
 * chartInBrief does no more than turn the points of chartSummary into list items.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Charted } from "#/backend/texts/day/dayTheme";
import { ageGroupOn } from "#/backend/texts/readers";
import type { Day, Lang } from "#/contract/common";
import { culturalGanzhi } from "#/lore/romanize";
import { chartSeed, luckSteps } from "./baziChart";
import { chartSummary } from "./chartPoints";
import { favorDesc } from "./favorTexts";
import { patternBasis } from "./patternTexts";
import { plainReading } from "./plainReading";
import { strengthTexts } from "./strengthTexts";

function presentDecade(chart: NatalChart, lang: Lang, today: Day) {
  const step = luckSteps(chart, lang, today).find(({ is_current }) => is_current);
  // Without a gender there are no periods, and before the first one none is current. The empty
  // text makes chartReading leave out the section along with its heading.
  if (!step) return "";
  const pillar = culturalGanzhi(step.pillar, lang);
  // The last age is inclusive, so a period that starts at 24 is shown as 24 to 33.
  const end = step.start_age + 9;
  const lead: Pair = [
    `**${pillar}运，${step.start_age} 到 ${end} 岁：${step.theme_label}。**`,
    `**${pillar}, ages ${step.start_age} to ${end}: ${step.theme_label}.**`,
  ];
  // The detail was already put into the right language by luckSteps, so only the lead still has to
  // be chosen.
  return joined([inLang(lead, lang), step.detail], lang);
}

/** The whole chart as one text in Markdown, from what its pages say piece by piece. */
export function chartReading(person: Charted, lang: Lang, today: Day, isDetailed: boolean) {
  const { chart } = person;
  const plain = plainReading(person, lang, today);
  const strength = strengthTexts(chart, lang, chartSeed(chart));
  // Each factor becomes a list item of its own, which is why they are joined by line breaks
  // further down and not by joined, as the running text is.
  const factors = [strength.de_ling, strength.de_di, strength.de_shi].map(({ desc }) => `- ${desc}`);
  // The order here is the order in the document. The two detailed sections stand between the
  // elements and the pattern, and an empty list is spread in their place when they aren't wanted.
  const sections: [title: Pair, text: string][] = [
    [["你这个人", "Who you are"], joined([plain.day_master, strength.summary], lang)],
    [["五行", "Your elements"], joined([plain.elements, favorDesc(chart, lang, chartSeed(chart))], lang)],
    ...(isDetailed
      ? ([
          [["力气从哪里来", "Where your strength comes from"], factors.join("\n")],
          [["四间屋子", "Four houses"], plain.pillars],
        ] satisfies [Pair, string][])
      : []),
    [["你怎么做事", "How you go about things"], patternBasis(chart, lang, ageGroupOn(today, person))],
    [["眼下这十年", "These ten years"], presentDecade(chart, lang, today)],
  ];
  // Filtering comes before the headings are added, since afterwards no entry would be empty
  // anymore.
  const told = sections
    .filter(([, text]) => text)
    .map(([title, text]) => `### ${inLang(title, lang)}\n\n${text}`);
  // The closing words get no heading and stand outside the filter. Blank lines between the parts
  // keep Markdown from running them together.
  return [...told, plain.closing].join("\n\n");
}

/** The few lines to take along. */
export const chartInBrief = (person: Charted, lang: Lang, today: Day) =>
  chartSummary(person, lang, today)
    .points.map((point) => `- ${point}`)
    .join("\n");
