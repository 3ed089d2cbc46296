/*
 * Picks three or four short tips from a chart: one on the day master and its strength, one on the
 * pattern, one on a frequent ten god and one on the most helpful element. chartSummary gathers
 * them, choosing the tables for young readers by the person's age on the given day. starBeside
 * keeps the ten-god tip away from the group that the pattern's tip already speaks about. The
 * tables hold each text as a Chinese and English pair, and inLang takes the side that is wanted.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, groupOf, stemOf, type TenGod, tenGods } from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import { inLang, inTurn, type Pair } from "#/backend/texts/choose";
import type { Charted } from "#/backend/texts/day/dayTheme";
import { ageGroupOn, isYoung } from "#/backend/texts/readers";
import { elementWord, stemWord, tenGodWord } from "#/backend/texts/words";
import type { StrengthLevel } from "#/contract/chart";
import type { Day, Lang } from "#/contract/common";
import { chartSeed } from "./baziChart";
import { elementHabits } from "./favorTexts";

/**
 * These are clauses without a final stop, because chartSummary puts the day master in front of
 * them and the period behind. A text with its own full stop would end up with two.
 */
const levels: Record<StrengthLevel, Pair> = {
  strong: [
    "底气足，力气用在别人也受益的地方最值",
    "plenty of strength, best spent where other people gain, too",
  ],
  balanced: ["力气匀，选准一件事就能走得稳", "evenly balanced, so pick one thing and walk steadily"],
  weak: [
    "感受细，借力比硬扛走得远",
    "finely tuned, so borrowed strength takes you further than gritted teeth",
  ],
};

/** What helps people of each pattern. */
const patternTips: Record<string, Pair> = {
  正官格: [
    "约定含糊的时候，先问清楚再答应，你会睡得更好。",
    "When a deal is vague, ask before you say yes. You'll sleep better.",
  ],
  偏官格: [
    "两个难题之间留个空当，你的反应快，靠的是歇够了。",
    "Leave a gap between two hard problems. You're quick when you're rested.",
  ],
  正财格: [
    "样样东西你都估得准，自己的时间也算个价。",
    "You can put a price on almost anything. Put one on your own time, too.",
  ],
  偏财格: [
    "点头之前看一眼日程，你的时间总比钱先花完。",
    "Check your calendar before you nod. You run out of time before you run out of money.",
  ],
  正印格: [
    "准备到八成就上场，剩下两成在场上学。",
    "Go on at eighty percent ready. You learn the rest up there.",
  ],
  偏印格: [
    "把古怪的想法讲给一个外行听，他听懂了，你就成了一半。",
    "Explain your odd idea to an outsider. If they get it, you're halfway there.",
  ],
  食神格: [
    "给喜欢的事留一个固定的钟点，它会养你很久。",
    "Give what you love a fixed hour of the week. It'll feed you for years.",
  ],
  伤官格: [
    "锋利的话留给作品，柔软的话留给人。",
    "Keep the sharp lines for your work and the soft ones for people.",
  ],
  建禄格: [
    "请人帮忙不会少你一分本事，先从小事请起。",
    "Asking for help takes nothing away from your skill. Start with something small.",
  ],
  阳刃格: ["拍板之前数到五，快就变成了准。", "Count to five before you decide, and fast turns into right."],
  月劫格: ["帮朋友之前，先把自己的时间划出来。", "Before you help a friend, block off your own time."],
};

