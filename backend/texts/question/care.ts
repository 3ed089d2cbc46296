/*
 * Supplies the fixed words for people in despair or danger, and for those who worry about somebody
 * else. Outside a chat, the text is joined or paired with hotline numbers for the given offset. In
 * a chat, functions pick the next line from short lists, and the texts themselves serve as memory:
 * earlier answers are compared word for word with the lists to learn what has been said and which
 * kind of talk is going on. Nothing is stored here, so the caller has to pass in the earlier
 * answers or the turn.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import { hotlineCards, numbersToCall } from "#/backend/texts/hotlines";
import type { Lang } from "#/contract/common";

/**
 * Ends with the bold line that introduces the phone numbers, because careFor puts the list
 * straight after it. Anything added below that line would separate the heading from its numbers.
 * The blank lines inside the text divide Markdown paragraphs and belong to the content.
 */
const before: Pair = [
  `### 先不问前程

你写下的这句话很重，谢谢你把它说了出来。这件事不该由一次占问来回答，所以这里没有预言，只有几句想对你说的话。

你现在的难受是真的，它也会变。人在最暗的时候，往往看不见已经在路上的帮助。**请现在就找一个活生生的人说话**：家人、朋友、邻居，或者电话那头受过训练、愿意听你慢慢讲的人。

**可以打的电话**`,
  `### Let us leave the future alone for now

What you wrote is heavy, and it is good that you said it. No reading should answer this, so there is no prophecy here, only a few words for you.

What you feel is real, and it can change. In the darkest hour it is hard to see the help that is already within reach. **Please talk to a living person now**: family, a friend, a neighbor, or somebody trained to listen, at the other end of a phone.

**Numbers you can call**`,
];

/**
 * Comes after the numbers, so the calls to make are read before the further advice. It starts with
 * a plain paragraph, which careFor sets apart from the list by a blank line.
 */
const after: Pair = [
  `如果有人正在伤害你，那不是你的错，也不必一个人扛。先去有人的、安全的地方，再报警或求助。

如果你怕自己会做出什么，请把危险的东西放远一点，让一个信得过的人今晚陪着你。

等你缓过来，随时可以再来。`,
  `If somebody is hurting you, it is not your fault, and you need not bear it alone. Go where you are safe and among people first, then call for help.

If you are afraid of what you might do, put anything dangerous out of reach and ask a person you trust to stay with you tonight.

Come back whenever you like, once you can breathe again.`,
];

/** What a person in despair or in danger is told instead of a reading, in Markdown. */
export const careFor = ({ offset, lang }: { offset: number; lang: Lang }) =>
  [inLang(before, lang), numbersToCall(offset, lang), inLang(after, lang)].join("\n\n");

/**
 * One paragraph without Markdown, unlike the two texts above. It speaks of the numbers below, so
 * whoever displays careForWriter's result has to put `hotlines` under `care_text`.
 */
const forWriters: Pair = [
  "你写下的这句话很重，谢谢你把它说了出来。它没有被放进海里，因为现在你需要的不是陌生人的运气，而是一个能马上听你说话的人。你现在的难受是真的，它也会变。请先给下面的人打个电话，或者叫一个信得过的人来陪你。如果有人正在伤害你，那不是你的错，先去有人的、安全的地方。",
  "What you wrote is heavy, and it is good that you said it. It has not gone out to sea, because you need more than a stranger's luck right now: somebody who can listen at once. What you feel is real, and it can change. Please call one of the numbers below first, or ask a person you trust to come and stay with you. If somebody is hurting you, it is not your fault. Go where you are safe and among people.",
];

/** What they are told who have written this to a stranger, with the numbers for a card of its own. */
export const careForWriter = ({ offset, lang }: { offset: number; lang: Lang }) => ({
  care_text: inLang(forWriters, lang),
  hotlines: hotlineCards(offset, lang),
});

