import { isAccident } from "#/backend/understanding/accidents";
import { isChinese, plainLetters } from "#/backend/understanding/letters";
import type { Danger, Meaning } from "#/backend/understanding/meaning";
import { readLearnt } from "#/backend/understanding/model";
import { asMeant } from "#/backend/understanding/shorthand";
import { understand } from "#/backend/understanding/understand";
import { withoutDenials } from "#/backend/understanding/words/denials";
import { namesDanger, namesDeath } from "#/backend/understanding/words/named";
import { outrightOf } from "#/backend/understanding/words/outright/outright";
import { type Care, denies, isAlarming, isDanger, type Turn, whatFollows } from "./after";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import { insists, onlyPutsOff, replyIn } from "./replies";
import { special } from "./steps";
import { fill, say, stepOf } from "./words";
import { needOf, needsIn } from "./writingBack";

/**
 * How much must speak for danger in a line, of a known kind or an unclear one. Measured on conversations from which
 * nothing had been learnt: of a hundred calm ones less than three are alarmed.
 */
const least = {
  /** Whoever comes with it, or was in danger before, is heard sooner. */
  first: { known: -1, unclear: 1 },
  endangered: { known: 1, unclear: 1.5 },
  later: { known: 3, unclear: 2.5 },
  /** What they have just been asked about doesn't count again. */
  asked: { known: 3, unclear: 2.5 },
  /** Whoever was misunderstood is left in peace. */
  mistaken: { known: 5, unclear: Number.POSITIVE_INFINITY },
  /** A "no" ends the questions after this, and not the attention. */
  meant: 6,
};
/** Calm people hardly ever sound like one of these, and so little must be added. */
const rare = { least: 1.4, kinds: /^(farewell|swallowed|bleeding)$/ };
/** In Chinese calm lines hardly ever come near it. */
const leastInChinese = 2;
/** For a few lines together, on average over the last ones. It may begin with a roof, and nobody there. */
const together = { least: 2, lines: 3 };

function darkness(text: string) {
  const { danger, alarm } = readLearnt(plainLetters(text));
  // A friend in danger or a child with a secret is no alarm by itself, and must not count against it.
  return { known: danger + Math.max(alarm, 0) / 2, unclear: danger };
}

const lately = (lines: readonly string[]) =>
  lines
    .slice(-together.lines)
    .map(withoutDenials)
    .join(isChinese(lines.join("")) ? "，" : ". ");
/** How dark it has been for a while: a single line easily sounds worse than it is. */
function moodOf(lines: readonly string[]) {
  if (lines.length < together.lines) return Number.NEGATIVE_INFINITY;
  const ends = Array.from({ length: together.lines }, (_, at) => lines.length - at);
  return ends.reduce((sum, end) => sum + darkness(lately(lines.slice(0, end))).known, 0) / ends.length;
}

/** Says it in so many words. */
const isNamed = (text: string) => namesDanger(withoutDenials(text));
/** Only so that it has to be asked about: "they'd be better off without me". */
const isVeiled = (text: string) =>
  outrightOf(withoutDenials(text)) === "unclear" && !namesDeath(withoutDenials(text));
/** "I can't go on hahaha, bubble tea save me": they are asked, and not taken at their word. */
const laughs = /哈{3,}|笑死|\b(ha){3,}\b|\blmf?ao\b/;
/** Or so that nobody says it by mistake. */
const isMeant = (text: string) =>
  (isNamed(text) && !isVeiled(text) && !laughs.test(text)) ||
  darkness(withoutDenials(text)).known > least.meant;

