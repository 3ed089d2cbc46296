/*
 * Builds the part on the twenty-two trumps: a reference table, then the story that strings the
 * cards together. Card data sits in an array of Chinese and English pairs, and a card's position
 * in it is its number, so the array must stay in order from the Fool at 0 to the World at 21. The
 * same position picks the Hebrew letter from a second list, which has to run in step. The story
 * and the grouping tables repeat names and numbers by hand, so a change to the array doesn't reach
 * them.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, pre, quote, table } from "#/content/library/write";
import { hebrewLetters } from "./hebrewLetters";

/** Name, picture, upright, reversed, astrology. In English the Chinese name follows the English one. */
const cards: readonly [zh: string, en: string][] = [
  [
    "愚者 | 崖边的青年，脚旁一只小狗 | 新的开始、轻装 | 莽撞、迟疑 | 风（天王星）",
    "The Fool | Yúzhě | A youth at a cliff's edge, a small dog | A fresh start, lightness | Recklessness, hesitation | Air (Uranus)",
  ],
  [
    "魔术师 | 一手指天，一手指地 | 本领、专注 | 花招、分心 | 水星",
    "The Magician | Móshùshī | One hand up, one hand down | Skill, focus | Tricks, distraction | Mercury",
  ],
  [
    "女祭司 | 坐在黑白两柱之间 | 直觉、静候 | 隐瞒、听不见自己 | 月亮",
    "The High Priestess | Nǚjìsī | Seated between a black and a white pillar | Intuition, stillness | Concealment, deafness to oneself | Moon",
  ],
  [
    "皇后 | 麦田里的软座 | 丰盛、照料 | 付出过头、空乏 | 金星",
    "The Empress | Huánghòu | A cushioned seat in a field of grain | Plenty, care | Overgiving, emptiness | Venus",
  ],
  [
    "皇帝 | 石座上的白须君主 | 秩序、担当 | 专断、死守规矩 | 白羊座",
    "The Emperor | Huángdì | A bearded ruler on a throne of stone | Order, responsibility | Bossiness, rigidity | Aries",
  ],
  [
    "教皇 | 举手祝福两名教士 | 请教、传承 | 盲从、旧规矩 | 金牛座",
    "The Hierophant | Jiàohuáng | A pope blesses two clerics | Counsel, tradition | Blind obedience, stale rules | Taurus",
  ],
  [
    "恋人 | 天使俯看一男一女 | 相知、真心的选择 | 犹豫、将就 | 双子座",
    "The Lovers | Liànrén | An angel above a man and a woman | Closeness, a choice from the heart | Wavering, settling for less | Gemini",
  ],
  [
    "战车 | 车前一黑一白两只狮身人面像 | 意志、前进 | 硬冲、停滞 | 巨蟹座",
    "The Chariot | Zhànchē | A black and a white sphinx before a car | Will, momentum | Forcing, a stall | Cancer",
  ],
  [
    "力量 | 女子轻轻合上狮子的嘴 | 耐心、勇气 | 逞强、自我怀疑 | 狮子座",
    "Strength | Lìliàng | A woman gently closes a lion's jaws | Patience, courage | Bravado, self-doubt | Leo",
  ],
  [
    "隐者 | 雪山上提灯的老人 | 独处、看清 | 孤立、想得太久 | 处女座",
    "The Hermit | Yǐnzhě | An old man with a lantern on a snowy peak | Solitude, clarity | Isolation, brooding | Virgo",
  ],
  [
    "命运之轮 | 云中转轮，四角各有带翼的生灵 | 转机、周期 | 原地打转、不顺 | 木星",
    "Wheel of Fortune | Mìngyùn zhī lún | A wheel in the clouds, four winged creatures | A turn of luck, cycles | Going in circles, bad timing | Jupiter",
  ],
  [
    "正义 | 右手举剑，左手提秤 | 公道、担起后果 | 偏心、推卸 | 天秤座",
    "Justice | Zhèngyì | A sword in one hand, scales in the other | Fairness, accountability | Bias, blame passed on | Libra",
  ],
  [
    "倒吊人 | 单脚倒挂，头有光轮 | 暂停、换个角度 | 白白牺牲、拖着 | 水",
    "The Hanged Man | Dàodiàorén | Hung by one foot, his head in a halo | A pause, a new angle | Needless sacrifice, stalling | Water",
  ],
  [
    "死神 | 骑白马的披甲骷髅 | 结束、换季 | 不肯告别、怕变 | 天蝎座",
    "Death | Sǐshén | A skeleton in armor on a white horse | An ending, a change of season | A delayed goodbye, fear of change | Scorpio",
  ],
  [
    "节制 | 天使在两杯间倒水 | 调和、分寸 | 失衡、心急 | 射手座",
    "Temperance | Jiézhì | An angel pours from cup to cup | Balance, measure | Imbalance, haste | Sagittarius",
  ],
  [
    "恶魔 | 两人松松地套着锁链 | 执着、自己系的结 | 松绑、看破 | 摩羯座",
    "The Devil | Èmó | Two people in loose chains | Attachment, a knot of one's own | Release, seeing through it | Capricorn",
  ],
  [
    "高塔 | 雷劈塔顶，两人坠下 | 突变、真相 | 拖着的危机 | 火星",
    "The Tower | Gāotǎ | Lightning strikes, two people fall | Sudden change, truth | A delayed crisis | Mars",
  ],
  [
    "星星 | 女子把水倒进池塘和土地 | 希望、疗愈 | 灰心、怀疑 | 水瓶座",
    "The Star | Xīngxing | A woman pours water on pool and land | Hope, healing | Discouragement, doubt | Aquarius",
  ],
  [
    "月亮 | 犬与狼对月，螯虾出水 | 看不清、梦 | 雾散、说破 | 双鱼座",
    "The Moon | Yuèliang | A dog, a wolf, a crayfish leaving the water | Uncertainty, dreams | Lifting fog, a secret told | Pisces",
  ],
  [
    "太阳 | 骑白马的孩子，墙头向日葵 | 喜悦、坦荡 | 强颜、低估自己 | 太阳",
    "The Sun | Tàiyáng | A child on a white horse, sunflowers | Joy, candor | Forced cheer, underrating oneself | Sun",
  ],
  [
    "审判 | 天使吹号，人从棺中站起 | 醒悟、召唤 | 自责、迟迟不决 | 火（冥王星）",
    "Judgement | Shěnpàn | An angel's trumpet, the dead rise | Awakening, a calling | Self-blame, indecision | Fire (Pluto)",
  ],
  [
    "世界 | 花环里的舞者 | 圆满、完成 | 差一步、收不了尾 | 土星",
    "The World | Shìjiè | A dancer inside a wreath | Completion, a wider world | One step short, loose ends | Saturn",
  ],
];

