/*
 * Plays the reward rules through the server's own routes, with a clock that the tests move from
 * day to day. Each test joins new accounts, so balances and streaks start afresh, while server,
 * database and clock are shared by the whole file. Expected sums build on a new account's 20
 * points, no experience and one repair card. Only the test of single deeds reads balances straight
 * from the ledger.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import type { BadgeCode } from "#/contract/badges";
import { balance } from "./ledger";

/**
 * The clock stays where the last test left it, so a test that depends on the date sets it itself.
 */
const { ask, setClock, join, db, close } = startTestServer();
afterAll(close);

/** Noon in China, some days after the first of March. */
const go = (day: number) => setClock(new Date(Date.UTC(2026, 2, day, 4)).toISOString());

// Checks in on the 1st, 2nd and 4th, repairs the 3rd, and goes on to the 7th, which makes a streak
// of seven with six check-ins.
test("check-ins make a streak, a missed day is repaired, and everything adds up", async () => {
  await go(1);
  const me = await join();
  // The sign of the day is refused until the user has checked in.
  expect(await me("GET /daily-sign/today")).toMatchObject({ status: 400, body: { code: 400002 } });
  // Starts with the points of a new account. The reward differs by user and day, so the helper
  // below adds whatever each answer names.
  let points = 20;
  const checkIn = async () => {
    const { body } = await me("POST /daily-sign/checkin");
    points += body.points_reward;
    return body;
  };
  expect(await checkIn()).toMatchObject({
    signin_streak: 1,
    xp_reward: 10,
    new_badges: [],
    need_repair: false,
  });
  expect(await me("POST /daily-sign/checkin")).toMatchObject({ status: 400, body: { code: 400001 } });
  await go(2);
  // Twenty points of experience lead to level two.
  expect(await checkIn()).toMatchObject({
    signin_streak: 2,
    level_up: { from: 1, to: 2, realm_code: "realm_01" },
  });

  // Neither the 4th nor the 3rd is recorded, so the streak reads 0 until the next check-in.
  await go(4);
  expect((await me("GET /users/me")).body).toMatchObject({ signin_streak: 0 });
  expect(await checkIn()).toMatchObject({ signin_streak: 1, need_repair: true, missed_date: "2026-03-03" });
  // The repaired 3rd joins the 1st and 2nd to the 4th. Four days pass the goal of three, so the
  // badge arrives with the repair.
  expect((await me("POST /daily-sign/repair")).body).toMatchObject({
    streak_restored: 4,
    signin_streak: 4,
    new_badges: ["streak_3"],
  });
  // Yesterday is recorded by now, so a second repair is refused.
  expect((await me("POST /daily-sign/repair")).status).toBe(400);
  // The repair has spent the only card and brought no points.
  expect((await me("GET /daily-sign/today")).body).toMatchObject({ points_balance: points, repair_cards: 0 });

  for (const day of [5, 6, 7]) {
    await go(day);
    await checkIn();
  }
  const { body: profile } = await me("GET /users/me");
  // The step from six to seven days brings a new card.
  expect(profile).toMatchObject({ signin_streak: 7, repair_cards: 1, points });
  const { body: summary } = await me("GET /gamification/summary");
  // Six check-ins give 60 experience. Level two takes 20 and level three 30, which leaves 10 of
  // the 40 that level four needs. The badges are those for three and seven days.
  expect(summary).toMatchObject({
    level: 3,
    xp_in_level: 10,
    xp_to_next: 30,
    points,
    badge_stats: { earned: 2 },
  });
  const { body: week } = await me("GET /daily-sign/history", { query: { days: 7 } });
  expect("days" in week && week.days.map(({ status }) => status).join()).toBe(
    "signed,signed,repaired,signed,signed,signed,signed",
  );
  // Seven days in pages of three: the last page holds one, and nothing follows it.
  const pages = [1, 2, 3].map((page) => me("GET /daily-sign/history", { query: { page, page_size: 3 } }));
  expect(
    (await Promise.all(pages)).map(({ body }) => "list" in body && [body.list.length, body.has_more]),
  ).toEqual([
    [3, true],
    [3, true],
    [1, false],
  ]);
});

