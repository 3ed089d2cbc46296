/*
 * Holds the wording of the charms as plain data: six systems, each with a title and one charm for
 * each of five tiers. A reader picks a system, then a tier, and gets a name and a blessing, each
 * in Chinese and English. The tier list gives the order to walk through, while the table is looked
 * up by key and doesn't depend on that list. Nothing is computed here, and the one table is shared
 * by whoever imports it, so a change made in place would show everywhere.
 */
import type { Pair } from "#/backend/texts/choose";
import type { CharmSystem, CharmTier } from "#/contract/talisman";

/**
 * Runs from silver up to imperial. The type rejects a misspelt tier but not a missing or doubled
 * one, so a new CharmTier has to be added here by hand, whereas the table below won't compile
 * without it.
 */
export const charmTiers: readonly CharmTier[] = ["silver", "gold", "jade", "gem", "imperial"];

/**
 * Read by position: [0] is the name and [1] the blessing. Both are a Pair, so swapping them still
 * compiles and shows the blessing as the name.
 */
type Charm = readonly [name: Pair, blessing: Pair];
/**
 * The title belongs to the whole system and doesn't change with the tier.
 */
type System = { title: Pair; charms: Record<CharmTier, Charm> };

/**
 * Both Records demand every key, so a new system needs a title and all five tiers before it
 * compiles. For example, charmSystems.wealth.charms.jade[0] is the Jade Abacus, and [1] is its
 * “Nothing slips away”. The key “blessing” names a system here, not the second half of a Charm.
 */
export const charmSystems: Record<CharmSystem, System> = {
  blessing: {
    title: ["百邪不侵", "Under Good Care"],
    charms: {
      silver: [
        ["长命锁", "Long-Life Lock"],
        ["平安顺遂", "Safe and sound"],
      ],
      gold: [
        ["护身铃", "Guardian Bell"],
        ["声到心安", "Ring, and be calm"],
      ],
      jade: [
        ["平安扣", "Ring of Peace"],
        ["岁岁无忧", "Years without care"],
      ],
      gem: [
        ["月光珠", "Moonlight Pearl"],
        ["夜路有光", "Light on dark roads"],
      ],
      imperial: [
        ["镇海金牌", "Seal of Calm Seas"],
        ["风平浪静", "Calm wind, calm sea"],
      ],
    },
  },
  wealth: {
    title: ["金玉满堂", "A House of Plenty"],
    charms: {
      silver: [
        ["压岁钱", "New Year Coin"],
        ["年年有余", "Some to spare"],
      ],
      gold: [
        ["小元宝", "Little Ingot"],
        ["积少成多", "Little by little"],
      ],
      jade: [
        ["玉算盘", "Jade Abacus"],
        ["算无遗漏", "Nothing slips away"],
      ],
      gem: [
        ["聚宝盆", "Bowl of Plenty"],
        ["源源不绝", "Never running dry"],
      ],
      imperial: [
        ["皇商腰牌", "Court Merchant's Pass"],
        ["货通四海", "Trade on every sea"],
      ],
    },
  },
  longevity: {
    title: ["松鹤延年", "Pine and Crane"],
    charms: {
      silver: [
        ["银寿桃", "Silver Peach"],
        ["常健常乐", "Well and merry"],
      ],
      gold: [
        ["金葫芦", "Golden Gourd"],
        ["少病少痛", "To your health"],
      ],
      jade: [
        ["玉灵龟", "Jade Turtle"],
        ["步步从容", "Slow and steady"],
      ],
      gem: [
        ["仙鹤佩", "Crane Pendant"],
        ["福寿绵长", "Long and happy life"],
      ],
      imperial: [
        ["万寿金牌", "Seal of Ten Thousand Years"],
        ["寿比南山", "Old as the hills"],
      ],
    },
  },
  fortune: {
    title: ["五福临门", "Five Blessings"],
    charms: {
      silver: [
        ["四叶银签", "Four-Leaf Slip"],
        ["小有惊喜", "A small surprise"],
      ],
      gold: [
        ["金蝙蝠", "Golden Bat"],
        ["福到眼前", "Luck is here"],
      ],
      jade: [
        ["玉如意", "Jade Scepter"],
        ["事事如意", "All as you wish"],
      ],
      gem: [
        ["七彩贝", "Rainbow Shell"],
        ["好运常来", "Luck comes often"],
      ],
      imperial: [
        ["御笔福字", "The Emperor's Fu"],
        ["天赐鸿福", "Luck from heaven"],
      ],
    },
  },
  career: {
    title: ["独占鳌头", "First on the List"],
    charms: {
      silver: [
        ["银毫笔", "Silver Brush"],
        ["下笔有神", "Words come easily"],
      ],
      gold: [
        ["金榜帖", "Golden List"],
        ["榜上有名", "Your name is on it"],
      ],
      jade: [
        ["玉带钩", "Jade Belt Hook"],
        ["节节高升", "Rising step by step"],
      ],
      gem: [
        ["魁星砚", "Scholar Star Inkstone"],
        ["一举成名", "Known overnight"],
      ],
      imperial: [
        ["状元令", "First Scholar's Token"],
        ["前程万里", "A long road ahead"],
      ],
    },
  },
  marriage: {
    title: ["花好月圆", "Full Moon, Full Bloom"],
    charms: {
      silver: [
        ["同心结", "Lovers' Knot"],
        ["心心相印", "Of one heart"],
      ],
      gold: [
        ["并蒂莲", "Twin Lotus"],
        ["成双成对", "Always in pairs"],
      ],
      jade: [
        ["鸳鸯佩", "Mandarin Duck Pendant"],
        ["白首不离", "Together till old"],
      ],
      gem: [
        ["相思豆", "Red Love Bean"],
        ["所念皆应", "Longing answered"],
      ],
      imperial: [
        ["月老红绳", "The Matchmaker's Thread"],
        ["天作之合", "Made in heaven"],
      ],
    },
  },
};
