import { inLang } from "#/backend/texts/choose";
import { isOfCare } from "#/backend/texts/moments/moments";
import { isChinese } from "#/backend/understanding/letters";
import { hear } from "#/backend/understanding/moments";
import { isOnlyPerson } from "./helpers";
import { needs, type Plight } from "./needs";
import type { Reader } from "./places";
import type { Need, Step } from "./steps";
import { fill, isYoung, knows, type Said } from "./words";

const plights: Partial<Record<Step, Plight>> = {
  swallowed: "poisoned",
  friend: "friend",
  beside: "friend",
  overdose: "friend",
  hunger: "hunger",
  rage: "rage",
  temper: "rage",
  violence: "hurt",
  hurt: "hurt",
  choked: "hurt",
  leaving: "hurt",
  afraid: "hurt",
  lured: "hurt",
  thoughts: "despair",
  farewell: "despair",
  means: "despair",
  height: "despair",
  bleeding: "despair",
};
const atSchool =
  /同学|我们班|学校|老师|宿舍|课间|\b(school|class(mates?|room)?|locker|recess|(in )?my grade|\w+th grade|the bus|my team)\b/;
const atHome =
  /爸|妈|继|叔|舅|哥|老公|老婆|丈夫|男友|男朋友|\b(husband|wife|boyfriend|girlfriend|dad|mom|step\w+|uncle|brother|grandpa|at home)\b/;

