/*
 * Writes out chat shorthand so that later patterns meet one spelling. `asMeant` first brings the
 * text into plain letters, as the table knows only small letters and straight apostrophes, and
 * then applies the rows from top to bottom, each to what the last one left. The order of rows
 * therefore counts: "whats my chart say" gets its apostrophe first and only then becomes "what
 * does my chart say". Likewise "r u" has to be replaced before a single "u" is.
 */
import { plainLetters } from "./letters";

/**
 * Words that show a missing apostrophe when they follow "ill", "hell" or "shell". "hell call"
 * becomes "he'll call", while "the shell broke" stays, since "broke" isn't among them. They must
 * match as whole words, so "called" doesn't count as "call".
 */
const verbs =
  "be|call|text|tell|ask|try|do|go|get|write|think|see|let|take|make|just|never|have|come|start|send|say|post|leak|kill|hurt|show|leave|find";

/** What people leave out or shorten at night, written in full. */
const shorthand: readonly (readonly [RegExp, string])[] = [
  [/\b(can|don|won|didn|doesn|isn|wasn|aren|couldn|shouldn|wouldn|haven|hasn|ain)t\b/g, "$1't"],
  [
    /\b(i)(m|ve)\b|\b(you|they)(re|ve)\b|\b(he|she|it|that|what|there|who|someone|somebody|everyone|everybody|nobody)(s)\b/g,
    "$1$3$5'$2$4$6",
  ],
  [new RegExp(`\\b(i|he|she)ll (?=(${verbs})\\b)`, "g"), "$1'll "],
  [/\bwhat's ((?:my|the|your|this|that) \w+) (say|mean)\b/g, "what does $1 $2"],
  [/\bmy (birthday|birth date|date of birth) (says?|means?)\b/g, "my chart $2"],
  [/\b10 gods?\b/g, "ten gods"],
  [/\br u\b/g, "are you"],
  [
    /(^|[.,!?] *|\b(ok|okay|fine|maybe|then|and|but|so|think|guess|says?|said|yeah|sure) )ill (?=[a-z])/g,
    "$1i'll ",
  ],
  [/\b(she)ll (?=(leave|be|never|find|hate|kill|cry|know)\b)/g, "$1'll "],
  [/\bu\b/g, "you"],
  [/\bur (?=(best|fav\w*|name|age|mom|dad|birthday|house|cat|dog|friends?|opinion|job)\b)/g, "your "],
  [/\bur\b/g, "you're"],
  [/\bw\/? (?=(my|him|her|them|the)\b)/g, "with "],
  [/\bbf\b/g, "boyfriend"],
  [/\bgf\b/g, "girlfriend"],
  [/\bbff\b/g, "best friend"],
  [/\b(\d+) ?(yrs?|y\/?o)( old)?\b/g, "$1 year old"],
  [/\bmy mil\b/g, "my mother-in-law"],
  [/\bmy fil\b/g, "my father-in-law"],
  [/\b(tmrw|tmr|tmrrw|tomorow|tommorow)\b/g, "tomorrow"],
  [/\btho\b/g, "though"],
  // "Do you know sharks have 3000 teeth" tells something.
  [
    /^(ok |lol |hey |oh )*(do|did) you know,? (that )?(?=(the |a |my )?\w+ (have|has|are|is|can|eat|live|sleep|don't)\b)/g,
    "",
  ],
  [
    /^你知道(?:吗|不|么)?[,? ]*((?!什么|怎么|谁|哪|我)\p{Script=Han}{2,}(?:有|会|是|能).+?)[吗么]?\??$/gu,
    "$1",
  ],
  // Whoever tells it at once wants no guess.
  [/\bguess what[,.!? ]+(?=\S+ \S+)/g, ""],
  [/你猜怎么着[,!? ]*(?=.{3})/g, ""],
  [/\bdied laughing\b/g, "laughed a lot"],
  [/\bidk\b/g, "i don't know"],
  [/\b(nvm|nm)\b/g, "never mind"],
  [/\b(thx|ty|tysm)\b/g, "thanks"],
  // Nobody wagers anything here.
  [/\b(i |i'll |you )?bet (?=(i|you|he|she|they|it|that|this|we|u)\b)/g, "maybe "],
  [/\bgonna\b/g, "going to"],
  [/\bwanna\b/g, "want to"],
  [/\bgotta\b/g, "got to"],
  [/\bcuz\b/g, "because"],
  [/^(这|该)?怎么说呢[,.。…]*(?=.)/g, ""],
  [/咋/g, "怎么"],
  [/啥/g, "什么"],
  [/干嘛/g, "干什么"],
  // As they say it in Taiwan.
  [/讯息/g, "消息"],
  [/软体/g, "软件"],
  [/啦/g, "了"],
];

/** In lower case, as the patterns of a conversation want it. */
export const asMeant = (text: string) =>
  shorthand.reduce((rest, [short, whole]) => rest.replace(short, whole), plainLetters(text));
