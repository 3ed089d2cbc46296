/*
 * Gives each of the five elements a small deed and a line on its virtue, in Chinese and English.
 * narrative.ts picks the entry of the element it favors and sets both into the reader's texts.
 */
import type { ElementKey } from "#/contract/common";

/** Small things to do for the sake of an element, and what the tradition values in it. */
export interface ElementPrecept {
  /**
   * Fills the {{advice}} place in a deity's precept, so it brings no full stop of its own.
   */
  adviceZh: string;
  adviceEn: string;
  /**
   * Set between “调候，” and “；”, in English between a dash and a semicolon: a closing mark here
   * would double up.
   */
  virtueZh: string;
  virtueEn: string;
}

export const elementPrecepts: Readonly<Record<ElementKey, ElementPrecept>> = {
  metal: {
    adviceZh: "把桌上三样不用的东西收起来",
    adviceEn: "clear three unused things off your desk",
    virtueZh: "金主收，能替人把话说到点子上",
    virtueEn: "Metal gathers in, and brings words to their point",
  },
  wood: {
    adviceZh: "去树底下走一圈",
    adviceEn: "walk once around a tree",
    virtueZh: "木主生，能让停住的事重新冒芽",
    virtueEn: "Wood makes things grow, and puts out buds where all had stopped",
  },
  water: {
    adviceZh: "早半小时熄灯，让脑子歇下来",
    adviceEn: "turn off the light half an hour early",
    virtueZh: "水主润，能把绷紧的地方泡软",
    virtueEn: "Water moistens, and loosens what has been drawn tight",
  },
  fire: {
    adviceZh: "找一处太阳，晒上一刻钟",
    adviceEn: "find a patch of sun and sit in it for a while",
    virtueZh: "火主明，能把冷下去的心思捂热",
    virtueEn: "Fire gives light, and warms a wish that has grown cold",
  },
  earth: {
    adviceZh: "按时吃一顿热饭，不看手机",
    adviceEn: "eat one warm meal on time, without your phone",
    virtueZh: "土主稳，能给飘着的念头一个落脚处",
    virtueEn: "Earth holds steady, and gives drifting thoughts a place to land",
  },
};
