/*
 * Answers a question about good days with Markdown in one language. The text first passes a chain
 * of early returns: common yes-no questions, a wished-for zodiac baby and mourning days are
 * settled before an occasion is looked for. Then the occasion and the time are read from it, with
 * misleading dates cut out beforehand, and a question back is returned if too little is known.
 * Otherwise `chooseDay` picks and `saidInEnglish` or `saidInChinese` words the choice, after which
 * condolences, a note on the animal or some advice may be added. The English patterns have no `i`
 * flag, so they match lower-case text only.
 */
import { addDays } from "#/backend/days";
import { momentIn } from "#/backend/texts/answers/momentIn";
import { told } from "#/backend/texts/answers/nouns";
import { subjectOf } from "#/backend/texts/answers/subjects/subjects";
import { commonQuestions } from "#/backend/texts/chat/commonQuestions";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { capital, weekdayWord } from "#/backend/texts/words";
import type { Meaning } from "#/backend/understanding/meaning";
import { type When, whenNamed } from "#/backend/understanding/times";
import type { Day, Lang } from "#/contract/common";
import { chineseZodiac, type ZodiacAnimal } from "#/lore/animals";
import { type Asker, chooseDay } from "./choosing";
import { asTold } from "./circumstances";
import { saidInChinese } from "./inChinese";
import { saidInEnglish } from "./inEnglish";
import { mourningDay } from "./mourningDays";
import { anything, burial, occasionMeant, operation, scattering } from "./occasions";
import { zodiacBaby } from "./zodiacBaby";

/**
 * Between 已经 or 都 and 了 at most six characters may stand, so that a 了 far off in another clause
 * doesn't make the question one about the past.
 */
const past = /昨天|前天|上周|上个?月|(已经|都).{0,6}了|\b(yesterday|last (week|weekend|month)|already)\b/;
/**
 * Given only to a yes-no question in which no time was found, so no day is judged after the fact.
 */
const done: Pair = [
  "**已经办了的事，那天就是好日子。**不用再回头查了。",
  "**It's done, and that makes it a good day.** There's no need to look it up now.",
];

/** A yes would mean that the day is bad. */
const fearsDay =
  /不吉利|犯忌|忌讳|(不好|不行|倒霉)(吗|么|[?？])|\b(bad|unlucky|wrong|terrible|awful) (day|date|time|idea|luck)\b|\bis it (bad|unlucky|wrong) to\b/;
/**
 * Becomes "weekdays" before the time is read: "any day but the weekend" would otherwise hand
 * `whenNamed` the very days that are ruled out.
 */
const notFree = /\b(any ?(day|time) )?(but|not|except|no)( on| for)? (a |the )?weekends?\b/;

/**
 * A holiday named only to be avoided is cut out, or it could be taken for the time asked about.
 * The `g` flag removes each such mention. It suits `replace`, but with `test` the pattern would
 * remember its position between calls.
 */
const notThen =
  /(除了|别在|不要在|避开)(春节|过年|中秋|国庆|清明|圣诞|复活节)|\b(but )?(not|except|no|avoid\w*)( on| at| over| for)? (easter|christmas|thanksgiving|new year'?s?|valentine'?s( day)?|the holidays?)\b/g;

/** A doctor or an office leaves the choice. */
const offered =
  /都(可以|行)|随便(选|挑)|(医生|大夫|医院|护士)[^。]{0,20}(可以|能)|让我们?(自己)?(选|挑|定)|\b(they|he|she|doctor|surgeon|hospital|clinic|office) (said|offered|gave|lets?|told)\b.*\b(pick|choose|between|any|or|from)\b|\b(i|we) can (pick|choose)\b/;

/** A birthday that is only told along with something else is no time for it. */
const born =
  /生日(就)?[是在][^,，。!！?？]{0,10}|([他她]|宝宝|孩子|孙子|孙女|儿子|女儿)?是?(\d+月)?\d+[日号](出)?生的?|\b(her|his|my|their) birthday is\b[^,.!?]*/g;

/** The day of the keys isn't the day of the move, which can only come after it. */
const keysTold =
  /[^,，。?？]*(拿到?|给|交)钥匙[^,，。?？]*|\b(get\w*|pick\w* up|collect\w*|have) (the|our|my) (new )?keys\b[^,.;?!]*/;