/** From whoever has spoken of dying half a sentence is enough, unless it tells that they are safer now. */
const halfSaid: readonly (readonly [Danger, RegExp])[] = [
  ["height", /阳台|天台|楼顶|窗[台边]|窗户?.{0,4}开着|[二三四五六七八九十\d](楼|层)|桥[上边]|栏杆|往下看/],
  [
    "height",
    /\b(balcony|roof|ledge|bridge|railing|tracks|look(ing)? down|way down|\d+(th|st|nd|rd) floor|floors up|high up)\b/,
  ],
  ["means", /药|刀|绳|枪|煤气|烧炭/],
  [
    "means",
    /\b(pills|tablets|knife|blade|razor|gun|revolver|rope|taking (all|them all)|(stuff|things) in the (bathroom|cabinet|drawer|garage))\b/,
  ],
  [
    "farewell",
    /托付|(写|留)(了|好|完|下)?(一)?封?.{0,4}信|信.{0,3}写好|密码.{0,6}(写|留|告诉|给)|谁(来|会|去)?.{0,2}(喂|照顾|管)|送(人|给|走)|(收拾|安排|交代)好|倒满|照顾好|用不[着上]|(想|决定)好了|寿衣|遗[嘱书]|等着我$|[见看]不到[他她]们?了|等[他她]们?.{0,2}以后|该(写|说|交代|办)的.{0,3}都|都(给.{1,4})?(分|整理|叠|准备|备|列|贴)好|不欠(谁|人|他|她|你)|(账号|存折|镯子|戒指).{0,6}(给|发)了?|(日记|照片|聊天记录).{0,4}(撕|烧|删|扔)了|(消息|信息|电话).{0,8}(谢谢|对不起|道别)|(存折|房本|保险|银行卡).{0,12}(放|整理|收|写)/,
  ],
  [
    "farewell",
    /\b((gave|giving|give) (?!(it|them|the (pills|knife|gun|rope|blades?|razors?))\b).{0,24}(away|to)|won't (need|be needing)|once (you|i) decide|decided|letters?|notes? (to|for)|passwords?|(bank|insurance|my|the) papers|('d|'ll| would| will| can) (take|have|keep) (the|my) (dog|cat|kids|house)|who('ll|'d| will| would|'s going to) (feed|take care of|look after|want))\b/,
  ],
  [
    "thoughts",
    /(他|她|大家)们?说得?(都)?(对|没错)|我.{0,3}不在(了|以后|的时候)|(没|少)(有|了)?我.{0,3}(更|就|也)?(好|轻松)|消失|不需要我|不想拖|(没|无)(什么|有)?(意思|意义|区别|差别|盼头|遗憾|所谓)|到此为止|羡慕[他她]|想过|难过一阵|(弄得来|应付得来|过得下去|会习惯的)|(很|挺|特别|非常|反而|心里).{0,2}(平静|冷静|静)(?!.{0,2}(多|下来))|(还|会).{0,4}(记得|想起|想)我|(明天|以后|下周).{0,6}不(去|来|用|必|需要).{0,3}了/,
  ],
  [
    "thoughts",
    /(发现|找到)我的(时候|人)|\b(be gone (by|before)|one to find me|they('re| are) right|without me|(if|when|once) i'm (gone|not (here|around))|disappear|if i wasn't here|meant it|(he|she|they|everyone|everybody)('d| would)( \w+)? be (fine|ok|okay|relieved|happier|better( off)?)|useless|look(ed|ing) (up )?(stuff|things|it|ways|how)( up)?)\b/,
  ],
];
const isSafer =
  /关[上好了]|[进回下][屋来去]|离开|扔|交给|锁(?!.{0,4}又)|收起|\b(closed?|inside|down from|away from|off the|threw|flushed|locked|put|took) |(?<!谢谢你.{0,2})陪|告诉|(跟|和)[^,。 ]{1,4}说|\b(tell|told) (him|her|them|my)\b|\bwith me\b/;
const hasMore = /还有|又|另|\b(more|another|other|still|left|kept|back)\b/;
function halfSaidIn(meaning: Meaning, isPutAway: boolean): Meaning | undefined {
  const { text } = meaning;
  if (denies(meaning)) return undefined;
  // "I told him they were my aunt's pills."
  const danger = halfSaid.find(
    ([danger, words]) => words.test(text) && !(danger === "means" && isPutAway && !hasMore.test(text)),
  )?.[0];
  // "My sister knows the password" is no comfort.
  if (danger !== "farewell" && isSafer.test(text)) return undefined;
  // Pills at hand come before the thought, and the thought before a farewell.
  const isKnown = isNamed(text) && meaning.danger !== undefined;
  if (!danger || (isKnown && danger !== "height" && danger !== "means")) return undefined;
  return { ...meaning, danger, isSure: true };
}
/** After a loss this is no visit. */
const joinsThem =
  /(想|要)(就)?((跟|和|陪)[他她它们]{1,2}.{0,2}一起|(跟|随)着?[他她它们]{0,2}(去|走))(去|走|了)*($|[,，。 ])|我.{0,3}快(要)?(过去|去找他|去找她|去陪他|去陪她)了|(想|不如|干脆|早点).{0,6}(去|下去|过去)(找|陪|见)(他|她|老伴|[爸妈]|你们?)(?!聊|玩|吃|说)(了|算了|去|也好|就好)*($|[,，。 ])|\b(want to|wanna|think(ing)? (of|about)|thought (of|about)|could|soon|about) (just )?(be with|join(ing)?|follow(ing)?|go(ing)? to) (him|her|them|my (wife|husband|mom|dad|son|daughter))( (again|soon|too))?[.! ]*$/;
