/*
 * Turns a computed chart into short Chinese or English prose by looking up ready-made sentence
 * pairs in tables. plainReading builds a whole reading and chartSummary four key points; both draw
 * on the tables for the lightest element and for the houses, so a reworded entry there shows up in
 * both. The day stem, the fullest and lightest elements and the relation of the other stems to the
 * day stem select the entries. Closing lines and habits are picked with a string made from the
 * chart's seed. Neither function needs the other to have run first.
 */
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { elementKey, stemName, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import type { PlainReading } from "#/contract/chart";
import type { ElementKey, Lang } from "#/contract/common";
import { chartSeed } from "./baziChart";
import { choose, inLang, joined, type Pair } from "./choose";
import { elementHabits } from "./favourTexts";
import { elementWord, stemWord } from "./words";

/** The day stem as a picture, and what people near it notice. */
const images: Record<string, readonly [Pair, Pair]> = {
  甲: [
    ["你是甲木，像一棵往上长的大树。", "You are Jia Wood, a tall tree still growing upward."],
    [
      "朋友爱在你这儿歇脚，你却不太习惯弯腰求人；想求助时，先说一句“帮我看看”就好。",
      'Friends like to rest in your shade, while asking for help comes hard to you; "have a look at this with me" is enough to begin.',
    ],
  ],
  乙: [
    ["你是乙木，像沿着墙爬到屋顶的藤。", "You are Yi Wood, a vine that finds its way up to the roof."],
    [
      "别人硬碰硬的地方，你绕一绕就过去了；记得偶尔也把自己想要的说出来。",
      "Where others push, you go around; now and then say out loud what you want yourself.",
    ],
  ],
  丙: [
    ["你是丙火，像正午的太阳。", "You are Bing Fire, the sun at noon."],
    [
      "你一进门，屋里就热闹；累的时候早点下山，没人会怪你。",
      "The room gets louder when you walk in; set a little earlier when you are tired, nobody minds.",
    ],
  ],
  丁: [
    ["你是丁火，像夜里桌上的灯。", "You are Ding Fire, the lamp on a table at night."],
    [
      "你照得不远，却照得仔细，坐在你旁边的人都记得那点暖。",
      "You don't light the whole street, but whoever sits next to you remembers the warmth.",
    ],
  ],
  戊: [
    ["你是戊土，像一座不太挪动的山。", "You are Wu Earth, a mountain that seldom moves."],
    [
      "大家有事先想到你；你慢热，决定了就很难改，留一条上山的小路给别人。",
      "People think of you first when things go wrong; you decide slowly and rarely change, so leave them a path up.",
    ],
  ],
  己: [
    ["你是己土，像能种出东西的园子。", "You are Ji Earth, a garden where things come up."],
    [
      "你记得每个人的口味，也容易替大家操心；今天先问问自己想吃什么。",
      "You remember what everyone likes and worry on their behalf; ask first what you would like to eat.",
    ],
  ],
  庚: [
    ["你是庚金，像刚从炉边拿起的铁。", "You are Geng Metal, iron just lifted from the forge."],
    [
      "你说话直，做事快，讲义气；对亲近的人，可以把声音放低一格。",
      "Straight talk, fast hands, loyal to the end; with those close to you, turn the voice down one notch.",
    ],
  ],
  辛: [
    ["你是辛金，像一枚打磨过的银饰。", "You are Xin Metal, a piece of silver, carefully polished."],
    [
      "你看得见别人忽略的细节，也会为一句话琢磨半天；好东西经得起一点划痕。",
      "You see the detail others miss and turn one remark over for hours; fine things can bear a scratch.",
    ],
  ],
  壬: [
    ["你是壬水，像一条往海里去的大河。", "You are Ren Water, a wide river on its way to the sea."],
    [
      "你主意多，路子宽，一处不通就换一处；给自己修两道岸，水才有力气。",
      "Full of ideas, never short of another way; build yourself two banks and the water gains strength.",
    ],
  ],
  癸: [
    ["你是癸水，像下了一夜的细雨。", "You are Gui Water, fine rain that fell all night."],
    [
      "你不声张，却什么都听进去了；心里满的时候，找个信得过的人倒一倒。",
      "You say little and take everything in; when it gets full, pour some out to someone you trust.",
    ],
  ],
};

/**
 * Fragments, not sentences: no entry ends in punctuation, because plainReading adds the separator
 * and the full stop itself. The English ones start with a capital, since they open the text about
 * the elements.
 */
const strongest: Record<ElementKey, Pair> = {
  wood: [
    "盘里木最盛，你总想让事情往前长一点",
    "Wood is the fullest in your chart: you like things to grow a little every day",
  ],
  fire: [
    "盘里火最盛，你的喜怒藏不太住，也很能带动人",
    "Fire is the fullest in your chart: your feelings show, and they carry others along",
  ],
  earth: [
    "盘里土最盛，你看重安稳，也记得住旧人旧事",
    "Earth is the fullest in your chart: you value steadiness and remember old friends",
  ],
  metal: [
    "盘里金最盛，你心里有把尺，喜欢说一是一",
    "Metal is the fullest in your chart: there is a ruler in your head, and one means one",
  ],
  water: [
    "盘里水最盛，你想得远，也想得多",
    "Water is the fullest in your chart: you think far, and you think a lot",
  ],
};
/**
 * Read in two places, after the fullest element in plainReading and as a point of its own in
 * chartSummary, so an entry has to make sense both as a continuation and alone. The callers add
 * the full stop here too; a stop inside the text would be doubled.
 */
const lightest: Record<ElementKey, Pair> = {
  wood: [
    "木最少，开头难一点，把第一步切小就能动",
    "Wood is the lightest, so beginnings come hard; cut the first step small",
  ],
  fire: [
    "火最少，高兴也不太说，试着让人看见",
    "Fire is the lightest, so joy stays quiet; let someone see it",
  ],
  earth: [
    "土最少，作息容易飘，几件固定的小事能稳住你",
    "Earth is the lightest, so routines drift; a few fixed habits hold you",
  ],
  metal: [
    "金最少，难在收尾和拒绝，练习说“到这里为止”",
    'Metal is the lightest, so endings and refusals are hard; practise "this far"',
  ],
  water: [
    "水最少，弦容易绷着，给自己留点发呆的时间",
    "Water is the lightest, so you stay wound up; leave time for doing nothing",
  ],
};

/** The stems as guests in the houses of year, month and hour: where one comes from, works, and is going. */
const houses: Record<TenGod, readonly [year: Pair, month: Pair, hour: Pair]> = {
  比肩: [
    [
      "年柱是老家，你从小习惯自己拿主意",
      "The year is the house you come from: you made up your own mind early",
    ],
    [
      "月柱是做事的街面，你身边总有并肩的人",
      "the month is your street of work, where someone walks beside you",
    ],
    [
      "时柱是还在盖的新屋，钥匙握在你自己手里",
      "the hour is the house still being built, and you hold the key",
    ],
  ],
  劫财: [
    [
      "年柱是老家，那里人多，热闹里学会了分享",
      "The year is the house you come from: a full one, where you learnt to share",
    ],
    [
      "月柱是做事的街面，合伙的人多，账要算清",
      "the month is your street of work, with many partners and sums to keep clear",
    ],
    ["时柱是还在盖的新屋，门口常有客人", "the hour is the house still being built, with guests at the door"],
  ],
  食神: [
    ["年柱是老家，记忆里有好饭菜的味道", "The year is the house you come from: it smells of good food"],
    [
      "月柱是做事的街面，你靠手艺和好脾气留住人",
      "the month is your street of work, where craft and good humour keep people near",
    ],
    ["时柱是还在盖的新屋，厨房会很大", "the hour is the house still being built, with a large kitchen"],
  ],
  伤官: [
    [
      "年柱是老家，你小时候就爱问为什么",
      "The year is the house you come from: you were the child who asked why",
    ],
    ["月柱是做事的街面，你的招牌是新点子", "the month is your street of work, and new ideas are your sign"],
    [
      "时柱是还在盖的新屋，图纸改了又改，越改越像你",
      "the hour is the house still being built, its plan redrawn until it looks like you",
    ],
  ],
  偏财: [
    [
      "年柱是老家，大人常在外面走动，你也不怕生",
      "The year is the house you come from: people came and went, and strangers never scared you",
    ],
    ["月柱是做事的街面，消息灵，路子多", "the month is your street of work, full of news and side doors"],
    [
      "时柱是还在盖的新屋，窗户朝着远处",
      "the hour is the house still being built, its windows facing far away",
    ],
  ],
  正财: [
    [
      "年柱是老家，教会你一分钱也有来处",
      "The year is the house you come from: it taught you where each coin comes from",
    ],
    [
      "月柱是做事的街面，你的信用是一天天攒的",
      "the month is your street of work, where trust is saved day by day",
    ],
    [
      "时柱是还在盖的新屋，一砖一瓦都记在账上",
      "the hour is the house still being built, each brick in the book",
    ],
  ],
  偏官: [
    [
      "年柱是老家，那里要求严，你早早学会扛事",
      "The year is the house you come from: a strict one, where you learnt to carry things early",
    ],
    [
      "月柱是做事的街面，难题常先找到你",
      "the month is your street of work, where hard problems find you first",
    ],
    [
      "时柱是还在盖的新屋，地基打得比别人深",
      "the hour is the house still being built, on deeper foundations than most",
    ],
  ],
  正官: [
    [
      "年柱是老家，讲规矩，也给了你分寸",
      "The year is the house you come from: it had rules, and gave you measure",
    ],
    ["月柱是做事的街面，大家看重你守信", "the month is your street of work, where people count on your word"],
    [
      "时柱是还在盖的新屋，每样东西都有位置",
      "the hour is the house still being built, with a place for everything",
    ],
  ],
  偏印: [
    [
      "年柱是老家，你有一个只属于自己的角落",
      "The year is the house you come from: one corner of it was yours alone",
    ],
    [
      "月柱是做事的街面，你守着一门少有人懂的学问",
      "the month is your street of work, where you keep a craft few people know",
    ],
    ["时柱是还在盖的新屋，先盖好的会是书房", "the hour is the house still being built, study first"],
  ],
  正印: [
    ["年柱是老家，有人替你留着灯", "The year is the house you come from: someone kept a lamp on for you"],
    [
      "月柱是做事的街面，你遇得到愿意教你的人",
      "the month is your street of work, where people care to teach you",
    ],
    ["时柱是还在盖的新屋，院子里留了树荫", "the hour is the house still being built, with shade in the yard"],
  ],
};

/**
 * Tells the four pillars as one sentence. Year, month and hour are each described by how their
 * stem relates to the day stem, which is why the day itself has no row in the table and gets a
 * fixed clause.
 */
function pillarsText({ pillars }: NatalChart, lang: Lang) {
  // The order of this array must match the tuples in `houses`, because the index `i` picks the
  // text: 0 is the year, 1 the month, 2 the hour.
  const rooms = [pillars.year, pillars.month, pillars.hour].map((pair, i) => {
    // A null pillar leaves undefined in its place instead of shortening the list, so the
    // destructuring below still puts each text under its own name.
    if (pair === null) return undefined;
    // For example, a month stem that stands as 食神 to the day stem reads entry 1 of that row: "the
    // month is your street of work, where craft and good humour keep people near". The cast is
    // sound because `i` runs only from 0 to 2, and the tuples have three entries.
    return inLang(houses[tenGod(stemOf(pillars.day), stemOf(pair))][i] as Pair, lang);
  });
  // The same words for every chart. They start in lower case because they come after the year and
  // the month.
  const self = inLang(["日柱是你自己，和离你最近的人", "the day is you, and whoever is closest"], lang);
  const [year, month, hour] = rooms;
  // The day goes between month and hour, the usual order of the pillars. The filter then drops a
  // pillar that was null, so no empty clause or stray separator is left.
  const told = [year, month, self, hour].filter(Boolean);
  // With a null hour the English text has three clauses: "The year is …; the month is …; the day
  // is you, and whoever is closest." Only the year entries begin with a capital, which fits
  // because the year comes first.
  return lang === "en" ? `${told.join("; ")}.` : `${told.join("；")}。`;
}

/**
 * Complete sentences with their own punctuation, unlike the fragments above, because plainReading
 * adds nothing after the one it picks.
 */
const closings: readonly Pair[] = [
  [
    "命盘是一张出生那天的天气图，带不带伞、往哪儿走，都由你。",
    "A chart is the weather of the day you were born; the umbrella and the road are up to you.",
  ],
  [
    "读到像自己的地方，画一道线；不像的，留给以后的你。",
    "Underline what sounds like you; leave the rest for the person you will be.",
  ],
  [
    "知道自己怎么长，就不必学别人开花的时间。",
    "Once you know how you grow, you needn't bloom on someone else's date.",
  ],
  [
    "这些字说的是倾向，真正的你，在每天的小选择里。",
    "These words describe leanings; the real you is in the small choices of each day.",
  ],
  ["带着好奇看自己，比带着结论更有用。", "Curiosity about yourself serves you better than a verdict."],
];

/**
 * Puts together four independent texts: the picture of the day stem, the two elements that stand
 * out, the pillars, and a closing line. Only the closing depends on the seed; the other three
 * follow directly from the chart.
 */
export function plainReading(chart: NatalChart, lang: Lang): PlainReading {
  const { most, least } = fullness(chart);
  const seed = chartSeed(chart);
  // The table is keyed by plain strings, so the compiler can't tell whether a stem name has an
  // entry. The empty list keeps the `map` below from failing on undefined, and the picture is then
  // joined from no sentences at all.
  const image = images[stemName(stemOf(chart.day))] ?? [];
  // The names on the left go by position: the fullest element's text must stay first in the array
  // and the lightest one's second, or the two would trade places in the result.
  const [full, light] = [strongest[elementKey(most)], lightest[elementKey(least)]].map((text) =>
    inLang(text, lang),
  );
  // With wood fullest and water lightest, `elements` begins "Wood is the fullest in your chart:
  // you like things to grow a little every day. Water is the lightest, so you stay wound up".
  // English makes two sentences of it because both fragments start with a capital; Chinese links
  // them with a semicolon.
  return {
    day_master: joined(
      image.map((text) => inLang(text, lang)),
      lang,
    ),
    elements: lang === "en" ? `${full}. ${light}.` : `${full}；${light}。`,
    pillars: pillarsText(chart, lang),
    closing: inLang(choose(closings, `${seed} closing`), lang),
  };
}

/**
 * These follow the name of the day stem and a colon or comma in chartSummary, hence the lower case
 * and the missing full stop. The key type makes the compiler ask for a text when a new strength
 * level is added.
 */
const level: Record<NatalChart["strength"]["level"], Pair> = {
  strong: ["底气足，适合把力气用在别人也受益的地方", "plenty of strength, best spent where others gain too"],
  balanced: ["力气匀，选准一件事就能走得稳", "evenly balanced; pick one thing and you walk steadily"],
  weak: [
    "感受细，借力比硬扛更走得远",
    "finely tuned; borrowed strength takes you further than gritted teeth",
  ],
};

/** The key points of a chart. */
export function chartSummary(chart: NatalChart, lang: Lang) {
  const own = stemWord(stemOf(chart.day), lang);
  const { least } = fullness(chart);
  // Only the first favoured element is used. The default applies when the list is empty, and
  // element 0 then supplies both the wish and the habit.
  const [first = 0] = chart.favour.good;
  const wish = elementWord(first, lang);
  // The word after the seed gives this choice a key of its own, apart from the one for the closing
  // line in plainReading. The habit has to bring its own punctuation, because nothing is added
  // after it below.
  const habit = inLang(choose(elementHabits[elementKey(first)], `${chartSeed(chart)} point`), lang);
  // Entry 1 is the month, the same clause that pillarsText would show for this chart.
  const work = inLang(houses[tenGod(stemOf(chart.day), stemOf(chart.pillars.month))][1], lang);
  // The month clause was written for the middle of a sentence, so the English version raises its
  // first letter: "the month is your street of work" becomes "The month is your street of work".
  // Chinese needs no such step. Both languages give four points in the same order.
  const points =
    lang === "en"
      ? [
          `${own}: ${inLang(level[chart.strength.level], lang)}.`,
          `${inLang(lightest[elementKey(least)], lang)}.`,
          `${work[0]?.toUpperCase()}${work.slice(1)}.`,
          `${wish} does you good. ${habit}`,
        ]
      : [
          `${own}日主，${inLang(level[chart.strength.level], lang)}。`,
          `${inLang(lightest[elementKey(least)], lang)}。`,
          `${work}。`,
          `${wish}对你有益。${habit}`,
        ];
  return { points };
}
