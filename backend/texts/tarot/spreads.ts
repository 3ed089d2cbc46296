/*
 * Holds the wording of the spreads and, through the length of each list of places, how many cards
 * a spread takes: 1, 3, 5, 5 and 10. The order of the places is binding, because a card belongs to
 * the place with the same index and the reading picks its leading card by that index.
 */
import type { Pair } from "#/backend/texts/choose";
import type { TarotSpread } from "#/contract/insight";

export type Spread = {
  name: Pair;
  about: Pair;
  /**
   * Moving or inserting a place shifts the meaning of the cards after it, so the indexes used by
   * the reading must move along. In the decision spread, places 1 and 2 have to stay the two
   * roads.
   */
  places: readonly Pair[];
};

/**
 * The Record type makes a missing spread a compile error. Pairs hold Chinese first, then English.
 */
export const spreads: Record<TarotSpread, Spread> = {
  single: {
    name: ["单张指引", "Single Card"],
    about: ["一张牌，说此刻最该留意的一点。", "One card for what deserves your attention right now."],
    places: [["当下指引", "Guidance for now"]],
  },
  three_card: {
    name: ["三牌时序", "Three-Card Timeline"],
    about: [
      "三张牌依次说过去、现在和未来：事情从哪里来，正在哪里，照这样往哪里去。",
      "Three cards for past, present, and future: where it comes from, where it stands, and where it is heading.",
    ],
    places: [
      ["过去", "The past"],
      ["现在", "The present"],
      ["未来", "The future"],
    ],
  },
  relationship: {
    name: ["关系牌阵", "Relationship Spread"],
    about: [
      "五张牌看两个人：你、对方、你们之间、要一起过的关，以及走向。",
      "Five cards for two people: you, the other person, what is between you, the hurdle you share, and the direction.",
    ],
    places: [
      ["你", "You"],
      ["对方", "The other person"],
      ["你们之间", "The bond"],
      ["要过的关", "The hurdle"],
      ["走向", "The direction"],
    ],
  },
  decision: {
    name: ["决策牌阵", "Decision Spread"],
    about: [
      "五张牌看两条路。第一条是照你问的去做，或你先说到的那一个；另一条是先不做，或后说到的那一个。",
      "Five cards for two roads. The first is to do what you asked about, or the option you named first; the other is to leave it, or the option you named second.",
    ],
    places: [
      ["处境", "Where you stand"],
      ["第一条路", "The first road"],
      ["另一条路", "The other road"],
      ["没算进去的", "What you left out"],
      ["拿主意之前", "Before you decide"],
    ],
  },
  celtic_cross: {
    name: ["凯尔特十字", "Celtic Cross"],
    about: [
      "十张牌把一件事里外看一遍：前六张说事情本身，后四张说你、身边的人、心里的盼与怕，以及走向。",
      "Ten cards look at a matter from all sides: six for the matter itself, then you, the people around you, your hopes and fears, and where it leads.",
    ],
    places: [
      ["现状", "The present"],
      ["关口", "The crossing"],
      ["根基", "The root"],
      ["过去", "The past"],
      ["头顶", "The crown"],
      ["近前", "What comes next"],
      ["自己", "Yourself"],
      ["身边", "Around you"],
      ["盼与怕", "Hopes and fears"],
      ["走向", "The outcome"],
    ],
  },
};
