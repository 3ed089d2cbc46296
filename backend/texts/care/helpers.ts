/*
 * Works out whom somebody could turn to from what they have written, with the pronoun and greeting
 * that fit. `isOnlyPerson` tells whether a message is nothing but such a person. `helperIn` drops
 * other people's relatives, collects one kind of mention per message, picks the most frequent, and
 * looks to pronouns only where the table gives no gender. Both read the `people` table, and
 * `helperIn` takes its first match, so the order of rows matters there.
 */
import type { Pair } from "#/backend/texts/choose";
import { namesIn } from "#/backend/understanding/names";

/**
 * Pairs are Chinese first, then English. `gender` is left out where the word doesn't tell. `hey`
 * goes straight in front of a quoted sentence, so it carries its own comma and space, and is "" in
 * a language that has no greeting for that person.
 */
type Person = readonly [words: RegExp, name: Pair, gender?: "she" | "he", hey?: Pair];

/** Whom people name when they are asked who could come. Closer words come before those that they contain. */
const people: readonly Person[] = [
  [/表姐|堂姐/, ["表姐", "your cousin"], "she", ["姐，", ""]],
  [/表妹|堂妹/, ["表妹", "your cousin"], "she"],
  [/表哥|堂哥/, ["表哥", "your cousin"], "he", ["哥，", ""]],
  [/表弟|堂弟/, ["表弟", "your cousin"], "he"],
  [/\bcousin\b/, ["表亲", "your cousin"]],
  [/婆婆|\bmother[- ]in[- ]law\b/, ["婆婆", "your mother-in-law"], "she", ["妈，", ""]],
  [/外婆/, ["外婆", "your grandma"], "she", ["外婆，", ""]],
  [/姥姥/, ["姥姥", "your grandma"], "she", ["姥姥，", ""]],
  [/奶奶|\b(grandma|grandmother|nana)\b/, ["奶奶", "your grandma"], "she", ["奶奶，", "Grandma, "]],
  [/外公/, ["外公", "your grandpa"], "he", ["外公，", ""]],
  [/姥爷/, ["姥爷", "your grandpa"], "he", ["姥爷，", ""]],
  [/爷爷|\b(grandpa|grandfather)\b/, ["爷爷", "your grandpa"], "he", ["爷爷，", "Grandpa, "]],
  [/姑姑?|阿姨|小姨|大姨|\baunt(ie)?\b/, ["阿姨", "your aunt"], "she", ["阿姨，", ""]],
  [/叔叔?|舅舅?|\buncle\b/, ["叔叔", "your uncle"], "he", ["叔叔，", ""]],
  [/妈|\b(mom|mum|mother|mama)\b/, ["妈妈", "your mom"], "she", ["妈，", "Mom, "]],
  [/爸|\b(dad|father)\b/, ["爸爸", "your dad"], "he", ["爸，", "Dad, "]],
  [/姐|\bsister\b/, ["姐姐", "your sister"], "she", ["姐，", ""]],
  [/妹/, ["妹妹", "your sister"], "she"],
  [/哥|\bbrother\b/, ["哥哥", "your brother"], "he", ["哥，", ""]],
  [/弟/, ["弟弟", "your brother"], "he"],
  [/老公|丈夫|\bhusband\b/, ["你老公", "your husband"], "he"],
  [/老婆|妻子|\bwife\b/, ["你老婆", "your wife"], "she"],
  [/男朋?友|\bboyfriend\b/, ["男朋友", "your boyfriend"], "he"],
  [/女朋友|\bgirlfriend\b/, ["女朋友", "your girlfriend"], "she"],
  [/儿子|\bson\b/, ["儿子", "your son"], "he"],
  [/女儿|闺女|\bdaughter\b/, ["女儿", "your daughter"], "she"],
  [/闺蜜|\bbest friend\b/, ["闺蜜", "your best friend"]],
  [/室友|舍友|\b(roommate|flatmate)\b/, ["室友", "your roommate"]],
  [/班主任|老师|辅导员|\b(teacher|counselor)\b/, ["老师", "your teacher"], undefined, ["老师，", ""]],
  [/\bcoach\b/, ["教练", "your coach"]],
  [/邻居|对门|\bneighbor\b/, ["邻居", "your neighbor"]],
  [/学长|师兄/, ["学长", "your friend"], "he"],
  [/学姐|师姐/, ["学姐", "your friend"], "she"],
  [/宿管|楼管|保安/, ["宿管", "the guard"]],
  [/同事|\b(coworker|colleague)\b/, ["同事", "your coworker"]],
  [/朋友|同学|\b(friend|buddy)\b/, ["朋友", "your friend"]],
];

