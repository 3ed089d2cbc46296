/*
 * Supplies the glossary entries for hexagrams and for tarot, each group a heading followed by one
 * block of terms. Both groups pair a Chinese string with an English one, but the second argument
 * goes with a different row form: under "pinyin" the English string has two cells, under "western"
 * it has three. Among the hexagram terms four lines form a chain. If the focus line is wood, its
 * source is water, its bane is metal, and the foe is earth, which generates metal and controls
 * water. Correspondence joins places 1 and 4, 2 and 5, 3 and 6.
 */
import type { CultureBlock } from "#/content/library/records";
import { h } from "#/content/library/write";
import { terms } from "./terms";

/** Hexagrams and cards. */
export const hexagramTerms: readonly CultureBlock[] = [
  h("", "A.5 易经与六爻", "A.5 The I Ching and six lines"),
  terms(
    "04",
    "pinyin",
    ["太极 | tài jí | 阴阳未分的整体", "Taiji | The whole before yin and yang part"],
    ["两仪 | liǎng yí | 阴与阳", "Two modes | Yin and yang, the first division"],
    [
      "四象 | sì xiàng | 太阳、少阴、少阳、太阴",
      "Four images | The four pairs of two lines: greater and lesser yang, greater and lesser yin",
    ],
    ["八卦 | bā guà | 乾兑离震巽坎艮坤", "Eight trigrams | Qian, Dui, Li, Zhen, Xun, Kan, Gen, Kun"],
    [
      "六十四卦 | liù shí sì guà | 八卦两两相重的全部组合",
      "64 hexagrams | All combinations of two trigrams, each with a name and a text",
    ],
    [
      "先天八卦 | xiān tiān bā guà | 乾南坤北，相反的卦两两相对",
      "Earlier Heaven arrangement | Qian south, Kun north: opposites face each other",
    ],
    [
      "后天八卦 | hòu tiān bā guà | 离南坎北，走一圈是春夏秋冬",
      "Later Heaven arrangement | Li south, Kan north: the round of the seasons",
    ],
    [
      "爻 | yáo | 卦的基本线条，分阴阳",
      "Line | What a hexagram is built of: unbroken for yang, broken for yin",
    ],
    [
      "爻位 | yáo wèi | 初、二、三、四、五、上六个位置",
      "Line position | One of six places, counted from the bottom",
    ],
    [
      "当位 | dāng wèi | 阳爻居奇位，阴爻居偶位",
      "Correct position | A yang line in an odd place, or a yin line in an even one",
    ],
    [
      "得中 | dé zhōng | 居二、五两位",
      "Holding the center | A line in the second or fifth place, the middle of its trigram",
    ],
    [
      "有应 | yǒu yìng | 初四、二五、三上阴阳相对",
      "Correspondence | Two lines three places apart, one yin and one yang",
    ],
    [
      "十翼 | shí yì | 解释《周易》的七种十篇",
      "Ten Wings | Seven commentaries in ten parts that turned the manual into philosophy",
    ],
    ["纳甲 | nà jiǎ | 给六爻各配干支", "Najia | Gives every line of a hexagram a stem and a branch"],
    [
      "京房八宫 | jīng fáng bā gōng | 六十四卦分八宫，每宫八卦",
      "Eight palaces | Jing Fang's order: eight families of eight hexagrams",
    ],
    [
      "世应 | shì yìng | 世爻为己，应爻为对方",
      "Self and response | One line for the asker, one for the other side",
    ],
    [
      "六亲 | liù qīn | 父母、兄弟、子孙、妻财、官鬼，连“我”为六",
      "Six relations | Parents, Siblings, Children, Wealth, Officials, and oneself",
    ],
    [
      "六神 | liù shén | 青龙、朱雀、勾陈、螣蛇、白虎、玄武",
      "Six spirits | Azure Dragon, Vermilion Bird, Hooked Earth, Flying Serpent, White Tiger, Dark Warrior",
    ],
    ["动爻 | dòng yáo | 将变为相反的爻", "Moving line | A line that is about to turn into its opposite"],
    [
      "变卦 | biàn guà | 动爻变过之后的卦",
      "Changed hexagram | The figure that appears once the moving lines have turned",
    ],
    ["用神 | yòng shén | 代表所问之事的爻", "Focus line | The line that stands for the matter asked about"],
    ["原神 | yuán shén | 生用神的爻", "Source line | The line that generates the focus line and so helps it"],
    ["忌神 | jì shén | 克用神的爻", "Bane line | The line that controls the focus line and so hinders it"],
    [
      "仇神 | chóu shén | 生忌神、克原神的爻",
      "Foe line | The line that feeds the bane and controls the source",
    ],
    [
      "月建 | yuè jiàn | 起卦当月的地支",
      "Month branch | The branch of the month in which the coins were cast",
    ],
    ["日辰 | rì chén | 起卦当日的地支", "Day branch | The branch of the day on which they were cast"],
    ["应期 | yìng qī | 所问之事落定的时间", "Timing | When, by the rules, the matter should be settled"],
    [
      "梅花易数 | méi huā yì shù | 以时间或数字起卦的方法",
      "Plum-blossom method | Finds a hexagram from the time or from numbers, without coins",
    ],
    [
      "大衍筮法 | dà yǎn shì fǎ | 用五十根蓍草起卦的古法",
      "Yarrow-stalk method | The old way of casting, with fifty stalks of yarrow",
    ],
  ),
];

