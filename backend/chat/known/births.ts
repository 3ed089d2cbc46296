import { natalChart } from "#/backend/chart/natal";
import { birthdayIn, birthHourIn, withoutBirthday } from "#/backend/chat/birthdays";
import type { Turn } from "#/backend/chat/talk";
import { dayText } from "#/backend/days";
import { dateWord } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import type { ChatToolResult } from "#/contract/chat";
import type { Gender } from "#/contract/user";
import type { Asker } from "./asker";

// A birthday that somebody writes into the chat counts for the rest of it, and is stored nowhere else. Questions about
// it are put to the same tables as those about one's own, in the first person, and the answer is turned back.

const relativesZh =
  "[表堂小大二]?(?:妈妈?|爸爸?|母亲|父亲|爷爷|奶奶|外公|外婆|姥姥|姥爷|姐姐?|妹妹?|哥哥?|弟弟?|老公|老婆|丈夫|妻子|男(?:朋)?友|女(?:朋)?友|对象|前任|闺蜜|朋友|同学|室友|同事|老板|儿子|女儿|孩子|宝宝|娃|孙子|孙女|外甥女?|侄子|侄女)";
const relativesEn =
  "(?:mom|mum|mother|dad|father|sister|brother|husband|wife|boyfriend|girlfriend|partner|crush|ex|(?:best )?friend|bestie|roommate|boss|coworker|son|daughter|kid|child|baby|grandma|grandpa|grandmother|grandfather|grandson|granddaughter|cousin|niece|nephew|aunt|uncle)(?:'?s)?";
