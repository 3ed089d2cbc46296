/*
 * Sets out the 64 hexagrams as a single bilingual table, eight palaces down and eight stages
 * across. The table is built once, when the module loads, and exported as a finished block rather
 * than as a section with its own number. A hexagram's row gives its palace and so its element,
 * while its column tells how far it has moved from the pure hexagram that heads the row.
 */
import { table } from "#/content/library/write";

export const palaces = table(
  [
    "卦宫 | 本宫 | 一世 | 二世 | 三世 | 四世 | 五世 | 游魂 | 归魂",
    "Palace | Pure | First generation | Second | Third | Fourth | Fifth | Wandering soul | Returning soul",
  ],
  [
    "乾宫·金 | 乾为天 | 天风姤 | 天山遁 | 天地否 | 风地观 | 山地剥 | 火地晋 | 火天大有",
    "Qian, Metal | *Heaven* (Qian) | *Encounter* (Gou) | *Retreat* (Dun) | *Standstill* (Pi) | *Watching* (Guan) | *Peeling Away* (Bo) | *Progress* (Jin) | *Plenty* (Dayou)",
  ],
  [
    "坤宫·土 | 坤为地 | 地雷复 | 地泽临 | 地天泰 | 雷天大壮 | 泽天夬 | 水天需 | 水地比",
    "Kun, Earth | *Earth* (Kun) | *Return* (Fu) | *Drawing Near* (Lin) | *Peace* (Tai) | *Great Strength* (Dazhuang) | *Decision* (Guai) | *Waiting* (Xu) | *Closeness* (Bi)",
  ],
  [
    "震宫·木 | 震为雷 | 雷地豫 | 雷水解 | 雷风恒 | 地风升 | 水风井 | 泽风大过 | 泽雷随",
    "Zhen, Wood | *Thunder* (Zhen) | *Delight* (Yu) | *Release* (Xie) | *Endurance* (Heng) | *Rising* (Sheng) | *The Well* (Jing) | *The Sagging Beam* (Daguo) | *Following* (Sui)",
  ],
  [
    "巽宫·木 | 巽为风 | 风天小畜 | 风火家人 | 风雷益 | 天雷无妄 | 火雷噬嗑 | 山雷颐 | 山风蛊",
    "Xun, Wood | *Wind* (Xun) | *Small Restraint* (Xiaoxu) | *Family* (Jiaren) | *Increase* (Yi) | *Without Pretense* (Wuwang) | *Biting Through* (Shihe) | *Nourishment* (Yi) | *Repair* (Gu)",
  ],
  [
    "坎宫·水 | 坎为水 | 水泽节 | 水雷屯 | 水火既济 | 泽火革 | 雷火丰 | 地火明夷 | 地水师",
    "Kan, Water | *Deep Water* (Kan) | *Limits* (Jie) | *Sprouting* (Zhun) | *Crossed* (Jiji) | *Change* (Ge) | *Abundance* (Feng) | *Hidden Light* (Mingyi) | *The Army* (Shi)",
  ],
  [
    "离宫·火 | 离为火 | 火山旅 | 火风鼎 | 火水未济 | 山水蒙 | 风水涣 | 天水讼 | 天火同人",
    "Li, Fire | *Fire* (Li) | *The Traveler* (Lü) | *The Cauldron* (Ding) | *Not Yet Crossed* (Weiji) | *The Beginner* (Meng) | *Dispersing* (Huan) | *Dispute* (Song) | *Fellowship* (Tongren)",
  ],
  [
    "艮宫·土 | 艮为山 | 山火贲 | 山天大畜 | 山泽损 | 火泽睽 | 天泽履 | 风泽中孚 | 风山渐",
    "Gen, Earth | *The Mountain* (Gen) | *Adornment* (Bi) | *Great Restraint* (Daxu) | *Decrease* (Sun) | *Differences* (Kui) | *Treading* (Lü) | *Trust* (Zhongfu) | *Gradual Progress* (Jian)",
  ],
  [
    "兑宫·金 | 兑为泽 | 泽水困 | 泽地萃 | 泽山咸 | 水山蹇 | 地山谦 | 雷山小过 | 雷泽归妹",
    "Dui, Metal | *The Lake* (Dui) | *Hardship* (Kun) | *Gathering* (Cui) | *Attraction* (Xian) | *Obstacles* (Jian) | *Modesty* (Qian) | *Small Steps* (Xiaoguo) | *The Younger Bride* (Guimei)",
  ],
);
