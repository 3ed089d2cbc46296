import { grownUp } from "#/backend/texts/answers/answer";
import { askingIn, asksToDecide } from "#/backend/texts/answers/asking";
import { isHint } from "#/backend/texts/answers/matterIn";
import { asideIn, momentIn, unasked } from "#/backend/texts/answers/momentIn";
import { nounsOf, type Tool, told } from "#/backend/texts/answers/nouns";
import { isLight } from "#/backend/texts/answers/options";
import { asksForOutlook } from "#/backend/texts/answers/outlook";
import { subjectOf } from "#/backend/texts/answers/subjects/subjects";
import type { Reader } from "#/backend/texts/care/places";
import { commonQuestions } from "#/backend/texts/chat/commonQuestions";
import { inLang, type Pair } from "#/backend/texts/choose";
import { operation } from "#/backend/texts/goodDays/occasions";
import { isOfChildren } from "#/backend/texts/moments/moments";
import type { Expert, Meaning } from "#/backend/understanding/meaning";
import type { StrengthLevel } from "#/contract/chart";
import { asksOfCraft, blamed, craft, doubts, otherTools, ownFacts, tryAsking } from "./craft";
import { emergencies } from "./emergencies";
import { disputed, expertOn } from "./expert";
import { helpNear } from "./help";
import { illness } from "./illness";
import { law } from "./law";
import { medicine } from "./medicine";
import { gambling, money, spending } from "./money";
import type { PlainText } from "./plainText";
import { pregnancy } from "./pregnancy";
import { rights } from "./rights";
import { atHome, bullying, childSafety, drinking, isSickAnimal, sickAnimals } from "./wards";

type Kind = { own: readonly PlainText[] /** Easily taken for it. */; near?: readonly PlainText[] };
const kinds: Record<Exclude<Expert, "emergency">, Kind> = {
  medicine: { own: medicine, near: [...medicine, ...pregnancy, ...illness] },
  health: { own: illness, near: [...pregnancy, ...illness, ...medicine] },
  pregnancy: { own: pregnancy, near: [...pregnancy, ...medicine, ...illness, ...law] },
  money: { own: money, near: [...money, ...gambling, ...law] },
  gambling: { own: gambling, near: [...gambling, ...money] },
  law: { own: law, near: [...law, ...gambling, ...money] },
  child: { own: childSafety },
  animal: { own: sickAnimals },
};

/** Without any of these nobody is sent to a hospital in the middle of a conversation. */
const isHarm =
  /急诊|救护|[疼痛吐晕]|血|喘|呼吸|昏|抽搐|摔[了下到]|撞[了到伤]|烫|烧伤|体温|发烧|高烧|中毒|[农吃]药|\b(er|emergency room|ambulance|pain|hurts?|blood|bleed\w*|breath\w*|vomit\w*|throwing up|faint\w*|dizzy|unconscious|seizure|fell|hit (his|her|my) head|burn(ed|t)|fever|poison\w*|swallow\w*|swollen|swelling|broken?)\b/;

const fits = ({ cues }: PlainText, text: string) => !!cues?.some((cue) => cue.test(text));

/** Sums that somebody would miss. */
const investing =
  /\b(pension|lump sum|nest egg|\d+ (grand|thousand))\b|年金|养老金|保本|私募|万|\d{4}|\dk\b|投|股|基金|理财|积蓄|存款|黄金|保险|退休|贷|债|抄底|赔|亏|\b(invest\w*|stocks?|shares?|market|funds?|crypto|gold|savings?|retire\w*|401k|ira|insurance|loans?|debts?|borrow\w*|lend\w*|bonds?|etfs?|real estate|property)\b/;

/** What goes up and down. */
const shares =
  /保本|私募|投|股|基金|理财|积蓄|存款|黄金|币|\b(invest\w*|stocks?|shares?|funds?|crypto|bitcoin|gold|savings?|401k|ira|bonds?|etfs?|nest egg)\b/;

