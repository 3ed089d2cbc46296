import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { termAnswer } from "#/backend/chat/known/terms";
import type { Tool } from "#/backend/texts/answers/nouns";
import { asksForOutlook } from "#/backend/texts/answers/outlook";
import { expertOn, isMisheard } from "#/backend/texts/answers/plain/expert";
import { plainAnswer } from "#/backend/texts/answers/plain/plain";
import { subjectOf } from "#/backend/texts/answers/subjects/subjects";
import { toAPerson } from "#/backend/texts/care/care";
import { fill } from "#/backend/texts/care/words";
import type { Matter, Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { InsightRecordType } from "#/contract/insight";
import { type About, isUnder16 } from "./about";
import { careFor, type Undrawn } from "./care";
import { keepReading } from "./record";

/** How an answer speaks of each tool that takes a question. */
const toolOf = {
  iching: "lines",
  tarot: "cards",
  date_selection: "days",
} satisfies Partial<Record<InsightRecordType, Tool>>;

const tender: readonly Matter[] = ["self", "grief", "habits"];
const practical: readonly Matter[] = ["home", "lost", "travel", "animals", "business"];
const visitsGrave =
  /(扫墓|上坟|(坟|墓)(前|上)?.{0,6}(花|看))|\b(flowers|visit\w*)\b.{0,24}\b(graves?|cemetery)\b/;
/** A notary's appointment, as long as nobody says goodbye. */
const makesWill =
  /^(?!.*(死|走了|告别|遗书)).*(立|写|改)遗嘱|^(?!.*\b(goodbye|die|end it|over|note)\b).*\b(make|write|update|change|draw up) (my|a|our) will\b/;
/** Letters of an ex, and none of goodbye. */
const clearsOut =
  /(烧|扔|删)(掉|了)?.{0,6}(前任|前男友|前女友).{0,6}(信|照片|东西)|\b(burn|delete|throw)\w*\b.{0,16}\bex('s)?\b/;
const cutsHair =
  /(剪|理|烫|染).{0,4}(头发|发|刘海|指甲)|\b(hair|nails?|bangs|beard|lawn|grass)( \w+)? (cut|trimmed|done)\b|\bcut (my|the) (hair|nails?|bangs|lawn|grass)\b/;
/** To be told, and no reason to despair. */
const isAdopted =
  /(告诉|跟).{0,12}(领养|收养|抱养)|\btell\w*\b.{0,24}\b((he|she)('s| is| was)|they('re| are| were)) adopted\b/;
/** Sounds like a farewell to whoever knows only single words. */
export const isHarmless = (text: string) =>
  [visitsGrave, makesWill, clearsOut, cutsHair, isAdopted].some((words) => words.test(text));

/** "When will I meet someone?" may sound sad, and still has an answer. */
function isEveryday(meaning: Meaning) {
  const matter = subjectOf(meaning)?.matter;
  if (meaning.danger === "unclear" && (isHarmless(meaning.text) || asksForOutlook(meaning.text))) return true;
  if (!matter || meaning.danger !== "unclear") return false;
  const isTold = meaning.form === "statement" && !/[?？]\s*$/.test(meaning.text);
  return isTold ? practical.includes(matter) : !tender.includes(matter);
}

/**
 * What is answered before anything is drawn: danger with care, and what chance must not decide with plain words.
 * Nothing for all other questions. The plain words are kept, since people take them along to the doctor. `about`
 * is left out where it isn't known for whom somebody asks.
 */
export function answerFirst(
  call: Visit & { user: User; body: object },
  question: string,
  type: keyof typeof toolOf,
  about?: About,
): Undrawn | undefined {
  const meaning = understand(question, call.lang);
  const { danger } = meaning;
  if (danger && danger !== "unclear" && !isMisheard(meaning)) return careFor(question, call);
  if (danger && !expertOn(meaning))
    return isEveryday(meaning) || isMisheard(meaning) ? undefined : careFor(question, call);
  const chart = about?.isOther ? undefined : about?.chart;
  const term =
    danger || type === "date_selection" ? undefined : termAnswer({ ...call, text: meaning.text, chart });
  const plain =
    term?.replace(/^.+?[。.]/, "**$&**") ??
    plainAnswer(question, meaning, {
      ...call,
      tool: toolOf[type],
      strength: chart?.strength.level,
      isUnder16: isUnder16(call),
    });
  if (plain === undefined) return undefined;
  // Somebody may be worse off than they say, so there's a number below, and nothing in the history.
  if (danger) return { interpretation: plain + fill(toAPerson, meaning, call) };
  return keepReading<never>(call, type, () => ({ interpretation: plain }));
}
