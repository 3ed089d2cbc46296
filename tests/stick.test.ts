/*
 * Draws a stick by shaking the phone, reloads, then draws again, once with a failing backend and
 * once with success. The requests are counted along the way, so the order of the steps decides the
 * number expected at the end.
 */
import { expect, test } from "vitest";
import { startApp } from "./app";
import { account, button, says } from "./steps";

const app = await startApp();

test("a stick shaken out of the tube stays for the day, also when another one can't be drawn", async () => {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "stick@example.com");
  await page.addInitScript(
    (tokens) => {
      for (const [key, token] of Object.entries(tokens)) localStorage.setItem(key, JSON.stringify(token));
    },
    { token: access_token, refresh_token },
  );
  const draws: string[] = [];
  page.on("request", (request) => request.url().includes("/divinations/draw") && draws.push(request.url()));
  const shake = () =>
    page.evaluate(() =>
      dispatchEvent(new DeviceMotionEvent("devicemotion", { acceleration: { x: 9, y: 0, z: 0 } })),
    );
  const skip = () => button(page, "点击任意处跳过").click();

  await page.goto("/pages/divination/index");
  await button(page, "摇动手机或点击按钮").click();
  await says(page, "摇动手机即可求签");
  // The second shake comes while the first is still being handled and must not draw another stick.
  await shake();
  await shake();
  await says(page, "签筒摇晃中…");
  await skip();
  const sign = page.locator("main h2").first();
  const name = await sign.innerText();
  await page.reload();
  expect(await sign.innerText()).toBe(name);

  await button(page, "✨ 求大师解签").click();
  await says(page, "大师已结合你的命格解读此签");
  const reading = page.getByText("签中一景");
  await reading.waitFor();

  const redraw = async () => {
    await button(page, "再抽一签").click();
    // The dialog's button has the same name as the one that opened it, so it is looked up inside
    // the dialog.
    await page.getByRole("alertdialog").getByRole("button", { name: "再抽一签" }).click();
    await skip();
  };
  await app.fault("/api/v1/divinations/draw", "fail");
  await redraw();
  await reading.waitFor();
  expect(await sign.innerText()).toBe(name);

  await redraw();
  await says(page, "今日已抽 2 次");
  // count doesn't wait, so the new total has to be on the screen first.
  expect(await reading.count()).toBe(0);
  // One for both shakes, one that failed and one that worked make 3; the reload adds none. The
  // screen says 2, as the failed one doesn't count.
  expect(draws).toHaveLength(3);

  const last = (await sign.innerText()).split(" ")[0] ?? "";
  await page.goto("/pages/daily/index");
  await says(page, last);
});
