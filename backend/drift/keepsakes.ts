/*
 * Decides by chance whether a catch brings a keepsake, and whether a charm comes with it. A charm
 * is drawn by tier first and by system second, then stored for the user before its name is
 * returned in their language. The draws share one random function, so their order matters wherever
 * that function is seeded.
 */
import type { Database } from "#/backend/database";
import { inLang } from "#/backend/texts/choose";
import { keepsakes } from "#/backend/texts/drift/keepsakes";
import { charmSystems, charmTiers } from "#/backend/texts/talismans/charms";
import { charmShares, oneIn } from "#/contract/chances";
import type { Lang } from "#/contract/common";
import type { DriftCurio } from "#/contract/drift";
import type { CharmSystem, CharmTier } from "#/contract/talisman";
import { pickOne } from "#/lore/seeds";

function drawTier(random: () => number): CharmTier {
  // Walks down the shares until the roll is spent. If the first two are 50 and 28, a roll of 0.6
  // starts at 60, falls to 10 and then to -18, which picks the second tier.
  let left = 100 * random();
  return (
    charmTiers.find((tier) => {
      left -= charmShares[tier];
      return left < 0;
    }) ?? "imperial"
  );
}

export const ownedCharms = (db: Database, userId: number) =>
  new Map(
    db
      .all<{ charm: string; count: number }>("SELECT * FROM charms WHERE user_id = ?", userId)
      .map(({ charm, count }) => [charm, count]),
  );

function addCharm(db: Database, userId: number, random: () => number) {
  const owned = ownedCharms(db, userId);
  const systems = Object.keys(charmSystems) as CharmSystem[];
  const keyOf = (system: CharmSystem, tier: CharmTier) => `charm_${system}_${tier}`;
  const drawn = drawTier(random);
  // Nobody finds a unique one twice.
  const left = drawn === "imperial" ? systems.filter((one) => !owned.has(keyOf(one, drawn))) : systems;
  // Whoever owns the imperial charm of each system gets a gem instead, from any system.
  const tier = left.length ? drawn : "gem";
  const system = pickOne(left.length ? left : systems, random) as CharmSystem;
  // Finding a charm again adds to its count.
  db.run(
    "INSERT INTO charms (user_id, charm, count) VALUES (?, ?, 1) ON CONFLICT DO UPDATE SET count = count + 1",
    userId,
    keyOf(system, tier),
  );
  return charmSystems[system].charms[tier][0];
}

/** What the tide brings along with a bottle, if anything. */
export function findKeepsake(
  db: Database,
  userId: number,
  lang: Lang,
  random: () => number,
): DriftCurio | undefined {
  if (random() >= 1 / oneIn.keepsake) return undefined;
  // The charm is stored at this point, so the function should be called only for a catch that
  // really happens.
  const charm = random() < 1 / oneIn.charm ? addCharm(db, userId, random) : undefined;
  const keepsake = pickOne(keepsakes, random);
  return keepsake && charm ? { ...keepsake, charm: inLang(charm, lang) } : keepsake;
}