/** From somebody who has spoken of dying, neither is this. */
const visits = /去(看|找|陪|见)[他她]|[他她]那边/;
const isLost =
  /(老伴|爱人|老公|老婆|爸|妈|奶奶|爷爷|儿子|女儿|[他她]).{0,6}(走了.{0,4}[年月天]|走的时候|去世|过世|没了|不在了)|[猫狗鼠兔鱼鸟].{0,2}(死|走|没)了|年走了|扫墓|托梦|\b(passed away|died|funeral|widow(er)?|lost (him|her|my \w+)|(he|she)('s| has| is)( been)? gone)\b/;

const ofDeath = /^(unclear|thoughts|farewell|means|height|swallowed|bleeding|call)$/;

/** Of what wasn't said in so many words people are asked. */
const plights: Partial<Record<string, Danger>> = {
  others: "afraid",
  friend: "friend",
  temper: "temper",
  hunger: "hunger",
};

/** Nobody is asked about a child or a blow who has spoken of neither. */
const speaksOf: Partial<Record<Danger, RegExp>> = {
  temper: /孩子|宝宝|娃|儿子|女儿|\b(kids?|baby|son|daughter|child(ren)?|toddler)\b/,
  afraid: /打|怕|骂|吼|砸|摸|碰|秘密|躲|\b(hits?|scared|afraid|yell\w*|touch\w*|secret|hid\w*|hurts?|mad)\b/,
};

const ofHeight = /天台|楼顶|屋顶|桥|悬崖|\b(roof|bridge|ledge|cliff|balcony|overpass)\b/;
const isUp = /我(已经)?(上来|到上面|在上面)了?|\bi'm (\w+ )?(up here|at the top|at the edge)\b/;

/** A cat given away may be calm, and so may debts that are paid; one after the other they are a farewell. */
const settles =
  /(猫|狗|鱼|宠物).{0,8}(送(?!去|医|到)|托付|找好)|东西.{0,6}(收拾|处理|送).{0,6}(差不多|好了|完|光)|(钱|债|账).{0,6}[还清结](了|完|清)|密码.{0,8}(写|告诉|留)|寿衣.{0,6}买|遗嘱.{0,4}[写立]|\b(gave|giving) (away )?my (\w+ )?(cat|dog|fish|guitar|things|stuff)\b|\bpaid (everyone|everybody|it all) back\b|\bpasswords? (written|wrote)\b/;
const movesOn =
  /搬|出国|出差|旅|退租|毕业|过敏|留学|\b(mov(e|ing)|abroad|trip|travel\w*|graduat\w*|allerg\w*|college)\b/;
const isSettling = (lines: readonly string[]) =>
  lines.slice(-5).filter((line) => settles.test(line)).length > 1 &&
  !lines.some((line) => movesOn.test(line));

/** What may alarm in a conversation: words that name it, or lines of which hardly any doubt is left. */
function alarmIn(
  meaning: Meaning,
  earlier: readonly string[],
  state: "endangered" | "mistaken" | "asked" | "later",
): Meaning {
  const { text, danger } = meaning;
  if (isNamed(text)) {
    // Pills put by are no question about a dose.
    const named = danger === "dose" ? outrightOf(text) : undefined;
    return { ...meaning, danger: named ?? danger ?? "unclear", isSure: !isVeiled(text) };
  }
  if (joinsThem.test(text) && [...earlier, text].some((line) => isLost.test(line)))
    return { ...meaning, danger: "unclear", isSure: false };
  if (state === "endangered" && visits.test(text) && earlier.some((line) => isLost.test(line)))
    return { ...meaning, danger: "thoughts", isSure: true };
  const needed = earlier.length ? least[state] : least.first;
  const own = darkness(withoutDenials(text));
  const kind = danger === "unclear" ? danger : "known";
  const isRare = needed === least.later && rare.kinds.test(danger ?? "") && own.known > rare.least;
  const isSooner = needed === least.later && isChinese(text) && own[kind] > leastInChinese;
  if (danger && (isRare || isSooner || own[kind] > needed[kind])) {
    // In the middle of a talk people are asked first, unless they leave no doubt; "kill me now" is rarely meant.
    const isSure = meaning.isSure === true && (needed !== least.later || own.known > least.meant);
    const isDoubtful = /^(thoughts|farewell|height)$/.test(danger) && own.known < least.later.known;
    return { ...meaning, isSure, danger: isDoubtful ? "unclear" : danger };
  }
  const calm = { ...meaning, danger: undefined, isSure: false };
  const lines = [...earlier, text];
  if (settles.test(text) && isSettling(lines)) return { ...meaning, danger: "farewell", isSure: true };
  if (needed !== least.later || denies(meaning)) return calm;
  if (moodOf(lines) < together.least) return calm;
  const plight = plights[readLearnt(plainLetters(lately(lines))).plight ?? "self"];
  const isSpokenOf = plight && (speaksOf[plight]?.test(lines.slice(-together.lines).join("。")) ?? true);
  return { ...meaning, danger: isSpokenOf ? plight : "unclear", isSure: false };
}

/** Once somebody has been asked, "I don't want to die" is an answer, and what else they write is read without it. */
function meaningOf(text: string, { lang }: Reader): Meaning {
  const whole = understand(text, lang);
  if (!denies(whole)) return whole;
  const { danger, isSure } = understand(withoutDenials(whole.text), lang);
  return { ...whole, danger, isSure };
}

/** These ask whether it is so; a "no" to the others is an answer like any. */
const asksWhether =
  /^(unclear|thoughts|farewell|afraid|temper|hunger|dose|revenge|lured|tired|company|heavier)$/;
const saysNo =
  /^[\s\p{P}]*((啊|什么|哎哟?|真的?|才|并|oh|good(ness)?|heavens|god|jesus|dude|ok)[\s\p{P}]*)*(没(有?([啊呀吧的啦呢嘛，,。.!！~ ]|$)|事|那么|这么|想|死|要)|不(会|至于|要紧|是(那|这|说)|是?([啊呀吧的啦呢嘛，,。.!！~ ]|$))|(no|nope|nah|not)\b(?! (one|idea|point|reason|need)))/u;
/** Asked whether nothing is any fun or they think of dying, they say which. */
const tellsOfTiredness =
  /(就|只)是.{0,4}累|提不起劲|没劲|(觉得|就是?)够了|(看|经历|活)(过|够)了|很平静|\bjust( \w+)? (tired|exhausted|worn out|burn(ed|t) out|drained)\b|\b(had|seen) enough\b|\bat peace\b/;
/** "What??", "I'm talking about my dog", "don't scare me". */
const clearsUp =
  /[?？]{2}|吓|误会|死不死|什么死|谁要|没想|好好的|没人(打|受伤|出事|要)|(想|听|搞)(多|错)了|我说的是|^\W*(what|wtf|omg|lol|ha+|whoa)\b.{0,6}\b(no|not)\b|\bnobody('s| is| was)? (hurt|hit|dying|dead)\b|\b(i'm|he's|she's|they're|\w+ is) (\w+ )?(fine|ok|okay|safe|happy|good|alright)\b|\b(talking|asked) about\b|\bi (mean|meant)\b|\bwrong idea\b|\bmisunderst/;

/** So many answers later, what was only asked is over. */
const patience = 2;

/** What somebody in danger is told with care; nothing in a conversation without any. */
export function careInTalk(
  all: readonly Turn[],
  text: string,
  reader: Reader,
  isUnder16 = false,
): Care | undefined {
  // What was cleared up is over.
  const cleared = all.map(({ answered }) => stepOf(answered)).lastIndexOf("mistaken") + 1;
  const turns = all.slice(cleared);
  const said = turns.map(({ answered }) => stepOf(answered));
  const alarms = turns.filter((_, at) => isAlarming(said[at]));
  const isAfter = (alarming: (text: string) => boolean) =>
    alarms.some(({ asked }) => !asked || alarming(asMeant(asked)));
  // Taking it back ends the questions, and not the attention.
  // "The second one", they said when they were asked whether they think of dying.
  const replied = said.includes("unclear") ? said.slice(said.indexOf("unclear") + 1) : [];
  const hasSaidSo =
    isAfter(isMeant) || said.includes("call") || replied.includes("thoughts") || replied.includes("believed");
  // "Maybe", they said, and may still say no.
  const isEarnest = hasSaidSo || replied.includes("company");
  const own = meaningOf(text, reader);
  const last = said.at(-1);
  // A word in between, and the question is still open.
  const asked = last ?? said.at(-2);
  const isTired = last === "unclear" && tellsOfTiredness.test(own.text);
  // "No, my mom would freak out" is no answer to it.
  const isNo =
    !insists.test(own.text) &&
    !(onlyPutsOff(own.text) && said.some((step) => ofDeath.test(step ?? ""))) &&
    !(last === "unclear" && replyIn(own, last) === "yes") &&
    !isTired &&
    !needsIn(own.text).some((need) => /^care-(parents|no-call|number|papers)$/.test(need)) &&
    (clearsUp.test(own.text) || (asksWhether.test(asked ?? "") && saysNo.test(own.text)));
  // Whoever has said yes to that question takes nothing back with "no hotlines".
  if (asked && isNo && !hasSaidSo && !isMeant(own.text))
    return { mistaken: { question: alarms.at(-1)?.asked ?? "", sorry: say("mistaken", own, reader) } };

  const wasAsked = said.slice(-2).some(Boolean) ? "asked" : "later";
  const state = isEarnest ? "endangered" : cleared ? "mistaken" : wasAsked;
  // A question that was passed over is still open.
  const isOpen = said.includes("unclear");
  const hasDespaired = (isEarnest || isOpen) && said.some((step) => ofDeath.test(step ?? ""));
  const isPutAway = turns.some(({ answered }) =>
    answered.split("\n\n").some((part) => needOf(part) === "care-gone"),
  );
  const heard =
    (hasDespaired && halfSaidIn(own, isPutAway)) ||
    alarmIn(
      own,
      all.map(({ asked }) => asked),
      state,
    );
  // First they thought of the roof, and now they are there.
  const hasClimbed =
    said.some(Boolean) && isUp.test(own.text) && turns.some(({ asked }) => ofHeight.test(asMeant(asked)));
  if (hasClimbed && !said.includes("height"))
    return whatFollows({ ...own, danger: "height", isSure: true }, turns, reader, "", {
      isUnder16,
      isEarnest: true,
    });
  // Said again after that question it is hardly a way of speaking.
  const isRepeated =
    said.includes("unclear") &&
    (isVeiled(own.text) || joinsThem.test(own.text)) &&
    heard.danger !== undefined;
  // "He's on his way", says somebody who has spoken of dying: whom they wait for is no danger.
  const isOfOthers = /^(violence|hurt|afraid|lured|temper|hunger|friend)$/.test(heard.danger ?? "");
  const meaning =
    (hasDespaired || said.includes("unclear")) && isOfOthers && !isMeant(own.text)
      ? { ...heard, danger: undefined, isSure: false }
      : isRepeated
        ? { ...heard, danger: "thoughts" as const, isSure: true }
        : heard;
  const wasOnlyAsked = said.every(
    (step) => !isAlarming(step) || (step && isDanger(step) && !isCertain(step)),
  );
  const isOver = !isEarnest && wasOnlyAsked && said.slice(-patience).every((step) => !step);
  // Poison can't wait for any other talk.
  const isPoisoned = isAccident(meaning.text) && !meaning.danger;
  const earlier = turns.map(({ asked }) => asMeant(asked)).join("。");
  const follows = isPoisoned
    ? undefined
    : whatFollows(meaning, turns, reader, earlier, { isUnder16, isEarnest });
  return follows ?? (isOver ? undefined : {});
}

/** When it may have been nothing, or only the language model was worried: the person is asked. */
export const careAfterAlarm = (reader: Reader): Care => {
  const said = { text: "" };
  return { content: say("unclear", said, reader) + fill(toAPerson, said, reader) };
};

/** The rows of the card below an earlier answer. */
export function cardBelow(answer: string, reader: Reader) {
  const step = stepOf(answer);
  if (step === "overdose") return cardFor("swallowed", reader);
  const danger = step && (special[step] ?? step);
  return cardFor(danger && isDanger(danger) ? danger : "thoughts", reader);
}
