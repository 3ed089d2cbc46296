/*
 * Explains in two sentences which elements do a chart good and what the reader can do about it.
 * The first sentence gives the reason, taken from the climate or from the strength of the chart,
 * and the second is a habit for the first favourable element. The order of `favour.good` therefore
 * matters, while the elements after the first appear only in the reasons that go by strength.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey } from "#/backend/chart/pairs";
import type { ElementKey, Lang } from "#/contract/common";
import { choose, inLang, joined, listed, type Pair } from "./choose";
import { elementWord } from "./words";

/** Small ways to let more of an element into one's days. */
export const elementHabits: Record<ElementKey, Pair[]> = {
  wood: [
    [
      "多看看绿色，开始一件能慢慢长大的事。",
      "Look at green things more often, and begin something that can grow slowly.",
    ],
    ["早起伸个懒腰，养一盆好活的植物。", "Stretch in the morning and keep one plant that is hard to kill."],
    [
      "去树多的地方走走，给自己留一点长进的空间。",
      "Walk where there are trees, and leave yourself some room to grow.",
    ],
  ],
  fire: [
    ["多晒太阳，把高兴的事说出来。", "Sit in the sun, and say it aloud when something makes you happy."],
    ["换一盏暖些的灯，约人一起吃顿热饭。", "Put in a warmer lamp and share a hot meal with someone."],
    ["让身体出出汗，心也会跟着亮一点。", "Break a sweat now and then; the mood brightens with the body."],
  ],
  earth: [
    ["三餐定时，屋里收出一个干净的角落。", "Eat at regular hours and keep one corner of the room clear."],
    ["做点用手的活：揉面、种花、捏泥巴。", "Do something with your hands: dough, soil, clay."],
    ["守住一个小约定，比列十个计划更安心。", "One small promise kept steadies you more than ten plans."],
  ],
  metal: [
    [
      "理一理抽屉和清单，把不用的东西送走。",
      "Sort a drawer or a list, and let go of what you no longer use.",
    ],
    [
      "练习把话说短，把一件事做完再开下一件。",
      "Practise saying it short, and finish one thing before opening the next.",
    ],
    [
      "深呼吸几次，给一天留一段不被打扰的时间。",
      "Breathe deeply, and keep one stretch of the day undisturbed.",
    ],
  ],
  water: [
    ["多喝水，睡前把手机放远一点。", "Drink more water, and put the phone out of reach before sleep."],
    ["去水边走走，允许自己什么也不决定。", "Walk by the water and let yourself decide nothing for a while."],
    [
      "写几行日记，让心事有个流出去的地方。",
      "Write a few lines a day, so that thoughts have somewhere to flow.",
    ],
  ],
};

/**
 * The seed decides which habit is picked; the reason depends on the chart and the language alone.
 */
export function favourDesc({ favour, strength }: NatalChart, lang: Lang, seed: string) {
  // The 0 stands in only when the list is empty, so that the lookups below still get a number.
  const [first = 0] = favour.good;
  // Already in `lang`, like `wish` below, so in each pair only the half in that language reads
  // properly.
  const good = listed(
    favour.good.map((element) => elementWord(element, lang)),
    lang,
  );
  const wish = elementWord(first, lang);
  // All the reasons are built on each call and one is used. Keying by the level's own type makes
  // the compiler ask for a sentence when a level is added.
  const reasons: Record<"climate" | typeof strength.level, Pair> = {
    climate:
      first === 1
        ? [
            `你生在冷的月份，盘里缺一点暖意，所以先取${wish}。`,
            `You were born in a cold month with little warmth in the chart, so ${wish} comes first.`,
          ]
        : [
            `你生在热的月份，盘里少一点清润，所以先取${wish}。`,
            `You were born in a hot month with little to cool the chart, so ${wish} comes first.`,
          ],
    strong: [
      `你自身有余，${good}能帮你把力气用对地方。`,
      `You have strength to spare; ${good} put it to good use.`,
    ],
    balanced: [
      `你的五行大致平稳，${good}补上最轻的一角。`,
      `Your elements are nearly even; ${good} fill the lightest corner.`,
    ],
    weak: [
      `你更需要有人托一把，${good}就是那只手。`,
      `You do best with a hand under your elbow, and ${good} are that hand.`,
    ],
  };
  // Climate goes before strength: a strong chart with a climate entry gets the climate sentence,
  // and "strong" is used only when that entry is null.
  const reason = reasons[favour.climate === null ? strength.level : "climate"];
  // The suffix gives this choice a seed text of its own, apart from other choices made with the
  // plain seed.
  return joined(
    [inLang(reason, lang), inLang(choose(elementHabits[elementKey(first)], `${seed} habit`), lang)],
    lang,
  );
}
