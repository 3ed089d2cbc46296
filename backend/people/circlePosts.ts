/*
 * Works out a feed of short bilingual posts from the date alone, with nothing stored. Days since a
 * fixed opening day are turned into a running number, and that number decides a post's id, its
 * text and its date. The list of texts is gone through in a circle, so a text comes back later
 * under a new id. The same day and language give the same feed each time.
 */
import { addDays } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Day, Lang } from "#/contract/common";
import type { CirclePost } from "#/contract/people";
import { julianDay } from "#/lore/days";

/**
 * Each pair holds the Chinese text first and the English one second; inLang takes one of them at
 * the end.
 */
type Post = { type: CirclePost["type"]; title: Pair; content: Pair };

/** Small true stories, and things worth knowing. */
const posts: readonly Post[] = [
  {
    type: "story",
    title: ["同年同月同日生的两个人", "Two men of one day"],
    content: [
      "1809 年 2 月 12 日，达尔文在英国的什鲁斯伯里出生，林肯在美国肯塔基的一间木屋里出生。两人从没见过面。一个改变了人怎样看待生命，一个改变了一个国家怎样看待人。同一天开始的路，可以通向很不同的地方。",
      "On February 12, 1809, Charles Darwin was born in Shrewsbury, England, and Abraham Lincoln in a log cabin in Kentucky. They never met. One changed how people see life, the other how a country sees people. Roads that begin on one day can lead to very different places.",
    ],
  },
  {
    type: "knowledge",
    title: ["二十三个人里，多半有两人同一天生日", "Twenty-three people and one birthday"],
    content: [
      "一个房间里只要有二十三个人，其中两人同月同日生的可能就过半。到了五十人，几乎可以打赌。人数不多，可两两配对有二百五十三对，巧合就藏在这些配对里。下次聚会可以问一问。",
      "In a room of twenty-three people it is more likely than not that two share a birthday. With fifty you can bet on it. There are few people but 253 pairs, and the coincidence hides in the pairs. Ask around at your next party.",
    ],
  },
  {
    type: "story",
    title: ["跟着彗星来，跟着彗星走", "In with the comet, out with the comet"],
    content: [
      "马克·吐温生于 1835 年，那年哈雷彗星正好回来。他晚年说，自己随它而来，也盼着随它而去，不然会是平生最大的失望。1910 年 4 月，彗星再次靠近太阳，第二天他去世了。",
      "Mark Twain was born in 1835, when Halley's comet had just come back. Late in life he said that he had come in with it and expected to go out with it; anything else would be the greatest disappointment of his life. In April 1910 the comet reached the sun again. He died the next day.",
    ],
  },
  {
    type: "knowledge",
    title: ["为什么春节每年不在同一天", "Why New Year moves"],
    content: [
      "春节是农历正月初一，跟着新月走，所以在公历里会移动，最早 1 月 21 日，最晚 2 月 20 日前后。它总在大寒与雨水之间，离立春不远，因此一向算作春天的门口。",
      "Spring Festival is the first day of the first lunar month and follows the new moon, so it wanders through the common calendar, from January 21 to about February 20. It never strays far from the Start of Spring, and has always counted as the doorway to it.",
    ],
  },
  {
    type: "story",
    title: ["冬至那晚，驿站里的白居易", "A winter solstice at an inn"],
    content: [
      "有一年冬至，白居易在邯郸的驿站过夜。他抱着膝坐在灯前，只有影子作伴，想到家里人大概也没睡，正在说起远行的他：“想得家中夜深坐，还应说着远行人。”你惦记的人，也许正惦记着你。",
      "One winter solstice the poet Bai Juyi stayed at an inn in Handan. He sat hugging his knees before the lamp, with nothing but his shadow for company, and thought that at home they must be sitting up late too, speaking of the traveler. Whoever you miss may be missing you.",
    ],
  },
  {
    type: "knowledge",
    title: ["“说的就是我”，为什么这么像", "“That's me exactly!”"],
    content: [
      "1948 年，心理学家福勒给全班学生发了一份“个人分析”，请大家打分，平均四分多，满分五分。其实每个人拿到的是同一份。含蓄的话，人会自己把它填满。读星座和命盘时，不妨记得这个实验。",
      "In 1948 the psychologist Bertram Forer gave every student a “personal” profile and asked how well it fit. They gave it more than four points out of five. All had received the same page. We fill vague words with ourselves. It is a good experiment to remember when you read a chart.",
    ],
  },
  {
    type: "story",
    title: ["中秋夜，想弟弟", "A brother at mid-autumn"],
    content: [
      "1076 年中秋，苏轼在密州喝到天亮，写下“但愿人长久，千里共婵娟”。词前有一行小字：兼怀子由。子由是他弟弟苏辙，兄弟俩已经多年没见。那句祝福，原来只写给一个人。",
      "At mid-autumn in 1076 Su Shi drank until dawn in Mizhou and wished that people might live long and share the moon across a thousand miles. A line before the poem says for whom: his brother Su Zhe, whom he hadn't seen for years. A wish that everybody knows was written for one person.",
    ],
  },
  {
    type: "knowledge",
    title: ["看北斗，知季节", "A season in the sky"],
    content: [
      "天刚黑时看北斗的斗柄：指东是春，指南是夏，指西是秋，指北是冬。这句话出自《鹖冠子》，两千多年了，城里的灯再亮，这七颗星也还看得见。今晚抬头试试。",
      "Look at the handle of the Big Dipper when night falls. Pointing east it is spring, south summer, west autumn, north winter. The old book *Heguanzi* says so, and after two thousand years the seven stars still shine through city lights. Try it tonight.",
    ],
  },
  {
    type: "story",
    title: ["请他做官，他回家了", "The stargazer who went home"],
    content: [
      "汉武帝修历法，四川人落下闳应召进京，历成之后授他官职，他不要，回了阆中老家。我们今天在正月过年，用的还是他参与定下的岁首。有的人留下的东西很大，自己却走得很轻。",
      "When Emperor Wu of Han reformed the calendar, Luoxia Hong came from Sichuan to help. Offered an office when it was done, he declined and went home. We still keep New Year in the month that he helped to choose. Some people leave much behind and travel light.",
    ],
  },
  {
    type: "knowledge",
    title: ["六十岁为什么叫花甲", "Why sixty is a round number"],
    content: [
      "干支六十对，一年用一对，六十年后回到自己出生那一对。人活到六十，正好把这张表走完一遍。所以老人说“又一个甲子”，意思是从头再来。",
      "There are sixty pairs of stems and branches, one for each year. After sixty years your own pair comes back, and you have walked through the whole table once. People say “another jiazi”: from the beginning again.",
    ],
  },
];

