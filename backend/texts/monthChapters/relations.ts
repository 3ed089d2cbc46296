/*
 * Compares the pair of one month with the natal pillars and writes the page about what it touches.
 * Each known pillar becomes a row holding its record for the page, its name and a ready sentence;
 * the activated rows then make the summary and the lines of the body. With none activated, one
 * general sentence serves as both summary and body, and the page is marked free.
 */
import { branchName, branchOf, pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { doStemsCombine, relationsOf } from "#/backend/chart/relations";
import { inLang, type Pair, series } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { isYoung } from "#/backend/texts/readers";
import { capital } from "#/backend/texts/words";
import type { Pillar } from "#/contract/common";
import type { BranchRelation, XingchongContent } from "#/contract/extension";
import { linesOf, type Page, type Written } from "./page";
import {
  noRelation,
  ownRelationLines,
  pillarDomains,
  pillarNames,
  relationLines,
  relationNames,
  stemUnion,
} from "./tables/relations";

const pillarKeys: readonly Pillar[] = ["year", "month", "day", "hour"];

/** Of several relations the first of these is told: the figure draws its line in that one's color. */
const gravest: readonly BranchRelation[] = ["xing", "chong", "hai", "liu_he", "ban_he", "gong_he"];

function touched(names: readonly Pair[]): Pair {
  if (names.length === pillarKeys.length)
    return ["这个月四柱都碰到了。", "This month touches all four of your pillars."];
  // Each separator brings its own “your”, since the sentence supplies just the one before the
  // first name.
  const [zh, en] = [names.map(([name]) => name), names.map(([, name]) => name)];
  return [
    `这个月碰到你的${series(zh, "和", "、")}。`,
    `This month touches your ${series(en, " and your ", ", your ")}.`,
  ];
}

export function relations({ chart, ageGroup, pair, lang }: Page): Written<XingchongContent> {
  const branch = branchOf(pair);
  const rows = pillarKeys.flatMap((pillar) => {
    const own = chart.pillars[pillar];
    // A pillar that is null gives no row at all, so a chart with one can reach three names at
    // most, and touched then lists them.
    if (own === null) return [];
    const kinds = relationsOf(branch, branchOf(own));
    const isUnion = doStemsCombine(stemOf(pair), stemOf(own));
    // The lower one is named first: 乙庚.
    const stems = [stemOf(pair), stemOf(own)]
      .sort((a, b) => a - b)
      .map(stemName)
      .join("");
    // Pillars that aren't activated keep their record, with zhi_rels empty. Spreading false adds
    // nothing, so gan_rel is absent, not empty, where the stems don't combine.
    const record = {
      pillar,
      pillar_zhi: branchName(branchOf(own)),
      domains: inLang(pillarDomains[ageGroup][pillar], lang),
      activated: kinds.length > 0 || isUnion,
      ...(isUnion && { gan_rel: inLang(withWords(stemUnion, { stems }), lang) }),
      zhi_rels: kinds.map((kind) => ({
        kind,
        label: `${branchName(branch)}${branchName(branchOf(own))} ${inLang(relationNames[kind], lang)}`,
      })),
    };
    // Where only the stems meet, they do so in harmony.
    const kind = gravest.find((relation) => kinds.includes(relation)) ?? "liu_he";
    // For old readers, chong on the year pillar has a line of its own, while chong on the day
    // pillar falls through to the general table.
    const text = ownRelationLines[ageGroup]?.[kind][pillar] ?? relationLines[kind][pillar];
    return [{ record, name: pillarNames[pillar], text: inLang(text, lang) }];
  });

  const told = rows.filter(({ record }) => record.activated);
  const summary = told.length
    ? touched(told.map(({ name }) => name))
    : noRelation[isYoung(ageGroup) ? "young" : "grown"];
  return {
    summary: inLang(summary, lang),
    free: !told.length,
    content: {
      month_ganzhi: pairName(pair),
      relations: rows.map(({ record }) => record),
      body: linesOf(
        inLang(summary, lang),
        ...told.map(({ name, text }) => `**${capital(inLang(name, lang))}** ${text}`),
      ),
    },
  };
}
