/*
 * Words how the outer half of a hexagram gets along with the person asking, and whether it brings
 * an element their chart wants. The ties are indexed 0 to 4 by steps from the person's element to
 * the outer one along wood, fire, earth, metal, water: same, fed by you, controlled by you,
 * controlling you, feeding you. For 乙木, which is wood, outer metal is three steps on, so index 3
 * speaks of rules and pressure. Counting the other way would swap 1 with 4 and 2 with 3. Many ties
 * call the outer element just "it", so a sentence naming it has to come first.
 */
import type { Pair } from "#/backend/texts/choose";

/** {trigram} is the upper one, which stands for the world outside, and {element} its element. */
export const outside: readonly Pair[] = [
  [
    "卦的上半说外面的局面，这里是{trigram}，属{element}。",
    "The upper half of a hexagram is the world around you. Here it belongs to {element}.",
  ],
  [
    "外面怎么样，看上半卦：{trigram}，属{element}。",
    "For the world around you, look at the upper half of the hexagram: it's {element}.",
  ],
];

/**
 * By how far that element lies from the person's own in the circle in which each feeds the next. {own} is the
 * person's day stem, such as 乙木.
 */
export const elementTies: readonly (readonly Pair[])[] = [
  [
    [
      "你是{own}，碰上同一种五行，外面的人和你一个脾气，好说话，也容易一起犯倔。",
      "You're {own}, so the people out there are a lot like you: easy to talk to, and just as stubborn.",
    ],
    [
      "你的{own}和它是一家，用你本来的样子去办就好。",
      "Your {own} is family to it. Go about this exactly as you are.",
    ],
    [
      "你是{own}，像在外地听见乡音，先别急着比高低。",
      "To your {own} it's like a familiar accent far from home. There's no need to compete.",
    ],
  ],
  [
    [
      "它要靠你的{own}来养，这件事会花你不少力气，吃饱了再出门。",
      "It feeds on your {own}. This will cost you some strength, so eat before you go.",
    ],
    [
      "它是从你的{own}里长出来的，你给得多，记得留一份给自己。",
      "It grows out of your {own}. You'll be giving a lot, so keep a share for yourself.",
    ],
    [
      "你是{own}，正好生它，别人会先来找你拿主意，挑最要紧的那件答应。",
      "You're {own}, which feeds it, so people will come to you first. Say yes to what matters most.",
    ],
  ],
  [
    [
      "你的{own}管得住它，局面在你手够得着的地方，别握得太紧。",
      "Your {own} can handle it. It's all within your reach, so there's no need to squeeze.",
    ],
    [
      "你是{own}，它正好归你收拾，一次收拾一个角就行。",
      "You're {own}, and it's yours to put in order. One corner at a time will do.",
    ],
    [
      "它遇上你的{own}会听话，先把规矩说清，再动手。",
      "It listens to your {own}. Say what the rules are, then begin.",
    ],
  ],
  [
    [
      "它管着你的{own}：外面有规矩，先弄清规矩，再谈自己的打算。",
      "It keeps your {own} in check. There are rules out there; learn them before you make plans.",
    ],
    [
      "你是{own}，它会给你压力，像一位严格的老师，学到的也多。",
      "You're {own}, and it puts pressure on you, like a strict teacher you learn a lot from.",
    ],
    [
      "它比你的{own}硬，这回别正面顶，侧着身子过去。",
      "It's harder than your {own}. Don't meet it head-on this time; slip past sideways.",
    ],
  ],
  [
    [
      "它来养你的{own}，这件事里有人愿意帮你，伸手接就是。",
      "It feeds your {own}. Somebody in this wants to help you, so hold out your hand.",
    ],
    [
      "你是{own}，它正好滋养你，累了就靠一靠，不算欠人情。",
      "You're {own}, and it does you good. Lean on it when you're tired; you won't owe anyone.",
    ],
    [
      "它是你{own}的后盾，心里没底的时候，想想谁一直站在你这边。",
      "It stands behind your {own}. When you feel unsure, think of who has always been on your side.",
    ],
  ],
];

/** {wish} is an element that the person's chart asks for. */
export const wishMet: readonly Pair[] = [
  ["你盘里想要的{wish}，这一卦里正好有。", "Your chart asks for {wish}, and this hexagram has it."],
  [
    "卦里带着{wish}，是你盘里想多要一点的。",
    "The hexagram brings {wish}, which your chart would like more of.",
  ],
];

/** {habit} is a small way to that element. */
export const wishMissing: readonly Pair[] = [
  [
    "你盘里想要的{wish}，这一卦给不了，自己添一点：{habit}",
    "Your chart asks for {wish}, which this hexagram doesn't have, so add some yourself. {habit}",
  ],
  [
    "卦里少了你需要的{wish}，平日里补：{habit}",
    "The hexagram lacks the {wish} you need, so get it from everyday life. {habit}",
  ],
];

/**
 * Takes the place of the tie text when there is no birth date, since then there is no day stem for
 * {own} and no chart to ask for a {wish}. Unlike the lists above it is a single pair without
 * placeholders, so there is no variant to choose and nothing to fill in. For those lists, the
 * values must fit the grammar: the English puts {own} straight after "You're" and "Your", so it
 * takes no article, and {habit} ends its text with no punctuation after it, so it has to be a full
 * sentence with its own.
 */
export const unknownElement: Pair = [
  "还不知道你的生日。填上以后，这里会说到你自己的五行怎么和这一卦相处。",
  "Your birth date isn't known yet. Once it is, this part will tell how your own element gets along with the hexagram.",
];