/**
 * The mapped rows follow a heading of eight columns, and the spread passes each as its own
 * argument, like the handwritten rows elsewhere. The acts hold cards 0–7, 8–14 and 15–21, that is
 * 8, 7 and 7, making 22. The division into sevens drops the Fool and so covers 21. In the
 * preformatted story both languages have 27 lines: 22 cards, three act titles and two empty
 * strings, which become blank lines once joined. Two leading spaces set the cards under their act,
 * so they belong to the text.
 */
export const majorArcana: readonly CultureBlock[] = [
  h("8.3.1", "二十二张大阿卡纳", "The twenty-two Major Arcana"),
  quote(
    p(
      "下表按 1909 年的**韦特牌**，今天的牌大多跟着它画。八列依次是编号、英文名、中文名、画面、正位与逆位的关键词、星象、希伯来字母。末两列是金色黎明会的约定，韦特的手册里没有列。",
      "The table follows the **Waite deck** of 1909, the model for most packs today. Its columns give number, English and Chinese name, picture, keywords upright and reversed, astrology and Hebrew letter. The last two are conventions of the Golden Dawn; Waite's handbook leaves them out.",
    ),
  ),
  table(
    [
      "号 | 英文名 | 中文名 | 画面 | 正位 | 逆位 | 星象 | 字母",
      "No. | Name | Chinese | Picture | Upright | Reversed | Astrology | Letter",
    ],
    ...cards.map(([zh, en], number): [string, string] => {
      // The Chinese string has no English name, yet the Chinese table shows one, so it is taken
      // from the first cell of the English string. For card 10 this gives "Wheel of Fortune". The
      // split needs the bar with a space on both sides; without that exact separator the whole
      // string would come back as the name.
      const name = en.split(" | ")[0];
      // The array position serves as card number and letter index at once, so card 0 takes the
      // first letter and card 21 the twenty-second. If the letter list were shorter than the
      // cards, the lookup would give undefined, and the template below would print that word in
      // the cell instead of failing.
      const letter = hebrewLetters[number];
      // Both strings must come to eight cells, though they start from different counts. A Chinese
      // entry has five, and number, English name and letter bring it to eight. An English entry
      // has six, because the romanized Chinese name is already in it, so number and letter are
      // enough. Card 4 thus begins "4 | The Emperor | 皇帝" in one and "4 | The Emperor | Huángdì"
      // in the other. A cell added to the card data would shift later columns unless the heading
      // grows too. The declared return type keeps the result a pair instead of an array of any
      // length.
      return [`${number} | ${name} | ${zh} | ${letter}`, `${number} | ${en} | ${letter}`];
    }),
  ),

  h("8.3.2", "愚者之旅", "The Fool's journey"),
  p(
    "二十二张牌可以连成一个故事：**愚者**背着一个小包，没有计划，一张一张走过去，每张教他一件事。这个讲法来自二十世纪的美国作者伊登·格雷，如今几乎每本入门书都用它。",
    "The twenty-two cards can be told as one story. **The Fool**, with a light bundle and no plan, walks from card to card, and each has something to teach him. The idea comes from an American writer of the twentieth century, Eden Gray, and nearly every introduction now uses it.",
  ),
  p("全程分三幕：", "It has three acts:"),
  pre(
    [
      "第一幕 启程（0—7）",
      "  0 愚者 — 背起小包上路",
      "  1 魔术师 — 发现手边有工具",
      "  2 女祭司 — 学会静下来听",
      "  3 皇后 — 被人照料，也学着照料",
      "  4 皇帝 — 认识规矩与边界",
      "  5 教皇 — 向前人请教",
      "  6 恋人 — 头一回自己选",
      "  7 战车 — 握紧缰绳，离开家乡",
      "",
      "第二幕 试炼（8—14）",
      "  8 力量 — 同自己的脾气讲和",
      "  9 隐者 — 提着灯独自上山",
      "  10 命运之轮 — 碰上由不得自己的事",
      "  11 正义 — 为做过的事负责",
      "  12 倒吊人 — 停下来，倒着看一遍",
      "  13 死神 — 同旧日子告别",
      "  14 节制 — 把两样东西慢慢调匀",
      "",
      "第三幕 觉醒（15—21）",
      "  15 恶魔 — 看清是什么拴住自己",
      "  16 高塔 — 靠不住的东西塌了",
      "  17 星星 — 在废墟上抬头",
      "  18 月亮 — 带着害怕走夜路",
      "  19 太阳 — 天亮了，不必再装",
      "  20 审判 — 听见召唤，站起来回答",
      "  21 世界 — 走完一圈，又可以出发",
    ].join("\n"),
    [
      "Act I · Departure (0–7)",
      "  0 The Fool — sets out",
      "  1 The Magician — finds tools at hand",
      "  2 The High Priestess — learns to listen",
      "  3 The Empress — is cared for",
      "  4 The Emperor — meets rules and limits",
      "  5 The Hierophant — asks for advice",
      "  6 The Lovers — chooses for himself",
      "  7 The Chariot — leaves home",
      "",
      "Act II · Trial (8–14)",
      "  8 Strength — makes peace with a temper",
      "  9 The Hermit — climbs alone with a lamp",
      "  10 Wheel of Fortune — has no say in it",
      "  11 Justice — answers for what was done",
      "  12 The Hanged Man — looks upside down",
      "  13 Death — says goodbye to an old life",
      "  14 Temperance — mixes with patience",
      "",
      "Act III · Return (15–21)",
      "  15 The Devil — sees who holds the chain",
      "  16 The Tower — watches walls come down",
      "  17 The Star — looks up among the ruins",
      "  18 The Moon — walks on, afraid",
      "  19 The Sun — has nothing to hide",
      "  20 Judgement — hears a call, stands up",
      "  21 The World — full circle, and off again",
    ].join("\n"),
  ),
  p(
    "另一种分法把愚者放在外面，余下的**七张一组**：",
    "Another division leaves the Fool outside and takes the rest **in sevens**:",
  ),
  table(
    ["编号 | 首尾 | 主题", "Numbers | From and to | Theme"],
    ["1—7 | 魔术师到战车 | 在世上立足", "1–7 | The Magician to the Chariot | Finding a place in the world"],
    ["8—14 | 力量到节制 | 转向内心", "8–14 | Strength to Temperance | Turning inward"],
    [
      "15—21 | 恶魔到世界 | 看见比自己更大的东西",
      "15–21 | The Devil to the World | Seeing what is larger than oneself",
    ],
  ),
  quote(
    p(
      "画牌的人没有写过这个故事，它是后人读出来的。可塔罗最值得讲的就在这里：塔会塌，人会怕黑，而路还能继续走。",
      "No painter of the cards ever wrote this story down; readers found it later. Still, it is the best thing tarot has to tell. Towers fall, people are afraid of the dark, and the road goes on.",
    ),
  ),
];
