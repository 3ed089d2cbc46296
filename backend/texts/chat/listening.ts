import type { Pair } from "#/backend/texts/choose";

// Said to what no table knows. Each line is true whatever was told, so none of them guesses what it was about.

/** To whoever mentions somebody, where there's nothing better to ask: by who it is. */
export const askingAfter: readonly (readonly [who: RegExp, line: Pair])[] = [
  [
    /husband|wife|boyfriend|girlfriend|老公|老婆|男朋友|女朋友/,
    ["你和{who}是怎么认识的？", "How did you and {who} meet?"],
  ],
  [/\bson\b|daughter|child|儿子|女儿|孩子/, ["{who}最近迷上什么了？", "What's {who} into these days?"]],
  [
    /boss|coworker|roommate|in-law|老板|同事|室友|婆婆|公公|夫/,
    ["你和{who}平时处得怎么样？", "How do you and {who} get along?"],
  ],
  [/^(?!.*(\bex\b|前))/, ["你和{who}亲不亲？", "Are you and {who} close?"]],
];

/** To a few words that answer an open question. */
export const answered: readonly Pair[] = [
  ["这个答案我喜欢。", "Good answer."],
  ["我猜不到是这个。", "I wouldn't have guessed that."],
  ["答得真快，想都没想。", "You didn't even have to think about it."],
  ["我本来第二个就猜它。", "That was going to be my second guess."],
  ["行，记下了，不许改。", "Okay, I'm writing that down in ink."],
];

/** When somebody has died: {who} as in "your uncle". The first is asked once in a conversation. */
export const condolence: readonly Pair[] = [
  ["节哀。{who}是个什么样的人？", "I'm so sorry. What {was} {who} like?"],
  ["真让人难过。", "That's a lot to carry, and I'm sorry."],
  ["这样的事，说多少次都不会变轻。", "It doesn't get lighter by being said often."],
];
/** To those who were at work when it happened. */
export const condolenceAtWork: Pair = [
  "真让人难过。做这一行再久，这样的日子也不会变轻。",
  "I'm so sorry. Days like that don't get lighter, however long you've done this work.",
];
/** To those who have lost a child before it was born. */
export const condolenceForUnborn: Pair = [
  "真让人难过。那个孩子是真的，难过也是真的，多久都可以。",
  "I'm so sorry. That child was real, and so is the grief, for as long as it takes.",
];
export const condolenceForAnimal: Pair = [
  "真让人难过，它是家里的一员。它有什么好玩的习惯？",
  "I'm so sorry. That's one of the family. What was the funniest thing about your little friend?",
];

/** For the rest of a conversation with somebody who mourns: quiet company. */
export const mourning: readonly Pair[] = [
  ["我在听，你说。", "I'm here, and I'm listening."],
  ["想说多少都行，说几遍也行。", "Tell me as much as you like, as often as you like."],
  ["嗯，慢慢说。", "Take all the time you need."],
  ["这些小事，都很要紧。", "The small things matter, too."],
  ["难过没有期限，别人说的不算。", "There's no date by which this has to be over, whatever people say."],
  ["你不用找话说，安静一会儿也好。", "You needn't say anything clever. Quiet is fine, too."],
  ["谢谢你讲给我听。", "Thank you for telling me that."],
  ["一天一天来，就够了。", "One day at a time is enough."],
  ["想哭就哭一会儿，想笑也可以。", "Cry if you need to. You may laugh, too."],
  ["日子还在往前走，有时候怪怪的。", "Life goes on around you, and that can feel strange."],
  ["我不走，你想到什么就说。", "I'm not going anywhere. Say whatever comes to mind."],
  ["这样的日子，能过完就很好。", "On days like these, getting through is plenty."],
  ["有人陪的时候，让他们陪一会儿。", "When somebody offers to keep you company, let them."],
  ["好的时候和难的时候，会混在一起来。", "Good moments and hard ones come all mixed up."],
  ["这里随时可以说。", "You can talk about it here at any time."],
];

/** To something good that they tell while they mourn. */
export const gladInMourning: readonly Pair[] = [
  ["有这样的时候，真好。", "I'm glad there's that."],
  ["这个好，多留一会儿。", "Hold on to that one."],
  ["难过的日子里，也会有暖的。", "There's room for good things, too."],
  ["这些小事，我也爱听。", "I like hearing the small things."],
  ["这样就挺好。", "That sounds just right."],
  ["听着心里一暖。", "That's a warm thought."],
];

/** From something that didn't help to what is talked about, before a line about it. */
export const backTo: Pair = ["说回{noun}。", "Back to {noun}."];

/** After everything else has been said. They're short enough to come again. */
export const nodding: readonly [Pair, ...Pair[]] = [
  ["嗯。", "Mm-hm."],
  ["我在。", "I'm here."],
  ["这样啊。", "I see."],
];

/** When somebody was taken to be dead who isn't. */
export const mistaken: readonly Pair[] = [
  ["是我弄错了，对不起。人好好的就好。", "I got that wrong, and I'm sorry. I'm glad nobody has died."],
  ["又是我听岔了，抱歉。", "My mistake again. Sorry about that."],
];
