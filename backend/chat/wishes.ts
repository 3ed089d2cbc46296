/*
 * Turns a message into an opened tool, such as a chart or a tarot reading, or into a question for
 * what it still needs. grantWish picks the tool by the words of the message, or else takes the one
 * that was waiting, and paramsFor gathers its params from the text and from what was known before.
 * With params the answer carries the tool; without them it asks, and names the tool as waiting so
 * that the next message can complete it. Undefined means that no tool was wanted or that no new
 * question is left.
 */
import { toldBack } from "#/backend/texts/answers/asked";
import {
  afterQuarrel,
  childNames,
  pairNames,
  parentNames,
  toolQuestions,
  toolsReady,
} from "#/backend/texts/chat/tools";
import { inLang, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import { toSimplified } from "#/backend/understanding/letters";
import type { Who } from "#/backend/understanding/meaning";
import type { ChatTool, ChatToolResult } from "#/contract/chat";
import type { RelationshipType } from "#/contract/insight";
import type { Gender } from "#/contract/user";
import { birthdayIn, birthHourIn, writtenDate } from "./birthdays";
import type { Speaker } from "./speaker";

/** Words that ask for a tool, in lower case; the first that fit count. Those for a chart stand below. */
const wishes: Record<Exclude<ChatTool, "bazi">, RegExp> = {
  naming:
    /(?<!(狗|猫|宠物|仓鼠|兔子?|鱼).{0,4})(起|取)(个|一个)?(什么(样的)?|好听?的?)?名(字(?!叫)|(?!字?叫))|宝宝.{0,6}(名字|叫什么(好|合适)?[?？]*$)|\bbaby names?\b|\bnam(e|ing) (for )?(my|our|the|a) (\w+ )?(baby|son|daughter|child|kid)\b|\bname (my|our) baby\b(?! after)/,
  compatibility:
    /合盘|合不合(适)?|配不配|[他她].{0,3}(适不适合|适合|合适).{0,2}我|八字.{0,4}合|(喜欢的人|对象|男(朋)?友|女(朋)?友|老公|老婆|他|她).{0,6}\d{2,4}年\d{1,2}月\d|我(俩|们).{0,6}(合适|般配)吗|\bcompatib\w+|\b(good|are (we|they) a) match\b|\bdo (we|they) match\b|(我们|他们|座).{0,4}(合适|合|配)吗|\b(crush|boyfriend|girlfriend|husband|wife|he|she|partner)( is|'s| was)? (was )?born (on )?(?!in )\w+ \d|\bcompare (our|the two|two) charts?\b|(我们|我(和|跟)[他她它妈爸].{0,4})(俩)?(合得来|处得来|合不来)|\b(whether|if) we get along\b|\b(do|will|would) we get along\b/,
  "date-selection":
    /^(?!.*(今天|明天|后天|\b(today|tomorrow)\b)).*(择日|吉日|(挑|选|看|定|找)一?个?.{0,8}(好|吉利的?)?日子|(哪(一)?天.{0,6}|^那天)(适合|合适|好|宜|比较好)(?!像|多|几)|\b(a |the |some |more )?(good|best|lucky|auspicious) (wedding |moving |engagement |opening )?(day|date)s?( in \w+)? (for|to)\b|\b(good|best|lucky|auspicious) (wedding|moving|engagement|opening) (day|date)s?\b|\b(what|which) (day|date) (is (good|best|lucky|right)|works|would be|should)\b|\b(pick|choose|find) (me )?a (good |lucky )?(day|date)\b)/,
  tarot:
    /^(?!.*\b(paid|went|saw|got) ).*\btarot\b|抽?(一)?张?塔罗(?!师)牌?|抽(一)?(张|个)?牌|(帮|给|替)我抽(一)?张|\bdraw (me )?one for me\b|\b(draw|pull|read|ask|consult|lay out|try)( me| us)?( a| an| one| some| the| my| your| three| \d)* cards?\b|^(the |some )?cards?( please)?[.!? ]*$|\bcards? reading\b|\bdo the cards\b/,
  iching:
    /六爻|(起|卜|算|摇|占)(一)?(个)?卦|占卜|易经|\bi[- ]ching\b|\b(cast|throw|toss) (the |some |me )*(coins|lines)\b|\b(cast|draw|give|get|need|want|do)( me)? (an? |another )?hexagram\b/,
};

/**
 * The first hit wins, so "moving after the wedding" is a wedding.
 */
const events: readonly (readonly [RegExp, Pair])[] = [
  [/结婚|婚礼|领证|\bwedding\b|\bget(ting)? married\b/, ["结婚", "a wedding"]],
  [/订婚|\bengagement\b|\bpropos/, ["订婚", "an engagement"]],
  [/搬家|入宅|搬(到|去)|\bmov(e|ing)\b/, ["搬家", "moving house"]],
  [/开业|开张|开店|\bopen(ing)?\b(?!.*\b(doors?|windows?|account|app|it)\b)/, ["开业", "opening a business"]],
  [/装修|动工|\brenovat/, ["装修", "renovating"]],
  [/签约|签合同|\bsign(ing)?\b.*\b(contract|lease|deal)\b/, ["签约", "signing a contract"]],
  [/提车|买车|\bcar\b/, ["提车", "picking up a car"]],
  [/旅行|出行|出门|出差|\btrip\b|\btravel/, ["出行", "a trip"]],
  [/理发|剪头发|\bhaircut\b/, ["理发", "a haircut"]],
  [/手术|\bsurgery\b/, ["手术", "surgery"]],
  [/表白|告白|约会|\bdate with\b/, ["约会", "a date"]],
];

/**
 * The order decides: 女朋友 contains 朋友 and must be met as a lover before friend is tried, and 喜欢的同事
 * is a lover before a colleague.
 */
const relations: readonly (readonly [RelationshipType, RegExp])[] = [
  ["spouse", /老公|老婆|丈夫|妻子|结婚|\b(husband|wife|spouse|marry)\b/],
  ["lover", /男(朋)?友|女(朋)?友|对象|喜欢|恋|前任|\b(boyfriend|girlfriend|crush|ex|lover|dating)\b/],
  ["parent_child", /爸|妈|父|母|孩子|儿子|女儿|\b(mom|mum|dad|mother|father|son|daughter|child|kid)\b/],
  ["partner", /合伙|\bbusiness partner\b|\bcofounder\b/],
  ["colleague", /同事|老板|上司|领导|主管|\b(boss|colleague|coworker|manager)\b/],
  ["friend", /朋友|闺蜜|室友|同学|[姐妹哥弟]|\b(sister|brother|cousin|friend|roommate|classmate)\b/],
];
/**
 * The patterns know small letters only, so the text must come in them.
 */
export const relationIn = (text: string) => relations.find(([, words]) => words.test(text))?.[0];

const charts = /八字|命盘|命格|排盘|排个盘|(看|算|测|批).{0,6}命|\bcharts?\b|\bbazi\b|\bfour pillars\b/;
const others =
  /(妈|爸|爷爷|奶奶|外公|外婆|老公|老婆|男友|女友|朋友|对象|闺蜜|儿子|女儿|孩子|宝宝|弟弟?|妹妹?|哥哥?|姐姐?|同事|老板|别人|他|她)(的|们的)?(八字|命盘|命格|命)|\b(his|her|their|(my|a) \w+'s|someone else's|somebody else's) (birth )?chart\b/;
export const isOfChart = (text: string) => charts.test(text);
/** The chart of anybody but the one who writes. */
const asksOthersChart = (text: string) =>
  charts.test(text) &&
  !/合不|合吗|合盘|配|\b(match|compatib\w*|compare)\b/.test(text) &&
  (writtenDate(text) !== undefined || others.test(text));

/** What remains of a request when the request itself is taken out. */
function subjectOf(text: string, wish: RegExp) {
  // Letter stands for letter, so what is blotted out here can be taken out of what was written.
  const blot = (found: string) => "\0".repeat(found.length);
  // The request itself goes first, then what leads up to it, and the last pattern steps over the
  // blots to a joining word. "Draw a card about my new job" loses "Draw a card", then "about", and
  // leaves "my new job".
  const marked = toSimplified(text)
    .replace(new RegExp(wish.source, "gi"), blot)
    .replace(/^(fine|ok(ay)?|sure|all ?right|好吧|好|行吧?|那)[\s,，]+/i, blot)
    .replace(/^(请|麻烦)?(你)?(能不能|可不可以|可以)?(帮|给|替)?(我|忙)?(想)?/, blot)
    .replace(
      /\b(please|can you|could you|would you|help me|i('d| would) (like|want)( to)?|i want( to)?|for me|a reading)\b/gi,
      blot,
    )
    .replace(
      /^[\s\0,，。.!！~、]*(吧|呗|啊|呀)?[\s\0,，。.!！~、]*(看看|看一下|算算|问问|about|on|to see|and see|for)?[\s\0,，]*/i,
      blot,
    );
  // Letters are taken from the text as it came, which keeps capitals and traditional characters.
  // This holds only while each replacement is as long as what it replaces.
  const rest = Array.from({ length: text.length }, (_, at) => (marked[at] === "\0" ? " " : text[at]))
    .join("")
    .replace(/\s+/g, " ")
    .trim();
  // A shorter rest is a scrap of the request and not a question. Only letters and digits are
  // counted, so "hm?" has two and gives an empty string.
  const shortest = /\p{Script=Han}/u.test(rest) ? 3 : 4;
  return (rest.match(/[\p{L}\p{N}]/gu)?.length ?? 0) >= shortest ? rest.slice(0, 200) : "";
}

/**
 * Female is looked for first and wins when both are named, as in "a son or a daughter".
 */
const genderIn = (text: string) =>
  /女|\b(girl|daughter)\b/.test(text) ? "female" : /男|儿子|\b(boy|son)\b/.test(text) ? "male" : undefined;

export type Wish = {
  /** As it was written. */
  written: string;
  /** In small letters. */
  text: string;
  /** Who was named last. */
  who?: Who & { relation?: RelationshipType };
  /** What they asked last that is fit for cards. */
  question: string;
  /**
   * Of the one who writes: it becomes person_a, and the other one's year is measured against it.
   */
  birth?: { year: number; month: number; day: number };
  /** Somebody else's, if it was named before. */
  birthBefore?: { year: number; month: number; day: number };
  /**
   * Completes a day that comes without its year: 1990 and 5月3日 are read together as 1990年5月3日.
   */
  yearBefore?: number;
  ownGender?: Gender;
  /** A tool that was asked for, and for which something is still missing. */
  waiting?: ChatTool;
  /** Opened with the answer before. */
  last?: ChatToolResult;
  isAfterQuarrel: boolean;
};

/** Whoever asks whether it fits, and names nobody, has somebody in mind. */
const unnamed = "lover";

/** Nobody's sweetheart is born sixteen years after them. */
const isChild = (year: number | undefined, birth: Wish["birth"]) =>
  year !== undefined && birth !== undefined && year - birth.year >= 16;

const parentPairs: readonly (readonly [RegExp, ...Pair])[] = [
  [/母女/, "母女", "mother and daughter"],
  [/母子/, "母子", "mother and son"],
  [/父女/, "父女", "father and daughter"],
  [/父子/, "父子", "father and son"],
];

/** 母女, "mother and daughter": the older one comes first. */
function pairOf({ who, ownGender, text, yearBefore, birth }: Wish): Pair {
  // Without a hit the list is empty, and the years and relations below decide.
  const [, ...named] = parentPairs.find(([words]) => words.test(text)) ?? [];
  if (named.length) return named as unknown as Pair;
  if (isChild(yearBefore, birth)) return ["亲子", "parent and child"];
  // What this message says goes before the relation that came with the person.
  const relation = relationIn(text) ?? who?.relation ?? unnamed;
  if (relation !== "parent_child") return pairNames[relation];
  // A gender of "other" has no name in these pairs and counts as unknown.
  const [other, own] = [
    who?.gender ?? "unknown",
    ownGender && ownGender !== "other" ? ownGender : "unknown",
  ] as const;
  // True when the person named is the child, so that the one who writes is the older. A woman who
  // names her son, his gender being known, gives female as older and male as younger.
  const isParent = who !== undefined && /儿|女儿|孩|son|daughter|child/.test(who.noun);
  const [older, younger] = isParent ? [own, other] : [other, own];
  // One unknown gender is enough for the general Chinese word, while the English below names each
  // side by itself.
  const zh =
    older === "unknown" || younger === "unknown" ? "亲子" : parentNames[older][0] + childNames[younger][0];
  return [zh, `${parentNames[older][1]} and ${childNames[younger][1]}`];
}

/**
 * The wish is the pattern that matched this message. It is undefined when the message only answers
 * an earlier question, and then the text is taken as the answer. A falsy result means that
 * something is still missing.
 */
function paramsFor(tool: ChatTool, wish: RegExp | undefined, asked: Wish, lang: Speaker["lang"]) {
  const { written, text, who, question: open, birth } = asked;
  switch (tool) {
    case "bazi": {
      const date = birthdayIn(text);
      // Only the date is needed; an hour that is undefined falls out when the link is made.
      return date && { ...date, hour: birthHourIn(text) };
    }
    case "naming": {
      // Up to two characters are read after 姓, as few as fit: 姓李的 gives 李, and 姓欧阳 gives 欧阳. A
      // bare word counts as a surname only when it answers the question, or a short request could
      // be taken for one.
      const named =
        /姓(?!氏|名)(?:是)?\s*(\p{Script=Han}{1,2}?)(?=[，。,.\s的男女]|$)/u.exec(written)?.[1] ??
        /\b(?:surname|last name|family name)(?: is|:)? ([\p{L}'-]+)/iu.exec(written)?.[1] ??
        (wish
          ? undefined
          : /^(?:姓|it'?s |the )?\s*(\p{Script=Han}{1,2}|[\p{L}'-]{2,20})[。.!]?$/iu.exec(
              written.trim(),
            )?.[1]);
      return named && { family_name: capital(named), gender: genderIn(text) };
    }
    case "compatibility": {
      // A full date in the message comes first, then one completed with the year named before, in
      // Chinese order and then in English, and last the date that was remembered.
      const other =
        birthdayIn(text) ??
        (asked.yearBefore
          ? (birthdayIn(`${asked.yearBefore}年${text}`) ?? birthdayIn(`${text}, ${asked.yearBefore}`))
          : undefined) ??
        asked.birthBefore;
      // The years overrule the words: somebody born in 1996 is a child to one born in 1980, even
      // if called a friend. It works one way only, so an older person's relation comes from the
      // words.
      return (
        other && {
          person_b_birth_year: other.year,
          person_b_birth_month: other.month,
          person_b_birth_day: other.day,
          relationship_type: isChild(other.year, birth)
            ? "parent_child"
            : (relationIn(text) ?? who?.relation ?? unnamed),
          ...(birth && {
            person_a_birth_year: birth.year,
            person_a_birth_month: birth.month,
            person_a_birth_day: birth.day,
          }),
        }
      );
    }
    case "date-selection": {
      const known = events.find(([words]) => words.test(text))?.[1];
      // A known event is told in the words of the list, in the language of the answer. Otherwise
      // it is what remains of the request, or the whole message when it answers the question.
      const event = known ? inLang(known, lang) : wish ? subjectOf(written, wish) : written.slice(0, 200);
      return event && { event };
    }
    default: {
      // A bare "draw a card" leaves nothing, so the cards get what was asked last. If that is
      // empty too, the tool waits for a question.
      const question = wish ? subjectOf(written, wish) || open : written;
      return question && { question: question.slice(0, 200) };
    }
  }
}

/** Whether somebody answers what a tool still needs, and doesn't speak of something else. */
const isForTool: Record<ChatTool, RegExp> = {
  compatibility: /\d|月|\b(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)/,
  bazi: /\d|月|\b(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)/,
  naming: /^(姓|it'?s |the )?\s*(\p{Script=Han}{1,4}|[\p{L}'-]{2,20}( \w+)?)[。.!]?$/u,
  "date-selection": /^(?!算了|不用|never ?mind)/,
  tarot: /^(?!算了|不用|never ?mind)/,
  iching: /^(?!算了|不用|never ?mind)/,
};

/**
 * Either a tool or a waiting one is set, not both. Beside a tool the words may be empty, when all
 * its lines were said.
 */
type Granted = { say: string; tool?: ChatToolResult; waiting?: ChatTool };

/** A tool that somebody asks for, or what is still missing to open it. */
export function grantWish(asked: Wish, speaker: Speaker): Granted | undefined {
  const { text, last, who, waiting } = asked;
  const { lang } = speaker;
  // Checked before any wish: "a girl", sent after names were opened without a gender, opens the
  // same names again with it.
  const gender = last?.tool === "naming" && !last.params.gender && genderIn(text);
  if (last && gender)
    return {
      say: speaker.say(toolsReady.naming) ?? "",
      tool: { ...last, params: { ...last.params, gender } },
    };
  // A new event is enough after a day was looked for: 那搬家呢 has no word for a lucky day, and still
  // asks for one.
  const isNextDay =
    last?.tool === "date-selection" &&
    /^(那|还有|(ok|and|now|what about|how about)\b)/.test(text) &&
    events.some(([words]) => words.test(text));
  const isNextChart =
    last?.tool === "bazi" && /^(那|还有)?.{1,8}的呢|^(and|what about) (my|his|her|their)\b/.test(text);
  // What follows on from the last tool goes first, then somebody else's chart, then the wishes in
  // the order they are written in. "Tarot on our compatibility" therefore opens compatibility. A
  // plain request for one's own chart isn't granted here.
  const wished = isNextDay
    ? (["date-selection", wishes["date-selection"]] as const)
    : isNextChart || asksOthersChart(text)
      ? (["bazi", charts] as const)
      : (Object.entries(wishes) as [ChatTool, RegExp][]).find(([, words]) => words.test(text));
  const isAboutIt =
    /怎么(玩|用|看|算的)|是什么|(有|什么)关系|能?(算|看|测)(得)?(出|准)|准(吗|不准)|\bwhat is this\b|\bhow (does|do)\b.{0,20}\bwork\b|\bwhat (is|are) (a |the )?(tarot|i[- ]ching|hexagrams?)\b/.test(
      text,
    );
  // Whoever asks how a tool works doesn't want it opened, though its name was found: "how does
  // tarot work" ends here.
  if (isAboutIt) return undefined;
  // A new wish goes before the waiting tool, which gets the message only if it looks like an
  // answer to it.
  const tool = wished?.[0] ?? (waiting && isForTool[waiting].test(text) ? waiting : undefined);
  if (!tool) return undefined;
  const params = paramsFor(tool, wished?.[1], asked, lang);
  if (params) {
    // Keys that are undefined are dropped here, so the link holds only what is known.
    const link: ChatToolResult = { tool, params: JSON.parse(JSON.stringify(params)) };
    const ready = tool === "compatibility" && asked.isAfterQuarrel ? [afterQuarrel] : [];
    const event = "event" in params && params.event ? params.event : "";
    // Takes the asking off the front: "should we have the party" is spoken of as "the party". For
    // tools without an event it stays empty, and lines that want one are left out.
    const spoken = toldBack(String(event).replace(/^(should )?(i|we|you) (do|have|hold|get|should) /i, ""));
    return { say: speaker.say([...ready, ...toolsReady[tool]], { event: spoken }) ?? "", tool: link };
  }
  // 母女 makes the other one a woman even when nobody's gender is known, since both of them are.
  const isWoman = who?.gender === "female" || /母女/.test(text);
  const isMan = !isWoman && who?.gender === "male";
  const say = speaker.say(toolQuestions[tool], {
    pair: inLang(pairOf(asked), lang),
    who: lang === "en" ? (isWoman ? "she" : isMan ? "he" : "they") : isWoman ? "她" : isMan ? "他" : "对方",
    was: isWoman || isMan ? "was" : "were",
  });
  // When each question was already put, the wish is dropped and the message is left to other
  // answers.
  return say ? { say, waiting: tool } : undefined;
}
