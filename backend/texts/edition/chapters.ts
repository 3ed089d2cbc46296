/*
 * Builds six chapters, one function for each, out of a single Reader. A function looks up passages
 * in the tables by the keys that the reader carries, has told put in the words that depend on the
 * chart, and sets the results under headings. Summary and practice come straight from the table
 * entries, without told. The three answers are cut by answerIn from passages that also stand in
 * the body, so an answer agrees with its chapter, and only marriage adds a sentence of its own.
 * The functions share no changing state and can be called in any order.
 */
import {
  branchName,
  elementKey,
  groupOf,
  kindOf,
  kinGroups,
  stemElement,
  stemOf,
} from "#/backend/chart/pairs";
import { inBoth, inOne, type Pair } from "#/backend/texts/choose";
import { type Passage, told } from "#/backend/texts/passage";
import { tenGodWord } from "#/backend/texts/words";
import { chineseZodiac } from "#/lore/animals";
import { answerIn, type Chapter } from "./chapter";
import { patternPair } from "./overview";
import { birthMonth, elementPair, type Reader, stemPair } from "./reader";
import { callings, chances, paces, purses } from "./tables/career";
import { closest, helpers, homes } from "./tables/family";
import { bodies, days, moods } from "./tables/health";
import { learners, nextSteps, subjects } from "./tables/learning";
import { manners, partners, reliefs } from "./tables/marriage";
import { companions, invitations, lateExams, lateWater, oldPurses, skills } from "./tables/old";
import { blindSpots, company, faces } from "./tables/personality";

/** The element that one of the five groups has for this day stem. */
const elementOf = ({ stem }: Reader, group: number) => (stemElement(stem) + group) % 5;

/**
 * Three passages make the body, and each of them gives one answer, in the same order. The practice
 * belongs to the blind spot, so the element has to follow from the same group, `heaviest`, that
 * chose the blind spot.
 */
export function personality(reader: Reader): Chapter {
  const { chart, stem, face, work, heaviest, force } = reader;
  // Both stems go in as Pairs, so each language gets its own wording: the reader's own stem, and
  // the one on top of the month pillar.
  const words = { stem: stemPair(stem), monthStem: stemPair(stemOf(chart.pillars.month)) };
  const grownUp = told(faces[face], words);
  const among = told(company[work], { pattern: patternPair(reader) });
  // `heaviest` is a number counted from the day stem's own element, and kinGroups turns it into
  // the key of the table, with "peers" where the index finds nothing. The same number gives the
  // element below: with a stem of element 3 and a heaviest group of 4, (3 + 4) % 5 is 2. This
  // passage doesn't go through told, so it must read complete as it stands in the table.
  const blindSpot = blindSpots[kinGroups[heaviest] ?? "peers"][force];
  return {
    summary: faces[face].summary,
    body: [
      grownUp,
      { heading: ["和人在一起", "With other people"] },
      among,
      { heading: ["容易看漏的一点", "What you may not see"] },
      blindSpot,
    ],
    practice: blindSpot.practice,
    element: elementOf(reader, heaviest),
    answers: [answerIn(grownUp), answerIn(among), answerIn(blindSpot)],
  };
}

/**
 * Readers in the age group "old" get the same chapter from other tables: skills, oldPurses and
 * invitations take the place of callings, purses and chances. They also get no passage on pace.
 * The answers leave the pace out for everybody, so all three exist at every age.
 */
export function career(reader: Reader): Chapter {
  const { work, level, purse, force, wish, wishGroup } = reader;
  const isOld = reader.ageGroup === "old";
  const calling = isOld ? skills[work] : callings[work];
  // The table for old readers has one passage for each purse, while the other one is divided again
  // by force. An entry of `purses` isn't a passage until force has picked one.
  const money = isOld ? oldPurses[purse] : purses[purse][force];
  // Both tables have the same keys, so the choice of table comes first and one lookup by wishGroup
  // serves them both. The wished element is named in both languages.
  const chance = told((isOld ? invitations : chances)[wishGroup], { wish: elementPair(wish) });
  return {
    summary: calling.summary,
    body: [
      calling,
      ...(isOld ? [] : [paces[level]]),
      { heading: ["钱怎么来，怎么走", "How money comes and goes"] },
      money,
      { heading: ["哪些机会该接", "Which chances to take"] },
      chance,
    ],
    practice: calling.practice,
    element: elementOf(reader, kindOf(work)),
    answers: [answerIn(calling), answerIn(money), answerIn(chance)],
  };
}