/** Who speaks of children's school is no child. */
const ofParents =
  /我(儿子|女儿|孩子|家娃)|孩子们?的?学校|\b(kids'? school|my (kids?|son|daughter|children|baby)|diapers?)\b/;

/** What a conversation is about in which somebody was told to get help; `begun` is what they wrote until then. */
export function plightOf(
  said: readonly (Step | undefined)[],
  begun: string,
  before: string,
  isChild: boolean,
): Plight {
  // Asked whether they think of dying, they didn't say no.
  const hasWavered = said.some((step) => step && /^(believed|company|call)$/.test(step));
  const plight =
    said.flatMap((step) => (step && plights[step]) ?? []).at(-1) ?? (hasWavered ? "despair" : "calm");
  if (plight !== "hurt") return plight;
  if (atSchool.test(before) && !atHome.test(begun) && !ofParents.test(before)) return "school";
  return isChild || isYoung.test(begun) ? "child" : plight;
}

export const isShort = (text: string) => text.length <= (isChinese(text) ? 3 : 7);

/** From the first step to having somebody there: of several in one text the last one counts. */
const steps = "nobody somebody close going wrote called silent coming told cried company".split(" ");
const rank = (need: string) => steps.indexOf(need.slice("care-".length));
const isHelp = (need: string) => /^care-(told|company|found|cried)$/.test(need);
export const isOfHelpers = (need: string) => rank(need) > 0 || need === "care-found";
export const isNeed = (next: string): next is Need => next.startsWith("care-");
/** How sure it must be: a few letters fit many things, and whoever was in danger may only play it down. */
const least = { short: -0.3, meant: -0.2, other: -0.45 };

/** What is so much less clear in one part of a text isn't said beside another. */
const margin = 0.7;

const isOfThen =
  /以前|过去|那时|当年|年前|早就|小时候|上次|\b(was|were|used to|back then|ago|last (year|month|summer)|as a (kid|child|teenager)|over now|in the past|haven't (since|in))\b/;
const isUpHigh = /阳台|天台|楼顶|\b(long way down|balcony|roof|ledge|bridge)\b/;

const comesNot =
  /(不|没)(肯|会|能|想)?(过)?来|来不了|没人(会|要|能)?来|\b(not|never|isn't|won't|can't|nobody('?s| is)?|no one('?s| is)?) (\w+ )?(be )?com(e|ing)\b/;
/** Nobody to lean on, as they see it. */
const isSpared =
  /\b(has|have|got) (his|her|their) own (life|lives|family|kids|problems)\b|\b(needn't|doesn't need to|don't need to|doesn't have to) know\b/;
const ofTears =
  /哭|泪|抱|慌|急|骂|生气|难过|吓|\b(he|she|they|my \w+)\b.{0,24}\b(cr(y|ied|ies|ying)|tears|sobb?\w*|upset|shaking|freak\w*|mad|angry|panic\w*|worried|scared)\b|\bcrying\b/;
const ofThanks =
  /谢|感激|感恩|多亏|帮|\b(thank\w*|thx|ty|appreciate\w*|grateful|help(s|ed|ful)?|kind|means a lot|bless)\b/;
const hasLeft =
  /都.{0,3}(回家|回去|出去|走|放假|不在)|\b(all|everybody|everyone|roommates?) (went|gone|left|are out|is out)\b/;
/** Whoever wants a child to keep a secret. A friend asks for her own mother not to know. */
const hushes =
  /[他她](说|让我?|叫我?).{0,3}(不要|别|不准|不许|不能)(告诉|跟|和)(我?妈|我?爸|大人)|\b(he|she) (said|says|told me) (not to|don't) tell (my )?(mom|mommy|dad|daddy|parents)\b/;
const ofWound =
  /血|流|伤|口子|[止痂深包按贴]|(?<!不)疼|划痕|\b(bleed\w*|blood|cut|wound|deep|scab\w*|scratch\w*|band-?aid|bandage\w*|press\w*|stopped|hurts?)\b/;
/**
 * "I'm going to do it" isn't about a call, "they're gone, I took them" not about a bin, and whoever isn't coming is no
 * company.
 */
const isOtherwise = (need: string, text: string) => {
  if (need === "care-coming") return comesNot.test(text);
  if (need === "care-not-heard" && /\b(stop|end) (everything|it all)\b/.test(text)) return true;
  if (need === "care-cried") return !ofTears.test(text);
  if (need === "care-thanks") return !ofThanks.test(text);
  if (need === "care-somebody" && isSpared.test(text)) return true;
  if (need === "care-company") return hasLeft.test(text);
  if (need === "care-night") return /\b(tired|sick) of\b|累了?(很久|太久)/.test(text);
  // So children speak of a scolding.
  if (need === "care-threat")
    return /\b(parents|mom|dad) (will|would|are going to|is going to) kill me *$/.test(text);
  if (need === "care-stopped") return !ofWound.test(text);
  // Where the papers are isn't how they feel.
  if (need === "care-told") return /在哪|放哪|密码|等着?我|\bwhere\b.*\b(is|are)\b|\bpasswords?\b/.test(text);
  // The sixth floor is no neighbor.
  if (need === "care-close")
    return /\d楼|[一二三四五六七八九十]楼/.test(text) && !/隔壁|室友|邻居|[他她]|住在?我/.test(text);
  if (need === "care-parents") return hushes.test(text);
  // "I texted everybody to thank them."
  if (need === "care-thanks")
    return /谢谢?(他|她|大家|老师|同学)|\bthank(ed|ing)? (them|her|him|everyone|everybody)\b/.test(text);
  if (need === "care-later") return /记得|想起|\bremember\b/.test(text);
  if (need === "care-plan") return /不(想|去|来|用|在)|\b(not|don't|won't|can't)\b/.test(text);
  if (need === "care-past") return !isOfThen.test(text);
  if (need === "care-safe" && isUpHigh.test(text)) return true;
  if (need === "care-going")
    return !/[找叫说打发敲问写]|告诉|过去|\b(going over|tell|text|call|knock|wake|talk|ask|show|message|write|get (her|him|my))(ing)?\b/.test(
      text,
    );
  return (
    need === "care-gone" &&
    /[吃吞喝]|(留|存|剩)(着|下)|还剩|盯着|看着它|\b(some|still|more|few)( \w+)? left\b|\b(looking|staring) at\b|\bright here\b|门(?!口|卫|外)|\bdoor('s| is)? (\w+ )?locked|\bi( just| already)? (took|ate|had|drank|swallowed)\b|\btaking (all|them all)\b/.test(
      text,
    )
  );
};

/** Whoever it may be. */
const atDoor =
  /门铃|有人(在)?敲门|(到|在)(我家)?门口了|\b(doorbell|(someone|somebody)('s| is) (at the door|knocking)|(he|she)'s at (the|my) door)\b/;

/** "My friend Jess would probably pick up." */
const couldCome =
  /(?<!\bi )\b(could|would|might)( \w+)? (come( over| by)?|pick up|answer|sit with me)\b(?!.*\b(not|never|nobody)\b)/;

/**
 * What somebody needs who writes back, the clearest first: each part of a text may speak of something else. Wants a
 * text as it was meant. Whoever hurts them is no company, and nobody to call.
 */
export function needsIn(text: string, fits: (need: string) => boolean = () => true): readonly string[] {
  if (isOnlyPerson(text) && fits("care-somebody")) return ["care-somebody"];
  if (atDoor.test(text)) return ["care-visitor"];
  if (/^(?!.*我).*(都|也|没人|明天|今晚)(不|没)(会|能)?(过)?来/.test(text) && fits("care-nobody"))
    return ["care-nobody"];
  if (couldCome.test(text) && fits("care-somebody")) return ["care-somebody"];
  const parts = text.split(isChinese(text) ? /[\s，。！？,.!?;；…]+/ : /[.!?;…\n]+/);
  const heard = [text, ...(parts.length > 1 ? parts : [])].flatMap((part) => {
    if (!part.trim()) return [];
    const [best] = hear(part, (name) => isOfCare(name) && fits(name)).moments;
    if (!best || best.name === "care-details" || isOtherwise(best.name, part)) return [];
    const needed = best.name === "care-meant" ? least.meant : isShort(text) ? least.short : least.other;
    return best.score > needed ? best : [];
  });
  heard.sort((one, other) => other.score - one.score);
  const clear = (heard[0]?.score ?? 0) - margin;
  const found = [...new Set(heard.flatMap(({ name, score }) => (score > clear ? name : [])))];
  const furthest = found.filter((need) => rank(need) >= 0).sort((one, other) => rank(other) - rank(one))[0];
  return found.filter((need) => rank(need) < 0 || need === furthest);
}

const known = Object.entries(needs).flatMap(([need, lines]) =>
  Object.values(lines).flatMap((pairs) =>
    pairs.flatMap((pair) => pair.map((text) => ({ need, words: knows(text) }))),
  ),
);
export const needOf = (answer: string) => known.find(({ words }) => words.test(answer))?.need;

/** Somebody knows by now, or is there. */
export const isHelped = (answers: readonly string[]) =>
  answers.some((answer) => isHelp(needOf(answer) ?? ""));

const ofThings = /^care-(gone|near|lock|stopped)$/;
/** Two of them are answered together: whom they go to, and what they could hurt themselves with. */
export const pairOf = ([first = "", ...others]: readonly string[]) => {
  const isOfThings = ofThings.test(first);
  const second = others.find((need) =>
    isOfThings ? rank(need) >= 0 : rank(first) >= 0 && ofThings.test(need),
  );
  return isOfThings || !second ? [first, second ?? ""] : [second, first];
};

/** What hasn't been said yet. */
export function lineFor(
  plight: Plight,
  need: string,
  answers: readonly string[],
  said: Said,
  reader: Reader,
) {
  const { helped = [], [plight]: own = [], all = [], more = [] } = needs[need] ?? {};
  const fitting = own.length || plight === "calm" ? own : all;
  // Whoever sits with a friend is the company, and hasn't got it.
  const isCompany = plight === "friend" && own.length > 0;
  const lines = fitting.length
    ? [...(isHelped(answers) && !isCompany ? helped : []), ...fitting, ...more]
    : [];
  const next = lines.find((pair) => !answers.some((answer) => knows(inLang(pair, reader.lang)).test(answer)));
  return next && fill(next, said, reader);
}
