import type { Database } from "#/backend/database";
import { keepsakes } from "#/backend/texts/drift/keepsakes";
import { charmSystems, charmTiers } from "#/backend/texts/talismans/charms";
import { charmShares, oneIn } from "#/contract/chances";
import type { DriftCurio } from "#/contract/drift";
import type { CharmTier } from "#/contract/talisman";
import { pickOne } from "#/lore/seeds";

function drawTier(random: () => number): CharmTier {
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
  const drawn = drawTier(random);
  const charmsOf = (tier: CharmTier) => Object.keys(charmSystems).map((system) => `charm_${system}_${tier}`);
  // Nobody finds a unique one twice.
  const left = drawn === "imperial" ? charmsOf(drawn).filter((charm) => !owned.has(charm)) : charmsOf(drawn);
  db.run(
    "INSERT INTO charms (user_id, charm, count) VALUES (?, ?, 1) ON CONFLICT DO UPDATE SET count = count + 1",
    userId,
    pickOne(left.length ? left : charmsOf("gem"), random) as string,
  );
}

/** What the tide brings along with a bottle, if anything. */
export function findKeepsake(db: Database, userId: number, random: () => number): DriftCurio | undefined {
  if (random() >= 1 / oneIn.keepsake) return undefined;
  if (random() < 1 / oneIn.charm) addCharm(db, userId, random);
  return pickOne(keepsakes, random);
}
