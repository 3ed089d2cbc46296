/*
 * Offers lines that link an element of the reader's chart to the field a famous person worked in.
 * The path has two steps: giftsOf turns a domain into one table, and that table is then read by
 * element, which gives a list of Chinese and English pairs. Fields without a table of their own
 * share one general table. The sentences have no placeholders, so they can be shown as they stand.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/**
 * Record demands all five elements of every table, so a lookup by ElementKey can't come back
 * undefined. It doesn't demand a length: an empty list would still compile, and leave whoever
 * picks a line with nothing.
 */
type Gifts = Record<ElementKey, readonly Pair[]>;

/** What an element in the reader's chart has in common with a field of work. */
const literature: Gifts = {
  wood: [
    [
      "你命盘里的木爱往上长：一句话到了你手里，总想长成一段故事。",
      "The Wood in your chart likes to grow, too: hand you a sentence, and it turns into a story.",
    ],
    [
      "木在你盘里管开头，写过东西的人都知道，最难的正是第一行。",
      "In your chart, Wood is in charge of beginnings, and anyone who has tried to write knows that the first line is the hard one.",
    ],
  ],
  fire: [
    [
      "你命盘里的火照得见细处：饭桌上谁没动筷子，你记得，好文章常从这种地方写起。",
      "The Fire in your chart lights up small things: you remember who didn't touch their food, and that's where good stories start.",
    ],
    [
      "你盘里有火，一讲起事情来，听的人会往前坐一点。",
      "There's Fire in your chart, and when you tell what happened, people lean in.",
    ],
  ],
  earth: [
    [
      "你命盘里的土存得住事：几年前的一句闲话，你还能原样讲出来。",
      "The Earth in your chart keeps things: you can still repeat an offhand remark from years ago, word for word.",
    ],
    [
      "土在你盘里不着急，今天写不完就明天接着写，书都是这样写完的。",
      "The Earth in your chart is in no hurry. What isn't done today goes on tomorrow, and that's how books get finished.",
    ],
  ],
  metal: [
    [
      "你命盘里的金会删字：一句能说清的，你不说两句。",
      "The Metal in your chart knows how to cut: if one sentence will do, you don't use two.",
    ],
    [
      "盘里的金让你对词挑剔，只差一点意思的那个词，你宁可不用。",
      "The Metal in your chart makes you picky about words: you'd rather say nothing than use the one that's almost right.",
    ],
  ],
  water: [
    [
      "你命盘里的水会听：别人说完了，你还听得见没说出口的那半句。",
      "The Water in your chart listens: when others have finished, you still hear the half they left out.",
    ],
    [
      "水会拐弯，再难开口的事，你也找得到一个说法。",
      "Water finds a way around, and you usually find the words for what's hard to say.",
    ],
  ],
};

/**
 * Two lines for each element, as in literature, where the tables after this one have a single
 * line. Neither line of an element refers to the other, so one can be taken alone. Each names its
 * element in words, in both languages: a line moved under another key would tell readers about an
 * element they weren't matched on.
 */
const science: Gifts = {
  wood: [
    [
      "你命盘里的木停不下来：刚弄明白一个问题，旁边又长出一个。",
      "The Wood in your chart doesn't stop: you settle one question, and another sprouts right next to it.",
    ],
    [
      "木耐得住慢，问题种下去，你愿意等它发芽。",
      "Wood doesn't mind slow, and you're willing to plant a question and wait.",
    ],
  ],
  fire: [
    [
      "你命盘里的火亮得快：别人还在翻说明书，你已经看出哪里不对。",
      "The Fire in your chart is quick: while others are still reading the manual, you've spotted what's off.",
    ],
    [
      "火喜欢亮堂，一件事没想明白，你连觉都睡不踏实。",
      "Fire likes things well lit, and you don't sleep well on something you haven't figured out.",
    ],
  ],
  earth: [
    [
      "你命盘里的土信得过实物：先量一量，再下结论。",
      "The Earth in your chart trusts what can be measured: numbers first, opinions later.",
    ],
    [
      "土让你坐得住，同一样东西看到第十遍，你还能看出新的来。",
      "Earth lets you sit still, and on the tenth look you notice something new.",
    ],
  ],
  metal: [
    [
      "你命盘里的金爱分清楚：两件事混在一起，你会先把它们拆开。",
      "The Metal in your chart likes clean edges: when two things get mixed up, you take them apart first.",
    ],
    [
      "金不讲情面，错的是自己，你也照样划掉重来。",
      "Metal plays no favorites, and when the mistake is yours, you cross it out and start over.",
    ],
  ],
  water: [
    [
      "你命盘里的水往深处走：答案有了，你还想知道为什么。",
      "The Water in your chart goes deep: you have the answer, and you still want to know why.",
    ],
    [
      "水没有固定的形状，一条路走不通，你就换个问法。",
      "Water has no fixed shape, and when one way in is shut, you ask the question differently.",
    ],
  ],
};

