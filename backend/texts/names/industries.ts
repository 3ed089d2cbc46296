/*
 * Supplies the raw material for company names: the element and possible endings of each trade, the
 * characters each style begins and goes on with, and two lists of words to keep out. The endings
 * are written as compact strings and parsed when the module loads, while the style strings are
 * split into characters by company.ts. There the blocked lists work differently: a famous name is
 * looked for anywhere in the finished name, a misheard one must equal the two-character stem.
 */
import type { ElementKey } from "#/contract/common";

type Industry = {
  /**
   * Compared with the elements of a stem's characters; a match adds 8 to its score.
   */
  element: ElementKey;
  /** What such a name may end with: one character or two, how they are read, and what they mean. */
  ends: { word: string; sound: string; meaning: string }[];
};

const industry = (element: ElementKey, ends: string): Industry => ({
  element,
  ends: ends.split(" | ").map((end) => {
    // "旅 lü/journey" gives 旅, lü and journey; the reading may be anything without a space, so ü is
    // fine. An entry that doesn't match becomes three empty strings, and its empty word would then
    // be chosen for the first two-character name, where each stem counts as containing it and is
    // turned down.
    const [, word = "", sound = "", meaning = ""] = /^(\S+) (\S+)\/(.+)$/.exec(end) ?? [];
    return { word, sound, meaning };
  }),
});

/**
 * Each trade needs two endings of one character and two of two. companyNames picks by index 0 or 1
 * among those of the right length, and with one missing the name would go out without an ending,
 * shorter than asked for. Their order decides which is used first.
 */
export const industries = {
  technology: industry(
    "metal",
    "芯 xin/chip | 云 yun/cloud | 智造 zhizao/smart making | 数科 shuke/data science",
  ),
  finance: industry("metal", "汇 hui/exchange | 通 tong/flow | 资本 ziben/capital | 财富 caifu/wealth"),
  manufacturing: industry(
    "metal",
    "匠 jiang/craft | 坊 fang/workshop | 精工 jinggong/fine work | 制造 zhizao/manufacture",
  ),
  education: industry(
    "wood",
    "塾 shu/school | 堂 tang/hall | 书院 shuyuan/academy | 学堂 xuetang/school hall",
  ),
  culture: industry(
    "wood",
    "社 she/society | 集 ji/collection | 文化 wenhua/culture | 文创 wenchuang/creative culture",
  ),
  publishing: industry("wood", "文 wen/letters | 斋 zhai/study | 书局 shuju/press | 文库 wenku/library"),
  medical: industry("wood", "堂 tang/apothecary | 康 kang/health | 医养 yiyang/care | 健康 jiankang/health"),
  restaurant: industry(
    "fire",
    "坊 fang/kitchen | 馆 guan/restaurant | 小馆 xiaoguan/little restaurant | 食集 shiji/food market",
  ),
  energy: industry("fire", "能 neng/energy | 源 yuan/source | 能源 nengyuan/energy | 动力 dongli/power"),
  entertainment: industry(
    "fire",
    "映 ying/pictures | 社 she/troupe | 影业 yingye/film | 剧场 juchang/theater",
  ),
  logistics: industry(
    "water",
    "达 da/arrival | 通 tong/way through | 速运 suyun/fast transport | 物流 wuliu/logistics",
  ),
  tourism: industry("water", "游 you/travel | 旅 lü/journey | 行旅 xinglü/journeys | 假日 jiari/holiday"),
  trade: industry(
    "water",
    "贸 mao/trade | 行 hang/trading house | 国贸 guomao/foreign trade | 商行 shanghang/trading house",
  ),
  retail: industry(
    "water",
    "铺 pu/shop | 选 xuan/selection | 优选 youxuan/fine selection | 百货 baihuo/department store",
  ),
  agriculture: industry(
    "earth",
    "园 yuan/garden | 田 tian/fields | 农庄 nongzhuang/farm | 谷仓 gucang/granary",
  ),
  real_estate: industry("earth", "居 ju/home | 筑 zhu/building | 置地 zhidi/land | 家园 jiayuan/homes"),
  construction: industry(
    "earth",
    "建 jian/construction | 筑 zhu/building | 营造 yingzao/building craft | 建工 jiangong/construction",
  ),
  service: industry(
    "earth",
    "帮 bang/help | 家 jia/home | 管家 guanjia/housekeeping | 到家 daojia/service at home",
  ),
} as const;
export type IndustryName = keyof typeof industries;

/** How a name of each style begins, and how it goes on. */
export const styles = {
  grand: ["恒鼎瀚昊泰宏擎天盛桓钧坤鸿崇", "远岳海峰川航腾昌铸林信旭域"],
  traditional: ["德瑞永裕厚同荣兴福宝源昌祥", "和丰泰顺昌润信安茂祥铭济恒"],
  modern: ["启云新易朗越澄元简创青映知", "合联域光川原芽锐航向本远"],
  elegant: ["清墨竹素棠月松岫知茗晚琢云", "溪韵涵雅音林坞书晴吟荷言野"],
  guochao: ["长山青赤凤鹤沧楚拾麟玄东", "潮野鸣吟焰铮鲸舟匠阳岳禾"],
} as const;
/**
 * Each style must have exactly two strings, beginnings before endings. stemsOf casts them to a
 * pair, so the compiler wouldn't notice a missing one, and the code would fail when it runs.
 */
export type StyleName = keyof typeof styles;

/** Names that others have made famous; nobody may take them, nor one that holds them. */
export const taken = (
  "泰山 泰康 泰禾 恒大 恒安 恒瑞 恒源祥 瑞幸 瑞安 海底捞 天海 天猫 天合 天域 宏碁 宏远 鸿海 鸿星 盛大 同仁 同济 同和 永和 " +
  "永辉 永安 荣昌 荣耀 兴业 福昌 福润 福安 宝马 宝洁 宝丰 宝信 宝泰 德邦 德信 德云 德润 裕隆 源泰 新东方 新华 新浪 易车 " +
  "易联 易购 云集 云南白药 朗新 创维 创联 元气 青岛 青云 长安 长城 长虹 长江 凤凰 东风 东阳 东岳 赤峰 山野 清华 知乎 " +
  "知音 启航 新锐 月星 竹叶青 鼎泰 鼎信 华为 中兴 海尔 海信 海康 启明 映客 简书 祥和 昌润 越野 青禾 麒麟 青联 恒昌 晋阳"
).split(" ");

/** Put together well, and heard as something else: 越狱, 娼妓, 窒息. */
export const misheard = (
  "昌济 源济 源安 兴昌 昌铭 越域 简域 擎域 擎旭 知溪 长焰 荣茂 福信 青鸣 晚溪 兴铭 福济 同信 拾野 青铮 山阳 恒川 越芽 盛铸 昌茂 " +
  "青域 钧铸 裕茂 知坞 赤鸣"
).split(" ");
