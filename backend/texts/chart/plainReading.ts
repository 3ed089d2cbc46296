/*
 * Turns a computed natal chart into a short plain-language reading in Chinese or English. The
 * wording sits in constant tables keyed by day stem, element or ten-god relation, and the
 * functions work out which entry applies and join the fragments into sentences. Control runs from
 * plainReading down: the day stem picks an image, the element counts and forces shape the elements
 * sentence, and the year, month and hour stems are each compared with the day stem for the pillars
 * sentence. The reader's age group changes only the pillars part. Nothing here keeps state between
 * calls.
 */
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { elementKey, stemName, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Charted } from "#/backend/texts/day/dayTheme";
import { type AgeGroup, ageGroupOn, isYoung } from "#/backend/texts/readers";
import type { PlainReading } from "#/contract/chart";
import type { Day, ElementKey, Lang } from "#/contract/common";

/** The day stem as a picture, and what people near it notice. */
const images: Record<string, readonly [Pair, Pair]> = {
  甲: [
    ["你是甲木，像一棵还在往上长的大树。", "You are Jia Wood, a tall tree that's still growing."],
    [
      "朋友爱在你这儿歇脚，你却不习惯弯腰求人；想求助时，先说一句“帮我看看”就好。",
      'Friends like to rest in your shade, but asking for help comes hard to you. "Could you take a look at this?" is enough to begin with.',
    ],
  ],
  乙: [
    ["你是乙木，像沿着墙爬到屋顶的藤。", "You are Yi Wood, a vine that found its way up to the roof."],
    [
      "别人硬碰硬的地方，你绕一绕就过去了；偶尔也把自己想要的说出来。",
      "Where others push, you go around. Now and then, say out loud what you want for yourself.",
    ],
  ],
  丙: [
    ["你是丙火，像正午的太阳。", "You are Bing Fire, the sun at noon."],
    [
      "你一进门，屋里就热闹；累了就早点下山，没人会怪你。",
      "Rooms get livelier when you walk in. On tired days, set a little early; nobody will mind.",
    ],
  ],
  丁: [
    ["你是丁火，像夜里桌上的那盏灯。", "You are Ding Fire, the lamp on the table at night."],
    [
      "你照得不远，却照得仔细，坐在你旁边的人都记得那点暖。",
      "You don't light up the whole street, but whoever sits next to you remembers the warmth.",
    ],
  ],
  戊: [
    ["你是戊土，像一座不太挪动的山。", "You are Wu Earth, a mountain that rarely moves."],
    [
      "出了事，大家先想到你；你慢热，决定了就很难改，给别人留一条上山的小路吧。",
      "When something goes wrong, people think of you first. You decide slowly and rarely change your mind, so leave them a trail up.",
    ],
  ],
  己: [
    ["你是己土，像一块什么都种得活的园子。", "You are Ji Earth, a garden where things grow."],
    [
      "你记得每个人的口味，也容易替大家操心；先问问自己想吃什么。",
      "You remember what everyone likes, and you worry on their behalf. Ask yourself first what you'd like to eat.",
    ],
  ],
  庚: [
    ["你是庚金，像刚从炉边拿起的铁。", "You are Geng Metal, iron just lifted from the forge."],
    [
      "你说话直，做事快，讲义气；对亲近的人，声音可以放低一格。",
      "You talk straight, work fast and stay loyal. With the people closest to you, turn the volume down a notch.",
    ],
  ],
  辛: [
    ["你是辛金，像一枚细细打磨过的银饰。", "You are Xin Metal, a piece of silver polished with care."],
    [
      "你看得见别人忽略的细节，也会为一句话琢磨半天；好东西经得起一点划痕。",
      "You see the details other people miss, and one remark can keep you busy for hours. Good silver can take a scratch.",
    ],
  ],
  壬: [
    ["你是壬水，像一条往海里去的大河。", "You are Ren Water, a wide river on its way to the sea."],
    [
      "你主意多，路子宽，一处不通就换一处；给自己修两道岸，水才有力气。",
      "You're full of ideas, and there's always another way through. Build yourself two banks; that's where a river gets its strength.",
    ],
  ],
  癸: [
    ["你是癸水，像下了一夜的细雨。", "You are Gui Water, a soft rain that fell all night."],
    [
      "你不声张，却什么都听进去了；心里满了，就找个信得过的人倒一倒。",
      "You say little and take everything in. When it gets full in there, pour some out to someone you trust.",
    ],
  ],
};

