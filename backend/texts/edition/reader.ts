import { fitOf } from "#/backend/chart/fit";
import {
  branchElement,
  branchName,
  branchOf,
  cycle,
  elementKey,
  hiddenStems,
  naYin,
  stemElement,
  stemName,
  stemOf,
} from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import type { Subject } from "#/backend/reports/desk";
import { chartSeed } from "#/backend/texts/baziChart";
import { choose, leading, listed, type Pair } from "#/backend/texts/choose";
import { filled, Pen } from "#/backend/texts/pen";
import { branchWord, seasonOf, stemWord } from "#/backend/texts/words";
import type { BilingualText } from "#/contract/common";
import type { StarKey } from "#/contract/extension";
import { elementCnNames } from "#/lore/elements";
import { solarToLunar } from "#/lore/lunar";
import { type Facts, factsOf } from "./facts";
import { birthdayWords, wordsOf } from "./factWords";
import { moons } from "./moons";
import { type Room, rooms, things } from "./rooms";
import { noStars, starHabits, starLines } from "./stars";

/** Paragraphs of sentences. */
export type Chapter = { summary: string; detail: string[][] };

export const lineOf = <Line>(table: Readonly<Record<string, Line>>, key: string) => table[key] as Line;

/** Scores part here as they do for the theme of a period. */
const tideOf = (score: number): "high" | "middle" | "low" =>
  score >= 70 ? "high" : score >= 50 ? "middle" : "low";

function roadOf({ chart, road, godOf }: Facts) {
  const { first, past, now, next, best, year } = road;
  if (!first) return { kind: "unknown" as const };
  if (!now) return { kind: year < first.startYear ? ("before" as const) : ("after" as const) };
  return {
    kind: "now" as const,
    god: godOf(stemOf(now.pair)),
    tide: tideOf(fitOf(chart, now.pair)),
    // The first one has been told as the beginning.
    past: past && past !== first ? godOf(stemOf(past.pair)) : undefined,
    next: next && godOf(stemOf(next.pair)),
    isBest: now === best,
  };
}

/** What the chapters know of somebody: names to choose lines by, and a pen that fills in the words. */
export function readerOf({ chart, birth, user_id, lang, at }: Subject) {
  const facts = factsOf(chart, at);
  const { pillars, forces } = chart;
  const seed = `volume ${user_id} ${chartSeed(chart)}`;
  const pen = new Pen(seed, lang);
  const words = {
    zh: { ...wordsOf(facts, "zh"), ...birthdayWords(birth, "zh") },
    en: { ...wordsOf(facts, "en"), ...birthdayWords(birth, "en") },
  };
  const workSound = naYin(pillars.month);
  const lunar = solarToLunar(birth.year ?? 2000, birth.month ?? 1, birth.day ?? 1);

  return {
    lang,
    say: (lines: readonly Pair[], place: string, more?: Record<string, string>) =>
      pen.say(lines, place, { ...words[lang], ...more }),
    /** The same line whenever it is asked for, to come back to in a later chapter. */
    recall: (lines: readonly Pair[], place: string) => choose(lines, `${seed} ${place}`),
    /** Two lines as one sentence: what is in the chart, and how it shows. */
    sayOf: (facts: readonly Pair[], signs: readonly Pair[], place: string) =>
      leading(pen.say(facts, `${place} fact`, words[lang]), pen.say(signs, place, words[lang]), lang),
    /** What a branch hides, and how one would notice; nothing when the hour is unknown. */
    sayRoom(room: Room, pair: number | null) {
      if (pair === null) return "";
      const inside = hiddenStems(branchOf(pair));
      return pen.say(rooms[room], room, {
        in: branchWord(branchOf(pair), lang),
        stems: listed(
          inside.map((stem) => stemWord(stem, lang)),
          lang,
        ),
        thing: pen.say(
          inside.flatMap((stem) => things[room][facts.godOf(stem)]),
          `${room} thing`,
        ),
      });
    },
    /** The small stars that stand in the chart, at most three of them. */
    sayStars() {
      const here = (Object.keys(starHabits) as StarKey[]).filter((star) => facts.starsHere.includes(star));
      if (!here.length) return pen.say(noStars, "no stars", words[lang]);
      const told = here.slice(0, 3).map((star) => pen.say(starHabits[star] ?? [], star));
      if (lang === "en" && told.length > 1) told.push(`and ${told.pop()}`);
      return pen.say(starLines, "stars", { stars: told.join(lang === "en" ? "; " : "，") });
    },
    /** `when` goes before the line. */
    sayInBoth(lines: readonly Pair[], place: string, when?: Pair): BilingualText {
      const [zh, en] = pen.pick(lines, place);
      return {
        zh: filled((when?.[0] ?? "") + zh, words.zh),
        en: filled(when ? when[1] + en.charAt(0).toLowerCase() + en.slice(1) : en, words.en),
      };
    },
    pillars,
    day: facts.chart.day,
    stem: stemName(facts.stem),
    branch: branchName(facts.branch),
    element: elementKey(stemElement(facts.stem)),
    branchKind: elementKey(branchElement(facts.branch)),
    season: seasonOf(branchOf(pillars.month)),
    month: branchName(branchOf(pillars.month)),
    hour: pillars.hour === null ? undefined : branchName(branchOf(pillars.hour)),
    yearBranch: branchName(branchOf(pillars.year)),
    yearSound: naYin(pillars.year),
    level: chart.strength.level,
    most: elementKey(facts.most),
    least: elementKey(facts.least),
    wish: elementKey(facts.wish),
    /** One of the elements that help, or of those that burden. */
    elementFor: (type: "xi" | "ji", place: string) =>
      elementKey(choose(type === "xi" ? facts.wishes : facts.burdens, `${seed} ${place}`)),
    circles: [0, 1, 2, 3, 4].sort((a, b) => (forces.kin[b] ?? 0) - (forces.kin[a] ?? 0)).slice(0, 2),
    stage: facts.stage,
    monthStem: stemName(stemOf(pillars.month)),
    face: facts.face,
    elder: facts.elder,
    heir: facts.heir,
    palace: facts.palace,
    gift: facts.gift,
    current: facts.current,
    threshold: facts.threshold,
    moon: moons.find(({ until }) => lunar.day <= until)?.lines ?? [],
    work: workGod(chart),
    workClimate: elementKey(cycle.findIndex((key) => workSound.endsWith(elementCnNames[key]))),
    purse: facts.purse,
    study: facts.study,
    peers: facts.peers,
    rule: facts.rule,
    tie: facts.neighbor?.tie ?? ("none" as const),
    blossom: facts.hasPeach ? ("open" as const) : ("away" as const),
    road: roadOf(facts),
  };
}
export type Reader = ReturnType<typeof readerOf>;
