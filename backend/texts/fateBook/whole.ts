import type { Pair } from "#/backend/texts/choose";

// How the book begins, and what it says after so many days.

/** All pillars are named; `{rest}` adds the hour, as far as it is known. */
export const openings: readonly Pair[] = [
  [
    "{year}、{month}、{day}{rest}：这几个字写下你来的那一刻",
    "{year}, {month}, {day}{rest}: these signs hold the moment you arrived",
  ],
  [
    "翻开这一页，先看见{year}、{month}、{day}{rest}，它们排在一起，就是你的来处",
    "Open the first page and you see {year}, {month}, {day}{rest}: side by side, they are where you come from",
  ],
  [
    "{year}年，{month}月，{day}日{rest}，天地那天的样子，就收在这本小书里",
    "A {year} year, a {month} month, a {day} day{rest}: this small book keeps the weather of that hour",
  ],
  [
    "有人记得你的生日，这本书记得{year}、{month}、{day}{rest}",
    "Others remember your birthday; this book remembers {year}, {month}, {day}{rest}",
  ],
];

/** `{most}` and `{least}` are the elements that show most and least; `{stem}` is the day stem. */
export const balances: readonly Pair[] = [
  [
    "{stem}身边，{most}最多，{least}最少：多的那样拿去待人，少的那样慢慢添",
    "Around your {stem} there is most {most} and least {least}: share the first and add to the second little by little",
  ],
  [
    "这张盘里{most}说得最响，{least}说得最轻，{stem}坐在中间，两边都听得见",
    "{most} speaks loudest in this chart and {least} softest, while {stem} sits between them and hears both",
  ],
  [
    "把{stem}放在屋子中央，{most}占了大半面墙，{least}只有窗台上的一小盆",
    "Put {stem} in the middle of the room: {most} fills most of a wall, {least} is one small pot on the sill",
  ],
  [
    "{most}给了{stem}底气，{least}留给{stem}一件可以学一辈子的事",
    "{most} gives your {stem} its ground, and {least} leaves it something to learn for life",
  ],
  [
    "{stem}出门时，{most}装满了口袋，{least}忘在了桌上，记得回来拿",
    "{stem} left home with pockets full of {most} and {least} forgotten on the table; remember to come back for it",
  ],
];

export const closings: readonly Pair[] = [
  [
    "{day}日的故事才写了开头，往下翻，看看哪几句像你",
    "The story of a {day} day has only begun; turn the page and see which lines are you",
  ],
  [
    "读到不像的地方，就当是{day}日给你留的空白",
    "Where it is not like you at all, take it as a blank left by your {day} day",
  ],
  [
    "下面五张卡片，{day}日的你随便从哪一张读起都行",
    "Five cards follow, and somebody of a {day} day may start with any of them",
  ],
  [
    "{day}日的底色不浓不淡，往下五页，一页一种光线",
    "The color of a {day} day is neither loud nor pale; five pages show it in five lights",
  ],
  [
    "{day}日的人读书爱翻到最后一页，这本可以从中间开始",
    "People of a {day} day like to peek at the last page; this book may be started in the middle",
  ],
  [
    "先别急着对号，{day}日的你，会在第二遍读到更多",
    "Don't check it off yet: somebody of a {day} day reads more the second time",
  ],
  [
    "五张卡片像五扇窗，{day}日的光从哪一扇照进来，你自己看",
    "Five cards, five windows: see for yourself through which one the light of a {day} day falls",
  ],
];

/** From so many days on. */
export const milestones: readonly { days: number; line: Pair }[] = [
  { days: 1000, line: ["一千天，这本书已经认得你的手", "A thousand days: the book knows your hands by now"] },
  { days: 365, line: ["四季都一起走过了一遍", "You have been through all four seasons together"] },
  {
    days: 200,
    line: ["两百天，旧的句子会读出新的意思", "Two hundred days: old sentences begin to say new things"],
  },
  { days: 100, line: ["一百天，藤已经过了窗台", "A hundred days: the vine has reached the window sill"] },
  { days: 30, line: ["月亮圆过一回了", "The moon has been full once"] },
  { days: 7, line: ["一个星期，书页刚刚服帖", "One week: the pages are just beginning to lie flat"] },
  { days: 1, line: ["墨还是新的", "The ink is still fresh"] },
];
