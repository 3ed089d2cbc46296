/*
 * Drives the two book pages in a browser against one backend that both tests share, each with a
 * phone and an account of its own.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, says, signIn } from "./steps";

const app = await startApp();

test("a fate book is written, sealed and read, and leads on to a chapter of the edition", async () => {
  const page = await app.phone();
  await signIn(page, "book@example.org");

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
  // The heading is there before the scrolling has ended, so its distance from the top of the
  // viewport is polled instead of read once.
  await expect
    .poll(async () => (await page.getByRole("heading", { name: "性格本质" }).boundingBox())?.y)
    .toBeLessThan(300);
});

test("a year's book begins with the year of birth, and ends in the January after it", async () => {
  const page = await app.phone();
  await signIn(page, "year@example.org", "小禾", 2025);
  await page.goto("/pages/fortune-book/index?year=2026");
  await button(page, "2025").tap();
  // With 2025 as the year of birth, the year before it must not be open to choice.
  await expect.poll(() => button(page, "2024").isDisabled()).toBe(true);
  await button(page, "2026").tap();
  await page.getByRole("button", { name: "生成流年玄鉴" }).tap();
  await page.locator("#month-chapter-12").getByRole("button").tap();
  // The twelfth chapter of 2026 falls in January 2027, so one step back has to cross the turn of
  // the year.
  await says(page, "2027年1月");
  await button(page, "‹ 上月").tap();
  await says(page, "2026年12月");
});
