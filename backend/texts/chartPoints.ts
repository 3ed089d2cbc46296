/*
 * Turns a natal chart into a short list of take-away points in one language. `chartSummary` reads
 * the day stem, strength level, pattern, star counts and first favorable element from the chart,
 * looks up a fixed text for each, and joins them into sentences. `mostFrequent` picks the star
 * whose tip is shown, and its ties depend on the order of keys in `starTips`. The tables hold
 * pairs with Chinese first and English second, and the seed for the habit comes from the chart
 * itself, with no random call here.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, stemOf, type TenGod } from "#/backend/chart/pairs";
import type { StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import { chartSeed } from "./baziChart";
import { inLang, inTurn, type Pair } from "./choose";
import type { Charted } from "./dayTheme";
import { elementHabits } from "./favorTexts";
import { elementWord, stemWord, tenGodWord } from "./words";

/**
 * These are fragments, not sentences: `chartSummary` puts the day stem in front and the final
 * period behind, so the English ones begin in lowercase and neither language ends with
 * punctuation. The `starTips` follow the same rule, while the `patternTips` stand alone and bring
 * their own periods.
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
    "攒得住是本事，花得开心也是，两样都练练。",
    "You know how to save. Practice spending happily, too.",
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
 * Gives the star with the highest count, where a star missing from `tenGods` counts as zero. A
 * chart with no counts at all still yields 比肩, the first key, so callers get a usable key for
 * `starTips` every time.
 */
export function mostFrequent({ tenGods }: NatalChart) {
  const gods = Object.keys(starTips) as TenGod[];
  // Only a strictly higher count replaces the leader, so a tie goes to the star listed first: with
  // 比肩 2, 食神 3 and 正印 3, 食神 takes over from 比肩 and 正印 can't replace it. Reordering `starTips`
  // would change the result for tied charts.
  return gods.reduce((most, god) => ((tenGods[god] ?? 0) > (tenGods[most] ?? 0) ? god : most));
}

/** What to take along from a chart, in words that no other text on its page uses. */
export function chartSummary({ chart }: Charted, lang: Lang) {
  const own = stemWord(stemOf(chart.day), lang);
  const level = inLang(levels[chart.strength.level], lang);
  // The record's type promises a pair for any string, but a pattern name without an entry gives
  // undefined here, which is why it is checked before use below.
  const pattern = patternTips[chart.pattern.name];
  const god = mostFrequent(chart);
  const star = inLang(starTips[god], lang);
  // Just the first favorable element gets a point, and the others are ignored. An empty list falls
  // back to element 0, so the wish and the habit can still be looked up.
  const [first = 0] = chart.favor.good;
  const wish = elementWord(first, lang);
  // The reason for the favorable elements ends with the first habit.
  const habit = inLang(inTurn(elementHabits[elementKey(first)], chartSeed(chart), 1), lang);
  const points =
    lang === "en"
      ? [
          `${own}: ${level}.`,
          `${tenGodWord(god, lang)} shows up a lot in your chart: ${star}.`,
          `${wish} does you good. ${habit}`,
        ]
      : [`${own}日主，${level}。`, `盘里「${god}」多：${star}。`, `${wish}对你有益。${habit}`];
  // The pattern's tip goes in second, right after the day stem, and pushes the star and the
  // element down one place. A known pattern makes four points, an unknown one leaves three.
  if (pattern) points.splice(1, 0, inLang(pattern, lang));
  return { points };
}
