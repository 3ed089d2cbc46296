/** Business codes of failures that pages tell apart. */
export const failureCodes = {
  alreadyCheckedIn: 400001,
  checkInFirst: 400002,
  reportInProgress: 100002,
  giftNoBirthDate: 130001,
  giftNotToday: 130002,
  giftTaken: 130003,
} as const;

/**
 * No number occurs twice here or in `failureCodes`, so `code` alone tells failures apart. `as
 * const` keeps each literal type: `poolEmpty` is 140007, not just a number. Keep that when adding
 * one.
 */
export const driftErrorCodes = {
  templateInvalid: 140001,
  contentEmpty: 140002,
  contentTooLong: 140003,
  contentRejected: 140004,
  noCastsLeft: 140005,
  noPicksLeft: 140006,
  poolEmpty: 140007,
  bottleNotFound: 140008,
  replyNotAllowed: 140009,
  replyDuplicate: 140010,
  replyEmpty: 140011,
  replyTooLong: 140012,
  giftTooLarge: 140013,
  giftBadType: 140014,
  giftRejected: 140015,
  giftInvalid: 140016,
  giftAuditLimit: 140017,
} as const;
