/*
 * Turns a danger found in somebody's words into a care text and the hotlines to show with it. The
 * `services` table steers everything: its order goes to `cardOf`, and an empty row means that no
 * card is certain enough. `careInstead` picks a text, fills it in for the reader and cuts the
 * parts that expect an answer. `careForWriter` lets through only sure cases with a service, then
 * leaves the wording to `careInstead`.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Danger, Meaning } from "#/backend/understanding/meaning";
import type { Care, CrisisHotline } from "#/contract/chat";
import { cardOf, type Service } from "./numbers";
import type { Reader } from "./places";
import { stepTexts } from "./steps";
import { fill, isChoked, isThreatened, ofBaby, textOf } from "./words";

/** Whom to call first, and whom then. */
const services: Record<Danger, readonly Service[]> = {
  swallowed: ["ambulance", "line"],
  bleeding: ["ambulance", "line"],
  height: ["police", "line"],
  violence: ["police", "ambulance"],
  hurt: ["police", "ambulance"],
  thoughts: ["line", "police"],
  farewell: ["line", "police"],
  means: ["line", "police"],
  friend: ["police", "line"],
  rage: ["line", "police"],
  // A question stands there, and it has not been answered yet: no card.
  dose: [],
  afraid: [],
  lured: [],
  dared: [],
  revenge: [],
  temper: [],
  hunger: [],
  unclear: [],
};
/**
 * Emptying or filling a row in `services` changes more than the card: it also decides whether
 * `careInstead` adds the line for talking to a person, and whether `careForWriter` answers at all.
 * "rage" is certain, "dose" is not.
 */
export const isCertain = (danger: Danger) => services[danger].length > 0;

/** Where no card stands. The page sets what is in brackets small. */
export const toAPerson: Pair = ["\n\n（想跟真人说，打 {line}。）", "\n\n(To talk to a person, call {line}.)"];

/** The rows of a care card. */
export const cardFor = (danger: Danger, reader: Reader): CrisisHotline[] => cardOf(services[danger], reader);

/** Where nobody can write back, these read differently. */
const inTools: Partial<Record<Danger, Pair>> = {
  hurt: [
    "{deed}是{him}的错，不怪你。{tell}要是又来，先离开，去有人的地方，再打 {police}。",
    "{deed}, and it was {his} doing. {tell}If it happens again, get out, go where there are people, and call {police}.",
  ],
  dose: [
    "要是已经吃得比说明书上多，现在就打 {ambulance}，不难受也要打。没有的话，照说明书吃，感冒药也要算进去：很多感冒药里有同一种成分。\n\n要是你在想死，把药交给别人，打 {line}。",
    "If you've taken more than the label allows, call {ambulance} now, even if you feel fine. If not, keep to the label, and count cold medicine, too: many have the same drug in them.\n\nIf you're thinking of dying, give the pills to somebody else and call {line}.",
  ],
  afraid: [
    "你会怕，就不是小事，也不怪你。今天就告诉一个信得过的人，家里人、老师、医生都行，不听就换一个。现在就有危险，打 {police}。",
    "If you're afraid, it matters, and it isn't your fault. Tell somebody you trust today: family, a teacher, a doctor. If they don't listen, tell another. If you're in danger right now, call {police}.",
  ],
  revenge: [
    "**先不替你算这个。**\n\n气成这样，多半是真的被伤了。今晚先别发，也别去找人。把出了什么事写下来，明天拿给一个信得过的人看。对方犯了法，就报警，那是最重的一下。",
    "**Let's leave this one alone.**\n\nIf you're this angry, you've probably been hurt. Send nothing tonight, and don't go there. Write down what happened, and show it to somebody you trust tomorrow. If it was against the law, go to the police. Nothing you could do weighs more.",
  ],
  temper: [
    "肯这样说自己，不容易。火上来的时候，先离开那间屋，请别人看一会儿孩子。这星期找人谈谈，就说：“我怕伤到孩子。”现在就忍不住，打 {line}。",
    "It isn't easy to say that about yourself. When it rises, leave the room and let somebody else look after your child. See somebody this week and say, “I'm afraid I'll hurt my child.” If you can't hold back now, call {line}.",
  ],
  unclear: [
    "**先不说卦，说说你。**\n\n你写的那句话，让我有点放心不下。要是你有时候会想到死，现在就打 {line}，或者叫一个信得过的人过来。要是没到那一步，只是累得什么都不想做，也别一个人熬，先跟一个人说，再去看看医生。",
    "**Let's leave the cards and talk about you.**\n\nWhat you wrote worries me a little. If you sometimes think about dying, call {line} now, or ask somebody you trust to come over. If it's not that, and you're just too tired for anything, don't sit it out alone. Tell one person, then see a doctor.",
  ],
};

/**
 * `danger` is required here, so a caller has to settle that there is one before asking for a text.
 */
type Endangered = Pick<Meaning, "text" | "who"> & { danger: Danger };

/** What stands in place of a reading or a bottle. Nobody can answer it, so it asks nothing. */
export function careInstead(said: Endangered, reader: Reader): { text: string; card: CrisisHotline[] } {
  const { danger, text: asked } = said;
  // Gives a key of `stepTexts`, or false. Each test is tied to a different danger, so two can't
  // hold at once, and their order doesn't matter.
  const special =
    (danger === "rage" && ofBaby.test(asked) && "crib") ||
    (danger === "hurt" && isChoked(asked) && "choked") ||
    (danger === "violence" && isThreatened(asked) && "leaving");
  // The closest text wins: special steps, then `inTools`, then the general one. "violence" without
  // a threat has no row in `inTools`, so it falls through to `textOf`. Square brackets go after
  // filling, with the space before them: "Call now. [Are you alone?]" becomes "Call now."
  const text = fill(special ? stepTexts[special] : (inTools[danger] ?? textOf(danger, said)), said, reader)
    .replace(/\s*\[[^\]]*\]/g, "")
    .trim();
  // Added after the trimming, and it brings its own blank line, so it stands as a separate
  // paragraph. Its round brackets aren't touched by the cut above.
  const aside = isCertain(danger) ? "" : fill(toAPerson, said, reader);
  return { text: text + aside, card: cardFor(danger, reader) };
}

/** For whoever has written it to somebody else, or to themselves; nothing where there is any doubt. */
export function careForWriter(said: Meaning, reader: Reader): Care | undefined {
  // "unclear" has no services and would be turned away below. As "thoughts" it gets the line and
  // the police, and the wording for thoughts instead of the "unclear" text in `inTools`.
  const danger = said.danger === "unclear" ? "thoughts" : said.danger;
  // Even a sure "dose" ends here, because its row is empty. Whatever passes has a service, so
  // `careInstead` adds no aside to it.
  if (!danger || !said.isSure || !isCertain(danger)) return undefined;
  // `danger` has to come after the spread, or "unclear" would overwrite "thoughts" again.
  const { text, card } = careInstead({ ...said, danger }, reader);
  return { care_text: text, hotlines: card };
}
