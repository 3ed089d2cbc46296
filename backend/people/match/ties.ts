/*
 * Holds the sentences about how two charts get along: by day pillar, by day stem, by day branch
 * and by the animal of the year. Each entry is a Chinese and an English version of one line, and
 * write in texts.ts picks a pool by the tie it was given, then fills the names in braces. A
 * placeholder must match a key of the words built there, or the line is silently passed over.
 * Branches and animals share the same tie names but are looked up separately, so one person can be
 * joined by branch and apart by animal. The Record types make the compiler demand a pool for each
 * tie.
 */
import type { BranchTie, StemTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

/** The two day pillars, before it is told how they get along. */
export const pillarLines: readonly Pair[] = [
  [
    "你的日柱是{own_pair}，{name}的是{other_pair}。",
    "Your day pillar is {own_pair}, and {name}'s is {other_pair}.",
  ],
  [
    "两张命盘并排放：你生在{own_pair}日，{name}生在{other_pair}日。",
    "Put the charts side by side: you were born on a {own_pair} day, {name} on a {other_pair} day.",
  ],
  [
    "生日相同，日柱各是各的：你{own_pair}，{name}{other_pair}。",
    "One birthday, two day pillars: {own_pair} for you, {other_pair} for {name}.",
  ],
  [
    "先看各自的日柱：{own_pair}是你，{other_pair}是{name}。",
    "Day pillars first: {own_pair} is you, {other_pair} is {name}.",
  ],
  [
    "{name}出生那天是{other_pair}日，{own_year}年轮到你，是{own_pair}日。",
    "{name} was born on a {other_pair} day. When your turn came in {own_year}, it was a {own_pair} day.",
  ],
];
/**
 * Takes the place of pillarLines when both people have one pillar, as those lines set two pairs
 * against each other and would name the same one twice. Only {own_pair} is needed, since the other
 * pair is equal. The sixty comes from ten stems and twelve branches turning together: they meet
 * again after 60 steps, the least common multiple of 10 and 12. With a single entry the pen has
 * nothing to choose from, so a new line here must also hold for any shared pair.
 */
export const samePillarLines: readonly Pair[] = [
  [
    "六十对干支里，你和{name}抽到了同一对：{own_pair}。",
    "Out of sixty pairs, you and {name} drew the same one for your day pillar: {own_pair}.",
  ],
];

/**
 * {own} is the reader's day stem and {other} the famous person's, and four of the ties depend on
 * that direction. A Wood reader and a Fire person make giving, because Wood feeds Fire; swap them
 * and it is taking. In the same way leading means the reader's element controls the other, and led
 * the reverse. Same, sibling and combining read alike from both sides. Combining stems also
 * control one another by element, as Jia Wood does Ji Earth, but a match holds one stem tie, so
 * only one pool speaks. Keep each line in the pool whose direction it describes.
 */
export const stemLines: Record<StemTie, readonly Pair[]> = {
  same: [
    [
      "两个人都是{own}，遇事的第一反应多半一样。",
      "You're both {own}, so your first reaction to most things is probably the same.",
    ],
    [
      "两张命盘的主角都是{own}，读{name}的故事，像在读自己还没写到的那一章。",
      "{own} has the lead in both charts, so that life can read like a chapter you haven't written yet.",
    ],
    [
      "同是{own}，{name}走过的弯路，你一看就知道是怎么拐进去的。",
      "You're both {own}, so wherever that life took a wrong turn, you'll see exactly how it happened.",
    ],
  ],
  sibling: [
    [
      "你是{own}，{name}是{other}，同一种五行，两种脾气，像一家的老大和老二。",
      "You're {own}, they're {other}: same element, different temper, like two kids from one family.",
    ],
    [
      "{own}和{other}走的是一条路，一个爱走中间，一个爱贴着边。",
      "{own} and {other} take the same road: one walks down the middle, the other along the edge.",
    ],
    [
      "{own}和{other}是同行，谈得来，也会悄悄比一比。",
      "{own} and {other} are in the same trade: they get along, and they quietly compare.",
    ],
  ],
  combining: [
    [
      "你的{own}和{name}的{other}，是天干里相合的五对之一，坐下来就有话说。",
      "Your {own} and their {other} are one of the five pairs of stems that combine, the kind that sits down and starts talking.",
    ],
    [
      "{own}与{other}相合，传统说这样的两个人，越不一样越谈得来。",
      "{own} and {other} combine, and tradition says that such people get along better the more they differ.",
    ],
    [
      "{own}遇上{other}，天干里管这叫“合”：各退半步，正好并肩。",
      "When {own} meets {other}, the stems combine: each takes half a step back, and they're side by side.",
    ],
  ],
  giving: [
    [
      "你的{own}生{name}的{other}：坐在同一张桌上，先把笔递过去的会是你。",
      "Your {own} feeds their {other}: at the same table, you'd be the one to pass the pen.",
    ],
    [
      "{own}养着{other}，你读这个人的故事，会忍不住想帮一把。",
      "{own} nourishes {other}, so as you read about this life, you may catch yourself wanting to help.",
    ],
    [
      "{own}生{other}，{name}做成的事里，有你愿意出力的那一种。",
      "{own} feeds {other}, and theirs was the kind of work you'd gladly have lent a hand with.",
    ],
  ],
  taking: [
    [
      "{name}的{other}生你的{own}：没劲的时候，翻几页这个人的故事，会缓过来一点。",
      "Their {other} feeds your {own}, so when you're worn out, a few pages about that life may do you good.",
    ],
    [
      "{own}靠{other}来养，卡住的时候，不妨看看{name}当年是怎么办的。",
      "{own} grows on {other}, so when you're stuck, look up what they did.",
    ],
    [
      "{other}生{own}，{name}对你来说，像一位没见过面的老师。",
      "{other} feeds {own}, so think of them as a teacher you never met.",
    ],
  ],
  leading: [
    [
      "你的{own}克{name}的{other}：真要一起做事，定规矩的多半是你。",
      "Your {own} controls their {other}: if you worked together, you'd be the one setting the rules.",
    ],
    [
      "{own}会给{other}划边界，{name}的本事你佩服，可还是想动手改两笔。",
      "{own} sets limits for {other}: you'd admire the work and still want to edit it a little.",
    ],
    [
      "{own}克{other}，在{name}身上，你看得见哪些地方可以收一收。",
      "{own} controls {other}, so you'll notice where they could have held back a bit.",
    ],
  ],
  led: [
    [
      "{name}的{other}克你的{own}，像一位严格的老师，话不多，句句有用。",
      "Their {other} controls your {own}, like a strict teacher who says little, all of it useful.",
    ],
    [
      "{other}对{own}要求高，{name}身上让你不自在的那一点，也许正好值得学。",
      "{other} expects a lot of {own}, and whatever bothers you about them may be the very part worth learning.",
    ],
    [
      "{other}克{own}，想偷懒的时候，别去看{name}的履历。",
      "{other} controls {own}. If you feel like slacking off, don't read up on their life.",
    ],
  ],
};

/** The day branches, which stand for how one lives at home. */
export const branchLines: Record<BranchTie, readonly Pair[]> = {
  same: [
    [
      "日支是同一个字，它说的是家里的样子，你们关起门来大概差不多。",
      "You share the day branch, which stands for life at home. Behind closed doors you may be much alike.",
    ],
    [
      "你们脚下踩的是同一块地，累了都往同一种地方躲。",
      "You stand on the same ground, and when you're tired, you hide in the same sort of place.",
    ],
    ["日支相同，连发呆的姿势都可能一样。", "Same day branch: you may even daydream in the same position."],
  ],
  joined: [
    [
      "这两个日支是六合，一个停下来，另一个正好接上。",
      "These two day branches join: where one pauses, the other picks up.",
    ],
    [
      "日支相合，像门和门框，关上的时候没有声音。",
      "These day branches fit like a door and its frame, and they close without a sound.",
    ],
    [
      "两个日支一拍即合，一顿饭的工夫就能商量完一趟远门。",
      "These day branches click: one meal is enough to plan a whole trip.",
    ],
  ],
  allied: [
    [
      "这两个日支同属一个三合局，想做同一件事的时候，特别省力。",
      "These day branches belong to one alliance, and once both want the same thing, the work gets light.",
    ],
    [
      "日支是一队的，隔着这么多年，还朝一个方向使劲。",
      "These day branches play on one team, however many years lie between you.",
    ],
    [
      "日支三合，不用天天见面，也知道对方站在哪一边。",
      "Allied day branches don't need to meet often to know whose side they're on.",
    ],
  ],
  facing: [
    [
      "日支正对着，你背后的那一面，{name}那边刚好看得见。",
      "These day branches face each other: what's behind your back is right in their view.",
    ],
    [
      "这两个日支隔着罗盘相望，想不通的时候，换到对面站一站。",
      "These day branches look at each other across the compass. When you're stuck, try standing on the other side.",
    ],
    [
      "日支相冲，主的是走动：{name}的故事，也许会让你想换一条路回家。",
      "These day branches clash, which stands for movement: that life story may make you take another way home.",
    ],
  ],
  rubbing: [
    [
      "日支之间有点小别扭，像两个都爱整理书架、排法却不一样的人。",
      "These day branches rub a little, like two people who both love a tidy bookshelf and can't agree on the order.",
    ],
    [
      "这两个日支合拍得慢，先把前半句听完，后半句就顺了。",
      "These day branches take a while to fall into step. Hear out the first half, and the second goes easier.",
    ],
    [
      "日支不太对付，不过磨刀也靠这个。",
      "These day branches cause some friction, which is also how knives get sharp.",
    ],
  ],
  apart: [
    [
      "两个日支各走各的路，谁也不碍着谁，做笔友正合适。",
      "These day branches go their own ways and never get in each other's, which is ideal for pen pals.",
    ],
    [
      "日支之间没有牵连，你们要是有哪里像，都是自己长出来的。",
      "Nothing ties these day branches, so whatever you have in common grew all by itself.",
    ],
    [
      "两个日支互不打扰，像图书馆里隔着两张桌子的人。",
      "These day branches leave each other alone, like two people a few tables apart in a library.",
    ],
    [
      "两个日支像同一栋楼里不同层的住户，电梯里碰见，会笑一笑。",
      "These day branches are like neighbors on different floors: they meet in the elevator and smile.",
    ],
    [
      "日支之间没有旧约，想亲近还是想清静，都随你。",
      "No old promise ties these day branches. Close or quiet, it's up to you.",
    ],
  ],
};

/** The animals of the years. */
export const animalLines: Record<BranchTie, readonly Pair[]> = {
  same: [
    [
      "你们都属{own_animal}，中间隔了整整{gap}年，十二年一轮，一年也没错。",
      "Both of you came in a year of the {own_animal}, {gap} years apart: whole rounds of twelve, not a year off.",
    ],
    [
      "生肖同是{own_animal}，本命年也总在同一年。",
      "You share the {own_animal}, so the years of your sign have always been the same, too.",
    ],
  ],
  joined: [
    [
      "{own_animal}和{other_animal}是生肖里的六合，传统把它们当成会互相留门的邻居。",
      "The {own_animal} and the {other_animal} are one of the six pairs that join: neighbors who'd keep a key for each other.",
    ],
    [
      "属{own_animal}的你和属{other_animal}的{name}，在生肖里是合得来的一对。",
      "Your animal is the {own_animal} and theirs the {other_animal}, one of the pairs that get along best.",
    ],
  ],
  allied: [
    [
      "{own_animal}和{other_animal}同在一个三合里，是出了名的好搭档。",
      "The {own_animal} and the {other_animal} belong to the same group of three, known for working well together.",
    ],
    [
      "你属{own_animal}，{name}属{other_animal}，十二生肖里，这两位站在同一队。",
      "Your animal is the {own_animal}, theirs the {other_animal}, and in the zodiac those two are on one team.",
    ],
  ],
  facing: [
    [
      "{own_animal}和{other_animal}在生肖盘上正对着，看世界的角度刚好补齐。",
      "The {own_animal} and the {other_animal} sit opposite each other in the zodiac, so between them they see everything.",
    ],
    [
      "你属{own_animal}，{name}属{other_animal}，隔着整个圆圈，谁也挡不住谁的视线。",
      "Your animal is the {own_animal}, theirs the {other_animal}. With the whole circle between them, neither blocks the view.",
    ],
  ],
  rubbing: [
    [
      "{own_animal}和{other_animal}脾气不大一样，适合写信，不适合同住。",
      "The {own_animal} and the {other_animal} don't share a temper: good for letters, less so for roommates.",
    ],
    [
      "你属{own_animal}，{name}属{other_animal}，生肖里的这两位，常为小事各有主张。",
      "Your animal is the {own_animal} and theirs the {other_animal}, two signs with firm opinions about small things.",
    ],
  ],
  apart: [
    [
      "你属{own_animal}，{name}属{other_animal}，生肖里的这两位，见面点头，各忙各的。",
      "Your animal is the {own_animal} and theirs the {other_animal}. Those two nod when they meet and get on with their day.",
    ],
    [
      "{own_animal}和{other_animal}之间没有老规矩，合不合得来，全看聊什么。",
      "There's no old rule for the {own_animal} and the {other_animal}. It all depends on what they talk about.",
    ],
    [
      "你属{own_animal}，{name}属{other_animal}，生肖里的这两位没有旧账，也不用客套。",
      "Your animal is the {own_animal}, theirs the {other_animal}: no old quarrels there, and no ceremony either.",
    ],
    [
      "{own_animal}和{other_animal}在生肖里不常同桌，所以每次见面都有新鲜话。",
      "The {own_animal} and the {other_animal} rarely share a table in the zodiac, so there's always something new to say.",
    ],
  ],
};