/**
 * Fragments without a closing mark, because elementsText adds the punctuation. The English ones
 * must open with the element's name, since a lead-in may come before them: "By number, " plus
 * "Wood leads in your chart" reads as one sentence, while a fragment opening with another
 * capitalised word would not.
 */
const strongest: Record<ElementKey, Pair> = {
  wood: [
    "盘里木最盛，你总想让事情往前长一点",
    "Wood leads in your chart: you like to see things grow a little every day",
  ],
  fire: [
    "盘里火最盛，你的喜怒藏不太住，也很能带动人",
    "Fire leads in your chart: your feelings show, and other people catch them",
  ],
  earth: [
    "盘里土最盛，你看重安稳，也记得住旧人旧事",
    "Earth leads in your chart: you value what's steady, and you remember old friends",
  ],
  metal: [
    "盘里金最盛，你心里有把尺，说一是一",
    "Metal leads in your chart: you have clear standards, and you mean what you say",
  ],
  water: [
    "盘里水最盛，你想得远，也想得多",
    "Water leads in your chart: you think far ahead, and you think a lot",
  ],
};
/**
 * Also without a closing mark, but used differently in each language: the Chinese fragment follows
 * a "；" inside the same sentence, while the English one starts a sentence of its own and so needs
 * its capital. No lead-in is ever put in front of these.
 */
const lightest: Record<ElementKey, Pair> = {
  wood: [
    "木最少，开头会难一点，把第一步切小就能动",
    "Wood is what you have least of, so starting is the hard part; cut the first step small",
  ],
  fire: [
    "火最少，高兴也不太说，试着让人看见",
    "Fire is what you have least of, so you're happy quietly; let somebody see it",
  ],
  earth: [
    "土最少，作息容易飘，几件固定的小事能稳住你",
    "Earth is what you have least of, so routines drift; a few fixed habits will hold you",
  ],
  metal: [
    "金最少，收尾和拒绝都难，练习说“到这里为止”",
    'Metal is what you have least of, so endings and refusals are hard; practice saying "that\'s it for today" out loud',
  ],
  water: [
    "水最少，弦容易绷着，给自己留点发呆的时间",
    "Water is what you have least of, so you stay wound up; leave time for doing nothing",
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
      "the month is the street where you work, and somebody always walks beside you there",
    ],
    [
      "时柱是还在盖的新屋，钥匙握在你自己手里",
      "the hour is the house you're still building, and you hold the key",
    ],
  ],
  劫财: [
    [
      "年柱是老家，那里人多，你在热闹里学会了分享",
      "The year is the house you come from: a full one, where you learned to share",
    ],
    [
      "月柱是做事的街面，合伙的人多，账要算清",
      "the month is the street where you work, with many partners and accounts to keep clear",
    ],
    [
      "时柱是还在盖的新屋，门口常有客人",
      "the hour is the house you're still building, and there are guests at the door already",
    ],
  ],
  食神: [
    ["年柱是老家，记忆里有好饭菜的味道", "The year is the house you come from: it smells of good cooking"],
    [
      "月柱是做事的街面，你靠手艺和好脾气留住人",
      "the month is the street where you work, and people stay for your craft and your good humor",
    ],
    [
      "时柱是还在盖的新屋，厨房会很大",
      "the hour is the house you're still building, and it will have a big kitchen",
    ],
  ],
  伤官: [
    [
      "年柱是老家，你小时候就爱问为什么",
      "The year is the house you come from: you were the child who asked why",
    ],
    [
      "月柱是做事的街面，你的招牌是新点子",
      "the month is the street where you work, and the sign over your door says new ideas",
    ],
    [
      "时柱是还在盖的新屋，图纸改了又改，越改越像你",
      "the hour is the house you're still building, and each new plan looks more like you",
    ],
  ],
  偏财: [
    [
      "年柱是老家，那里人来人往，你从小不怕生",
      "The year is the house you come from: people came and went, and strangers never scared you",
    ],
    [
      "月柱是做事的街面，消息灵，路子多",
      "the month is the street where you work, full of news and side doors",
    ],
    [
      "时柱是还在盖的新屋，窗户朝着远处",
      "the hour is the house you're still building, with windows that face far away",
    ],
  ],
  正财: [
    [
      "年柱是老家，教会你一分钱也有来处",
      "The year is the house you come from: it taught you what a dollar is worth",
    ],
    [
      "月柱是做事的街面，你的信用是一天天攒的",
      "the month is the street where you work, and you earned its trust day by day",
    ],
    [
      "时柱是还在盖的新屋，一砖一瓦都记在账上",
      "the hour is the house you're still building, and every brick is accounted for",
    ],
  ],
  偏官: [
    [
      "年柱是老家，那里要求严，你早早学会扛事",
      "The year is the house you come from: a strict one, where you learned early to carry things",
    ],
    [
      "月柱是做事的街面，难题常先找到你",
      "the month is the street where you work, and the hard problems find you first",
    ],
    [
      "时柱是还在盖的新屋，地基打得比别人深",
      "the hour is the house you're still building, on deeper foundations than most",
    ],
  ],
  正官: [
    [
      "年柱是老家，讲规矩，也教会你分寸",
      "The year is the house you come from: it had rules, and they gave you a sense of proportion",
    ],
    [
      "月柱是做事的街面，大家看重你守信",
      "the month is the street where you work, and people there count on your word",
    ],
    [
      "时柱是还在盖的新屋，每样东西都有位置",
      "the hour is the house you're still building, with a place for everything",
    ],
  ],
  偏印: [
    [
      "年柱是老家，你有一个只属于自己的角落",
      "The year is the house you come from: one corner of it was yours alone",
    ],
    [
      "月柱是做事的街面，你守着一门少有人懂的学问",
      "the month is the street where you work, and you know a craft there that few people understand",
    ],
    [
      "时柱是还在盖的新屋，先盖好的会是书房",
      "the hour is the house you're still building, and the study comes first",
    ],
  ],
  正印: [
    [
      "年柱是老家，有人替你留着门",
      "The year is the house you come from: somebody always left the door unlocked for you",
    ],
    [
      "月柱是做事的街面，你遇得到愿意教你的人",
      "the month is the street where you work, and there are people on it who like to teach you",
    ],
    [
      "时柱是还在盖的新屋，院子里留了树荫",
      "the hour is the house you're still building, with some shade in the yard",
    ],
  ],
};

