/*
 * Finds by regular expressions alone what a sentence says somebody did, and which English pronoun
 * fits that person. Strings for people, adverbs and verbs are spliced into a table with a Chinese
 * and an English pattern for each deed, compiled once when the module loads. deedIn goes down that
 * table and stops at the first match, so the order of the rows decides between overlapping
 * patterns. The English patterns are in small letters and ignore no case, so a capital letter can
 * keep them from matching.
 */
import type { deeds } from "#/backend/texts/chat/hooks/deeds";
import type { Lang } from "#/contract/common";

// What somebody did, told in the few words in which everybody tells it: she cried, he said, they want me to, we used to.

type Deed = keyof typeof deeds;

/**
 * Not anchored, so a word also counts inside a longer one: in 我妈说吃了没 the row "said" finds 妈
 * followed by 说. Somebody missing from this list is noticed only by rows that don't use it, such
 * as "laughedAtMe".
 */
const someoneZh =
  "(?:他|她|[他她]们|人家|对方|大家|全班|爸|妈|哥|姐|弟|妹|老公|老婆|男友|女友|对象|婆婆|公公|奶奶|爷爷|外婆|外公|姥姥|姥爷|儿子|女儿|闺女|孙子|孙女|孩子|娃|朋友|闺蜜|老师|老板|领导|主管|经理|同事|同学|同桌|室友|舍友|医生|护士|邻居|客户|客人|阿姨|叔叔|大爷|大妈|老王|老李|老张)";
/**
 * After my, our, his, her or the comes one word, and a second unless it is one like is, was or
 * and, so "my little sister" fits. The noun itself isn't checked: "the dog" is somebody too. Only
 * words beginning with name, chart or app are barred, which includes "the apple".
 */
const someoneEn =
  "(?:he|she|they|everybody|everyone|somebody|someone|people|(?:my|our|his|her|the) (?!name|chart|app)[a-z'-]+(?: (?!(?:and|is|was|are|i|he|she|they|who|that|it|just|never|so|but)\\b)[a-z'-]+)?)";
/** Tells of somebody and what they do. */
export const isOfSomeone = (text: string) =>
  /^(?!.{0,3}(他|她)(们)?的).{0,4}(他|她)|\b(he|she)('s|'ll|'d)?\b|^(and |but |so |then )*my (mom|dad|sister|brother|wife|husband|boyfriend|girlfriend|son|daughter|grandma|grandpa|boss|friend|best friend|roommate|teacher|neighbor) /.test(
    text,
  );

/**
 * Each brings its own leading space and the group may be empty, so "she cried" and "she just
 * finally cried" reach the same verb.
 */
const adverbs =
  "(?: (?:just|even|actually|finally|also|still|already|then|kinda|literally|always|only|really|probably))*";
/**
 * The group keeps a | inside `what` from splitting the whole pattern. "i cried" doesn't fit, as i
 * isn't among the people. No word boundary follows, so a row sets its own where a longer word
 * would mislead: "refused" has one after "said no", or "said nothing" would fit it.
 */
const did = (what: string) => `\\b${someoneEn}${adverbs} (?:${what})`;
/**
 * The boundary in front keeps the last letter of "hi" from passing as i.
 */
const I = (what: string) => `\\b(?:i|we)${adverbs} (?:${what})`;

