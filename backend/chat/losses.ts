/*
 * Recognises that a message tells of a death, works out who died and picks words of condolence.
 * Two checks decide: nothing in `otherwise` may fit, and something in `losses` must. condole turns
 * mourning on through what it returns, reads it from memory on later messages, and can turn it off
 * again. mournsSomebody rests on the same two checks but leaves out animals, the unborn and deaths
 * at work.
 */
import {
  condolence,
  condolenceAtWork,
  condolenceForAnimal,
  condolenceForUnborn,
  mistaken,
} from "#/backend/texts/chat/listening";
import { capital } from "#/backend/texts/words";
import type { Topic } from "./memory";
import { asks } from "./questions";
import type { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

/**
 * Spliced into patterns of losses, isOfAnimal and nameOf, so a word added here changes all three.
 */
const personZh =
  "(?:爸|妈|爹|娘|父亲|母亲|爷爷|奶奶|外公|外婆|姥姥|姥爷|老伴|老公|老婆|老头子?|老太[婆太]|丈夫|妻子|先生|太太|爱人|儿子|女儿|孩子|宝宝|哥|姐|弟|妹|叔|伯|舅|姨|姑|婶|朋友|同学|同事|老师|邻居|病人|患者|他|她)";
/** 他昨晚死了, and not 他做的菜香死了. */
const diedZh =
  "(?<=[们爸妈爹娘亲爷奶公婆伴头夫妻太人子儿孩宝哥姐弟妹叔伯舅姨姑婶友学事师居患他她它猫狗兔鱼鸟鹉鼠龟物咪财天晚早年月夜晨里上午周后久经就也都刚然前病摔撞淹烧自给车])死了";
/**
 * 它 is listed here and not among the persons, so 它死了 is about an animal.
 */
const animalZh = "(?:猫|狗|兔子?|鱼|鸟|鹦鹉|仓鼠|乌龟|宠物|它|毛孩子|咪|旺财)";
const animalEn = "(?:dog|cat|puppy|kitten|hamster|rabbit|bunny|fish|goldfish|bird|parrot|turtle|horse|pet)";

/** A dead phone is no loss of this kind, and "lost" may mean in the store. */
const otherwise =
  /会不会|是不是|害怕|我怕|担心|千万别|差点|险些|几乎|除非|要是|如果|万一|等我|等(?:他|她)|手机|电脑|电视|主角|剧里|电影|小说|游戏|\b(almost|nearly|everyone|everybody|we all|they all|the whole class) (just |literally )*(died|dead)\b|\b(unless|if) \w+ (died|dies|is dead)\b|\bover (my|her|his) dead body\b|\bdied (laughing|of (laughter|embarrassment|boredom|shame))\b|\b(the|our|this|that) (?!(\w+ )?(patients?|residents?|baby|babies|twins|kids?|child|man|woman|guy|girl|boy|lady|neighbor|teacher|dogs?|cats?|pupp(y|ies)|kittens?|hamster|rabbit|bunny|fish|goldfish|birds?|parrot|turtle|horse|cow|hens?|chickens?|old \w+)\b)\w+ (\w+ )?(just |finally )?(died|is dead)\b|\b(phone|battery|laptop|car|engine|furnace|heater|boiler|fridge|freezer|washer|dryer|dishwasher|truck|mower|printer|router|computer|tv|wifi|plants?|conversation|character|game|level|movie|show)('s)? (just |has |have )?(died|dead|is dead)\b|\bpassed (my|the|his|her|a|an|all|with|out|by|me|it|math|chemistry)\b/;

/**
 * One match is enough, and some are broad: "died" alone fits "my phone died", which `otherwise`
 * has to rule out. 走了 may just mean leaving, so it needs a person and mostly a time as well:
 * 老伴三月走的 fits by 老伴 and 月走的, while 我先走了 names nobody. A g flag on any of these would make test
 * remember its place from one message to the next.
 */
const losses: readonly RegExp[] = [
  /走了(?:一|两|三|几)?(?:个|位)?(?:病人|患者|老人)|送走了.{0,4}(?:爸|妈|爷|奶|外公|外婆|猫|狗)|去世|过世|离世|病逝|逝世|走了以后就剩我|没(救|抢救)(回来|过来|活)|下葬|葬礼|出殡|火化|头七|遗物|追悼|安乐死|流产了|胎停/,
  new RegExp(
    `${personZh}(?!们?的).{0,10}(?:(?:年|月份?|天|周|星期.?|昨天|昨晚|今天|早上|夜里|凌晨|前天|刚刚?|突然)(?:就|才|刚|先)?走(?:了|的)(?!路|神|红)|(?:年|月份?|星期.|周.|春天|夏天|秋天|冬天)没的|走了.{0,3}[一二三四五六七八九十几两半\\d]+.{0,2}(?:年|个月|天|周)|不在了|没了|${diedZh})`,
  ),
  /送走了?(我|我们)?(家|的)?.{0,3}(猫|狗)(?!粮)/,
  new RegExp(`${animalZh}.{0,8}(?:${diedZh}|不在了|去了?汪星|去了?喵星|去世)`),
  /(老伴|老公|老婆|奶奶|爷爷|外婆|外公|姥姥|姥爷)(已经|也)?走了(?!路|神|红)/,
  /(?<!\b(if|until|before) \w+ )\b(died|passed (away|on)|passed (last|this|in|yesterday|today|tonight|a|two|three|\w+ \w+ ago))\b/,
  /\b(he|she|(my|our) \w+|grandma|grandpa|mom|mum|dad) (just )?passed[.! ]*$/,
  /\b(we|i) (\w+ )?(buried|cremated) (my|our|him|her|\w+ (yesterday|today|last))\b|\b(his|her|my \w+'s|the) (funeral|wake|memorial|ashes|burial)\b/,
  /\bi(('ve)? (just )?| have )lost my (mom|mum|mother|dad|father|husband|wife|son|daughter|brother|sister|grand\w+|aunt|uncle|baby|best friend|partner)\b(?! in | at )/,
  /\b(has been|'s been|have been|is) dead (for|since|\w+ (days?|weeks?|months?|years?))\b/,
  /\b(my|our) (?!arms?\b|legs?\b|foot|feet|hands?\b|back\b|brain|butt|thumbs?\b|voice|social|love life|hair)\w+( is|'s) dead\b(?! (to|tired|inside|set|wrong))|\b(miscarr\w+|stillborn|lost the baby|i'?m a widow(er)?)\b/,
  /\b(we|i) lost (him|her)\b.{0,12}\b(ago|last|in|to|this|yesterday|today)\b|\b(we|i) lost (a|an|two|three|four|another|our) (\w+ )?(patients?|residents?)\b/,
  /\b(my|our) (late|dead) (husband|wife|mom|mum|mother|dad|father|son|daughter|brother|sister|grand\w+|aunt|uncle|partner|friend)\b/,
  /\b(has been|'s been) gone (for )?\w+ years? (today|tomorrow|(this|on|next) \w+day)\b|\b(he|she)('d| would) have (been|turned) (\d+|(twen|thir|for|fif|six|seven|eigh|nine)ty)\b/,
  /\b(he|she|he's|she's)\b.{0,8}\bin the ground\b|\b(had to|we) put (him|her|(my|our) \w+) (down|to sleep)\b|\b(he|she|the patient) didn't make it\b(?! to)/,
];

/** Tells that somebody has died, in any of the ways in which people say it. */
const tellsOfDeath = (text: string) => !otherwise.test(text) && losses.some((words) => words.test(text));

/**
 * Serves condole twice: in mourning these words take the death back, and otherwise they prevent
 * condolence. 还在 has to end its clause, so 还在哭 doesn't count.
 */
const isAlive =
  /没(有)?死|还活着|(没|不是)(去世|过世|走|死)|好好的|还在(呢|啊)?(?=[!。, ]|$)|(什么|啥|哪来的?)节哀|\b(isn't|not|aren't|wasn't|ain't) (dead|dying)\b|\b(nobody|no one|she didn't|he didn't) (has )?die[ds]?\b|\bstill alive\b|\b(he|she|they|mom|dad|it)('s| is|'re| are) (fine|okay|ok|alive|right here|just)\b/;

const isOfUnborn = /流产|胎停|\b(miscarr\w+|stillborn|lost the baby)\b/;
const isAtWork = /病人|患者|\b(patient|resident|client)s?\b/;
/**
 * The animal named may not be the one who died. In Chinese it counts if no person comes after it,
 * or if 死了 follows closely: 猫死了，妈妈很难过 is about the cat, 猫陪着奶奶，奶奶去世了 is not. In English, naming one
 * is enough.
 */
const isOfAnimal = new RegExp(`${animalZh}(?:(?!.*${personZh})|[^,，。]{0,4}${diedZh})|\\b${animalEn}\\b`);

/** Somebody they knew is dead, whatever else is asked about them. */
export const mournsSomebody = (text: string) =>
  tellsOfDeath(text) && !isOfAnimal.test(text) && !isOfUnborn.test(text) && !isAtWork.test(text);

/** Whom it's about, as they can be asked for. */
function nameOf({ written, text, lang, meaning }: Talk) {
  // In "her husband died", "her" only says whose husband it was, so it is passed over and the
  // answer becomes "they".
  const pronoun =
    lang === "zh" ? /[他她]/.exec(text)?.[0] : /\b(he|she|him|her)\b(?! \w+ (died|passed))/.exec(text)?.[0];
  if (lang === "zh") {
    const noun = new RegExp(personZh).exec(text)?.[0];
    // A noun of one character isn't used: unless meaning.who is set, 我哥去世了 falls through to 对方.
    return meaning.who ? `你${meaning.who.noun}` : ((noun && noun.length > 1 ? noun : pronoun) ?? "对方");
  }
  // What follows 's tells a possessive from a short "has" or "is": "my sister's husband died"
  // gives "sister's husband", but "my sister's been gone a year" gives "sister".
  const noun =
    /\b(?:my|our) (?:late )?((?:best |little |big |older |younger )?(?:[a-z]+'s (?!died|dead|passed|gone|just|been))?[a-z]+)\b(?!'s (?!died|dead|passed|gone|just|been))/.exec(
      text,
    )?.[1];
  const kin = /\b(mom|mum|dad|mother|father|grandma|grandpa) (?:just |has |had )?(?:died|passed)\b/.exec(
    text,
  )?.[1];
  // A relative right before the verb wins over the noun after "my": "my boss knows grandma died"
  // gives "your grandma".
  if (kin ?? noun) return `your ${kin ?? noun}`;
  // Only the first word can be a name: "ray's been dead three years now" gives "Ray". Pronouns fit
  // the pattern too, so the next line sorts them out.
  const name = /^(\p{L}+?)(?:'?s| has)? (?:just |been )*(?:died|passed|dead)\b/iu.exec(written.trim())?.[1];
  if (name && !/^(he|she|they|it|somebody|someone|who|and|just)$/i.test(name)) return capital(name);
  return pronoun ? (/^h(e|im)$/.test(pronoun) ? "he" : "she") : "they";
}

const grief: Topic = { moment: "just-died" };

/** A death is met at once, whatever was talked about before, and the rest of the conversation knows of it. */
export function condole(talk: Talk, speaker: Speaker): Told | undefined {
  const { text, memory } = talk;
  // Has to come before the check below, which gives up on the same words. If the speaker has
  // nothing to say, mourning stays on.
  if (memory.isMourning && isAlive.test(text)) {
    const content = speaker.say(mistaken);
    return content ? { content, isMourning: false, topic: {} } : undefined;
  }
  if (isAlive.test(text) || asks(text) || !tellsOfDeath(text)) return undefined;
  const who = nameOf(talk);
  // A text can fit several kinds, and the first one wins: "a patient lost the baby" gets the words
  // for the unborn. Once in mourning, the kinds no longer matter and the first condolence is left
  // out.
  const lines = memory.isMourning
    ? condolence.slice(1)
    : isOfUnborn.test(text)
      ? [condolenceForUnborn]
      : isAtWork.test(text)
        ? [condolenceAtWork]
        : isOfAnimal.test(text)
          ? [condolenceForAnimal]
          : condolence;
  const content = speaker.say(lines, { who, was: who === "they" ? "were" : "was" });
  // Mourning is turned on for an animal or a patient too.
  return content ? { content, isMourning: true, topic: grief } : undefined;
}
