/*
 * Tests the journal, the feed of friends and the wall of badges. Each test signs in through the
 * interface of the server, prepares its data there with direct requests, and only then opens the
 * page under test. An email of its own per account keeps the tests from seeing each other's
 * entries.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, field, says } from "./steps";

const app = await startApp();

/**
 * Gives a phone that is already signed in, and get and post that send the same account's token.
 * Requests made with them bypass the app, so a page that is already open learns of them only by
 * loading again.
 */
async function signedIn(email: string) {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, email);
  await page.addInitScript(
    (pair) => {
      for (const [key, token] of Object.entries(pair)) localStorage.setItem(key, JSON.stringify(token));
    },
    { token: access_token, refresh_token },
  );
  const headers = { Authorization: `Bearer ${access_token}` };
  const get = (path: string) => page.request.get(`/api/v1${path}`, { headers });
  const post = (path: string, data = {}) => page.request.post(`/api/v1${path}`, { data, headers });
  return { page, get, post };
}
/**
 * The second paragraph of a list item holds the content. This reads once and doesn't wait, so
 * callers wait for a text first or poll.
 */
const entries = (page: Page) => page.getByRole("listitem").locator("p:nth-of-type(2)").allTextContents();

test("what was written stays until it is saved, and can be changed and deleted", async () => {
  const { page, post } = await signedIn("journal@example.com");
  // One after the other, as the expected order from newest to oldest depends on it.
  for (let day = 1; day <= 21; day++)
    await post("/growth-journals", { content: `第 ${day} 天`, is_public: false });
  await page.goto("/pages/growth-journal/index");
  const text = field(page, "写下此刻的心境与感悟…");
  await button(page, "记一笔").click();
  // Two spaces and 2000 characters make 2002. The field keeps the first 2000, which leaves 1998
  // characters once the spaces are trimmed.
  await text.fill(`  ${"冬".repeat(2000)}`);
  await page.getByRole("button", { name: "公开给友人" }).click();
  // The first save fails and must leave the text in the field; the second sends it without any new
  // typing.
  await app.fault("/api/v1/growth-journals", "fail");
  await button(page, "保存").click();
  await says(page, "测试故障");
  expect((await text.inputValue()).trim()).toBe("冬".repeat(1998));
  await button(page, "保存").click();
  await says(page, "已保存");
  await text.waitFor({ state: "detached" });

  // There are 22 entries now, more than the first load brings.
  await button(page, "加载更多…").click();
  await says(page, "· 到底啦 ·");
  // From 第 21 天 down to 第 1 天, below the long entry that was written last.
  const days = Array.from({ length: 21 }, (_, index) => `第 ${21 - index} 天`);
  expect(await entries(page)).toEqual(["冬".repeat(1998), ...days]);

  // The last entry is 第 1 天, the oldest; the first one, deleted below, is the long text.
  await button(page, "编辑").last().click();
  await text.fill("第一天");
  await button(page, "保存").click();
  await says(page, "第一天");
  await button(page, "删除").first().click();
  await page.getByRole("alertdialog").getByRole("button", { name: "删除" }).click();
  await says(page, "已删除");
  const left = [...days.slice(0, -1), "第一天"];
  expect(await entries(page)).toEqual(left);
  await page.reload();
  // Of the 21 that are left a reload brings only the first 20, so the edited oldest entry is not
  // among them.
  await expect.poll(() => entries(page)).toEqual(left.slice(0, 20));
});

test("friends read what is shared with them, and nothing else", async () => {
  const { page, post } = await signedIn("reader@example.com");
  const friend = await signedIn("writer@example.com");
  // The reader invites with the writer's code, and the writer has to accept before anything is
  // shared.
  const { invite_code } = await (await friend.get("/users/me/card")).json();
  const { id } = await (await post("/friendships/invite", { invite_code })).json();
  await friend.post(`/friendships/${id}/accept`);
  await friend.post("/growth-journals", { content: "给友人看的", is_public: true });
  await friend.post("/growth-journals", { content: "给自己看的", is_public: false });
  await post("/growth-journals", { content: "我写的", is_public: false });
  await page.goto("/pages/home/index");
  await button(page, "看动态").click();
  await says(page, "给友人看的");
  // The whole list is compared, so both the writer's private entry and the reader's own would be
  // noticed here.
  expect(await entries(page)).toEqual(["给友人看的"]);
  await page.getByRole("tab", { name: "我的" }).click();
  await says(page, "我写的");
});

test("a fourth badge is refused with a word, and the wall stays as it is", async () => {
  const { page, post } = await signedIn("badges@example.com");
  // This brings the badge that is later tried as the fourth.
  await post("/share-logs", { share_type: "kin" });
  await Promise.all(Array.from({ length: 150 }, (_, index) => post(`/collections/${index + 1}`)));
  // Two badges are put on by request, so the one put on through the page is the third and still
  // allowed.
  for (const code of ["collector_10", "collector_50"])
    await post("/gamification/badges/set-equipped", { code, equipped: true });
  await page.goto("/pages/badges/index");
  await button(page, "缘分").click();
  // Reads the labels of the worn badges in the order of the wall.
  const worn = () =>
    page
      .getByRole("list", { name: "佩戴中" })
      .getByRole("img")
      .evaluateAll((all) => all.map((one) => one.ariaLabel));

  await page.getByRole("button", { name: "天命图鉴" }).click();
  await button(page, "佩戴").click();
  await button(page, "取消佩戴").waitFor();
  const three = ["初集星辉", "群星入册", "天命图鉴"];
  expect(await worn()).toEqual(three);
  await page.keyboard.press("Escape");

  await page.getByRole("button", { name: "分享之德" }).click();
  await button(page, "佩戴").click();
  await says(page, "最多佩戴 3 枚徽章");
  // The button must offer wearing again, since a refused badge was never put on.
  await button(page, "佩戴").waitFor();
  expect(await worn()).toEqual(three);
});
