/*
 * Picks tarot cards by tapping computed points on the wheel and compares them with the reading
 * that follows. Names and sides are read from the places before the reading starts, since they are
 * what it is checked against. The second test asks a medical question, which has to be answered
 * before a card or coin comes into play.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, says, signIn } from "./steps";

const app = await startApp();

/** A card on the wheel lies almost wholly under others: only a strip at its outer corner can be touched. */
async function touch(page: Page, position: number) {
  const wheel = await page.locator("[data-dealt]").boundingBox();
  if (!wheel) throw new Error("No wheel");
  // Positions run from 0 to 77, about 0.076 radians apart. The last one ends 96 / 244, about 0.39
  // radians, short of the full turn.
  const angle = (position * (2 * Math.PI - 96 / 244)) / 77;
  // Lengths are for a wheel 654 wide, and size scales them to the real one. Angle 0 points
  // straight down: position 0 is touched 300 below the centre and 42 to its left, and higher
  // positions go round by the right.
  const [across, outwards, size] = [-42, 300, wheel.width / 654];
  await page.touchscreen.tap(
    wheel.x + wheel.width / 2 + (outwards * Math.sin(angle) + across * Math.cos(angle)) * size,
    wheel.y + wheel.height / 2 + (outwards * Math.cos(angle) - across * Math.sin(angle)) * size,
  );
}

test("the cards in the places are the cards of the reading", async () => {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "tarot@example.com");
  await page.addInitScript(
    (tokens) => {
      for (const [key, token] of Object.entries(tokens)) localStorage.setItem(key, JSON.stringify(token));
    },
    { token: access_token, refresh_token },
  );
  await page.goto(
    `/pages/insight-detail/index?type=tarot&question=${encodeURIComponent("我该不该换工作？")}`,
  );
  await button(page, "开始解读").click();
  const places = page.locator("#tarot-picking ol > li");
  const drawn = () => places.allInnerTexts();

  for (const position of [9, 40, 62]) await touch(page, position);
  await says(page, "已选 3 / 3 张");
  const before = await drawn();
  await places.first().getByRole("button").click();
  await says(page, "已选 2 / 3 张");
  await touch(page, 20);
  await says(page, "已选 3 / 3 张");
  const names = (texts: string[]) => texts.map((text) => text.split(/\s+/)[0]);
  // Taking the first of [a, b, c] away moves the others up, and the new card goes last: [b, c, d].
  // So the first two now must be the last two from before.
  expect(names(await drawn()).slice(0, 2)).toEqual(names(before).slice(1));

  await button(page, "重新洗牌").click();
  await says(page, "已选 0 / 3 张");
  // touch measures the wheel, so the cards must have been dealt again.
  await page.locator("[data-dealt]").waitFor();
  // The fourth touch is one more than there are places. Once the second place is emptied, 50 is
  // touched again and the count must be back at three.
  for (const position of [77, 5, 33, 50]) await touch(page, position);
  await places.nth(1).getByRole("button").click();
  await touch(page, 50);
  await says(page, "已选 3 / 3 张");
  const cards = (await drawn()).map((text) => text.split(/\s+/).filter(Boolean));

  await button(page, "开始解读").click();
  await says(page, "牌阵·三牌时序");
  const read = page.locator("li", { has: page.locator("h3") });
  expect(await read.count()).toBe(3);
  for (const [place, [name = "", side = ""]] of cards.entries()) {
    expect(await read.nth(place).locator("h3").innerText()).toBe(name);
    expect(await read.nth(place).innerText()).toContain(side);
  }
});

test("nobody picks ten cards to be told to see a doctor", async () => {
  const page = await app.phone();
  await signIn(page, "tarot-doctor@example.com");
  await page.goto(
    `/pages/insight-detail/index?type=tarot&question=${encodeURIComponent("停掉降压药行不行")}`,
  );
  await button(page, "开始解读").click();
  await says(page, "先别停，问过开药的医生再说。");
  expect(await page.locator("#tarot-picking").count()).toBe(0);
  await page.getByRole("tab", { name: "六爻" }).click();
  await button(page, "开始解读").click();
  // The coins stop at once, and no message lies over the numbers to call.
  await says(page, "现在就打 120");
  // A late message would need time to appear, and count looks only once.
  await page.waitForTimeout(1200);
  expect(await page.getByText("已存入命盘").count()).toBe(0);
  expect(await page.getByText("本卦").count()).toBe(0);
});
