/*
 * Builds the opening and closing of a reader's book, both as pairs of Chinese and English text.
 * The two functions share one Reader, whose age group decides first which wording is used. The
 * opening fills a single template with words worked out from the birth chart, while the closing
 * looks up finished lines in imported tables by keys that the Reader mostly holds already. The
 * current period is the exception, since its god and its ease are worked out during the call.
 * Neither function stores anything or relies on the other, so they may run in any order.
 */
import { pillarsOf } from "#/backend/chart/forces";
import { branchOf, elementKey, groupOf, kinGroups, pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { inBoth, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { numberWord } from "#/backend/texts/words";
import type { ElementKey } from "#/contract/common";
import { ganzhiAxis } from "#/lore/romanize";
import { easeOf } from "./luck";
import { elementPair, isSouthern, type Reader } from "./reader";
import { childrensLastLines, lastLines, teensLastLines } from "./tables/lastPage";
import { stems } from "./tables/overview";

/** By the branch of the birth month; the first is that of December. */
const seasons: readonly Pair[] = [
  ["隆冬的", " in midwinter"],
  ["腊月的", " in late winter"],
  ["初春的", " in early spring"],
  ["春天的", " in spring"],
  ["暮春的", " in late spring"],
  ["初夏的", " in early summer"],
  ["盛夏的", " in high summer"],
  ["盛夏的", " in high summer"],
  ["初秋的", " in early fall"],
  ["秋天的", " in fall"],
  ["深秋的", " in late fall"],
  ["初冬的", " in early winter"],
];

/** What each element stands for in the first chapter's last advice, in a word. */
const wishes: Record<ElementKey, Pair> = {
  wood: ["生长", "growth"],
  fire: ["热闹和高兴", "joy"],
  earth: ["踏实", "solid ground"],
  metal: ["取舍", "letting go"],
  water: ["歇息", "rest"],
};

/**
 * The spacing is split between these templates and the words put into them. In English, {season}
 * follows {picture} directly and {noHour} runs straight into the next sentence, so the season
 * words begin with a space and the sentence on the missing hour ends with one. When either is left
 * blank, no stray space remains. The satisfies clause checks that each entry is a pair, yet keeps
 * the three keys exact, so that looking up an unknown age group doesn't compile.
 */
const prefaces = {
  child: [
    "你出生的那一刻，老历法用{count}个字记了下来：{pillars}。这本书讲你喜欢什么、怕什么，请大人念给你听。念到不像你的地方，就喊“不对”。",
    "When you were born, the old calendar wrote it down in {count} signs: {pillars}. This book is about what you like and what you don't. Have somebody read it to you, and when it gets you wrong, shout “No!”",
  ],
  teen: [
    "老历法把你出生的那一刻写作{pillars}：{season}{picture}。这本书讲你擅长什么，常卡在哪儿，怎样省点力气。它不知道你的成绩，也不打分。{noHour}哪一句不像你，就划掉。",
    "The old calendar writes the moment you were born as {pillars}. It sees {picture}{season}. This book is about what you're good at, where you tend to get stuck, and what makes it easier. It doesn't know your grades, and it won't give you any. {noHour}If a sentence doesn't sound like you, cross it out.",
  ],
  grown: [
    "老历法把你出生的那一刻写作{pillars}：{season}{picture}，最想要的是{wish}。这本书讲你容易怎么做，代价在哪儿，怎样省力。{noHour}读到不像的地方，以你自己为准。",
    "The old calendar writes the moment you were born as {pillars}. It sees {picture}{season}, and what it wants most is {wish}. This book is about what you tend to do, what it costs you, and what makes it easier. {noHour}Where it doesn't sound like you, trust yourself.",
  ],
} satisfies Record<string, Pair>;

/**
 * Works out the whole set of words once and offers it to whichever template is chosen. The child's
 * template uses just the count and the pillars, the teen's adds the season, the picture and the
 * note on the hour, and the grown-up's also has the wish.
 */
export function preface({ chart, birth, stem, wish, ageGroup }: Reader): Pair {
  // The names drive both the list of pillars and the count, so the two can't disagree: each pillar
  // is written with two characters, so four pairs give a count of 8 and three give 6.
  const pairs = pillarsOf(chart.pillars).map(([, pair]) => pairName(pair));
  const [zh, en] = elementPair(wish);
  // The meaning is joined to the element's own name further down, so for wood the wish ends in
  // “也就是生长” in Chinese and in “which means growth” in English.
  const [meaning, meaningEn] = wishes[elementKey(wish)];
  // Old readers share the grown-up's preface, as there is no template under “old”; the other age
  // groups are used as keys directly. The season is left out when isSouthern holds, because the
  // season table puts December in midwinter, which is true only of the northern half of the globe.
  // A month without an entry leaves it blank as well.
  return withWords(prefaces[ageGroup === "old" ? "grown" : ageGroup], {
    count: inBoth((lang) => numberWord(2 * pairs.length, lang)),
    pillars: [pairs.join("、"), pairs.map((pair) => ganzhiAxis(pair, "en")).join(", ")],
    season: isSouthern(birth) ? "" : (seasons[branchOf(chart.pillars.month)] ?? ""),
    picture: stems[stemName(stem)].picture,
    wish: [`${zh}，也就是${meaning}`, `${en}, which means ${meaningEn}`],
    noHour:
      chart.pillars.hour === null
        ? [
            "你没有填出生的时辰，所以读的是六个字。",
            "You gave no hour of birth, so it reads six characters instead of eight. ",
          ]
        : "",
  });
}

/** What to keep of the book: one line for each habit that its chapters led to. */
export function lastPage(reader: Reader): readonly Pair[] {
  // The face, the palace and the current god are reduced to their groups with groupOf before most
  // lookups, whereas level, force, study, climate and wishGroup serve as table keys just as they
  // are.
  const { ageGroup, level, heaviest, force, wishGroup, palace, face, study, climate, road, godOf } = reader;
  // Young readers leave here, so nothing below has to allow for them, and their page says nothing
  // of strength, blind spots or periods of luck.
  if (ageGroup === "child" || ageGroup === "teen") {
    // One set of lookups serves both tables, so the children's and the teens' lines must keep the
    // same sections and the same keys.
    const lines = ageGroup === "child" ? childrensLastLines : teensLastLines;
    // The order of this list is the order of the page. The last line depends on the age group
    // alone and is the same for everybody in it.
    return [
      lines.face[groupOf(face)],
      lines.friends[groupOf(palace)],
      lines.study[study],
      lines.climate[climate],
      lines.everybody,
    ];
  }
  const lines = lastLines;
  // The blind spot takes two steps: first the kin group of the heaviest element, then the force.
  // If kinGroups has no entry for it, the group falls back to “peers”, so the second step still
  // has a table to read.
  const habits = [lines.strength[level], lines.blindSpot[kinGroups[heaviest] ?? "peers"][force]];

  // Old readers keep the grown-up's table and differ in two places, the line on chances and the
  // line on the current period.
  const isOld = ageGroup === "old";
  // Wrapped in a function so that the missing cases can return early; it is called once, for the
  // last place on the page.
  const now = () => {
    // The god comes from the stem of the current period's pair, and stays empty when the road has
    // no current period.
    const god = road.now && godOf(stemOf(road.now.pair));
    // Without a current period or a god for it, the study line takes the place, so the page keeps
    // its five lines. Testing road.now again also tells the compiler that it is set in the return
    // below.
    if (!road.now || !god) return lines.study[study];
    // For old readers the god's group is enough, and ease plays no part. Other grown-ups get a
    // finer choice, by the god itself and then by how easy the period is for them.
    return isOld ? lines.latePeriod[groupOf(god)] : lines.period[god][easeOf(reader, road.now)];
  };
  // Both tables are keyed by the wished-for group, so only the table changes with age and the key
  // stays the same.
  const chance = (isOld ? lines.invitation : lines.chance)[wishGroup];
  // The two habits come first, then the chance, the relief and the present period, which makes
  // five lines, as many as young readers get.
  return [...habits, chance, lines.relief[groupOf(palace)], now()];
}
