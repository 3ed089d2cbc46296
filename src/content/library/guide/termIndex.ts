/*
 * Lists the names of terms by subject, with the chapter number in each label, and sends the reader
 * to the appendix in chapter 07 for the meanings. A small helper builds each group as a bold label
 * followed by a bullet list, and the section strings the groups together after an opening note.
 */
import type { CultureBlock, SectionContent } from "#/content/library/records";
import { p, quote, ul } from "#/content/library/write";

/**
 * Returns two blocks and not one, so callers must spread the result into blocks; without the three
 * dots an array would sit where a block belongs. Each tuple in terms becomes one bullet, Chinese
 * first. Most groups pass one long tuple, while tarot passes three and gets three bullets.
 */
const field = (zh: string, en: string, ...terms: [string, string][]): CultureBlock[] => [
  p(`**${zh}**`, `**${en}**`),
  ul(...terms),
];

/**
 * Terms within a bullet are parted by a middle dot and stand in the same order in both languages,
 * so a new term goes into the same place in each string: the Bazi line has 23 on either side.
 * Commas don't part terms, since some English entries carry a short gloss, as in Najia, a stem and
 * a branch for every line. Seven groups of two blocks after the quote make fifteen blocks in all.
 */
export const termIndex: SectionContent = {
  no: "五",
  zh: "术语速查",
  blocks: [
    quote(
      p(
        "这里只列名字，好让你知道有哪些词。每个词的意思，到附录（07）的术语总表里查。",
        "Only the names are listed here, so that you know what there is. What each term means is told in the appendix, chapter 07.",
      ),
    ),
    ...field("历法（01）", "Calendars (01)", [
      "阴阳合历 · 回归年 · 朔望月 · 十九年七闰 · 无中气置闰 · 上元积年 · 真太阳时 · 地方平太阳时 · 均时差",
      "lunisolar calendar · tropical year · synodic month · seven leap months in nineteen years · leap month without a median term · years from the epoch · true solar time · local mean time · equation of time",
    ]),
    ...field("干支（01）", "Stems and branches (01)", [
      "六十甲子 · 纳音 · 地支藏干 · 旬空 · 三合 · 六合 · 六冲 · 六害 · 三刑 · 相破",
      "sixty pairs · melodic elements · hidden stems · empty branches · three harmonies · six combinations · six clashes · six harms · three punishments · breaks",
    ]),
    ...field("八字（02）", "Bazi (02)", [
      "八字 · 四柱 · 日主 · 月令 · 旺相休囚死 · 十二长生 · 用神 · 十神 · 正官 · 七杀 · 正财 · 偏财 · 食神 · 伤官 · 比肩 · 劫财 · 正印 · 偏印 · 大运 · 流年 · 神煞 · 胎元 · 命宫",
      "eight characters · four pillars · day master · month command · five seasonal states · twelve stages · useful god · ten gods · direct officer · seven killings · direct wealth · indirect wealth · eating god · hurting officer · peer · rob wealth · direct resource · indirect resource · luck periods · annual fortune · auxiliary stars · prenatal palace · life palace",
    ]),
    ...field("节气（03）", "Solar terms (03)", [
      "二十四节气 · 十二节令 · 十二中气 · 太阳黄经 · 定气法 · 平气法 · 七十二候 · 三候",
      "24 solar terms · sectional terms · median terms · solar longitude · true terms, by the sun's real place · mean terms, by equal division · 72 pentads · three pentads to a term",
    ]),
    ...field("易经与六爻（04）", "I Ching and six lines (04)", [
      "六十四卦 · 先天八卦 · 后天八卦 · 京房八宫 · 纳甲 · 世应 · 六亲 · 六神 · 动爻 · 变卦 · 应期 · 梅花易数",
      "64 hexagrams · Earlier Heaven order of the trigrams · Later Heaven order · Jing Fang's eight palaces · Najia, a stem and a branch for every line · self and response lines · six relations · six spirits · moving lines · changed hexagram · timing · plum-blossom method",
    ]),
    ...field("合盘（05）", "Synastry (05)", [
      "六礼 · 问名 · 纳吉 · 庚帖 · 夫妻宫 · 东西四命 · 命卦 · 游星",
      "six rites · asking the name · the good omen · birth card · spouse palace · East and West life groups · life trigram · wandering stars",
    ]),
    ...field(
      "西方塔罗（08）",
      "Western tarot (08)",
      [
        "牌的结构：大阿卡纳 · 小阿卡纳 · 权杖 · 圣杯 · 宝剑 · 星币 · 宫廷牌",
        "The deck: 22 Major Arcana · 56 Minor Arcana · Wands · Cups · Swords · Pentacles · court cards",
      ],
      [
        "读牌的话：正位 · 逆位 · 牌阵 · 凯尔特十字 · 愚者之旅 · 共时性 · 投射",
        "Readings: upright · reversed · spread · Celtic Cross · Fool's Journey · synchronicity · projection",
      ],
      [
        "牌与传统：马赛塔罗 · 韦特牌 · 托特牌 · 金色黎明会 · 生命之树",
        "Decks and traditions: Tarot de Marseille · Waite deck (Rider–Waite–Smith) · Thoth deck · Golden Dawn · Tree of Life",
      ],
    ),
  ],
};