// Moves the clock back and forth around a single check-in on the 10th, to tell a gap of one day
// from a longer one.
test("a card is offered and spent only where it joins a streak", async () => {
  const me = await join();
  const offer = async () => (await me("GET /daily-sign/history", { query: { days: 7 } })).body;
  const repair = async () => (await me("POST /daily-sign/repair")).status;
  await go(10);
  // There is a card, but no earlier day to join.
  expect([await offer(), await repair()]).toMatchObject([{ need_repair: false }, 400]);
  await me("POST /daily-sign/checkin");
  // Both the 11th and the 12th are missing, so one card could not close the gap.
  await go(13);
  expect([await offer(), await repair()]).toMatchObject([{ need_repair: false }, 400]);
  // Back to the 12th, where only the 11th is missing.
  await go(12);
  expect(await offer()).toMatchObject({ need_repair: true, missed_date: "2026-03-11" });
  // Today is not checked in yet, so the streak is the 10th and the 11th.
  expect((await me("POST /daily-sign/repair")).body).toMatchObject({ streak_restored: 2 });
  await me("POST /daily-sign/checkin");
  // Only the 13th is missing, so the gap alone would allow a repair.
  await go(14);
  // No card is left.
  expect([await offer(), await repair()]).toMatchObject([{ need_repair: false }, 400]);
});

// The points prove it as well: just one reward is added to the opening 20.
test("of many check-ins at once one counts", async () => {
  await go(1);
  const me = await join();
  const answers = await Promise.all(Array.from({ length: 10 }, () => me("POST /daily-sign/checkin")));
  const counted = answers.filter(({ status }) => status === 200);
  expect(counted).toHaveLength(1);
  const { body } = await me("GET /users/me");
  expect(body).toMatchObject({ signin_streak: 1, points: 20 + (counted[0]?.body.points_reward ?? 0) });
});

test("today is the day where the user is", async () => {
  // At this moment it is 15:00 on the 1st at an offset of -300 minutes, and 04:00 on the 2nd at
  // 480. Both check-ins count, as two days in a row.
  await setClock("2026-03-01T20:00:00Z");
  const me = await join();
  expect((await me("POST /daily-sign/checkin", { offset: -300 })).status).toBe(200);
  expect((await me("POST /daily-sign/checkin", { offset: 480 })).body).toMatchObject({
    signin_streak: 2,
  });
});

test("an invitation rewards both", async () => {
  const me = await join();
  const { body: card } = await me("GET /users/me/card");
  // The code is sent in lower case to show that its case does not matter.
  const friend = await join({ invite_code: card.invite_code.toLowerCase() });
  // The friend has the opening 20 points and 2 for the invitation, as much as the inviter gets.
  expect((await friend("GET /users/me")).body).toMatchObject({ points: 22 });
  expect((await me("GET /invitations/stats")).body).toEqual({
    total_invited: 1,
    today_invited: 1,
    total_rewarded_points: 2,
  });
  expect((await ask("GET /invitations/stats")).status).toBe(403);
});

test("badges are earned by sharing too, and three can be worn", async () => {
  await go(1);
  const me = await join({ birth_year: 1996, birth_month: 2, birth_day: 29 });
  // The second kin share must not earn the first-share badge again, as the total of three below
  // shows.
  for (const share_type of ["kin", "kin", "daily"]) await me("POST /share-logs", { body: { share_type } });
  for (const day of [2, 3, 4, 5, 6, 7, 8]) {
    await go(day);
    await me("POST /daily-sign/checkin");
  }
  const wear = (code: BadgeCode, equipped = true) =>
    me("POST /gamification/badges/set-equipped", { body: { code, equipped } });
  // A badge that is not earned cannot be worn.
  expect((await wear("streak_30")).status).toBe(400);
  for (const code of ["streak_7", "share_first", "streak_3"] as const)
    expect((await wear(code)).status).toBe(200);
  // What is left keeps the order in which it was put on, not the order in which it was earned.
  expect((await wear("streak_7", false)).body).toEqual({ equipped: ["share_first", "streak_3"] });

  const { badges } = (await me("GET /gamification/badges")).body;
  // Badges that are not earned yet are listed too, with their progress.
  expect(badges).toHaveLength(28);
  expect(badges.find(({ code }) => code === "streak_30")).toMatchObject({
    earned: false,
    progress: 7,
    goal: 30,
  });
  expect((await me("GET /badges/mine")).body).toMatchObject({
    total: 3,
    next: { code: "streak_30", current_days: 7, goal: 30, need_days: 23 },
  });
});