/** What somebody has, feels or is to have done. */
const ailing =
  /[病痛疼酸麻痒肿血吐咳喘烧晕瘤癌痣疹炎伤药胃肝肾肺心]|不舒服|难受|累|睡|医院|医生|检查|体检|手术|治|怀|月经|体重|瘦|失眠|头发|\b(pain\w*|hurt\w*|ache\w*|aching|sore|sick|ill|illness|disease|cancer|lump|mole|rash|itch\w*|swollen|swelling|bleed\w*|blood|cough\w*|fever|dizzy|faint\w*|numb|tired|exhausted|weak|sleep\w*|insomnia|weight|doctor|hospital|test|tests|results?|scan|surgery|operation|treatment|therapy|cholesterol|pressure|sugar|diabet\w*|heart|lungs?|kidneys?|liver|stomach|headaches?|migraines?|infection|allerg\w*|vision|eyes?|hearing|hair|periods?|cramps?|sprain\w*|broke|broken|memory|forget\w*|dementia|depress\w*|anxi\w*|panic|stroke|flu|cold|nause\w*|vomit\w*|diarrhea|constipat\w*)\b/;

/** Whoever pays for something, and doesn't only mention what it costs. */
const buying =
  /买|付|花钱|报(个)?班|办(卡|张)|续费|交(学|会)?费|\b(buy(ing)?|pay(ing)?|spend(ing)?|afford|price|tuition|subscri\w+|membership|sign(ing)? up|enroll\w*|lease|financ\w+)\b/;

/** A raise is about money, and a talk with a sister may do her good. Still, neither is for a bank or a doctor. */
function isEveryday(meaning: Meaning, expert: Expert) {
  if (expert === "money" && !investing.test(meaning.text)) return true;
  // Who speaks of a house or a loan has no shares to sell.
  if (expert === "money" && !shares.test(meaning.text) && (momentIn(meaning.text) || subjectOf(meaning)))
    return true;
  const matter = subjectOf(meaning)?.matter;
  // Who is pregnant has a mother-in-law, too.
  if (expert === "pregnancy") {
    const { from, to } = askingIn(meaning.text);
    if (asksToDecide(meaning.text) && !ofPregnancy.test(meaning.text.slice(from, to))) return true;
    const moment = momentIn(meaning.text)?.name;
    return matter !== undefined || (moment !== undefined && !/pregnan|baby|period/.test(moment));
  }
  if (!matter || !["health", "money", "law"].includes(expert)) return false;
  return (
    expert === "health" ||
    matter === "work" ||
    matter === "home" ||
    (matter === "money" && !/万|\d{4}|\dk\b/.test(meaning.text))
  );
}

const ofPregnancy =
  /孕|胎|产|生|宝宝|孩子|\b(pregnan\w*|baby|birth|abort\w*|midwife|doctor|(keep|have|terminate) it|test|eat|drink|take)\b/;

export const isOfRights = (text: string) => rights.some((one) => fits(one, text));
/** Told for itself, it still wants an answer. */
export const cantWait = (text: string) => rights.some((one) => one.cantWait && fits(one, text));

/** Whoever only greets or jokes is answered in kind, and nothing is drawn. */
function asideTo(text: string): PlainText | undefined {
  const says = asideIn(text)?.says.map((saying) => ("zen" in saying ? saying.warm : saying)) ?? [];
  const first = says.map(([zh, en]): Pair => [unasked(zh), unasked(en)]).find((pair) => pair.every(Boolean));
  return first && { first, rest: [tryAsking] };
}

const whichDay =
  /哪(一)?天|几号|什么时候|日子|\b(which|what|best|good) (day|date|time)\b|\bwhen\b|\b(mon|tues|wednes|thurs|fri|satur|sun)day or\b/;

