/*
 * Merges the five tables for adults into one that is looked up by ten god, then by ease.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { DaysOfGod } from "#/backend/texts/day/keys";
import { officerDays } from "./officer";
import { outputDays } from "./output";
import { peersDays } from "./peers";
import { resourceDays } from "./resource";
import { wealthDays } from "./wealth";

/**
 * The annotation makes the compiler ask for all ten gods, so a table that loses a key fails here.
 * The keys must not overlap: the later spread would silently replace the earlier entry.
 */
export const grownDays: Record<TenGod, DaysOfGod> = {
  ...peersDays,
  ...outputDays,
  ...wealthDays,
  ...officerDays,
  ...resourceDays,
};
