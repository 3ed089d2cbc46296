/*
 * Holds the bilingual sentences that speak of the day itself, of a helpful element and of how good
 * a sign is; there is no logic here, only tables to pick from. Each entry gives the Chinese first
 * and the English second, and both must carry the same placeholders. In the day tables {pair}
 * stands for the day's name. Chinese lines add 日 themselves where they want it, and English lines
 * often start with the name, so it must come without 日 and ready to open a sentence. The outer
 * order of the first table carries meaning, while lines within a group are alternatives.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/** What the day's stem is to one's own: peer, output, wealth, officer, resource. */
export const dayLines: readonly (readonly Pair[])[] = [
  [
    [
      "今天是{pair}日，和你同一个脾气，像走路时旁边多了个人。找个正做着同样事的人聊几句。",
      "Today is {pair}, of your own kind, like somebody falling into step beside you. Talk with a person who's doing the same thing.",
    ],
    [
      "{pair}日来的是你熟悉的力道，做事顺手，也容易和人争先后。让一步，你并不吃亏。",
      "{pair} brings a strength you know well. Things go smoothly, and elbows may touch. Let someone pass; it costs you nothing.",
    ],
    [
      "今天{pair}，遇见的人多半和你有点像。他身上你看不惯的那一点，不妨也看看自己。",
      "On {pair} you'll meet people a little like yourself. Whatever bothers you about them is worth a look in the mirror.",
    ],
    [
      "{pair}日像照镜子，你的好处和急处都会大一号。好处拿来用，急的时候先数三下。",
      "{pair} is like a mirror that makes everything one size larger, your gifts and your haste. Use the first, and count to three before the second.",
    ],
    [
      "今天{pair}，适合和老朋友碰个头，你们说话不用从头解释。",
      "{pair} is a day for old friends, the kind to whom you needn't explain things from the start.",
    ],
  ],
  [
    [
      "今天是{pair}日，你的力气往外走，适合写出来、说出来、做出来，不要只在心里打草稿。",
      "Today is {pair}, and your energy runs outward. Write it, say it, make it; a draft in the head isn't enough.",
    ],
    [
      "{pair}日，想法比平时多，也更想让人看见。挑一个做成样子，给一个人看。",
      "{pair} brings more ideas than usual and a wish to show them. Give one of them a shape, and show it to one person.",
    ],
    [
      "今天{pair}，你给出去的会多一些。给完记得吃点好的，把自己也添满。",
      "On {pair} you'll give out a little more than you get. Have something good to eat afterward and fill up again.",
    ],
    [
      "{pair}日，手比脑子灵。先动手做个样子出来，好不好，做完再说。",
      "On {pair} your hands are cleverer than your head. Make something first, and judge it when it's there.",
    ],
    [
      "今天{pair}，话到嘴边容易多。留最有意思的那句，别的放到明天。",
      "{pair} makes for many words. Keep the most interesting sentence, and leave the others for tomorrow.",
    ],
  ],
  [
    [
      "今天是{pair}日，事情落在实处：钱、东西、时间都数得清。先办最具体的那一件。",
      "Today is {pair}, a practical day: money, things and hours can be counted. Do the most concrete task first.",
    ],
    [
      "{pair}日，手边的东西都听你使唤，也都等着你管。理一理账，或者只理一理桌面。",
      "On {pair} the things around you obey, and want looking after. Sort the bills, or only the desk.",
    ],
    [
      "今天{pair}，适合把一件拖着的小事收尾，收好了，心里会多出一块地方。",
      "{pair} is good for finishing something small that has dragged on. You'll notice the room it leaves.",
    ],
    [
      "{pair}日，东西都在手边，也就容易伸手太多。先数一数，今天真正要的是哪一样。",
      "On {pair} everything is within reach, and it's easy to reach for too much. What do you really need today?",
    ],
    [
      "今天{pair}，时间像零钱，花得很快。早上先把最要紧的那件付掉。",
      "On {pair} time is like small change and soon spent. Pay for the most important thing first.",
    ],
  ],
  [
    [
      "今天是{pair}日，外面来的要求多一点。先做有期限的，别的可以排队。",
      "Today is {pair}, and more is asked of you from outside. Begin with what has a deadline; the rest can stand in line.",
    ],
    [
      "{pair}日有点紧，像鞋带绑得太牢。答应新的事以前，先看一眼手里还有几件。",
      "{pair} sits a bit tight, like a shoe laced too hard. Count what's in your hands before you say yes to more.",
    ],
    [
      "今天{pair}，规矩比平时多。照着做完，傍晚那一段就全是你自己的。",
      "{pair} comes with more rules than usual. Get through them, and the evening is all yours.",
    ],
    [
      "{pair}日，有人会留意你怎么做。照平常那样认真就好，不用演。",
      "On {pair} people notice how you do things. Be as careful as usual; there's no need to perform.",
    ],
    [
      "今天{pair}，压力像一件新外套，起初有点硬，穿一会儿就软了。",
      "The pressure of {pair} is like a new coat: stiff at first, and softer once you've worn it a while.",
    ],
  ],
  [
    [
      "今天是{pair}日，有东西来养你：一句提点、一顿饭、一页书。收下它，不用马上还。",
      "Today is {pair}, and something comes to feed you: a hint, a meal, a page. Take it. You needn't pay it back at once.",
    ],
    [
      "{pair}日，适合听，适合问，也适合慢慢看。别人愿意教的时候，多待五分钟。",
      "{pair} is a day for listening, asking and taking your time. If someone is willing to explain, stay five minutes longer.",
    ],
    [
      "今天{pair}，背后像有人托着你。早点休息，明天要用的力气，今晚就在长。",
      "On {pair} it's as if a hand were at your back. Go to bed early; tomorrow's strength grows tonight.",
    ],
    [
      "{pair}日，适合翻翻旧东西：旧笔记、旧照片、旧朋友的来信，里面说不定有你要的一句。",
      "{pair} is good for looking through old things: notes, photos, a friend's letter. The sentence you need may be in there.",
    ],
    [
      "今天{pair}，要是有人想照顾你，别说“不用了”，说“好啊”。",
      "If somebody wants to look after you on {pair}, don't say “No need.” Say “Yes, please.”",
    ],
  ],
];

