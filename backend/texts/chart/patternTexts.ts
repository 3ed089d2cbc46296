/*
 * Explains where a chart's pattern comes from and how people of that pattern go about things.
 * patternBasis names the month branch, the day stem and, for some reasons, the stem hidden in the
 * branch with its ten god, and then adds the manner that belongs to the pattern. Young readers get
 * other words where a table for them has an entry, and the common ones otherwise.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { type AgeGroup, isYoung } from "#/backend/texts/readers";
import { branchWord, stemWord, tenGodWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";

/** How a person of each pattern tends to go about things. */
const manners: Record<string, Pair> = {
  正官格: [
    "你看重分寸，答应过的事会记在心里，规则清楚时最安心。",
    "You know what's appropriate and you remember what you promised. Clear rules put you at ease.",
  ],
  偏官格: [
    "你在压力下反而清醒，难题摆上桌时，常是你先动手。",
    "Pressure clears your head. When a hard problem lands on the table, you're often the first to reach for it.",
  ],
  正财格: [
    "你踏实，知道钱是怎么来的，喜欢看得见的进展。",
    "You're down to earth, you know what things cost, and you like progress you can see.",
  ],
  偏财格: [
    "你闻得到机会，也看得懂人，出手大方，一把椅子坐不久。",
    "You have a nose for opportunity and for people. You give freely and never stay in one chair for long.",
  ],
  正印格: [
    "你愿意先弄懂再开口，读书、听长辈说话都能让你静下来。",
    "You like to understand a thing before you speak up. A book or an hour with someone older settles you.",
  ],
  偏印格: [
    "你常从别人没留意的角度看事，需要一块安静的地方想自己的。",
    "You see the side nobody else looked at, and you need a quiet corner to do it from.",
  ],
  食神格: [
    "你能把平常日子过出滋味，做事不抢不赶，做出来的东西却耐看。",
    "You know how to give an ordinary day some flavor. You never rush, and your work ages well.",
  ],
  伤官格: [
    "你脑子快、眼光挑，不肯照搬，话里常带一点锋芒。",
    "You have a quick mind and a picky eye. You won't just copy, and your words tend to have an edge.",
  ],
  建禄格: [
    "靠自己的手吃饭，你最踏实；亲手做成的东西，你格外珍惜。",
    "You feel best earning your own way, and you treasure whatever you made with your own hands.",
  ],
  阳刃格: [
    "你决断快，敢切掉不需要的东西；给这把刀配一个鞘，它就成了工具。",
    "You decide fast and cut whatever isn't needed. Give that blade a sheath, and it becomes a tool.",
  ],
  月劫格: [
    "你讲义气，身边常有人来往；先留一份给自己，再分给大家。",
    "You're loyal, and your door is always swinging. Keep a share for yourself before you pass the plate.",
  ],
};

/** The ten gods in plain words, as they stand in a chart. */
const meanings: Record<TenGod, Pair> = {
  比肩: ["和你一样的人", "people who are like you"],
  劫财: ["有人和你分", "people who take a share of what's yours"],
  食神: ["兴致和吃喝", "good spirits and good food"],
  伤官: ["主意和挑剔", "new ideas and a critical eye"],
  偏财: ["流动的钱和人", "money and people that come and go"],
  正财: ["一点点攒起来的钱", "money you earn and keep"],
  偏官: ["要求和压力", "demands and pressure"],
  正官: ["规矩和名声", "rules and a good name"],
  偏印: ["自己琢磨出来的本事", "what you work out for yourself"],
  正印: ["老师和靠山", "teachers and people who back you"],
};

