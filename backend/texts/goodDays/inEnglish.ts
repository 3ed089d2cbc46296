/*
 * Turns a finished choice of day into one English answer. sentences switches on the kind of the
 * choice and calls the function for that case, and each returns a list of sentences instead of one
 * string. Entries may be empty, 0, false or undefined where there's nothing to say; saidInEnglish
 * filters those out and joins the rest with single spaces. So a new sentence needs its own full
 * stop but no space around it. The double asterisks mark the part that answers the question. It
 * reads the second half of each Pair, and keeps no state between calls.
 */
import type { Doing } from "#/backend/chart/doings";
import { addDays, partsOf, weekdayOf } from "#/backend/days";
import { listed as joinedBy } from "#/backend/texts/choose";
import { inWords } from "#/backend/texts/day/almanacWords";
import { capital, monthNames, ordinalWord, weekdayWord, withArticle } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import type { Choice, DayFacts } from "./choosing";
import { isSameMonth, nounOf } from "./holidays";
import { anything, burial, type Needs, type Occasion } from "./occasions";
import {
  type Chosen,
  facing,
  hourOf,
  inOrder,
  isClosed,
  isWithinWeek,
  type Judged,
  leftOut,
  officerOf,
  type Told,
  timeOf,
} from "./told";

/**
 * Each entry has its article and follows "and calls it", so it must stay a phrase that can end a
 * sentence. Officers without an entry are passed over by reason.
 */
const officerWords: Record<string, string> = {
  建: "a Founding day, good for first steps",
  除: "a Clearing day, when old things go easily",
  满: "a Full day, when nothing is missing",
  平: "a Level day, calm and even",
  定: "a Settled day, when what's agreed tends to stay agreed",
  执: "a Holding day, when promises are kept",
  成: "an Accomplishing day, when things get done",
  收: "a Gathering day, when things come together",
  开: "an Opening day, when doors stand open",
};

/**
 * The position of a word is its number, so zero has to stay in front: 5 gives "five in the
 * morning", and 15 reads position 3, "three in the afternoon".
 */
const hours = "zero one two three four five six seven eight nine ten eleven twelve".split(" ");
const hourWord = (hour: number) =>
  hour > 12 ? `${hours[hour - 12]} in the afternoon` : `${hours[hour]} in the morning`;

const weekday = (date: Day) => weekdayWord(date, "en");
/**
 * partsOf counts months from 1 and the list of names from 0, hence the subtraction: 12 reads
 * position 11.
 */
const monthOf = (date: Day) => monthNames[partsOf(date)[1] - 1] ?? "";
const dateWord = (date: Day) => `${monthOf(date)} ${partsOf(date)[2]}`;
const fullDay = (date: Day) => `${weekday(date)}, ${dateWord(date)}`;

/**
 * Gives only the number, as in 26th; the callers put "the" before it.
 */
const ordinal = (date: Day) => ordinalWord(partsOf(date)[2]);
/** Tuesday the 26th after a day of the same month. */
const beside = (date: Day, before: Day) =>
  isSameMonth(date, before) ? `${weekday(date)} the ${ordinal(date)}` : fullDay(date);
/**
 * Each day is compared with the one before it, and the first with the chosen day. After December
 * 26, December 30 becomes "Wednesday the 30th", while January 2 after that is written in full,
 * because the month has changed.
 */
const besides = (days: readonly DayFacts[], first: Day) =>
  inOrder(days).map(({ date }, i, all) => beside(date, all[i - 1]?.date ?? first));

/**
 * Lower case, because the word lands in the middle of a sentence. A missing doing gives an empty
 * string instead of failing.
 */
const word = (doing: Doing | undefined) => (doing ? (inWords([doing], "en")[0] ?? "").toLowerCase() : "");
/**
 * Begins with the verb, so that callers can start with "The almanac" or "the almanac" as their
 * sentence needs.
 */
const listed = ({ matched }: DayFacts) => `lists it for ${word(matched[0])}`;

