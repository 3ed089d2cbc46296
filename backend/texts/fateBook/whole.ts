import type { Pair } from "#/backend/texts/choose";

// How the book begins, and what it says after so many days.

/** `{pillars}` names all pillars, as far as they are known. */
export const openings: readonly Pair[] = [
  [
    "{pillars}：你出生的那一刻，老历法就是这样写的",
    "{pillars}: this is how the old calendar writes down the moment you were born",
  ],
  [
    "你的生日翻成老历法，是{pillars}，这本书就从这几个字读起",
    "In the old calendar your birthday reads {pillars}, and this book begins with those few characters",
  ],
  [
    "身份证上写的是日期，这里写的是{pillars}，说的是同一个你",
    "Your passport has a date, this book has {pillars}, and both of them mean you",
  ],
  [
    "记得你生日的人不少，知道它还能写成{pillars}的，大概没有几个",
    "Plenty of people remember your birthday, and hardly any know that it can also be written {pillars}",
  ],
];

/** `{most}` and `{least}` are the elements that show most and least; `{stem}` is the day stem. */
export const balances: readonly Pair[] = [
  [
    "代表你的是{stem}，命盘里{most}最多，{least}最少：多的是你做惯了的，少的是你羡慕别人的",
    "You are {stem}, in a chart with plenty of {most} and little {least}: the first is what comes easily to you, the second what you admire in others",
  ],
  [
    "{stem}是你，{most}是你随手就有的，{least}是你得写在购物单上的",
    "{stem} stands for you, {most} is what you always have in the house, and {least} is what you have to put on the shopping list",
  ],
  [
    "如果命盘是一间厨房，{stem}就是掌勺的你，{most}堆满了架子，{least}只剩罐底一点",
    "If your chart were a kitchen, {stem} would be you at the stove, with shelves full of {most} and one last spoonful of {least}",
  ],
  [
    "你是{stem}，{most}够分给一屋子人，{least}常要向朋友借，难怪你的朋友和你都不太像",
    "You are {stem}, with enough {most} for a whole room, and you borrow your {least} from friends, which may be why so few of them are like you",
  ],
  [
    "你是{stem}，一紧张就拿出更多的{most}，其实那时候差的往往是一点{least}",
    "You are {stem}, and when you get nervous you reach for more {most}, when a little {least} would do the trick",
  ],
];

export const closings: readonly Pair[] = [
  [
    "下面五张卡片写的是{day}日出生的你，哪一句像，就在心里折个角",
    "The five cards below are about you, born on a {day} day; when a line fits, fold down its corner in your mind",
  ],
  [
    "{day}日出生的人不少，这样过日子的只有你一个，读到不像的地方，信你自己",
    "Many people are born on a {day} day and only one of them is you, so where a line doesn't fit, trust yourself",
  ],
  [
    "五张卡片不分先后，要是你想先翻“雷区”，{day}日的人多半都这样",
    "Read the five cards in any order, and if you go for the minefields first, that's very {day} of you",
  ],
  [
    "后面写的都是小事，{day}日的你，本来就藏在小事里",
    "What follows is all small things, because that's where your {day} day shows",
  ],
  [
    "读完可以拿给最熟的朋友看看：{day}日的这个人，写得像不像",
    "When you're done, show it to your oldest friend and ask if this {day} person looks familiar",
  ],
  [
    "这是{day}日的一张速写，不是鉴定书，你动一动，它就得重画",
    "This is a quick sketch of a {day} person, not a verdict, and whenever you move it has to be drawn again",
  ],
  [
    "过半年再来翻一次，{day}日还是{day}日，你大概会在别的句子上停下来",
    "Come back in half a year: a {day} day is still a {day} day, but you'll probably stop at other lines",
  ],
];

/** From so many days on. */
export const milestones: readonly { days: number; line: Pair }[] = [
  {
    days: 1000,
    line: ["一千天了，这本书翻到哪一页，你心里有数", "A thousand days: you know which page it falls open at"],
  },
  { days: 365, line: ["四季一起走过了一遍", "You've been through all four seasons together"] },
  {
    days: 200,
    line: ["两百天，旧句子读出了新意思", "Two hundred days: old lines begin to say new things"],
  },
  { days: 100, line: ["一百天，藤爬过了窗台", "A hundred days: the vine has reached the windowsill"] },
  { days: 30, line: ["月亮圆过一回了", "The moon has been full once"] },
  { days: 7, line: ["一个星期，书页刚刚服帖", "One week: the pages are just starting to lie flat"] },
  { days: 1, line: ["墨还是新的", "The ink is still fresh"] },
];
