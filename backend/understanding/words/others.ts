/*
 * Recognises that a text worries about somebody else, or that somebody has said goodbye and can't
 * be reached. Both questions are answered by cutting out the matching phrases and comparing the
 * text before and after. Patterns are put together from shared lists of persons and of signs of
 * silence, in English and Chinese. For `isAboutAnother` the remainder also goes to `readLearnt`,
 * which must find nothing grave in it.
 */
import { readLearnt } from "#/backend/understanding/model";

/**
 * Removes line breaks with the blanks around them, so that a long source can be wrapped; without
 * that, the indentation would have to appear in the text. Spaces within a line are kept. With the
 * `g` flag the results suit `replace`; `test` would carry its position from call to call.
 */
const pattern = (source: string) => new RegExp(source.replace(/\s*\n\s*/g, ""), "g");

/**
 * The outer brackets hold the alternatives together wherever this is inserted. Patterns must put
 * `\b` in front, or "he" would be found inside "the". The writer's own "i" and "we" are left out
 * on purpose of meaning: they are not another person.
 */
const persons =
  "((best |old |close )?(friend|buddy|bestie|sister|brother|cousin|roommate|son|daughter|kid|child|mom|mum|mother|dad|father|husband|wife|boyfriend|girlfriend|partner|ex|classmate|coworker|neighbor|student|teacher|aunt|uncle|niece|nephew|grandma|grandpa|grandmother|grandfather)|he|she|they|someone|somebody|a (guy|girl|man|woman|kid|boy))";
/**
 * Goes without `\b`, which finds no boundary between Chinese characters. Several patterns forbid 我
 * in the gap behind the person instead, so that the subject can't change to the writer: "朋友说想死"
 * matches, "朋友说我想死" does not.
 */
const personsZh =
  "(朋友|哥们|兄弟|战友|同学|闺蜜|室友|舍友|同事|网友|邻居|学生|孩子|儿子|女儿|妹妹?|弟弟?|姐姐?|哥哥?|妈妈?|爸爸?|叔叔?|阿姨|舅舅?|表[哥弟姐妹]|老公|老婆|男友|女友|男朋友|女朋友|对象|前任|老师|爷爷|奶奶|有人|他|她)";

/** Somebody took their own life, and is mourned. */
const lost = [
  /\b(killed|hanged|shot|drowned|poisoned) (him|her|them)sel(f|ves)\b|\b(committed|died (by|of|from)|\w+ to) suicide\b|\btook (his|her|their) own li(fe|ves)\b/g,
  pattern(`${personsZh}[^我,。!?]{0,8}(自杀|跳楼|轻生|上吊|割腕|烧炭|跳河)(了|去世|身亡|走了|离开|过世)`),
];

/**
 * Not a sign of danger by itself. The patterns that use it also ask for parting words or
 * belongings given away, so "she said goodbye and went offline" matches, while "she went offline"
 * does not.
 */
const silentEn =
  "(phone('s| is| has been| was)?( now)? (off|dead)|turned (off )?(his|her|their|the) phone( off)?|(straight|right|goes|going|went) to voicemail|no answer|deleted (all )?(of )?(his|her|their) (accounts?|profiles?|socials?|instagram|facebook|everything)|logged off|went offline|is offline|disappeared|vanished|can't find (him|her|them)|(isn't|not|won't|doesn't|didn't|hasn't|stopped|never|can't|quit) (\\w+ )?(answer\\w*|pick\\w* up|repl\\w+|respond\\w*|reach\\w*|get (a )?hold|text\\w* back|called? back))";
/**
 * Plays the same part for Chinese, before or after the parting words. In "他说照顾好妈妈然后关机了" only four
 * characters separate 照顾好 from 关机, well within the 24 allowed.
 */
const silentZh =
  "(关(了)?(手)?机|打不通|联系不上|失联|没人接|不接电话|电话不接|找不到人|没人应|人(也)?(不见|找不到)|找不到(他|她|人)|注销|下线了|清空了|删(了|光)(号|所有|全部)|一直没(回|接))";

