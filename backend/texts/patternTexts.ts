/*
 * Explains in one short text why a chart has its pattern and how a person of that pattern tends to
 * behave. patternBasis turns the day stem, the month branch and the pattern's stem into words,
 * sets them into the sentence for the pattern's reason, and joins the matching entry of manners to
 * it. The reason picks the first sentence and the pattern's name the second, independently of each
 * other.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, stemOf, tenGod } from "#/backend/chart/pairs";
import type { Lang } from "#/contract/common";
import { inLang, joined, type Pair } from "./choose";
import { branchWord, stemWord, tenGodWord } from "./words";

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

/**
 * The words are put into the asked language first and then set into both halves of each pair. Only
 * the half for that language reads properly, the other being a mix of the two, so the pairs must
 * not leave this function.
 */
export function patternBasis({ pattern, pillars }: NatalChart, lang: Lang) {
  const dayStem = stemOf(pillars.day);
  const month = branchWord(branchOf(pillars.month), lang);
  const own = stemWord(dayStem, lang);
  // A pattern may come without a stem. The 0 lets the lookups below run all the same, and the
  // sentences for salary, blade and peers use neither stem nor god, so nothing of it shows there.
  // Those for open, main and store do use them and count on a real stem.
  const hidden = pattern.stem ?? 0;
  const stem = stemWord(hidden, lang);
  // The relation is seen from the day stem, which is why that goes first: the sentences say what
  // the hidden stem is to the day stem.
  const god = tenGodWord(tenGod(dayStem, hidden), lang);
  // Keyed by the type of the reason itself, so a new reason doesn't compile until it has a
  // sentence here. All six are built on each call, and one is used.
  const reasons: Record<typeof pattern.reason, Pair> = {
    salary: [
      `月支${month}是${own}的禄位。`,
      `In the month branch ${month}, ${own} stands on its own ground.`,
    ],
    blade: [`月支${month}是${own}的刃位。`, `In the month branch ${month}, ${own} stands at its sharpest.`],
    open: [
      `月支${month}里的${stem}透出天干，对${own}来说是${god}。`,
      `${stem} is hidden in the month branch ${month} and shows up again among the stems. To ${own}, it's ${god}.`,
    ],
    main: [
      `月支${month}的本气是${stem}，对${own}来说是${god}。`,
      `The month branch ${month} is mostly ${stem}. To ${own}, that's ${god}.`,
    ],
    store: [
      `月支${month}是库，里面收着${stem}，对${own}来说是${god}。`,
      `The month branch ${month} is a storehouse, and ${stem} is kept in it. To ${own}, that's ${god}.`,
    ],
    peers: [`月支${month}里多是${own}的同类。`, `The month branch ${month} is full of ${own}'s own kind.`],
  };
  // The reason comes before the manner. manners is keyed by plain strings, so a pattern name
  // without an entry gives undefined; the check keeps that from reaching inLang and hands it to
  // joined as it is.
  return joined(
    [reasons[pattern.reason], manners[pattern.name]].map((text) => text && inLang(text, lang)),
    lang,
  );
}
