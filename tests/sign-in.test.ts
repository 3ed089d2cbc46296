/*
 * Plays signing up and signing in on a phone, against one app that the tests here share. The form
 * is filled by touch and typing, then stored takes the token the page has kept and asks the
 * backend, so a test sees what was saved and not only what the screen shows. Accounts live on
 * between tests, so each has its own email.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { UserProfile } from "#/contract/user";
import { startApp } from "./app";
import { account, button, field, says } from "./steps";

const app = await startApp();

async function openForm(page: Page, mode: "登录" | "注册") {
  await page.goto("/pages/login/index");
  await button(page, mode).click();
}

/**
 * The row is found by part of its name, the option only by all of it: "1日" would otherwise match
 * "11日", "21日" and "31日" too.
 */
async function choose(page: Page, row: string, choice: string) {
  await page.getByRole("button", { name: row }).click();
  await page.getByRole("option", { name: choice, exact: true }).click();
}

/** What the backend keeps about the person signed in on this phone. */
async function stored(page: Page): Promise<UserProfile> {
  // The page keeps its token as JSON. Without one this gives null, and the request goes out with
  // "Bearer null".
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem("token") ?? "null"));
  const answer = await page.request.get("/api/v1/users/me", {
    headers: { Authorization: `Bearer ${token}` },
  });
  return answer.json();
}

test("a guest who was sent here can look around first", async () => {
  const page = await app.phone();
  await page.goto("/pages/me/index");
  await button(page, "去登录").click();
  await page.waitForURL(/login/);
  await button(page, "先逛逛").click();
  await page.waitForURL(/home/);
});

test("from an empty form to one's own chart, and still signed in after a reload", async () => {
  const page = await app.phone();
  await openForm(page, "注册");
  await field(page, "你的昵称").fill("阿澈");
  await field(page, "邮箱").fill("ache@example.com");
  await field(page, "密码").fill("secret12");
  await choose(page, "出生年份", "1994年");
  await choose(page, "出生月份", "7月");
  await choose(page, "出生日期", "18日");
  await choose(page, "出生时辰", "巳时 09:00-11:00");
  await page.getByRole("checkbox").check();

  // Gender is still open here: the first submit has to stop at that message, and the second goes
  // through with the other fields untouched.
  await button(page, "邮箱登录 / 注册").click();
  await says(page, "请先选择性别");
  await page.getByRole("button", { name: "女" }).click();
  await button(page, "邮箱登录 / 注册").click();
  await says(page, "体验积分");

  // Whoever reads the terms meanwhile is left in peace.
  await button(page, "《用户协议》").click();
  await page.waitForURL(/about/);
  // There is no event for a page that stays where it is, so time has to pass before the address is
  // checked.
  await page.waitForTimeout(3500);
  expect(page.url()).toContain("about");
  await page.goBack();

  await page.waitForURL(/reveal/);
  await button(page, "点击任意处跳过").click();
  await button(page, "乙木").click();
  await says(page, "木主生长与仁厚");
  await button(page, "知道了").click();
  // The choice 巳时 09:00-11:00 is kept as the hour it begins with, 9. The avatar was never picked
  // on the way.
  expect(await stored(page)).toMatchObject({ birth_hour: 9, avatar: "preset:doctor_female" });

  await page.getByRole("button", { name: "开启我的本命玄鉴" }).click();
  await page.waitForURL(/mirror/);
  await page.reload();
  expect((await stored(page)).nickname).toBe("阿澈");
});

test("a wrong password or a dead backend keeps all that was typed", async () => {
  const page = await app.phone();
  await account(page, "back@example.com");
  await openForm(page, "登录");
  await field(page, "邮箱").fill("back@example.com");
  await field(page, "密码").fill("wrong-one");
  const submit = button(page, "邮箱登录 / 注册");
  await submit.click();
  await says(page, "邮箱或密码不正确");
  expect(await field(page, "密码").inputValue()).toBe("wrong-one");

  await field(page, "密码").fill("secret12");
  // The password is right by now, so this submit fails for want of a server. After the restart the
  // same form is sent again with nothing retyped, and the account must have outlived the stop.
  await app.stopServer();
  await submit.click();
  await says(page, "网络请求失败");
  await app.startServer();
  expect(await field(page, "邮箱").inputValue()).toBe("back@example.com");
  await submit.click();
  await page.waitForURL(/splash/);
  await says(page, "阿澈");
  await page.waitForURL(/home/, { timeout: 8000 });
});

test("the register tab opens an account that is there already, says so, and changes nothing in it", async () => {
  const page = await app.phone();
  const { access_token } = await account(page, "twice@example.com");
  // Gives the account an avatar that the form never sends, so that an overwritten profile would
  // show at the end.
  await page.request.patch("/api/v1/users/me", {
    headers: { Authorization: `Bearer ${access_token}` },
    data: { avatar: "preset:animal_cat" },
  });
  await openForm(page, "注册");
  await field(page, "你的昵称").fill("另一个名字");
  await field(page, "邮箱").fill("twice@example.com");
  await field(page, "密码").fill("wrong-one");
  await choose(page, "出生年份", "1990年");
  await choose(page, "出生月份", "1月");
  await choose(page, "出生日期", "1日");
  await page.getByRole("button", { name: "男" }).click();
  await page.getByRole("checkbox").check();
  await button(page, "邮箱登录 / 注册").click();
  await says(page, "已经注册过");
  expect(await field(page, "你的昵称").inputValue()).toBe("另一个名字");
  await field(page, "密码").fill("secret12");
  await button(page, "邮箱登录 / 注册").click();
  await says(page, "你已经有账号了");
  await page.waitForURL(/splash/);
  // The form said 另一个名字, 男 and 1990. Finding the values from before proves that signing in left
  // them alone.
  expect(await stored(page)).toMatchObject({
    nickname: "阿澈",
    gender: "female",
    avatar: "preset:animal_cat",
    birth_year: 1994,
  });
});