/** The most particular first. */
const table: readonly (readonly [name: Deed, zh: string, en: string])[] = [
  ["laughedAtMe", "(笑话|嘲笑|取笑|笑)我(?!自己)", "(laughed|laughing|laughs) at (me|us)\\b"],
  [
    "cried",
    `${someoneZh}[^，。 我不没]{0,3}(哭了|哭得|掉眼泪|流眼泪|眼圈都?红|眼睛都?红)`,
    did("cried|teared up|(started|was|is|were) (crying|tearing up)|burst into tears"),
  ],
  [
    "laughed",
    `${someoneZh}[^，。 我]{0,3}(笑了|笑得|乐了|笑死)`,
    did("laughed|(was|were) laughing|cracked up"),
  ],
  ["hugged", "抱了?(抱|一下|住|着)?了?我", "\\b(hugged|hugs) (me|us)\\b|\\bgave me a (big )?hug"],
  ["smiled", `${someoneZh}[^，。 我]{0,3}(冲我|对我|朝我)笑`, did("smiled")],
  [
    "sorry",
    `${someoneZh}[^，。 我不没]{0,4}(道歉了|道了歉|认错了|说对不起)`,
    did("apologi[sz]ed|said sorry|said (he|she|they) (was|were) sorry"),
  ],
  [
    "agreed",
    `${someoneZh}[^，。 我不没]{0,3}(答应了|同意了|说(好|行|可以|没问题)([啊呀的了]|$))`,
    did("said (yes|ok|okay|sure|yeah|no problem)|agreed"),
  ],
  [
    "refused",
    `${someoneZh}[^，。 我]{0,3}(拒绝了|不肯|不答应|不同意|不让|不愿意|说不(行|要|去|用))`,
    did("said no\\b(?! problem)|refused|refuses|turned me down"),
  ],
  [
    "left",
    `${someoneZh}[^，。 我]{0,4}(扭头就走|转身就走|挂了电话|摔门)`,
    did("walked (out|away|off)|hung up|stormed (out|off)"),
  ],
  [
    "wantsMe",
    `${someoneZh}[^，。 我]{0,4}((想让|希望|想要|非要|催|劝)我|[叫让]我(去|别|来|搬|回|跟|陪|当|帮))`,
    did("(want|wants|wanted|need|needs|expects?|asked|told|begged|invited) (me|us) to"),
  ],
  [
    "askedMe",
    `${someoneZh}[^，。 我]{0,3}问我?(?!题)`,
    did("(asked|asks) (me|us|if|what|about|how|why|when|where|for)"),
  ],
  [
    "callsMe",
    `${someoneZh}[^，。 我]{0,3}(叫我|管我叫|喊我)(?!去|来|起|吃|回|做|帮|一)`,
    did(
      "(call|calls) (me|us) (?!back|at|on|when|every|all|in|from|and|but|for|to|about|now|again|if|a lot|once|twice|after|before)",
    ),
  ],
  [
    "lookedAtMe",
    `${someoneZh}[^，。 我]{0,4}(看了我一眼|瞪了?我|盯着我|看着我)`,
    did("(looked|looks|stared|stares|glared) at (me|us)|(gave|gives) me (a|the|that) ([a-z]+ )?look"),
  ],
  [
    "gaveMe",
    `${someoneZh}[^，。 我]{0,4}((送|塞)(了|给)?我|给我(买|送|带|做|留|寄|织)了?)`,
    did("(sent|bought|made|brought|saved|knitted|baked) (me|us) (a|an|some|the|two|three|my|\\d)"),
  ],
  ["thinks", `${someoneZh}[^，。 我]{0,2}(觉得|以为|认为)`, did("(think|thinks|thought) (?!about|of)")],
  [
    "iTold",
    `我(刚|刚刚|今天|昨天|昨晚|终于|已经|就|还是)*(跟|和|对|给|问|找)(了)?${someoneZh}[^，。 ]{0,4}(说了|讲了|发了|打了|聊了|坦白了|表白了|问了)`,
    I(
      "((told|texted|asked|messaged|emailed) (him|her|them|my [a-z]+)|(called|wrote) (him|her|them|my (mom|dad|boss|brother|sister|son|daughter|friend|ex)))\\b(?! (mom|dad|a|an|name|out)\\b)",
    ),
  ],
  [
    "doctorSaid",
    "(医生|大夫|护士|兽医)[^，。 我]{0,3}说",
    "\\b(doctor|doc|nurse|vet|dentist|surgeon)s?( just| also)? (said|says|told (me|us)|thinks)",
  ],
  [
    "said",
    `${someoneZh}[^，。 我不没]{0,4}(跟我|对我|和我|还|就|老)?(说|回我?)(?!话|不定|不清|得|过|服|好|明|起|了算|谎|实)`,
    `(?<!\\bi )(?<!\\b(?:never|nobody|wasn't|not) )\\b(?:${did("said|says|told (me|us)|was like|texted me|wrote me|replied")})\\b(?! (nothing|sorry|hi|hello|goodbye|bye)\\b)`,
  ],
  [
    "keeps",
    `${someoneZh}[^，。 我]{0,2}(老是|总是|一直在|天天|动不动就)`,
    did("(keep|keeps|kept) [a-z]+ing|won't stop [a-z]+ing"),
  ],
  [
    "usedTo",
    "(我们?|他|她|他们)(以前|从前|小时候|那时候)(?!没)(都|老|总|常|经常|天天|每)",
    "\\bused to (?!it|this|that|the|being|be)",
  ],
  [
    "always",
    `${someoneZh}[^，。 我]{0,2}(每天|每次|每晚|每早|最爱|最喜欢|特别爱|就爱)`,
    `${did("(loves|likes|collects) ")}|\\bthey (?:love|like) |\\b(?:he|she|they) always\\b|\\b(?:he|she) [a-z']+s .{0,30}every (morning|night|day|time|sunday|evening|week)`,
  ],
  [
    "wont",
    `${someoneZh}(都|根本|就是|最近|也|还|就)?(不(理|接|回|说话|听|吃|来|跟|做|管|干|帮|还|爱|打)|从来[不没]|没(回|理|接|来|打))`,
    did(
      "(won't|doesn't|never|hasn't) (?!know|mean|mind|matter|have|seem|been|was|is|look|want|be|met|heard)[a-z]+",
    ),
  ],
  [
    "weTalked",
    "(我们|俩)(就)?(聊了|谈了|说了(好|很)?(久|半天|一会|会儿|好多))",
    "\\bwe (just |finally |actually )?(talked|chatted|had a (long |good |real )?talk)",
  ],
  [
    "iHope",
    "^(真的?|只|就|但愿|我)*(希望|但愿|盼着)",
    "\\b(i|i'm|we|just|really) (hope|hoping)\\b|\\bhopefully\\b|^hope (?!is)",
  ],
  ["iWish", "(要是|如果).{2,14}就好了|真想", "\\bi wish\\b"],
  [
    "iNever",
    "我(从来|从)没",
    "\\bi never (?!said|meant|told|knew|know|thought|want|find|asked)[a-z]+|\\bi've never (been to|tried|learned|seen|told|asked|met|gone|done|eaten|flown|danced|tied)\\b",
  ],
  ["iKeep", "我(老是|总是|一直在|老想|总想)", "\\bi (just )?(keep|kept|can't stop) [a-z]+ing"],
  ["iFeltLike", "(我|感觉|觉得)自己(像|跟)", "\\bi (just )?(feel|felt) like (a|an|the|i'm) "],
  [
    "iDontKnow",
    "我?(也|还)?不(知道|晓得)(该|要|怎么|会不会|能不能|是不是)",
    "\\bi don't (even )?know (if|what|how|whether|why|where|who)\\b",
  ],
  [
    "iHaveTo",
    "我?(明天|今晚|下午|后天|下周|周[一二三四五六日]|星期[一二三四五六日])[^，。]{0,3}(得|要|必须)(?!是|不)[^，。]{2,}",
    "\\bi (still |also )?(have to|got to|need to) .*\\b(tomorrow|tonight|next week|(on|by) (monday|tuesday|wednesday|thursday|friday|saturday|sunday))",
  ],
];
/**
 * Without the g flag, test remembers no position between calls, so these shared objects can be
 * used again and again. The keys zh and en must stay equal to the languages, because deedIn looks
 * the pattern up by them.
 */
