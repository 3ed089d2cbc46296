import type { BranchTie, StemTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

// {own} and {other} are day stems such as 乙木, {name} is the famous person, {day} and {theirs} day pairs.

/** Two people by their day stems. */
export const stemLines: Record<StemTie, readonly Pair[]> = {
  same: [
    [
      "你和{name}同是{own}，遇事的第一反应多半一样。",
      "You and {name} are both {own}, so your first reaction to most things would be the same.",
    ],
    [
      "两张命盘的主角都是{own}：读{name}的故事，像在读自己还没写到的那一章。",
      "{own} has the lead in both charts, so {name}'s life can read like a chapter you haven't written yet.",
    ],
  ],
  sibling: [
    [
      "你是{own}，{name}是{other}，同一种五行，两种脾气，像一家的老大和老二。",
      "You're {own} and {name} is {other}: same element, different temper, like two kids from one family.",
    ],
    [
      "{own}和{other}走的是一条路，只是一个快些，一个慢些。",
      "{own} and {other} are headed the same way, just not at the same speed.",
    ],
  ],
  combining: [
    [
      "你的{own}和{name}的{other}，是天干里合得来的五对之一，坐下来就有话说。",
      "Your {own} and {name}'s {other} are one of the five pairs that belong together, and you'd never run out of things to talk about.",
    ],
    [
      "{own}与{other}相合，古人说这样的两个人，越不一样越谈得来。",
      "{own} and {other} combine, and the old books say that such people get along better the more they differ.",
    ],
  ],
  giving: [
    [
      "你的{own}生{name}的{other}：坐在同一张桌上，先把笔递过去的会是你。",
      "Your {own} feeds {name}'s {other}: at the same table, you'd be the one to pass the pen.",
    ],
    [
      "{own}养着{other}，{name}缺什么，你会比别人早一步看出来。",
      "{own} nourishes {other}, so you'd notice what {name} needs before anyone else did.",
    ],
  ],
  taking: [
    [
      "{name}的{other}生你的{own}：没劲的时候，翻几页这个人的故事，会缓过来一点。",
      "{name}'s {other} feeds your {own}, and when you're worn out, a few pages about that life may give you a second wind.",
    ],
    [
      "{own}靠{other}来养，卡住的时候，不妨看看{name}当年是怎么办的。",
      "{own} grows on {other}, so when you're stuck, it may help to look up what {name} did.",
    ],
  ],
  leading: [
    [
      "你的{own}管得住{name}的{other}：真要一起做事，定规矩的多半是你。",
      "Your {own} keeps {name}'s {other} in line: if you worked together, you'd be the one setting the rules.",
    ],
    [
      "{own}会给{other}划边界：{name}的才气你佩服，可还是想动手改两笔。",
      "{own} sets limits for {other}: you'd admire {name}'s gift and still want to edit it a little.",
    ],
  ],
  led: [
    [
      "{name}的{other}管着你的{own}，像一位严格的老师，话不多，句句有用。",
      "{name}'s {other} puts some pressure on your {own}, like a strict teacher who says little, all of it useful.",
    ],
    [
      "{other}对{own}要求高：{name}身上让你不自在的那一点，也许正好值得学。",
      "{other} expects a lot of {own}, and whatever bothers you about {name} may be just the part worth learning.",
    ],
  ],
};

/** Two people by their day branches. */
export const branchLines: Record<BranchTie, readonly Pair[]> = {
  same: [
    [
      "你们的日支是同一个字，在家里的习惯大概也差不多。",
      "You share the same day branch, so your habits at home may be alike, too.",
    ],
    [
      "你们脚下踩的是同一块地，{name}不说话的时候，你也懂。",
      "You stand on the same ground, and {name}'s silences wouldn't need explaining to you.",
    ],
  ],
  joined: [
    [
      "你们的日支相合，一个停下来，另一个正好接上。",
      "Your day branches join: where one pauses, the other picks up.",
    ],
    [
      "这两个地支像门和门框，合上的时候没有声音。",
      "These two branches fit like a door and its frame, and close without a sound.",
    ],
  ],
  allied: [
    [
      "你们的日支是盟友，只要想做的是同一件事，就特别省力。",
      "Your day branches are allies, and once you both want the same thing, the work gets light.",
    ],
    [
      "这两个地支是一队的，隔着这么多年，还朝一个方向使劲。",
      "These two branches play on one team, however many years lie between them.",
    ],
  ],
  facing: [
    [
      "你们的日支面对面，{name}看见的，常是你背后的那一半。",
      "Your day branches face each other, so {name} had a good view of everything behind your back.",
    ],
    [
      "这两个地支隔着整张罗盘相望，想不通的时候，换到{name}的位置站一站。",
      "These two branches look at each other across the whole compass: when you're stuck, try standing where {name} stood.",
    ],
  ],
  rubbing: [
    [
      "你们的日支有点小别扭，像两个都爱整理书架、排法却不一样的人。",
      "Your day branches rub a little, like two people who both love a tidy bookshelf and can't agree on the order.",
    ],
    [
      "这两个地支合拍得慢，先把前半句听完，后半句就顺了。",
      "These two branches take a while to fall into step: hear out the first half of the sentence, and the second goes easier.",
    ],
  ],
  apart: [
    [
      "你们的日支各走各的路，谁也不碍着谁，做笔友正合适。",
      "Your day branches go their separate ways, which would have made you excellent pen pals.",
    ],
    [
      "这两个地支没有牵连，你们要是有哪里像，都是自己长出来的。",
      "Nothing ties these two branches, so whatever you have in common grew all by itself.",
    ],
  ],
};

/** What one chart has in plenty and the other asks for. */
export const fillLines: Record<"gets" | "gives", readonly Pair[]> = {
  gets: [
    [
      "你盘里想要的{element}，{name}正好有很多。",
      "Your chart is asking for {element}, and {name} had plenty of it.",
    ],
    [
      "看看{name}留下的东西，像给你盘里添了一点{element}。",
      "Spending an hour with what {name} left behind is like adding a little {element} to your chart.",
    ],
  ],
  gives: [
    [
      "{name}的盘里想要{element}，你这里倒有富余。",
      "{name}'s chart is asking for {element}, and you have some to spare.",
    ],
    [
      "要是早生些年，带着{element}去敲{name}家门的那位朋友，可能就是你。",
      "Born a little earlier, you might have been the friend who knocked on {name}'s door with some {element}.",
    ],
  ],
};

/** One line to the reader, by the field in which the other one worked. */
export const complimentLines: Record<string, readonly Pair[]> = {
  art: [
    [
      "路过一块好看的颜色，你会停下来，{name}一眼就能认出你这样的人。",
      "You stop for a good color, and {name} would have known you by that.",
    ],
    [
      "你会留意光落在哪里，很多人一辈子都没看过。",
      "You notice where the light falls, and most people never look.",
    ],
  ],
  literature: [
    [
      "你心里攒着不少没说出口的句子，{name}也是从那样的句子开始的。",
      "You carry around sentences you've never said out loud, and that's how {name} started, too.",
    ],
    [
      "别人说过的话，你连语气都记得，这是讲故事的人才有的耳朵。",
      "You remember not only what people said but how they said it, and that's a storyteller's ear.",
    ],
  ],
  music: [
    [
      "你走着走着就踩上了拍子，{name}听见会笑。",
      "You fall into step with a beat without noticing, and {name} would have smiled at that.",
    ],
    [
      "安静和冷清，你一听就分得开，乐感有一半是这个。",
      "You can tell quiet from empty, and that's half of being musical.",
    ],
  ],
  science: [
    [
      "别人问完了，你还会多问一句为什么，{name}的一生就是这样问出来的。",
      "You ask why one more time than everyone else, and {name} made a life out of that.",
    ],
    [
      "一件小事你能看很久，这份耐心，本身就是天分。",
      "You can look at one small thing for a very long time, and that kind of patience is a gift.",
    ],
  ],
  philosophy: [
    [
      "一个念头你会想到底，再回头查一遍，{name}会愿意陪你走一段。",
      "You think a thing through to the end and then go back to check, and {name} would have liked to walk along.",
    ],
    [
      "你肯说“我想错了”，这比想对了还难。",
      "You can say that you were wrong, which is harder than being right.",
    ],
  ],
  film: [
    [
      "一个眼神你能记很多年，{name}靠的也是这个。",
      "You remember a single glance for years, and {name} made a living from those.",
    ],
    [
      "看合影，你总能发现角落里的那个人。",
      "In any picture, you're the one who spots the person in the corner.",
    ],
  ],
  entertainment: [
    [
      "你一开口，屋里的人就放松下来，{name}会说，这个教不会。",
      "When you start talking, the whole room relaxes, and {name} would have told you that it can't be taught.",
    ],
  ],
  sports: [
    [
      "你输得起，也记得是怎么输的，{name}就是这样练出来的。",
      "You can lose, and you remember how it happened, which is how {name} got better.",
    ],
  ],
  business: [
    [
      "一件事差在哪一环，你看得出来，{name}当年也是从那一环下手的。",
      "You can see which link is missing, and that's where {name} started, too.",
    ],
  ],
  other: [
    [
      "你做了好事不爱说，{name}见了会点点头。",
      "You do good things without talking about them, and {name} would have given you a nod.",
    ],
    [
      "别人嫌麻烦的事，你肯先动手，这很了不起。",
      "You get started on what others find too much trouble, and that's no small thing.",
    ],
  ],
};

/** A short lesson about what the two charts show. */
export const stemLessons: Record<StemTie, Pair> = {
  same: [
    "日干是命盘里代表自己的那个字。一共十个，轮流值日，所以每十天就有一天和你同干。",
    "The day stem is the character that stands for you. There are ten of them taking turns, so every tenth day shares yours.",
  ],
  sibling: [
    "每种五行都有一阴一阳两个天干，比如甲和乙都属木：一个像树，一个像藤。",
    "Each element has two stems, one yang and one yin. Jia and Yi, for example, are both Wood: one is a tree, the other a vine.",
  ],
  combining: [
    "天干有五合：甲己、乙庚、丙辛、丁壬、戊癸。每一对都隔着五位，脾气相反，偏偏坐得到一起。",
    "Five pairs of stems combine: Jia and Ji, Yi and Geng, Bing and Xin, Ding and Ren, Wu and Gui. The two are always five places apart and opposite in temper, and they get along anyway.",
  ],
  giving: [
    "五行一个养一个：木生火，火生土，土生金，金生水，水又生木。转一圈，谁都帮过人，也都被人帮过。",
    "The elements feed each other in a circle: Wood, Fire, Earth, Metal, Water, and back to Wood. By the end of a round, each has helped and been helped.",
  ],
  taking: [
    "生我的五行叫“印”，古人拿它比老师和屋檐：路要你自己走，雨它替你挡。",
    "The element that feeds yours is called the resource. The old books compare it to a teacher, or a roof: you do the walking, and it keeps off the rain.",
  ],
  leading: [
    "我克的五行叫“财”，说的是你能经手、能安排的东西，不一定是钱。",
    "The element that yours controls is called wealth. It means whatever you can handle and arrange, which doesn't have to be money.",
  ],
  led: [
    "克我的五行叫“官”，它像红绿灯：有时嫌它慢，可路口靠它才走得通。",
    "The element that controls yours is called the officer. It works like a traffic light: slow at times, and the reason anyone gets across.",
  ],
};
