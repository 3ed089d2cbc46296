export type CelebrityTier = { label: string };

/**
 * `satisfies` checks each entry but keeps the exact keys.
 */
export const celebrityTiers = {
  legendary: { label: "传说级" },
  master: { label: "大师级" },
  king: { label: "王者级" },
} satisfies Record<string, CelebrityTier>;
