import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

const { ask, setClock, join, close } = startTestServer();
afterAll(close);

/** Noon in China, some days after the first of March. */
const go = (day: number) => setClock(new Date(Date.UTC(2026, 2, day, 4)).toISOString());

test("check-ins make a streak, a missed day is repaired, and everything adds up", async () => {
  await go(1);
  const me = await join();
  expect(await me("GET /daily-sign/today")).toMatchObject({ status: 400, body: { code: 400002 } });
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

  await go(4);
  expect((await me("GET /users/me")).body).toMatchObject({ signin_streak: 0 });
  expect(await checkIn()).toMatchObject({ signin_streak: 1, need_repair: true, missed_date: "2026-03-03" });
  expect((await me("POST /daily-sign/repair")).body).toMatchObject({
    streak_restored: 4,
    signin_streak: 4,
    new_badges: ["streak_3"],
  });
  expect((await me("POST /daily-sign/repair")).status).toBe(400);
  expect((await me("GET /daily-sign/today")).body).toMatchObject({ points_balance: points, repair_cards: 0 });

  for (const day of [5, 6, 7]) {
    await go(day);
    await checkIn();
  }
  const { body: profile } = await me("GET /users/me");
  expect(profile).toMatchObject({ signin_streak: 7, repair_cards: 1, points });
  const { body: summary } = await me("GET /gamification/summary");
  expect(summary).toMatchObject({
    level: 3,
    xp_in_level: 10,
    xp_to_next: 30,
    points,
    badge_stats: { earned: 2 },
  });
  const { body: week } = await me("GET /daily-sign/history?days=7");
  expect(week.days.map(({ status }) => status).join()).toBe(
    "signed,signed,repaired,signed,signed,signed,signed",
  );
});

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
  await setClock("2026-03-01T20:00:00Z");
  const me = await join();
  expect((await me("POST /daily-sign/checkin", undefined, { offset: -300 })).status).toBe(200);
  expect((await me("POST /daily-sign/checkin", undefined, { offset: 480 })).body).toMatchObject({
    signin_streak: 2,
  });
});

test("an invitation rewards both", async () => {
  const me = await join();
  const { body: card } = await me("GET /users/me/card");
  const friend = await join({ invite_code: card.invite_code.toLowerCase() });
  expect((await friend("GET /users/me")).body).toMatchObject({ points: 22 });
  expect((await me("GET /invitations/stats")).body).toEqual({
    total_invited: 1,
    today_invited: 1,
    total_rewarded_points: 2,
  });
  expect((await ask("GET /invitations/stats")).status).toBe(403);
});
