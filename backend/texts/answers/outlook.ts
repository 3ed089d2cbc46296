/*
 * Recognizes open questions that only want to see what comes up, and words the answer to them. One
 * function tests a text against three patterns. The other finds the topic in the text and the lean
 * in the drawn move, and the two together pick one piece of advice. It doesn't repeat the test
 * itself: a text that names no topic gets the general advice.
 */
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import type { Draw } from "./draw";
import { matterAdvice } from "./matterAdvice";
import { moves } from "./moves";
import type { Advice, Lean } from "./subjects/subject";
import { drawnBy } from "./verdict";

/** What is left of a question without these says what it is about. */
const open =
  /请|麻烦|帮我?|给|告诉|想|看看?|问问?|测测?|算算?|抽一?张?牌?|占卜|一下|[我你]们?|[他她]|自己|[和跟]|[的会将能该要是有对里内呢吗啊吧么嘛了来]|怎么(样|办|走|做)?|如何|怎样|什么样?|好不好|顺不顺利?|顺利|[这下上]?半?(一?个)?(年|月|周|星期)|[今明后][年天]?|另一半|正缘|长|[春夏秋冬][天季]|[一两二三六\d几]|未来|将来|最近|近期|这阵子|接下来|以后|往后|现在|目前|感情|爱情|恋爱|桃花|姻缘|事业|工作|职场|财运|财务|金钱|学业|学习|生活|人生|整体|综合|运[势气程]?|发展|走[势向]|趋势|前景|情况|状态|方[面向]|一?[点些句]|指引|提示|建议|启示|应该|需要|注意|小心|知道|最|遇[到见]|发生|事情?|塔罗牌?|牌|\b(what('?s)?|how('?s)?|where|autumn|fall|spring|summer|winter|season|january|february|march|april|may|june|july|august|september|october|november|december|heading|who|kind|sort|type|person|man|woman|guy|girl|partner|husband|wife|marry|meet|date|end up|say|hear|brings|whats|pull|draw|card|read|new year|marriage|stars|way|up|anything|something|good|got|from|universe|up|coming|will|would|does|do|is|are|my|our|me|i|we|the|a|an|look(s|ing)?|like|go|going|to|be|have|has|hold|holds|store|in|for|this|next|coming|(year|month|week|day)s?|\d+|two|three|six|few|today|tomorrow|now|right|soon|future|love|life|relationship|romance|career|work|job|money|finances|luck|school|studies|about|tell|show|give|guidance|advice|need|most|know|should|happen(ing)?|ahead|expect|focus|on|any|some|message|can|you|cards?|tarot|please|see|bring|general|reading|of|with)\b|\P{L}/gu;
/**
 * One of these has to be there, since running out of words under `open` proves little: "please
 * tell me" leaves nothing either, and neither does an empty text. On the other hand "what will my
 * boss do this year" matches here and still fails, because "boss" is left over.
 */
