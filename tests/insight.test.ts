/*
 * Runs the reading tools against a server that is made to fail or to answer late. While the
 * compatibility answer is still on its way, another tool is used, and each tab may show its own
 * result only. After a restart the history has to bring back a reading together with its question.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, field, says } from "./steps";

const app = await startApp();

test("each tool waits for its own answer, and the history gives it back with what was asked", async () => {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "tools@example.com");
  // Runs before the page's own scripts at every load, so the app finds the tokens each time it
  // starts.
  await page.addInitScript(
    (pair) => {
      for (const [key, token] of Object.entries(pair)) localStorage.setItem(key, JSON.stringify(token));
      localStorage.setItem("splash_seen", "true");
    },
    { token: access_token, refresh_token },
  );
  // A link to one's own chart tells no gender.
  await page.goto("/pages/insight-detail/index?type=bazi&birth_year=1994&birth_month=7&birth_day=18");
  await page.getByRole("button", { name: "女", pressed: true }).waitFor();
  await page.goto("/pages/insight-detail/index?type=compatibility&relationship_type=lover");
  await button(page, "开始解读").click();
  await says(page, "请先选择出生日期");
  // The date is chosen in three lists, and exact keeps 2日 from matching 12日 and 22日 too.
  for (const [part, choice] of [
    ["出生年份", "1990年"],
    ["出生月份", "3月"],
    ["出生日期", "2日"],
  ] as const) {
    await page.getByRole("button", { name: part }).click();
    await page.getByRole("option", { name: choice, exact: true }).click();
  }

  // After the failure the chosen year must still stand there and the button must be usable for a
  // second try.
  await app.fault("/api/v1/insights/compatibility", "fail");
  await button(page, "开始解读").click();
  await says(page, "1990年");
  await page.getByRole("button", { name: "开始解读", disabled: false }).waitFor();

  // Compatibility is asked first but answered late, so its text must wait in its own tab while the
  // other tool shows a result.
  await app.fault("/api/v1/insights/compatibility", "slow");
  await button(page, "开始解读").click();
  await page.getByRole("tab", { name: "六爻" }).click();
  await field(page, "你的问题").fill("要不要搬家？");
  await button(page, "开始解读").click();
  await page.getByRole("button", { name: "跳过" }).click();
  await says(page, "本卦");
  expect(await page.getByText("它量不出来").count()).toBe(0);
  await page.getByRole("tab", { name: "合盘" }).click();
  await says(page, "它量不出来");
  expect(await page.getByText("本卦").count()).toBe(0);

  // Restart and fresh page load rule out an answer that was merely held in memory.
  await app.stopServer();
  await app.startServer();
  await page.goto("/pages/insight-history/index");
  await page.getByRole("button", { name: "六爻", exact: true }).click();
  await page.getByRole("button", { name: "要不要搬家？" }).click();
  await says(page, "历史记录 · 要不要搬家？");
  await says(page, "本卦");
  // A reading from the history is shown as it was and offers no new start.
  expect(await button(page, "开始解读").count()).toBe(0);
});
