/*
 * Picks one short note for a calendar day, in Chinese or English. The running number of the day
 * decides both the kind of note and, for the kinds with a fixed list, which entry is due. Notes on
 * the solar term and the moon follow from the date itself. Nothing is stored and the reader plays
 * no part, so all readers of one language get the same note on the same day.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Day, Lang } from "#/contract/common";
import type { StarDaily } from "#/contract/people";
import { julianDay } from "#/lore/days";
import { getLunarDateCn, solarToLunar } from "#/lore/lunar";
import { termOf } from "#/lore/solarTerms";
import { getJieqiCulture } from "#/lore/solarTermTips";

/**
 * Ten entries, one of them every fifth day: each comes back after 50 days. Adding or removing one
 * shifts which entry falls on which date.
 */
const tenGods: readonly Pair[] = [
  [
    "比肩是另一个你：同一种脾气，同一张饭桌。今天可以约一个不用解释的人。",
    "Peer is another you: the same temper at the same table. Today is a day for somebody to whom you needn't explain.",
  ],
  [
    "劫财爱热闹，也爱抢先。古人提醒它分财，今人不妨先分一块点心。",
    "Rob Wealth likes company and likes to be first. The old books warn of sharing money; begin with a piece of cake.",
  ],
  [
    "食神管吃饭、唱歌和慢慢来。把一顿饭做成菜，就算请到了它。",
    "The Eating God is in charge of meals, songs and taking one's time. Cook one thing properly, and it has come to your house.",
  ],
  [
    "伤官眼尖嘴快，最见不得别扭。话说出口前留一口气，锋利就变成了利落。",
    "Hurting Officer has sharp eyes and a quick tongue. One breath before the word, and sharpness becomes wit.",
  ],
  [
    "偏财是路上遇见的机会，来得快，走得也快。口袋里留一点空。",
    "Indirect Wealth is what you meet on the road. It comes and goes quickly; keep a pocket free.",
  ],
  [
    "正财一分一分攒，像存钱罐里的响声。今天记一笔账，心里就有数。",
    "Direct Wealth is earned coin by coin. Write down one expense today, and you know where you stand.",
  ],
  [
    "七杀是压力，也是胆量。传统不怕它凶，只怕没有事让它做。",
    "Seven Killings is pressure, and courage too. The tradition doesn't mind its temper, only its idleness.",
  ],
  [
    "正官像一把尺，量得正，也管得住。把今天最重要的一件事排在最前面。",
    "Direct Officer is a ruler that keeps lines straight. Put the most important thing of the day first.",
  ],
  [
    "偏印喜欢冷门的学问和安静的角落。给好奇心十分钟，不问有没有用。",
    "Indirect Resource likes odd knowledge and quiet corners. Give your curiosity ten minutes, useful or not.",
  ],
  [
    "正印是照顾你的人，也是你翻旧的那本书。今天给其中一位回个消息。",
    "Direct Resource is whoever looks after you, and the book you have read to pieces. Write to one of them today.",
  ],
];

/**
 * Eight entries, so a round takes 40 days.
 */
const spirits: readonly Pair[] = [
  [
    "天乙贵人，说的是紧要时肯伸手的人。古人按日干去查，你可以按通讯录去找。",
    "The Heavenly Noble is whoever lends a hand when it matters. The old way finds it by the day stem; you may look through your contacts.",
  ],
  [
    "文昌不只管考试，也管把一件事讲明白。今天写三行字，就算上过香。",
    "Wenchang cares for exams, and for saying things clearly. Write three good lines today, and you have lit your incense.",
  ],
  [
    "驿马是走动的星。搬家、出差、换一条路回家，都算它动了。",
    "The Post Horse is the star of moving about. A new home, a trip, another way back from work: all of it counts.",
  ],
  [
    "桃花原本指人缘好、会打扮，不是只有恋爱。对镜子里的人先笑一笑。",
    "Peach Blossom meant charm and a good appearance, and not only love. Smile at the one in the mirror first.",
  ],
  [
    "华盖是车上的伞，也指喜欢独处的人。一个人待着，不等于没有人。",
    "The Canopy is the umbrella of a carriage, and stands for those who like to be alone. Alone isn't the same as lonely.",
  ],
  [
    "天德与月德，是历书上最温和的两位。传统说它们在的日子，小事容易化开。",
    "Heavenly and Monthly Virtue are the gentlest names of the almanac. On their days, it says, small troubles melt.",
  ],
  [
    "将星像队伍里走在前面的人。轮到你拿主意时，声音不必大，说清楚就好。",
    "The General walks in front. When it is your turn to decide, you needn't be loud, only clear.",
  ],
  [
    "孤辰寡宿听着吓人，说的不过是有时候想安静。关上门，再打开，都由你。",
    "Lonely Star sounds grim and only means that one sometimes wants quiet. The door is yours to close, and to open.",
  ],
];

/**
 * The turn takes no account of the season, and a summer star can come up in winter. Each text
 * therefore has to hold on any date.
 */
