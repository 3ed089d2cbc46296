/*
 * Makes single requests fail and checks that pages say so instead of claiming that something is
 * empty or was never filled in. Each test signs in first and sets the faults afterwards, so that
 * the sign-in isn't hit. A tap on 重试 must then bring what was lacking.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, says, signIn } from "./steps";

const app = await startApp();
/**
 * The given number of requests to this path will fail; 0 calls off those that are left.
 */
const fail = (path: string, times = 1) => app.fault(`/api/v1/${path}`, "fail", times);

async function visitor(email: string) {
  const page = await app.phone();
  await signIn(page, email);
  return page;
}

test("the daily tab names what it lacks, and one tap brings all of it", async () => {
  const page = await visitor("daily-lack@example.com");
  await fail("daily-sign/history", 2);
  await fail("daily-fortune");
  await page.goto("/pages/daily/index");
  await says(page, "还没取到：本周签到、今日运书");
  // Both parts named in the message must come back with this one tap.
  await button(page, "重试").click();
  await says(page, "今日运书");
  // The marked day belongs to the week of check-ins, so its presence shows that the history has
  // arrived.
  await page.locator("[aria-current=date]").waitFor();
  expect(await page.getByText("还没取到").count()).toBe(0);
});

test("whoever has given their birth date is not asked for it, whatever fails", async () => {
  const page = await visitor("mirror-lack@example.com");
  await fail("celebrities/match");
  await page.goto("/pages/mirror/index");
  await says(page, "有些内容还没取到");
  await says(page, "尚未生成，点击查看");
  // An absent text is proved only after the page has finished, hence the waits for visible text
  // before this count.
  expect(await page.getByText(/尚未生成命盘|完善出生/).count()).toBe(0);
  await button(page, "重试").click();
  await says(page, "四柱八字");

  await fail("fate-books/fate-book-x2/generate", 3);
  await page.goto("/pages/fate-book-x2/index");
  await button(page, "重试").waitFor();
  // The retry button may come before the last answer; with the network quiet, nothing can still
  // bring up the wrong request.
  await page.waitForLoadState("networkidle");
  expect(await page.getByText("完善生辰").count()).toBe(0);

  await fail("users/me", 3);
  await page.goto("/pages/zodiac-detail/index");
  await button(page, "重试").waitFor();
  expect(await page.getByText("完善生日资料").count()).toBe(0);
});

test("a profile that cannot be read still leads to the settings", async () => {
  const page = await visitor("me-lack@example.com");
  // Only the card fails, so the page has to show a nameless user and keep its other entries
  // working.
  await fail("users/me/card");
  await page.goto("/pages/me/index");
  await says(page, "匿名用户");
  await says(page, "有些内容还没取到");
  await page.getByRole("button", { name: "设置" }).click();
  await page.waitForURL(/pages\/settings/);
});

// The last value is the text for a list that is truly empty, which would be untrue while the
// request has failed.
test.each([
  { name: "talisman", path: "talismans/today", nothing: "今日尚未请符" },
  { name: "push", path: "push/logs", nothing: "暂无推送记录" },
])("what $path didn't give isn't called empty", async ({ name, path, nothing }) => {
  const page = await visitor(`${name}-lack@example.com`);
  await fail(path, 2);
  await page.goto(`/pages/${name}/index`);
  await button(page, "重试").waitFor();
  expect(await page.getByText(nothing).count()).toBe(0);
  // The page may have used up one failure or both; calling off the rest lets the retry succeed
  // either way.
  await fail(path, 0);
  await button(page, "重试").click();
  // Now the server has answered, and the same words are right.
  await says(page, nothing);
});