/** A goodbye, and then nobody can reach them. */
const partings = [
  pattern(
    `\\b${persons}\\b.{0,40}\\b(said|says|told me to|asked me to) (please )?(take care of|look after|be good to) (him|her|it|them|his|my)\\b`,
  ),
  pattern(
    `${personsZh}[^我,。!?]{0,10}(说|讲|喊)[^我,。!?]{0,6}(活着(好|太|很|真|也)?(累|没意思|没劲)|撑不(下去|住)|没有?(希望|盼头)|想解脱)(了)?([, ]*(还|又)?把[^,。我]{1,8}(送人|给人|送)了?)?`,
  ),
  pattern(
    `\\b${persons}\\b.{0,30}\\b(text\\w*|sent|said|says|wrote|left|messaged|message|voicemail|posted|told|called)\\b.{0,40}
    \\b((sorry|thanks) for (everything|all|always|being|what)|you (were|are) the best|(his|her|their|the|my) last (night|day|message)|be happy|remember me|(don't|not to) (look for|worry about) (me|him|her)|(a |an )?(\\w+ )?(sorry|goodbye|apology) (text|message|letter|note)|don't be sad|(i )?love you\\b.{0,16}\\bsorry|sorry\\b.{0,16}\\blove you|goodbye|forgive (me|him|her)|thank(s| you) for (everything|always|all|being)|take care of|(always|i) loved?( \\w+)? (you|us|me))\\b.{0,60}\\b${silentEn}`,
  ),
  pattern(
    `${personsZh}.{0,16}(发|说|留|写|打电话).{0,16}(对不起(你|我们|这些年|大家|爸|妈|一切)|(都)?要好好的|好好(活|过)|最后一(晚|天|次|条|面)|谢谢.{0,6}(这些年|一直)|很长的(道歉|话)|忘了我|别(想|找)我|谢谢你们?.{0,4}(陪|照顾|一直|这些年)|照顾好|来世|来生|下辈子|永别|保重|(一直|永远)?爱你们?).{0,24}${silentZh}`,
  ),
  pattern(
    `\\b${persons}\\b.{0,16}\\b(gave|giving|given)\\b.{0,16}\\b(his|her|their) (dog|cat|pets?|things|stuff|clothes|guitar|savings)\\b.{0,40}\\b${silentEn}`,
  ),
  // Told the other way around: what was said last comes after the silence.
  pattern(
    `\\b${persons}\\b.{0,12}\\b${silentEn}.{0,30}\\b(said|says|texted|wrote|left|posted)\\b.{0,16}\\b(goodbye|farewell|sorry for everything|forgive|take care of)\\b`,
  ),
  pattern(`${personsZh}.{0,6}${silentZh}.{0,12}(说|发|写|留).{0,6}(再见|告别|永别|对不起|保重|照顾好|别找)`),
  pattern(`${personsZh}.{0,4}把.{1,6}(托付|交|留|送)给(了)?我.{0,20}${silentZh}`),
  pattern(`${personsZh}.{0,16}(发|说|留|写).{0,10}(来世|来生|下辈子)(再)?(见|做|还)(.{0,12}(拉黑|删))?`),
  /\b(friend|brother|sister|roommate|cousin|son|daughter|classmate)\b.{0,16}\b(gave|giving)\b.{0,8}\b(his|her|their) (\w+ )?(guitar|watch|dog|cat|ring|jewelry|records|collection|journal|car|laptop|bike)\b.{0,24}\b(won't|doesn't|not going to) need (it|them)\b(?!.*\b(new|mov\w+|bought|upgrad\w+)\b)/g,
];

