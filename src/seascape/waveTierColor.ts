const tiers = [
  "#B9CFEA",
  "#8FB8F5",
  "#5FD0E8",
  "#4E8EF7",
  "#7B7DF5",
  "#9F7BF8",
  "#F5C542",
  "#F59A42",
  "#F06AAE",
] as const;

/** The foam of a person's sea: it changes with their level, 1 to 60. */
export function waveTierColor(level = 1) {
  const tier = Math.floor(((level - 1) / 60) * tiers.length);
  return tiers[Math.min(tiers.length - 1, Math.max(0, tier))] ?? tiers[0];
}
