/*
 * Follows the home page as a guest and then as a member whose birthday begins while the page is
 * open. The second test is one long story: each step builds on the check-in, the open section and
 * the scroll place left by the step before. Phone and server keep separate clocks, so the test
 * moves both over midnight before it expects birthday words.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, says, signIn } from "./steps";

const app = await startApp();

const tab = (page: Page, name: string) => page.getByRole("navigation").getByRole("button", { name }).click();
const scroller = (page: Page) => page.locator('[data-route="pages/home/index"]');

/** Phone and backend live in the same moment. */
async function setClock(page: Page, moment: string) {
  await app.clock(moment);
  await page.clock.setSystemTime(new Date(moment));
}

test("a guest finds the day there, and no complaint", async () => {
  const page = await app.phone();
  await page.goto("/");
  await says(page, "今日黄历");
  await button(page, "告诉我们你的生日").waitFor();
  // The second click comes at once, and the single dialog that closes below shows that it opened
  // no other.
  await page.getByRole("button", { name: "查一查" }).dblclick();
  await page.waitForTimeout(500);
  await page.getByRole("dialog").getByRole("button", { name: "关闭" }).click();
  // Neither a toast nor a line about what is missing.
  expect((await page.getByRole("status").allInnerTexts()).join("")).toBe("");
});

test("from the evening before a birthday into the day itself, without a connection and back", async () => {
  const page = await app.phone();
  const evening = "2027-07-17T23:58:40+08:00";
  await page.clock.install({ time: new Date(evening) });
  await app.clock(evening);
  await signIn(page, "home@example.com");

  await page.goto("/");
  await says(page, "晚安，星主阿澈");
  await says(page, "距你生日 1 天");
  // The book was written meanwhile.
  await says(page, "本命寄语");
  await page.getByRole("button", { name: "藏经阁" }).click();
  await button(page, "签到").click();
  await says(page, "今日已签到 · 连签 1 天");

  // What is open and where one was outlives a look at another tab, and nothing blinks.
  const place = await scroller(page).evaluate((element) => element.scrollTop);
  // Were the page still at its top, the comparison after the return would pass even if the place
  // had been lost.
  expect(place).toBeGreaterThan(300);
  await tab(page, "我的");
  // With answers held up, what the tab shows right after the return can only be what it kept.
  await app.fault("/api/v1/", "slow", 20);
  await tab(page, "首页");
  expect(await scroller(page).evaluate((element) => element.scrollTop)).toBe(place);
  expect(await page.getByText("命理知识库").isVisible()).toBe(true);
  await app.fault("/api/v1/", "slow", 0);

  await setClock(page, "2027-07-18T00:00:20+08:00");
  // This fires the timers of the next 61 seconds, so the open page can notice the new day without
  // a reload.
  await page.clock.runFor(61_000);
  await says(page, "生日快乐");
  // After midnight today counts as unsigned, yet yesterday's streak of 1 still stands.
  await says(page, "今日未签 · 连签 1 天");
  await button(page, "领取生日福利").click();
  await says(page, "生日福利 +50 积分");
  await button(page, "今年已领取").waitFor();

  await app.stopServer();
  // Leaving the tab and coming back makes home ask a server that is down; the greeting must stay
  // beside the complaint.
  await tab(page, "我的");
  await tab(page, "首页");
  await says(page, "有些内容还没取到");
  await says(page, "生日快乐");
  await app.startServer();
  await app.clock("2027-07-18T00:05:00+08:00");
  await button(page, "重试").click();
  // The filter leaves out pages that are merely covered, so the wait ends once no visible
  // complaint is left.
  await page.getByText("有些内容还没取到").filter({ visible: true }).waitFor({ state: "detached" });
});
