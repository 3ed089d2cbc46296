import type { Pair } from "#/backend/texts/choose";
import type { Reader } from "./reader";

// The last page: one line for each pillar, and one for the balance between them.

const lines = {
  year: [
    [
      "桌上放一张老照片，{year}年前后的最好。",
      "Keep an old photo on your desk, from around the {year} year if you can.",
    ],
    [
      "每年回一趟老地方，替{year}年的自己看看。",
      "Go back to the old place once a year, and look around for the child of the {year} year.",
    ],
    [
      "过节的时候，讲一件{year}年前后的家里事。",
      "On holidays, tell a family story from around the {year} year.",
    ],
    [
      "学会一道老菜，要{year}年就有人会做的那种。",
      "Learn an old recipe that somebody could already cook in the {year} year.",
    ],
    [
      "{year}年的你怕黑也好，爱哭也好，都别笑他。",
      "If the child of the {year} year was afraid of the dark, or quick to cry, don't laugh.",
    ],
    [
      "有人叫你的小名，就慢慢答应，那是{year}年的声音。",
      "Answer to your childhood name without hurrying, since it's a voice from the {year} year.",
    ],
    [
      "从{year}年起就认识你的人，每个月问候一位。",
      "Once a month, say hello to somebody who has known you since the {year} year.",
    ],
  ],
  month: [
    ["{month}月的活儿，一天只开一个头。", "In the work of a {month} month, begin one thing a day."],
    [
      "收工时说一句“今天到这里”，{month}月的你听得见。",
      "When you're done, say, “That's it for today,” so that the {month} in you can hear it.",
    ],
    [
      "每周给{month}月的自己留半天，什么也不赶。",
      "Give the {month} in you half a day a week with nothing to catch up on.",
    ],
    [
      "先做难的那件，再喝茶，{month}月的人吃这一套。",
      "Do the hard one first and have tea after, which works for a {month} month.",
    ],
    [
      "把手上的事讲给外行听，{month}月的功夫就不会白费。",
      "Explain your work to an outsider, and what a {month} month gave you won't be wasted.",
    ],
    [
      "做完一样，就替{month}月的自己画个圈。",
      "Whenever something's finished, draw a circle for the {month} in you.",
    ],
    [
      "桌面理清，再谈理想，{month}月生的人，手边清爽，心里才定。",
      "Clear the desk before you talk of dreams, since a {month} month thinks best with nothing in the way.",
    ],
  ],
  day: [
    [
      "每天有十分钟，谁也不许来找{day}日的你。",
      "For ten minutes a day, nobody may look for the {day} in you.",
    ],
    ["照镜子的时候，对{day}日的自己点个头。", "When you pass a mirror, nod to the {day} in you."],
    ["每晚夸{day}日的自己一句，要具体。", "Praise the {day} in you every evening, and be specific."],
    [
      "喜欢的东西拿出来用，{day}日的人不必等贵客。",
      "Use the things you love, since a {day} person needn't wait for company.",
    ],
    [
      "黄历每六十天有一个{day}日，那天翻一页这本书。",
      "Every sixty days, the calendar comes around to {day}, and that's a day for a page of this book.",
    ],
    ["说“好”之前停一停，问问{day}日的自己。", "Before you say yes, stop and ask the {day} in you."],
  ],
  hour: [
    [
      "睡前把明天的杯子放好，{hour}时生的人，早上见了它就肯起来。",
      "Set out tomorrow's cup before bed, since the sight of it gets a {hour} person up.",
    ],
    [
      "教会一个人一样小本事，算是{hour}时的回礼。",
      "Teach somebody one small skill, as a thank-you for your {hour} hour.",
    ],
    [
      "想对晚辈说的话，写在书的空白处，落款写{hour}时。",
      "Write what you'd tell the young in the margin of this book, and sign it with your hour, {hour}.",
    ],
    [
      "以后想住在哪里，{hour}时的你早有主意，写下来。",
      "Write down where you'd like to live one day, which the {hour} in you has long known.",
    ],
    [
      "出生的那个钟点，{hour}时，每天停下来看看天。",
      "At the hour when you were born, {hour}, stop every day and look at the sky.",
    ],
    [
      "每个季节给{hour}时的自己一个没有用处的下午。",
      "Every season, give the {hour} in you one useless afternoon.",
    ],
    [
      "把做了一半的事收个尾，{hour}时的你会睡得香。",
      "Finish one half-done thing, and the {hour} in you will sleep well.",
    ],
  ],
  unknown: [
    [
      "时辰空着，就把每天最清醒的钟点留给{day}日的自己。",
      "With no birth hour on record, keep your clearest hour of the day for the {day} in you.",
    ],
    [
      "问到了自己的时辰，请告诉你的人喝杯茶，替{day}日记上。",
      "When you've found out your birth hour, buy tea for whoever told you, and write it next to {day}.",
    ],
    [
      "不知道生在几点，{day}日的人就每个钟点都善待自己。",
      "Without a birth hour, a {day} person should be kind to themselves at every hour.",
    ],
    [
      "时柱那一格先空着，{day}日的你困了就睡，不用看钟点。",
      "The hour stays blank for now, so the {day} in you may go to bed whenever you're tired.",
    ],
  ],
  balance: [
    [
      "{most}多，就分给人；{least}少，就慢慢添。",
      "There's plenty of {most}, so give some away. There's little {least}, so add it slowly.",
    ],
    [
      "每年学一点{least}，不用赶，{most}会等它。",
      "Learn a little {least} every year. There's no hurry, and {most} will wait.",
    ],
    [
      "让{most}出力，让{least}做主，轮着来。",
      "Let {most} do the lifting and {least} have a say, and take turns.",
    ],
    [
      "{most}替你说话，{least}替你听话，两样都要用。",
      "{most} does your talking and {least} your listening, and you need them both.",
    ],
    [
      "留个角落给{least}，它来得晚，坐得久；{most}自己会找地方。",
      "Keep a corner for {least}, which comes late and stays long. {most} finds its own seat.",
    ],
    [
      "忙的时候靠{most}，歇的时候请{least}来坐坐。",
      "Rely on {most} when you're busy, and when you rest, ask {least} in.",
    ],
    [
      "{most}说“快”，{least}说“等等”，听完两边再走。",
      "When {most} says hurry and {least} says wait, hear them both before you go.",
    ],
  ],
} satisfies Record<string, readonly Pair[]>;

export const compendiumOf = ({ hour }: Reader): readonly (readonly Pair[])[] => [
  lines.year,
  lines.month,
  lines.day,
  hour ? lines.hour : lines.unknown,
  lines.balance,
];
