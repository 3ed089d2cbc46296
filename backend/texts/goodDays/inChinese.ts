/*
 * Turns a finished choice of day into one Chinese answer. saidInChinese hands the choice to
 * answerTo, which switches on its kind and calls the function for that case. The pieces are joined
 * without separators, so one that has nothing to say must be an empty string and not undefined.
 * The double asterisks mark the part that answers the question. spaced runs last over the whole
 * text, so the templates needn't agree on spaces around digits. No state is kept between calls:
 * everything comes from choice and told.
 */
import { addDays, partsOf, weekdayOf } from "#/backend/days";
import { monthWord, weekdayWord } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import { numeral } from "#/lore/numerals";
import type { Choice, DayFacts } from "./choosing";
import { isSameMonth } from "./holidays";
import { anything, burial, type Needs, type Occasion } from "./occasions";
import {
  type Chosen,
  facing,
  hourOf,
  inOrder,
  isClosed,
  isNear,
  isWithinWeek,
  type Judged,
  leftOut,
  officerOf,
  type Told,
  timeOf,
} from "./told";

/**
 * An officer without an entry here, such as 破, gives undefined, and reason then drops the whole
 * clause about it.
 */
const officerWords: Record<string, string> = {
  建: "适合起头",
  除: "旧的去得干净",
  满: "取个圆满",
  平: "不起波澜",
  定: "说定的事不容易变",
  执: "答应的事拿得稳",
  成: "事情容易办成",
  收: "收得拢",
  开: "门是敞开的",
};

function hourWord(hour: number) {
  // 15 becomes 3, while 12 stays 12 and already counts as 下午; 8 is still 早上, and 9 is 上午.
  const half = hour > 12 ? hour - 12 : hour;
  const part = hour < 9 ? "早上" : hour < 12 ? "上午" : "下午";
  return `${part}${numeral(half) || "零"}点`;
}

/** 星期天 alone, 星期日 beside a date. */
const weekday = (date: Day) => weekdayWord(date, "zh");
const weekdayAlone = (date: Day) => weekday(date).replace("日", "天");
const dateWord = (date: Day) => `${partsOf(date)[1]} 月 ${partsOf(date)[2]} 日`;

/** 26 日星期二 after a day of the same month. */
const beside = (date: Day, before: Day) =>
  `${isSameMonth(date, before) ? `${partsOf(date)[2]} 日` : dateWord(date)}${weekday(date)}`;
/**
 * Each day is compared with the one before it, and the first with the chosen day, so a month is
 * named again only when it changes. After December 26, the days December 30 and January 2 become
 * 30 日星期三 and 1 月 2 日星期六.
 */
const besides = (days: readonly DayFacts[], first: Day) =>
  inOrder(days).map(({ date }, i, all) => beside(date, all[i - 1]?.date ?? first));

/**
 * Needs at least one matched doing: with an empty list the template would print the word
 * undefined.
 */
const listed = ({ matched }: DayFacts) => `黄历写着宜${matched[0]}`;

function fullDay({ date }: DayFacts, { asker }: Pick<Told, "asker">) {
  if (date === asker.today) return `今天，${dateWord(date)}`;
  // A near day leads with its weekday, which then stands alone and takes 星期天; a later one leads
  // with the date and keeps 星期日.
  return isNear(date, asker)
    ? `${weekdayAlone(date)}，${dateWord(date)}`
    : `${dateWord(date)}，${weekday(date)}`;
}

function reason(chosen: Chosen, { occasion }: Told) {
  const { day } = chosen;
  // Has to come first, because the lines below read matched[0], and an occasion without doings has
  // nothing to match.
  if (!occasion.doings.length) return "黄历里没有专门写这件事的一项，这天整体最顺。";
  const out = leftOut(chosen);
  if (out) return `${listed(day)}，${weekdayAlone(out.date)}写着不宜${out.against[0]}。`;
  if (occasion.needs === "guests") return `${listed(day)}，客人也来得了。`;
  // Where somebody else sets the day, the officer is left out and the reason ends with what the
  // almanac lists.
  const officer = occasion.set ? undefined : officerOf(day);
  const words = officer && officerWords[officer];
  return `${listed(day)}${words ? `，那天是“${officer}”日，${words}` : ""}。`;
}

function others({ day, others, missed }: Chosen, { occasion: { needs, office } }: Told) {
  const days = besides(others, day.date);
  const also = days.length ? `${days.join("、")}也行。` : "";
  if (!missed) return also;
  if (needs === "office" || needs === "workday") {
    // The wording knows one other day or two, so others mustn't hold more than that.
    const rest = days.length ? `，另外${days.length > 1 ? "两" : "一"}天是 ${days.join("、")}` : "";
    return `我只挑了${office ? `${office[0]}上班的日子` : "工作日"}${rest}。`;
  }
  const date = isSameMonth(missed.date, day.date) ? `${partsOf(missed.date)[2]} 日` : dateWord(missed.date);
  // Reached with needs of guests, leisure or none; office and workday have returned above, since
  // taking time off doesn't open an office.
  const leave = needs === "guests" ? "看你们的客人能不能请假" : "请得了假就选它";
  return `${also}黄历上最好的是 ${date}，可惜是${weekday(missed.date)}，${leave}。`;
}

