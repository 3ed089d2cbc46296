import type { TarotSpread } from "#/contract/insight";
import type { TextKey } from "#/locales";

interface SpreadRow {
  spread: TarotSpread;
  name: TextKey;
  note: TextKey;
  cards: number;
}

/** As the form offers them. */
export const tarotSpreads: SpreadRow[] = [
  { spread: "single", name: "insight.spreadSingle", note: "insight.spreadSingleDesc", cards: 1 },
  { spread: "three_card", name: "insight.spreadThreeCard", note: "insight.spreadThreeCardDesc", cards: 3 },
  {
    spread: "relationship",
    name: "insight.spreadRelationship",
    note: "insight.spreadRelationshipDesc",
    cards: 5,
  },
  { spread: "decision", name: "insight.spreadDecision", note: "insight.spreadDecisionDesc", cards: 5 },
  {
    spread: "celtic_cross",
    name: "insight.spreadCelticCross",
    note: "insight.spreadCelticCrossDesc",
    cards: 10,
  },
];

export const cardsOf = (spread: TarotSpread) => tarotSpreads.find((row) => row.spread === spread)?.cards ?? 3;