// Runs through the days around the birthday in a common year and a leap year.
test("the birthday gift comes once, on the 28th when there is no 29 February", async () => {
  // 50 is the gift in points, and 130002 the refusal on any other day.
  const table = [
    ["2027", { "02-27": 130002, "02-28": 50, "03-01": 130002 }],
    ["2028", { "02-28": 130002, "02-29": 50, "03-01": 130002 }],
  ] as const;
  for (const [year, days] of table) {
    await setClock(`${year}-02-20T04:00:00Z`);
    // A new account for each year, so no earlier gift plays a part.
    const me = await join({ birth_year: 1996, birth_month: 2, birth_day: 29 });
    for (const [day, result] of Object.entries(days)) {
      await setClock(`${year}-${day}T04:00:00Z`);
      const { body } = await me("POST /users/birthday-gift");
      expect(body.code ?? body.points, `${year}-${day}`).toBe(result);
      // Asking again on the birthday itself meets the other refusal, for a gift already taken.
      if (result === 50) expect((await me("POST /users/birthday-gift")).body).toMatchObject({ code: 130003 });
    }
  }
});

// Compares the three balances before and after each deed, so a reward in the wrong currency shows
// up too.
test("each deed brings what was promised", async () => {
  await go(1);
  const me = await join({ birth_month: 3, birth_day: 2 });
  const { id, invite_code } = (await me("GET /users/me")).body;
  const held = () =>
    (["points", "experience", "repair_card"] as const).map((currency) => balance(db, id, currency));
  expect(held(), "a new account").toEqual([20, 0, 1]);
  const share = (share_type: string) => () => me("POST /share-logs", { body: { share_type } });
  // The order matters: the repeated fortune brings nothing, and the kin card brings only its 3
  // points because the day's experience for sharing is already paid.
  const table: [deed: string, act: () => Promise<unknown>, brings: number[]][] = [
    ["an invited friend", () => join({ invite_code }), [2, 0, 0]],
    ["the daily fortune", () => me("GET /fortunes/daily"), [0, 5, 0]],
    ["the daily fortune again", () => me("GET /fortunes/daily"), [0, 0, 0]],
    ["a share", share("daily"), [0, 10, 0]],
    ["a shared kin card on the same day", share("kin"), [3, 0, 0]],
    ["the birthday gift", () => go(2).then(() => me("POST /users/birthday-gift")), [50, 0, 0]],
  ];
  for (const [deed, act, brings] of table) {
    const before = held();
    await act();
    expect(
      held().map((amount, i) => amount - (before[i] ?? 0)),
      deed,
    ).toEqual(brings);
  }
  const points = new Set<number>();
  // 58 days in a row; days past 31 roll over into April.
  for (let day = 3; day <= 60; day++) {
    await go(day);
    const { body } = await me("POST /daily-sign/checkin");
    points.add(body.points_reward);
    expect(body.xp_reward).toBe(10);
    // The 9th is the seventh day since the 3rd, and adds one card to the first.
    if (day === 9) expect(held()[2], "cards after seven days").toBe(2);
  }
  // Every value from least to most has turned up and none outside. The comparison is by number, as
  // a plain sort would put 10 before 3.
  expect([...points].sort((a, b) => a - b)).toEqual([3, 4, 5, 6, 7, 8, 9, 10]);
  // The streak was long enough for eight cards, but the hand stops at three.
  expect(held()[2], "cards at most").toBe(3);
});

test("the wall keeps each day's words, whatever birth date is entered later", async () => {
  await go(1);
  const me = await join();
  // The 4th is left out, so the best streak is three of the five days.
  for (const day of [1, 2, 3, 5, 6]) {
    await go(day);
    await me("POST /daily-sign/checkin");
  }
  const { body: sign } = await me("GET /daily-sign/today");
  const before = (await me("GET /daily-sign/wall", { query: { page_size: 3 } })).body;
  expect(before).toMatchObject({ total: 5, best_streak: 3, months_recorded: 1 });
  expect(before.items.map((item) => item.sign_date)).toEqual(["2026-03-06", "2026-03-05", "2026-03-03"]);
  expect(before.items[0]).toMatchObject({ keyword: sign.keyword, poem_line: sign.title });

  // The birth data changes a day after the last check-in, and the whole page must still come out
  // the same.
  await go(7);
  await me("PATCH /users/me", { body: { birth_year: 1988, birth_month: 2, birth_day: 3 } });
  expect((await me("GET /daily-sign/wall", { query: { page_size: 3 } })).body).toEqual(before);
});