const patterns = table.map(([name, zh, en]) => ({ name, zh: new RegExp(zh), en: new RegExp(en) }));

/**
 * "she told me to go" fits both "wantsMe" and "said"; the first stands higher and wins. A new row
 * therefore belongs above the broader ones it overlaps with. Gives undefined when no row fits.
 */
export const deedIn = (text: string, lang: Lang) => patterns.find((each) => each[lang].test(text))?.name;

/**
 * Whole words only, so "there" doesn't count as her. Objects count as well as subjects: "he called
 * her" is found in both lists and ends as they.
 */
const women =
  /\b(she|her|mom|mommy|mother|grandma|grandmother|wife|girlfriend|sister|daughter|aunt|niece|granddaughter)\b/;
/**
 * With his in this list, "his wife" also sets both and ends as they.
 */
const men =
  /\b(he|him|his|dad|daddy|father|grandpa|grandfather|husband|boyfriend|brother|son|uncle|nephew|grandson)\b/;

/** How English speaks of whoever did it; of two it's left open. */
export function pronounsIn(text: string) {
  const [she, he] = [women.test(text), men.test(text)];
  // Equal means both or neither: "my boss" is in neither list and gets they as well. Past this
  // line exactly one is true, so looking at `she` is enough.
  if (she === he) return { they: "they", them: "them" };
  return she ? { they: "she", them: "her" } : { they: "he", them: "him" };
}
