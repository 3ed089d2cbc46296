/*
 * Works out the figures and lists that the badge page draws, without touching what it is given.
 */
import type { BadgeMilestones } from "#/contract/gamification";

/** 0 to 1. */
export const shareOf = ({ current_days, goal }: NonNullable<BadgeMilestones["next"]>) =>
  Math.min(1, Math.max(0, current_days / (goal || 1)));

/**
 * Entries without a time go first, since Date.parse gives NaN for them and the comparison would
 * lose its order. The filter also makes a new array, so the sort leaves the caller's list as it
 * was.
 */
export const recentlyUnlocked = (unlocked: BadgeMilestones["unlocked"] = []) =>
  unlocked
    .filter(({ unlocked_at }) => unlocked_at)
    .sort((one, other) => Date.parse(other.unlocked_at) - Date.parse(one.unlocked_at))
    .slice(0, 5);

/**
 * Seven items give rows of 3, 3 and 1; no items give no rows. The size must be at least 1, or the
 * rest never gets shorter and the recursion doesn't end.
 */
export const inRows = <Item>(items: readonly Item[], size = 3): Item[][] =>
  items.length ? [items.slice(0, size), ...inRows(items.slice(size), size)] : [];
