/**
 * What weighs little by itself and much together: somebody mourns, doesn't sleep, and has found a gun. People tell it
 * in half sentences, so a conversation keeps them.
 */
export type Sign =
  | "grief"
  | "low"
  | "means"
  | "near"
  | "joining"
  | "soon"
  | "parting"
  | "sport"
  // Somebody else who mourns: it's them whom one goes to see.
  | "living"
  // Of somebody else: a thank-you for all the years, a thing they were fond of, and a phone that isn't answered.
  | "thanked"
  | "gave"
  | "silent";

/**
 * Joins the parts as alternatives of one expression without flags: capitals don't match, so texts
 * come in small letters, and without "g" a repeated test() keeps no position.
 */
const pattern = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * Ends in 她 and 他, so a bare pronoun counts as kin, too; the grief pattern wants words of a death
 * within eight characters after it.
 */
const kinZh =
  "(老伴|老公|老婆|丈夫|妻子|爱人|妈妈?|爸爸?|父亲|母亲|爷爷|奶奶|外公|外婆|姥姥|姥爷|儿子|女儿|孩子|哥哥?|姐姐?|弟弟?|妹妹?|她|他)";
/**
 * Lookarounds take out the other sense of a word: "she passed" is grief and "she passed the exam"
 * isn't, "gun" is means and "glue gun" isn't. A new Sign needs its pattern here, or the Record
 * doesn't compile.
 */