function best(chosen: Chosen, told: Told) {
  const { day } = chosen;
  const { occasion } = told;
  const { set } = occasion;
  const hour = hourOf(day, occasion);
  // 动手 is dropped for a set occasion, because somebody else decides when it begins.
  const start = hour === undefined ? "" : `，${hourWord(hour)}以后${set ? "" : "动手"}`;
  const first = `**${set ? "能挑的话，选" : ""}${fullDay(day, told)}${start}。**`;
  return `${first}${reason(chosen, told)}${set ? set[0] : others(chosen, told)}${tip(day, occasion)}`;
}

/**
 * Guests who can't be told in time make a tip about preparing pointless, so it's empty then. Only
 * the first {month} is filled in, so a tip can use it once.
 */
const tip = ({ date, isReady }: DayFacts, { tip: [text], isInvited }: Occasion) =>
  isInvited && !isReady ? "" : text.replace("{month}", monthWord(partsOf(date)[1], "zh"));

/**
 * office and workday have no entry, so secondBest falls back to its sentence about being closed.
 */
const missedFor: Partial<Record<Needs, string>> = { guests: "客人得请假", leisure: "不是周末" };

/** Nothing in that time is listed, and perhaps all of it is advised against. */
function secondBest({ kind, day, missed, few }: Chosen, told: Told) {
  const { occasion, when } = told;
  const { name, verb = "去", doings, needs, office } = occasion;
  const [time] = when?.days ? [few.length === 2 ? "这两天" : "这几天"] : timeOf(told);
  const isToday = day.date === told.asker.today;
  const own = isToday
    ? "今天"
    : isWithinWeek(told)
      ? weekdayAlone(day.date)
      : dateWord(day.date) + weekday(day.date);
  if (kind === "against") return `按老说法，${time}都不算合适。**不讲究的话，选${own}就好。**`;
  if (!doings.length) return `${time}没有特别顺的日子，也没有不好的。**${own}就行。**`;
  const calm = `**${own}没有不宜，${verb}就是了。**`;
  if (!missed) return `${time}没有写着宜${name[0]}的日子。${calm}`;
  const closed = office ? `${office[0]}不上班` : "大家不上班";
  // A clash with the asker's birth is named before any trouble with free time, even if both are
  // true of the missed day.
  const why = missed.clash ? clashWords(missed) : ((needs && missedFor[needs]) ?? closed);
  return `${time}黄历上最好的是 ${beside(missed.date, day.date)}，可那天${why}。${calm}`;
}

function judged({ day, other }: Judged, told: Told) {
  const { occasion, asker } = told;
  const { needs, office, set, name, doings } = occasion;
  const { date, isUsable, isListed, against, matched } = day;
  const [year] = partsOf(date);
  const which =
    date === asker.today
      ? "今天"
      : year === partsOf(asker.today)[0]
        ? dateWord(date)
        : `${year} 年 ${dateWord(date)}`;
  const own = `${which}是${weekday(date)}`;
  const off = day.holiday ? `那天过${day.holiday[0]}，` : "";
  const better = other ? `最近的好日子是 ${beside(other.date, date)}。` : "";
  // Stands before every other verdict, so a holiday gets this answer even if the almanac lists the
  // day.
  if (occasion.onHoliday && day.holiday) return occasion.onHoliday[0];
  // A date that somebody else has set is accepted even when the almanac advises against it,
  // because this returns before against is looked at. Only a closed day gets past it.
  if (set && !isClosed(day, occasion))
    return `**${set[0]}**${isListed ? `${own}，黄历也写着宜${matched[0]}。` : ""}${tip(day, occasion)}`;
  if (isClosed(day, occasion))
    return `**那天不行。**${own}，${off}${office?.[0] ?? "多半没人"}${office ? "不" : ""}上班。${better}`;
  if (against.length) {
    return `**能换就换一天。**${own}，黄历写着不宜${against[0]}。${better}已经定好的，不讲究就照旧。`;
  }
  // leisure has no question in askFirst, so an occasion without needs ends up with an empty
  // string. The holiday in off is mentioned below only if there's a question for it to explain.
  const ask = (!isUsable && askFirst[needs ?? "leisure"]) || "";
  const end = day.clash ? clash(day, other, told) : instead(day, other, occasion);
  if (occasion === anything && !told.isYesNo)
    return `**${own}，${dayItself(day)}。**${day.clash ? clash(day, other, told) : ""}`;
  // Without doings no other day can be listed either, so instead is passed over and only a clash
  // or the tip follows.
  if (!doings.length) {
    return `**行。**${own}，黄历没说什么不好。${ask && off}${ask}${day.clash ? end : tip(day, occasion)}`;
  }
  const says = isListed ? listed(day) : `黄历没写宜${name[0]}，也没写不宜`;
  return `**行。**${own}，${says}。${ask && off}${ask}${end}`;
}

