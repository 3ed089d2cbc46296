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
  journalText: 2000,
  friendMessage: 100,
  redrawsPerDay: 3,
  picksPerDay: 2,
  castsPerDay: 3,
} as const;

export const almanacYears = { first: 1900, last: 2100 } as const;
