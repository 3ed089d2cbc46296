/*
 * Works out which rarer signs a user holds, from the sticks drawn and the points ledger, and takes
 * one back for points. Nothing is marked on the stick itself: the ledger entry of a return names
 * the stick, and a sign is held while its newest stick has no such entry. The gallery and the
 * return rest on the same query, so they agree.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { refuse } from "#/backend/failure";
import { credit } from "#/backend/rewards/ledger";
import { signs } from "#/backend/texts/sticks/signs";
import type { SignGallery } from "#/contract/divination";
import { points } from "#/contract/rewards";

const returned = "rare_sign_returned";

/** The last stick of each sign ever drawn; one that was given back must be drawn again. */
const stickOfEach = (db: Database, userId: number) =>
  db.all<{ sign: number; stick: number; is_held: 0 | 1 }>(
    `SELECT sign, stick, NOT EXISTS (
       SELECT 1 FROM ledger
       WHERE user_id = ?1 AND kind = 'points' AND reason = ?2 AND reference = CAST(stick AS TEXT)
     ) AS is_held
     FROM (SELECT sign, max(id) AS stick FROM sticks WHERE user_id = ?1 GROUP BY sign)`,
    userId,
    returned,
  );

export function signGallery({ db, lang }: Visit, { id }: User): SignGallery {
  const drawn = stickOfEach(db, id);
  const held = new Set(drawn.filter(({ is_held }) => is_held).map(({ sign }) => sign));
  const slots = signs.flatMap((sign) => {
    const { number, rarity } = sign;
    if (rarity === "凡") return [];
    const { title, poem } = sign[lang];
    const pool: "sr" | "r" = rarity === "天" ? "sr" : "r";
    return { poem_id: number, title, poem_line: poem[3], rarity, pool, collected: held.has(number) };
  });
  // Without the second argument it counts every slot of the pool, with true only the filled ones.
  const count = (wanted: "sr" | "r", isCollected = false) =>
    slots.filter(({ pool, collected }) => pool === wanted && (collected || !isCollected)).length;
  return {
    slots,
    stats: {
      sr_collected: count("sr", true),
      sr_total: count("sr"),
      r_collected: count("r", true),
      r_total: count("r"),
      discovered: drawn.length,
      catalog_total: signs.length,
    },
  };
}

/** Empties the sign's place in the gallery, for points. */
export function returnSign(visit: Visit, { id }: User, number: number) {
  // A number that no sign has passes for a common one and is refused with it below.
  const rarity = signs.find((sign) => sign.number === number)?.rarity ?? "凡";
  const found = stickOfEach(visit.db, id).find(({ sign }) => sign === number);
  if (rarity === "凡" || !found?.is_held) {
    refuse("图鉴里还没有这支签", "This sign isn't in your gallery yet.");
  }
  // The reference must be the stick's id as text, since the query compares it so. With sticks 5
  // and 9 of one sign it names 9, and 5 doesn't fill the place again.
  credit(visit, id, "points", returned, String(found.stick), points.rareSignReturned[rarity]);
  return {};
}