/**
 * Splits off the clause about the keys and goes on only if the rest speaks of moving and names no
 * time of its own, since a time named for the move itself counts for more. The day of the keys
 * then opens a span that ends 30 days later: keys on 1 June give 1 June to 1 July. Inside this
 * function `told` is that clause and hides the import of the same name.
 */
function afterKeys(text: string, today: Day): When | undefined {
  const [told] = keysTold.exec(text) ?? [];
  const rest = told && text.replace(told, "");
  if (!rest || !/搬|入住|\bmov(e|ing)\b/.test(rest) || whenNamed(rest, today)) return undefined;
  const from = whenNamed(told, today)?.from;
  return from
    ? { from, to: addDays(from, 30), words: ["拿到钥匙以后", "after you get the keys"] }
    : undefined;
}

/** 我属猪: the animal that somebody names, 0 for the rat. */
const animalNamed = (text: string) =>
  chineseZodiac.findIndex(({ cn, en }) =>
    new RegExp(`属${cn}|\\b(year of the|born in an?) ${en.toLowerCase()}\\b`).test(text),
  );

/** Which day to choose for what somebody plans, in Markdown. */
export function readDays(
  { text, who, form }: Pick<Meaning, "text" | "who" | "form">,
  asker: Asker,
  lang: Lang,
): string {
  // The first entry with a matching cue is taken, but its answer is used only for a yes-no
  // question. Asked in another form, the same words go on to the choice of a day.
  const plain = commonQuestions.find(({ cues }) => cues.some((cue) => cue.test(text)));
  if (plain && form === "yes-no") return inLang(plain.says, lang);
  const baby = zodiacBaby(text, asker.today);
  if (baby) return inLang(baby, lang);
  const mourning = mourningDay(text, asker.today);
  if (mourning) return inLang(mourning, lang);
  const moving = afterKeys(text, asker.today);
  // The clause about the keys is dropped here too, so that the occasion is read from what is said
  // of the move. Where no occasion is recognized, `anything` stands in, and the code below needn't
  // deal with undefined.
  const meant = occasionMeant(moving ? text.replace(keysTold, "") : text) ?? anything;
  const isOfBirthday = meant.name[0] === "请客";
  // A birthday is the time of a party, so it stays in the text for 请客, but not for a 满月, 百天 or 周岁,
  // where the day of birth is only background. For other occasions it's cut out. A due date goes
  // as well: "due june 12" disappears, while "due date" is kept by the lookahead. All this is
  // skipped when the keys have already given a span.
  const when =
    moving ??
    whenNamed(
      (isOfBirthday && !/(满月|百天|百日|周岁)/.test(text) ? text : text.replace(born, ""))
        .replace(/预产期[^,，。?？]*|\bdue( in| on| this| next)? (?!date)\w+( \d+)?/, "")
        .replace(notFree, "weekdays")
        .replace(notThen, ""),
      asker.today,
    );
  // These three bypass `asTold` and so stay the same objects, which the comparisons with `===`
  // further down rely on.
  const occasion = [anything, burial, operation].includes(meant) ? meant : asTold(meant, text);
  // Counts only for a real span, from two days up to an end 31 days after the start: 1 June to 2
  // July still passes, 1 June to 3 July doesn't.
  const isOffered = when && when.from < when.to && offered.test(text) && when.to <= addDays(when.from, 31);
  const isFree = !when && /自己(选|挑|定)|\b(i|we) can (pick|choose)\b/.test(text);
  // For an operation one named date isn't enough. The asker must have a choice, by saying so or by
  // listing more than one day. For other occasions any named time will do.
  const isKnown =
    occasion === operation ? isFree || isOffered || (when?.days?.length ?? 0) > 1 : when !== undefined;
  // Two or three days in a row: Friday to Sunday ends two days after its start and is still few.
  const isFew = when && when.from < when.to && when.to <= addDays(when.from, 2);
  const oneOf = occasion.isAnyDay && isFew ? when.from : undefined;
  if (occasion.ask && oneOf) {
    const either: Pair = [
      `**都行，就选${weekdayWord(oneOf, "zh")}。**`,
      `**Any of them will do. Take ${weekdayWord(oneOf, "en")}.** `,
    ];
    // The question back may open with a bold sentence of its own. It's cut off, because `either`
    // has already given the bold answer, and two in a row could contradict each other.
    return inLang(either, lang) + inLang(occasion.ask, lang).replace(/^\*\*[^*]+\*\* ?/, "");
  }
  // Where any day will do, a known time changes nothing and the prepared text is returned at once.
  // Otherwise it's returned only while the time is still unknown.
  if (occasion.ask && (occasion.isAnyDay || !isKnown)) return inLang(occasion.ask, lang);
  if (!when && form === "yes-no" && past.test(text)) return inLang(done, lang);

  // What clashes with the one who asks doesn't count for a day that is somebody else's.
  const nobody = { today: asker.today, place: asker.place };
  // The rat has index 0, so "none" is -1, and the check below must be `animal < 0` and not a test
  // for truth.
  const animal = animalNamed(text);
  // An animal named in the text replaces everything personal about the asker except today's date
  // and the place. 我属猪 gives index 11, and the days are then chosen for a pig. For a burial or
  // somebody else's day even a named animal is left aside.
  const whose: Asker =
    who?.isSubject || occasion === burial ? nobody : animal < 0 ? asker : { ...nobody, animal };
  const say = lang === "en" ? saidInEnglish : saidInChinese;
  const choice = chooseDay(occasion, when, whose);
  const said = say(choice, { occasion, when, asker: whose, isYesNo: form === "yes-no" });
  // The wording says yes to a good day. Asked whether Friday is a bad day, the same finding has to
  // begin with no, so only the opening word is exchanged and the reasons after it stay. An answer
  // without that exact opening is unchanged.
  const answer = fearsDay.test(text)
    ? said.replace("**Yes.**", "**No.**").replace("**行。**", "**没事。**")
    : said;
  // The second choice gets no time and isn't marked as yes-no, so it follows the first answer as a
  // fresh proposal and doesn't open with another yes or no.
  if (choice.kind === "over") {
    const next = say(chooseDay(occasion, undefined, whose), { occasion, asker: whose });
    return joined([answer, next], lang);
  }
  // `few` is checked first because only choices that have it are known to carry a `day`.
  const isOff =
    (occasion.needs === "workday" || occasion.needs === "office") && "few" in choice && !choice.day.isUsable;
  // The search is widened to 14 days past the named end: 6 to 7 June becomes 6 to 21 June. The new
  // span is built from scratch without `days`, so single days listed by the asker no longer limit
  // it. The first answer is dropped in favor of the notice and the new choice.
  if (when && isOff) {
    const around: When = {
      from: when.from,
      to: addDays(when.to, 14),
      words: ["那前后", "around then"],
    };
    const [zh, en] = occasion.office ?? [];
    const closed: Pair =
      zh && en
        ? [`你说的日子${zh}不上班。`, `${capital(en)} is closed on the days you named.`]
        : ["你说的日子大家多半放假。", "Most people are off on the days you named."];
    const next = say(chooseDay(occasion, around, whose), { occasion, when: around, asker: whose });
    return joined([inLang(closed, lang), next], lang);
  }
  const sorry: Pair = ["请节哀。", `I'm sorry ${who ? `about ${who.noun}` : "for your loss"}.`];
  // Tests `meant` and not `occasion`, because a scattering goes through `asTold`, and what comes
  // back needn't be the same object.
  if (meant === burial || meant === scattering) return `${inLang(sorry, lang)}\n\n${answer}`;
  const isClear = choice.kind === "listed" || (choice.kind === "judged" && !choice.day.clash);
  // True only if the animal read from the text is the one the days were chosen for. In a burial or
  // for somebody else `whose` has no animal, and nothing is said of a clash that wasn't looked at.
  if (whose.animal === animal && isClear) {
    const [{ cn, en }] = [chineseZodiac[animal] as ZodiacAnimal];
    const safe: Pair = [`不冲${cn}，可以放心。`, `It doesn't clash with the ${en}.`];
    return joined([answer, inLang(safe, lang)], lang);
  }
  // Only a question without a recognized occasion gets this. Advice on the subject comes first,
  // and the first advice for the moment is used where there is none.
  const advice =
    occasion === anything ? (subjectOf({ text })?.how ?? momentIn(text)?.advice?.[0]) : undefined;
  return joined([answer, advice && told(advice, { tool: "days", who: who?.noun }, lang)], lang);
}
