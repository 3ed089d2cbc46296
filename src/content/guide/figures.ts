import { limits } from "#/contract/limits";
import { points } from "#/contract/rewards";

/** What the guide's texts fill in. Each number has one home: where the backend takes it from. */
export const figures = {
  pointsNewAccount: points.newAccount,
  pointsCheckInLeast: points.checkIn.least,
  pointsCheckInMost: points.checkIn.most,
  pointsInvitedFriend: points.invitedFriend,
  hourChangesPerMonth: limits.birthHourChangesPerMonth,
};