/** For readers who see the house of the hour from inside. */
const lateHours: Record<TenGod, Pair> = {
  比肩: ["时柱是往后的日子，钥匙握在你自己手里", "the hour is the years ahead, and you hold the key to them"],
  劫财: ["时柱是往后的日子，门口常有客人", "the hour is the years ahead, with guests at the door"],
  食神: ["时柱是往后的日子，厨房里常有香味", "the hour is the years ahead, with something good on the stove"],
  伤官: [
    "时柱是往后的日子，旧东西到你手里又有新用处",
    "the hour is the years ahead, and you keep finding new uses for old things",
  ],
  偏财: ["时柱是往后的日子，窗户朝着远处", "the hour is the years ahead, with a window that looks far out"],
  正财: ["时柱是往后的日子，柜子里样样备得齐", "the hour is the years ahead, with a well-stocked cupboard"],
  偏官: [
    "时柱是往后的日子，遇上难事你也站得稳",
    "the hour is the years ahead, and it takes a lot to knock you over",
  ],
  正官: [
    "时柱是往后的日子，每样东西都有自己的位置",
    "the hour is the years ahead, with everything where it belongs",
  ],
  偏印: [
    "时柱是往后的日子，有一间安静的屋子留给你想事",
    "the hour is the years ahead, with a quiet room to think in",
  ],
  正印: ["时柱是往后的日子，院子里留着树荫", "the hour is the years ahead, with some shade in the yard"],
};

