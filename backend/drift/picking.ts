/*
 * Casts the net for a user and says what is in it. Their own bottle comes first if it is on its
 * way home; otherwise chance gives an empty net, an official bottle or the stranger's bottle with
 * the best tie. A catch is stored before its bonus and keepsake are added. What the finder is told
 * of the tie can be less than the tie that found the bottle.
 */
import { birthOf, chartBirth, chartOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { matchOf } from "#/backend/chart/match";
import { natalChart } from "#/backend/chart/natal";
import { refuse } from "#/backend/failure";
import { credit } from "#/backend/rewards/ledger";
import { oneIn } from "#/contract/chances";
import { driftErrorCodes as codes } from "#/contract/codes";
import type { DriftBottle, DriftPickResult } from "#/contract/drift";
import { points } from "#/contract/rewards";
import { pickDeterministic } from "#/lore/seeds";
import { getZodiac } from "#/lore/signs";
import { type BottleRow, bottles, comingHome, contentOf, letterOf, pickQuota } from "./bottles";
import { findKeepsake } from "./keepsakes";
import { drawOfficial, officialBottle } from "./official";

type Tie = NonNullable<DriftBottle["match_type"]>;
type Birthday = { year: number | null; month: number | null; day: number | null };
type Adrift = { id: number; user_id: number; byline: string; shows_signs: 0 | 1 } & Birthday;

/** The longest adrift first, with their writers' birthdays. */
const adrift = `SELECT bottles.id, bottles.user_id, byline, shows_signs, births.year, births.month, births.day
  FROM bottles LEFT JOIN births
  ON births.id = (SELECT max(id) FROM births WHERE births.user_id = bottles.user_id)
  WHERE is_caught = 0 AND returned_at IS NULL AND reported_at IS NULL AND bottles.user_id <> ?
  ORDER BY bottles.id LIMIT 500`;

/**
 * Without a month and a day there is no sign, and callers must not take two missing signs for a
 * match.
 */
const signOf = ({ month, day }: Birthday) => (month && day ? getZodiac(month, day) : undefined);

/** Whether a bottle's writer has a tie with this person; the best ties stand first. */
function tiesWith({ db }: Visit, user: User): [Tie, (bottle: Adrift) => boolean][] {
  const own = birthOf(db, user.id);
  const sign = signOf(own);
  const chart = chartOf(db, user.id);
  // The check for null keeps two people without a birthday from counting as born on the same day.
  const isSameDay = ({ month, day }: Birthday) => month !== null && month === own.month && day === own.day;
  // Draws the writer's chart on each call, which makes this the costly tie. It doesn't hold if
  // either birth is missing.
  const isFitting = ({ user_id }: Adrift) => {
    const birth = chartBirth(birthOf(db, user_id));
    return birth && chart ? matchOf(chart, natalChart(birth), "strangers").gets !== undefined : false;
  };
  // The order matters twice: the search goes through it from the top, and so does the choice of
  // what to tell. The last tie fits anyone, so a sea with a bottle in it never comes up empty.
  return [
    ["same_su", (bottle) => isSameDay(bottle) && bottle.year === own.year],
    ["same_day", isSameDay],
    ["same_zodiac", (bottle) => sign !== undefined && signOf(bottle) === sign],
    ["element_fit", isFitting],
    ["random", () => true],
  ];
}

/** A birthday would give an unsigned writer away to whoever knows who was born on it. */
const maySay: Partial<Record<Tie, (bottle: Adrift) => boolean>> = {
  same_su: ({ byline, shows_signs }) => shows_signs === 1 && byline !== "",
  same_day: ({ byline, shows_signs }) => shows_signs === 1 && byline !== "",
  same_zodiac: ({ shows_signs }) => shows_signs === 1,
};

function findStranger(visit: Visit, user: User, random: () => number) {
  const { db } = visit;
  const sea = db.all<Adrift>(adrift, user.id);
  // Shuffled first, so that among bottles with an equal tie the oldest isn't always the one found.
  const shuffled = pickDeterministic(sea, random, sea.length);
  const ties = tiesWith(visit, user);
  for (const [tie, holds] of ties) {
    // A chart takes a while to draw.
    const found = (tie === "element_fit" ? shuffled.slice(0, 30) : shuffled).find(holds);
    if (!found) continue;
    const row = db.get<BottleRow>(`${bottles} WHERE bottles.id = ?`, found.id) as BottleRow;
    // Goes through the ties again for one that holds and may be said. An unsigned bottle with
    // signs shown, from someone born on the same date, is found by same_su but told as
    // same_zodiac. Ties without an entry in maySay may always be told.
    const told = ties.find(([tie, holds]) => (maySay[tie]?.(found) ?? true) && holds(found))?.[0];
    return { row, tie: told, zodiac: told === "same_zodiac" ? signOf(found) : undefined };
  }
  return undefined;
}

function takeBack(visit: Visit, user: User) {
  const row = comingHome(visit, user);
  // The mark makes a bottle come home once; it also takes it out of the sea for good.
  if (row) visit.db.run("UPDATE bottles SET returned_at = ? WHERE id = ?", visit.at, row.id);
  return row;
}

/** Bottles go to their finder by the number of the catch, whoever they belong to. */
export function pick(visit: Visit, user: User, random: () => number): DriftPickResult {
  const { db, at, today } = visit;
  const { remaining } = pickQuota(visit, user);
  // Comes before the quota check and stores no catch, so one's own bottle can be hauled in with no
  // nets left, and remaining stays as it was.
  const own = takeBack(visit, user);
  if (own) {
    return {
      hit: true,
      returned: true,
      remaining_picks: remaining,
      bottle_id: own.catch_id ?? 0,
      ...contentOf(db, own),
      ...letterOf(own),
    };
  }
  if (remaining === 0)
    refuse("今天的网撒完了，明天再来吧", "You have no casts of the net left today.", codes.noPicksLeft);
  // No catch is stored, so an empty net doesn't count against the day.
  if (random() < 1 / oneIn.emptyNet) return { hit: false, remaining_picks: remaining };

  // An empty sea gives undefined just like the roll for an official bottle, so both end in
  // drawOfficial. From this search to the insert below nothing is awaited, which keeps another
  // pick in the same process from taking the bottle in between.
  const stranger = random() < 1 / oneIn.officialBottle ? undefined : findStranger(visit, user, random);
  const official = stranger ? undefined : drawOfficial(visit, user, random);
  const id = db.insert(
    "INSERT INTO catches (user_id, bottle_id, official, day, created_at) VALUES (?, ?, ?, ?, ?)",
    user.id,
    stranger?.row.id ?? null,
    official?.text[0] ?? null,
    today,
    at,
  );
  // The number of the catch sets this bonus apart from that of other wishes, so the insert has to
  // come first.
  if (official?.kind === "wish")
    credit(visit, user.id, "points", "official_wish", String(id), points.bonusBottle);
  const curio = findKeepsake(db, user.id, visit.lang, random);
  // The quota was read before the insert, so this catch is taken off here: with 2 left, the answer
  // says 1.
  return {
    hit: true,
    remaining_picks: remaining - 1,
    bottle_id: id,
    ...(official && officialBottle(official, visit)),
    ...(stranger && {
      ...contentOf(db, stranger.row),
      match_type: stranger.tie,
      is_same_su: stranger.tie === "same_su",
      ...(stranger.zodiac && { zodiac: stranger.zodiac }),
    }),
    ...(curio && { curio }),
  };
}
