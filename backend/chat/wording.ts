/*
 * Finds in a message what somebody wants to say to another person and builds a reply from it.
 * word() looks in the message itself, then in the last turns, then for a heavy matter that calls
 * for comfort. A finding is a purpose with values, and pick() gets the wording of that purpose
 * together with them. agree() does the same for “should I …?”, but only for wishes that pass both
 * isSafe and isRisky. Both give undefined when they have nothing to offer.
 */
import { toldBack, wishIn } from "#/backend/texts/answers/asked";
import { isUnwise } from "#/backend/texts/answers/verdict";
import { type Purpose, wording } from "#/backend/texts/chat/wording";
import { capital } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Lang } from "#/contract/common";
import { actOf } from "./act";
import type { Meeting } from "./meet";
import { asks, asksForWords } from "./questions";
import { pick, told } from "./respond";
import type { Talk, Told } from "./talk";

// "How do I tell my mom I failed math?": what somebody wants to say, in words that they can use.

type Wanted = { purpose: Purpose; values?: Readonly<Record<string, string>> };

/**
 * Has no capturing group, because wantedIn() takes group 1 as the words to say. The middle is
 * lazy: in “tell my friend her dress is too short” the person ends at “friend”.
 */
const someone =
  "(?:him|her|them|people|everyone|everybody|someone|somebody|mom|dad|(?:my|the|our|a|an|his|her|their) (?:[a-z'-]+ ){0,2}?[a-z'-]+|(?!if|whether|when|what|which|why|how|who|the|a|my)[a-z]+)";
/**
 * Group 1 is the task without an ending that only tells manner or time: “how do i tell him i like
 * him without crying” gives “tell him i like him”.
 */
const asked =
  /\b(?:how (?:do|should|can|could|would) (?:i|we|you)|how to|what (?:do|should|can|would) i)(?: even| ever| nicely| politely)? (.+?)(?: (?:without|nicely|politely|gently|over text|by text|in a nice way|so (?:that )?(?:he|she|they)|before|when|if)\b.*)?[?.! ]*$/;
/** It begins a sentence of its own, and says something. */
const sentence =
  "(?:that )?((?:i|we|he|she|it|they|there|you)(?:'\\w+)? .+|(?:the|my|our|his|her|their|a) .*(?:\\b(?:is|are|isn't|was|were|will|has|have|had|can't|won't|broke|died|left|fell|got|\\w{2,}ed)\\b|'s \\w).*)";

/**
 * The slot names the value that group 1 becomes; a way without a slot gives its purpose alone.
 */
type Way = readonly [purpose: Purpose, words: RegExp, slot?: "said" | "topic" | "asked" | "deed" | "offered"];

/**
 * The first way that fits wins, so narrow ones stand before wide ones. “ask a girl to dance” must
 * meet offer before request, which would make “Could you dance?” of it, and “ask my boss for a day
 * off” must meet leave before the request with “for”.
 */