/** In a conversation, one after the other: somebody in despair goes on writing. */
const inChat: readonly Pair[] = [
  [
    "先不说别的。你刚才那句话很重，谢谢你肯说出来。我是个小程序，接不住这么重的东西，可有人接得住：下面电话那头，是受过训练、愿意慢慢听你讲的人。你现在安全吗？要是手边有会伤到你的东西，先放远一点，再叫一个信得过的人来陪你。如果是有人在伤害你，那不是你的错，先去有人的地方。",
    "Let's leave everything else for now. What you just said is heavy, and I'm glad you said it. I'm a small program and can't carry this with you, but somebody can: at the numbers below are people trained to listen, for as long as you need. Are you safe right now? If there's anything near you that could hurt you, put it out of reach, and ask someone you trust to come over. If somebody is hurting you, it's not your fault. Go where there are people.",
  ],
  [
    "我还在。你不用讲得有条理。电话接通以后，第一句可以只说“我撑不住了”，剩下的他们会问。要是连电话都不想打，就把这几个字发给一个人：“今晚能陪我吗？”",
    "I'm still here. It doesn't have to make sense. When they pick up, you can just say, \"I can't cope,\" and they'll ask the rest. If a call is too much, send one person this: \"Can you stay with me tonight?\"",
  ],
  [
    "你说的我都看见了。只求你一件事：先过这十分钟。开灯，离窗户、药和刀远一点，喝口水，然后拨一个号码。难受会像潮水一样退下去一点，退的时候，身边最好有人。",
    "I've read every word. I'm asking for one thing: get through the next ten minutes. Turn on a light, stay away from windows, pills and blades, drink some water, and dial one number. This comes in waves, and it will ease. Have someone with you when it does.",
  ],
  [
    "别一个人待着。楼下的店、邻居家、值班室都行，只要有人。路上就把电话拨出去。如果你已经吃了什么，或者伤了自己，请马上打急救电话。",
    "Please don't stay alone. A store, a neighbor, a front desk: anywhere with people. Make the call on the way. If you've taken something or hurt yourself, call your emergency number now.",
  ],
];

/** To something that may be meant so, or not. */
const asking: readonly Pair[] = [
  [
    "等一下，我想认真问一句，也许是我多心：你是不是想过伤害自己，或者有谁让你觉得不安全？有的话，告诉我，下面的电话现在就能打。没有的话，就当我啰嗦，我们接着聊。",
    "Hold on, I'd like to ask you something in earnest, and I may be wrong: are you thinking of hurting yourself, or is somebody making you feel unsafe? If so, tell me. You can call the numbers below right now. If not, put it down to me fussing, and we'll go on talking.",
  ],
  [
    "我还是有点放心不下。刚才这句，是说说而已，还是真的有点想不下去了？哪一种都可以告诉我，电话也都在下面。",
    "I'm still a little worried. Was that just a way of putting it, or is it getting too much? You can tell me either way, and the numbers are right below.",
  ],
];

/** Asks somebody whose words worry us; nothing when that has been done. */
export function askInChat(earlier: readonly string[], lang: Lang) {
  // A question counts as asked if either language version is among the earlier answers, so a
  // switch of language in mid-conversation doesn't bring it back. The comparison is on the whole
  // text: an answer stored with anything added to it would not be recognised.
  const next = asking.find((line) => !line.some((text) => earlier.includes(text)));
  // Gives undefined once both questions have been put, so the caller must be ready for no text.
  return next && inLang(next, lang);
}
/** To a no. */
const relieved: Pair = [
  "好，那我放心一点了。哪天要是变了，随时跟我说。",
  "Good, that's a relief. If that ever changes, tell me.",
];
export const relief = (lang: Lang) => inLang(relieved, lang);
/**
 * Checks both languages and takes only exact equality. After a text in `asking` is reworded,
 * answers saved with the old wording no longer count as a question.
 */
export const wasAsking = (answer: string) => asking.some((line) => line.some((text) => text === answer));

/** For the first quiet words afterwards. */
const afterwards: readonly Pair[] = [
  [
    "谢谢你回我。现在有人在你身边吗？没有的话，想一个名字，最先冒出来的那个，给他发两个字：“在吗”。下面的电话也一直在。",
    'Thank you for writing back. Is anybody with you? If not, think of a name, the first one that comes, and send them two words: "You there?" The numbers below are still there, too.',
  ],
  [
    "好，慢慢来。今晚不用把一辈子想明白，只要安稳地到早上。先凑齐三样：一杯水，一盏灯，一个能说话的人。",
    "All right, slowly. You needn't work out your whole life tonight, only get safely to the morning. Three things to start with: a glass of water, a light, and someone to talk to.",
  ],
  [
    "我听着。运势和牌今天都收起来，只说你。刚才那阵最难受的，现在是重了，还是轻了一点？要是又重起来，先打电话，再回来找我。",
    "I'm listening. No fortunes and no cards today, only you. That worst moment, is it heavier now or a little lighter? If it gets heavier again, call first, and come back to me after.",
  ],
];

