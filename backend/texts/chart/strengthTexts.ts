/*
 * Explains a chart's strength in words: one description each for season, roots and allies, plus a
 * summary for the overall level. The scores are already on the chart; this code uses them as
 * indexes into lists of sentences, and looks at the pillars again only to name the branches and
 * stems the sentences mention. That makes the scores and the pillars two views of one fact that
 * must agree, or a sentence would contradict the names in it. strengthTexts calls the three
 * describers and returns each text next to its score.
 */
import { pillarsOf } from "#/backend/chart/forces";
import type { NatalChart } from "#/backend/chart/natal";
import { branchElement, branchOf, hiddenStems, kinship, stemElement, stemOf } from "#/backend/chart/pairs";
import { choose, inLang, listed, type Pair } from "#/backend/texts/choose";
import { branchWord, elementWord, stemWord } from "#/backend/texts/words";
import type { BaziChart, StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";

/**
 * All three sentences are built first and the season score, 0 to 2, picks one. The order is
 * therefore fixed: not favored, fed by the month's element, same element as the month. For a 甲 day
 * in a 子 month, water rules and feeds wood, which is what the sentence at index 1 says.
 */
function seasonDesc(chart: NatalChart, lang: Lang) {
  const month = branchOf(chart.pillars.month);
  const own = stemElement(stemOf(chart.day));
  const branch = branchWord(month, lang);
  const ruling = elementWord(branchElement(month), lang);
  const mine = elementWord(own, lang);
  const texts: Pair[] = [
    [
      `生在${branch}月，当令的是${ruling}，季节没有偏向你的${mine}，力气多靠自己攒`,
      `Born in a ${branch} month, when ${ruling} rules: the season didn't favor your ${mine}, so you built your own strength`,
    ],
    [
      `生在${branch}月，当令的${ruling}正好生${mine}，像有人站在身后托着你`,
      `Born in a ${branch} month: ${ruling} rules, and ${ruling} feeds ${mine}, like someone standing right behind you`,
    ],
    [
      `生在${branch}月，当令的就是${mine}，一出门便是顺风`,
      `Born in a ${branch} month, when ${mine} itself rules: you had the wind at your back from the start`,
    ],
  ];
  // The cast hides that an index outside 0 to 2 would find no sentence, so a new score value needs
  // a new entry here.
  return inLang(texts[chart.strength.season] as Pair, lang);
}

function rootsDesc(chart: NatalChart, lang: Lang) {
  const isHourKnown = chart.pillars.hour !== null;
  const own = stemElement(stemOf(chart.day));
  // A branch counts as a root when at least one of its hidden stems has the day stem's element.
  // The day's own branch is included, unlike in alliesDesc, where the day is left out.
  const rooted = pillarsOf(chart.pillars)
    .map(([, pair]) => branchOf(pair))
    .filter((branch) => hiddenStems(branch).some((stem) => stemElement(stem) === own));
  // Two pillars can share a branch; the set names it once and keeps pillar order.
  const places = listed(
    [...new Set(rooted)].map((branch) => branchWord(branch, lang)),
    lang,
  );
  const mine = elementWord(own, lang);
  // Without any rooted branch the list has a single entry, so the roots score must then be 0. With
  // roots, 0 means a trace, 1 a modest hold and 2 a firm one. Score 0 thus has two wordings,
  // chosen by whether there is a branch to name.
  const texts: Pair[] = rooted.length
    ? [
        [
          `只在${places}里藏着一丝${mine}，根浅，累了就回熟悉的地方歇一歇`,
          `Only a trace of ${mine} hides in ${places}: your roots are shallow, so keep a few familiar places to rest in`,
        ],
        [
          `${mine}在${places}里有根，不算深，但站得住`,
          `Your ${mine} has roots in ${places}: not deep, but they hold`,
        ],
        [
          `${mine}在${places}里扎了根，遇事心里有底`,
          `Your ${mine} is well rooted in ${places}: when things get rough, there's ground under you`,
        ],
      ]
    : [
        [
          isHourKnown
            ? `四个地支里没有${mine}的根，你走到哪里，就在哪里学着安顿自己`
            : `已知的三个地支里没有${mine}的根，你走到哪里，就在哪里学着安顿自己`,
          `None of the ${isHourKnown ? "four" : "three known"} branches holds ${mine}: you learned to settle wherever you land`,
        ],
      ];
  return inLang(texts[chart.strength.roots] as Pair, lang);
}

function alliesDesc(chart: NatalChart, lang: Lang) {
  const isHourKnown = chart.pillars.hour !== null;
  const dayStem = stemOf(chart.day);
  // The day pillar is removed because its stem is the one being helped and would otherwise count
  // as its own ally. The rest are kept only when their kinship to the day stem is 0 or 4.
  const helpers = pillarsOf(chart.pillars)
    .filter(([name]) => name !== "day")
    .map(([, pair]) => stemOf(pair))
    .filter((stem) => [0, 4].includes(kinship(dayStem, stemElement(stem))));
  const names = listed(
    [...new Set(helpers)].map((stem) => stemWord(stem, lang)),
    lang,
  );
  const texts: Pair[] = [
    [
      `${isHourKnown ? "" : "已知的"}其余天干里没有你的同类，主意多半自己拿，大事先跟一个人说说`,
      `None of the other${isHourKnown ? "" : " known"} stems is of your kind: you tend to decide alone, so talk big things over with somebody first`,
    ],
    [
      `天干有${names}相伴，身边总有一个能商量的人`,
      `${names} stands beside you: there's usually one person you can talk things over with`,
    ],
    [
      `天干有${names}相助，你不太需要单打独斗`,
      `${names} stand beside you: you rarely have to do it all alone`,
    ],
  ];
  const [, , several] = texts;
  // Two pillars with the same stem leave one name after the set, and the plural "stand" would no
  // longer fit. With helpers 甲 and 甲 the score is 2 but the set's size is 1, so the English says
  // "stands beside you twice". The Chinese sentence has no such agreement and is reused.
  if (chart.strength.allies === 2 && new Set(helpers).size === 1 && several) {
    return inLang([several[0], `${names} stands beside you twice: you rarely have to do it all alone`], lang);
  }
  return inLang(texts[chart.strength.allies] as Pair, lang);
}

/**
 * Several interchangeable summaries per level; choose picks among them, so each must make sense on
 * its own for any chart of that level.
 */
const summaries: Record<StrengthLevel, Pair[]> = {
  strong: [
    [
      "你的底气足，认准的事很少要人推。留意的是：别人还没跟上时，慢半步等一等。",
      "You have plenty of strength of your own and rarely need a push. One thing to watch: when others haven't caught up, wait half a step.",
    ],
    [
      "你是越忙越精神的人，闲下来反而不自在。给力气找个去处，它就不会变成脾气。",
      "Being busy wakes you up, and having nothing to do makes you restless. Give all that energy a place to go, or it turns into temper.",
    ],
    [
      "你习惯自己扛，也确实扛得动。偶尔把一件小事交给别人，是给彼此一个靠近的机会。",
      "You're used to carrying things yourself, and you can. Hand over something small now and then; it lets people come closer.",
    ],
  ],
  balanced: [
    [
      "你的力气不多不少，进退都来得及。难的往往不是做，是先做哪一样。",
      "Your strength is right around the middle, so you can step forward or back in time. The hard part is rarely the doing. It's choosing what comes first.",
    ],
    [
      "你既能独自做事，也能与人合拍。环境换了，你会花几天找到新的节奏，然后就稳了。",
      "You work well alone and in company. A new place throws you off for a few days; then you find its rhythm and you're steady again.",
    ],
    [
      "你身上几股力量互相牵着，少有大起大落。作息一乱，你会比别人先察觉。",
      "The forces in you keep each other in check, so big swings are rare. When your sleep slips, you notice sooner than most.",
    ],
  ],
  weak: [
    [
      "你感受细，消耗也快。先睡够、吃好、有人说说话，再去做难的事，你会发现自己并不弱。",
      "You pick up on everything, and that takes energy. Sleep, eat, talk to someone, then do the hard thing. You'll find you aren't weak at all.",
    ],
    [
      "你更擅长借力：一位老师、一个好搭档、一套顺手的方法，都能让你走得很远。",
      "Your talent is borrowing strength. A good teacher, the right partner, a method that fits your hand: any of them can take you a long way.",
    ],
    [
      "身边是谁、屋里亮不亮，对你都算数。会挑环境不是娇气，是本事。",
      "Who's in the room and how much light it gets: for you, all of that counts. Being picky about it isn't weakness. It's a skill.",
    ],
  ],
};

/**
 * The seed gets the suffix " strength" before it reaches choose, which gives this pick a key of
 * its own. The three descriptions don't use the seed and follow from the chart and language alone.
 */
export function strengthTexts(
  chart: NatalChart,
  lang: Lang,
  seed: string,
): NonNullable<BaziChart["strength"]> {
  const { score, level, season, roots, allies } = chart.strength;
  return {
    level,
    score,
    de_ling: { score: season, desc: seasonDesc(chart, lang) },
    de_di: { score: roots, desc: rootsDesc(chart, lang) },
    de_shi: { score: allies, desc: alliesDesc(chart, lang) },
    summary: inLang(choose(summaries[level], `${seed} strength`), lang),
  };
}
