/*
 * Lives through days of check-ins on the daily page. Two clocks are at work, the backend's and the
 * browser's, and a test that goes on to another day has to move both to the same moment. A test
 * first signs somebody in at a fixed morning, then acts on the page, and waits for the network to
 * fall quiet before it jumps in time, injects a fault or counts what is shown.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, says } from "./steps";

const app = await startApp();

const dayMs = 24 * 3_600_000;
const firstMorning = Date.parse("2026-03-02T07:30:00+08:00");

/** Signs a new person in and opens the daily tab, early on a Monday. */
async function wakeUp(email: string) {
  const page = await app.phone();
  await app.clock(new Date(firstMorning).toISOString());
  // Installed before the page is opened, so that the app's code starts out with this time.
  await page.clock.install({ time: firstMorning });
  const { access_token, refresh_token } = await account(page, email);
  await page.addInitScript(
    (tokens) => {
      // This runs again at each reload. Only empty places are filled, or the first tokens would
      // overwrite those that the app has renewed since.
      for (const [key, token] of Object.entries(tokens))
        if (!localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify(token));
    },
    { token: access_token, refresh_token },
  );
  const answers = listen(page);
  // Waiting starts before the page is opened, else a quick answer could be missed.
  const sign = page.waitForResponse(/daily-sign\/today/);
  await page.goto("/pages/daily/index");
  await sign;
  return { page, answers, headers: { Authorization: `Bearer ${access_token}` } };
}

/** Resolves once nothing has been asked or answered for a moment. */
function listen(page: Page) {
  // Requests under way. The listeners have to be attached before the page is opened: the end of a
  // request whose start was not counted would push the number below zero.
  let open = 0;
  let last = 0;
  const count = (change: number) => () => {
    open += change;
    last = Date.now();
  };
  page.on("request", count(1)).on("requestfinished", count(-1)).on("requestfailed", count(-1));
  return async () => {
    // Uses the real time of the test process, not the page's clock, so jumps in the page don't cut
    // the 60 ms of quiet short.
    while (open > 0 || Date.now() - last < 60) await page.waitForTimeout(20);
  };
}

test("sixteen days of the seal: over midnight, past a missed day, to badges and a new realm", async () => {
  const { page, answers } = await wakeUp("daily@example.com");
  const checkIn = async (streak: number) => {
    await button(page, "今日签到").click();
    await says(page, `连签 ${streak} 天`);
  };
  await checkIn(1);
  await page.reload();
  await says(page, "签到成功");
  await says(page, "连签 1 天");

  // Day 9 is left out: it is the missed one.
  for (const day of [2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16]) {
    // The app stays open all night. An answer that comes a day late would be taken for a stolen session.
    await answers();
    // Day 1 is 2 March, so day 2 lies one day later, on 3 March, and the date shown is always the
    // day plus one.
    const morning = firstMorning + (day - 1) * dayMs;
    await app.clock(new Date(morning).toISOString());
    // The page's clock has run on since the last jump, so the step is measured from its present
    // time; steps of a fixed 24 hours would let the two clocks drift apart.
    await page.clock.fastForward(morning - (await page.evaluate(() => Date.now())));
    await says(page, `3月${day + 1}日`);
    expect(await page.getByText("签到成功").count()).toBe(0);

    // After the gap the streak starts again at 1. Mending day 9 brings it to 10, so that day 11 is
    // expected to show 11.
    await checkIn(day === 10 ? 1 : day);
    if (day === 3) await says(page, "获得徽章：初窥门径");
    if (day === 10) {
      await button(page, "补卡").click();
      await says(page, "已恢复连签 10 天");
    }
    if (day === 15) await says(page, "观星者");
  }
});

test("a check-in counts though its sign cannot be read, and a dead backend takes nothing away", async () => {
  const { page, answers } = await wakeUp("lost@example.com");
  await answers();
  // Only the next request for the sign fails; the check-in itself has another path.
  await app.fault("/api/v1/daily-sign/today", "fail");
  await button(page, "今日签到").click();
  await says(page, "签到成功");
  await answers();
  const keyword = page.locator("[data-size=keyword]");
  expect(await keyword.count()).toBe(0);
  // Moves the page's clock on by six seconds, after which the keyword is expected to appear
  // without another tap.
  await page.clock.fastForward(6000);
  const word = await keyword.innerText();

  await app.stopServer();
  const tab = (name: string) => page.getByRole("navigation").getByRole("button", { name }).click();
  await tab("我的");
  await tab("今日");
  await says(page, "有些内容还没取到");
  await says(page, "签到成功");
  expect(await keyword.innerText()).toBe(word);
  await app.startServer();
  await button(page, "重试").click();
  // Only visible copies count, since a page that is hidden but still alive may hold the same text.
  await page.getByText("有些内容还没取到").filter({ visible: true }).waitFor({ state: "detached" });
});

test("a check-in made on another phone is no failure", async () => {
  const { page, answers, headers } = await wakeUp("two-phones@example.com");
  await answers();
  // Goes past the open page, which still offers the check-in. The offset is in minutes: 480 is
  // eight hours, as in the phone's time zone.
  await page.request.post("/api/v1/daily-sign/checkin", { headers: { ...headers, "X-TZ-Offset": "480" } });
  await button(page, "今日签到").click();
  await says(page, "今日已签到");
  await page.locator("[data-size=keyword]").waitFor();
});

test("a missed day that was mended on another phone is not asked about again", async () => {
  const { page, answers } = await wakeUp("mended@example.com");
  await button(page, "今日签到").click();
  await says(page, "连签 1 天");
  await answers();
  // From 2 to 4 March, so that the 3rd is the missed day.
  const later = firstMorning + 2 * dayMs;
  await app.clock(new Date(later).toISOString());
  await page.clock.fastForward(later - (await page.evaluate(() => Date.now())));
  await says(page, "3月4日");
  await button(page, "今日签到").click();
  await button(page, "暂不").click();
  // Taken from storage and not from the sign-in, as the app may have renewed its token over the
  // two days.
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem("token") ?? '""'));
  const headers = { Authorization: `Bearer ${token}`, "X-TZ-Offset": "480" };
  expect((await page.request.post("/api/v1/daily-sign/repair", { headers })).ok()).toBe(true);
  await page.reload();
  // The first day, the mended one and today make three.
  await says(page, "连签 3 天");
  await answers();
  expect(await page.getByText("昨日漏签").count()).toBe(0);
});

test("a guest finds the day without being refused anything", async () => {
  const page = await app.phone();
  const refused: string[] = [];
  page.on("response", (answer) => answer.status() >= 400 && refused.push(answer.url()));
  const answers = listen(page);
  await page.goto("/pages/daily/index");
  for (const text of ["综合运势", "今日宜忌", "今日充电"]) await says(page, text);
  await answers();
  expect(refused).toEqual([]);
  await button(page, "登录后签到").click();
  await page.waitForURL(/login.*from=guard/);
});