/** To somebody who worries about another. */
const forAnother: readonly Pair[] = [
  [
    "这种话要当真，你肯替人着急，很好。先别劝，直接问一句：“你是不是在想死？”问出口不会让人更想，多半会让人松一口气。陪着，把药和刀收远一点，别答应替人保密。下面的电话你也能打，就说是替别人问的。要是马上会出事，直接报警、叫急救。",
    "Take it seriously. It's good that they have you. Don't argue with it, ask straight out: \"Are you thinking of killing yourself?\" Asking doesn't plant the idea, it's usually a relief. Stay with them, put pills and blades out of reach, and don't promise to keep it secret. You can call the numbers below yourself and say it's about someone else. If it could happen any minute, call emergency services.",
  ],
  [
    "你不用一个人扛着这件事。找一个离得近、信得过的大人或家人，一起陪着。能说的话很简单：“我很担心你，我不走。”下面的电话，也会教你接下来怎么做。",
    "You don't have to carry this alone. Bring in someone close by whom you both trust. What to say is simple: \"I'm worried about you, and I'm staying.\" The people at the numbers below can tell you what to do next.",
  ],
  [
    "去的路上接着打电话。见了面不用会说话，坐下来就行：“我来了，我们一起打这个电话。”手边要是有药和刀，先收走。",
    "Keep calling on your way. You needn't say it well when you get there. Sit down and say: \"I'm here. Let's make this call together.\" Take away any pills or blades first.",
  ],
  [
    "等那边有人陪着了，也找个人跟你说说话。这件事，谁扛着都重。下面的电话，对你也开着。",
    "Once somebody is with them, talk to someone yourself. This is heavy for anybody. The numbers below are there for you, too.",
  ],
];
/**
 * Kept apart from the list above because its place varies: careForAnother moves it to the front
 * when the other person can't be reached, and otherwise leaves it for last.
 */
const outOfReach: Pair = [
  "联系不上就别等了：给家里人、室友或住得最近的人打电话，请他们去敲门。没有人能去，就报警，说清地址和你担心什么，警察会上门看。",
  "If you can't reach them, don't wait. Call their family, a roommate, whoever lives closest, and ask them to knock. If nobody can go, call the police, give them the address, and say what you're afraid of. They'll go and look.",
];
/**
 * Looks for signs that the other person doesn't answer or can't be found, such as 关机 or "won't
 * pick up". The English words are matched in lower case only. Without the g flag, `test` keeps no
 * position between calls, so the same text gives the same result each time.
 */
const isOutOfReach = (text: string) =>
  /不(接|回|应)|联系不上|找不到|没(有)?(回|接|消息)|关机|\b(isn't|not|won't|doesn't|hasn't|never) (answer\w*|repl\w+|pick\w* up|respond\w*|text\w*)|\bcan't (reach|find|get hold of)\b|\bno (answer|reply)\b/.test(
    text,
  );

/** Never the same twice, until all has been said. */
export function careForAnother(text: string, earlier: readonly string[], lang: Lang) {
  // Both orders hold the same five texts; only the place of `outOfReach` differs. If it has
  // already been said and the writer reports silence again, the search below moves on to the first
  // unused text of `forAnother`.
  const lines = isOutOfReach(text) ? [outOfReach, ...forAnother] : [...forAnother, outOfReach];
  const next = lines.find((line) => !line.some((each) => earlier.includes(each)));
  // When all five have been used, `outOfReach` is repeated, so unlike askInChat this function has
  // a text to give every time.
  return inLang(next ?? outOfReach, lang);
}
/**
 * Has to cover every text that careForAnother can return, which is why `outOfReach` is added to
 * the list here as well. A new text there must be added here too, or the conversation would not be
 * recognised as being about another person.
 */
export const wasAboutAnother = (answer: string) =>
  [...forAnother, outOfReach].some((line) => line.some((text) => text === answer));
/** Still about the one in danger: what to do, what they do, or that the writer is going there. */
export const goesOnAboutAnother = (text: string) =>
  isOutOfReach(text) ||
  /[她他]|怎么|咋|办|报警|过去|陪|\b(she|he|they|her|him|them|what|how|police|going|call\w*|there|should)\b/.test(
    text,
  );

/**
 * Knows only the texts of `inChat`; an answer taken from `afterwards` gives false.
 */
export const isCare = (answer: string) => inChat.some((line) => line.some((text) => text === answer));

/** What somebody in despair reads in a chat; `turn` counts how often they were told something like it. */
export const careInChat = (turn: number, isCalmer: boolean, lang: Lang) => {
  // Both lists are indexed with the same `turn`, and they differ in length: turn 3 gives the
  // fourth text of `inChat`, but the first of `afterwards`.
  const lines = isCalmer ? afterwards : inChat;
  // The remainder starts the list again when it runs out, so turn 4 of the four texts in `inChat`
  // gives the first once more. `turn` must be a whole number from 0 up; a negative one would index
  // outside the list, and the cast would hide it.
  return inLang(lines[turn % lines.length] as Pair, lang);
};
