/** Terms of the art that a Chinese text marks. */
const terms = `
地方平太阳时
十九年七闰 无中气置闰 旺相休囚死 二十四节气 凯尔特十字 金色黎明会
阴阳合历 上元积年 真太阳时 六十甲子 纳音五行 地支藏干 四柱八字 月令提纲 十二长生 十二节令 十二中气 七十二候
六十四卦 先天八卦 后天八卦 梅花易数 东西四命 大阿卡纳 小阿卡纳 愚者之旅 生命之树 马赛塔罗 天人合一 象数思维 京房八宫
回归年 朔望月 均时差 取用神 定气法 恒气法 夫妻宫 宫廷牌 共时性 托特牌 韦特牌
旬空 日主 十神 正官 七杀 偏官 正财 偏财 食神 伤官 比肩 劫财 正印 偏印 大运 流年 神煞 胎元 命宫 身宫
黄经 三候 纳甲 世应 六亲 六神 动爻 变卦 应期 三合 六合 六冲 六害 三刑 相破 气论 中庸
`;

export const glossaryTerms = terms
  .split(/\s+/)
  .filter(Boolean)
  .sort((one, other) => other.length - one.length);
