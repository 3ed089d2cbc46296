import type { ElementKey } from "#/contract/common";

type Industry = {
  element: ElementKey;
  /** What such a name may end with: a single character, or a word of two, each with its meaning. */
  ends: string;
};

const industry = (element: ElementKey, ends: string): Industry => ({ element, ends });

export const industries = {
  technology: industry("metal", "芯/chip 云/cloud 智造/smart making 数科/data science"),
  finance: industry("metal", "汇/exchange 通/flow 资本/capital 财富/wealth"),
  manufacturing: industry("metal", "匠/craft 坊/workshop 精工/fine work 制造/manufacture"),
  education: industry("wood", "塾/school 堂/hall 书院/academy 学堂/school hall"),
  culture: industry("wood", "社/society 集/collection 文化/culture 文创/creative culture"),
  publishing: industry("wood", "文/letters 斋/study 书局/press 文库/library"),
  medical: industry("wood", "堂/apothecary 康/health 医养/care 健康/health"),
  restaurant: industry("fire", "坊/kitchen 馆/restaurant 小馆/little restaurant 食集/food market"),
  energy: industry("fire", "能/energy 源/source 能源/energy 动力/power"),
  entertainment: industry("fire", "映/pictures 社/troupe 影业/film 剧场/theater"),
  logistics: industry("water", "达/arrival 通/way through 速运/fast transport 物流/logistics"),
  tourism: industry("water", "游/travel 旅/journey 行旅/journeys 假日/holiday"),
  trade: industry("water", "贸/trade 行/trading house 国贸/foreign trade 商行/trading house"),
  retail: industry("water", "铺/shop 选/selection 优选/fine selection 百货/department store"),
  agriculture: industry("earth", "园/garden 田/fields 农庄/farm 谷仓/granary"),
  real_estate: industry("earth", "居/home 筑/building 置地/land 家园/homes"),
  construction: industry("earth", "建/construction 筑/building 营造/building craft 建工/construction"),
  service: industry("earth", "帮/help 家/home 管家/housekeeping 到家/service at home"),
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
export type StyleName = keyof typeof styles;

/** Names that others have made famous; nobody may take them, nor one that holds them. */
export const taken = (
  "泰山 泰康 泰禾 恒大 恒安 恒瑞 恒源祥 瑞幸 瑞安 海底捞 天海 天猫 天合 天域 宏碁 宏远 鸿海 鸿星 盛大 同仁 同济 同和 永和 " +
  "永辉 永安 荣昌 荣耀 兴业 福昌 福润 福安 宝马 宝洁 宝丰 宝信 宝泰 德邦 德信 德云 德润 裕隆 源泰 新东方 新华 新浪 易车 " +
  "易联 易购 云集 云南白药 朗新 创维 创联 元气 青岛 青云 长安 长城 长虹 长江 凤凰 东风 东阳 东岳 赤峰 山野 清华 知乎 " +
  "月星 竹叶青 鼎泰 鼎信 华为 中兴 海尔 海信 海康 启明 映客 简书 祥和 昌润 越野 青禾 麒麟 青联 恒昌 晋阳"
).split(" ");
