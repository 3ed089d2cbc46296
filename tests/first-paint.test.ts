/*
 * Checks which theme class stands on the root element while every script request is aborted, first
 * with nothing stored on a Christmas morning and then with a theme the reader has locked.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";

const app = await startApp();

test("before the app's script runs, the page has the paper of the festival or of the reader's choice", async () => {
  const page = await app.phone();
  await page.route(/\.js$/, (route) => route.abort());
  await page.clock.setFixedTime(new Date(new Date().getFullYear() + 1, 11, 25, 10));
  const theme = async () => {
    await page.goto("/");
    return page.evaluate(() => document.documentElement.className);
  };
  expect(await theme()).toBe("theme-christmas");
  await page.evaluate(() => {
    // Stored values are JSON, so the inner quotes belong to the text.
    localStorage.setItem("themeMode", '"locked"');
    localStorage.setItem("themeLocked", '"xuanye"');
  });
  expect(await theme()).toBe("theme-xuanye");
});