/** Whom one attracts; the old books can't tell it of everybody. */
function partnerText({ partner, level, ageGroup }: Reader): Passage | undefined {
  // Without a partner there's no passage at all, and marriage has to cope with undefined, both in
  // the body and in the first answer.
  if (!partner) return undefined;
  const { kind, star } = partner;
  // Age is tested before the star, so an old reader whose star is "none" still gets a passage from
  // companions, and level plays no part in it.
  if (ageGroup === "old") return companions[star];
  // With no star to go by, the passage depends on level instead: `none` holds a set of passages,
  // whereas the other stars lead straight to one.
  return star === "none" ? partners[kind].none[level] : partners[kind][star];
}

/**
 * The opening is the one part that may be absent. The body then begins with the first heading, and
 * the first answer is put together from the passage on the reader's own manner, so that there are
 * still three answers.
 */
export function marriage(reader: Reader): Chapter {
  const { branch, palace, wish } = reader;
  const opening = partnerText(reader);
  // The manner depends on palace itself, the relief only on the group that palace belongs to, so
  // several palaces can share a relief.
  const manner = told(manners[palace], { branch: branchName(branch) });
  const relief = reliefs[groupOf(palace)];
  // Kept in a variable because it may serve twice: as the second answer, and as the base of the
  // first one when the opening is absent.
  const inLove = answerIn(manner);
  // Both languages end this text so that the manner's first sentence can follow it: the Chinese
  // with a colon, the English with a full sentence. Keep such an ending when changing it, because
  // inOne joins the two.
  const unknown: Pair = [
    "老历法看伴侣，先要分男女，你的资料里没有分，所以这一问它答不上来。能说的是你自己：",
    "The old calendar reads a partner from a woman's chart or from a man's, and yours says neither. What it can tell is what you're like yourself.",
  ];
  // Where the opening is absent, the first answer begins with `unknown` and the manner's first
  // sentence, and keeps the manner's `rest`. The second answer then says that same sentence again,
  // without the words before it.
  return {
    summary: manners[palace].summary,
    body: [
      ...(opening ? [opening] : []),
      { heading: ["你在感情里的样子", "What you're like in love"] },
      manner,
      { heading: ["怎样处得更顺", "What makes it easier"] },
      relief,
    ],
    practice: manners[palace].practice,
    element: wish,
    answers: [
      opening ? answerIn(opening) : { ...inLove, first: inOne(unknown, inLove.first) },
      inLove,
      answerIn(relief),
    ],
  };
}

/**
 * Brings the six values of threshold down to the three keys of `homes`. The values must stay
 * exactly those keys, since family uses them for its lookup; "neither" is the one that needs a
 * second key after it.
 */
const ties = {
  clash: "rough",
  friction: "rough",
  combination: "easy",
  harmony: "easy",
  none: "neither",
  same: "neither",
} as const;

/** Born on a day whose nobles are the Rat and the Monkey: both are at home in water. */
function sharedByNobles({ chart, nobles, wish }: Reader): Pair {
  // The number of Water among the five elements, used both to compare with `wish` and as an index
  // into chart.counts.
  const water = 4;
  // All three conditions must hold, whatever the order of the nobles. Otherwise the text gets a
  // neutral ending, which is empty in English because that sentence needs nothing more there.
  if (wish !== water || !nobles.includes(0) || !nobles.includes(8)) return ["，肯听你把话说完的就是", ""];
  // A count of zero means that the chart has no Water, so the text says it's missing. With a count
  // of 1 or more it can only say that Water is wanted most.
  return chart.counts[water]
    ? [
        "，这两个生肖都带水，水正是你的盘最想要的",
        ": what both signs carry is Water, which your chart wants most",
      ]
    : [
        "，这两个生肖都带水，水正是你缺的那一样",
        ": what both signs carry is Water, the one thing your chart is missing",
      ];
}

/**
 * Two wishes are at work here. The passage on helpers follows the first, `wish`, while practice
 * and element follow the second. The helper passage gives no answer: the three answers come from
 * the nearest person, the home, and the home's `together`.
 */