/**
 * With one line for each element, there is nothing to vary: giftsOf("art").metal is a list of one
 * pair, so two readers matched on metal get the same sentence for every artist.
 */
const art: Gifts = {
  wood: [
    [
      "你命盘里的木喜欢活的线条：路边一棵歪脖子树，你也会多看两眼。",
      "The Wood in your chart likes lines that are alive: you'll give a crooked tree a second look.",
    ],
  ],
  fire: [
    [
      "你命盘里的火认得光：太阳一斜，你就知道哪面墙会好看。",
      "The Fire in your chart knows light: when the sun gets low, you know which wall to look at.",
    ],
  ],
  earth: [
    [
      "你命盘里的土懂得分量：一样东西该摆在哪儿，你挪两下就对了。",
      "The Earth in your chart has a feel for weight: you move a thing twice, and it sits right.",
    ],
  ],
  metal: [
    [
      "你命盘里的金会留白：屋里多一件东西，你一眼就看出来。",
      "The Metal in your chart likes empty space: you can tell at a glance when there's one thing too many in a room.",
    ],
  ],
  water: [
    [
      "你命盘里的水记颜色：某年某天傍晚的天，你现在还说得出是什么蓝。",
      "The Water in your chart remembers colors: you could still describe the blue of one evening years ago.",
    ],
  ],
};

/**
 * The name of this constant is also its key in byDomain, through the shorthand there. Renaming it
 * alone would change the key, and the domain "music" would then quietly fall through to deeds. The
 * same goes for literature, science and art.
 */
const music: Gifts = {
  wood: [
    [
      "你命盘里的木会自己找拍子：走着走着，步子就踩上了歌。",
      "The Wood in your chart finds the beat by itself: you walk along, and your feet fall into the song.",
    ],
  ],
  fire: [
    [
      "你命盘里的火藏不住喜欢：遇到一首好歌，你非让身边的人也听一遍不可。",
      "The Fire in your chart can't keep a good song to itself: whoever is next to you has to hear it, too.",
    ],
  ],
  earth: [
    [
      "你命盘里的土肯练：同一小节来二十遍，你不嫌烦。",
      "The Earth in your chart is willing to practice: the same bar twenty times, and you don't complain.",
    ],
  ],
  metal: [
    [
      "你命盘里的金耳朵尖：哪个音偏了一点，你眉毛先动。",
      "The Metal in your chart has sharp ears: when a note is slightly off, your eyebrow knows first.",
    ],
  ],
  water: [
    [
      "你命盘里的水听得出停顿：安静和冷清，你从来不会弄混。",
      "The Water in your chart hears the pauses: you've never confused quiet with empty.",
    ],
  ],
};

/**
 * Found under the domain "philosophy", not under its own name: giftsOf("thought") gives deeds. The
 * two languages agree in sense and not word for word, as in the line for water, where 过两天, two
 * days later, becomes Monday and Wednesday.
 */
const thought: Gifts = {
  wood: [
    [
      "你命盘里的木不怕念头长歪：先让它长，再慢慢修。",
      "The Wood in your chart lets an idea grow crooked first and prunes it later.",
    ],
  ],
  fire: [
    [
      "你命盘里的火要把话点亮：一个道理，你总能举出厨房里的例子。",
      "The Fire in your chart wants ideas to be clear: you can explain nearly anything with something from the kitchen.",
    ],
  ],
  earth: [
    [
      "你命盘里的土要落地：听完一番大道理，你会问“那明天早上怎么办”。",
      "The Earth in your chart wants solid ground: after a grand theory, you're the one who asks what to do tomorrow morning.",
    ],
  ],
  metal: [
    [
      "你命盘里的金敢说“我想错了”，想明白的人，多半从这句话开始。",
      "The Metal in your chart can say “I was wrong,” and most clear thinking starts there.",
    ],
  ],
  water: [
    [
      "你命盘里的水爱绕回去：已经想通的事，过两天你还要再想一遍。",
      "The Water in your chart likes to circle back: what you settled on Monday, you think through again on Wednesday.",
    ],
  ],
};

