/*
 * Turns the strength figures already computed on a natal chart into readable sentences in the
 * requested language. Three helpers each describe one partial score: they look up the branches,
 * stems or elements to name, build every candidate sentence as a Chinese and English pair, then
 * use the score itself as the index of the one to return. The exported function joins these with
 * the raw scores and a summary chosen by level and seed. Nothing here recalculates a score, so the
 * names found and the scores on the chart must follow the same counting rules.
 */
import { pillarsOf } from "#/backend/chart/forces";
import type { NatalChart } from "#/backend/chart/natal";
import { branchElement, branchOf, hiddenStems, kinship, stemElement, stemOf } from "#/backend/chart/pairs";
import type { BaziChart, StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import { choose, inLang, listed, type Pair } from "./choose";
import { branchWord, elementWord, stemWord } from "./words";

/**
 * Compares the element of the month branch with that of the day stem, but only to fill in the
 * words. Which relation is claimed comes from strength.season. For a wood month, a fire day stem
 * and a season score of 1, the second sentence is used and says that wood feeds fire.
 */
function seasonDesc(chart: NatalChart, lang: Lang) {
  const month = branchOf(chart.pillars.month);
  const own = stemElement(stemOf(chart.day));
  const branch = branchWord(month, lang);
  const ruling = elementWord(branchElement(month), lang);
  const mine = elementWord(own, lang);
  // Position is meaning here: index 0 is a season that gives no help, 1 a season whose element
  // feeds the day stem's, 2 a season of the same element. Reordering the sentences would attach
  // them to the wrong scores.
  const texts: Pair[] = [
    [
      `生在${branch}月，正是${ruling}气当令，季节没有偏向你的${mine}，力气多靠自己攒`,
      `Born in a ${branch} month, when ${ruling} rules: the season did not favour your ${mine}, so you build strength yourself`,
    ],
    [
      `生在${branch}月，${ruling}生${mine}，像有人在身后替你添柴`,
      `Born in a ${branch} month: ${ruling} feeds ${mine}, like someone quietly keeping your fire`,
    ],
    [
      `生在${branch}月，${mine}气正旺，一出门就是顺风`,
      `Born in a ${branch} month, when ${mine} itself rules: the wind was at your back from the start`,
    ],
  ];
  // The cast only quiets the type checker. A season score outside 0 to 2 would yield undefined and
  // hand that to inLang, so a new score value needs its own sentence first.
  return inLang(texts[chart.strength.season] as Pair, lang);
}

/**
 * Names the branches in which the day stem's element is hidden, then lets strength.roots decide
 * how firm the sentence makes those roots sound.
 */
function rootsDesc(chart: NatalChart, lang: Lang) {
  const own = stemElement(stemOf(chart.day));
  // All the pillars are searched, the day's own branch included. One matching hidden stem is
  // enough for a branch to count, and the match is by element, so a different stem of the same
  // element qualifies too.
  const rooted = pillarsOf(chart.pillars)
    .map(([, pair]) => branchOf(pair))
    .filter((branch) => hiddenStems(branch).some((stem) => stemElement(stem) === own));
  // A branch that occurs in two pillars is named once. The Set keeps first-seen order, so the
  // names follow the order of the pillars: A, B, A becomes A, B.
  const places = listed(
    [...new Set(rooted)].map((branch) => branchWord(branch, lang)),
    lang,
  );
  const mine = elementWord(own, lang);
  // A roots score of 0 can go with two situations, and this test tells them apart: some branch
  // hides a trace of the element, or no branch holds it at all. The second case has a list of one
  // sentence, which also avoids printing an empty list of places.
  const texts: Pair[] = rooted.length
    ? [
        [
          `只在${places}里藏着一丝${mine}，根浅，需要常回到熟悉的地方歇一歇`,
          `Only a trace of ${mine} hides in ${places}: shallow roots, glad of familiar places to rest in`,
        ],
        [
          `${mine}在${places}里有根，不算深，但站得住`,
          `Your ${mine} has a root in ${places}: not deep, but it holds`,
        ],
        [
          `${mine}在${places}里扎了根，遇事心里有底`,
          `Your ${mine} is well rooted in ${places}: there is ground under you when things get rough`,
        ],
      ]
    : [
        [
          `四个地支里没有${mine}的根，你走到哪里，就在哪里学着安顿自己`,
          `None of the branches holds ${mine}: you learn to settle wherever you arrive`,
        ],
      ];
  // With no rooted branch, only index 0 exists, so strength.roots has to be 0 then. Otherwise it
  // may run from 0 to 2.
  return inLang(texts[chart.strength.roots] as Pair, lang);
}

/**
 * Names the other heavenly stems that support the day stem, then picks the sentence by
 * strength.allies: 0 for none, 1 for one helper, 2 for stronger company.
 */
function alliesDesc(chart: NatalChart, lang: Lang) {
  const dayStem = stemOf(chart.day);
  // The day pillar is dropped because its stem is the one being helped and must not be listed as
  // its own ally. Of the remaining stems, only those whose kinship result is 0 or 4 count. The
  // names come from this filter while the sentence comes from the chart's score, so a change to
  // one needs the same change in the other.
  const helpers = pillarsOf(chart.pillars)
    .filter(([name]) => name !== "day")
    .map(([, pair]) => stemOf(pair))
    .filter((stem) => [0, 4].includes(kinship(dayStem, stemElement(stem))));
  // Repeats are removed for display only. helpers keeps its duplicates, and the check further down
  // compares against the distinct stems to spot a repeated one.
  const names = listed(
    [...new Set(helpers)].map((stem) => stemWord(stem, lang)),
    lang,
  );
  // The English verb depends on the index: entry 1 says "stands" for a single name, entry 2 says
  // "stand" for several. The first entry names nobody, so an empty names string does no harm
  // there.
  const texts: Pair[] = [
    [
      "其余天干都不与你同路，你习惯自己拿主意",
      "None of the other stems walks with you: you are used to making up your own mind",
    ],
    [
      `天干有${names}相伴，身边总有一个能商量的人`,
      `${names} stands beside you: there is usually one person you can talk things over with`,
    ],
    [
      `天干有${names}相助，你不太需要单打独斗`,
      `${names} stand beside you: you seldom have to do it all alone`,
    ],
  ];
  // Takes out the third sentence so that its Chinese half can be reused below. The truthiness test
  // on it in the condition narrows the type and lets several[0] be read without a cast.
  const [, , several] = texts;
  // Handles a score of 2 reached with just one distinct stem. If the year and month stems are the
  // same helper, names holds a single word, and the plural "stand" would read wrongly. The English
  // then says that this stem stands beside you twice, while the Chinese wording has no verb number
  // and stays as it is.
  if (chart.strength.allies === 2 && new Set(helpers).size === 1 && several) {
    return inLang([several[0], `${names} stands beside you twice: you seldom have to do it all alone`], lang);
  }
  return inLang(texts[chart.strength.allies] as Pair, lang);
}

/**
 * The Record type demands a list for every strength level, so a new level fails to compile until
 * it has texts. Unlike the sentence lists above, position carries no score here: the entries of a
 * level are interchangeable variants, and each must suit any chart of that level.
 */
const summaries: Record<StrengthLevel, Pair[]> = {
  strong: [
    [
      "你的底气足，认准的事很少要人推。留意的是：别人还没跟上时，慢半步等一等。",
      "You carry plenty of strength of your own and rarely need a push. What to watch: when others haven't caught up yet, wait half a step.",
    ],
    [
      "你是越忙越精神的人，闲下来反而不自在。给力气找个去处，它就不会变成脾气。",
      "Busy suits you; idleness makes you restless. Give your energy somewhere to go and it won't turn into temper.",
    ],
    [
      "你习惯自己扛，也确实扛得动。偶尔把一件小事交给别人，是给彼此一个靠近的机会。",
      "You are used to carrying things yourself, and you can. Handing over one small thing now and then lets people come closer.",
    ],
  ],
  balanced: [
    [
      "你的力气不多不少，进退都来得及。难的不是做不到，而是选哪一样先做。",
      "Your strength sits near the middle: you can step forward or back in good time. The hard part is rarely doing it, but choosing what comes first.",
    ],
    [
      "你既能独自做事，也能与人合拍。环境换了，你会花几天找到新的节奏，然后就稳了。",
      "You work well alone and in company. When surroundings change you need a few days to find the new rhythm, and then you are steady.",
    ],
    [
      "你身上几股力量彼此拉着手，少有大起大落。作息和饮食一乱，你会比别人先察觉。",
      "The forces in you hold hands, so great swings are rare. When sleep and meals slip, you notice sooner than most.",
    ],
  ],
  weak: [
    [
      "你感受细，消耗也快。先睡够、吃好、有人说说话，再去做难的事，你会发现自己并不弱。",
      "You sense a lot, and it costs energy. Sleep, eat, talk to someone, then do the hard thing: you will find you are not weak at all.",
    ],
    [
      "你更擅长借力：一位老师、一个好搭档、一套顺手的方法，都能让你走得很远。",
      "You are good at borrowing strength: a teacher, a good partner, a method that fits your hand can take you a long way.",
    ],
    [
      "你像容易被天气影响的人，身边是谁、屋里亮不亮，都算数。挑环境不是娇气，是本事。",
      "Surroundings weigh on you: who is there, how light the room is. Choosing them with care is no weakness, it is a skill.",
    ],
  ],
};

/**
 * Entry point that assembles the strength section of the chart. The seed affects only the summary;
 * the three descriptions depend on the chart and the language alone.
 */
export function strengthTexts(chart: NatalChart, lang: Lang, seed: string): BaziChart["strength"] {
  // Each partial score is returned next to its sentence, and the helpers read the same fields from
  // the chart, so number and text cannot drift apart.
  const { score, level, season, roots, allies } = chart.strength;
  // The level and the scores pass through unchanged. For the summary, the seed gets the suffix "
  // strength", so a seed of "abc" becomes "abc strength" and this choice has a key different from
  // the bare seed.
  return {
    level,
    score,
    de_ling: { score: season, desc: seasonDesc(chart, lang) },
    de_di: { score: roots, desc: rootsDesc(chart, lang) },
    de_shi: { score: allies, desc: alliesDesc(chart, lang) },
    summary: inLang(choose(summaries[level], `${seed} strength`), lang),
  };
}
