import type { TenGod } from "#/backend/chart/pairs";
import type { DayTie } from "#/backend/chart/ties";
import type { Pair } from "./choose";

/** What ten years under a ten god tend to be about. */
export const decades: Record<TenGod, readonly [Pair, Pair]> = {
  比肩: [
    [
      "这十年常要自己拿主意，也会遇到和你很像的同伴。",
      "Ten years of making up your own mind, and of meeting companions much like yourself.",
    ],
    [
      "这十年的主题是站稳：先做成自己，再谈别的。",
      "The theme of these ten years is footing: become yourself first.",
    ],
  ],
  劫财: [
    [
      "这十年身边人多，合作多，账和感情都要算清。",
      "Ten years among many people and partners; keep both sums and feelings clear.",
    ],
    [
      "这十年你会分出去不少，也从别人那里学到不少。",
      "These ten years you give away a good deal, and learn a good deal from others.",
    ],
  ],
  食神: [
    [
      "这十年适合养一门手艺，日子会越过越有味道。",
      "Ten years for growing a craft; the days gain flavour as they go.",
    ],
    ["这十年不必赶，做喜欢的事反而走得远。", "No hurry in these ten years; what you enjoy takes you far."],
  ],
  伤官: [
    [
      "这十年想法多，话也多，作品是最好的出口。",
      "Ten years full of ideas and words; making something is the best way out for them.",
    ],
    [
      "这十年你会挑战旧规矩，记得带上愿意听的人。",
      "You question old rules in these ten years; bring along those willing to listen.",
    ],
  ],
  偏财: [
    [
      "这十年走动多，机会在路上，也在人情里。",
      "Ten years on the move; chances lie on the road and among friends.",
    ],
    [
      "这十年眼界打开，什么都想试，留一份本钱不动。",
      "Horizons widen in these ten years and you want to try it all; leave one reserve untouched.",
    ],
  ],
  正财: [
    ["这十年靠积累，一砖一瓦都看得见。", "Ten years of building up, brick by visible brick."],
    [
      "这十年生活落到实处：房子、工作、柴米，一样样安排好。",
      "Life gets practical in these ten years: home, work, groceries, one after another.",
    ],
  ],
  偏官: [
    [
      "这十年担子重一些，你会发现自己比想象中能扛。",
      "These ten years carry more weight, and you find you can bear more than you thought.",
    ],
    [
      "这十年多有硬仗，睡眠和朋友是你的后方。",
      "Some hard stretches in these ten years; sleep and friends are your base camp.",
    ],
  ],
  正官: [
    [
      "这十年会被托付事情，名声来自一次次守信。",
      "People entrust you with things in these ten years; a name grows from kept promises.",
    ],
    [
      "这十年有规矩可依，适合在一个地方做深。",
      "There is order to lean on in these ten years; go deep in one place.",
    ],
  ],
  偏印: [
    [
      "这十年向内走，适合钻研一门冷静的学问。",
      "Ten years of turning inward, good for studying something quiet and deep.",
    ],
    [
      "这十年你需要更多独处，灵感多在安静里来。",
      "You need more time alone in these ten years; ideas come in the quiet.",
    ],
  ],
  正印: [
    [
      "这十年有人愿意教你、护你，好好学，也好好歇。",
      "Someone cares to teach and shelter you in these ten years; learn well and rest well.",
    ],
    [
      "这十年适合补课：书、身体、和家人的关系。",
      "Ten years for catching up: on books, on health, on family.",
    ],
  ],
};

export const decadeTides: Record<"high" | "middle" | "low", readonly Pair[]> = {
  high: [
    [
      "心里有把握的时候，试一次从前不敢试的。",
      "While you feel sure of yourself, try what you once didn't dare.",
    ],
    [
      "顺水的船也要看方向，每年定一个小目标。",
      "A boat with the current still needs steering; set one small aim a year.",
    ],
    ["收成好的年份，记得留种子。", "In good harvest years, keep some seed."],
    [
      "大门开着，请进来的人和事都可以挑一挑。",
      "The door stands open; you may choose whom and what you let in.",
    ],
    ["五行正合你用，想做的大事可以排进来。", "Its elements suit you, so there is room for the large plan."],
    [
      "气候对你友善，多种一些需要几年才结果的东西。",
      "The climate is kind to you; plant things that take years to bear.",
    ],
    ["走起来省力，别忘了帮身边人推一把。", "Walking comes easy; give those beside you a push as well."],
    ["底子厚的时候，正好修一修长久的关系。", "With firm ground under you, tend the friendships that last."],
  ],
  middle: [
    ["平常日子占多数，把它们过好就赢了。", "Most of it is ordinary days; live those well and you have won."],
    ["不必等风来，划几下桨也会走。", "No need to wait for wind; a few strokes of the oar will do."],
    ["小决定比大转弯更能改变这段路。", "Small decisions shape this stretch more than sharp turns."],
    ["给自己留一门爱好，忙的时候它会接住你。", "Keep one hobby; it catches you when things get busy."],
    [
      "有顺有逆，大致平稳，按自己的节奏来。",
      "Some tailwind, some headwind, mostly steady; keep your own pace.",
    ],
    ["天气时晴时雨，常备一把伞就好。", "Sun and showers by turns; an umbrella is all you need."],
    ["每年回头看一次，方向就不会偏太远。", "Look back once a year and you won't drift far."],
    ["一半靠环境，一半靠习惯，习惯在你手里。", "Half is surroundings, half is habit, and habit is yours."],
  ],
  low: [
    ["把期限放宽，事情反而做得成。", "Stretch the deadlines and things get done after all."],
    ["冬天不种地，正好修农具、读读书。", "Nobody ploughs in winter; mend the tools and read."],
    ["少做加法，留下的每一样都会更亲。", "Add little, and what stays grows dearer."],
    ["身体说累的时候，信它一次。", "When the body says it is tired, believe it."],
    [
      "力气花得快些，先照顾好作息，再谈远方。",
      "Strength is spent faster; look after sleep first, then the distance.",
    ],
    ["适合收一收摊子，把一件事做细。", "A time to fold up a few stalls and do one thing finely."],
    ["走得慢的时候，路边的东西看得清。", "Walking slowly, you see what stands by the road."],
    ["多向人开口，这十年不必一个人走。", "Ask more often; nobody says you must walk these years alone."],
  ],
};

export const decadeTies: Record<DayTie, Pair> = {
  clash: [
    "途中多半会换一次环境，早点留意自己真正想住的地方。",
    "Surroundings may well change along the way; notice early where you would like to live.",
  ],
  combination: ["亲近的关系会是这段路上的暖意。", "Those close to you are the warmth of this stretch."],
  harmony: ["一群同路人会让你省下不少力气。", "A few fellow travellers save you much effort."],
  friction: ["小摩擦难免，话说开了就不结疤。", "Some rubbing is likely; talked over, it leaves no scar."],
  same: [
    "老习惯会回来找你，好的留下，旧的道别。",
    "Old habits come back to visit; keep the good ones and wave to the rest.",
  ],
};