/**
 * With ten texts a round takes 30 days. Another step would move the date of every number, also of
 * those already shown.
 */
const everyDays = 3;
/** The day of the first one. */
const opening = julianDay(2026, 1, 1);

/** The newest first; another one comes every few days, and after the last the first again. */
export function circlePosts(today: Day, lang: Lang): CirclePost[] {
  const [year = 0, month = 0, day = 0] = today.split("-").map(Number);
  // Whole days since the opening: 2026-02-10 gives 40. Counting in Julian days spares any care for
  // the lengths of months and years.
  const days = julianDay(year, month, day) - opening;
  // Day 40 gives floor(40 / 3) = 13. The lower bound is the number of texts, so that a full list
  // can be counted back from the newest: with ten texts the smallest number is 10 - 9 = 1, and the
  // remainder below can't be negative, even for a day before the opening.
  const newest = Math.max(posts.length, Math.floor(days / everyDays));
  // Only the position is used here, not the text at it. As many numbers in a row as there are
  // texts have different remainders, so each text appears exactly once.
  return posts.map((_, back) => {
    const number = newest - back;
    // Number 13 takes the text at index 3, as number 3 did before it. Adding, removing or
    // reordering texts changes which one belongs to an id that readers may already have seen: with
    // eleven, 13 would take index 2.
    const { type, title, content } = posts[number % posts.length] as Post;
    // Today is the opening plus `days`, so this comes to the opening plus three days for each
    // number, whatever today is. On 2026-02-10 number 13 gets 39 - 40 = -1, which is February 9,
    // and the day after it gets 39 - 41 = -2, the same date again.
    const published = addDays(today, number * everyDays - days);
    return {
      id: number,
      type,
      title: inLang(title, lang),
      content: inLang(content, lang),
      published_at: `${published}T08:00:00+08:00`,
    };
  });
}
