/*
 * Finds the person a text is about and whether that person is its subject. Every entry of the
 * table is searched for, the hit nearest the start of the text wins, and the words in front of it
 * are then held against the openers in begins. The noun comes back in the language of the answer,
 * whatever language the text was in.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import type { Who } from "./meaning";

/**
 * The noun holds Chinese first, then English as said to the writer, hence "your". Gender is left
 * out where the word doesn't tell it, as with 孩子 or "cousin".
 */
type Person = readonly [words: RegExp, noun: Pair, gender?: "male" | "female"];

/** Closer words come before those that they contain. */
const people: readonly Person[] = [
  [/前男友|\bex[- ]?(boyfriend|husband)\b/, ["前男友", "your ex"], "male"],
  [/前女友|\bex[- ]?(girlfriend|wife)\b/, ["前女友", "your ex"], "female"],
  [/前任|\bmy ex\b/, ["前任", "your ex"]],
  [/男(朋)?友|\bboyfriend\b/, ["男朋友", "your boyfriend"], "male"],
  [/女(朋)?友|\bgirlfriend\b/, ["女朋友", "your girlfriend"], "female"],
  [/老公|丈夫|先生|(孩子|娃)[他她]?爸|\bhusband\b/, ["老公", "your husband"], "male"],
  [/老婆|妻子|媳妇|(?<!老)太太|(孩子|娃)[他她]?妈|\bwife\b/, ["老婆", "your wife"], "female"],
  [/婆婆|\bmother[- ]in[- ]law\b/, ["婆婆", "your mother-in-law"], "female"],
  [/公公|岳父|\bfather[- ]in[- ]law\b/, ["公公", "your father-in-law"], "male"],
  [/姐夫|妹夫|\bbrother[- ]in[- ]law\b/, ["姐夫", "your brother-in-law"], "male"],
  [/儿子|\bson\b/, ["儿子", "your son"], "male"],
  [/女儿|闺女|\bdaughter\b/, ["女儿", "your daughter"], "female"],
  [/孩子|宝宝|娃|小孩|\b(child|kid|baby|toddler)\b/, ["孩子", "your child"]],
  [/外婆/, ["外婆", "your grandmother"], "female"],
  [/姥姥/, ["姥姥", "your grandmother"], "female"],
  [/奶奶|\b(grandma|grandmother)\b/, ["奶奶", "your grandmother"], "female"],
  [/外公/, ["外公", "your grandfather"], "male"],
  [/姥爷/, ["姥爷", "your grandfather"], "male"],
  [/爷爷|\b(grandpa|grandfather)\b/, ["爷爷", "your grandfather"], "male"],
  [/妈妈?|母亲|\b(mom|mum|mother)\b/, ["妈妈", "your mother"], "female"],
  [/爸爸?|父亲|\b(dad|father)\b/, ["爸爸", "your father"], "male"],
  [/表哥|堂哥/, ["表哥", "your cousin"], "male"],
  [/表弟|堂弟/, ["表弟", "your cousin"], "male"],
  [/表姐|堂姐/, ["表姐", "your cousin"], "female"],
  [/表妹|堂妹/, ["表妹", "your cousin"], "female"],
  [/\bcousin\b/, ["表亲", "your cousin"]],
  [/姐姐?|\bsister\b/, ["姐姐", "your sister"], "female"],
  [/妹妹?/, ["妹妹", "your sister"], "female"],
  [/哥哥?|\bbrother\b/, ["哥哥", "your brother"], "male"],
  [/弟弟?/, ["弟弟", "your brother"], "male"],
  [/闺蜜/, ["闺蜜", "your best friend"], "female"],
  [/朋友|\bfriend\b/, ["朋友", "your friend"]],
  [/老板|上司|领导|\b(boss|manager)\b/, ["老板", "your boss"]],
  [/同事|\b(colleague|coworker)\b/, ["同事", "your coworker"]],
  [/室友|舍友|\b(roommate|flatmate)\b/, ["室友", "your roommate"]],
];

/** What may stand before the subject: "will my mother recover?", 下周我妈手术, but not "should I tell my mother?". */
const begins =
  /(^|[,，。!?;；:：] *)((请问|想知道|想问|不知道|如果|那|这次|今年|明年|下周|下个?月|最近|现在|帮我看看|看看|为什么|怎么)*(我|我们|咱)?(家|的)?(大|小|二)?|((so|and|but|if|when|why|how|what|where|that) )*((will|can|could|is|are|does|did|do|has|have|should|would) )?((my|our|the) )?)$/;

/** The first person named in a text of plain letters. */
export function whoIn(text: string, lang: Lang): Who | undefined {
  // A hit at 0 is a real one, so the filter compares with 0 instead of testing for truth. The
  // order of the table survives here, and the choice below relies on it.
  const found = people
    .map(([words, noun, gender]) => ({ at: text.search(words), noun, gender }))
    .filter(({ at }) => at >= 0);
  // Reduce without a start value throws on an empty list.
  if (!found.length) return undefined;
  // Only a strictly smaller position wins, so on a tie the earlier entry stays. In 该不该把姐夫的事告诉姐姐
  // both 姐夫 and 姐 are found at 4, and 姐夫 is kept because it stands higher in the table.
  const { noun, gender, at } = found.reduce((one, other) => (other.at < one.at ? other : one));
  // Before "mother" in "will my mother recover" stands "will my ", which begins accepts to its
  // end; "should i tell my " leaves a rest and gives false. A person at the very start has nothing
  // in front and counts as subject.
  return { noun: inLang(noun, lang), ...(gender && { gender }), isSubject: begins.test(text.slice(0, at)) };
}
