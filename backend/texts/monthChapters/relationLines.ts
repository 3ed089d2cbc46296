import type { Pair } from "#/backend/texts/choose";
import type { Pillar } from "#/contract/common";
import type { BranchRelation } from "#/contract/extension";

export const pillarNames: Record<Pillar, Pair> = {
  year: ["年柱", "year pillar"],
  month: ["月柱", "month pillar"],
  day: ["日柱", "day pillar"],
  hour: ["时柱", "hour pillar"],
};

/** The areas of life that a pillar stands for. */
export const pillarDomains: Record<Pillar, Pair> = {
  year: ["长辈 · 老家 · 远方的朋友", "elders, home town, friends far away"],
  month: ["工作 · 同事 · 兄弟姐妹", "work, colleagues, brothers and sisters"],
  day: ["自己 · 伴侣 · 身体的节奏", "yourself, your partner, your own rhythm"],
  hour: ["孩子 · 作品 · 接下来的打算", "children, what you make, plans ahead"],
};

export const relationNames: Record<BranchRelation, Pair> = {
  xing: ["刑", "friction"],
  chong: ["冲", "clash"],
  hai: ["害", "hindrance"],
  liu_he: ["六合", "union"],
  ban_he: ["半合", "half alliance"],
  gong_he: ["拱合", "arched alliance"],
};

/** What the month does to a pillar; `{domains}` are its areas of life. */
export const relationLines: Record<BranchRelation, readonly Pair[]> = {
  xing: [
    [
      "在“{domains}”这一块，事情会有点拧着：不是谁错了，是顺序不对。先做小的那件。",
      "Around {domains}, things rub a little. Nobody is wrong; the order is. Do the small thing first.",
    ],
  ],
  chong: [
    [
      "“{domains}”会动起来：约好的时间可能换，换完往往更合适。车票买能改签的。",
      "Around {domains}, things start to move. A date may change, often for the better, so buy the ticket that can be changed.",
    ],
  ],
  hai: [
    [
      "“{domains}”这边容易各说各话，听到一半先重复一遍对方的意思，再往下讲。",
      "Around {domains}, people may talk past each other. Halfway through, say back what you heard, then go on.",
    ],
  ],
  liu_he: [
    [
      "“{domains}”这边有人愿意搭把手，拖着的事可以重新提起来了。",
      "Around {domains}, somebody is ready to lend a hand. Bring up again what has been waiting.",
    ],
  ],
  ban_he: [
    [
      "“{domains}”已经凑齐了一半，缺的那一半，多半是一通电话。",
      "Around {domains}, half of it has come together, and the missing half is probably one phone call.",
    ],
  ],
  gong_he: [
    [
      "“{domains}”中间空着一个位子，留着它，这个月会有人坐进来。",
      "Around {domains}, there is an empty seat in the middle. Keep it free this month; somebody may take it.",
    ],
  ],
};

export const relationLead: readonly Pair[] = [
  [
    "{month}月的地支是{branch}，它会和你的几根柱子打招呼：有的握手，有的碰肩。",
    "The branch of the {month} month is {branch}. It greets your pillars one by one: a handshake here, a bump of the shoulder there.",
  ],
];
export const noRelation: readonly Pair[] = [
  [
    "这个月它和四柱互不打扰，家里、工作、自己，都照原来的样子转。",
    "This month it leaves all your pillars alone: home, work and you go on as they were.",
  ],
];
export const stemUnion: Pair = ["{stems}相合", "{stems} combine"];
export const relationEnd: readonly Pair[] = [
  [
    "被引动的地方先看一眼，没有被引动的，就让它安静着。",
    "Look first at what is being stirred, and let the rest be quiet.",
  ],
];