function reason(chosen: Chosen, { occasion }: Told) {
  const { day } = chosen;
  // Has to come first: everything below names matched[0], which an occasion without doings can't
  // have.
  if (!occasion.doings.length) return "The almanac has no entry for this, but it's a good day all around.";
  // A day that was left out explains the choice by contrast, and this goes before guests and
  // officer.
  const out = leftOut(chosen);
  if (out)
    return `The almanac ${listed(day)}, and it's against ${word(out.against[0])} on ${weekday(out.date)}.`;
  if (occasion.needs === "guests")
    return `It's ${withArticle(occasion.name[1])} in the almanac, and your guests can come.`;
  // Skipped where somebody else sets the day; the sentence then ends after what the almanac lists.
  const officer = occasion.set ? undefined : officerOf(day);
  const words = officer && officerWords[officer];
  return `The almanac ${listed(day)}${words ? ` and calls it ${words}` : ""}.`;
}

function others({ day, others, missed }: Chosen, { occasion: { needs, office } }: Told) {
  const days = besides(others, day.date);
  const names = joinedBy(days, "en");
  // For an office or a workday the missed day isn't offered, because nobody's day off would open
  // the place. The answer says which days were kept to instead.
  if (missed && (needs === "office" || needs === "workday")) {
    const kept = office ? `I've kept to days when ${office[1]} is open.` : "I've kept to weekdays.";
    return [kept, days.length && `${names} ${days.length > 1 ? "are" : "is"} good as well.`];
  }
  // With no other days this is 0 and not a sentence; saidInEnglish drops it.
  const also = days.length && `${names} ${days.length > 1 ? "work" : "works"}, too.`;
  if (!missed) return [also];
  // Within the chosen day's month "the 26th" is enough; otherwise the month is named.
  const date = isSameMonth(missed.date, day.date) ? `the ${ordinal(missed.date)}` : dateWord(missed.date);
  return [
    also,
    `The very best is ${date}, a ${weekday(missed.date)}, if ${needs === "guests" ? "people" : "you"} can take time off.`,
  ];
}

/**
 * Guests who can't be told in time make a tip about preparing pointless, so it's empty then.
 * replace fills in the first {month} only.
 */
const tip = ({ date, isReady }: DayFacts, { tip: [, text], isInvited }: Occasion) =>
  isInvited && !isReady ? "" : text.replace("{month}", monthOf(date));

function best(chosen: Chosen, told: Told) {
  const { day } = chosen;
  const { occasion, asker } = told;
  const { set } = occasion;
  const hour = hourOf(day, occasion);
  // A set occasion says "after", as a limit for choosing among offered times; otherwise "from"
  // tells when to begin.
  const start = hour === undefined ? "" : `, ${set ? "after" : "from"} ${hourWord(hour)}`;
  const date = day.date === asker.today ? `today, ${dateWord(day.date)}` : fullDay(day.date);
  return [
    `**${set ? `If you can choose, ${date}` : capital(date)}${start}.**`,
    reason(chosen, told),
    ...(set ? [set[1]] : others(chosen, told)),
    tip(day, occasion),
  ];
}

/**
 * office and workday have no entry here, and secondBest uses its words about being closed for
 * them.
 */
const missedFor: Partial<Record<Needs, string>> = {
  guests: "when guests would have to take time off",
  leisure: "when most people are at work",
};

