/*
 * Gathers the advice tables of the separate matters into one record, so that a matter serves
 * directly as the key to its table.
 */
import type { Matter } from "#/backend/texts/question/matters";
import { choice } from "./choice";
import type { Counsel } from "./counsel";
import { family } from "./family";
import { friends } from "./friends";
import { health } from "./health";
import { love } from "./love";
import { money } from "./money";
import { other } from "./other";
import { self } from "./self";
import { study } from "./study";
import { travel } from "./travel";
import { work } from "./work";

/**
 * Typed by `Matter`, so a matter added there without a table here fails the type check, and a
 * lookup needs no fallback.
 */
export const counsels: Record<Matter, Counsel> = {
  love,
  work,
  money,
  study,
  health,
  family,
  travel,
  friends,
  choice,
  self,
  other,
};