/**
 * Filler at the start, at the end, and a few English words anywhere. "找我姐吧。" shrinks to "姐", which
 * a row matches whole, so it is only a person. "My sister came" in small letters leaves "sister
 * came", where the match is shorter than the text, so it isn't.
 */
const around =
  /^(那|就|找|叫|我的?|家的?|吧|呀|啊|呢|[\s,，。.!！~])+|([吧呀啊呢]|[\s,，。.!！~])+$|\b(my|maybe|probably|i guess|just|the)\b/g;
/** "My sister", and nothing else. */
export const isOnlyPerson = (text: string) =>
  people.some(
    ([words]) => words.exec(text.replace(around, "").trim())?.[0] === text.replace(around, "").trim(),
  );

/** Her mother is nobody's "mom" here, and neither is whose pills they were. */
const ofOthers =
  /\b\w+'s (?=(pills|meds|medicine|gun)\b)|(?<=是)我.{1,2}的药|(?<=\b(were|are|it's) )my \w+'s\b|(?<=[他她])们?(爸|妈|姐|妹|哥|弟|老公|老婆|室友|朋友)|\b(her|his|their) (\w+ )?(mom|dad|sister|brother|roommate|friend|husband|wife)\b/g;

/**
 * All of it is optional: when nobody was found, `helperIn` still gives an object, without a name
 * but perhaps with a gender from the pronouns. Check `name` before using it.
 */
export type Helper = { name?: Pair; gender?: "she" | "he"; hey?: Pair };

/** Who was named most often in what somebody has written, the latest of several; never `feared`, who does the harm. */
export function helperIn(texts: readonly string[], feared: string): Helper | undefined {
  // Names found by `namesIn` push out the table's word in the same message. Otherwise one row
  // counts per message, the first in the table and not in the sentence: "my brother or my mom"
  // gives mom. A row that also matches `feared` is passed over, and the search goes on. `at`
  // remembers the message.
  const found = texts.flatMap((whole, at) => {
    const text = whole.replace(ofOthers, "");
    const names = namesIn(text).map((name): Helper => ({ name: [name, name] }));
    const person = people.find(([words]) => words.test(text) && !words.test(feared));
    const [, name, gender, hey] = person ?? [];
    return [...names, ...(name && !names.length ? [{ name, gender, hey }] : [])].map((each) => ({
      each,
      at,
    }));
  });
  // Compares the English half, so 外婆 and 姥姥 count together as "your grandma".
  const times = (name?: Pair) => found.filter(({ each }) => each.name?.[1] === name?.[1]).length;
  // Only a strictly higher count keeps the earlier one, so ties go to the later. With mom, sister,
  // mom, the result is mom at the last message, not the first, and `at` follows.
  const best = found.reduce<(typeof found)[number] | undefined>(
    (one, other) => (one && times(one.each.name) > times(other.each.name) ? one : other),
    undefined,
  );
  if (best?.each.gender) return best?.each;
  // Pronouns count only from the chosen mention on, since earlier ones may mean somebody else.
  // With nobody found, all messages are read. "She" wins if both appear, and 他们 doesn't count as
  // "he".
  const since = texts.slice(best?.at ?? 0).join(" ");
  const isShe = /她|\b(she|shes|she's|her)\b/.test(since);
  return {
    ...best?.each,
    gender: isShe ? "she" : /他(?!们)|\b(he|hes|he's|him)\b/.test(since) ? "he" : undefined,
  };
}
