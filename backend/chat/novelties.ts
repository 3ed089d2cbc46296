/*
 * Finds the first thing newly named in a message and turns it into a hook whose values an answer
 * line can be filled with. noveltyIn hands the text to phraseIn, which goes a separate way for
 * each language: Chinese by measure words and thingAt, English by the article and the words behind
 * it. Either way the first candidate that passes is returned, and one that fails makes room for
 * the next. When none passes, undefined goes up to the caller and there is no hook.
 */
import { thingAt } from "#/backend/texts/chat/things/things";
import type { Lang } from "#/contract/common";
import type { Hook } from "./hooks";

// "He ate a sock": what is named for the first time is what a friend would take up. English says so with "a".

/** Here such a phrase ends. */
const ending = new Set(
  (
    "a an the in on at of with w for from to and but or nor that who whom whose which because cause cuz today yesterday " +
    "tonight tomorrow this these last next my his her our their your its i he she they it we you me him them us is are was " +
    "were has have had so lol tho though too and just when while if as by into over under near every again instead about " +
    "around out up down off then now before after since until till like not anyway haha hahaha already here there never " +
    "always still can will would could right once twice due named across full inside outside back away together somewhere everywhere btw rn omg ok okay " +
    "go come get eat do bought came got went told took made gave left ran fell saw sat put kept knew thought felt says said gets makes " +
    "keeps wants asks lives won lost hit broke sent found brought died stole does did do doesn't didn't isn't what how why where"
  ).split(" "),
);
/** "A bit", "a while" and "a good thing" name nothing. */
const isNothing =
  /^(bit|lot|little|few|couple|ton|bunch|while|kind|sort|million|thousand|hundred|dozen|big|huge|good|great|bad|long)$/;
/**
 * Tested on the last word, where isNothing is tested on the first: "a strange day" falls by "day".
 * The endings at the back also drop words such as "meeting".
 */
const isEmpty =
  /^(bit|lot|little|few|couple|ton|bunch|while|thing|things|way|part|time|sec|second|minute|min|hour|hr|day|week|weekend|month|year|yr|night|morning|chance|reason|side|point|deal|try|look|one|piece|place|person|guy|girl|man|woman|lady|mess|million|break|second|thank|fan|good|great|big|huge|bad|new|small|old|whole|real|different|total|single|idea|clue|problem|question|feeling|it|job|life|word|burden|failure|loser|idiot|monster|freak|fool|coward|liar|joke|talker|disappointment|kid|baby|child|monday|tuesday|wednesday|thursday|friday|saturday|sunday)$|(ed|ing|ly|ful)$/;
const longest = 3;

/**
 * The lookbehind keeps 一 or 了 out of the match, so index is that of the measure word itself and
 * the noun starts right behind it. matchAll throws without the g flag.
 */
const measure = /(?<=[一了着过给])(个|只|条|张|本|杯|碗|件|双|块|瓶|盒|份|盘|辆|朵|棵|袋|包|串|根|幅|首|台)/g;

/** 一包薄荷 is no mint if 糖 comes next. */
const ends = /^($|[^\p{Script=Han}]|[给在了是说来就都我你他她还跟放挂摆])/u;

/** "a sock", 一只袜子. */
function phraseIn(text: string, lang: Lang): string | undefined {
  if (lang === "zh") {
    for (const { 0: each, index } of text.matchAll(measure)) {
      const thing = thingAt(text, index + each.length);
      // The 一 is put in even if it wasn't written: when thingAt finds 袜子 in 买了双袜子, the result is
      // 一双袜子.
      if (thing && thing.length > 1 && ends.test(text.slice(index + each.length + thing.length)))
        return `一${each}${thing}`;
    }
    return undefined;
  }
  // Only lower-case letters match, so a capital, a digit or a comma ends the run of words.
  for (const { 1: article, 2: rest = "" } of text.matchAll(
    /(?<!\b(?:like|what|such|not|half|quite|as|in|for|once|twice|times|\d+|without|of|isn't|wasn't|never|no) )\b(an?) ([a-z' -]+)/g,
  )) {
    const words = rest.split(" ").filter(Boolean);
    const end = words.findIndex((word) => ending.has(word));
    // "a red wool scarf yesterday" stops at "yesterday" and gives "a red wool scarf". Four words
    // before the stop drop the phrase whole; it isn't cut to three.
    const phrase = end < 0 ? words : words.slice(0, end);
    const [first = "", last = ""] = [phrase[0], phrase.at(-1)];
    if (phrase.length > 0 && phrase.length <= longest && !isNothing.test(first) && !isEmpty.test(last))
      return `${article} ${phrase.join(" ")}`;
  }
  return undefined;
}

export function noveltyIn(text: string, lang: Lang): Hook | undefined {
  const thing = phraseIn(text, lang);
  return thing === undefined ? undefined : { name: "novelty", values: { thing } };
}
