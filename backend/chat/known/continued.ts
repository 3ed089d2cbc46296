/*
 * Turns a short follow-up such as "and tomorrow?" or "what's mine?" into the whole question it
 * stands for, using the question asked before. asContinued tries its steps from the most exact to
 * the loosest: swapping one word for another of its kind, adding a day, a stem's traits, a change
 * of person, and last the patterns in ways. The first step that yields a question ends the search,
 * and text that fits none comes back unchanged. The patterns expect small letters in both texts.
 */
import { birthdayIn, dateWords, withoutBirthday } from "#/backend/chat/birthdays";
import type { Lang } from "#/contract/common";
import { animalsEn, animalsZh } from "./animals";
import { asTheirOwn, otherIn, whoseIn } from "./births";
import { elementWords, stemSpokenOf, stemsEn, stemsZh } from "./signs";
import { termIn } from "./terms";

/** "And mine?" after a question about somebody else. */
const ofMe = /^(?:那|还有)?我(?:的)?呢[?？]*$|^(?:and |(?:what|how) about )*(?:mine|me)\??$/;

/**
 * Shared by the swap in kinds and by two later steps. It has no brackets around the whole, so
 * whoever builds it into a longer pattern must add them. The longer phrase is matched as a whole,
 * so "the day after tomorrow" doesn't also count as "tomorrow".
 */
const days = "今天|明天|后天|昨天|today|(?:the )?day after tomorrow|tomorrow|yesterday";
/** What can stand in for one another: "and 1988?" after a question about 1998. */
const kinds = [
  days,
  dateWords,
  "(?:19|20)\\d\\d|(?<!\\d)\\d\\d(?=年)|今年|明年|后年|去年|(?:this|next|last) year",
  stemsZh,
  stemsEn,
  elementWords,
  `属?(?:${animalsZh})`,
  animalsEn,
  "[年月日时]柱",
  "(?:year|month|day|hour) pillar",
].map((words) => ({
  all: new RegExp(words, "g"),
  alone: new RegExp(
    `^(?:那|还有|要是|换成|and |or |so |(?:what|how) about |what if it's |an? |the |is |my )*[,， ]*(${words})年?(?:的|人)*呢?[?？]*$`,
  ),
}));

/**
 * Catches a question that points back to a day with "that" or "it". After "what is tomorrow like",
 * the text "is that a good day for a wedding" becomes "is tomorrow a good day for a wedding".
 */
const thatDay = /\b(is|would) (that|it) (be )?(a )?(good|lucky) (day )?for\b/;

/**
 * Builds the full question from the one before, the term found in it and the first capture of the
 * matched pattern, which is "" if there was none. Returning undefined means that this pattern
 * doesn't apply here and the next should be tried.
 */
type Go = (found: { before: string; term?: string; rest: string }) => string | undefined;