/**
 * Serves two domains, film and entertainment, so its lines keep to what suits both, such as
 * timing, a room or a glance, and name no medium. A line about cameras would be wrong for half of
 * its uses.
 */
const stage: Gifts = {
  wood: [
    [
      "你命盘里的木学什么像什么：看别人做一遍，你的手脚就记住了。",
      "The Wood in your chart picks things up: you watch somebody do it once, and your hands remember.",
    ],
  ],
  fire: [
    [
      "你命盘里的火会暖场：你一开口，屋里的人就松下来。",
      "The Fire in your chart warms up a room: you start talking, and everyone relaxes.",
    ],
  ],
  earth: [
    [
      "你命盘里的土撑得住场面：灯灭了，你还记得门在哪边。",
      "The Earth in your chart stays calm: when the lights go out, you still know where the door is.",
    ],
  ],
  metal: [
    [
      "你命盘里的金懂得停：笑话讲到哪儿该收，你心里有数。",
      "The Metal in your chart has timing: you know where a joke should stop.",
    ],
  ],
  water: [
    [
      "你命盘里的水记得住神情：一个眼神，你能记好多年。",
      "The Water in your chart remembers faces: a single glance can stay with you for years.",
    ],
  ],
};

/**
 * The key for this table is the plural "sports"; the singular finds nothing and ends at deeds. The
 * lines speak of the reader's everyday habits, such as keeping one's footing when bumped, so they
 * also hold for someone who plays no sport.
 */
const sport: Gifts = {
  wood: [
    [
      "你命盘里的木不怕从头练：昨天差一点，今天就再伸长一点。",
      "The Wood in your chart doesn't mind starting over: a little short yesterday, a little further today.",
    ],
  ],
  fire: [
    [
      "你命盘里的火越到后面越旺：别人看钟的时候，你才刚热身。",
      "The Fire in your chart burns better late: when others look at the clock, you're just getting warm.",
    ],
  ],
  earth: [
    [
      "你命盘里的土站得稳：被撞一下，你先看脚下，再看对方。",
      "The Earth in your chart keeps its footing: when you get bumped, you check your stance before you check who did it.",
    ],
  ],
  metal: [
    [
      "你命盘里的金出手干脆：机会只有一秒，你不会用它来犹豫。",
      "The Metal in your chart is decisive: if there's one second, you don't spend it wondering.",
    ],
  ],
  water: [
    [
      "你命盘里的水输得起：你记得是怎么输的，下回就绕开那块石头。",
      "The Water in your chart can lose: you remember how it happened, and next time you flow around that rock.",
    ],
  ],
};

/**
 * The fallback for every domain that byDomain doesn't list. Since it can't know the field, its
 * lines praise ways of acting, such as starting first or keeping a promise, and mention no trade.
 * A line that hints at one would turn up beside people who never had it.
 */
const deeds: Gifts = {
  wood: [
    [
      "你命盘里的木肯先动手：大家还在商量，你已经搬来了第一把椅子。",
      "The Wood in your chart gets going: while the others are still discussing it, you've brought the first chair.",
    ],
  ],
  fire: [
    [
      "你命盘里的火带得动人：你说“走吧”，真的有人站起来。",
      "The Fire in your chart gets people moving: you say “let's go,” and somebody actually stands up.",
    ],
  ],
  earth: [
    [
      "你命盘里的土靠得住：答应过的事，不用别人来提醒。",
      "The Earth in your chart can be relied on: nobody has to remind you of what you promised.",
    ],
  ],
  metal: [
    [
      "你命盘里的金看得准：一件事卡在哪一环，你说得出来。",
      "The Metal in your chart sees clearly: you can point to the exact step where a thing got stuck.",
    ],
  ],
  water: [
    [
      "你命盘里的水会找路：正门关着，你会客客气气地去敲侧门。",
      "The Water in your chart finds a way: if the front door is closed, you'll knock politely at the side.",
    ],
  ],
};

/**
 * Keys must equal the domain strings exactly, including case. Because the key type is string, the
 * compiler reports neither a misspelled key nor a domain without an entry; both show up just as
 * lines from deeds. Two keys may share one table, and an edit to it then reaches both.
 */
const byDomain: Record<string, Gifts> = {
  literature,
  science,
  art,
  music,
  philosophy: thought,
  film: stage,
  entertainment: stage,
  sports: sport,
};
/**
 * Always gives a full table: "film" leads to stage, while a domain without an entry, or an empty
 * one, leads to deeds. The table is shared and not copied.
 */
export const giftsOf = (domain: string) => byDomain[domain] ?? deeds;