const english: readonly Way[] = [
  ["refuse", /^(?:say no\b|tell .{1,20} no$|turn .*down|decline|refuse|get out of|back out|cancel)/],
  ["sorryFor", /^(?:apologize|say (?:i'm )?sorry)(?: to .{1,24}?)? for (\w+ing .+|the .+)$/, "deed"],
  ["sorry", /^(?:apologize|say (?:i'm )?sorry|make it up to)\b/],
  ["leave", /^ask (?:.+ )?for (?:a day|some time|time|tomorrow|\w+day|a week|a few days|\w+ days) off/],
  ["borrow", /^ask (?:.+ )?(?:to borrow|for (?:some )?money|for a loan|to lend)/],
  [
    "offer",
    new RegExp(`^ask ${someone} to ((?:dance|hang out|go|come|get|grab|eat|play|meet|watch) ?.*)$`),
    "offered",
  ],
  ["invite", new RegExp(`^(?:ask ${someone} (?:out|to (?:dinner|lunch|coffee|prom))|invite)\\b`)],
  ["request", new RegExp(`^(?:tell|ask) ${someone} ((?:not )?to (?!do ).+)$`), "asked"],
  ["request", new RegExp(`^ask (?:${someone} )?(for .+)$`), "asked"],
  ["tell", new RegExp(`^(?:tell|explain to|break it to|say to) ${someone} ${sentence}$`), "said"],
  [
    "about",
    new RegExp(
      `^(?:(?:tell|talk to|speak to|talk with) ${someone} about|bring up) ((?:the|my|our|his|her) .+)$`,
    ),
    "topic",
  ],
  [
    "omen",
    /^(?:say|write|text|answer|reply|respond)\b.*\b(?:(?:should|need to|have to) talk|my office|call me)\b/,
  ],
  ["reply", /^(?:(?:say|write|text|answer)(?: \w+)? back|reply|respond|answer)\b/],
  ["thank", /^thank\b/],
  ["comfort", /^(?:comfort|cheer up|cheer .+ up|console)\b/],
  [
    "greet",
    /^(?:start (?:a conversation|talking)|approach|say hi(?!.* in \w+$)|make friends|talk to (?:a|new|strangers?|people|someone|the new|my neighbors?)\b)/,
  ],
];

const how = "(?:怎么|如何|怎样)";
const to = "(?:跟|和|对|给|向)[^。,]{1,8}?";
/**
 * After 告诉 no verb marks where the person ends, so it takes a list of people: 告诉我妈我挂科了 splits into
 * 我妈 and 我挂科了.
 */
const close =
  "(?:他们?|她们?|孩子们?|(?:我|我们|我家)?(?:爸妈|妈妈?|爸爸?|老公|老婆|男朋友|女朋友|男友|女友|朋友|儿子|女儿|婆婆|公公|老板|领导|同事|室友|老师|家里人?))";
/**
 * These run on the whole message. Order counts here too: 裁员的事 and 别半夜打游戏 would also fit tell, and
 * be quoted as statements, if about and request did not come first.
 */
const chinese: readonly Way[] = [
  ["refuse", new RegExp(`${how}[^。,]{0,8}(?:拒绝|说不(?!出|清|好)|推掉|推辞|回绝|婉拒)`)],
  ["sorryFor", new RegExp(`^(我[^。,]{3,})[。, ]+.*${how}[^。,]{0,8}(?:道歉|赔不是|认错|说对不起)`), "deed"],
  ["sorry", new RegExp(`${how}[^。,]{0,8}(?:道歉|赔不是|认错|说对不起)`)],
  ["leave", new RegExp(`${how}[^。,]{0,8}请假`)],
  ["borrow", new RegExp(`${how}[^。,]{0,8}借[^。,]{0,5}[钱块千万]`)],
  [
    "offer",
    new RegExp(
      `(?:${how}|想|要)[^。,]{0,2}约[^。,]{1,5}?(?:一起|出来|出去)?((?:去|吃|看|喝|打|玩|逛|跳|爬|滑|唱|跑)[^怎该。,]{1,6})`,
    ),
    "offered",
  ],
  ["invite", new RegExp(`${how}[^。,]{0,4}约(?:他|她|人|同事|朋友|女生|男生)|想约.{1,12}${how}(?:开口|说)`)],
  ["omen", new RegExp(`(?:办公室|谈谈|聊聊|有事找你).*${how}[^。,]{0,4}回`)],
  ["reply", new RegExp(`(?:${how}|该)[^。,]{0,4}回(?:[他她]|复|信|消息|呢|好|合适|$)`)],
  ["greet", new RegExp(`${how}[^。,]{0,8}(?:搭话|搭讪|打招呼|开场|聊起来|破冰)`)],
  ["thank", new RegExp(`${how}[^。,]{0,4}(?:感谢|谢谢|谢(?:他|她|人))`)],
  ["comfort", new RegExp(`${how}[^。,]{0,4}安慰`)],
  ["request", new RegExp(`${how}(?:${to}(?:说|讲|提)|叫.{1,4}?)((?:别|不要|少|小声|早点|安静).+)$`), "asked"],
  ["about", new RegExp(`${how}${to}(?:说|讲|提|开口|解释|交代)起?([^。,]{1,12}的事)`), "topic"],
  [
    "tell",
    new RegExp(
      `${how}(?:才能)?(?:${to}(?:说|讲|解释|交代|坦白)|告诉${close})((?![出起呢吧啊好才清明一得话])[^。,]{3,})$`,
    ),
    "said",
  ],
  [
    "tell",
    new RegExp(`([^。,]{4,})[。, ]+(?:该|要|可|不知道|那)*${how}(?:${to}(?:说|讲|开口)|告诉${close})$`),
    "said",
  ],
];

/** As one says it to whoever it is for. */
function spoken(words: string, { lang, written, meaning }: Talk, isDeed = false) {
  // Drops a closing 呢 or 才好, which belongs to the question, and turns a leading 他 or 她 into 你:
  // 她裙子太短了 becomes 你裙子太短了.
  if (lang === "zh")
    return words.replace(/[呢啊呀吧]+$|(才|比较)?(好|合适)$/, "").replace(/^[他她](?=.)/, "你");
  // “her” before another word stays, since it may be a possessive as in “her vase”. With no known
  // gender, “him” is what turns into “you”.
  const object = { male: /\bhim\b/g, female: /\bher\b(?! [a-z])/g }[meaning.who?.gender ?? "male"];
  // Words typed with a capital, except at the very start. The patterns work on lower case, so the
  // last step has to turn “marcus” back into “Marcus”.
  const names = written.match(/(?<=\S )[A-Z][a-z]+/g) ?? [];
  // In a deed each his, her or their followed by a word becomes “your”: “missing his birthday”
  // gives “missing your birthday”. Otherwise only a leading one does, so “her dress is too short”
  // changes while “i broke her vase” keeps its owner.
  const own = words
    .replace(isDeed ? /\b(his|her|their) /g : /^(his|her|their) /, "your ")
    .replace(object, "you")
    .replace(/\bi\b/g, "I")
    .replace(/\b(mon|tues|wednes|thurs|fri|satur|sun)day\b/g, capital);
  return names.reduce((text, name) => text.replaceAll(name.toLowerCase(), name), own);
}

const asRequest = (words: string, lang: Lang) =>
  lang === "zh"
    ? `能不能${words}`
    : words.replace(/^for /, "could I get ").replace(/^(not )?to /, "could you $1");

/** "I failed math." "How do I tell my mom?" */
const deed = {
  zh: /^我(?!觉得|想|怕|不|也|就|该|没|[妈爸们家老儿女孙朋同哥姐弟妹])[^。,?!]{3,18}$/,
  en: /^(i|we) (?!think|guess|know|don't|mean|feel|hope|wish|want|am|just want)[^?!,.]{4,50}$/,
};

function wantedIn(text: string, talk: Talk): Wanted | undefined {
  const { lang } = talk;
  // Without a “how do I” or its like, an English question is empty here and no way fits. End marks
  // go, because many patterns are tied to the end with $.
  const question = (lang === "zh" ? text : (asked.exec(text)?.[1] ?? "")).replace(/[?？.。! ]+$/, "");
  for (const [purpose, words, slot] of lang === "zh" ? chinese : english) {
    const found = words.exec(question);
    if (!found) continue;
    const said = found[1] ? spoken(found[1], talk, slot === "deed") : "";
    const value = slot === "asked" ? asRequest(said, lang) : said;
    // said and asked begin a quoted sentence and get a capital; topic, deed and offered land
    // inside one, as “missing your birthday” does.
    return { purpose, ...(slot && { values: { [slot]: /said|asked/.test(slot) ? capital(value) : value } }) };
  }
  return undefined;
}

const lately = 3;
/** "So what do I write?" is about what was asked just now, or told. */
function wantedBefore(talk: Talk): Wanted | undefined {
  if (!asksForWords(talk.text)) return undefined;
  // The newest turn comes first, so the latest matter wins. slice() makes a copy, or reverse()
  // would turn the talk's own list around.
  for (const { asked } of talk.turns.slice(-lately).reverse()) {
    const text = asMeant(asked);
    const found = wantedIn(text, talk);
    if (found) return found;
    if (deed[talk.lang].test(text) && !asks(text))
      return { purpose: "tell", values: { said: capital(spoken(text, talk)) } };
  }
  return undefined;
}

/** 戴墨镜去行不行, 要不先问问他: in Chinese few ask "may I". */
const proposedZh =
  /^(?:那|你说|我|是不是|就|再|先)*([^,。 ]{2,12}?)(?:行不行|行吗|行不|行么|好不好|好吗|可以吗|可不可以|合适[吗不]|中不中)\??$|^(?:那|要不(?!要)|不如|干脆)+(?:我)?([^,。 ]{2,12}?)[吧啊呢]?\??$/;

/** What can't be said back: half a thought, or a no. */
const isTorn = /^(don't|not|no)\b|\b(like|till?|until|to|for|with|the|a|my|your|or|and|that|if|is)$/;

/** "Should I call his mom?" */
function proposedIn({ text, written, lang, meaning }: Talk): Wanted | undefined {
  const found = lang === "zh" ? proposedZh.exec(text) : undefined;
  const own = found?.[1] ?? found?.[2];
  const isShort = /\b(im|ive|dont|cant|wont|hes|shes|em)\b/i.test(written);
  const wish = own
    ? toldBack(own)
    : wishIn(isShort ? text : written, meaning, lang)?.replace(/ or (is|am|would) .*/, "");
  if (!wish || wish.length < 2 || isTorn.test(wish)) return undefined;
  return { purpose: isUnwise(meaning) ? "rather" : "go", values: { wish } };
}

/** "I don't know what to write to her", of a friend who has lost a job. */
const condolenceIn = ({ talk, isHeavy }: Meeting): Wanted | undefined =>
  isHeavy && asksForWords(talk.text) && /[她他]|\b(her|him|them)\b/.test(talk.text)
    ? { purpose: "comfort" }
    : undefined;

/** Words for what they want to say, unless there are better ones for just this matter. */
export function word(meeting: Meeting): Told | undefined {
  const { talk } = meeting;
  const wanted = wantedIn(talk.text, talk) ?? wantedBefore(talk) ?? condolenceIn(meeting);
  // An answer that already holds “ offers words of its own, so this function then steps back with
  // undefined.
  const known = wanted && meeting.isClear ? meeting.answer() : undefined;
  if (!wanted || known?.content.includes("“")) return undefined;
  const content = pick(meeting, { ...wording[wanted.purpose], values: wanted.values });
  return content ? told(meeting, content) : undefined;
}

/** Words, a visit, a cake: nobody comes to harm by a yes to these. */
const isSafe =
  /^(再|先|去|直接|给[他她]|跟[他她]|给我?[妈爸]|主动)*(打电话|打个电话|问|告诉|约|请(?!假)|写|画|道歉|道个歉|说|穿|做饭|煮|烤|学|看看|谢|夸|送.{0,4}(花|蛋糕|水果|礼物|糖)|带.{0,4}(花|蛋糕|水果|礼物|糖|书|水|茶|咖啡|吃的))|^(just |still |go )*(call|text|email|write|ask|tell|invite|thank|apologize|say|wear|cook|bake|paint|draw|read|sing|visit|hug|compliment|congratulate|sit with|join|practice|make (him|her|them) (a|some)|bring (a|some|the|flowers|cookies|cake)|send (him |her |them )?(a card|flowers|a thank))\b/;
/**
 * Looked for in the whole message, and stronger than isSafe: “should i tell him my address” begins
 * with a listed doing but gets no yes here.
 */
const isRisky =
  /酒|药|网友|陌生|照片|视频|地址|密码|住哪|刀|\b(drinks?|beers?|wine|pills?|meds|weed|drugs?|stranger|online|pics?|pictures?|photos?|nudes?|address|number|password|where (i|we) live|gun|knife|fight)\b/;
/** A yes to "should I …?", in their own words. */
export function agree(meeting: Meeting): Told | undefined {
  const { talk } = meeting;
  if (actOf(meeting) !== "may" || talk.meaning.options || isRisky.test(talk.text)) return undefined;
  const wanted = proposedIn(talk);
  // The wish must begin with one of the listed doings: “call his mom” passes, “take two more” does
  // not, and neither does a missing wish.
  if (!isSafe.test(wanted?.values?.wish ?? "")) return undefined;
  const content = wanted && pick(meeting, { ...wording[wanted.purpose], values: wanted.values });
  return content ? told(meeting, content) : undefined;
}
