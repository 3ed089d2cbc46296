/*
 * Explains which elements help a chart and why, and adds one small habit for the first of them.
 * favorDesc writes a reason for the climate and for each level of strength, then picks the one
 * that fits: the climate goes first if it decided the choice, otherwise the strength does. The
 * habit depends on the chart's seed, so the same chart keeps its habit. The table of habits is
 * shared with chartSummary, which asks for another turn of it.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey } from "#/backend/chart/pairs";
import { inLang, inTurn, joined, listed, type Pair } from "#/backend/texts/choose";
import { elementWord } from "#/backend/texts/words";
import type { ElementKey, Lang } from "#/contract/common";

/** Small ways to let more of an element into one's days. */
export const elementHabits: Record<ElementKey, readonly Pair[]> = {
  wood: [
    ["开始一件能慢慢长大的事，比如一门语言。", "Begin something that can grow slowly, such as a language."],
    [
      "养一盆好活的植物，早晨跟它一起伸个懒腰。",
      "Keep one plant that's hard to kill, and stretch when it does.",
    ],
    ["常去树多的地方走走。", "Walk where there are trees, and go often."],
  ],
  fire: [
    [
      "多晒太阳，高兴的事当场说出来。",
      "Sit in the sun, and when something makes you happy, say so on the spot.",
    ],
    ["换一盏暖些的灯，约人一起吃顿热饭。", "Put in a warmer light and share a hot meal under it."],
    ["让身体出出汗，心情会跟着亮一点。", "Break a sweat now and then. Your mood brightens along with it."],
  ],
  earth: [
    [
      "三餐定时，屋里留一个永远整齐的角落。",
      "Eat at regular hours, and keep one corner of your place always tidy.",
    ],
    ["做点用手的活：揉面、种葱、捏泥巴。", "Do something with your hands: bread dough, potting soil, clay."],
    ["守住一个小约定，比列十个计划更安心。", "One small promise kept will steady you more than ten plans."],
  ],
  metal: [
    ["每月理一次抽屉，把不用的东西送走。", "Once a month, sort a drawer and give away what you don't use."],
    [
      "练习把话说短，做完一件再开下一件。",
      "Practice saying it short, and finish one thing before you open the next.",
    ],
    ["每天留一段不被打扰的时间，门关上。", "Keep one stretch of each day undisturbed, door closed."],
  ],
  water: [
    ["睡前把手机放到别的房间。", "Let your phone spend the night in another room."],
    [
      "约个人去水边走走，什么也不决定。",
      "Take a walk by the water with somebody, and decide nothing while you're there.",
    ],
    [
      "写几行日记，让心事有个流出去的地方。",
      "Write a few lines a day, so that what's on your mind has somewhere to flow.",
    ],
  ],
};

/**
 * The order of favor.good matters: the first element is named as the wish and gives the habit, and
 * the second is described as feeding the first in the balanced text. The strong and weak texts
 * name the whole list.
 */
export function favorDesc({ counts, favor, strength }: NatalChart, lang: Lang, seed: string) {
  const [first = 0, second = 0] = favor.good;
  const good = listed(
    favor.good.map((element) => elementWord(element, lang)),
    lang,
  );
  const wish = elementWord(first, lang);
  const feeder = elementWord(second, lang);
  // The table beside this text counts characters alone.
  const isPlain = counts.every((count, element) => element === first || count > (counts[first] ?? 0));
  const hidden = isPlain ? ["", ""] : ["连藏干一起数，", "Counting the hidden stems, "];
  // All the texts are built, though one is used. In the climate text, element 1 is fire and means
  // a chart that needs warmth; any other first element gets the words for a hot month.
  const reasons: Record<"climate" | typeof strength.level, Pair> = {
    climate:
      first === 1
        ? [
            `你生在冷的月份，盘里缺一点暖意，所以先取${wish}。`,
            `You were born in a cold month, and your chart is short on warmth, so ${wish} comes first.`,
          ]
        : [
            `你生在热的月份，盘里少一点清润，所以先取${wish}。`,
            `You were born in a hot month, and your chart has little to cool it, so ${wish} comes first.`,
          ],
    strong: [
      `你的力气有余，${good}能帮你把它用对地方。`,
      `You have strength to spare, and ${good} put it to good use.`,
    ],
    balanced: [
      `${hidden[0]}${wish}是盘里最轻的一样，${feeder}能生${wish}，所以这两样帮你。`,
      `${hidden[1]}${wish} is what your chart has least of, and ${feeder} feeds it, so these two help you.`,
    ],
    weak: [
      `你更需要有人托一把，${good}就是那只手。`,
      `You do best when something has your back, and ${good} do.`,
    ],
  };
  // The test is for null because element 0 is a valid climate. A climate outweighs the strength,
  // so a strong chart with one reads about its month and not about its spare strength.
  const reason = reasons[favor.climate === null ? strength.level : "climate"];
  return joined(
    [inLang(reason, lang), inLang(inTurn(elementHabits[elementKey(first)], seed, 0), lang)],
    lang,
  );
}