/** "My mom" and "tell me" don't speak of the one who writes. */
const named = new RegExp(`我(?:的|们)?${relativesZh}|\\bmy (?:\\w+ )?${relativesEn}\\b`, "g");
const asking = /(?:帮|给|替|跟|告诉|教)我|\b(?:tell|show|give|help) me\b|\b(?:can|could|may) i\b/g;
const ofOther = new RegExp(
  `§|[她他]|${relativesZh}|\\b(?:she|he|her|hers|his|him|they|their|${relativesEn})\\b`,
);
const ofSelf = /我|\b(i|i'm|me|my|mine)\b/;
type Whose = "own" | "other" | undefined;
export function whoseIn(text: string): Whose {
  const rest = text.replace(asking, "").replace(named, "§");
  return ofSelf.test(rest) ? "own" : ofOther.test(rest) ? "other" : undefined;
}

const woman =
  /[她妈女姐妹奶婆妻姥婶姑姨]|母亲|闺蜜|老婆|\b(she|her|mom|mum|mother|sister|wife|girl\w*|daughter|grandma|grandmother|granddaughter|niece|aunt|woman|female)\b/;
const man =
  /[他爸男哥弟爷]|父亲|老公|丈夫|儿子|孙子|外公|\b(he|his|him|dad|father|brother|husband|boy\w*|son|grandpa|grandfather|grandson|nephew|uncle|man|guy|male)\b/;
const genderIn = (text: string): Gender | undefined =>
  woman.test(text) ? "female" : man.test(text) ? "male" : undefined;

/** Dates of something else, or questions about the date itself. */
const isNoBirth =
  /结婚|领证|认识|分手|去世|走的|入职|毕业|搬|星期|周几|礼拜|农历(是)?(几|多少)|哪天|黄历|\b(married|wedding|met|died|passed|started|graduated|moved|broke up|weekday|what day|which day|day of the week|lunar date)\b/;

/** `about` tells more of whose birthday it is. */
type Person = { year: number; month: number; day: number; text: string; about: string; isOther: boolean };

function personIn(text: string, before: string | undefined, today: string): Person | undefined {
  const date = isNoBirth.test(text) ? undefined : birthdayIn(text);
  if (!date || dayText(date.year, date.month, date.day) > today) return undefined;
  // A date alone is that of whom they had asked about.
  const about = whoseIn(text) || !before ? text : `${before} ${text}`;
  return { ...date, text, about, isOther: whoseIn(about) === "other" };
}

/** Whose birthday a question is about: nothing if it's the one that the app knows. */
function personMeant({ text, turns, today, birth }: Asker & { turns: readonly Turn[] }) {
  const texts = [text, ...turns.map(({ asked }) => asMeant(asked)).reverse()];
  const people = texts.flatMap((each, at) => personIn(each, texts[at + 1], today) ?? []);
  // "And the animal?" stays with whoever was spoken of just before.
  const isOther = texts
    .slice(0, 4)
    .map(
      (each) =>
        people.find(({ text }) => text === each)?.isOther ?? (whoseIn(each) && whoseIn(each) === "other"),
    )
    .find((each) => each !== undefined);
  const person = people.find((each) => each.text === text || each.isOther === (isOther ?? false));
  const isKnown =
    birth && person?.year === birth.year && person.month === birth.month && person.day === birth.day;
  return isKnown ? undefined : person;
}

/** Whoever is spoken of in "and my mom's?" */
export const otherIn = new RegExp(
  `^(?:那|还有)?((?:我的?)?${relativesZh}|[她他])(?:的)?呢[?？]*$|^(?:and |(?:what|how) about )*(my ${relativesEn}|hers|his|her|him)[?]*$`,
);

/** 她属什么, as she would ask it herself. */
export function asTheirOwn(text: string) {
  const own = withoutBirthday(text)
    .replace(new RegExp(`(?:我(?:的|们)?)?${relativesZh}|[她他]`, "g"), "我")
    .replace(new RegExp(`\\b(?:is|was) (?:she|he|my ${relativesEn})\\b|\\bare they\\b`, "g"), "am i")
    .replace(new RegExp(`\\bdoes (?:she|he|my ${relativesEn})\\b|\\bdo they\\b`, "g"), "do i")
    .replace(new RegExp(`\\bmy (?:\\w+ )?${relativesEn}\\b`, "g"), "my")
    .replace(/\bhers|theirs\b/g, "mine")
    .replace(/\b(her|his|their)\b/g, "my")
    .replace(/\b(she|he|they)\b/g, "i")
    .replace(/我[的\s]+/g, "我")
    .trim();
  return /\p{Script=Han}/u.test(own) && !own.includes("我") ? `我${own}` : own;
}

/** "You have none" said of somebody else. */
function ofThem(answer: string, gender: Gender | undefined) {
  const zh = gender === "female" ? "她" : gender === "male" ? "他" : "对方";
  return answer
    .replaceAll("你", zh)
    .replace(/\byourself\b/g, "themselves")
    .replace(/\byours\b/g, "theirs")
    .replace(/\b(Y|y)our\b/g, (_, letter) => (letter === "Y" ? "Their" : "their"))
    .replace(/\b(to|for|of|with|from|about|after|helps?|suits|behind|on) you\b/g, "$1 them")
    .replace(/(?<=\w )you(?= (up|down|most|further|more)\b|[.,])/g, "them")
    .replace(/\b(Y|y)ou\b/g, (_, letter) => (letter === "Y" ? "They" : "they"));
}

/** 辛金 is a question by itself, whoever was spoken of before. */
const ofAnyStem =
  /[甲乙丙丁戊己庚辛壬癸][木火土金水]|\b(jia|yi|bing|ding|wu|ji|geng|xin|ren|gui) (wood|fire|earth|metal|water)\b/;

type Asking = Asker & { turns: readonly Turn[]; gender?: Gender };

/** With the birthday that somebody gave as their own in the chat, if it isn't the one that the app knows. */
export function withOwnBirth<Known extends Asking>(asker: Known): Known {
  const person = personMeant(asker);
  if (!person || person.isOther) return asker;
  const { year, month, day } = person;
  const birth = { year, month, day, hour: birthHourIn(person.text) ?? null };
  return { ...asker, birth, chart: natalChart({ ...birth, ...(asker.gender && { gender: asker.gender }) }) };
}

/** The question as it's put to the tables when it's about a birthday from the chat. */
export function otherBirth(asker: Asking) {
  const person = personMeant(asker);
  const { lang, text, turns } = asker;
  if (!person || (person.text !== text && ofAnyStem.test(text))) return undefined;
  const { year, month, day, isOther } = person;
  const hour = birthHourIn(person.text);
  const gender = genderIn(text) ?? genderIn(person.about) ?? (isOther ? undefined : asker.gender);
  const birth = { year, month, day, hour: hour ?? null };
  const date = dateWord(dayText(year, month, day), lang);
  const isNow = person.text === text;
  const isNamed = !isNow && turns.slice(-2).some(({ answered }) => answered.includes(date));
  const lead = isNamed ? "" : lang === "zh" ? `按${date}来看，` : `Going by ${date}: `;
  const own: Asker = {
    ...asker,
    text: asTheirOwn(text),
    birth,
    chart: natalChart({ ...birth, ...(gender && { gender }) }),
    sky: undefined,
    isFromChat: true,
  };
  const tool: ChatToolResult = {
    tool: "bazi",
    params: { year, month, day, ...(hour !== undefined && { hour }) },
  };
  return { own, isNow, tool, tell: (answer: string) => lead + (isOther ? ofThem(answer, gender) : answer) };
}
