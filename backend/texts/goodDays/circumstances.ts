/*
 * Swaps the tip of an occasion for one that suits what people mention beside their plan, such as a
 * baby, older relatives or the weather. The text is tried against a fixed list of patterns, some
 * of which apply only to certain doings. One tip at most is taken, so the order of the list
 * decides between several that fit.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Occasion } from "./occasions";

/**
 * The patterns have no i flag, so "Baby" with a capital would not match. Chinese words stand
 * outside the \b groups, since \b knows only ASCII word characters and finds no boundary between
 * two Han characters.
 */
type Circumstance = {
  /** As it is written, simplified and in small letters. */
  words: RegExp;
  /** The doings that it matters for; all of them where it's missing. */
  to?: readonly Occasion["doings"][number][];
  /**
   * Takes the place of the occasion's own tip and is not added to it.
   */
  tip: Pair;
};

/** What people tell along with their plan, and what helps then. The first that fits counts. */
const circumstances: readonly Circumstance[] = [
  {
    words: /下雨|雨天|下雪|天气|\b(rain\w*|snow\w*|weather)\b/,
    tip: [
      "下不下雨，黄历不知道：提前三天看预报，再留一天备用。",
      "The almanac knows nothing about the weather. Look at the forecast three days before, and keep a second day free.",
    ],
  },
  {
    words:
      /不挤|人少|人不多|错开|避开|高峰|春运|抢票|好买票|\b(crowd\w*|avoid the rush|rush hour|busy trains?)\b/,
    to: ["出行"],
    tip: [
      "想不挤，就坐一早的车，避开星期五和周末。票一开卖就买，晚两天就只剩站票。",
      "For fewer people, take an early train, not on a Friday or the weekend, and buy the tickets on the day they go on sale.",
    ],
  },
  {
    words: /怀孕|孕妇|大肚子|有身孕|\b(pregnan\w*|expecting)\b/,
    to: ["移徙"],
    tip: [
      "怀孕的人什么都别搬，坐着指挥就行。先铺好一张能躺的床。",
      "Whoever is pregnant carries nothing and gives the orders. Make up one bed first.",
    ],
  },
  {
    words:
      /老人|腿脚|轮椅|爷爷|奶奶|外公|外婆|年纪大|\b(elderly|wheelchair|grandma|grandpa|grandparents|bad (knees?|hip|back)|old(er)? (parents|mother|father|mom|dad))\b/,
    to: ["移徙"],
    tip: [
      "老人最后接，到的时候有椅子坐，有热水喝，厕所的灯是亮的。",
      "Bring the older ones last, when there's a chair, something warm to drink, and a light in the bathroom.",
    ],
  },
  {
    words:
      /老人|腿脚|轮椅|爷爷|奶奶|外公|外婆|老伴|爸妈|\b(elderly|wheelchair|grandma|grandpa|grandparents|my (parents|mother|father|mom|dad))\b/,
    to: ["出行"],
    tip: [
      "带老人就走白天，两个钟头歇一回，平时吃的药放在随身的包里。",
      "With older people, travel by day, stop every two hours, and keep their medicine in your hand luggage.",
    ],
  },
  {
    words: /宝宝|婴儿|奶娃|孩子(还)?小|月大|\b(baby|newborn|toddler|infant)\b/,
    to: ["移徙", "出行"],
    tip: [
      "带着小宝宝，照睡觉的钟点来排：吃饱了再动身，奶瓶和尿布单独放一个包。",
      "With a baby, plan around sleep. Leave after a feed, and keep bottles and diapers in a bag of their own.",
    ],
  },
  {
    words: /年终奖|奖金|\bbonus\b/,
    tip: [
      "奖金到账了再开口，日子往后推几天没关系。",
      "Wait until the bonus is in your account. A few days later is fine.",
    ],
  },
];

/** The occasion, with what helps somebody in this situation. */
export function asTold(occasion: Occasion, text: string): Occasion {
  // Rain and a baby mentioned together on a move give the weather tip, which stands earlier. Older
  // people appear in two entries, and the doings choose: 移徙 gets the advice on moving, 出行 the one
  // on travel. An occasion without doings can match only entries that have no "to".
  const found = circumstances.find(
    ({ words, to }) => words.test(text) && (!to || to.some((doing) => occasion.doings.includes(doing))),
  );
  // A copy is returned, so the occasion passed in keeps its own tip for the next question.
  return found ? { ...occasion, tip: found.tip } : occasion;
}
