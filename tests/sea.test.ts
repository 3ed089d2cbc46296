/*
 * Checks when the canvas on the home page is redrawn, by comparing its exported pixels over time.
 * `isPainted` waits for the first drawing, and `frames` then tells movement (more than one
 * picture) from rest (exactly one).
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button } from "./steps";

const app = await startApp();

const picture = (page: Page) =>
  page.locator("#homeHeroWave").evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());

/** How many different pictures there are in half a second. */
async function frames(page: Page) {
  // Equal pictures give equal strings and fall together, so five looks give 1 when nothing moves
  // and at most 5.
  const seen = new Set<string>();
  for (let look = 0; look < 5; look++) {
    seen.add(await picture(page));
    await page.waitForTimeout(100);
  }
  return seen.size;
}

const isPainted = (page: Page) => page.locator("#homeHeroWave[data-painted]").waitFor();

test("the sea moves as long as it can be seen", async () => {
  const page = await app.phone();
  await page.goto("/");
  await isPainted(page);
  expect(await frames(page)).toBeGreaterThan(1);
  await button(page, "我的").click();
  await page.locator("#homeHeroWave").waitFor({ state: "hidden" });
  // A hidden canvas can still be exported, so one picture means that the drawing has really
  // stopped.
  expect(await frames(page)).toBe(1);
  await button(page, "首页").click();
  await page.locator("#homeHeroWave").waitFor();
  expect(await frames(page)).toBeGreaterThan(1);
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 1000);
  // Polled because the scrolling takes effect some time after the wheel event.
  await expect.poll(() => frames(page)).toBe(1);
});

test("without motion it is one picture of the hour, also when it gets its room late", async () => {
  const page = await app.phone({ reducedMotion: "reduce" });
  // A fixed time makes the pictures before and after the reload comparable.
  await page.clock.setFixedTime("2026-12-22T12:00+08:00");
  await page.goto("/");
  await isPainted(page);
  const noon = await picture(page);
  expect(await frames(page)).toBe(1);

  await page.addInitScript(() => {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync("#homeHeroWave { display: none }");
    document.adoptedStyleSheets = [sheet];
  });
  await page.reload();
  await page.locator("#homeHeroWave").waitFor({ state: "attached" });
  // Leaves time for a painting that shouldn't happen; checking at once would prove little.
  await page.waitForTimeout(500);
  expect(await page.locator("#homeHeroWave[data-painted]").count()).toBe(0);
  // Gives the canvas its room without a reload, so the app has to notice the change by itself.
  await page.evaluate(() => {
    document.adoptedStyleSheets = [];
  });
  await isPainted(page);
  expect(await frames(page)).toBe(1);
  expect(await picture(page)).toBe(noon);
});