/** The same for people without a chart, by the element of the day's stem. */
export const elementDayLines: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "今天是{pair}日，属木，适合开头、学新东西、见见绿色。",
      "Today is {pair}, a Wood day: good for beginnings, for learning, and for looking at something green.",
    ],
    [
      "{pair}日属木，事情有往上长的意思，给它一点地方就好。",
      "{pair} belongs to Wood. Things want to grow; just give them a little room.",
    ],
    [
      "{pair}日属木，晚一点也不算晚，今天种下的都算。",
      "{pair} belongs to Wood. Late isn't too late; whatever you plant today counts.",
    ],
  ],
  fire: [
    [
      "今天是{pair}日，属火，适合见人、说话、把事情摊到亮处。",
      "Today is {pair}, a Fire day: good for seeing people, for talking, and for putting things in the light.",
    ],
    [
      "{pair}日属火，人容易热心，也容易急，慢半拍正合适。",
      "{pair} belongs to Fire. Hearts warm up fast, and tempers too; half a beat slower is about right.",
    ],
    [
      "今天{pair}，属火，把想念的人约出来，坐在亮一点的地方。",
      "{pair} is a Fire day. Ask out somebody you miss, and sit where it's bright.",
    ],
  ],
  earth: [
    [
      "今天是{pair}日，属土，适合收拾、做饭、把答应的事做完。",
      "Today is {pair}, an Earth day: good for tidying, cooking, and doing what you promised.",
    ],
    [
      "{pair}日属土，急不来，也塌不了，一件一件放稳就行。",
      "{pair} belongs to Earth. Nothing will hurry, and nothing will collapse. Set things down one by one.",
    ],
    [
      "今天{pair}，属土，吃饱，坐稳，再谈别的。",
      "{pair} is an Earth day. Eat well and sit comfortably before you discuss anything else.",
    ],
  ],
  metal: [
    [
      "今天是{pair}日，属金，适合做决定、算清楚、把多余的去掉。",
      "Today is {pair}, a Metal day: good for deciding, for counting, and for removing what's too much.",
    ],
    [
      "{pair}日属金，话和事都宜短，说到点子上就停。",
      "{pair} belongs to Metal. Keep words and tasks short, and stop when the point is made.",
    ],
    [
      "今天{pair}，属金，挑一件拖着的小事，干干净净地了结它。",
      "{pair} is a Metal day. Take one small thing that drags on, and finish it cleanly.",
    ],
  ],
  water: [
    [
      "今天是{pair}日，属水，适合想一想、问一问、早点睡。",
      "Today is {pair}, a Water day: good for thinking, for asking, and for an early night.",
    ],
    [
      "{pair}日属水，直走不通就绕一绕，绕路也会到。",
      "{pair} belongs to Water. If straight ahead is blocked, go around; you'll still get there.",
    ],
    [
      "今天{pair}，属水，先听别人说完，再决定自己要不要说。",
      "{pair} is a Water day. Hear the others out before you decide to speak.",
    ],
  ],
};

