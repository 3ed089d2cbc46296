/*
 * Provokes races between answers on the page that matches a person. One request is held by hand,
 * others are slowed by the server, and meanwhile somebody else is asked for. After every late
 * answer the name on screen, the copy in local storage and the words must still belong to the same
 * person.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { CelebrityMatch } from "#/contract/celebrity";
import { startApp } from "./app";
import { account, button, says } from "./steps";

const app = await startApp();

/** The person whom the leaf names, with the one whose words and snapshot lie beside the name. */
async function shown(page: Page) {
  const name = await page.locator("h3").innerText();
  // The stored copy is read as well because a late answer could overwrite it while the heading
  // stays right.
  const { match } = await page.evaluate(
    () => JSON.parse(localStorage.getItem("cache:kin:latest") ?? "{}").data as { match: CelebrityMatch },
  );
  return { name, kept: match.celebrity?.name_cn, words: match.compliment };
}

test("whoever is asked for last is shown, kept and spoken of, however late the others come", async () => {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "kin@example.com");
  await page.addInitScript(
    (tokens) => {
      for (const [key, token] of Object.entries(tokens)) localStorage.setItem(key, JSON.stringify(token));
    },
    { token: access_token, refresh_token },
  );
  // Counts the answers to requests with refresh=false. It is set to 0 before each wait, so that
  // earlier answers don't count.
  let late = 0;
  page.on("response", (answer) => {
    if (/match\?refresh=false/.test(answer.url())) late++;
  });
  const name = (text: string) => page.locator("h3", { hasText: text });
  // Fails if screen and stored copy name different people, and otherwise returns the name for the
  // next comparison.
  const consistent = async () => {
    const { name, kept, words } = await shown(page);
    expect(kept).toBe(name);
    await says(page, words ?? "");
    return name;
  };
  const another = async () => {
    const before = (await shown(page)).name;
    // The second click falls into the time in which the first is still being answered.
    await button(page, "换一位").dblclick();
    await name(before).waitFor({ state: "detached" });
    return consistent();
  };

  // Somebody is there already, their words are not.
  let release = () => {};
  // A promise runs its function at once, so release is the real one before the route can need it.
  const held = new Promise<void>((done) => {
    release = done;
  });
  // Holds a single request, and not one whose address has "fast" after the refresh part; that one
  // brings the person without the words.
  await page.route(/match\?refresh=false(?!.*fast)/, (route) => held.then(() => route.continue()), {
    times: 1,
  });
  await page.goto("/pages/kin/index");
  await says(page, "文案生成中…");
  const first = await another();
  late = 0;
  release();
  // Only after the held answer has really arrived does the next check mean anything.
  await expect.poll(() => late).toBe(1);
  expect(await consistent()).toBe(first);

  // The next visit begins with what was kept; the answer that would renew it takes three seconds.
  await app.fault("/api/v1/celebrities/match", "slow");
  await page.reload();
  const second = await another();
  late = 0;
  // Polling gives up after one second by default, too early for this answer.
  await expect.poll(() => late, { timeout: 5000 }).toBeGreaterThan(0);
  expect(await consistent()).toBe(second);

  for (const place of [0, 1]) {
    // Only unpressed buttons are counted. With A pressed beside B and C, place 0 takes B; A and C
    // are then unpressed, and place 1 takes C.
    const sibling = page.locator("button[aria-pressed=false]").nth(place);
    // The name is the second line of the button's text.
    const [, chosen = ""] = (await sibling.innerText()).split(/\n+/);
    await sibling.dblclick();
    await name(chosen).waitFor();
    expect(await consistent()).toBe(chosen);
  }
});
