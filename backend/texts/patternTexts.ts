import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, stemOf, tenGod } from "#/backend/chart/pairs";
import type { Lang } from "#/contract/common";
import { inLang, joined, type Pair } from "./choose";
import { branchWord, stemWord, tenGodWord } from "./words";

/** How a person of each pattern tends to go about things. */
const manners: Record<string, Pair> = {
  正官格: [
    "你看重分寸，答应过的事会记在心里，规则清楚时最安心。",
    "You care about what is fitting and remember what you promised; clear rules put you at ease.",
  ],
  偏官格: [
    "你在压力下反而清醒，难题摆上桌时，常是你先动手。",
    "Pressure clears your head; when a hard problem lands on the table, you are often the first to move.",
  ],
  正财格: [
    "你踏实，懂得一分一厘的来处，喜欢看得见的进展。",
    "You are down to earth, know what things cost, and like progress you can see.",
  ],
  偏财格: [
    "你对机会和人情都灵敏，出手大方，坐不住办公室的一角。",
    "You have a nose for openings and for people, give freely, and never stay in one corner for long.",
  ],
  正印格: [
    "你愿意先弄懂再开口，读书、听长辈说话都能让你静下来。",
    "You like to understand before you speak; a book or an older friend's talk settles you.",
  ],
  偏印格: [
    "你常从别人没留意的角度看事，需要一块安静的地方想自己的。",
    "You often see things from the side nobody looked at, and need a quiet corner for your own thoughts.",
  ],
  食神格: [
    "你有把日子过出滋味的本事，做事不抢不赶，却常做得最耐看。",
    "You know how to give ordinary days a flavour; never in a rush, and your work ages well.",
  ],
  伤官格: [
    "你脑子快、眼光挑，不肯照搬，话里常带一点锋芒。",
    "Quick mind, picky eye: you won't simply copy, and your words often have an edge.",
  ],
  建禄格: [
    "你靠自己的手吃饭最踏实，越是亲手做成的，越舍得珍惜。",
    "Earning your own way suits you best; what you made with your own hands you treasure.",
  ],
  阳刃格: [
    "你决断快，敢切掉不需要的东西；给这把刀配一个鞘，它就成了工具。",
    "You decide fast and cut what isn't needed; give that blade a sheath and it becomes a tool.",
  ],
  月劫格: [
    "你讲义气，身边常有人来往；先留一份给自己，再分给大家。",
    "You are loyal, and people come and go around you; keep a share for yourself before you hand it round.",
  ],
};

export function patternBasis({ pattern, pillars }: NatalChart, lang: Lang) {
  const dayStem = stemOf(pillars.day);
  const month = branchWord(branchOf(pillars.month), lang);
  const own = stemWord(dayStem, lang);
  const hidden = pattern.stem ?? 0;
  const stem = stemWord(hidden, lang);
  const god = tenGodWord(tenGod(dayStem, hidden), lang);
  const reasons: Record<typeof pattern.reason, Pair> = {
    salary: [`月支${month}是${own}的禄位。`, `The month branch ${month} is where ${own} has its own ground.`],
    blade: [`月支${month}是${own}的刃位。`, `In the month branch ${month}, ${own} stands at its sharpest.`],
    open: [
      `月支${month}里的${stem}透出天干，对${own}来说是${god}。`,
      `${stem}, hidden in the month branch ${month}, also shows among the stems; to ${own} it is the ${god}.`,
    ],
    main: [
      `月支${month}的本气是${stem}，对${own}来说是${god}。`,
      `The month branch ${month} holds mainly ${stem}; to ${own} it is the ${god}.`,
    ],
    store: [
      `月支${month}是库，里面收着${stem}，对${own}来说是${god}。`,
      `The month branch ${month} is a storehouse and keeps ${stem}; to ${own} it is the ${god}.`,
    ],
    peers: [`月支${month}里多是${own}的同类。`, `The month branch ${month} holds ${own}'s own kind.`],
  };
  return joined(
    [reasons[pattern.reason], manners[pattern.name]].map((text) => text && inLang(text, lang)),
    lang,
  );
}
