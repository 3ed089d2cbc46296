import type { Pair } from "#/backend/texts/choose";

// What people of a field did, never in the words of their record: that stands above these lines on the page.
const literature: readonly Pair[] = [
  [
    "{full_name}写下的字，隔了这么多年还有人读，而你们同一天生日。",
    "People still read what {full_name} wrote, and you two share a birthday.",
  ],
  [
    "{full_name}把看见的写下来，留给不在场的人，生日和你是同一天。",
    "{full_name} wrote things down for people who weren't there, and was born on your day.",
  ],
  [
    "一张纸、一支笔，{full_name}就从这里开头。你们的生日是同一天。",
    "Paper and a pen were all {full_name} needed to begin. Your birthdays are the same.",
  ],
  [
    "说不定今晚就有人翻开{full_name}写的那一页，而这个人和你同一天生日。",
    "Somebody may open a page by {full_name} tonight, and it will be by a person with your birthday.",
  ],
];

const science: readonly Pair[] = [
  [
    "{full_name}遇到想不通的事就不肯放手，而你们同一天生日。",
    "{full_name} couldn't leave a question alone, and you two share a birthday.",
  ],
  [
    "{full_name}弄明白的事，后来的人接着往下走。你们的生日是同一天。",
    "Others went on from where {full_name} had got to. Your birthdays are the same.",
  ],
  [
    "别人看一眼就走的地方，{full_name}多看了一会儿，生日和你是同一天。",
    "Where others looked and went on, {full_name} stayed a little longer, and was born on your day.",
  ],
  [
    "{full_name}比别人多问了一句“为什么”，而这个人和你同一天生日。",
    "{full_name} asked “why” once more than the others did. So here's a person with your birthday.",
  ],
];

const art: readonly Pair[] = [
  [
    "{full_name}做出来的东西，今天还有人停下脚步看，而你们同一天生日。",
    "People still stop to look at what {full_name} made, and you two share a birthday.",
  ],
  [
    "平常的东西，{full_name}让人重新看了一遍，生日和你是同一天。",
    "{full_name} made people look again at what they thought they knew, and was born on your day.",
  ],
  [
    "起先只有{full_name}看得见，后来大家都看见了。你们的生日是同一天。",
    "At first only {full_name} could see it, and then everybody could. Your birthdays are the same.",
  ],
];

const music: readonly Pair[] = [
  [
    "{full_name}让说着话的人停下来听，而你们同一天生日。",
    "{full_name} made people stop talking and listen, and you two share a birthday.",
  ],
  [
    "说不出来的话，{full_name}交给了音乐，生日和你是同一天。",
    "{full_name} left to music what words couldn't say, and was born on your day.",
  ],
  [
    "有些日子是有曲调的，{full_name}添了几支。你们的生日是同一天。",
    "Some days have a tune, and {full_name} added a few. Your birthdays are the same.",
  ],
];

const thought: readonly Pair[] = [
  [
    "大家以为早就清楚的事，{full_name}又想了一遍，而你们同一天生日。",
    "{full_name} thought again about what everybody took for settled, and you two share a birthday.",
  ],
  [
    "{full_name}肯在一个念头上停很久，生日和你是同一天。",
    "{full_name} was willing to stay with one thought for a long time, and was born on your day.",
  ],
  [
    "{full_name}留下的问题，今天的人还在想。你们的生日是同一天。",
    "We still turn over the questions that {full_name} asked. Your birthdays are the same.",
  ],
];

const stage: readonly Pair[] = [
  [
    "{full_name}让一屋子陌生人一起屏住呼吸，而你们同一天生日。",
    "{full_name} made whole rooms of strangers hold their breath, and you two share a birthday.",
  ],
  [
    "{full_name}把另一种人生借给观众一个晚上，生日和你是同一天。",
    "{full_name} lent people another life for an evening, and was born on your day.",
  ],
  [
    "灯一暗，大家就跟着{full_name}走了。你们的生日是同一天。",
    "When the lights went down, people followed {full_name} anywhere. Your birthdays are the same.",
  ],
  [
    "{full_name}知道怎样让人舍不得眨眼，而这个人和你同一天生日。",
    "{full_name} knew how to keep people from blinking. So here's a person with your birthday.",
  ],
];

const sport: readonly Pair[] = [
  [
    "{full_name}把“再来一次”练成了习惯，而你们同一天生日。",
    "{full_name} made a habit of one more try, and you two share a birthday.",
  ],
  [
    "到了要紧的那一下，{full_name}的手是稳的，生日和你是同一天。",
    "{full_name} had a steady hand when it counted, and was born on your day.",
  ],
];

const deeds: readonly Pair[] = [
  [
    "{full_name}没有等别人先动手，而你们同一天生日。",
    "{full_name} didn't wait for somebody else to begin, and you two share a birthday.",
  ],
  [
    "别人说难的事，{full_name}去做了，生日和你是同一天。",
    "{full_name} went and did what others called difficult, and was born on your day.",
  ],
  [
    "{full_name}认准一件事，就把它做了下去。你们的生日是同一天。",
    "{full_name} settled on one thing and kept at it. Your birthdays are the same.",
  ],
  [
    "{full_name}想到了，也真的动了身，而这个人和你同一天生日。",
    "{full_name} had an idea and actually set out. So here's a person with your birthday.",
  ],
];

const byDomain: Record<string, readonly Pair[]> = {
  literature,
  science,
  art,
  music,
  philosophy: thought,
  film: stage,
  entertainment: stage,
  sports: sport,
};
export const openingsOf = (domain: string) => byDomain[domain] ?? deeds;
