import { inLang, type Pair } from "#/backend/texts/choose";
import { hotlineCards, numbersToCall } from "#/backend/texts/hotlines";
import type { Lang } from "#/contract/common";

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

const forWriters: Pair = [
  "你写下的这句话很重，谢谢你把它说了出来。它没有被放进海里，因为现在你需要的不是陌生人的运气，而是一个能马上听你说话的人。你现在的难受是真的，它也会变。请先给下面的人打个电话，或者叫一个信得过的人来陪你。如果有人正在伤害你，那不是你的错，先去有人的、安全的地方。",
  "What you wrote is heavy, and it is good that you said it. It has not gone out to sea, because you need more than a stranger's luck right now: somebody who can listen at once. What you feel is real, and it can change. Please call one of the numbers below first, or ask a person you trust to come and stay with you. If somebody is hurting you, it is not your fault. Go where you are safe and among people.",
];

/** What they are told who have written this to a stranger, with the numbers for a card of its own. */
export const careForWriter = ({ offset, lang }: { offset: number; lang: Lang }) => ({
  care_text: inLang(forWriters, lang),
  hotlines: hotlineCards(offset, lang),
});
