/*
 * Supplies two groups of glossary entries, one for reading a single chart and one for comparing
 * two, each made of a heading and one block of terms. An entry is a pair: the Chinese string has
 * three cells (term, pinyin, meaning), the English one only two (name, meaning). Unlike a table
 * there is no header pair, so the first pair is already an entry. Neither term nor pinyin can
 * serve as a key: 十神 and 食神 are both shí shén, and 用神 and 忌神 return among the hexagram terms with
 * other meanings. The ten gods come in twos, same polarity before opposite.
 */
import type { CultureBlock } from "#/content/library/records";
import { h } from "#/content/library/write";
import { terms } from "./terms";

/** Reading a chart, and two charts side by side. */
export const baziTerms: readonly CultureBlock[] = [
  h("", "A.3 八字命理", "A.3 Bazi"),
  terms(
    "02",
    "pinyin",
    [
      "十神 | shí shén | 其他天干同日主的十种关系",
      "Ten gods | Ten ways in which another stem can relate to the day master",
    ],
    [
      "比肩 | bǐ jiān | 与日主同五行、同阴阳；主朋友、同辈",
      "Peer (Companion) | Same element as the day master and same polarity: equals and friends",
    ],
    [
      "劫财 | jié cái | 与日主同五行、异阴阳；主竞争、分财",
      "Rob Wealth | Same element, opposite polarity: rivals who share the purse",
    ],
    [
      "食神 | shí shén | 日主所生，同阴阳；主口福、从容",
      "Eating God | What the day master generates, same polarity: ease and enjoyment",
    ],
    [
      "伤官 | shāng guān | 日主所生，异阴阳；主才气、不服管",
      "Hurting Officer | What the day master generates, opposite polarity: talent that talks back",
    ],
    [
      "偏财 | piān cái | 日主所克，同阴阳；主来去快的钱",
      "Indirect Wealth | What the day master controls, same polarity: money that comes and goes",
    ],
    [
      "正财 | zhèng cái | 日主所克，异阴阳；主稳定的收入",
      "Direct Wealth | What the day master controls, opposite polarity: steady income",
    ],
    [
      "七杀 | qī shā | 克日主，同阴阳，又称偏官；主压力、决断",
      "Seven Killings | What controls the day master, same polarity: pressure and daring",
    ],
    [
      "正官 | zhèng guān | 克日主，异阴阳；主规矩、职位",
      "Direct Officer | What controls the day master, opposite polarity: rules and office",
    ],
    [
      "偏印 | piān yìn | 生日主，同阴阳，又称枭神；主冷门的学问",
      "Indirect Resource | What generates the day master, same polarity: unusual learning",
    ],
    [
      "正印 | zhèng yìn | 生日主，异阴阳；主照顾、学业",
      "Direct Resource | What generates the day master, opposite polarity: care and schooling",
    ],
    [
      "旺相休囚死 | wàng xiàng xiū qiú sǐ | 五行在四季里的五种状态",
      "Five seasonal states | How strong an element is in each season, from thriving to spent",
    ],
    [
      "通根 | tōng gēn | 天干在地支里有同类可依",
      "Rootedness | A stem finds its own element among the branches and so has something to stand on",
    ],
    [
      "十二长生 | shí èr cháng shēng | 天干历十二支，由生到死再到胎养",
      "Twelve stages | A stem's path through the branches, told as a life: birth, prime, grave and the next seed",
    ],
    [
      "帝旺 | dì wàng | 十二长生中最盛的一站",
      "Height | The strongest of the twelve stages, just before the decline",
    ],
    [
      "格局 | gé jú | 命局的类型，多由月令定",
      "Pattern | The type of a chart, in most cases set by the month",
    ],
    [
      "正格 | zhèng gé | 以月令十神取名的常见格局",
      "Regular pattern | The usual kind, named after the god that rules the month",
    ],
    [
      "外格 | wài gé | 一气独大、不依常法的格局",
      "Outside pattern | One force is so strong that the usual rules are set aside",
    ],
    [
      "从格 | cóng gé | 日主极弱，顺从最强的一方",
      "Following pattern | A very weak day master goes along with the strongest force",
    ],
    [
      "化气格 | huà qì gé | 日主与邻干相合，化为另一五行",
      "Transforming pattern | The day master combines with a neighbor into a new element",
    ],
    [
      "专旺格 | zhuān wàng gé | 满局几乎都是日主的五行",
      "Dominant pattern | Nearly the whole chart is of the day master's element",
    ],
    [
      "用神 | yòng shén | 命局最需要的五行或十神",
      "Useful god | The element or god that a chart needs most to find its balance",
    ],
    ["喜神 | xǐ shén | 帮助用神的", "Favorable god | Whatever helps the useful god along"],
    ["忌神 | jì shén | 妨碍用神的", "Unfavorable god | Whatever gets in the way of the useful god"],
    [
      "扶抑 | fú yì | 弱则扶，强则抑",
      "Support and restrain | Strengthen a weak day master, check a strong one",
    ],
    [
      "调候 | tiáo hòu | 生于寒月取火，生于热月取水",
      "Climate adjustment | Fire for a chart born in the cold, water for one born in the heat",
    ],
    [
      "通关 | tōng guān | 两强相争，取居中调和的五行",
      "Mediation | An element that stands between two at war and leads one into the other",
    ],
    [
      "病药 | bìng yào | 先找命局的毛病，再找治它的字",
      "Illness and medicine | First find what is wrong with a chart, then the sign that cures it",
    ],
    [
      "大运 | dà yùn | 十年一步的运程",
      "Luck periods | Stretches of ten years, each with a stem and branch of its own",
    ],
    [
      "流年 | liú nián | 当年干支与命局的关系",
      "Annual fortune | How the pair of the current year meets the chart",
    ],
    ["起运 | qǐ yùn | 第一步大运开始的年岁", "Starting age | The age at which the first luck period begins"],
    [
      "神煞 | shén shà | 由干支查出的各种星名",
      "Auxiliary stars | Named signs looked up from stems and branches; not stars in the sky",
    ],
    ["天乙贵人 | tiān yǐ guì rén | 主得人相助", "Heavenly Yi Noble | Said to bring help from others"],
    ["桃花 | táo huā | 主人缘与情感，又称咸池", "Peach Blossom | Said to show charm and romance"],
    ["驿马 | yì mǎ | 主走动、迁移", "Post Horse | Said to show travel and changes of home"],
    ["华盖 | huá gài | 主才艺与独处", "Canopy Star | Said to show talent and a liking for solitude"],
    ["羊刃 | yáng rèn | 主刚烈、果断", "Yang Blade | Said to show a fierce and decisive streak"],
    [
      "胎元 | tāi yuán | 推算受胎之月的干支",
      "Prenatal palace | The pair of the month of conception, as reckoned",
    ],
    [
      "命宫 | mìng gōng | 由生月与生时推得的宫位",
      "Life palace | A branch worked out from the month and hour of birth",
    ],
  ),
];

