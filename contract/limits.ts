/** What both ends check. */
export const limits = {
  nicknameAtSignUp: 12,
  nickname: 20,
  nicknameChangeDays: 30,
  birthHourChangesPerMonth: 3,
  birthEditWindowDays: 3,
  earliestBirthYear: 1915,
  passwordAtSignUp: 6,
  changedPassword: 8,
  longestPassword: 128,
  email: 255,
  phone: 20,
  code: 8,
  codeMinutes: 5,
  codeTries: 5,
  utm: 100,
  referrer: 500,
  eventsPerRequest: 20,
  wornBadges: 3,
  bottleText: 200,
  bottleByline: 24,
  bottlePhotoBytes: 5 * 1024 * 1024,
  bottlePhotosPerDay: 20,
  journalText: 2000,
  friendMessage: 100,
  /** Until somebody who was refused may ask the same person again. */
  daysAfterRefusal: 7,
  chatText: 1000,
  /** Of cards and lines. A longer one is cut, perhaps within a word. */
  question: 50,
  /** Long enough for those of any country. */
  familyName: 40,
  /** Longer than any answer. */
  spokenText: 3000,
  recordingBytes: 10 * 1024 * 1024,
  redrawsPerDay: 3,
  picksPerDay: 2,
  castsPerDay: 3,
  /** How far the search for a good day looks. */
  goodDaysAhead: 60,
  /** A device that isn't used for so long must sign in again. */
  signInDays: 60,
  deletedAccountDays: 30,
} as const;

export const almanacYears = { first: 1900, last: 2100 } as const;
