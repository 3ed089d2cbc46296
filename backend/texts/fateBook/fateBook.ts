/*
 * Turns a birth chart into a short book of a summary and five cards in one language. fateBookText
 * draws the facts from the chart, works out the reader's age group, and lets cardsOf pick a card
 * for each key from the table for that age. Cards stay bilingual until the very end, where each
 * field is cut down to the language asked for. Only the summary and the grown career card have
 * placeholders to fill; the other texts go out as they stand in their tables. milestoneText works
 * apart from this, from a number of days alone.
 */
import type { LuckPeriod } from "#/backend/chart/luck";
import { groupOf, pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import type { Subject } from "#/backend/reports/desk";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { type Facts, factsOf } from "#/backend/texts/edition/facts";
import { withWords } from "#/backend/texts/passage";
import { type AgeGroup, ageGroupAt, bookReaderAt } from "#/backend/texts/readers";
import { stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FateBook, FateBookCardKey } from "#/contract/fateBook";
import { ganzhiAxis } from "#/lore/romanize";
import { childEnergies, energies, natures } from "./base";
import type { Card } from "./card";
import { childCards } from "./child";
import { grownCards, workPeriods } from "./grown";
import { oldCards } from "./old";
import { teenCards } from "./teen";

/**
 * Only the two parts made from the chart. Whatever else FateBook holds has to come from the
 * caller.
 */
export type FateBookText = Pick<FateBook, "summary" | "report_data">;

/**
 * The order here is the order of the cards in the book, since fateBookText walks this list and
 * looks each card up by its key. A key that is missing here is never shown, even if cardsOf made
 * its card. The milestone lines speak of “the five notes”, so a change in the number of heads
 * needs a change there too.
 */
const heads: readonly { key: FateBookCardKey; icon: string; title: Pair }[] = [
  { key: "destiny_base", icon: "🌿", title: ["你的命格底色", "Your Chart's Foundation"] },
  { key: "hidden_talent", icon: "✨", title: ["你的隐藏天赋", "Your Hidden Talents"] },
  { key: "minefield", icon: "🌊", title: ["你的人际雷区", "Your Relationship Minefields"] },
  { key: "career_runway", icon: "🧭", title: ["你的事业跑道", "Your Career Runway"] },
  { key: "wealth_code", icon: "💰", title: ["你的财富密码", "Your Wealth Code"] },
];

/**
 * Puts two half cards together: the stem gives the first half of the text and the first mark, the
 * chart's strength the second half and the second mark. The note comes from the strength alone.
 * Only children have strength texts of their own; teenagers, grown-ups and the old share one set,
 * and the stem half is the same at every age.
 */
function baseCard({ stem, chart }: Facts, age: AgeGroup): Card {
  const nature = natures[stemName(stem)];
  const { text, mark, note } = (age === "child" ? childEnergies : energies)[chart.strength.level];
  // Chinese sentences follow each other without a space, English ones need one. Both halves
  // therefore have to be whole sentences with their own full stops.
  return {
    text: [nature.text[0] + text[0], `${nature.text[1]} ${text[1]}`],
    marks: [nature.mark, mark],
    note,
  };
}

/** One's kind of work, then what these ten years ask of it, and the next ten for those who will still work. */
function workCard({ chart, godOf, road: { now, next } }: Facts): Card {
  // Looked up by the god itself, one of ten, while the period lines further down go by its group,
  // one of five.
  const card = grownCards.career_runway[workGod(chart)];
  // Without a current luck period there are no years to name, and the card stands complete without
  // them.
  if (!now) return card;
  // The stem of the period's pair is read as a god in relation to this chart, and that god's group
  // picks the lines. The same pair can therefore mean different lines for two people.
  const linesOf = ({ pair }: LuckPeriod) => workPeriods[groupOf(godOf(stemOf(pair)))];
  // Judged by the age at which the next period begins, not by the age today: somebody still
  // working now hears nothing about the next ten years if they would start in old age. As a const
  // over an unassigned parameter, this check also tells TypeScript that next is there.
  const isAhead = next && ageGroupAt(next.startAge) !== "old";
  // One or two lines, the present always first. The current period gives its now line and the
  // coming one its next line, so the two can come from different groups.
  const ahead = [linesOf(now).now, ...(isAhead ? [linesOf(next).next] : [])];
  // A luck period lasts ten years, counted with its first: one that starts in 2021 runs through
  // 2030, and the next begins in 2031. Both years are reckoned from the current period, and {next}
  // simply goes unused when there is no line for it.
  const years = { to: now.startYear + 9, next: now.startYear + 10 };
  // A new object, because the card belongs to a table shared by all readers; writing into it would
  // carry one reader's years into the next one's book. The period lines have no end mark in
  // Chinese, so they are joined with “；” and closed with one “。”, while the English ones are whole
  // sentences and only need spaces. Marks and note stay as they were.
  return {
    ...card,
    text: [
      withWords(`${card.text[0]}${ahead.map(([zh]) => zh).join("；")}。`, years),
      withWords([card.text, ...ahead].map(([, en]) => en).join(" "), years),
    ],
  };
}

/**
 * Chooses one card for each key. Hidden talent goes by face, the minefield by palace, the career
 * by workGod and wealth by purse, whatever the age; what changes with age is the table and how
 * finely it is divided.
 */
function cardsOf(facts: Facts, age: AgeGroup): Record<FateBookCardKey, Card> {
  const { chart, face, palace, purse } = facts;
  const destiny_base = baseCard(facts, age);
  // The tables for the young know only the five groups, so each god is first reduced to its group:
  // any face in the output group gives a child the card with the paper boat. Wealth isn't split by
  // strength here, and the career card names no years, because workCard isn't called.
  if (age === "child" || age === "teen") {
    const cards = age === "child" ? childCards : teenCards;
    return {
      destiny_base,
      hidden_talent: cards.hidden_talent[groupOf(face)],
      minefield: cards.minefield[groupOf(palace)],
      career_runway: cards.career_runway[groupOf(workGod(chart))],
      wealth_code: cards.wealth_code[purse],
    };
  }
  // For a grown reader this stays undefined, so each lookup through it gives undefined and the ??
  // moves on to the grown card. For an old reader the old card comes first, and the grown one
  // steps in only where there is none.
  const old = age === "old" ? oldCards : undefined;
  // Old career cards go by group, grown ones by god, hence the two different keys. workCard runs
  // only when no old career card was found, so an old reader who gets one sees no luck years in
  // it. For wealth, only the level “weak” takes the weak card; every other level counts as firm.
  return {
    destiny_base,
    hidden_talent: old?.hidden_talent[face] ?? grownCards.hidden_talent[face],
    minefield: old?.minefield[palace] ?? grownCards.minefield[palace],
    career_runway: old?.career_runway[groupOf(workGod(chart))] ?? workCard(facts),
    wealth_code:
      old?.wealth_code[purse] ??
      grownCards.wealth_code[purse][chart.strength.level === "weak" ? "weak" : "firm"],
  };
}

/**
 * A pillar is two characters, so four pillars make eight and three make six, which is what the
 * line without an hour tells the reader. The words “那一刻” and “the moment you were born” may stand
 * only in the first of the two: the tests take them as the sign that the hour is known.
 */
const openings: Record<"withHour" | "withoutHour", Pair> = {
  withHour: [
    "{pillars}，是你出生那一刻在老历法里的写法。",
    "{pillars}: this is how the old calendar writes the moment you were born.",
  ],
  withoutHour: [
    "{pillars}，是你出生那一天在老历法里的写法；没有填时辰，所以只有六个字。",
    "{pillars}: this is how the old calendar writes the day you were born. Without the hour, two of the eight characters are missing.",
  ],
};
/**
 * The sentence brings its own comma and full stop, so the picture in natures has to be a phrase
 * without an end mark.
 */
const portrait: Pair = ["代表你的是{stem}，{picture}。", "You are {stem}, {picture}."];

/** Stands on posters too, without the cards. */
function summaryOf({ chart: { pillars }, stem }: Facts, lang: Lang) {
  const { year, month, day, hour } = pillars;
  // Year, month, day, hour is the order in which they are read out. An unknown hour is dropped
  // from the list, so nothing empty is left behind the last separator.
  const known = hour === null ? [year, month, day] : [year, month, day, hour];
  const lines = [openings[hour === null ? "withoutHour" : "withHour"], portrait];
  // The lines are first brought into one language and joined, and only then filled, so one set of
  // words serves both. The words have to be in the same language already, which is why each is
  // made with lang. The names here must match the placeholders in openings and portrait.
  return withWords(
    joined(
      lines.map((line) => inLang(line, lang)),
      lang,
    ),
    {
      pillars: known.map((pair) => ganzhiAxis(pairName(pair), lang)).join(lang === "en" ? ", " : "、"),
      stem: stemWord(stem, lang),
      picture: inLang(natures[stemName(stem)].picture, lang),
    },
  );
}

/** Five cards, read in two minutes, before the big book. */
export function fateBookText({ chart, birth, at }: Subject, lang: Lang): FateBookText {
  const facts = factsOf(chart, at);
  // The plain difference of two calendar years, whether or not the birthday has passed: born in
  // 2018 and read in 2026 gives 8. A missing birth year counts as 0, so the calendar year itself
  // goes in as the age, and bookReaderAt decides which group that is.
  const age = bookReaderAt(facts.road.year - (birth.year ?? 0));
  const cards = cardsOf(facts, age);
  // Here the pairs become single strings. A note also carries words such as “speak” or “wait”
  // after its two texts; they serve to compare advice, and none of them is put into the book.
  return {
    summary: summaryOf(facts, lang),
    report_data: {
      cards: heads.map(({ key, icon, title }) => ({
        key,
        icon,
        title: inLang(title, lang),
        summary: inLang(cards[key].text, lang),
        highlights: cards[key].marks.map((mark) => inLang(mark, lang)),
        insight: inLang(cards[key].note, lang),
      })),
    },
  };
}

/** From so many days on; the page counts the days beside them. */
const milestones: readonly { days: number; line: Pair }[] = [
  {
    days: 1000,
    line: ["五个办法里，哪一个成了习惯？", "Which of the five notes has become a habit?"],
  },
  { days: 365, line: ["拿给熟的朋友看看，问像不像", "Show it to a friend, and ask if it's you"] },
  { days: 200, line: ["再读一遍，看看哪句不像了", "Read it again, and see what's no longer true"] },
  { days: 100, line: ["那五个办法，试过几个？", "How many of the five notes have you tried?"] },
  { days: 30, line: ["哪张卡片说得最像你？", "Which card sounds most like you?"] },
  { days: 7, line: ["挑一个办法，先试七天", "Pick one of the notes, and try it for a week"] },
  { days: 1, line: ["刚写好，一天读一张也够", "Still new: one card a day is plenty"] },
];

/** What is said about the time that reader and book have had together. */
export const milestoneText = (days: number, lang: Lang) => {
  // Takes the first milestone that has been reached, which is the latest one only because the list
  // runs from the longest time to the shortest. After 45 days, 1000, 365, 200 and 100 fail and 30
  // matches. In rising order, every day from the first on would get the line for day 1.
  const reached = milestones.find((milestone) => days >= milestone.days);
  // Before the first full day nothing matches, and the caller gets undefined instead of a line.
  return reached && inLang(reached.line, lang);
};
