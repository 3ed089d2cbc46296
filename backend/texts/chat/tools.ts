/*
 * Holds the sentences around opening a tool: what to ask while something is missing, what to say
 * above the link, and what to say when somebody wants no cards or has just quarreled. Each pair
 * has the Chinese first and the English second, and the two tables by tool are complete records,
 * so a new tool won't compile without its lines. The words in braces, {pair}, {who}, {was} and
 * {event}, are plain text here and have to be replaced before a sentence is shown. The names of
 * relations further down are in the form that {pair} takes in a sentence.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ChatTool } from "#/contract/chat";
import type { RelationshipType } from "#/contract/insight";

/** What is still missing to open a tool. {who} is 她 or "she", {pair} is 母女 or "mother and daughter". */
export const toolQuestions: Readonly<Record<ChatTool, readonly Pair[]>> = {
  naming: [
    ["好，起名。姓什么？", "A name, how nice. What's the family name?"],
    ["姓氏我没听清，只说姓就行。", "I didn't catch the family name. Just that one word will do."],
  ],
  compatibility: [
    ["好，按{pair}来看。{who}是哪年哪月哪日生的？", "Sure, as {pair}. When {was} {who} born?"],
    [
      "还差完整的生日，像 1992 年 3 月 4 日这样。",
      "I still need the whole birthday, something like March 4, 1992.",
    ],
  ],
  "date-selection": [
    [
      "好，挑个日子。是搬家、结婚，还是别的？",
      "Sure. A day for moving, for a wedding, or for something else?",
    ],
    ["为哪件事挑的？两个字就行。", "What's it for? One word will do."],
  ],
  bazi: [
    [
      "好，谁的盘都能排。哪年哪月哪日生的？知道几点更好。",
      "Sure, I can do anybody's. Year, month and day of birth, and the hour if you know it?",
    ],
    [
      "还差完整的生日，像 1992 年 3 月 4 日早上 8 点这样。",
      "I still need the whole date, something like March 4, 1992, 8 a.m.",
    ],
  ],
  tarot: [
    ["好。你想问牌哪一件事？", "All right. What would you like to ask the cards?"],
    [
      "说得具体一点，牌才好读。是关于谁的哪件事？",
      "The clearer the question, the better they read. Whom is it about, and what?",
    ],
  ],
  iching: [
    ["好，先说成一句话。你想问哪一件？", "All right. Put it into one sentence: what's your question?"],
    ["一次只问一件。是哪一件？", "One thing at a time. Which one?"],
  ],
};

/** Above the link that opens the tool. */
export const toolsReady: Readonly<Record<ChatTool, readonly Pair[]>> = {
  naming: [
    ["姓记下了，点下面就能看名字。", "Got it. Tap below for the names."],
    ["点下面，换一批名字看看。", "Tap below for another set of names."],
  ],
  compatibility: [
    [
      "记下了，点下面就能看。分数说的是默契来得快不快，感情深不深它量不出来。",
      "Got it. Tap below. The score tells how quickly you fall into step, and not how much you mean to each other.",
    ],
    ["两个人的生日都填好了，点下面看。", "Both birthdays are filled in. Tap below."],
  ],
  "date-selection": [
    [
      "好，{event}。点下面，合适的日子都挑出来了。",
      "All right, {event}. Tap below for the days that suit it.",
    ],
    ["这件也能挑，点下面。", "I can find days for that, too. Tap below."],
  ],
  bazi: [
    ["排好了，点下面看整张盘。", "It's ready. Tap below for the whole chart."],
    ["这张也排好了，在下面。", "That one's ready as well, right below."],
  ],
  tarot: [
    ["问题写好了，点下面抽牌。", "I've written your question in. Tap below to draw."],
    [
      "再抽也行，点下面。同一个问题，隔一天再问。",
      "You can draw again, right below. Give the same question a day first.",
    ],
  ],
  iching: [
    ["问题写好了，点下面摇卦。", "I've written your question in. Tap below to throw the coins."],
    [
      "还想摇，点下面。一件事问一次就够。",
      "If you'd like to throw again, tap below. Once is enough for one question.",
    ],
  ],
};

/** To "no cards, please" and nothing else. */
export const noDraw: readonly Pair[] = [
  ["好，不摇也不抽。想说什么，直接说。", "All right, no cards and no coins. Just tell me."],
  ["是我不好，不提了。刚才说到哪儿了？", "Sorry, I'll drop it. Where were we?"],
  ["听你的，就说话。", "Fair enough, we'll just talk."],
];

/** After a quarrel nobody needs a score. */
export const afterQuarrel: Pair = [
  "记下了，点下面就能看。它说的是你们怎么容易吵起来，不判谁对谁错。",
  "Got it. Tap below. It shows how you two get into fights, and it doesn't say who's right.",
];

/**
 * Names for relations whose two sides need no telling apart, worded to follow "as" in "Sure, as
 * {pair}". parent_child is excluded in the type because its name depends on who is older and on
 * the gender of both, so one fixed pair couldn't hold it. Looking it up here is a type error, and
 * it has to be handled before this table is used.
 */
export const pairNames: Readonly<Record<Exclude<RelationshipType, "parent_child">, Pair>> = {
  spouse: ["夫妻", "husband and wife"],
  lover: ["恋人", "a couple"],
  partner: ["合伙人", "business partners"],
  colleague: ["同事", "coworkers"],
  friend: ["朋友", "friends"],
};

/** The older one, then the younger one. */
export const parentNames: Readonly<Record<"male" | "female" | "unknown", Pair>> = {
  male: ["父", "father"],
  female: ["母", "mother"],
  unknown: ["", "parent"],
};
/**
 * The other half of a parent and child, with the same three keys as the table above so that each
 * side can be looked up by its own gender. The order is fixed by the language: 母 followed by 女
 * makes 母女, and in English "mother" and "daughter" need an "and" between them. When a gender isn't
 * known, English falls back on "parent" and "child".
 */
export const childNames: Readonly<Record<"male" | "female" | "unknown", Pair>> = {
  male: ["子", "son"],
  female: ["女", "daughter"],
  unknown: ["", "child"],
};