/** After a stem: "and bad at?", "what does that mean for me?" */
const ofStem =
  /^(?:(?:lol|haha|ok(?:ay)?|cool|and|so|but|what(?:'s| is| am)|is it|it|that|i)[,. ]+)*((?:good|bad|best|worst) at)[?. ]*$|^(?:(?:ok(?:ay)?|and|so|but)[,. ]+)*what (?:does|is) (?:that|it|this) (?:mean|say|do)? ?((?:for|about) me)[?. ]*$|^(?:那|好吧|哈哈|它|这|又|，)*((?:不)?擅长|优点|长处|短处|缺点|弱点)(?:什么|是什么|呢|有哪些)*[?？。]*$|^(?:那|所以|这|它)*((?:对|跟)我)(?:来说呢?|(?:来说)?.{0,4}(?:什么|意思|关系|意味).{0,6})[?？]*$/;

/**
 * Fillers are removed just for the patterns in ways, so those needn't allow for them: "ok so what
 * does that mean" is looked up as "what does that mean".
 */
const leadingWords = /^(?:(?:so|ok(?:ay)?|well|huh|hmm?|oh|lol|haha|cool|wait|then|and|but)[,. ]+)+/;

/** What people add to a question that was answered, and the whole question they mean. */
const ways: Record<Lang, readonly (readonly [RegExp, Go])[]> = {
  zh: [
    [
      /^(?:那)?我的(?:呢|是什么)[?？]*$/,
      ({ before }) => `我的${before.replace(/什么是|什么叫|(是|指)?(什么|哪个).*|[?？]/g, "")}是什么`,
    ],
    [
      /^(?:那)?(?:下|再下)一?(?:步|个|段|次)(?:呢|是(?:什么|哪天|哪个)|什么时候)?[?？]*$/,
      ({ before }) =>
        /水逆|逆行/.test(before)
          ? "下次水逆什么时候"
          : /大运/.test(before)
            ? "下一步大运"
            : /节气/.test(before)
              ? "下一个节气是什么"
              : undefined,
    ],
    [/^(?:那)?(?:不宜|忌)(?:什么)?(?:呢)?[?？]*$/, ({ before }) => `${before.replace(/宜.*/, "")}忌什么`],
    [
      /^(?:我)?(?:没|不)(?:太)?(?:听|看)?懂(?:了)?[。.]*$|^(?:听|看)不(?:太)?懂[。.]*$/,
      ({ term }) => term && `${term}是什么意思`,
    ],
    [/^(?:这|那)?(?:个)?(?:是)?(?:什么|啥)(?:意思|东西)[?？]*$/, ({ term }) => term && `${term}是什么意思`],
    [
      /^(?:那)?我(?:的)?(?:命盘|八字|盘|命)?(?:里|中)?(?:也)?有(?:吗|没有|几个)[?？]*$/,
      ({ term }) => term && `我有${term}吗`,
    ],
    [
      /^(?:那|它|这)?(?:跟|和|与)(.+?)(?:有)?(?:什么|啥|哪些)?(?:区别|不同|不一样).*$/,
      ({ term, rest }) => term && `${term}和${rest}有什么区别`,
    ],
    [
      /^(?:那)?(?:这|它|那)?(?:个|步)?(?:是)?(?:好不好|好吗|好还是坏|是好是坏|好的吗)[?？]*$/,
      ({ term }) => term && `${term}好不好`,
    ],
    [
      /^(?:那|我(?:是|生)?)?((?:19|20)\d\d|\d\d(?=年))年?(?:的|生的|出生的?)?呢?[?？。.]*$/,
      ({ before, rest }) => (/属|生肖/.test(before) ? `${rest}年属什么` : undefined),
    ],
  ],
  en: [
    [
      /^(?:and |what(?:'s| is|s) )?(?:mine|my own)(?: now)?\??$/,
      ({ before }) => before.replace(/\b(what('s| is| are)|explain|define)\b( an?| the)?/, "what is my"),
    ],
    [
      /^(?:and |when(?:'s| is) |what(?:'s| is| about) )?(?:the )?next(?: one)?\??$/,
      ({ before }) =>
        /\bretrograde\b/.test(before)
          ? "when is the next retrograde"
          : /\bluck|phase|pillar\b/.test(before)
            ? "my next luck period"
            : /solar term/.test(before)
              ? "next solar term"
              : undefined,
    ],
    [
      /^(?:and )?(?:what(?:'s| is) it )?bad for(?: what)?\??$/,
      ({ before }) => `what should i avoid ${/\btomorrow\b/.test(before) ? "tomorrow" : "today"}`,
    ],
    [
      /^i (?:don't|do not) (?:get|understand)(?: it| that| this)?\.?$/,
      ({ term }) => term && `what does ${term} mean`,
    ],
    [/^what(?:'s| does| is) (?:that|it|this)(?: mean)?\??$/, ({ term }) => term && `what does ${term} mean`],
    [/^do i have (?:one|any|it|that)(?: in my chart)?\??$/, ({ term }) => term && `do i have ${term}`],
    [
      /^(?:and )?(?:how is (?:it|that) different (?:from|to|than)|what's the difference (?:from|to|with)) (.+?)\??$/,
      ({ term, rest }) => term && `difference between ${term} and ${rest}`,
    ],
    [
      /^(?:and )?is (?:it|that|this) (?:a )?(?:good|bad)(?: thing| one)?\??$/,
      ({ before, term }) =>
        /\b(missing|lack)/.test(before) ? "how do i make up for it" : term && `is ${term} good`,
    ],
    [
      /^(?:(?:i|he|she|my \w+)(?:'m|'s| is| was)?(?: born)?(?: in)? )?((?:19|20)\d\d)[?.]*$/,
      ({ before, rest }) =>
        /animal|sign|zodiac|\b(rat|ox|tiger|rabbit|dragon|snake|horse|goat|monkey|rooster|dog|pig)\b/.test(
          before,
        )
          ? `${rest} chinese zodiac`
          : undefined,
    ],
  ],
};

/** "And tomorrow?", "What's mine?", "Is that good?": the question before goes on. */
export function asContinued({ text, before, lang }: { text: string; before: string; lang: Lang }) {
  // The follow-up must consist of one word of a kind and little else, and the question before must
  // hold a word of the same kind. After "what is today good for", the text "and tomorrow?" gives
  // "what is tomorrow good for".
  for (const { all, alone } of kinds) {
    const thing = alone.exec(text)?.[1];
    // One for one: a question about two of them isn't about a third.
    const isOfDate = /^\d+$/.test(thing ?? "") && birthdayIn(before) !== undefined;
    // The set counts different words, so a word that occurs twice still passes and is replaced in
    // both places. If the question has no word of this kind, match gives null, the set is empty
    // and the next kind is tried. A bare number isn't swapped into a question with a birthday,
    // where it would alter part of the date.
    if (thing && !isOfDate && new Set(before.match(all)).size === 1) return before.replace(all, thing);
  }
  const day = new RegExp(`^(?:那|and )?(${days})(?:呢)?[?？]*$`).exec(text)?.[1];
  // A question that named no day gets one added, where the language puts it: 明天 goes in front of
  // 宜什么, and "tomorrow" goes at the end. The script of the day word decides this, not lang.
  if (day) return /\p{Script=Han}/u.test(day) ? day + before : `${before} ${day}`;
  const dayBefore = thatDay.test(text) ? new RegExp(days).exec(before)?.[0] : undefined;
  if (dayBefore) return text.replace(/\b(that|it)\b/, dayBefore);
  // Each branch of ofStem has its own capture group, so one at most is filled, and find picks it
  // out whichever it is.
  const trait = ofStem.exec(text)?.slice(1).find(Boolean);
  const stem = trait && stemSpokenOf(before, lang);
  if (stem) return lang === "zh" ? `${stem}${trait}` : `${stem} ${trait.replace("about", "for")}`;
  // Applies only if the earlier question was about somebody else. Otherwise "mine?" passes on to
  // ways, where "what's a day master" becomes "what is my day master".
  if (ofMe.test(text) && whoseIn(before) === "other") return asTheirOwn(before);
  const [, zh, en] = otherIn.exec(text) ?? [];
  // The birthday in the earlier question isn't this person's, so it is taken out before the new
  // person is put in front. The words for "I" and "my" go too, or the question would name two
  // people.
  if (zh) return zh + withoutBirthday(before).replace(/我的?/g, "");
  if (en) {
    const isHis = /^(his|him)$/.test(en);
    // Swaps the owner and then the verb. For "my mom", "what is my sign" becomes "what is my mom's
    // sign" and "am i" becomes "is my mom". The inserted "my" isn't replaced again, since each
    // replace goes over the text once.
    return withoutBirthday(before)
      .replace(/\b(my|mine|her|his)\b/g, en.startsWith("my") ? `${en}'s` : isHis ? "his" : "her")
      .replace(/\b(am i|is she|is he)\b/g, en.startsWith("my") ? `is ${en}` : isHis ? "is he" : "is she");
  }
  const term = termIn(before);
  const asked = text.replace(leadingWords, "");
  // Order matters, as the first pattern that yields a question wins. A pattern may match and still
  // give nothing, for example when it needs a term and the earlier question had none; the search
  // then goes on.
  for (const [words, go] of ways[lang]) {
    const found = words.exec(asked);
    const meant = found && go({ before, rest: found[1] ?? "", ...(term && { term }) });
    if (meant) return meant;
  }
  return text;
}