/** The same for those who go to school. */
const patternTipsForYoung: typeof patternTips = {
  正官格: [
    "没听清楚的事，先问一句再答应，你会安心很多。",
    "If you aren't sure what somebody wants, ask before you say yes.",
  ],
  偏官格: [
    "做完一道难题，站起来跑一圈，再做下一道。",
    "After one hard problem, get up and run around before the next.",
  ],
  正财格: [
    "你很会收着好东西，也拿一样出来跟人一起玩。",
    "You're good at keeping things safe. Take one out and share it.",
  ],
  偏财格: [
    "想玩的太多，就先选两样，别的明天玩。",
    "When there's too much you'd like to play, choose two things and keep the rest for tomorrow.",
  ],
  正印格: [
    "还没全学会也可以举手，错了就再学一遍。",
    "You can raise your hand before you know it all. If it's wrong, you've learned something.",
  ],
  偏印格: ["你的怪主意，讲给一个朋友听听。", "Tell a friend about that strange idea of yours."],
  食神格: ["最喜欢做的事，每天留一会儿给它。", "Save a little time every day for what you like doing best."],
  伤官格: [
    "看到别人做错了，先夸一句做对的地方。",
    "When somebody gets something wrong, first say what they got right.",
  ],
  建禄格: [
    "自己的事自己做，做不动了就喊人。",
    "Do your own things yourself, and call somebody when it gets too heavy.",
  ],
  阳刃格: [
    "动手以前数到五，常常会想到更好的办法。",
    "Count to five before you start. You'll often think of a better way.",
  ],
  月劫格: ["帮朋友以前，先把自己的那一份做好。", "Do your own part first, and then help your friend."],
};

/** What many stars of one kind ask for. */
const starTips: Record<TenGod, Pair> = {
  比肩: [
    "你喜欢平起平坐，听见命令时，先听内容再听语气",
    "you like to meet people eye to eye, so hear what they want before you mind the tone",
  ],
  劫财: [
    "朋友来来去去，先说好谁出哪一份，交情更长",
    "friends come and go, and the ones with clear terms stay longest",
  ],
  食神: [
    "你懂得享受，好东西别只留给客人",
    "you know how to enjoy things, so don't save the good plates for guests",
  ],
  伤官: [
    "你看得见毛病，先动手改好一处，再开口",
    "you see what's wrong, so fix one piece of it before you mention the rest",
  ],
  偏财: [
    "机会你都想试，先定一个数，到了就收手",
    "you want to try every opening, so set a number and stop there",
  ],
  正财: [
    "你靠得住，也容易把日子过成账本，留一笔花着玩的钱",
    "you're reliable, so keep a little money that has no purpose at all",
  ],
  偏官: [
    "压力会找上你，你也接得住，给自己定个收工的钟点",
    "pressure finds you and you can take it, so set an hour at which it has to stop",
  ],
  正官: [
    "你在意别人的评价，留一件事只让自己满意",
    "you care what people think, so keep one thing that only has to please you",
  ],
  偏印: [
    "你想得深，也容易想绕，隔几天找人讲一讲",
    "you think deep and sometimes in circles, so tell somebody about it every few days",
  ],
  正印: [
    "你有人护着，也爱护着人，偶尔不问谁，自己定一回",
    "you're used to good advice, so decide something now and then without asking",
  ],
};

/**
 * The type demands an entry for each ten god, so chartSummary can switch between this table and
 * starTips without a fallback. As there, the texts are clauses that follow a colon and get their
 * full stop from the template.
 */
const starTipsForYoung: typeof starTips = {
  比肩: [
    "你不喜欢别人指挥，可以说：“我们一起定”",
    "you don't like being bossed around, so say, “Let's decide together”",
  ],
  劫财: [
    "你朋友多，玩具借出去以前，说好哪天还",
    "you have many friends, so before you lend a toy, say when you'd like it back",
  ],
  食神: [
    "你会找好玩的事，叫上旁边没人陪的那个",
    "you always find something fun to do, so ask along somebody who's alone",
  ],
  伤官: ["你看得见哪里不对，先动手修好一处", "you see what's wrong with things, so try to fix one of them"],
  偏财: ["你什么都想试，一次先选一样", "you want to try everything, so choose one thing at a time"],
  正财: ["你做事仔细，累了可以停一下再接着做", "you work carefully, so take a break when you're tired"],
  偏官: [
    "难的事你不怕，怕的时候也可以说出来",
    "hard things don't scare you much, and when they do, you can say so",
  ],
  正官: [
    "你想让大家都满意，也做一样只有自己喜欢的",
    "you like to please everybody, so do one thing that's just for you",
  ],
  偏印: [
    "你想得多，想不通就去问一个大人",
    "you think a lot, so when you can't work something out, ask a grown-up",
  ],
  正印: [
    "你爱听大人的意见，今天穿什么可以自己选",
    "you like to hear what grown-ups think, so choose your own clothes today",
  ],
};

