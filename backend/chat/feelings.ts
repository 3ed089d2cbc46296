/*
 * Guesses a feeling by counting words. Denied feelings are cut out first, then each row of signs
 * is counted in what remains, and the highest count names the feeling.
 */
import type { Emotion } from "#/contract/chat";

/**
 * No row of signs stands for “crisis”, so counting words can't yield it; a caller has to look for
 * that in another way.
 */
type Feeling = Exclude<Emotion, "crisis">;

/** "Not tired", "don't worry": taken out before the words are counted. */
const denied =
  /连.{1,3}都没有|\b(don't|do not) (even )?have an? \w+|你(是不是|也|会)*(生气|难过|累|孤单|害怕)|\b(are you|that's|that is) (so |really |also )?(sad|mad|angry|tired|lonely|scared|upset)\b|(不|没|没有|(?<!特)别|不再|不那么|不太)(感到|觉得|是很|怎么)?(焦虑|紧张|担心|害怕|怕|慌|难过|伤心|哭|生气|烦|气|累|困|孤单|孤独|寂寞|迷茫)|\b(not|no longer|isn't|wasn't|aren't|don't|never) (\w+ )?(be )?(anxious|nervous|worr\w+|scared|afraid|sad|cry|angry|mad|annoyed|tired|exhausted|lonely|lost|confused|stressed)\b/g;

// Between equals the earlier one wins.
const signs: readonly (readonly [Feeling, RegExp])[] = [
  [
    "loneliness",
    /孤独|孤单|寂寞|没人(陪|懂|理|说话|关心)|没(有)?朋友|想家|\b(lonely|loneliness|all alone|homesick|no friends|no one to talk|nobody (understands|cares))\b/g,
  ],
  [
    "sadness",
    /难过|😭|😢|💔|🥺|伤心|想哭|哭|失落|低落|郁闷|心碎|心痛|委屈|不开心|抑郁|失恋|分手|去世|过世|舍不得|想念|\b(sad|cry|crying|cried|heartbroken|depress\w+|miserable|unhappy|upset|broke up|breakup|passed away|grief|grieving|miss (him|her|them)|feel(ing)? (down|low|empty|blue|awful|terrible))\b/g,
  ],
  [
    "anger",
    /生气|😡|🤬|气死|好气|烦(死|躁|人|透)|好烦|火大|讨厌|受不了|恼火|憋屈|过分|不公平|\b(angry|furious|annoy\w+|pissed|hate|fed up|unfair|irritat\w+|frustrat\w+|mad at)\b/g,
  ],
  [
    "fatigue",
    /(?<![不连])累|疲惫|疲倦|没力气|精疲力|熬夜|加班|睡不(着|好)|失眠|\b(tired|exhausted|drained|worn out|burn(ed|t)?[- ]?out|no energy|can'?t sleep|overtime|insomnia)\b/g,
  ],
  [
    "anxiety",
    /焦虑|紧张|担心|害怕|(好|很|有点|我)怕|心慌|慌|不安|忐忑|压力|恐惧|崩溃|\b(anxious|anxiety|nervous|worr(y|ied|ying)|scared|afraid|stress\w*|panic\w*|overwhelm\w*|freaking out)\b/g,
  ],
  [
    "confusion",
    /迷茫|困惑|纠结|犹豫|没(有)?(方向|目标)|(?<![他她].{0,6})不知道(该|要|怎么|自己)|该不该|要不要|怎么办|两难|\b(confused|torn|unsure|should i|(don'?t|do not) know what|(feel(ing)?|i'?m) (so )?(lost|stuck)|can'?t decide)\b/g,
  ],
];

/**
 * A space is left in place of each denial, so that the words on both sides don't run together into
 * a new one.
 */
export const withoutDenials = (text: string) => text.replace(denied, " ");

/** What somebody feels, in their own words, which must be in lower case; nothing when none of them tells. */
export function feelingIn(text: string): Feeling | undefined {
  // “i'm not tired, just sad and lonely” loses “not tired”, which leaves one word each for sadness
  // and loneliness. Loneliness stands earlier in signs and is returned.
  const plain = withoutDenials(text);
  // The count relies on the g flag of every pattern: without it, match would return one hit with
  // its groups, and the length would mean something else.
  const found = signs.map(([feeling, words]) => ({ feeling, count: plain.match(words)?.length ?? 0 }));
  const most = Math.max(...found.map(({ count }) => count));
  // A highest count of zero gives undefined, not the first row.
  return most ? found.find(({ count }) => count === most)?.feeling : undefined;
}
