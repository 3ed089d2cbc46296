import type { BranchTie, StemTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

// {own} and {other} are day stems such as 乙木, {name} is the famous person, {day} and {theirs} day pairs.

/** Two people by their day stems. */
export const stemLines: Record<StemTie, readonly Pair[]> = {
  same: [
    [
      "你和{name}同是{own}，遇事的第一反应多半一样。",
      "You and {name} are both {own}, and your first reaction to most things would be the same.",
    ],
    [
      "两张命盘的主角都是{own}：你读{name}的故事，常会觉得在读自己没写完的那一页。",
      "Both charts have {own} in the leading part, so {name}'s story can read like a page you have not written yet.",
    ],
  ],
  sibling: [
    [
      "你是{own}，{name}是{other}，同一种元素的两种性子，像一家的老大和老二。",
      "You are {own} and {name} is {other}: one element with two tempers, like siblings under one roof.",
    ],
    [
      "{own}遇上{other}，是同路人，只是走路的快慢不一样。",
      "{own} and {other} travel the same road, only at a different pace.",
    ],
  ],
  combining: [
    [
      "你的{own}和{name}的{other}是天干里相合的一对，坐下来就有话说。",
      "Your {own} and {name}'s {other} are one of the five pairs that belong together; the two of you would never run out of talk.",
    ],
    [
      "{own}与{other}相合，古人说这样的两个人，差别越大越谈得来。",
      "{own} and {other} combine; the old books say such people get on better the more they differ.",
    ],
  ],
  giving: [
    [
      "你的{own}生{name}的{other}，换在同一张桌上，你会是先把笔递过去的那个人。",
      "Your {own} feeds {name}'s {other}: at the same table you would be the one who hands over the pen.",
    ],
    [
      "{own}养着{other}：你懂{name}需要什么，也许比别人早一步。",
      "{own} nourishes {other}, so you would see what {name} needs a little sooner than the rest.",
    ],
  ],
  taking: [
    [
      "{name}的{other}生你的{own}，读{name}的故事，你会多一口气。",
      "{name}'s {other} feeds your {own}; a few pages about that life can give you a second wind.",
    ],
    [
      "{other}正好养着{own}，所以{name}做过的事，常能给你提个醒。",
      "{other} is just what {own} grows on, which is why things {name} did can give you a useful nudge.",
    ],
  ],
  leading: [
    [
      "你的{own}管得住{name}的{other}，真要共事，定规矩的多半是你。",
      "Your {own} keeps {name}'s {other} in line: working together, you would be the one to set the rules.",
    ],
    [
      "{own}给{other}定边界，你欣赏{name}的才气，也会替这份才气修一修枝。",
      "{own} draws the border for {other}; you would admire {name}'s gift and still trim a branch or two.",
    ],
  ],
  led: [
    [
      "{name}的{other}克你的{own}，像一位严格的老师，话不多，但句句有用。",
      "{name}'s {other} presses on your {own}, like a strict teacher of few and useful words.",
    ],
    [
      "{other}对{own}要求高：{name}身上让你不自在的那一点，也许正是你可以学的。",
      "{other} asks a lot of {own}; whatever makes you uneasy about {name} may be the part worth learning.",
    ],
  ],
};

/** Two people by their day branches. */
export const branchLines: Record<BranchTie, readonly Pair[]> = {
  same: [
    [
      "日支是同一个字，私下里的习惯大概也差不多。",
      "Your day branches are the same character, so your habits at home may well be alike.",
    ],
    [
      "脚下踩着同一块地，{name}的安静时刻，你不用解释就懂。",
      "You stand on the same ground, and {name}'s quiet hours would need no explaining to you.",
    ],
  ],
  joined: [
    ["日支六合，一静一动刚好接上。", "Your day branches join: where one pauses, the other picks up."],
    [
      "这两支相合，像门和门框，合上时没有声音。",
      "These two branches fit like a door and its frame, and close without a sound.",
    ],
  ],
  allied: [
    [
      "日支同在一个三合局里，目标一致的时候特别省力。",
      "Your day branches belong to one alliance, and work gets light once you want the same thing.",
    ],
    [
      "这两支是一队的，隔着很多年，也朝着一个方向使劲。",
      "These two branches are on one team and pull the same way, however many years lie between.",
    ],
  ],
  facing: [
    [
      "日支相冲，看事情的方向正好相反，所以那双眼睛看见的，常是你背后的那一半。",
      "Your day branches face each other from opposite sides, so that life shows you the half behind your back.",
    ],
    [
      "这两支隔着整张罗盘相望，想不通的时候，换{name}的位置站一站。",
      "These two look at each other across the whole compass; when you are stuck, stand where {name} stood.",
    ],
  ],
  rubbing: [
    [
      "日支之间有点小别扭，像两个都爱整理书架、却排法不同的人。",
      "Your day branches rub a little, like two people who both tidy the shelf, each in another order.",
    ],
    [
      "这两支合拍得慢一些，先听完对方的前半句，后半句就顺了。",
      "These two take longer to fall into step; hear out the first half of the sentence and the second comes easily.",
    ],
  ],
  apart: [
    [
      "日支各走各的路，互不打扰，隔着年代正好做个笔友。",
      "Your day branches go their own ways, which makes for good pen friends across the years.",
    ],
    [
      "这两支没有牵连，相似的地方都是自己长出来的，更难得。",
      "Nothing ties these two branches, so whatever you have in common grew by itself.",
    ],
  ],
};

/** What one chart has in plenty and the other asks for. */
export const fillLines: Record<"gets" | "gives", readonly Pair[]> = {
  gets: [
    [
      "你盘里盼着的{element}，{name}恰好有很多。",
      "The {element} your chart is asking for is what {name} had plenty of.",
    ],
    [
      "读{name}留下的东西，像给盘里的{element}添了一点底气。",
      "Whatever {name} left behind tops up the {element} in your own chart.",
    ],
  ],
  gives: [
    [
      "{name}盘里盼着的{element}，你这里倒是不少。",
      "The {element} that {name}'s chart asks for is something you have to spare.",
    ],
    [
      "要是早生些年，你会是{name}身边带着{element}来的那位朋友。",
      "Born a little earlier, you would have been the friend who brings {name} some {element}.",
    ],
  ],
};

/** One line to the reader, by the field in which the other one worked. */
export const complimentLines: Record<string, readonly Pair[]> = {
  art: [
    [
      "你也会为一块颜色停下脚步，这一点，{name}一定认得出来。",
      "You stop for a color too; {name} would have recognized that at once.",
    ],
    ["你留意光落在哪里，这双眼睛很难得。", "You notice where the light falls, and few people do."],
  ],
  literature: [
    [
      "你心里攒着不少没说出口的句子，{name}就是从那样的句子开始的。",
      "You carry sentences you have never said aloud; {name} began with just such sentences.",
    ],
    [
      "你听人说话时记得住语气，这是写故事的人才有的耳朵。",
      "You remember how people said a thing, not only what: that is a storyteller's ear.",
    ],
  ],
  music: [
    [
      "你走路会不知不觉踩上拍子，{name}听见了会笑。",
      "You fall into step with a beat without noticing, and {name} would have smiled at that.",
    ],
    ["你分得清安静和冷清，这是很好的乐感。", "You can tell quiet from empty, which is half of music."],
  ],
  science: [
    [
      "你会多问一句为什么，{name}的一生也是这样一句一句问出来的。",
      "You ask why once more than others do; {name} made a life of that one question.",
    ],
    [
      "你愿意把一件小事看很久，耐心本身就是天分。",
      "You can look at one small thing for a long time, and that patience is a gift.",
    ],
  ],
  philosophy: [
    [
      "你会把一个念头想到底，再回头看看它对不对，{name}会愿意陪你走一段。",
      "You think a thought through and then turn round to check it; {name} would have walked along for a while.",
    ],
    [
      "你肯承认自己想错了，这比想得对更难。",
      "You can say that you were wrong, which is harder than being right.",
    ],
  ],
  film: [
    [
      "你记得住一个眼神，{name}靠的也是这个。",
      "You remember a glance for years; {name} made a living of them.",
    ],
    ["你总能发现画面角落里的那个人。", "You always find the person in the corner of the picture."],
  ],
  entertainment: [
    [
      "你一开口，屋里的人就放松下来，{name}会说这是天生的。",
      "A room relaxes when you speak, and {name} would have called that born talent.",
    ],
  ],
  sports: [
    [
      "你输得起，也记得住是怎么输的，{name}就是这样练出来的。",
      "You can lose, and you remember how; that is how {name} got better.",
    ],
  ],
  business: [
    [
      "你看得出一件事差的是哪一环，{name}当年也是先看见那一环。",
      "You see which link is missing, and that link is where {name} started.",
    ],
  ],
  other: [
    ["你做好事不爱声张，{name}见了会点点头。", "You do good things quietly, and {name} would have nodded."],
    [
      "别人嫌麻烦的事，你肯先动手，这很了不起。",
      "You start on what others find too much trouble, and that is no small thing.",
    ],
  ],
};

/** A short lesson about what the two charts show. */
export const stemLessons: Record<StemTie, Pair> = {
  same: [
    "日干是命盘里代表自己的那个字。十个天干轮着来，每十天就有一天和你同干。",
    "The day stem is the character that stands for yourself. There are ten, taking turns, so every tenth day shares yours.",
  ],
  sibling: [
    "同一种五行有阴阳两个天干，如甲与乙都属木：一个像树，一个像藤。",
    "Each element has two stems, one yang and one yin: Jia and Yi are both Wood, the one a tree, the other a vine.",
  ],
  combining: [
    "天干有五合：甲己、乙庚、丙辛、丁壬、戊癸。每一对都隔着五位，性子相反，却坐得到一起。",
    "Five pairs of stems combine: Jia and Ji, Yi and Geng, Bing and Xin, Ding and Ren, Wu and Gui. Each is five places apart and opposite in temper.",
  ],
  giving: [
    "五行相生，木生火，火生土，土生金，金生水，水生木。生人的一方付出，也因此有了方向。",
    "The elements feed each other in turn: Wood, Fire, Earth, Metal, Water, and Wood again. Whoever feeds gives something away and gains a direction.",
  ],
  taking: [
    "生我的五行叫印，古人拿它比作老师和屋檐：不替你走路，但替你挡雨。",
    "The element that feeds your own is called the seal. The old books compare it to teachers and to a roof that keeps the rain off while you do the walking.",
  ],
  leading: [
    "我克的五行叫财，说的是能经手、能安排的东西，不一定是钱。",
    "The element your own controls is called wealth. It means whatever you can handle and arrange, which need not be money.",
  ],
  led: [
    "克我的五行叫官，像红绿灯：有时嫌它慢，可路口靠它才走得通。",
    "The element that controls your own is called the officer. It works like traffic lights: slow at times, and the reason a crossing works at all.",
  ],
};