/** Where the words above are of money, jobs or blades. */
const forYoung: { meanings: Partial<typeof meanings>; manners: typeof manners } = {
  meanings: {
    偏财: ["来来往往的人和新鲜事", "people and new things that come and go"],
    正财: ["一点点攒起来的东西", "what you collect bit by bit"],
  },
  manners: {
    正财格: [
      "你踏实，东西放在哪里都记得，喜欢做一点就看得见一点。",
      "You're down to earth, you know where everything is, and you like to see what you've done.",
    ],
    建禄格: [
      "自己能做的，你爱自己做；亲手做成的东西，你格外珍惜。",
      "You like to do things yourself, and you treasure whatever you made with your own hands.",
    ],
    阳刃格: [
      "你说做就做，常常第一个跑出去；先看一眼前面，就更稳了。",
      "You decide fast, and you're off before the others. Take one look ahead first.",
    ],
  },
};

/**
 * The result is two sentences or so: why the month gives this pattern, and what such a person is
 * like. The reason is looked up by pattern.reason, the manner by the pattern's name.
 */
export function patternBasis({ pattern, pillars }: NatalChart, lang: Lang, ageGroup: AgeGroup) {
  const dayStem = stemOf(pillars.day);
  const month = branchWord(branchOf(pillars.month), lang);
  const own = stemWord(dayStem, lang);
  // The reasons open, main and store name this stem; salary, blade and peers don't. For a pattern
  // without one, stem 0 merely lets the lookups below run, and the chosen text doesn't show it. A
  // new reason that mentions the stem needs pattern.stem to be set.
  const hidden = pattern.stem ?? 0;
  const stem = stemWord(hidden, lang);
  const god = tenGod(dayStem, hidden);
  // Left undefined for everybody else, so that the optional lookups below fall through to the
  // common tables.
  const young = isYoung(ageGroup) ? forYoung : undefined;
  // Only some gods have a wording for the young, so the lookup falls back god by god: a young
  // reader with 正财 gets “what you collect bit by bit”, and with 正官 the same “rules and a good
  // name” as everybody.
  const [zh, en] = young?.meanings[god] ?? meanings[god];
  // The end of the sentence for the three reasons that name the stem. With day stem 甲 and hidden
  // stem 辛 the god is 正官, and the English side goes on with “rules and a good name”. That side
  // asks for English outright, because both sides are built whatever the language is.
  const is: Pair = [`对${own}来说是${god}，也就是${zh}。`, `${tenGodWord(god, "en")}: ${en}.`];
  // The type asks for a text for each reason, so the lookup needs no fallback. The words for stems
  // and branches are already in the reader's language, which means that the side for the other
  // language mixes the two. That does no harm as long as only inLang with the same lang picks from
  // it.
  const reasons: Record<typeof pattern.reason, Pair> = {
    salary: [
      `月支${month}是${own}的禄位，也就是自己站得稳的地方。`,
      `In the month branch ${month}, ${own} stands on its own ground.`,
    ],
    blade: [
      `月支${month}是${own}的刃位，也就是力气最冲的地方。`,
      `In the month branch ${month}, ${own} stands at its sharpest.`,
    ],
    open: [
      `月支${month}里的${stem}透出天干，${is[0]}`,
      `${stem} is hidden in the month branch ${month} and shows up again among the stems. To ${own}, it's ${is[1]}`,
    ],
    main: [
      `月支${month}的本气是${stem}，${is[0]}`,
      `The month branch ${month} is mostly ${stem}. To ${own}, that's ${is[1]}`,
    ],
    store: [
      `月支${month}是库，里面收着${stem}，${is[0]}`,
      `The month branch ${month} is a storehouse, and ${stem} is kept in it. To ${own}, that's ${is[1]}`,
    ],
    peers: [`月支${month}里多是${own}的同类。`, `The month branch ${month} is full of ${own}'s own kind.`],
  };
  // Manners are keyed by a plain string, so a pattern without an entry gives undefined. The test
  // in front of inLang passes it on as it is, since there would be no pair to choose from.
  return joined(
    [reasons[pattern.reason], young?.manners[pattern.name] ?? manners[pattern.name]].map(
      (text) => text && inLang(text, lang),
    ),
    lang,
  );
}
