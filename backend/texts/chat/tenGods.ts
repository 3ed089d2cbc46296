/*
 * Holds fixed wording, in Chinese and English, that explains each of the ten gods of a birth chart
 * to a reader in everyday terms. Nothing is computed here: a lookup by god gives a record, a
 * lookup by field gives a pair, and the position in the pair gives the language, Chinese first and
 * English second. So tenGodTexts["偏官"].tip[1] is "set yourself no more deadlines". Most of the
 * strings are fragments that need a lead-in from whoever uses them, so wording and lead-in have to
 * change together. Both imports are types only and leave nothing behind at run time.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/**
 * Only meaning is written as full sentences with capitals and closing punctuation. The other
 * fields start in lower case in English and carry no final stop in either language, so the
 * surrounding text must supply both. For 食神, many[1] after its lead-in reads "You have three of
 * them, so you know how to live, and urgent things wait till tomorrow"; a capital or a full stop
 * in the entry would break that sentence. The English of decade is a noun or -ing phrase, as in
 * "taking responsibility", and can't stand as a sentence, while tip is an instruction and pattern
 * speaks to the reader as "you".
 */
type GodText = {
  /** What it stands for, with something from life. */
  meaning: Pair;
  /** What having three or more of them does; follows "You have three of them, so". */
  many: Pair;
  /** What it is good and bad for; follows "That depends on what you do with it:". */
  sides: Pair;
  /** One thing that keeps it on the good side. */
  tip: Pair;
  /** What ten years under it are about. */
  decade: Pair;
  /** How people go about things whose pattern it names. */
  pattern: Pair;
};

/**
 * Record demands an entry for every member of TenGod, so a god without texts, or an entry without
 * one of the six fields, fails type checking and needs no fallback at lookup. Swapped languages
 * would pass, since both halves are plain strings. In sides, both halves follow one mould, "it's
 * …, and it's …", but the good one isn't always first: 比肩 opens with backbone, 偏官 with pressure.
 * The meanings of 劫财, 伤官 and 偏官 begin by calming a fear the name raises, such as "Nobody's going
 * to rob you", and make sense only where the reader has seen that name. Curly quotes inside an
 * English text keep the string from ending early.
 */
