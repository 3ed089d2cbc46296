/*
 * Finds other users born on the very same date and compares their charts with the user's own.
 * `trueKinOf` gives an empty list unless the user is discoverable and has both a chart and a whole
 * birth date. For those found it works out a score, the group the score falls in and the traits in
 * common. The user's friendships are read once into a map, so that the loop needs no query for
 * them.
 */
import { birthOf, chartOf, signsOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { matchOf } from "#/backend/chart/match";
import type { NatalChart } from "#/backend/chart/natal";
import { stemElement, stemOf } from "#/backend/chart/pairs";
import type { ChipKey, TrueKinTraveler } from "#/contract/friendship";
import { type FriendshipRow, friendsOf, otherOf } from "./friends";

/**
 * Typed by `ChipKey`, so a new key doesn't compile until it has an icon.
 */
const icons: Record<ChipKey, string> = {
  same_day: "🎂",
  same_day_master: "☯️",
  same_master_element: "🌿",
  same_element_strong: "🔥",
  complementary_element: "💧",
  same_chinese_zodiac: "🐾",
  same_zodiac: "✨",
};

/**
 * On a tie the first wins: counts of 1, 3, 3 give index 1.
 */
const strongest = ({ counts }: NatalChart) => counts.indexOf(Math.max(...counts));

/** Everything two charts have in common. */
function chipsOf(
  one: NatalChart,
  other: NatalChart,
  born: { same: boolean; sign: boolean; animal: boolean },
) {
  const stems = [stemOf(one.day), stemOf(other.day)] as const;
  const match = matchOf(one, other, "same");
  // The order of these keys is the order of the chips. The same stem and the same element exclude
  // each other, so two equal stems give only `same_day_master`.
  const facts: Record<ChipKey, boolean> = {
    same_day: born.same,
    same_day_master: stems[0] === stems[1],
    same_master_element: stems[0] !== stems[1] && stemElement(stems[0]) === stemElement(stems[1]),
    same_element_strong: strongest(one) === strongest(other),
    complementary_element: match.gets !== undefined || match.gives !== undefined,
    same_chinese_zodiac: born.animal,
    same_zodiac: born.sign,
  };
  return (Object.keys(facts) as ChipKey[])
    .filter((key) => facts[key])
    .map((key) => ({ icon: icons[key], key }));
}

/**
 * Lower bounds belong to the higher group: 85 is `tian_zuo`, 84 `yuan_fen`, 65 `tong_pin` and 64
 * `qi_su`. The checks must run from high to low.
 */
const groupOf = (index: number): TrueKinTraveler["fate_group"] => {
  if (index >= 85) return "tian_zuo";
  if (index >= 75) return "yuan_fen";
  return index >= 65 ? "tong_pin" : "qi_su";
};

/**
 * Accounts are sorted by creation, so beyond this number the newest are left out.
 */
const most = 50;

/** Those born in the same year and on the same day, as far as both sides want to be found. */
export function trueKinOf(visit: Visit, user: User): TrueKinTraveler[] {
  const { db } = visit;
  const { year, month, day } = birthOf(db, user.id);
  const chart = chartOf(db, user.id);
  // Being hidden works both ways: whoever can't be found doesn't see others here either.
  if (!user.discoverable || !chart || !year || !month || !day) return [];
  const found = db.all<User>(
    `SELECT users.* FROM users JOIN births ON births.user_id = users.id
     WHERE births.id = (SELECT max(id) FROM births WHERE user_id = users.id)
     AND births.year = ? AND births.month = ? AND births.day = ?
     AND users.id <> ? AND discoverable = 1 AND deleted_at IS NULL
     ORDER BY users.created_at LIMIT ?`,
    year,
    month,
    day,
    user.id,
    most,
  );
  const friendships = new Map<number, FriendshipRow>(
    friendsOf(db, user.id).map((row) => [otherOf(row, user.id), row]),
  );
  // `flatMap` lets a traveler without a chart drop out by returning an empty list.
  return found.flatMap((traveler) => {
    const other = chartOf(db, traveler.id);
    if (!other) return [];
    // The user's own date serves for the traveler, since the query matched all three parts. For
    // the same reason the flags given to `chipsOf` are simply true.
    const { birth_year, zodiac, chinese_zodiac } = signsOf(year, month, day);
    const fate = matchOf(chart, other, "same").score;
    const friendship = friendships.get(traveler.id);
    return {
      id: traveler.id,
      avatar: traveler.avatar,
      nickname: traveler.nickname,
      birth_year,
      zodiac,
      chinese_zodiac,
      fate_index: fate,
      fate_group: groupOf(fate),
      resonance_chips: chipsOf(chart, other, { same: true, sign: true, animal: true }),
      is_friend: friendship !== undefined,
      ...(friendship && { friendship_id: friendship.id }),
      invite_code: traveler.invite_code,
    };
  });
}