/**
 * The middle cell changes its role with the language. In Chinese rows it gives the Western name;
 * in English rows it gives a foreign form with its language, or, as for Celtic Cross and the Waite
 * deck, a source or another name. Both strings keep three cells. The numbers spread over the
 * entries have to agree: 22 major and 56 minor cards make 78, four suits of 14 make the 56, and
 * four court cards in each suit make sixteen. The Fool at 0 and The World at 21 bound the 22
 * trumps, as many as the Hebrew letters.
 */
export const tarotTerms: readonly CultureBlock[] = [
  h("", "A.7 西方塔罗", "A.7 Western tarot"),
  terms(
    "08",
    "western",
    [
      "塔罗 | Tarot | 78 张牌，起初用来打牌，后来也用于占卜",
      "Tarot | *tarot* (French) | Seventy-eight cards, made for a game and later used for divination",
    ],
    [
      "塔罗奇 | Tarocchi | 塔罗的意大利名，也指那种牌戏",
      "Tarocchi | *tarocchi* (Italian) | The cards' Italian name, and that of the game played with them",
    ],
    [
      "大阿卡纳 | Major Arcana | 22 张有名字的图画牌",
      "Major Arcana | *arcanes majeurs* (French) | The twenty-two picture cards with names",
    ],
    [
      "小阿卡纳 | Minor Arcana | 56 张分花色的牌",
      "Minor Arcana | *arcanes mineurs* (French) | The fifty-six cards in four suits",
    ],
    ["权杖 | Wands | 花色之一，主行动与热情", "Wands | *bâtons* (French) | The suit of drive and action"],
    [
      "圣杯 | Cups | 花色之一，主情感与关系",
      "Cups | *coupes* (French) | The suit of feeling and relationships",
    ],
    [
      "宝剑 | Swords | 花色之一，主思考与冲突",
      "Swords | *épées* (French) | The suit of thought and conflict",
    ],
    [
      "星币 | Pentacles | 花色之一，主工作与物质",
      "Pentacles (Coins) | *deniers* (French) | The suit of work and material things",
    ],
    [
      "宫廷牌 | Court cards | 每个花色四张人物牌",
      "Court cards | *figures* (French) | Four people in each suit, sixteen in all",
    ],
    [
      "侍从 | Page | 还在学的人，常带来消息",
      "Page | *valet* (French) | The learner of the suit, who often brings news",
    ],
    [
      "骑士 | Knight | 领了差事就上路的人",
      "Knight | *cavalier* (French) | The one who sets out and does something",
    ],
    [
      "王后 | Queen | 体贴、会照料的人",
      "Queen | *reine* (French) | The one who holds the suit's quality and nurtures others with it",
    ],
    [
      "国王 | King | 出面作主的人",
      "King | *roi* (French) | The one who takes charge of it in the world outside",
    ],
    [
      "正位 | Upright | 牌面朝向读牌者",
      "Upright | *à l'endroit* (French) | The picture stands the right way up for the reader",
    ],
    [
      "逆位 | Reversed | 牌面倒置",
      "Reversed | *à l'envers* (French) | The picture stands on its head, for which there are several ways of reading",
    ],
    [
      "牌阵 | Spread | 摆牌的位置与各位置的含义",
      "Spread | *tirage* (French) | A layout in which each place has a question or meaning of its own",
    ],
    [
      "凯尔特十字 | Celtic Cross | 十张牌的经典牌阵",
      "Celtic Cross | Waite's “ancient Celtic method” | The classic layout of ten cards, printed by Waite",
    ],
    [
      "愚者之旅 | The Fool's Journey | 把大阿卡纳读成一段成长故事",
      "The Fool's Journey | A phrase of Eden Gray's | The Major Arcana told as one life",
    ],
    [
      "愚者 | The Fool | 编号 0，旅程的起点",
      "The Fool | *Le Mat* (French) | Number 0, where the journey starts, with nothing but a bundle",
    ],
    [
      "世界 | The World | 编号 21，旅程的终点",
      "The World | *Le Monde* (French) | Number 21, where it ends and can begin again",
    ],
    [
      "共时性 | Synchronicity | 荣格的概念：没有因果、却有意义的巧合",
      "Synchronicity | *Synchronizität* (German) | Jung's word for coincidence that has meaning but no cause",
    ],
    [
      "投射 | Projection | 把自己的心事看进外物里",
      "Projection | *Projektion* (German) | Seeing what is on one's own mind in something outside",
    ],
    [
      "原型 | Archetype | 荣格所说人类共有的心理形象",
      "Archetype | *Archetypus* (German) | An image that Jung held all people share",
    ],
    [
      "马赛塔罗 | Tarot de Marseille | 十七、十八世纪定型的木刻牌",
      "Tarot de Marseille | *Tarot de Marseille* (French) | Woodcut cards, settled in the 17th and 18th centuries",
    ],
    [
      "韦特牌 | Rider–Waite–Smith | 1909 年出版，小牌也有场景",
      "Waite deck | Rider–Waite–Smith | Published in 1909, with scenes on the small cards too",
    ],
    [
      "托特牌 | Thoth Tarot | 克劳利与哈里斯合作，1969 年整副出版",
      "Thoth deck | Crowley–Harris Thoth | By Crowley and Harris, first published as a full deck in 1969",
    ],
    [
      "金色黎明会 | Golden Dawn | 1888 年成立，把塔罗编成一套神秘学体系",
      "Golden Dawn | Hermetic Order of the Golden Dawn | Founded in 1888; built tarot into an occult system",
    ],
    [
      "生命之树 | Tree of Life | 卡巴拉的图式：十个圆，二十二条路径",
      "Tree of Life | *Etz Chaim* (Hebrew) | A Kabbalistic diagram of ten spheres and twenty-two paths",
    ],
    [
      "希伯来字母 | Hebrew letters | 22 个，十九世纪起与大牌相配",
      "Hebrew letters | *Alef-bet* (Hebrew) | Twenty-two, matched with the trumps from the 19th century on",
    ],
    [
      "黑化 | Nigredo | 炼金第一步：分解",
      "Blackening | *nigredo* (Latin) | The first stage of alchemy: what was whole is broken down",
    ],
    [
      "白化 | Albedo | 炼金第二步：净化",
      "Whitening | *albedo* (Latin) | The second stage: what is left is washed clean",
    ],
    [
      "红化 | Rubedo | 炼金第三步：完成",
      "Reddening | *rubedo* (Latin) | The last stage: the work is complete",
    ],
  ),
];