export const tenGodTexts: Record<TenGod, GodText> = {
  比肩: {
    meaning: [
      "说的是跟你一样的人：朋友、同辈，也说自己拿主意的那股劲。",
      "It stands for your equals, friends and people your age, and for making up your own mind.",
    ],
    many: ["你有主见，也不太肯听人安排", "you know your own mind, and you don't like being told what to do"],
    sides: ["它是底气，也是倔", "it's backbone, and it's being stubborn"],
    tip: ["定事以前，先听完一个人的话", "hear one person out before you decide"],
    decade: ["自己拿主意，站稳脚跟", "making up your own mind and standing on your own feet"],
    pattern: [
      "做事靠自己，一步一步来，不爱求人",
      "you get things done by yourself, step by step, and hate to ask for help",
    ],
  },
  劫财: {
    meaning: [
      "不是说有人抢你的钱。它说的是跟你分一份东西的人：兄弟、合伙人、对手。",
      "Nobody's going to rob you. It stands for people you share things with: siblings, partners, rivals.",
    ],
    many: ["你讲义气，钱也出去得快", "you're a generous friend, and your money goes quickly"],
    sides: ["它是义气，也是争", "it's loyalty, and it's rivalry"],
    tip: ["跟朋友的钱，先说好再掏", "with friends, settle the money before you pay"],
    decade: ["跟人合作，也跟人争", "working with others, and competing with them"],
    pattern: [
      "做事靠人多力量大，敢争，也肯分",
      "you get things done with other people: you compete, and you share",
    ],
  },
  食神: {
    meaning: [
      "说的是吃得香、睡得着，和慢慢做出来的手艺。",
      "It stands for good food, easy sleep, and anything you make without hurrying.",
    ],
    many: [
      "你懂得过日子，也容易把急事放到明天",
      "you know how to live, and urgent things wait till tomorrow",
    ],
    sides: ["它是从容，也是懒", "it's ease, and it's being lazy"],
    tip: ["舒服的事放在要紧的事后面", "put the pleasant thing after the important one"],
    decade: ["手艺和好日子", "doing something well, and enjoying your days"],
    pattern: ["做事不抢不赶，靠一样做熟了的手艺", "you never rush, and you live by something you do well"],
  },
  伤官: {
    meaning: [
      "伤不到谁。它说的是才气：一眼看出哪里不对，还忍不住要说。",
      "Nobody gets hurt. It stands for talent that talks back: you see what's wrong, and you say so.",
    ],
    many: ["你脑子快，嘴也快", "you have a quick mind and a quick tongue"],
    sides: ["它是才气，也是锋芒", "it's talent, and it's a sharp tongue"],
    tip: ["先说哪里好，再说哪里不对", "say what's good first, and then what isn't"],
    decade: ["新点子，和敢说话", "new ideas, and speaking up"],
    pattern: [
      "做事靠新点子，最烦照着老样子来",
      "you live by new ideas, and “we've always done it like this” drives you mad",
    ],
  },
  偏财: {
    meaning: [
      "说的是来得快、去得也快的钱：奖金、外快、一笔好生意。也说出手大方。",
      "It stands for money that comes and goes: a bonus, a side job, a good deal. And for being generous.",
    ],
    many: ["你看得见机会，也管不住想试的手", "you see chances everywhere, and you want to try them all"],
    sides: ["它是机会，也是散财", "it's a nose for chances, and it's money running through your fingers"],
    tip: ["先定一个数，到了就停", "set a sum beforehand, and stop there"],
    decade: ["机会，和来来去去的钱", "chances, and money that comes and goes"],
    pattern: [
      "做事靠眼力和人缘，让人和东西碰上头",
      "you live by a good eye and by knowing people, and you bring the two together",
    ],
  },
  正财: {
    meaning: [
      "说的是一份一份挣来的钱：工资、房租、存折上慢慢长的数。",
      "It stands for money earned bit by bit: wages, rent, savings that grow slowly.",
    ],
    many: [
      "你会过日子，花钱前要想三遍",
      "you're good with money, and you think three times before you spend any",
    ],
    sides: ["它是踏实，也是放不开", "it's being solid, and it's never letting go"],
    tip: ["每个月留一点钱，花着高兴", "keep a little every month just for fun"],
    decade: ["踏踏实实挣钱过日子", "steady work and a steady income"],
    pattern: ["做事靠踏实，喜欢看得见的结果", "you're thorough, and you like results you can see"],
  },
  偏官: {
    meaning: [
      "名字吓人，说的是压力：催得紧的老板、定死的期限。用得好，就是胆量。",
      "Nobody gets killed. It's the old name for pressure: the strict boss, the hard deadline. Used well, it's nerve.",
    ],
    many: ["你越急越稳，也容易把自己逼得太紧", "you're calm in a crisis and hard on yourself"],
    sides: ["它是压力，也是胆量", "it's pressure, and it's nerve"],
    tip: ["别再给自己加期限", "set yourself no more deadlines"],
    decade: ["硬仗，和练出来的胆量", "hard tasks, and the nerve you get from them"],
    pattern: [
      "做事靠顶得住压力，难的那块常是你先动手",
      "you work well under pressure, and you're often the first to take on the hard part",
    ],
  },
  正官: {
    meaning: [
      "说的是规矩和职位：合同、考核、有人等着你点头。也说肯担责任。",
      "It stands for rules and responsibility: contracts, reviews, people who wait for your yes.",
    ],
    many: ["你靠得住，也太在意别人怎么看", "people can rely on you, and you care too much what they think"],
    sides: ["它是担当，也是拘束", "it's being responsible, and it's being afraid to break a rule"],
    tip: ["留一件事，只要自己满意就行", "keep one thing that only has to please you"],
    decade: ["担责任，守规矩", "taking responsibility"],
    pattern: [
      "做事守约定，规矩清楚的地方最顺手",
      "you keep your word, and you do best where the rules are clear",
    ],
  },
  偏印: {
    meaning: [
      "说的是冷门的学问，和一个人琢磨的本事。",
      "It stands for unusual knowledge, and for working things out on your own.",
    ],
    many: ["你想得深，也容易想绕了", "you think deeply, and sometimes in circles"],
    sides: ["它是悟性，也是钻牛角尖", "it's insight, and it's getting lost in a thought"],
    tip: ["想了三天的事，找个人讲一遍", "after three days with a thought, tell somebody"],
    decade: ["一个人钻研", "working things out on your own"],
    pattern: [
      "做事靠自己琢磨，常从别人没留意的一面看出门道",
      "you work things out alone, and you see the side that others miss",
    ],
  },
  正印: {
    meaning: [
      "说的是照顾你的人，和读进去的书：母亲、老师、一张证书。",
      "It stands for whoever looks after you, and for what you've learned: a mother, a teacher, a degree.",
    ],
    many: [
      "总有人护着你，你也总想先问问别人",
      "there's usually somebody who looks after you, and you like to ask before you decide",
    ],
    sides: ["它是依靠，也是依赖", "it's having support, and it's leaning on it"],
    tip: ["这个星期有一件事谁也别问，自己定", "decide one thing this week without asking anybody"],
    decade: ["读书，和肯帮你的人", "learning, and people who look after you"],
    pattern: [
      "做事先弄懂再动手，读书和请教都能帮上你",
      "you like to understand a thing before you begin, and books and teachers help you",
    ],
  },
};
