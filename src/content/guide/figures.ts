import { charmShares, oneIn, rareSticks } from "#/contract/chances";
import { limits } from "#/contract/limits";
import { points } from "#/contract/rewards";

/** What the guide's texts fill in. Each number has one home: where the backend takes it from. */
export const figures = {
  pointsNewAccount: points.newAccount,
  pointsCheckInLeast: points.checkIn.least,
  pointsCheckInMost: points.checkIn.most,
  pointsInvitedFriend: points.invitedFriend,
  pointsSharedKinCard: points.sharedKinCard,
  pointsBirthdayGift: points.birthdayGift,
  pointsBonusBottle: points.bonusBottle,
  pointsAnsweredBottle: points.answeredBottle,
  pointsWondrousSign: points.rareSignReturned.妙,
  pointsCelestialSign: points.rareSignReturned.天,
  wondrousSignPercent: rareSticks.妙,
  celestialSignPercent: rareSticks.天,
  netsToOneEmpty: oneIn.emptyNet,
  bottlesToOneOfficial: oneIn.officialBottle,
  bottlesToOneKeepsake: oneIn.keepsake,
  bottlesToOneCharm: oneIn.keepsake * oneIn.charm,
  silverPercent: charmShares.silver,
  goldPercent: charmShares.gold,
  jadePercent: charmShares.jade,
  gemPercent: charmShares.gem,
  imperialPercent: charmShares.imperial,
  nicknameChangeDays: limits.nicknameChangeDays,
  signInDays: limits.signInDays,
  deletedAccountDays: limits.deletedAccountDays,
  passwordAtSignUp: limits.passwordAtSignUp,
  hourChangesPerMonth: limits.birthHourChangesPerMonth,
  birthEditDays: limits.birthEditWindowDays,
};