const names =
  /感情|爱情|恋爱|桃花|姻缘|事业|财运|学业|运[势气程]|(工作|生活|学习).{0,4}(怎么样|如何|怎样|运)|未来|往后|接下来|[今明]年.{0,6}(怎么样|如何|怎样)|指引|提示|启示|(给|有).{0,4}建议|注意什么|最?需要知道|会?(发生|遇[到见])什么|^(我(现在)?(该|要))?怎么办\P{L}*$|\b(love life|(what|where|anything)\b.{0,40}\b(brings?|heading|coming (up|my way)|in the stars|next for (me|us)|in store)|who will i (marry|meet|date|end up with)|(kind|sort|type) of (person|man|woman|guy|girl|partner|husband|wife) (will|am) i|cards? say|(pull|draw) (me )?a card|need to hear|future|guidance|year ahead|(any|some|give me) (advice|message)|what now|need to (know|hear)|what (should i|to) (expect|focus on|know)|general reading|(what|how)\b.{0,24}\b(my|i|me|we|our)\b.{0,24}\b(career|love|relationship|money|finances|life|year|month|week|work|job)|what('s| is| will| does)?\b.{0,16}\b(ahead|happen\w*|coming|in store|holds?))\b/u;
/**
 * Turns down questions that want a date or a yes or no. "will my future be good?" passes both
 * other tests and is stopped only here. The English words count only at the beginning, the Chinese
 * ones anywhere.
 */
const when = /什么时候|几时|^(should|will|can|do|does|is|are|when)\b/;

/** "How will love go this year?", "what now?": nothing to decide, and a wish to see what comes up. */
export const asksForOutlook = (text: string) =>
  names.test(text) && !when.test(text) && text.replace(open, "") === "";

/**
 * `words` is tested again and again, so it must not get the g flag, with which `test` would go on
 * from where the last match ended. `advice` needs all three leans, or the lookup by lean could
 * come back empty.
 */
type Topic = { words: RegExp; name: Pair; advice: Record<Lean, Advice> };

/**
 * `means` is a full sentence, because it is joined to what the draw says. The English steps begin
 * in lower case. All steps here are for the week, those in `general` for today.
 */
const love: Record<Lean, Advice> = {
  go: {
    side: "people",
    means: [
      "好的缘分，多半从熟路上来：朋友的朋友，常去的地方。",
      "Love mostly comes by ways you know: a friend of a friend, a place where you go anyway.",
    ],
    step: {
      when: "week",
      text: [
        "约一个人出去两个钟头。有伴的约身边那个，单着的约一个想多认识的。",
        "ask somebody out for two hours: your partner, or a person you'd like to know better.",
      ],
    },
  },
  speak: {
    side: "people",
    means: ["你心里想的，别人多半只猜得到一半。", "Of what you feel, others can guess about half."],
    step: {
      when: "week",
      text: [
        "把一句一直没说的好话说给那个人听：“那天你陪我，我一直记得。”",
        "say one kind thing that you've been keeping back: “I still think of the day when you stayed with me.”",
      ],
    },
  },
  stay: {
    side: "rest",
    means: [
      "急着要一个答案的时候，最容易看错人。",
      "People misjudge each other most when they're in a hurry for an answer.",
    ],
    step: {
      when: "week",
      text: [
        "留一个晚上给自己，不看谁回没回。写下三样，往后在感情里不肯再让的。",
        "keep one evening for yourself, and don't check who has replied. Write down three things that you won't give up for love again.",
      ],
    },
  },
};

/**
 * Has to suit somebody who named no topic, so it speaks of "it" or "something" and never of love,
 * work, money or school.
 */
const general: Record<Lean, Advice> = {
  go: {
    side: "doing",
    means: [
      "你一直想着、又一直没动的那件事，多半就是它。",
      "There's something you keep thinking about and haven't begun. It's probably that.",
    ],
    step: {
      when: "today",
      text: [
        "给它二十分钟，只做头一步。做完了，再想要不要往下走。",
        "give it twenty minutes, and take only the first step. Decide about the second one after that.",
      ],
    },
  },
  speak: {
    side: "people",
    means: [
      "心里转了十圈的事，说给人听，常常一圈就完。",
      "What goes around in your head ten times often ends when you've said it once.",
    ],
    step: {
      when: "today",
      text: [
        "打给一个懂你的人：“有件事，我想听听你怎么看。”",
        "call somebody who knows you well: “I'd like to hear what you think about something.”",
      ],
    },
  },
  stay: {
    side: "rest",
    means: ["眼下不用急着换，也不用急着定。", "Nothing has to be changed or settled just now."],
    step: {
      when: "today",
      text: [
        "写下这个月答应过的事，划掉一件不是非做不可的。",
        "write down what you've promised for this month, and cross off one thing that doesn't have to be.",
      ],
    },
  },
};

/**
 * The order decides when a text names two topics: "love" and "work" together get the advice on
 * love, whichever comes first in the text.
 */
const topics: readonly Topic[] = [
  {
    words:
      /感情|爱情|恋爱|桃花|姻缘|另一半|正缘|[和跟][他她]|[他她][和跟]|\b(love|marry|husband|wife|(kind|sort|type) of (man|woman|guy|girl|partner)|relationship|romance)\b/,
    name: ["感情上", "In love"],
    advice: love,
  },
  {
    words: /事业|工作|职场|\b(career|work|job)\b/,
    name: ["工作上", "At work"],
    advice: matterAdvice.work,
  },
  { words: /财|钱|\b(money|finances)\b/, name: ["钱上", "With money"], advice: matterAdvice.money },
  {
    words: /学业|学习|\b(school|studies)\b/,
    name: ["学习上", "In your studies"],
    advice: matterAdvice.study,
  },
];
/**
 * Has no `words` and stays out of the list, as it is what remains when no topic matches. "what
 * now?" ends up here.
 */
const anything: Omit<Topic, "words"> = { name: ["这阵子", "For now"], advice: general };

/** What came up has the first word, and what to do with it the last. */
export function outlookOn(text: string, draw: Draw, lang: Lang) {
  const { name, advice } = topics.find(({ words }) => words.test(text)) ?? anything;
  // The move gives both the quoted word and the lean. With "wait" and "what now?", the word is
  // "wait a little", the lean is "stay", and the advice is the general one for staying, with a
  // step for today.
  const { lean, word } = moves[draw.move];
  const { side, means, step } = advice[lean];
  const [zh, en] = drawnBy[draw.tool];
  // The English name is put in lower case because it follows a comma. `word` gets its quotation
  // marks and full stop here, so it must bring none of its own.
  const first: Pair = [
    `**${name[0]}，${zh}说的是“${word[0]}”。**`,
    `**${name[1]}, ${en.toLowerCase()} say “${word[1]}.”**`,
  ];
  // The rows are already in the language asked for, while `step` goes out as it stands in the
  // table, with both languages still in it.
  return { rows: [inLang(first, lang), joined([draw.says, inLang(means, lang)], lang)], step, side };
}