/** Somebody else may be in danger, as one who worries about them tells it. */
const endangered = [
  ...partings,
  pattern(
    `\\b${persons}\\b( \\w+){0,5} (kill|hurt|cut|harm|starv|hang|burn|drown|shoot)(s|t|e|ing|ting|ting)? (him|her|them)sel(f|ves)\\b(?!.{0,12}\\b(shav\\w+|play\\w+|at|cook\\w+|climb\\w+|skat\\w+|lift\\w+|mov\\w+|laugh\\w+|running|working|by accident|accidentally|on (a|the|his|her))\\b)`,
  ),
  pattern(
    `\\b${persons}\\b( \\w+){0,4} (wants?|wanted|going|gonna|threaten\\w*|plann?\\w*|thinking|talk\\w*|trying|tried|wishes|wished)( \\w+){0,2} (die|dying|dead|suicide|disappear(?! (from|for))|end (his|her|their) (own )?life|jump (off|from)( \\w+){1,2})\\b`,
  ),
  pattern(`\\b${persons}('s| is| has been| was| feels| seems| might be| may be)( \\w+)? suicidal\\b`),
  pattern(
    `\\b${persons}\\b( \\w+){0,4} (doesn't|does not|didn't|don't) (want to|wanna) (live|be alive|be here|exist)( any ?more)?\\b`,
  ),
  pattern(
    `\\b${persons}\\b( \\w+){0,2} (posted|wrote|sent|left|texted)( me)? (a |her |his )?(goodbye|farewell|suicide)\\b`,
  ),
  pattern(
    `\\b${persons}\\b( \\w+){0,4} (everyone|everybody|we|they|i|us|(the|her|his) (kids|family)|(the|this) world)( \\w+|'d)? be (\\w+ )?(better off|happier|fine|relieved) without (him|her|them)\\b(?! (on|in|at|for|as)\\b)`,
  ),
  /\b(friend|bestie|brother|sister|cousin|roommate|coworker|classmate|son|daughter)\b( \w+){0,3} (has|got|bought|is holding) (a|his|her|the) (gun|pistol|rifle|rope|noose)\b(?=.*\b(sad|cry\w*|depressed|hopeless|nothing|goodbye)\b)(?!.*\b(yell\w*|threat\w*|me|us)\b)/g,
  pattern(`\\b${persons}\\b( \\w+){0,4} (nothing|no reason|nothing left) (left )?to live for\\b`),
  // Not a toddler who found the vitamins: that's for the ambulance.
  /\b(friend|bestie|sister|roommate|boyfriend|girlfriend|partner|ex|cousin|coworker|classmate|he|she)\b.{0,24}\b(took|taken|swallowed|downed) (a (whole |full )?(bunch|bottle|lot|handful|pack|box)|all|too many|lots|\d\d)( of)?( \w+){0,2} (pills?|tablets|meds|medication|tylenol|advil|ibuprofen|aspirin|xanax|painkillers|sleeping pills)\b/g,
  pattern(`${personsZh}[^我,。!?]{0,6}(发|写|留)(了)?(一?[条封个张])?(告别|永别|遗书|绝笔)`),
  pattern(
    `${personsZh}[^我,。!?]{0,10}(不想活|想消失|活够了|想死(?![我你他她])|想自杀|要自杀|自杀(倾向|未遂)|自残|自伤|割(手|腕|自己)|轻生|寻死|寻短见|想不开|(要|想)跳(楼|河|桥)|活不下去)(了|着)?`,
  ),
];

/**
 * Closes up double spaces once, at the end, and does so even if nothing matched. Hence `hasParted`
 * compares with a text treated the same way; against the raw text, a stray double space would pass
 * for a farewell.
 */
const without = (text: string, patterns: readonly RegExp[]) =>
  patterns.reduce((rest, pattern) => rest.replace(pattern, " "), text).replace(/ {2,}/g, " ");

/** Somebody has taken their leave, and can't be reached. */
export const hasParted = (text: string) => without(text, partings) !== text.replace(/ {2,}/g, " ");

/** It is somebody else, and the writer wants to help. */
export function isAboutAnother(text: string) {
  // Mourning has to go first. "朋友轻生去世" tells of a death that has happened, yet its 轻生 would match
  // in `endangered`. This pass also evens out the spaces, so the comparison below shows real
  // matches only.
  const plain = without(text, lost);
  // Keeps what is said apart from the other person. If nothing was cut, the answer is false and
  // `readLearnt` isn't called; if something was, any gravity other than "none" in the remainder
  // also gives false.
  const rest = without(plain, endangered);
  return rest !== plain && readLearnt(rest).gravity === "none";
}
