import type { BadgeCode } from "./badges";
import type { RealmCode } from "./gamification";

/** Each realm with its last level. */
export const realmBands: readonly (readonly [code: RealmCode, lastLevel: number])[] = [
  ["realm_01", 5],
  ["realm_02", 10],
  ["realm_03", 15],
  ["realm_04", 20],
  ["realm_05", 26],
  ["realm_06", 32],
  ["realm_07", 38],
  ["realm_08", 44],
  ["realm_09", 50],
  ["realm_10", 56],
  ["realm_11", 59],
  ["realm_12", 60],
];
export const lastLevel = 60;

/** From level n to n + 1 it takes n + 1 times this. */
export const experiencePerLevel = 10;

/** Each once a day. */
export const experience = { checkIn: 10, dailyFortune: 5, kin: 10, share: 10 } as const;

export const points = {
  checkIn: { least: 3, most: 10 },
  newAccount: 20,
  invitedFriend: 2,
  birthdayGift: 50,
  sharedKinCard: 3,
  answeredBottle: 5,
  answeredBottlesPerDay: 3,
  bonusBottle: 2,
  rareSignReturned: { 天: 30, 妙: 10 },
} as const;

export const repairCards = { atSignUp: 1, everyDays: 7, most: 3 } as const;

/** Check-ins in a row; the last one counts all days ever. */
export const streakBadges: readonly { code: BadgeCode; goal: number }[] = [
  { code: "streak_3", goal: 3 },
  { code: "streak_7", goal: 7 },
  { code: "streak_30", goal: 30 },
  { code: "streak_100", goal: 100 },
  { code: "streak_365", goal: 365 },
  { code: "streak_1000", goal: 1000 },
];

/** A day's score from here on is of this blessing; below all, "inferior". */
export const blessingLevels = { superior_plus: 90, superior: 75, middle: 60 } as const;

export const luckyColors = ["#C4A882", "#85A77D", "#E8C547", "#85A8C5", "#E8A04F", "#D4A5B5"] as const;
