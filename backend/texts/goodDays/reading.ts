import { calendarHours } from "#/backend/chart/calendar";
import type { NatalChart } from "#/backend/chart/natal";
import { branchElement, branchOf, stemElement, stemOf } from "#/backend/chart/pairs";
import { isClash, isCombination, isHarmony } from "#/backend/chart/relations";
import { addDays } from "#/backend/days";
import { dateTexts } from "#/backend/texts/almanac";
import { godsEn, inWords } from "#/backend/texts/almanacWords";
import { inLang, listed, type Pair } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { plainLetters, type Question } from "#/backend/texts/question/understand";
import { elementWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { limits } from "#/contract/limits";
import { HourBranches } from "#/lore/hours";
import { type DayEvent, dayEvents, eventMeant } from "./events";
import { type GoodDay, goodDays } from "./search";

/** What the twelve officers bring to a plan. */
const officerLines: Record<string, Pair> = {
  建: ["这天逢“建”日，起头的力气最足。", "It is a Founding day, when beginnings have the most push."],
  除: ["这天逢“除”日，旧的容易放下。", "It is a Clearing day, when old things let go easily."],
  满: ["这天逢“满”日，讲的是圆满、不缺人。", "It is a Full day, when nothing and nobody is missing."],
  平: ["这天逢“平”日，不起波澜，适合按部就班。", "It is a Level day, calm, and good for going step by step."],
  定: [
    "这天逢“定”日，说定的事不容易反悔。",
    "It is a Settled day: what is agreed on it tends to stay agreed.",
  ],
  执: ["这天逢“执”日，答应了就做得到。", "It is a Holding day, good for keeping one's word."],
  破: [
    "这天逢“破”日，适合了结，不适合开头。",
    "It is a Breaking day, good for ending things, not for starting them.",
  ],
  危: [
    "这天逢“危”日，古人提醒慢一点、稳一点。",
    "It is a High day: the old advice is to go slowly and surely.",
  ],
  成: [
    "这天逢“成”日，十二日里最利于把事办成。",
    "It is an Accomplishing day, the best of the twelve for getting things done.",
  ],
  收: ["这天逢“收”日，收得拢，也收得住。", "It is a Gathering day, when things come together and stay."],
  开: ["这天逢“开”日，门路是敞着的。", "It is an Opening day, when doors stand wide."],
  闭: ["这天逢“闭”日，宜收束，宜安静。", "It is a Closing day, for endings and for quiet."],
};

const elementLines: readonly Pair[] = [
  ["日柱带{element}，正是你盘里需要的那一味。", "The day carries {element}, just what your chart asks for."],
  ["当天{element}气在场，对你是帮手。", "{element} is present on that day, and it is on your side."],
  ["这天的{element}，替你补上平日少的那一点。", "The {element} of this day fills in what you usually lack."],
];
const tieLines: readonly Pair[] = [
  [
    "日支与你的日支相合，人与人之间也容易说到一处。",
    "Its branch joins hands with that of your birthday, so people agree more easily.",
  ],
  [
    "它跟你出生那天合得来，心里会更踏实。",
    "It gets along with the day you were born on, and you will feel steadier.",
  ],
  ["这天的地支与你相合，少些磕碰。", "Its branch suits yours, so there is less friction."],
];
const godLines: readonly Pair[] = [
  ["当天有{gods}照看。", "{gods} watch over the day."],
  ["黄历上记着{gods}，是吉神当值。", "The almanac notes {gods} for it, which are good company."],
  ["另有{gods}同在，可以放心一些。", "{gods} are there as well, which is reassuring."],
];

const openings: readonly Pair[] = [
  [
    "你问的是{phrase}。黄历里把这类事叫作“{doings}”，",
    "You asked about {phrase}. The almanac calls this “{doings}.” ",
  ],
  ["为了{phrase}，我翻的是黄历里的“{doings}”，", "For {phrase}, I looked in the almanac under “{doings}.” "],
];
/** Where people and almanac use the same word. */
const sameWord: Pair = ["{phrase}在黄历里自有一项，", "The almanac has its own entry for that, “{doings}.” "];
const generalOpening: Pair = [
  "你写的是{phrase}。黄历里没有专门对应它的一项，所以我按“诸事皆宜”来挑，并写明每天适合做什么，你可以对一对。",
  "You wrote {phrase}. The almanac has no entry of its own for that, so I looked for days that are good in general and say what each of them favors. See which one fits.",
];
const emptyOpening: Pair = [
  "你还没说是什么事，我先挑了接下来总体最好的几天，并写明每天适合做什么。",
  "You have not said what it is for, so here are the best days ahead in general, with what each of them favors.",
];

const days: Record<"own" | "all", Pair> = {
  own: [
    "下面的日子都避开了与你相冲的，最好的排在前面。",
    "All days that clash with your chart are left out, and the best comes first.",
  ],
  all: [
    "最好的排在前面。填好出生日期后，还能替你避开相冲的日子。",
    "The best comes first. Once you enter your birth date, days that clash with you can be left out too.",
  ],
};
const none: Pair = [
  "接下来六十天里没有合适的日子。不必勉强，过些天再来看，或者挑一个你和重要的人都有空的日子。",
  "No day of the next sixty fits. Don't force it: look again in a while, or choose a day when you and the people who matter are free.",
];

/** Two good hours of the waking day, none of which faces the person. */
function hoursOf({ calendar }: GoodDay, chart: NatalChart | undefined) {
  return calendarHours(calendar)
    .filter(({ branch, luck }) => branch >= 4 && branch <= 9 && luck === "auspicious")
    .filter(({ branch }) => !chart || !isClash(branch, branchOf(chart.day)))
    .slice(0, 2)
    .map(({ branch }) => HourBranches[branch]?.range ?? "");
}

function reasons(pen: Pen, { calendar }: GoodDay, chart: NatalChart | undefined, place: string) {
  const { lang } = pen;
  const pair = calendar.pairs.day;
  const told = [inLang(officerLines[calendar.officer] as Pair, lang)];
  if (chart) {
    const held = [stemElement(stemOf(pair)), branchElement(branchOf(pair))];
    const helpful = chart.favor.good.find((element) => held.includes(element));
    if (helpful !== undefined)
      told.push(pen.say(elementLines, place, { element: elementWord(helpful, lang) }));
    const [own, other] = [branchOf(chart.day), branchOf(pair)];
    if (isCombination(own, other) || isHarmony(own, other)) told.push(pen.say(tieLines, place));
  }
  const gods = calendar.gods.slice(0, 2).map((god) => (lang === "en" ? (godsEn[god] ?? god) : god));
  if (gods.length > 1) told.push(pen.say(godLines, place, { gods: listed(gods, lang) }));
  return told.join(lang === "en" ? " " : "");
}

function dayEntry(pen: Pen, day: GoodDay, number: number, isGeneral: boolean, chart?: NatalChart) {
  const { lang } = pen;
  const isEnglish = lang === "en";
  const { solar, weekday, lunar } = dateTexts(day.date, lang);
  const hours = hoursOf(day, chart).join(isEnglish ? ", " : "、");
  const doings = listed(inWords(day.matched.slice(0, 4), lang), lang);
  const title = isEnglish
    ? `${weekday}, ${solar} (lunar ${lunar.toLowerCase()})`
    : `${solar} ${weekday}（农历${lunar}）`;
  return [
    `**${number}. ${title}**`,
    reasons(pen, day, chart, `day ${number}`),
    isGeneral && (isEnglish ? `Good for: ${doings}.` : `宜：${doings}。`),
    hours && (isEnglish ? `Good hours: ${hours}.` : `好时辰：${hours}。`),
  ]
    .filter(Boolean)
    .join("\n\n");
}

function opening(pen: Pen, { mood, phrase }: Question, event: DayEvent | undefined) {
  if (!event) return pen.say([mood === "empty" ? emptyOpening : generalOpening], "opening", { phrase });
  const words = inWords(event.doings, pen.lang);
  const asked = phrase.toLowerCase();
  const isSame = words.some((word) => asked.includes(word.toLowerCase().replace(/s$/, "")));
  return pen.say(isSame ? [sameWord] : openings, "opening", { phrase, doings: listed(words, pen.lang) });
}

type About = { today: Day; chart?: NatalChart; seed: string };

/** The best three days of the next sixty for what somebody plans, in Markdown. */
export function readDays(text: string, question: Question, { today, chart, seed }: About, lang: Lang) {
  const pen = new Pen(`${seed} ${today} ${text}`, lang);
  const event = eventMeant(plainLetters(text));
  const found = goodDays(addDays(today, 1), addDays(today, limits.goodDaysAhead), event?.doings, chart).slice(
    0,
    3,
  );
  const what = inLang(event?.label ?? ["接下来的好日子", "Good days ahead"], lang);
  const isEnglish = lang === "en";
  const parts = [
    `### ${event && isEnglish ? `${what}: the best days ahead` : event ? `${what}，选这几天` : what}`,
    opening(pen, question, event) + (event && found.length ? inLang(days[chart ? "own" : "all"], lang) : ""),
    ...(found.length
      ? found.map((day, i) => dayEntry(pen, day, i + 1, !event, chart))
      : [inLang(none, lang)]),
    event && `> ${inLang(event.advice, lang)}`,
  ];
  if (!event) {
    const known = listed(
      dayEvents.slice(1, 9).map(({ label }) => inLang(label, lang)),
      lang,
    );
    parts.push(
      isEnglish
        ? `> Name the occasion and the search gets finer, for example: ${known.toLowerCase()}.`
        : `> 说得再具体一点，就能挑得更准，比如：${known}。`,
    );
  }
  return parts.filter(Boolean).join("\n\n");
}