/** Nothing in that time is listed, and perhaps all of it is advised against. */
function secondBest({ kind, day, missed, few }: Chosen, told: Told) {
  const { occasion, when } = told;
  const { needs, office, name, doings } = occasion;
  const [, time] = timeOf(told);
  const isToday = day.date === told.asker.today;
  const own = isToday ? "today" : isWithinWeek(told) ? weekday(day.date) : fullDay(day.date);
  const end = tip(day, occasion);
  if (kind === "against") {
    // If a single weekday was asked for, it's named, as in "no Saturday", because other weekdays
    // weren't looked at for the answer.
    const [one] = when?.weekdays?.length === 1 ? [weekday(day.date)] : ["day"];
    const none = !when?.days ? `no ${one} ${time}` : few.length === 2 ? "neither day" : "none of these days";
    return [`By the old rules, ${none} is quite right.`, `**If that doesn't bother you, take ${own}.**`, end];
  }
  const those = when?.days ? "among these" : time;
  // A date such as "Saturday, December 26" needs a second comma before "will do", while "today" or
  // a bare weekday doesn't. Looking for a comma in own tells them apart.
  if (!doings.length)
    return [
      `No day stands out ${those}, and none is bad.`,
      `**${capital(own)}${own.includes(",") ? "," : ""} will do.**`,
      end,
    ];
  const calm = `**It has nothing against ${own}, so go ahead.**`;
  // Must stand before the next line, which would otherwise answer with what the almanac lacks.
  if (!missed && few.length) return [`**Take ${own}.**`, "The almanac has nothing against it.", end];
  if (!missed) return [`The almanac has no ${name[1]} ${those}.`, calm, end];
  // Of the days that were named, the answer comes first.
  if (when?.days) {
    const [out] = missed.holiday ? [`it's ${nounOf(missed.holiday[1])}`] : [];
    // The missed day is explained only if it's a holiday and the occasion needs somebody at work;
    // otherwise that sentence is empty and gets filtered out.
    const shut = out && (needs === "office" || needs === "workday");
    const but = beside(missed.date, day.date);
    return [
      `**Take ${own}.**`,
      "The almanac has nothing against it.",
      shut ? `${but} is out: ${out}, and ${office ? `${office[1]} is` : "most offices are"} closed.` : "",
      end,
    ];
  }
  const closed = office ? `when ${office[1]} is closed` : "when people are off";
  // A clash is named before any trouble with free time, even if both are true of the missed day.
  const why = missed.clash
    ? `which clashes with ${clashWords(missed)}`
    : ((needs && missedFor[needs]) ?? closed);
  return [`The almanac's best ${name[1]} ${those} is ${beside(missed.date, day.date)}, ${why}.`, calm, end];
}

function judged({ day, other }: Judged, told: Told) {
  const { occasion, asker } = told;
  const { needs, office, set, doings } = occasion;
  const { date, isUsable, isListed, against, holiday } = day;
  const [year] = partsOf(date);
  // The year appears only when it isn't the current one, with commas on both sides: "January 5,
  // 2027, is a Tuesday".
  const inYear = year === partsOf(asker.today)[0] ? "" : `, ${year},`;
  const which = date === asker.today ? "Today" : `${dateWord(date)}${inYear}`;
  const own = `${which} is a ${weekday(date)}`;
  // Has no full stop, because it's continued below with either "and" or "so".
  const off = holiday && `It's ${nounOf(holiday[1])}`;
  const another = other && beside(other.date, date);
  const better = another && `The nearest good day is ${another}.`;
  // Stands before every other verdict, so a holiday gets this answer even when the almanac lists
  // the day.
  if (occasion.onHoliday && holiday) return [occasion.onHoliday[1]];
  // A date somebody else has set is accepted even if the almanac advises against it, because this
  // returns before against is looked at. Only a closed day goes on to the next case.
  if (set && !isClosed(day, occasion))
    return [`**${set[1]}**`, isListed && `The almanac ${listed(day)}, too.`, tip(day, occasion)];
  if (isClosed(day, occasion))
    return [
      "**Not that day.**",
      `${off || own}, and ${office ? `${office[1]} is` : "most offices are"} closed.`,
      better,
    ];
  // Comes after the closed day and before any yes, so the answers below can rely on against being
  // empty.
  if (against.length)
    return [
      "**Another day would be better.**",
      `${own}, and the almanac is against ${word(against[0])}.`,
      better,
      "If it's all arranged and that doesn't bother you, keep it.",
    ];
  // leisure has no entry in askFirst, so an occasion without needs gets no question.
  const first = !isUsable && askFirst[needs ?? "leisure"];
  // After a holiday the question goes on in small letters, "It's …, so ask your guests"; alone it
  // needs a capital.
  const ask = first && (off ? `${off}, so ${first}` : capital(first));
  // A list in both cases, since a clash takes several sentences and instead returns one.
  const end = day.clash ? clash(day, another) : [instead(day, another, occasion)];
  if (occasion === anything && !told.isYesNo)
    return [`**${own}, and ${dayItself(day)}.**`, ...(day.clash ? end : [])];
  // Without doings there's no listed day to suggest, so instead is passed over for the plain tip.
  if (!doings.length) {
    return [
      "**Yes.**",
      `${own}, and the almanac has nothing against it.`,
      ask,
      ...(day.clash ? end : [tip(day, occasion)]),
    ];
  }
  const says = isListed
    ? `the almanac ${listed(day)}`
    : "the almanac neither lists it nor advises against it";
  return ["**Yes.**", `${own}, and ${says}.`, ask, ...end];
}

