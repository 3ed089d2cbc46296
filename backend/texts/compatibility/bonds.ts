/*
 * Gathers the six tables of bilingual sentences into one record, so that a relationship type from
 * the contract picks its texts.
 */
import type { RelationshipType } from "#/contract/insight";
import type { Bond } from "./bond";
import { colleague } from "./colleague";
import { friend } from "./friend";
import { lover } from "./lover";
import { parentChild } from "./parentChild";
import { partner } from "./partner";
import { spouse } from "./spouse";

export const bonds: Record<RelationshipType, Bond> = {
  friend,
  lover,
  spouse,
  parent_child: parentChild,
  partner,
  colleague,
};
