/*
 * Supplies the wording for the ten day masters in Chinese and English, together with the element
 * of each. An entry moves from a picture to a trait, then to a strength and to what that strength
 * costs. The texts are fragments without a closing mark, and the English ones start in lower case,
 * so the sentence that takes them in provides the capital and the full stop.
 */
import type { ElementKey } from "#/contract/common";

/** What each day master is like. The texts stand inside the sentences of `narrative.ts`. */
export interface DayMasterProfile {
  /**
   * Typed as a plain string, so the compiler notices neither a missing nor a doubled stem. A
   * search by stem can come back undefined as far as the types know.
   */
  stem: string;
  /**
   * Two neighbouring entries share an element: 甲 and 乙 are wood, 丙 and 丁 fire. An element alone
   * therefore doesn't identify a day master.
   */
  element: ElementKey;
  /** 天性是那块…… */
  imageZh: string;
  /**
   * A noun phrase that brings its own article where it needs one: “a cloud full of rain”, but
   * “timber fit to hold up a roof”. The frame must not add another.
   */
  imageEn: string;
  traitZh: string;
  /**
   * The shape varies: “quick to decide, and no friend of detours” has no verb, while “a room is
   * brighter once you are in it” is a clause. A frame such as “you are …” would fit only the
   * first.
   */
  traitEn: string;
  /** 你并非不…… */
  coreZh: string;
  /**
   * A noun, such as “resolve”, where the Chinese word follows 并非不. The English frame has to deny a
   * lack of it, as in “you don't lack resolve”.
   */
  coreEn: string;
  /**
   * The price of the strength in coreZh: 甲 is firm, and so won't bend even when tired.
   */
  stateZh: string;
  /**
   * A whole clause, sometimes about “you” and sometimes about the picture, as in “the lamp burns
   * late”.
   */
  stateEn: string;
  /**
   * Built as a thing, 的 and its quality: 大树的挺拔.
   */
  natureZh: string;
  /**
   * Two words without an article. It may use another picture than the Chinese: 辛 has 美玉 there and
   * “fine silver” here.
   */
  natureEn: string;
}

/**
 * Runs in the usual order of the ten stems, 甲 to 癸, so index 0 is 甲 and index 9 is 癸. Keep that
 * order if entries are edited, since a reader may count on the position as well as on stem.
 */
export const dayMasterProfiles: readonly DayMasterProfile[] = [
  {
    stem: "甲",
    element: "wood",
    imageZh: "撑得起屋顶的好木料",
    imageEn: "timber fit to hold up a roof",
    traitZh: "说话直，认准了就往上长",
    traitEn: "plain-spoken, and always growing upward",
    coreZh: "坚定",
    coreEn: "resolve",
    stateZh: "劲儿都往高处使，累了也不肯弯一弯",
    stateEn: "the strength goes straight up, and bending comes last",
    natureZh: "大树的挺拔",
    natureEn: "upright wood",
  },
  {
    stem: "乙",
    element: "wood",
    imageZh: "春草刚绿的坡地",
    imageEn: "a slope just turning green",
    traitZh: "看着软，绕几道弯也能找到光",
    traitEn: "soft to look at, and able to reach the light around any corner",
    coreZh: "坚韧",
    coreEn: "staying power",
    stateZh: "处处能活，也处处替人让路",
    stateEn: "you can live anywhere, and you make way for everyone",
    natureZh: "藤草的柔韧",
    natureEn: "winding green",
  },
  {
    stem: "丙",
    element: "fire",
    imageZh: "一丝云也没有的晴空",
    imageEn: "a sky without a cloud",
    traitZh: "走到哪里，哪里就亮起来",
    traitEn: "a room is brighter once you are in it",
    coreZh: "热情",
    coreEn: "warmth",
    stateZh: "对谁都照，轮到自己时天已经晚了",
    stateEn: "you shine on all alike, and it is evening by the time your own turn comes",
    natureZh: "太阳的坦荡",
    natureEn: "open sunlight",
  },
  {
    stem: "丁",
    element: "fire",
    imageZh: "灯下的亮处",
    imageEn: "the bright circle under a lamp",
    traitZh: "话不多，人近了才觉得暖",
    traitEn: "quiet, and warmer the closer one sits",
    coreZh: "专注",
    coreEn: "devotion",
    stateZh: "一盏灯守到深夜，风一动就跟着晃",
    stateEn: "the lamp burns late, and every draft makes it tremble",
    natureZh: "灯火的细心",
    natureEn: "patient lamplight",
  },
  {
    stem: "戊",
    element: "earth",
    imageZh: "风吹不动的高地",
    imageEn: "high ground that no wind can move",
    traitZh: "答应了就算数，站在那里别人就踏实",
    traitEn: "a promise stays a promise, and others steady themselves on it",
    coreZh: "可靠",
    coreEn: "steadiness",
    stateZh: "什么都接得住，动一动却要想很久",
    stateEn: "you can carry anything, and take long to move at all",
    natureZh: "山的厚重",
    natureEn: "mountain calm",
  },
  {
    stem: "己",
    element: "earth",
    imageZh: "翻松了的菜地",
    imageEn: "a freshly dug garden bed",
    traitZh: "不挑种子，落进来的都给它长的机会",
    traitEn: "whatever seed falls in is given its chance",
    coreZh: "包容",
    coreEn: "generosity",
    stateZh: "养活了许多人的事，自己的垄还空着",
    stateEn: "many people's plans grow in you while your own row lies empty",
    natureZh: "田土的温厚",
    natureEn: "garden soil",
  },
  {
    stem: "庚",
    element: "metal",
    imageZh: "刚离炉火的好铁",
    imageEn: "good iron fresh from the fire",
    traitZh: "该断就断，不爱绕弯子",
    traitEn: "quick to decide, and no friend of detours",
    coreZh: "果断",
    coreEn: "courage",
    stateZh: "刀口朝外站得久了，手也会酸",
    stateEn: "you have kept your guard up so long that your arm is tired",
    natureZh: "铁器的刚直",
    natureEn: "forged iron",
  },
  {
    stem: "辛",
    element: "metal",
    imageZh: "细细磨亮的银",
    imageEn: "silver polished by hand",
    traitZh: "一眼就看见别人看不见的毛边",
    traitEn: "the first to see the rough edge that others miss",
    coreZh: "清醒",
    coreEn: "clear judgment",
    stateZh: "一遍遍磨，总觉得还差一点",
    stateEn: "you polish once more and still find it wanting",
    natureZh: "美玉的剔透",
    natureEn: "fine silver",
  },
  {
    stem: "壬",
    element: "water",
    imageZh: "望不到边的水面",
    imageEn: "water that reaches the horizon",
    traitZh: "念头来得快，走得也远",
    traitEn: "ideas come quickly and travel far",
    coreZh: "豁达",
    coreEn: "breadth",
    stateZh: "条条河都想流一遍，哪条都舍不得停",
    stateEn: "you would follow every river and can hardly bear to stay with one",
    natureZh: "江海的开阔",
    natureEn: "open water",
  },
  {
    stem: "癸",
    element: "water",
    imageZh: "含着雨的云",
    imageEn: "a cloud full of rain",
    traitZh: "不声不响，却把旁人的心事都听了进去",
    traitEn: "silent, and taking in what everyone carries",
    coreZh: "体贴",
    coreEn: "tenderness",
    stateZh: "一滴一滴渗进去，最后分不清是谁的愁",
    stateEn: "it seeps in drop by drop until you can't tell whose sorrow it is",
    natureZh: "雨露的细腻",
    natureEn: "soft rain",
  },
];