/**
 * These begin in small letters because they can follow "so", and they bring their own full stop.
 */
const askFirst: Partial<Record<Needs, string>> = {
  guests: "ask your guests whether they can come.",
  workday: "check that somebody will be there.",
};

/** Whatever it is for. */
function dayItself({ calendar: { good, bad } }: DayFacts) {
  const names = (doings: readonly Doing[]) => joinedBy(doings.map(word), "en");
  // What the day isn't good for needs "or". replace changes one " and ", which is enough because
  // at most two doings are joined.
  return `the almanac lists it for ${names(good.slice(0, 3))}, but not for ${joinedBy(bad.slice(0, 2).map(word), "en").replace(" and ", " or ")}`;
}

/**
 * An occasion with patience gets its tip even when another good day is known.
 */
function instead(day: DayFacts, another: string | undefined, occasion: Occasion) {
  if (!another || occasion.patience) return tip(day, occasion);
  return day.isListed
    ? `If you ever need another day, ${another} is good, too.`
    : `If you'd like one that's listed, take ${another}.`;
}

function clashWords(day: DayFacts) {
  const animal = facing(day).en;
  return day.clash === "animal"
    ? `the ${animal}, and you were born in ${withArticle(animal)} year`
    : "the day you were born on";
}

/**
 * another is finished text here, already worded in relation to the day; if it's missing, the last
 * sentence drops out.
 */
function clash(day: DayFacts, another: string | undefined) {
  return [
    `There's one catch: by tradition the day clashes with ${clashWords(day)}.`,
    "If that doesn't bother you, keep it.",
    another && `If it does, ${another} is good, too.`,
  ];
}

function farewell({ day, others: [next] }: Chosen, { asker }: Told) {
  // The last day of this week: a weekdayOf of 4 adds (7 - 4) % 7 = 3 days, while 0 and 7 add none.
  // Up to that day the date gets "this" before it.
  const ends = addDays(asker.today, (7 - weekdayOf(asker.today)) % 7);
  const when = `${day.date <= ends ? "this " : ""}${fullDay(day.date)}`;
  return [
    `**The nearest day is ${when},** which the almanac lists for burials.`,
    next && `If that's too soon, it's ${fullDay(next.date)}.`,
    burial.tip[1],
    `By old custom, relatives born in ${withArticle(facing(day).en)} year stand a little apart at the moment of burial on the ${ordinal(day.date)}.`,
  ];
}

function sentences(choice: Choice, told: Told) {
  const { occasion, when, asker } = told;
  switch (choice.kind) {
    case "far": {
      // Counts calendar years, not days: from 2026 to 2028 is 2 and means asking next year, to
      // 2030 is 4 and means asking a year before.
      const years = Number(when?.from.slice(0, 4)) - partsOf(asker.today)[0];
      const isBooked = occasion.needs === "guests" || occasion.doings.includes("开市");
      return [
        `**That's more than a year away,** and ${isBooked ? "no venue takes bookings yet" : "plans will change"}.`,
        years > 2 ? "Ask me again a year before." : "Ask me again next year.",
      ];
    }
    case "over":
      return ["That time is over."];
    case "short":
      return [
        "**That's too soon for a wedding:** guests need about four weeks.",
        "Name a later month, and I'll find the day.",
      ];
    case "judged":
      return judged(choice, told);
    case "listed":
      // Compared by identity, so other occasions that look for 安葬, such as a headstone, are
      // answered by best.
      return occasion === burial ? farewell(choice, told) : best(choice, told);
    default:
      return secondBest(choice, told);
  }
}

/**
 * The one place where empty entries are removed, so sentences mustn't be joined anywhere else.
 */
export const saidInEnglish = (choice: Choice, told: Told) =>
  capital(sentences(choice, told).filter(Boolean).join(" "));
