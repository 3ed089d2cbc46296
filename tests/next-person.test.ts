/*
 * Runs the real app in a browser and checks what a change of account, language, script or session
 * does to the open pages, to localStorage and to a second window. Accounts are made with `account`
 * and then signed in through the login form, so the app's own handling of sign-in and sign-out is
 * exercised. The tests share one started app but take a phone each, so a change to the app itself,
 * such as its clock, has to be undone by the test that makes it.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, field, says } from "./steps";

const app = await startApp();

/**
 * The screen to skip comes between the form and home, so its tap has to precede the wait.
 * Returning only once the address contains "home" lets callers go on to tabs or other addresses at
 * once.
 */
async function signIn(page: Page, email: string) {
  await page.goto("/pages/login/index");
  await field(page, "邮箱").fill(email);
  await field(page, "密码").fill("secret12");
  await button(page, "邮箱登录 / 注册").click();
  await button(page, "点击任意处跳过").click();
  await page.waitForURL(/home/);
}

/**
 * Searching inside the navigation keeps a button of the same name on the page itself from being
 * tapped.
 */
const tab = (page: Page, name: string) => page.getByRole("navigation").getByRole("button", { name }).click();

test("nothing of one person reaches the next on the same phone", async () => {
  const page = await app.phone();
  await account(page, "first@example.com", "第一人");
  // Born on the same day they would meet in the app.
  const { access_token } = await account(page, "second@example.com", "第二人", 1990);
  // This request goes to the server and doesn't touch the page's localStorage, so the "warm"
  // looked for at the end has to be put there by the app.
  await page.request.patch("/api/v1/users/me/fortune-style", {
    headers: { Authorization: `Bearer ${access_token}` },
    data: { style: "warm" },
  });

  await signIn(page, "first@example.com");
  await tab(page, "我的");
  await says(page, "第一人");
  // What pages of this person have kept on the phone, and what the phone keeps for everybody.
  await page.evaluate(() => {
    const keep = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value));
    // 1e7 ms is about 2 hours 46 minutes ahead, so the entry can't have run out by the time it is
    // looked for.
    keep("cache:mirror:latest", { data: "第一人", expiresAt: Date.now() + 1e7 });
    keep("cache:kin:latest", { data: "第一人", expiresAt: Date.now() + 1e7 });
    keep("share_card_data", { nickname: "第一人" });
    keep("themeMode", "locked");
    keep("themeLocked", "fendai");
  });

  await button(page, "✎ 修改").click();
  await page.getByRole("button", { name: "出生时辰" }).click();
  await page.getByRole("button", { name: "午 11:00" }).click();
  await says(page, "午时 · 11:00-13:00");
  // It rested on the hour of before.
  const kept = () => ["mirror", "kin"].map((name) => localStorage.getItem(`cache:${name}:latest`));
  // `getItem` gives null only for a missing key, so both entries must be gone, not merely out of
  // date. There is no polling: they have to be removed by the time the new hour shows.
  expect(await page.evaluate(kept)).toEqual([null, null]);
  await button(page, "返回").click();
  await says(page, "午时");

  await button(page, "设置").click();
  await button(page, "退出登录").click();
  // Relies on the confirming button being the last one in the dialog.
  await page.getByRole("alertdialog").getByRole("button").last().click();
  await page.waitForURL(/login/);
  await signIn(page, "second@example.com");
  // Each tab is opened so that its page has a chance to show or store something left of the first
  // person before the search below.
  for (const name of ["今日", "玄鉴", "契宿", "我的"]) await tab(page, name);
  await says(page, "第二人");

  // Storage and page are joined into one string, so a single search finds the name in either. JSON
  // leaves Chinese characters unescaped.
  const left = await page.evaluate(() => JSON.stringify(localStorage) + document.body.innerHTML);
  expect(left).not.toContain("第一人");
  // Guards the other side: emptying the whole storage at sign-out would pass the line before, but
  // would lose the phone's theme.
  expect(left).toContain("fendai");
  // Stored values are JSON, so the quotes belong to the expected string.
  expect(await page.evaluate(() => localStorage.getItem("fortune_style"))).toBe('"warm"');
});

test("a new language is on the open page and the tabs at once", async () => {
  const page = await app.phone();
  await page.goto("/pages/settings/index");
  // The browser sets `timeOrigin` anew for every document, so the same number at the end proves
  // that the language changed without a reload.
  const started = await page.evaluate(() => performance.timeOrigin);
  await page.getByRole("button", { name: "English" }).click();
  await page.getByRole("heading", { name: "Settings" }).waitFor();
  expect(
    await page.evaluate(() => [document.documentElement.lang, document.documentElement.className]),
  ).toEqual(["en", expect.stringContaining("lang-en")]);
  await button(page, "Back").click();
  await page.getByRole("navigation").getByText("Same Stars").waitFor();
  expect(await page.title()).toBe("Lumivar");
  expect(await page.evaluate(() => performance.timeOrigin)).toBe(started);
});

test("the traditional script leaves names and entries as they were written", async () => {
  const page = await app.phone();
  const { access_token } = await account(page, "script@example.com", "云里");
  // Several of these characters, such as 后, 里, 干 and 面, have other traditional forms in this
  // sense, so a conversion of the entry would show.
  await page.request.post("/api/v1/growth-journals", {
    headers: { Authorization: `Bearer ${access_token}` },
    data: { content: "后天在家里吃干面", is_public: false },
  });
  await signIn(page, "script@example.com");
  // Set after the sign-in and read by the full page load that follows.
  await page.evaluate(() => localStorage.setItem("lang_pref", '"zh-Hant"'));
  await page.goto("/pages/home/index");
  await says(page, "星主云里");
  // Shows that the traditional script is really on; without this an unchanged name would prove
  // nothing.
  await says(page, "黃曆");
  await page.goto("/pages/growth-journal/index");
  await says(page, "后天在家里吃干面");
});

test("signing out in one window signs out the other", async () => {
  const page = await app.phone();
  await account(page, "two@example.com", "两扇窗");
  await signIn(page, "two@example.com");
  // A page of the same context shares localStorage, so this window is signed in without the form.
  const other = await page.context().newPage();
  await other.goto("/pages/me/index");
  await says(other, "两扇窗");

  // Has to be read before signing out, while the storage still holds it.
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem("token") ?? "null"));
  await page.goto("/pages/settings/index");
  await button(page, "退出登录").click();
  await page.getByRole("alertdialog").getByRole("button").last().click();
  await other.waitForURL(/login/);
  // Nor is the session of use to anybody who has copied it.
  const headers = { Authorization: `Bearer ${token}` };
  // Polled because the server may end the session a moment after the windows have moved to the
  // login page.
  await expect.poll(async () => (await page.request.get("/api/v1/users/me", { headers })).status()).toBe(401);
});

test("two windows that renew the session at the same time both stay signed in", async () => {
  const page = await app.phone();
  await account(page, "renew@example.com", "常来");
  await signIn(page, "renew@example.com");
  const other = await page.context().newPage();
  await other.goto("/pages/home/index");

  // Moves the app's clock 2 × 3,600,000 ms ahead while both windows hold the same session.
  await app.clock(new Date(Date.now() + 2 * 3600_000).toISOString());
  try {
    await Promise.all([page, other].map((window) => tab(window, "我的")));
    await Promise.all([page, other].map((window) => says(window, "常来")));
    expect([page.url(), other.url()].join(" ")).not.toContain("login");
  } finally {
    // In `finally`, so that a failure above doesn't leave later tests with the shifted clock.
    await app.clock(null);
  }
});