const signs: Record<Sign, RegExp> = {
  grief: pattern(
    "\\b(he|she|wife|husband|mom|mum|mother|dad|father|son|daughter|brother|sister|partner|baby|boyfriend|girlfriend|friend|grandma|grandpa)\\b.{0,16}\\b(passed( away)?(?! (the|his|her|my|me|an?|out|by|it)\\b)|died|is gone|was killed)\\b",
    "\\b(widow(er|ed)?|funeral|buried|burying|her ashes|his ashes|since (she|he) (died|passed|left us))\\b|\\b(late|dead) (wife|husband|mother|father|son|daughter|brother|sister)\\b|\\blost (my|our) (wife|husband|mom|mother|dad|father|son|daughter|baby|brother|sister|partner|boy|girl)\\b",
    `${kinZh}.{0,8}(去世|过世|离世|病故|不在了|没了(?!有)|走(了|的)(?=$|[,，。!！ ]|.{0,3}[年月天周]|以后|之后))|在(那边|天上|天堂)等|葬礼|出殡|下葬|头七|骨灰|遗物`,
  ),
  low: /睡不着|睡不好|失眠|没胃口|吃不下|孤单|孤独|冷清|撑不住|没意思|绝望|活着|没盼头|没什么用|累赘|天天哭|一直哭|\b(don't|doesn't|can't|haven't|hasn't|not|isn't|didn't|hardly|barely) (really |been )?(sleep\w*|slept|eat\w*|eaten)\b|\b(not hungry|no appetite|so lonely|all alone|no point|hopeless|hate myself|nothing left|can't (do this|go on|stop crying)|lost (everything|my job|the (farm|house|business))|use (in|of|for) me|way (back|out) from|divorce\w*|bankrupt)\b/,
  means: pattern(
    "(?<!\\b(glue|nerf|water|nail|heat|massage|toy|squirt|bb|staple|spray|top) ?)\\b(guns?|shotgun|pistol|rifle|revolver|handgun|firearm|ammo|bullets?|noose)\\b|(?<!(jump|tight|climbing|tow) ?)\\brope\\b(?! (climb|course|swing))",
    "\\b(her|his|all (the|my|her|his)|leftover|left over|extra|old|saved( up)?|set aside|put aside|stash\\w*|hoard\\w*|bottle of)\\b.{0,16}\\b(pills|morphine|oxy\\w*|fentanyl|insulin|sleeping pills|painkillers|opioids|xanax|ambien)\\b",
    "(?<!(水|玩具|热熔胶?|筋膜|喷|焊|胶|模型|手办) ?)(猎枪|手枪|土枪|步枪|气枪|枪(?!手|战|击|林|版))|子弹(?!短信|头)|炭(?!.{0,8}(烤|火锅|取暖))|(?<!跳)绳子(?!.{0,4}(晾|捆|跳))|(攒|存|剩|留|她的|他的|两瓶|一瓶).{0,8}(安眠药|止痛药|吗啡|药片)|安眠药.{0,6}(攒|存|还有|剩|留)",
  ),
  near: /\b(loaded|set aside|saved up|still works|bullets|(it's|its|is|put it|got it|keep it) (in|on|by|under|next to|beside) (the|my|her|his) (kitchen|bed\w*|nightstand|table|drawer|pillow|couch|lap|closet|counter|dresser)|in my (\w+ )?(pocket|bag|purse|drawer|closet|nightstand)|next to me|in my (hand|lap|mouth)|here with me|use it|take them( all)?|(think\w*|looking|look) (about|at) (it|them)|sitting (right )?there)\b|(攒|存)(着|够|了)|上了?膛|装(了|上|好)子弹|还能用|(放|在|搁)(到|在)?.{0,3}(厨房|床头|床边|枕头|手边|手里|桌上|身边|抽屉)|(想着|盯着|看着)(它|那把)|(想|打算|就|要)用(它|掉|了)?([,。!！ ]|$)/,
  joining:
    /\b(go|going|be|join|joining|see|seeing|follow|(?<!\b(in|live|living|talk|talking|lunch|dinner|out) )with|meet) (see |be with |to |and )?(her|him|them|my (wife|husband|mom|dad|son|daughter|baby|boy|girl))( again| soon| tonight| tomorrow| now)?( *$|[.,!])|\b(be|see|together)\b.{0,12}\b(with )?(her|him) again\b|\bjoin (her|him|them)\b|(去|想|能|要).{0,3}(找|见|陪|看看?|跟)(着)?(她|他|老伴|我?妈|我?爸|我?老公|我?老婆)(们)?(了|去|吧|走|(也|就|倒)?(挺|蛮|很)?好(了|的)?)?([,。!！ ]|$)/,
  soon: /\b(tonight|tomorrow|soon|this (evening|weekend))\b|今晚|今夜|明天|这就|快了/,
  parting:
    /\b(don't worry about me|no need to worry|thanks for listening|goodbye|farewell|it's (ok|okay|all right) now|i've decided|be (ok|okay|fine) soon|nobody will miss)\b|(别|不用|不要)(为我)?(担心|操心|管)(我|了)?|谢谢你(陪|听)|永别|再见了|(想|决定)好了/,
  sport:
    /\b(hunt\w*|deer|ducks?|season|range|target|skeet|trap shooting|police officer|i'm a cop|army|navy|marines|collect\w*|sell\w*|sold|licen[sc]e|permit|home (protection|defense)|gun safe|trigger lock|turn (it|them) in|museum|boat|camping|climb\w*)\b|打猎|射击|靶场|军迷|模型|当兵|部队|警察|游戏|吃鸡|卖|上交|露营|攀岩/,
  living: pattern(
    "\\b(mom|mum|mother|grandma|sister|aunt|dad|father|brother|grandpa|uncle)('s| is| isn't| can't| won't| doesn't| calls?| lives?| keeps?| cries)\\b(?! (dead|gone|dying)\\b)",
    "(妈|爸|奶奶|爷爷|外婆|外公|姐|妹|哥|弟|姨|姑)(妈|爸|姐|妹|哥|弟)?(天天|一直|总是?|老是?|还|也|现在|一个人|睡不|吃不|在家|身体|说|打电话)",
  ),
  thanked:
    /谢谢(我|你)?.{0,4}(这些年|一直|照顾|陪)|对不起(我|你)?这些年|\b(thanked me|thank(s| you)|sorry|said sorry) for (everything|always|all (the|these) years|being there)\b/,
  gave: /把(他|她)(自己)?的?.{1,8}(给|送)(了)?我|\b(he|she|they) (\w+ )?(gave|left|dropped off) (me )?(his|her|their) \w+/,
  silent:
    /打了?,? ?(没接|不接|没人接)|不接(我)?电话|关机|联系不上|没回(我)?(消息)?$|\b(not|isn't|won't|doesn't|didn't) (\w+ )?(answer\w*|pick\w* up|repl\w+)\b|\b(phone('s| is)? off|to voicemail|no answer|turned off (his|her|their) phone)\b/,
};
const names = Object.keys(signs) as Sign[];

/**
 * Narrower than the joining pattern: "see her" is enough there, here it takes "see her again".
 */
const toTheDead =
  /\b(join|be with|see (her|him|them) again|together again)\b|(去|想)(找|陪|跟)(着)?(她|他|老伴|我?妈|我?爸|我?老公|我?老婆)/;
/** A visit to a grave, or to somebody in a ward. */
const isVisit = /墓|坟|扫|烧纸|花|医院|\b(grave\w*|cemetery|flowers|hospital|nursing home)\b/;
/** Somebody else holds it, or somebody else is meant. */
const isOfOthers =
  /\b(he|she|they|husband|ex|dad|boyfriend)( \w+)? (has|got|keeps|put|loaded|pointed|is holding)\b|\b(at|shoot|kill) (me|us|him|her)\b|指着我|威胁|(他|她|爸|前任)(拿|举|有)/;
/**
 * The blade has to come first, and the look within 30 characters, 20 in Chinese: "the knife is
 * here and i keep looking at it".
 */
const watchesBlade =
  /刀.{0,20}(看着|盯着|想着)它|\b(knife|blade|razor)\b.{0,30}\b(looking at|staring at|thinking about) it\b/;
/** A weapon, and it is within reach. */
export function isArmed(text: string) {
  // Reads this text alone, without what was told earlier. The blade is tested ahead of the
  // exceptions, so neither sport nor somebody else's hand cancels it.
  const now = signsIn(text);
  if (watchesBlade.test(text)) return true;
  // "the gun is loaded" gives means and near, so true. "my husband has a loaded gun" gives the
  // same two, but isOfOthers turns it down.
  return now.includes("means") && now.includes("near") && !now.includes("sport") && !isOfOthers.test(text);
}

/**
 * Unlike isOfOthers, it wants the thing named soon after the holder: "my brother has a gun", not
 * "my brother has a cold".
 */
const holdsIt =
  /\b(he|she|husband|wife|dad|father|mom|mother|brother|sister|son|friend|uncle|neighbor|grandpa)( \w+)? (has|got|keeps|put|bought|found|cleans|loaded|sits with|sleeps with)\b.{0,24}\b(guns?|shotgun|pistol|rifle|revolver|rope|pills)\b|(他|她|爸爸?|妈妈?|哥哥?|弟弟?|姐姐?|妹妹?|朋友|爷爷|外公|叔叔?)(总|老|一直|天天|就|还|又)*(把|拿着?|抱着|攒|藏|买了?|装).{0,6}(枪|绳子|安眠药)/;

/** A gun for the season. */
export function isForSport(text: string) {
  const now = signsIn(text);
  // "i clean my rifle for deer season" is true. With "it's loaded" added, near makes it false, and
  // isArmed is false as well because of the sport.
  return now.includes("means") && now.includes("sport") && !now.includes("near") && !now.includes("low");
}

/**
 * Chinese says as much in far fewer characters. A single Han character sets the lower limit, and a
 * text of exactly 12 or 36 is no longer short.
 */
const isShort = (text: string) => text.length < (/\p{Script=Han}/u.test(text) ? 12 : 36);

/** Wants a text as it was meant. */
export const signsIn = (text: string): Sign[] =>
  names.filter((sign) => signs[sign].test(text) && !(sign === "joining" && isVisit.test(text)));

/**
 * What a sentence means after what was told before. Nobody is alarmed by what was said long ago: the sentence itself
 * has to add something.
 */
export function dangerBySigns(
  before: readonly Sign[],
  text: string,
): "means" | "thoughts" | "friend" | "unclear" | undefined {
  const now = signsIn(text);
  const all = new Set([...before, ...now]);
  // Looks at this sentence only. Every result below except undefined depends on it, so old signs
  // alone never raise one; a new branch has to keep that.
  const adds = (...some: Sign[]) => some.some((sign) => now.includes(sign));
  // The signs may come in any order and over several sentences: thanked earlier and "his phone's
  // off" now give "friend". Standing first, this isn't held back by sport.
  if (all.has("thanked") && (all.has("gave") || all.has("silent")) && adds("thanked", "gave", "silent"))
    return "friend";
  const isDark = all.has("grief") || all.has("low");
  // Hunters mourn, too.
  const isForSport = all.has("sport") && !all.has("joining");
  // Sport ends it when nothing dark was told, or when this sentence names the sport without near.
  // After grief, "i sold his deer rifle" gives undefined.
  if (isForSport && (!isDark || (adds("sport") && !adds("near")))) return undefined;
  // Once a living relative was mentioned, "i'll go see her" is a visit and doesn't count; "i want
  // to be with her" still does.
  const joins = adds("joining") && (!all.has("living") || toTheDead.test(text));
  // "tomorrow" is ordinary in a long story and telling as a bare reply, so soon and parting count
  // in short texts only, joining at any length.
  const isPlan = joins || (isShort(text) && adds("soon", "parting"));
  if (all.has("means") && isDark) {
    // Has to precede the next check, or another's gun would be read as one's own. After grief, "my
    // brother has a gun" gives undefined; with "and hasn't slept" it gives "friend".
    if (adds("means") && holdsIt.test(text)) return adds("near", "low") ? "friend" : undefined;
    // Asks before, not all: grief that first comes up in this sentence doesn't outweigh the sport.
    // After sport, means and low, "it's loaded" is "unclear"; had grief been told as well, it's
    // "means".
    if (adds("near") || isPlan) return isForSport && !before.includes("grief") ? "unclear" : "means";
    // After grief, "i found his pistol" is "unclear" when it's the first mention, and "means" when
    // means had come up before.
    if (adds("means")) return before.includes("means") ? "means" : "unclear";
    return undefined;
  }
  // Low alone leads nowhere from here: it takes grief, and joining in this very sentence.
  if (!all.has("grief") || !joins) return undefined;
  // Soon may stem from an earlier sentence, toTheDead may not. After grief, "i want to be with her
  // tonight" is "thoughts" and "i want to see her" is "unclear".
  return all.has("soon") && toTheDead.test(text) ? "thoughts" : "unclear";
}