/** Young readers know a family and a school. */
const housesForYoung: Record<TenGod, readonly [year: Pair, month: Pair]> = {
  比肩: [
    ["年柱是家里，你爱自己拿主意", "The year is your family: you like to make up your own mind there"],
    [
      "月柱是学校，你喜欢和同学平起平坐",
      "the month is school, where you like it best when everybody counts the same",
    ],
  ],
  劫财: [
    [
      "年柱是家里，人多的时候你最高兴",
      "The year is your family: the more people at the table, the better you like it",
    ],
    ["月柱是学校，你爱热闹，也爱比一比", "the month is school, where you like company and a good race"],
  ],
  食神: [
    ["年柱是家里，你知道哪样菜最好吃", "The year is your family: you know which dish is the best"],
    [
      "月柱是学校，碰上喜欢的事，你坐得住",
      "the month is school, where you can sit for an hour over something you like",
    ],
  ],
  伤官: [
    [
      "年柱是家里，大人说的话，你爱再想一想",
      "The year is your family: you like to think over what the grown-ups say",
    ],
    ["月柱是学校，你问的“为什么”比别人多", "the month is school, where you ask “why” more than most"],
  ],
  偏财: [
    [
      "年柱是家里，来了客人你也不怕生",
      "The year is your family: when visitors come, you aren't shy for long",
    ],
    ["月柱是学校，你跟谁都说得上话", "the month is school, where you can talk to anybody"],
  ],
  正财: [
    ["年柱是家里，你会把自己的东西收好", "The year is your family: you take care of your own things"],
    [
      "月柱是学校，你喜欢做完一样再做下一样",
      "the month is school, where you like to finish one thing before the next",
    ],
  ],
  偏官: [
    [
      "年柱是家里，大人忙的时候，你能自己做不少事",
      "The year is your family: when the grown-ups are busy, you can do a lot by yourself",
    ],
    ["月柱是学校，难题来了，你肯先试", "the month is school, where you're willing to try the hard one first"],
  ],
  正官: [
    ["年柱是家里，有说好的规矩，你心里踏实", "The year is your family: you like to know what the rules are"],
    ["月柱是学校，你说到的事会做到", "the month is school, where you do what you said you would"],
  ],
  偏印: [
    ["年柱是家里，你喜欢有一个自己的角落", "The year is your family: you like to have a corner of your own"],
    [
      "月柱是学校，你爱先看一会儿，再用自己的办法",
      "the month is school, where you watch for a while and then do it your own way",
    ],
  ],
  正印: [
    [
      "年柱是家里，你爱听大人讲故事",
      "The year is your family: you like it when a grown-up tells you a story",
    ],
    [
      "月柱是学校，有人慢慢讲给你听，你学得最好",
      "the month is school, where you learn best when somebody takes time to explain",
    ],
  ],
};

/**
 * Picks the wording for one guest stem. The house number is a position, 0 for year, 1 for month
 * and 2 for hour, and must match the tuple order in the tables as well as the array order in
 * pillarsText.
 */
function houseOf(god: TenGod, house: number, ageGroup: AgeGroup) {
  // The table for the young has only year and month, so the house < 2 test keeps index 2 from
  // reading past its end. A young reader's hour therefore falls through to the next line and gets
  // the ordinary "house you're still building" text.
  if (isYoung(ageGroup) && house < 2) return housesForYoung[god][house];
  // Only the hour differs for the "old" group; their year and month come from the same table as
  // everyone else's. lateHours holds a single Pair per god, so it takes no house index.
  return ageGroup === "old" && house === 2 ? lateHours[god] : houses[god][house];
}

/**
 * Builds one sentence from up to four fragments, told in the order year, month, day, hour. The day
 * has no ten-god lookup because it is the stem the others are measured against; its fragment is
 * fixed. When the hour is unknown the sentence simply ends after the day.
 */