const stars: readonly Pair[] = [
  [
    "北极星两千年前不是今天这颗。天也会换人值班，方向还在。",
    "Two thousand years ago another star stood at the pole. Even the sky changes shifts; north stays north.",
  ],
  [
    "织女星在夏夜头顶最亮，离我们约二十五光年。你看见的光，比许多友情还年轻。",
    "Vega shines overhead on summer nights, some 25 light-years away. The light you see is younger than many a friendship.",
  ],
  [
    "牛郎星两边各有一颗小星，老人说是他挑着的两个孩子。",
    "Altair has a small star on either side. In the old tale they are the two children he carries.",
  ],
  [
    "参宿和商宿此升彼落，从不见面。杜甫用它们写久别的朋友：“人生不相见，动如参与商。”",
    "Orion and Scorpius never stand in the sky together. The poet Du Fu saw in them two friends who can't meet.",
  ],
  [
    "天狼星是夜空最亮的恒星。古人嫌它太凶，又在旁边画了一张弓。",
    "Sirius is the brightest star of the night. The old astronomers found it fierce, and drew a bow beside it.",
  ],
  [
    "老人星在南方低处，北方人难得一见，所以看见它就当作祝寿。",
    "Canopus stands low in the south. Northerners rarely see it, and took the sight for a wish of long life.",
  ],
  [
    "昴宿是一小团星，好眼睛能数出六七颗。找它时先看旁边，余光反而更灵。",
    "The Pleiades are a small cluster; good eyes count six or seven. Look a little beside them, and you see more.",
  ],
  [
    "心宿二是夏夜里发红的那颗，古名大火。“七月流火”说的是它西沉，天要凉了。",
    "Antares glows red on summer nights. When it sinks in the west, says an old song, cool days are coming.",
  ],
  [
    "北斗第六颗旁边还有一颗暗星，相传古人拿它考士兵的眼力。",
    "Beside the second star of the Dipper's handle stands a faint one. They say that armies tested soldiers' eyes on it.",
  ],
  [
    "文昌六星在北斗附近，本来是天上的六部衙门，后来才管考试。",
    "The six stars of Wenchang near the Dipper were once the ministries of heaven. Exams came later.",
  ],
];

/** What the moon of the lunar month looks like. */
function moonNote(day: number): Pair {
  // A lunar month begins with the new moon, so the day of the month tells the phase. The limits
  // rise and the first that fits wins: day 15 passes 2, 7 and 12 and stops at 17, the full moon.
  if (day <= 2)
    return [
      "月亮正和太阳走在一起，今晚看不见它。新的开头常常没有声音。",
      "The moon walks with the sun and can't be seen tonight. Beginnings are often silent.",
    ];
  // Days 3 to 7: the young moon follows the sun across the sky and sets soon after it, hence the
  // west at dusk.
  if (day <= 7)
    return [
      "傍晚西边有一弯新月，亮的一边朝着落日。",
      "A young moon stands in the west at dusk, its bright side toward the sunset.",
    ];
  if (day <= 12)
    return [
      "上弦前后，月亮午后就升起，前半夜最好看。",
      "Around the first quarter the moon rises after noon and is best before midnight.",
    ];
  // Days 13 to 17. The exact day of the full moon differs from month to month, so the text covers
  // some days on either side.
  if (day <= 17)
    return [
      "月亮正圆，太阳落下去它就升上来，整夜都在。",
      "The moon is full: it rises as the sun sets, and stays all night.",
    ];
  // Days 18 to 23: moonrise slips later into the night, and the moon is still up after sunrise.
  if (day <= 23)
    return [
      "月亮一天比一天晚起，睡前还等不到它，清晨抬头却在。",
      "The moon rises later each night. You miss it at bedtime and meet it in the morning.",
    ];
  // From day 24 to the end of the month, which has 29 or 30 days.
  return [
    "天亮前东边有一弯残月，早起的人才看得见。",
    "Before dawn an old moon hangs in the east, for early risers only.",
  ];
}

/** A few lines for the day; each kind comes every fifth day. */
export function starNote(today: Day, lang: Lang): StarDaily {
  // "2026-03-05" becomes 2026, 3 and 5. The defaults only stand in for parts that are missing.
  const [year = 0, month = 1, day = 1] = today.split("-").map(Number);
  // A count that runs on through the ends of months and years. With the day of the month instead,
  // the round of five would break off at each new month.
  const number = julianDay(year, month, day);
  // Goes up by one every five days, just when a kind comes round again, so its list moves on by
  // one entry. Day number 2461107 leaves 2 and has turn 492221: that is `tenGods` at index 1. Five
  // days later it is index 2.
  const turn = Math.floor(number / 5);
  // The remainder keeps the index inside a list of any length but zero, which is what the cast
  // relies on.
  const from = (list: readonly Pair[]) => inLang(list[turn % list.length] as Pair, lang);
  const note = (category: StarDaily["category"], content: string) => ({
    available: true,
    date: today,
    category,
    content,
  });
  switch (number % 5) {
    case 0:
      // The term is looked up by its Chinese name in either language. If there is no text for it,
      // the note is still sent, with empty content.
      return note("jieqi", getJieqiCulture(termOf(today).zh, lang) ?? "");
    case 1: {
      const text = inLang(moonNote(solarToLunar(year, month, day).day), lang);
      // Only the Chinese note opens with the lunar date; the English one is the text on the moon
      // alone.
      return note("lunar", lang === "en" ? text : `今天是农历${getLunarDateCn(year, month, day)}。${text}`);
    }
    case 2:
      return note("shishen", from(tenGods));
    case 3:
      return note("shensha", from(spirits));
    // Remainder 4, the only one left.
    default:
      return note("xingguan", from(stars));
  }
}
