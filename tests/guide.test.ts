/*
 * Walks through the guide in English: a wish opens its chapter, Next goes one further, and a
 * single Back returns to the list of wishes. Titles are polled because the chapter changes some
 * time after the tap.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button } from "./steps";

const app = await startApp();

test("a wish leads to its chapter, and back leads out of the guide however far one has read", async () => {
  const page = await app.phone({ locale: "en-US" });
  const title = page.locator("h2").filter({ visible: true }).first();
  await page.goto("/pages/user-guide/index");
  await page.getByRole("button", { name: /^How to use this guide/ }).tap();
  // The \D keeps names that end in 114 or 214 from matching as well.
  const wishes = page.getByRole("button", { name: /\D14$/ });
  await wishes.tap();
  await expect.poll(() => title.textContent()).toBe("Questions and answers");

  await page.getByRole("button", { name: /^Next/ }).tap();
  await expect.poll(() => title.textContent()).toBe("Glossary");
  // For a moment the page that leaves is there too.
  await expect.poll(() => button(page, "‹ Back").count()).toBe(1);
  expect(await page.getByRole("button", { name: /^Next/ }).isDisabled()).toBe(true);
  await button(page, "‹ Back").tap();
  await wishes.waitFor();

  // An address of another edition.
  await page.goto("/pages/user-guide-chapter/index?ch=ug-ch-99");
  await expect.poll(() => title.textContent()).toBe("How to use this app");
  expect(await page.getByRole("button", { name: /Previous/ }).isDisabled()).toBe(true);
});