export function family(reader: Reader): Chapter {
  const { chart, elder, face, threshold, nobles, wish, wishes } = reader;
  const elderMeans: Pair =
    elder === "劫财" ? ["有人和你分", "takes a share"] : ["有人和你并肩", "stands beside you"];
  // The passage is chosen by the group of `elder`, which is coarser than elder itself. That's why
  // its name and elderMeans are put in separately: they tell apart what the shared passage can't.
  const nearest = told(closest[groupOf(elder)], {
    yearStem: stemPair(stemOf(chart.pillars.year)),
    elder: inBoth((lang) => tenGodWord(elder, lang)),
    elderMeans,
  });
  const tie = ties[threshold];
  // Only "neither" is divided further, by the group of `face`. A threshold of "clash" gives
  // "rough" and so homes.rough directly, while "same" gives homes.neither and then the entry for
  // the group.
  const home = tie === "neither" ? homes.neither[groupOf(face)] : homes[tie];
  const animals = nobles.map((branch) => chineseZodiac[branch]);
  // Each language joins the animals in its own way: nobles 0 and 8 make “the Rat and the Monkey”
  // in English, while in Chinese every name gets 属 before it and one 的 closes the list. `shared`
  // continues that sentence, so it brings its own punctuation.
  const helper = told(helpers[elementKey(wish)], {
    nobles: [
      `${animals.map((animal) => `属${animal?.cn}`).join("和")}的`,
      animals.map((animal) => `the ${animal?.en}`).join(" and "),
    ],
    shared: sharedByNobles(reader),
  });
  // Skips the first wish and takes the second. If the list has only one, `wish` steps in, so
  // practice and element always have something to go by: [4, 1] gives 1, and [4] gives `wish`.
  const [, second = wish] = wishes;
  return {
    summary: home.summary,
    body: [
      nearest,
      { heading: ["家对你的影响", "What home still does to you"] },
      home,
      home.together,
      { heading: ["谁会帮你", "Who helps you"] },
      helper,
    ],
    practice: helpers[elementKey(second)].practice,
    element: second,
    answers: [answerIn(nearest), answerIn(home), answerIn(home.together)],
  };
}

/**
 * The text on the next step is about the element the chart has least of, `least`, but practice and
 * element follow `wish`. The two may differ, so don't take the practice from the passage shown.
 */
export function learning(reader: Reader): Chapter {
  const { chart, study, gift, least, wish, ageGroup } = reader;
  const learner = learners[study];
  const field = groupOf(gift);
  // Only an old reader whose gift falls in the "officer" group gets lateExams; the other fields
  // use the same passages at every age. `skill` tells 正财 from whatever else shares its passage.
  const subject = told(ageGroup === "old" && field === "officer" ? lateExams : subjects[field], {
    gift: inBoth((lang) => tenGodWord(gift, lang)),
    skill:
      gift === "正财"
        ? ["过日子的本事", "everyday skills"]
        : ["看机会、看人的本事", "a good eye for chances"],
  });
  // `least` can still have a count above zero, so the wording has to fit: at 0 the element is
  // called missing (缺), at 1 or more it's only the lightest (最轻的是).
  const next = told(nextSteps[elementKey(least)], { lack: chart.counts[least] ? "最轻的是" : "缺" });
  return {
    summary: learner.summary,
    body: [
      learner,
      { heading: ["值得学深的", "What to go deep in"] },
      subject,
      { heading: ["怎样再进一步", "How to get further"] },
      next,
    ],
    practice: nextSteps[elementKey(wish)].practice,
    element: wish,
    answers: [answerIn(learner), answerIn(subject), answerIn(next)],
  };
}

/**
 * Climate decides the passage on the body, level the one on moods, and `wish` the daily habits.
 * The practice comes with those habits, which is why the element is `wish` here.
 */
export function health(reader: Reader): Chapter {
  const { chart, climate, heaviest, level, wish, ageGroup } = reader;
  // A climate other than "neither" is itself a key of `bodies`. Without one, the heaviest group
  // chooses, by the same lookup and with the same "peers" to fall back on as in personality.
  const body = climate === "neither" ? bodies.neither[kinGroups[heaviest] ?? "peers"] : bodies[climate];
  // `none` says how much the chart has of the element that its climate calls for: a count of 0
  // gives “no”, and anything above gives “little”. The `?? 0` only keeps the index a number when
  // the chart has no such element.
  const constitution = told(body, {
    month: birthMonth(reader),
    none: chart.counts[chart.favor.climate ?? 0] ? ["少", "little"] : ["没有", "no"],
  });
  const element = elementKey(wish);
  // Old readers who wish for water get a passage of their own. Everybody else, and old readers
  // with another wish, get the one for the element. Text, practice and answer all come from `day`,
  // so they change together.
  const day = ageGroup === "old" && element === "water" ? lateWater : days[element];
  return {
    summary: body.summary,
    body: [
      constitution,
      { heading: ["情绪和身体", "Mood and body"] },
      moods[level],
      { heading: ["每天留意三件小事", "Three small things a day"] },
      day,
    ],
    practice: day.practice,
    element: wish,
    answers: [answerIn(constitution), answerIn(moods[level]), answerIn(day)],
  };
}