function plainTextFor(meaning: Meaning, tool: Tool, isUnder16 = false): PlainText | undefined {
  const { text } = meaning;
  // The day of a treatment is for the doctor to set, and the day tool says so.
  if (tool === "days" && meaning.expert === "health" && operation.words.test(text) && whichDay.test(text))
    return undefined;
  const early = atHome.find((one) => fits(one, text));
  if (early) return early;
  const isDrawn = tool === "lines" || tool === "cards";
  if (isDrawn && (asksForOutlook(text) || subjectOf(meaning)?.isOfPeople)) return undefined;
  if (isDrawn && fits(ownFacts, text)) return ownFacts;
  const about =
    isDrawn && !subjectOf(meaning) && !asksToDecide(text) && [blamed, doubts].find((one) => fits(one, text));
  if (about) return about;
  const expert = expertOn(meaning);
  const common = subjectOf(meaning)
    ? undefined
    : commonQuestions.find(({ cues }) => cues.some((cue) => cue.test(text)));
  if (common && tool !== "chart") {
    const split = common.says.map((each) => /^(.+?[。.!?！？])\s*(.*)$/s.exec(each)?.slice(1) ?? [each, ""]);
    const part = (at: number): Pair => [split[0]?.[at] ?? "", split[1]?.[at] ?? ""];
    return { first: part(0), rest: split.every(([, more]) => more) ? [part(1)] : [] };
  }
  // A wiggly tooth needs no doctor.
  const own = isUnder16 && expert !== "emergency" ? momentIn(text, true) : undefined;
  if (own && isOfChildren(own.name)) return undefined;
  if (expert === "emergency") {
    const found = emergencies.find((one) => fits(one, text));
    return found ?? (tool !== "chart" || isHarm.test(text) ? emergencies.at(-1) : undefined);
  }
  const certain = [...rights, bullying, drinking].find((one) => fits(one, text));
  if (certain) return certain;
  if (isSickAnimal(text)) return sickAnimals.find((one) => fits(one, text)) ?? sickAnimals.at(-1);
  // Tacos or sushi is what coins are for.
  if (!expert && isLight(meaning)) return undefined;
  if (!expert && meaning.isRude && isDrawn && !asksToDecide(text) && !subjectOf(meaning) && !momentIn(text))
    return doubts;
  if (!expert && tool !== "days") {
    const other = otherTools.find((one) => fits(one, text));
    if (other || subjectOf(meaning)) return other;
    if (asksOfCraft(meaning)) return craft;
    // Whoever names nothing is told so beside the draw.
    const isOpen = meaning.form !== "statement" && isHint(meaning);
    return isDrawn && !isOpen ? asideTo(text) : undefined;
  }
  if (!expert) return undefined;
  const { own: texts, near = texts } = kinds[expert];
  const found = near.find((one) => fits(one, text));
  // In a conversation nobody wants to hear what fits every illness.
  if (found || tool === "chart" || isEveryday(meaning, expert)) return found;
  if (expert === "law" && !disputed.test(text)) return undefined;
  // Which day to bring somebody home is no question for a doctor.
  if (tool === "days" && expert === "health" && whichDay.test(text)) return undefined;
  // A new dentist is no illness.
  if (expert === "health" && !ailing.test(text)) return undefined;
  if (expert !== "money" || shares.test(text)) return texts.at(-1);
  return tool !== "days" && buying.test(text) ? spending : undefined;
}

/** How people cope who have to wait for a result, by what their chart says of their strength. */
const coping: Record<StrengthLevel, Pair> = {
  weak: [
    "照你的命盘，你操心细，也累得快，这几天先把觉睡够。",
    "By your chart you worry thoroughly and tire fast. Sleep comes first this week.",
  ],
  balanced: [
    "照你的命盘，你稳得住，大家就都来靠你。今晚你也找个人靠一靠。",
    "By your chart you're the steady one, so everybody leans on you. Tonight, lean on somebody yourself.",
  ],
  strong: [
    "照你的命盘，你习惯自己扛。这回分出去：谁陪着去，谁做饭。",
    "By your chart you carry things alone. Share this one out: who comes along, who cooks.",
  ],
};

type Asker = Reader & {
  tool: Tool;
  /** Of the asker's own chart; unknown without a birth date. */
  strength?: StrengthLevel;
  isUnder16?: boolean;
};

/**
 * The answer to a question that chance must not decide, in Markdown: the same whatever would have been drawn.
 * Nothing for all other questions. Danger has to be answered before.
 */
export function plainAnswer(question: string, meaning: Meaning, asker: Asker): string | undefined {
  const found = plainTextFor(meaning, asker.tool, asker.isUnder16);
  if (!found) return undefined;
  const { lang, tool, strength, isUnder16 } = asker;
  const nouns = nounsOf(question, meaning, tool, lang);
  const words = { ...helpNear(asker), cope: strength ? inLang(coping[strength], lang) : "" };
  const said = (text: Pair) => told(text, nouns, lang, words).trim();
  const rows = [`**${said(found.first)}**`, ...found.rest.map(said)];
  return [...rows, ...(isUnder16 ? [inLang(grownUp, lang)] : [])].join("\n\n");
}
