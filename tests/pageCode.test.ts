/*
 * Checks how the app copes when a page's code or styles don't arrive, and that each route can be
 * opened by its address. Failures are made at the network: aborted requests, no connection, or a
 * 404 together with a changed start page. `home` counts document loads in sessionStorage, which
 * outlives a reload, so a quiet second attempt can be told from a fresh start of the app. It has
 * to be called before the first `goto`, or that load isn't counted.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { routes } from "#/shell/routes";
import { startApp } from "./app";

const app = await startApp();

const me = "**/assets/me-*.js*";
const route = (page: Page) => page.evaluate(() => location.pathname.slice(1));

async function home() {
  const page = await app.phone();
  // Runs at the start of each document: the first load turns nothing into 1, a reload turns 1 into
  // 2.
  await page.addInitScript(() =>
    sessionStorage.setItem("starts", `${Number(sessionStorage.starts ?? 0) + 1}`),
  );
  return page;
}
async function tapMe(page: Page) {
  await page.goto("/");
  await page.getByRole("navigation").getByText("我的").tap();
}
const starts = (page: Page) => page.evaluate(() => Number(sessionStorage.starts));

test.each([me, "**/assets/me-*.css"])("a page opens even if %s fails once", async (file) => {
  const page = await home();
  // Only the first request is aborted. The next one gets through, and a count of 1 below shows
  // that no reload was needed.
  await page.route(file, (request) => request.abort(), { times: 1 });
  await tapMe(page);
  await expect.poll(() => route(page)).toBe("pages/me/index");
  expect(await starts(page)).toBe(1);
});

test("without a connection the page in view stays and says why; later the tap works", async () => {
  const page = await home();
  await page.goto("/");
  // The app must be up before the connection is cut, or there would be no page in view to keep.
  await page.getByRole("navigation").waitFor();
  await page.context().setOffline(true);
  await page.getByRole("navigation").getByText("我的").tap();
  await page.getByText("网络错误").waitFor();
  expect(await route(page)).toBe("pages/home/index");
  await page.context().setOffline(false);
  await page.getByRole("navigation").getByText("我的").tap();
  await expect.poll(() => route(page)).toBe("pages/me/index");
});

test("after an update the app starts anew, once, with the page on top", async () => {
  const page = await home();
  // Fails on each request, so a fresh start doesn't help either, and the app has to stop at the
  // message instead of starting again and again.
  await page.route(me, (request) => request.fulfill({ status: 404 }));
  // What the server sends once another build has taken its place.
  await page.route(`${app.address}/`, (request) =>
    request.request().resourceType() === "fetch"
      ? request.fulfill({ contentType: "text/html", body: '<script type="module" src="/assets/new.js">' })
      : request.continue(),
  );
  await tapMe(page);
  await expect.poll(() => starts(page)).toBe(2);
  await page.getByText("网络错误").waitFor();
  expect(await route(page)).toBe("pages/me/index");
  await page.unroute(me);
  const retry = page.getByRole("button", { name: "重试" });
  await retry.tap();
  await retry.waitFor({ state: "detached" });
});

test("every route opens by its address, and a reload keeps it", async () => {
  // A queue shared by four phones. `pop` runs without a pause, so no two of them get the same
  // route.
  const left = Object.keys(routes);
  // Has to be changed along with the route table.
  expect(left).toHaveLength(48);
  const wrong: string[] = [];
  const phones = [1, 2, 3, 4].map(async () => {
    const page = await app.phone();
    page.on("pageerror", (error) => wrong.push(String(error)));
    for (let next = left.pop(); next; next = left.pop()) {
      await page.goto(`/${next}?from=address`);
      for (const again of [false, true]) {
        if (again) await page.reload();
        // Some pages send a guest on to sign in.
        const view = page.locator(`[data-route="${next}"], [data-route="pages/login/index"]`);
        // A timeout is noted rather than thrown, so one empty page doesn't keep the remaining
        // routes from being tried.
        await view
          .filter({ visible: true, hasText: /\S/ })
          .first()
          .waitFor({ timeout: 5000 })
          .catch(() => wrong.push(`${next} is empty`));
      }
    }
  });
  await Promise.all(phones);
  expect(wrong).toEqual([]);
}, 120_000);