/**
 * Sorts a copy, since sort works in place and the list of ten gods is shared with its other users.
 * A god that the chart lacks counts as 0. Equal counts keep the order of the list, because the
 * sort is stable, so the same chart gives the same ranking each time.
 */
const byFrequency = (counts: NatalChart["tenGods"]) =>
  [...tenGods].sort((one, other) => (counts[other] ?? 0) - (counts[one] ?? 0));

/**
 * The parameter hides the imported list of the same name: here tenGods means the chart's counts,
 * while byFrequency still sorts the imported list.
 */
export function mostFrequent({ tenGods }: NatalChart) {
  // The cast holds because the ranking contains every god of the list, even those with a count of
  // 0, so there is a first one for any chart.
  return byFrequency(tenGods)[0] as TenGod;
}

/** The pattern has its own tip, so this one is about another side of the chart. */
function starBeside(chart: NatalChart) {
  // The comparison is by group and not by single god, so the sibling of the pattern's god is
  // passed over, too. If the pattern works with 正官, then 偏官 is skipped as well, however frequent
  // it is.
  const ofPattern = groupOf(workGod(chart));
  // The ranking runs from most to least frequent, so the first god outside the group is the most
  // frequent of the others. One is found in any case, as the ten gods make up five groups of two.
  return byFrequency(chart.tenGods).find((god) => groupOf(god) !== ofPattern) as TenGod;
}

/** What to take along from a chart, in words that no other text on its page uses. */
export function chartSummary(person: Charted, lang: Lang, today: Day) {
  const { chart } = person;
  // The age is taken on the given day, so the same person moves from one set of tips to the other
  // as the years pass.
  const isReaderYoung = isYoung(ageGroupOn(today, person));
  const own = stemWord(stemOf(chart.day), lang);
  const level = inLang(levels[chart.strength.level], lang);
  // Patterns are looked up by a plain string, so a name without an entry gives undefined in spite
  // of the declared type. The test before the splice below depends on that.
  const pattern = (isReaderYoung ? patternTipsForYoung : patternTips)[chart.pattern.name];
  const god = starBeside(chart);
  // One appearance isn't a lot, so the wording changes from a count of 2 on: 2 gives “shows up a
  // lot in your chart”, and 1 gives “shows up in your chart, too”.
  const isFrequent = (chart.tenGods[god] ?? 0) > 1;
  const star = inLang((isReaderYoung ? starTipsForYoung : starTips)[god], lang);
  // The list runs from the most helpful element down, and an empty one falls back to element 0, so
  // the words and habits below have an element to look up.
  const [first = 0] = chart.favor.good;
  const wish = elementWord(first, lang);
  // The reason for the favorable elements ends with the first habit.
  const habit = inLang(inTurn(elementHabits[elementKey(first)], chartSeed(chart), 1), lang);
  // The two languages differ in more than the words, since Chinese needs its own punctuation and
  // brackets around the god's name, so each has whole templates. The order of the points must
  // match between them, because the pattern's tip is put in by position.
  const points =
    lang === "en"
      ? [
          `${own}: ${level}.`,
          `${tenGodWord(god, lang)} shows up ${isFrequent ? "a lot in your chart" : "in your chart, too"}: ${star}.`,
          `${wish} does you good. ${habit}`,
        ]
      : [
          `${own}日主，${level}。`,
          `盘里${isFrequent ? `「${god}」多` : `也有「${god}」`}：${star}。`,
          `${wish}对你有益。${habit}`,
        ];
  // The tip goes in right after the day master, which moves the ten god and the element to third
  // and fourth place. Without a tip for the pattern there are just three points.
  if (pattern) points.splice(1, 0, inLang(pattern, lang));
  return { points };
}