/**
 * Each line takes two words, {element} and {tip}, and both languages need both. The tip comes
 * after a colon and the line adds the full stop, so a tip should be a short phrase without closing
 * punctuation: "Wood" and "open a window" give "Keep some Wood close by: open a window." A tip
 * with its own full stop would end in two. The element stands in the middle of the English
 * sentence after words such as "some" or "a little", so it has to be a bare noun without an
 * article.
 */
export const tipLines: readonly Pair[] = [
  ["你今天用得着一点{element}：{tip}。", "A little {element} would help you today: {tip}."],
  ["想让今天顺一点，就添一点{element}：{tip}。", "To make the day run easier, add some {element}: {tip}."],
  ["今天帮得上你的是{element}：{tip}。", "What helps today is {element}: {tip}."],
  ["带一点{element}在身边：{tip}。", "Keep some {element} close by: {tip}."],
  ["今天要补的是{element}，很容易：{tip}。", "What to stock up on today is {element}, and it's easy: {tip}."],
];

/** The last word on a good, a middling and a poor sign. */
export const closings: Record<"good" | "middling" | "poor", readonly Pair[]> = {
  good: [
    ["签是顺风，船还得你自己撑。", "The sign is a fair wind; the oars are still yours."],
    [
      "好签不用供着，用掉一点才算数。",
      "Don't put a good sign on a shelf. It only counts when some of it gets used.",
    ],
    ["顺的时候，把一句好话也分给别人。", "While things go well, pass a kind word along."],
    ["高兴一会儿吧，这也是正事。", "Be glad for a while. That's part of the work, too."],
    [
      "签说的是天气好，晒不晒被子，看你。",
      "The sign says the weather's fine. Hanging out the washing is up to you.",
    ],
    ["把今天的好记一笔，留给不那么好的日子看。", "Write down what was good today, for a day that's less so."],
    ["好签不用急着用，一整天都够。", "No need to use a good sign up at once; it's enough for the whole day."],
  ],
  middling: [
    ["平路最好走，走稳了就走得远。", "Level ground is good ground. Walk it steadily, and you'll get far."],
    [
      "这样的签最听你的，你往哪边走，它就往哪边算。",
      "A sign like this listens to you: whichever way you go, it goes along.",
    ],
    [
      "不必求大动静，做完一件，就是今天的好。",
      "No need for anything grand. One thing finished is today's good luck.",
    ],
    ["日子大多是这样的日子，好好过就很好。", "Most days are days like this one. Lived well, they're good."],
    ["不高不低的地方，看得清楚，也站得稳。", "From halfway up one sees clearly and stands firmly."],
    [
      "把寻常的一天过得仔细一点，它就不寻常了。",
      "Live an ordinary day with a little care, and it isn't ordinary.",
    ],
    ["签没有替你决定什么，这是它的好意。", "The sign hasn't decided anything for you. That's its kindness."],
  ],
  poor: [
    [
      "签意偏沉，说的只是今天宜慢，不是说你不好。",
      "The sign is on the heavy side. It says to go slowly today, and nothing against you.",
    ],
    [
      "把它折好收起来：它说的是一天，不是你这个人。",
      "Fold it up and put it away. It speaks of one day and not of who you are.",
    ],
    ["走慢一点，吃饱一点，今天就算过得不错。", "Walk slower and eat well, and you'll have done fine today."],
    [
      "要是心里真的沉，找个信得过的人说说，比抽签管用。",
      "If your heart is truly heavy, talk to someone you trust. It does more than any sign.",
    ],
    ["今天先不赶路，把灯点上，把饭热上。", "No hurry today. Light the lamp, and warm some dinner."],
    ["云会走的，你不用推它。", "Clouds move on. You needn't push."],
    [
      "这样的日子少做一个决定，就是多照顾自己一分。",
      "On a day like this, one decision fewer is one kindness more.",
    ],
  ],
};
