import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, says } from "./steps";

const app = await startApp();

test("a fate book is written, sealed and read, and leads on to a chapter of the edition", async () => {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "book@example.org");
  await page.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
    },
    { token: access_token, refresh_token, splash_seen: true },
  );

  await page.goto("/pages/fate-book/index");
  await page.getByRole("button", { name: "生成玄鉴精要" }).tap();
  await says(page, "盖印封卷");
  await says(page, "你的命格底色");
  await page.getByText("你的财富密码").scrollIntoViewIfNeeded();
  await says(page, "已读完玄鉴");
  expect(
    await page.evaluate(() => JSON.parse(localStorage.getItem("fateBookReadKeys") ?? "[]")),
  ).toHaveLength(5);

  await page.getByRole("button", { name: /典藏版深读/ }).tap();
  const chapter = page.getByRole("button", { name: /^二\s*性格本质/ });
  await chapter.tap();
  await page.getByRole("heading", { name: "性格本质" }).waitFor();
  await expect
    .poll(async () => (await page.getByRole("heading", { name: "性格本质" }).boundingBox())?.y)
    .toBeLessThan(300);
});