/**
 * The branch lists can be checked by counting. Six combinations, six clashes, six harms and the
 * breaks each use all twelve branches once, in six pairs; the three harmonies do so in four groups
 * of three. Clashing branches stand six places apart, as Zi (1) and Wu (7), and combining stems
 * five apart, as Jia (1) and Ji (6). The same pair may belong to several lists: Yin–Hai and
 * Si–Shen are both combinations and breaks, so a repeat between entries is no slip. The pairs are
 * written out in both languages and have to be changed together.
 */
export const synastryTerms: readonly CultureBlock[] = [
  h("", "A.6 合盘与缘分", "A.6 Synastry"),
  terms(
    "05",
    "pinyin",
    [
      "六礼 | liù lǐ | 古代议婚到成婚的六道礼节",
      "Six rites | The six steps of an old Chinese marriage, from proposal to wedding",
    ],
    [
      "纳采 | nà cǎi | 六礼之一，男家派人正式求亲",
      "Nacai, the proposal | The first rite: the man's family formally proposes",
    ],
    [
      "问名 | wèn míng | 六礼之二，问女子的姓名，后世也问生辰",
      "Wenming, asking the name | The second: her name is asked, and in later ages her time of birth too",
    ],
    [
      "纳吉 | nà jí | 六礼之三，占得吉兆后告知女家",
      "Naji, the good omen | The third: a favorable sign from the ancestors is reported to her family",
    ],
    [
      "庚帖 | gēng tiě | 写有姓名与生辰八字的帖子",
      "Birth card | A card with a name and the eight characters of a birth, exchanged before a match",
    ],
    [
      "合婚 | hé hūn | 把两人的生辰放在一起比对",
      "Marriage matching | Two birth dates laid side by side and compared by rule",
    ],
    [
      "六合 | liù hé | 子丑、寅亥、卯戌、辰酉、巳申、午未",
      "Six combinations | Zi–Chou, Yin–Hai, Mao–Xu, Chen–You, Si–Shen, Wu–Wei",
    ],
    [
      "三合 | sān hé | 申子辰、亥卯未、寅午戌、巳酉丑",
      "Three harmonies | Shen–Zi–Chen, Hai–Mao–Wei, Yin–Wu–Xu, Si–You–Chou",
    ],
    [
      "六冲 | liù chōng | 子午、丑未、寅申、卯酉、辰戌、巳亥",
      "Six clashes | Zi–Wu, Chou–Wei, Yin–Shen, Mao–You, Chen–Xu, Si–Hai",
    ],
    [
      "六害 | liù hài | 子未、丑午、寅巳、卯辰、申亥、酉戌",
      "Six harms | Zi–Wei, Chou–Wu, Yin–Si, Mao–Chen, Shen–Hai, You–Xu",
    ],
    [
      "三刑 | sān xíng | 寅巳申、丑戌未、子卯，辰午酉亥自刑",
      "Three punishments | Yin–Si–Shen, Chou–Xu–Wei, Zi–Mao; Chen, Wu, You, Hai with themselves",
    ],
    [
      "相破 | xiāng pò | 子酉、卯午、辰丑、戌未、寅亥、巳申",
      "Breaks | Zi–You, Mao–Wu, Chen–Chou, Xu–Wei, Yin–Hai, Si–Shen",
    ],
    [
      "夫妻宫 | fū qī gōng | 日柱的地支",
      "Spouse palace | The branch of the day pillar, read for the partner",
    ],
    [
      "命卦 | mìng guà | 按生年与性别得出的一卦",
      "Life trigram | The trigram that a year of birth and a sex lead to",
    ],
    [
      "东西四命 | dōng xī sì mìng | 按生年与性别分成的两组命卦",
      "East and West life groups | Two groups of life trigrams, by year of birth and sex",
    ],
    [
      "游星 | yóu xīng | 两个命卦相配得出的八种名目",
      "Wandering stars | The eight results of pairing two life trigrams",
    ],
    [
      "天干五合 | tiān gān wǔ hé | 甲己、乙庚、丙辛、丁壬、戊癸",
      "Five stem combinations | Jia–Ji, Yi–Geng, Bing–Xin, Ding–Ren, Wu–Gui",
    ],
  ),
];
