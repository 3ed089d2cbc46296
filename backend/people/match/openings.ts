/*
 * Builds opening sentences about a famous person from the Chinese words for their trade.
 * openingsOf takes the first trade of the record, walks the table from the top and stops at the
 * first pattern that matches, so the order of entries is part of the logic. Narrow patterns must
 * stand above wider ones that they contain: 剧作家 before 作家, 电影摄影 before 摄影, 古生物 before 生物. Moved
 * below, a playwright would get the lines for writers in general. The patterns have no g flag, so
 * test keeps no position between calls and they can be shared.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * What people did who had this trade, by the first one of their record. The words of the record itself stand
 * above these lines on the page, and aren't said again.
 */
const byTrade: readonly (readonly [trade: RegExp, did: readonly Pair[]])[] = [
  [
    /诗人|词作家/,
    [
      ["写出了让人想念出声的句子", "wrote lines that ask to be read aloud"],
      ["把一个人的心事，写成了许多人的", "turned one person's feelings into many people's"],
      ["听得见字和字之间的声音", "could hear what passes between two words"],
    ],
  ],
  [
    /小说家/,
    [
      ["让从没活过的人有了名字和脾气", "gave names and tempers to people who never lived"],
      ["知道一个故事该从哪里讲起", "knew where a story has to begin"],
      ["编出来的事，比真的还像真的", "made things up until they rang true"],
    ],
  ],
  [
    /剧作家|编剧/,
    [
      ["写的话，要等别人开口才活过来", "wrote words that wait for somebody to speak them"],
      [
        "让几个人在台上说话，说中了台下的心事",
        "let people talk on a stage about what was on the minds below it",
      ],
    ],
  ],
  [
    /作家|记者|散文|翻译|评论/,
    [
      ["把看见的写下来，留给不在场的人", "wrote things down for people who weren't there"],
      ["在一张白纸前面坐得住", "could sit down in front of an empty page and stay"],
      ["肯为一句话多花一个下午", "would give a sentence another afternoon"],
    ],
  ],
  [/出版/, [["把别人的字，送到了更多人手里", "put other people's words into more hands"]]],
  [
    /建筑/,
    [
      ["画在纸上的线，后来有人走了进去", "drew lines that people could later walk into"],
      ["想过人站在屋子里是什么感觉", "thought about how it feels to stand in a room"],
    ],
  ],
  [
    /电影摄影|导演|动画/,
    [["让一屋子人在黑暗里做同一个梦", "gave a dark room full of people the same dream"]],
  ],
  [/摄影/, [["留住了一眨眼就过去的光", "kept light that was gone in the blink of an eye"]]],
  [/雕塑/, [["看得出石头和泥里藏着什么", "could tell what was hiding in stone and clay"]]],
  [/设计师/, [["让天天用的东西也值得多看一眼", "made everyday things worth a second look"]]],
  [
    /演员|表演|相声|魔术/,
    [
      ["让一屋子陌生人一起屏住呼吸", "made whole rooms of strangers hold their breath"],
      ["知道怎样让人舍不得眨眼", "knew how to keep people from blinking"],
    ],
  ],
  [
    /画家|漫画|艺术|书法/,
    [
      ["看东西，总比别人多看一会儿", "looked at things a little longer than others do"],
      ["把会过去的样子留了下来", "kept the looks of things that pass"],
      ["先看见了，又让别人也看见", "saw it first, and then let others see it"],
    ],
  ],
  [
    /作曲/,
    [
      ["写下了还没有人听过的声音", "wrote down sounds that nobody had heard yet"],
      ["把说不出来的话交给了音乐", "left to music what words can't say"],
      ["让一张安静的纸唱了起来", "made a silent sheet of paper sing"],
    ],
  ],
  [
    /歌|乐|琴|吉他|指挥/,
    [
      ["让说着话的人停下来听", "made people stop talking and listen"],
      ["给别人的日子添了一段曲调", "gave other people's days a tune"],
      ["练了无数遍，听起来还像第一遍", "practiced it a thousand times and made it sound like the first"],
    ],
  ],
  [/舞蹈/, [["一个字不说，也把话说清楚了", "could say all of it without a word"]]],
  [
    /数学|统计|计算机/,
    [
      ["靠一支笔、一张纸走了很远", "went a long way with a pencil and some paper"],
      ["不肯停在“好像是对的”", "wasn't content with a good guess"],
    ],
  ],
  [
    /物理/,
    [
      ["向大自然提了一个问题，也听懂了回答", "asked nature a question and understood the answer"],
      ["在平常的东西里看出了不平常的规律", "found an uncommon rule in common things"],
      ["想知道眼睛看不见的地方在发生什么", "wanted to know what goes on where no eye can see"],
    ],
  ],
  [
    /化学/,
    [
      ["想知道东西是由什么做成的", "wanted to know what things are made of"],
      ["看着一样东西变成另一样，问了为什么", "watched one thing turn into another and asked why"],
      ["把看不见的一小步也弄清楚了", "cleared up a step too small to be seen"],
    ],
  ],
  [
    /医|护士/,
    [
      ["想让生病的人少受一点苦", "wanted the sick to suffer a little less"],
      ["在别人叹气的地方，接着想办法", "went on looking for a way where others sighed"],
    ],
  ],
  [/天文|气象/, [["比别人更常抬头看天", "looked up at the sky more often than others did"]]],
  [
    /工程|发明/,
    [
      ["把还没有的东西做了出来", "made something that hadn't been there before"],
      ["认定一定有更好的办法", "was sure that there had to be a better way"],
    ],
  ],
  [/考古|古生物|地质|地理/, [["从泥土和石头里读出了从前", "read in earth and stone what had been before"]]],
  [
    /生物|植物|动物|遗传|博物|农学/,
    [["蹲下来，看清了别人一步跨过去的东西", "crouched down to look at what others step over"]],
  ],
  [/心理|人类|社会学/, [["想知道人为什么会那样做", "wanted to know why people do what they do"]]],
  [
    /历史/,
    [
      ["替已经走远的人把事情记住", "remembered things for people long gone"],
      ["在旧纸堆里找到了活生生的人", "found living people in old papers"],
    ],
  ],
  [/经济/, [["想弄懂钱为什么往那边走", "wanted to know why money goes where it goes"]]],
  [/语言|辞书/, [["听人说话，听出了里面的规矩", "listened to how people talk and heard the rules in it"]]],
  [
    /哲学|法学/,
    [
      ["把大家以为想通了的事，又想了一遍", "thought again about what everybody took for settled"],
      ["肯在一个念头上停很久", "was willing to stay with one thought for a long time"],
    ],
  ],
  [
    /教育/,
    [
      ["把教室的门开得更大了一点", "opened the door of the classroom a little wider"],
      ["把知道的都交到了别人手里", "put what there was to know into other hands"],
      ["相信一个人学会了，就能再教会一个", "trusted that whoever learns something can teach one more"],
    ],
  ],
  [/探险|飞行|宇航|登山/, [["想看看再往前是什么", "wanted to see what comes after the horizon"]]],
  [/企业/, [["把一个念头做成了一门生意", "turned an idea into a business"]]],
  [/运动|棋|武术|赛车|射击/, [["把“再来一次”练成了习惯", "made a habit of one more try"]]],
];
/**
 * Used when no pattern matches, and also for an empty occupation, so these lines must be true of
 * anyone and name no trade. Like the phrases in the table, they are the rest of a sentence whose
 * subject is the person's name: no subject of their own, no full stop, and the English in the past
 * tense, because openingsOf puts the name before them and the closing words after.
 */
const others: readonly Pair[] = [
  ["没有等别人先动手", "didn't wait for somebody else to begin"],
  ["看见该做的事，没有走开", "saw what had to be done and didn't walk away"],
];

/**
 * Just the part before the first 、 is tested. For 作家、诗人 that is 作家, so the writers' lines come
 * back, although the entry for poets stands higher in the table; 诗人、作家 gives the poets' lines. The
 * occupation has to be the Chinese one, since an English word matches no pattern and ends at the
 * general lines. Here ${zh} and ${en} are filled in at once, while {full_name}, without a dollar
 * sign, stays in the text as a placeholder for wordsOf's full_name. Each call builds new pairs and
 * leaves the table as it is.
 */
export const openingsOf = (occupation: string): Pair[] =>
  (byTrade.find(([trade]) => trade.test(occupation.split("、")[0] ?? ""))?.[1] ?? others).map(([zh, en]) => [
    `{full_name}${zh}；你们同一天生日。`,
    `{full_name} ${en}. You two share a birthday.`,
  ]);