const askFirst: Partial<Record<Needs, string>> = {
  guests: "先问问客人能不能来。",
  workday: "先问清楚有没有人上班。",
};

/** Whatever it is for. */
const dayItself = ({ calendar: { good, bad } }: DayFacts) =>
  `宜${good.slice(0, 3).join("、")}，不宜${bad.slice(0, 2).join("、")}`;

function instead(day: DayFacts, other: DayFacts | undefined, occasion: Occasion) {
  // An occasion with patience gets its tip here even when another good day is known.
  if (!other || occasion.patience) return tip(day, occasion);
  const another = beside(other.date, day.date);
  return day.isListed ? `万一要改期，最近的是 ${another}。` : `想要写明的，最近是 ${another}。`;
}

const clashWords = (day: DayFacts) =>
  day.clash === "animal" ? `冲${facing(day).cn}，你正好属${facing(day).cn}` : "跟你出生的那天相冲";

function clash(day: DayFacts, other: DayFacts | undefined, { occasion }: Told) {
  // Days are written year first, so comparing them as text also compares them in time.
  const move = other && (other.date < day.date ? "提前到" : "推到");
  // Without other this would contain the word undefined, but better is empty then and never uses
  // it.
  const also = occasion.doings.length ? `，也宜${other?.matched[0]}` : "";
  const better = other ? `讲究的话，${move} ${beside(other.date, day.date)}${also}。` : "";
  return `只有一样：老说法里这天${clashWords(day)}。不讲究，就照定好的来。${better}`;
}

function farewell({ day, others: [next] }: Chosen, { asker }: Told) {
  // The last day of this week. A weekdayOf of 4 adds (7 - 4) % 7 = 3 days; for 0 or 7 the
  // remainder is 0, and the week ends today.
  const ends = addDays(asker.today, (7 - weekdayOf(asker.today)) % 7);
  const when =
    day.date <= ends ? `这个${weekdayAlone(day.date)}，${dateWord(day.date)}` : fullDay(day, { asker });
  const later = next ? `来不及的话，是 ${dateWord(next.date)}，${weekday(next.date)}。` : "";
  // The Set merges equal animals, so two days facing the same one share a single clause. Two
  // different ones are joined with 、属, as in 属鼠、属马, because the template already has the first 属.
  const animals = [...new Set([day, ...(next ? [next] : [])].map((each) => facing(each).cn))];
  const clashes =
    next && animals.length === 1
      ? `这两天都冲${animals[0]}`
      : [day, ...(next ? [next] : [])]
          .map((each) => `${partsOf(each.date)[2]} 日冲${facing(each).cn}`)
          .join("，");
  return `**最近的是${when}，**黄历写着宜安葬。${later}${burial.tip[0]}${clashes}，照老规矩，属${animals.join("、属")}的家人在落葬那一刻站远一点就好。`;
}

const needsVenue = ({ needs, doings }: Occasion) => needs === "guests" || doings.includes("开市");

/** Numbers stand apart from the characters around them. */
const spaced = (text: string) => text.replace(/(?<=\p{Script=Han})(?=\d)|(?<=\d)(?=\p{Script=Han})/gu, " ");

/**
 * Both halves of the pattern match a position and not a character, so nothing is lost, and text
 * that has its spaces already stays as it is: 宜3件 becomes 宜 3 件.
 */
export const saidInChinese = (choice: Choice, told: Told) => spaced(answerTo(choice, told));

function answerTo(choice: Choice, told: Told): string {
  const { occasion, when, asker } = told;
  switch (choice.kind) {
    case "far": {
      // Asked in 2026 about 2028, this is 2: the answer says 后年 and to come back next year. For
      // 2030 it's 4, so the asker's own words for the time are used.
      const year = Number(when?.from.slice(0, 4)) - partsOf(asker.today)[0];
      const plans = needsVenue(occasion) ? "场地也订不了" : "到时候的安排也说不准";
      const again = year > 2 ? "到前一年再来问" : "明年这时候再来问";
      return `**${year === 2 ? "后年" : when?.words[0]}的日子现在还早，**${plans}。${again}。`;
    }
    case "over":
      return "这个时间已经过去了。";
    case "short":
      return `**${timeOf(told)[0]}太赶了，**请客人至少要留四周。说个晚一点的月份，我来挑日子。`;
    case "judged":
      return judged(choice, told);
    case "listed":
      // Compared by identity: other occasions that also look for 安葬, such as moving a grave, go to
      // best.
      return occasion === burial ? farewell(choice, told) : best(choice, told);
    default:
      // secondBest returns from several places without a tip, so it's added once here.
      return secondBest(choice, told) + tip(choice.day, occasion);
  }
}