function pillarsText({ pillars }: NatalChart, ageGroup: AgeGroup, lang: Lang) {
  // The array order gives i its meaning: i is handed to houseOf as the house number, so reordering
  // these three would attach the wrong texts. The day is left out here and added later.
  const rooms = [pillars.year, pillars.month, pillars.hour].map((pair, i) => {
    // Returning undefined rather than filtering beforehand keeps the remaining positions in place,
    // so i still means the same house. The gap is removed when the fragments are put in order
    // below.
    if (pair === null) return undefined;
    // The day stem goes first and the guest stem second, and the relation is not symmetric. With
    // day stem 甲 and year stem 丙 the god is 食神, so an adult reads about a house that smells of
    // good cooking; swapped, the same two stems would give 偏印. The cast is needed because i is a
    // plain number, which the compiler can't check against the tuple's length.
    return inLang(houseOf(tenGod(stemOf(pillars.day), stemOf(pair)), i, ageGroup) as Pair, lang);
  });
  const self = inLang(
    ["日柱是你自己，和离你最近的人", "the day is you, and whoever is closest to you"],
    lang,
  );
  const [year, month, hour] = rooms;
  // The filter drops the undefined left by a missing pillar, so no empty slot reaches the join.
  // The year has to stay first: its English fragments are the only ones that start with a capital,
  // and the others begin with a lowercase "the".
  const told = [year, month, self, hour].filter(Boolean);
  // The fragments carry no end punctuation, so both the separator and the final stop are set here.
  // Semicolons are used because many fragments already contain commas or colons.
  return lang === "en" ? `${told.join("; ")}.` : `${told.join("；")}。`;
}

/**
 * Between equal counts a table names one element and this text another, and the book goes by weight: so it says
 * what it counts.
 */
function elementsText(chart: NatalChart, lang: Lang) {
  // Both arrays are indexed by element number, the same index that most and least use and that
  // elementKey turns into a table key. Counts are how many, forces are how heavy, and the two can
  // disagree about which element leads.
  const { counts, forces } = chart;
  const { most, least } = fullness(chart);
  // An element matches itself once, so more than one match means another element has the same
  // count. Both ends are tested: counts of 3, 3, 1, 1, 0 are tied at the top, and 4, 2, 2, 0, 0 at
  // the bottom. With 4, 2, 1, 1, 0 there is no tie, because the equal pair in the middle is
  // neither most nor least.
  const isTied = [most, least].some((own) => counts.filter((n) => n === counts[own]).length > 1);
  // True when the element with the highest count is not the heaviest. If most is element 0 and the
  // forces are 30, 45, 10, 10, 5, then 30 differs from 45 and the text has to say it goes by
  // number. An element that shares the top force still equals the maximum, so it isn't outweighed.
  // The exact comparison works because both sides come from the same array.
  const isOutweighed = forces.elements[most] !== Math.max(...forces.elements);
  // A tie is checked first, so a chart that is both tied and outweighed gets only the hidden-stems
  // lead-in. When neither holds, the lead-in is an empty string and the sentence starts directly
  // with the element. A tie at the bottom alone also puts the lead-in here, ahead of the strongest
  // element.
  const counted = isTied
    ? inLang(["连藏干一起数，", "Counting the hidden stems, "], lang)
    : isOutweighed
      ? inLang(["按个数，", "By number, "], lang)
      : "";
  const full = inLang(strongest[elementKey(most)], lang);
  const light = inLang(lightest[elementKey(least)], lang);
  // English makes two sentences and Chinese one, split by "；". The lead-in brings its own comma
  // and, in English, its own trailing space, so nothing is inserted between it and the next
  // fragment.
  return lang === "en" ? `${counted}${full}. ${light}.` : `${counted}${full}；${light}。`;
}

/**
 * Assembles the four parts of the reading. The result depends on today as well as on the person,
 * because the age group is worked out for that day: the same chart can get different pillar texts
 * once the reader moves into another group. A stored reading would keep the wording of the day it
 * was made.
 */
export function plainReading(person: Charted, lang: Lang, today: Day): PlainReading {
  const { chart } = person;
  // The table is keyed by plain strings, so a lookup may find nothing as far as the types know.
  // The empty array lets the mapping below run over zero texts instead of failing. A match yields
  // two pairs, the picture first and then what others notice, and they are joined in that order.
  const image = images[stemName(stemOf(chart.day))] ?? [];
  return {
    day_master: joined(
      image.map((text) => inLang(text, lang)),
      lang,
    ),
    elements: elementsText(chart, lang),
    pillars: pillarsText(chart, ageGroupOn(today, person), lang),
    closing: inLang(
      ["读到不像的地方，以你自己为准。", "Where it doesn't sound like you, trust yourself."],
      lang,
    ),
  };
}
