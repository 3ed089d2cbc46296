/*
 * Tests the router on a small app of its own, which is built once into a temporary folder and
 * served from there to a real browser. The pages offer a global named sample, through which the
 * tests open, replace and close pages, delay code and read a log of hooks. Most tests run at the
 * same time, each in a browser context of its own, so history and storage are not shared. Common
 * to all are the server, the browser and the folder, which are removed at the end.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser, Page } from "playwright-core";
import { build, type PreviewServer, preview } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { launchBrowser } from "./browser";
import type { Sample } from "./pages/main";

/**
 * Exists in the browser only, so it may be used inside evaluate but not in the test process
 * itself.
 */
declare const sample: Sample;

const outDir = mkdtempSync(join(tmpdir(), "lumivar-pages-"));
let server: PreviewServer;
let browser: Browser;
let address = "";

beforeAll(async () => {
  const options = {
    configFile: "vite.config.ts",
    root: "tests/pages",
    publicDir: false as const,
    logLevel: "error" as const,
  };
  await build({ ...options, build: { outDir, emptyOutDir: true } });
  // Port 0 lets the system choose a free one, so the address is known only after the start. Its
  // closing slash is cut off because the paths begin with one.
  server = await preview({ ...options, build: { outDir }, preview: { port: 0, host: "127.0.0.1" } });
  address = server.resolvedUrls?.local[0]?.replace(/\/$/, "") ?? "";
  browser = await launchBrowser();
});

// Server and browser may be undefined if the setup broke off, and the folder has to go even then.
afterAll(async () => {
  await browser?.close();
  await server?.close();
  rmSync(outDir, { recursive: true, force: true });
});

/**
 * Opens a path in a fresh context and returns once a heading is visible. The optional function
 * runs before the app's own scripts, at each load of the page.
 */
async function start(path = "/", prepare?: () => void) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: "zh-CN",
  });
  if (prepare) await context.addInitScript(prepare);
  const page = await context.newPage();
  await page.goto(address + path);
  await page.locator("h1:visible").first().waitFor();
  return page;
}

// `expect.poll` does not know which of several tests it belongs to.
const becomes = (read: () => Promise<unknown>, wanted: unknown) =>
  vi.waitFor(async () => expect(await read()).toEqual(wanted), 5000);

/**
 * Empties the log while reading it, so each call tells only what happened since the last one.
 */
const log = (page: Page) => page.evaluate(() => sample.log.splice(0));
/**
 * Covered pages stay in the document, so only visible headings count; during a motion there may be
 * two.
 */
const headings = (page: Page) => page.locator("h1:visible").allTextContents();
/** After the motion, when only the new page is left in view. */
const shows = (page: Page, ...names: string[]) => becomes(() => headings(page), names);

// The longest comes first: the others run beside it.
test.concurrent("hundreds of random taps never end on a wrong or empty page", async () => {
  // A printed seed can be given again through SEED to repeat the same choices; 0 counts as not
  // given.
  const seed = Number(process.env.SEED) || Math.floor(Math.random() * 1e6);
  console.log(`random taps with SEED=${seed}`);
  let state = seed;
  // Returns a whole number from 0 to limit - 1 and moves the state on, so added or removed calls
  // change all later choices. From seed 1 the state becomes 1103527590, about 0.514 of the range,
  // and below(13) gives 6.
  const below = (limit: number) => {
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * limit);
  };
  const page = await start();
  // Taps go to places, as a finger's do: what lies there may just be on its way out.
  const places = await page.locator("button").evaluateAll((buttons) =>
    buttons.map((button) => {
      const { x, y, width, height } = button.getBoundingClientRect();
      return [x + width / 2, y + height / 2] as const;
    }),
  );
  expect(places.length).toBe(9);
  const notes = new Map<string, string>();
  for (let times = 0; times < 300; times++) {
    // With nine buttons this is 0 to 12. Up to 8 a button is tapped, 9 and 11 go forward, 10 and
    // 12 go back.
    const which = below(places.length + 4);
    const [x, y] = places[which] ?? [];
    if (x && y) await page.touchscreen.tap(x, y);
    else if (which % 2) await page.evaluate(() => history.forward());
    else
      await page.evaluate(async () => {
        // At the bottom the browser's Back leaves the app, also when the app itself is on its way there.
        await new Promise((done) => setTimeout(done, 60));
        await sample.settled();
        if (history.state.stack.length < 2) return;
        // Listening starts before the step back, or the event could pass unheard.
        const moved = new Promise((done) => addEventListener("popstate", done, { once: true }));
        history.back();
        await moved;
      });
    // Eleven times out of twelve the next tap follows without a check, so that it may hit a motion
    // still under way.
    if (below(12)) continue;
    await page.evaluate(() => new Promise((done) => setTimeout(done, 400)));
    const now = await page.evaluate(() => {
      // offsetParent is null for a view that isn't displayed, which leaves the pages a person
      // could see.
      const views = [...document.querySelectorAll<HTMLElement>("[data-route]")].filter(
        (view) => view.offsetParent,
      );
      return {
        pages: views.map((view) => view.dataset.route),
        heading: views[0]?.querySelector("h1")?.textContent,
        address: location.pathname.slice(1),
        route: sample.currentRoute(),
        depth: [sample.depth(), history.state.stack.length],
        key: history.state.stack.at(-1).key as string,
        note: views[0]?.querySelector("input")?.value,
      };
    });
    const where = `seed ${seed}, tap ${times}`;
    // Exactly one page may be in view, and it must be the one the router believes to be current.
    expect(now.pages, where).toEqual([now.route]);
    expect(now.address, where).toBe(now.route);
    expect(now.heading, where).toContain(now.route.split("/")[1]);
    // The router's own depth and the stack kept in the browser's history must not drift apart.
    expect(now.depth[0], where).toBe(now.depth[1]);
    // A note holds the key of the history entry under which it was written. Finding another key
    // there would mean that the page shown belongs to a different entry.
    if (now.note) expect(now.note, where).toBe(notes.get(now.key));
    else {
      notes.set(now.key, now.key);
      await page.getByLabel("note").filter({ visible: true }).fill(now.key);
    }
  }
});

test.concurrent("a covered page keeps text, scroll place and canvas, and its hooks run in order", async () => {
  const page = await start();
  // Looked up anew at each use, so it means the field of whichever page is visible then.
  const note = page.getByLabel("note").filter({ visible: true });
  await note.fill("写到一半");
  await page
    .locator("[data-route]")
    .first()
    .evaluate((element) => element.scrollTo(0, 700));
  await page.evaluate(() => sample.open("pages/about/index", { n: 1 }));
  await page.evaluate(() => sample.open("pages/about/index", { n: 2 }));
  await shows(page, "about2");
  // The new page is opened and shown before the old one is told that it is hidden.
  expect(await log(page)).toEqual([
    "home opened",
    "home first shown",
    "about1 opened",
    "about1 first shown",
    "home hidden",
    "about2 opened",
    "about2 first shown",
    "about1 hidden",
  ]);
  await page.evaluate(() => sample.back());
  await shows(page, "about1");
  await page.evaluate(() => sample.back());
  await shows(page, "home");
  // On the way back the lower page is shown first, and only then is the upper one hidden, freed
  // and closed, in this order.
  expect(await log(page)).toEqual([
    "about1 shown",
    "about2 hidden",
    "about2 freed",
    "about2 closed",
    "home shown",
    "about1 hidden",
    "about1 freed",
    "about1 closed",
  ]);
  expect(await note.inputValue()).toBe("写到一半");
  // The scroll place and the red of one pixel are read from the live elements; a canvas made anew
  // would give 0.
  expect(
    await page.locator("[data-route]").evaluate((element) => {
      const pixel = element.querySelector("canvas")?.getContext("2d")?.getImageData(1, 1, 1, 1).data;
      return [element.scrollTop, pixel?.[0]];
    }),
  ).toEqual([700, 0xc0]);
});

// Each case gives an address, the heading it leads to and the values the page receives. In the
// last one %E4%BD is a character cut short that can't be decoded, so it arrives as written, while
// a plus sign becomes a space.
test.concurrent.each([
  ["/pages/about/index?n=7&name=a%2Bb", "about7", { n: "7", name: "a+b" }],
  ["/#/pages/about/index?n=8", "about8", { n: "8" }],
  ["/pages/drift/write?tag=a&x=", "drift", { tag: "a" }],
  ["/pages/about/index?q=%E4%BD&r=1+1", "about", { q: "%E4%BD", r: "1 1" }],
])("%s opens its page, also after a reload, with home below", async (path, name, values) => {
  const page = await start(path);
  for (const again of [false, true]) {
    if (again) await page.reload();
    await shows(page, name);
    expect(JSON.parse(await page.locator("code:visible").innerText())).toEqual(values);
  }
  // Home lies below although the visitor never saw it, so Back stays inside the app.
  await page.goBack();
  await shows(page, "home");
});

test.concurrent("an address without a page leads home and says so", async () => {
  const page = await start("/pages/nowhere/index");
  await shows(page, "home");
  expect(await page.evaluate(() => sample.unknown)).toBe(1);
  expect(new URL(page.url()).pathname).toBe("/pages/home/index");
});

test.concurrent("values arrive as they were given", async () => {
  const page = await start();
  // Signs that mean something in an address must survive: 50%25 may not turn into 50%, nor 1+1
  // into 1 1. The number arrives as text, while undefined and null are left out.
  const given = { a: "a&b=c", b: "50%25", c: "1+1", d: "", e: "🎐", f: 7, g: undefined, h: null };
  await page.evaluate((values) => sample.open("pages/about/index", values), given);
  await shows(page, "about");
  const arrived = { a: "a&b=c", b: "50%25", c: "1+1", d: "", e: "🎐", f: "7" };
  for (const again of [false, true]) {
    if (again) await page.reload();
    expect(JSON.parse(await page.locator("code:visible").innerText())).toEqual(arrived);
  }

  // setValues changes the address at once, but the open page keeps what it was given; only the
  // reload reads c as 2.
  await page.evaluate(() => sample.pages.about?.setValues({ c: "2" }));
  await page.waitForURL(/c=2/);
  expect(JSON.parse(await page.locator("code:visible").innerText())).toEqual(arrived);
  await page.reload();
  expect(JSON.parse(await page.locator("code:visible").innerText())).toEqual({ ...arrived, c: "2" });
  await page.goBack();
  await shows(page, "home");
});

test.concurrent("tabs keep their place; a relaunch leaves nothing, not even behind the browser's Forward", async () => {
  const page = await start();
  await page.getByLabel("note").fill("A");
  await page.getByRole("navigation").getByText("今日").click();
  await shows(page, "daily");
  await page.evaluate(() => sample.open("pages/about/index", { n: 1 }));
  await page.evaluate(() => sample.open("pages/about/index", { n: 2 }));
  await shows(page, "about2");
  // Switching tabs closes both pages above, while home itself was kept, as its note shows.
  await page.evaluate(() => sample.switchTab("pages/home/index"));
  await shows(page, "home");
  expect(await page.getByLabel("note").filter({ visible: true }).inputValue()).toBe("A");
  // The browser's Forward could still lead to the closed pages, so the app has to end at depth 1
  // on home again.
  await page.goForward();
  await becomes(() => page.evaluate(() => [sample.depth(), location.pathname]), [1, "/pages/home/index"]);

  await page.evaluate(() => sample.open("pages/about/index", { n: 3 }));
  await page.evaluate(() => sample.relaunch("pages/login/index", { from: "expired" }));
  await shows(page, "login");
  await page.goForward();
  await becomes(() => page.evaluate(() => [sample.depth(), location.pathname]), [1, "/pages/login/index"]);
  await shows(page, "login");
  // After the relaunch even the kept tabs are gone from the document.
  expect(await page.locator("[data-route]").count()).toBe(1);
});

test.concurrent("late answers disturb neither a sign-in being typed nor another page", async () => {
  const page = await start();
  await page.evaluate(() => sample.relaunch("pages/login/index"));
  await shows(page, "login");
  await page.getByLabel("note").fill("1990");
  // Login is open already, so asking for it twice more must not build it anew and lose what was
  // typed.
  await page.evaluate(() =>
    Promise.all([1, 2].map(() => sample.relaunch("pages/login/index", { from: "expired" }))),
  );
  expect(await page.getByLabel("note").inputValue()).toBe("1990");

  // Login is covered by about when it asks to be replaced, so this must not disturb the page on
  // top. About asks twice for push, but only one may open, which makes a depth of 3 and not 4.
  await page.evaluate(async () => {
    await sample.open("pages/about/index");
    await sample.pages.login?.replace("pages/reveal/index");
    await Promise.all([1, 2].map(() => sample.pages.about?.open("pages/push/index")));
  });
  await shows(page, "push");
  expect(await page.evaluate(() => sample.depth())).toBe(3);
});

test.concurrent("of two tabs tapped in a row the last one stays, whichever loads first", async () => {
  const page = await start();
  await page.evaluate(async () => {
    // Daily gets slow code and me gets none of the delay, so the page tapped first is ready last
    // and must not take over.
    sample.codeDelay = 300;
    const slow = sample.switchTab("pages/daily/index");
    sample.codeDelay = 0;
    await Promise.all([slow, sample.switchTab("pages/me/index")]);
  });
  await shows(page, "me");
});

test.concurrent("a relaunch closes all pages, also when the next one cannot be loaded", async () => {
  const page = await start();
  // Offline and with its code lost, login can't appear. The old pages have to go all the same,
  // leaving one view with the error.
  await page.context().setOffline(true);
  await page.evaluate(() => {
    sample.codeLost = true;
    return sample.relaunch("pages/login/index");
  });
  await page.getByText("网络错误").waitFor();
  await becomes(() => page.locator("[data-route]").count(), 1);
});

test.concurrent("what the app was opened with outlives other pages and a reload", async () => {
  const page = await start("/pages/about/index?inviter=K7#/pages/push/index?demo=1");
  await page.evaluate(() => sample.relaunch("pages/login/index"));
  await page.reload();
  // Values from before and behind the # are joined, and they remain although the address has named
  // another page since.
  expect(await page.evaluate(() => sample.launch().query)).toEqual({ inviter: "K7", demo: "1" });
});

test.concurrent("an address typed behind # opens its page on top", async () => {
  const page = await start();
  await page.evaluate(() => {
    location.hash = "#/pages/about/index?n=4";
  });
  await shows(page, "about4");
  await page.goBack();
  await shows(page, "home");
});

test.concurrent("pulling a page down loads it anew, from its top only", async () => {
  const page = await start();
  // Playwright's own touchscreen only taps, so the drag is sent to Chromium as raw touch events.
  const touch = await page.context().newCDPSession(page);
  const pull = async () => {
    const at = (y: number) => [{ x: 180, y }];
    await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(300) });
    // The finger goes down 200 pixels in steps of 10, as a drag is made of many small moves.
    for (let y = 310; y <= 500; y += 10)
      await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(y) });
    await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  };
  // Clears away the entries of the start, so that only the pull is left to compare.
  await log(page);
  await pull();
  await becomes(() => log(page), ["home pulled down"]);
  // Away from the top the same drag is ordinary scrolling and must not load anything.
  await page.locator("[data-route]").evaluate((element) => element.scrollTo(0, 900));
  await pull();
  expect(await log(page)).toEqual([]);
});

test.concurrent("a covered page still hears events, and a closed one no more", async () => {
  const page = await start();
  await page.evaluate(() => sample.open("pages/about/index"));
  await shows(page, "about");
  await log(page);
  await page.evaluate(() => sample.events.emit("gamification:updated"));
  expect(await log(page)).toEqual(["home heard", "about heard"]);
  await page.evaluate(async () => {
    // Ten rounds of opening and closing would leave ten listeners behind if closing didn't remove
    // them, and each would add a line to the log.
    for (let times = 0; times < 10; times++) {
      await sample.back();
      await sample.open("pages/about/index");
    }
    await sample.back();
  });
  await shows(page, "home");
  await log(page);
  await page.evaluate(() => sample.events.emit("gamification:updated"));
  expect(await log(page)).toEqual(["home heard"]);
});

test.concurrent("a question closes unanswered when the page changes", async () => {
  const page = await start();
  await page.evaluate(() => sample.open("pages/about/index"));
  // Not awaited here: the promise stays open until the question closes, which the step back brings
  // about.
  const answer = page.evaluate(() => sample.confirm({ title: "?" }));
  await becomes(() => page.locator("#question").innerText(), "dialog");
  await page.goBack();
  expect(await answer).toBe(null);
  expect(await page.locator("#question").innerText()).toBe("");
});

test.concurrent("the app runs with storage blocked", async () => {
  const page = await start("/", () => {
    // Even reading the property throws, as in a browser that blocks storage, so a check whether it
    // exists would fail too.
    for (const name of ["localStorage", "sessionStorage"])
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException("Blocked", "SecurityError");
        },
      });
  });
  await page.evaluate(() => sample.open("pages/about/index"));
  await shows(page, "about");
});

// These two measure time, so nothing runs beside them.
test("a page whose code takes 30 ms is on screen within 100", async () => {
  // A busy machine may hold up any one of them.
  const times = [];
  for (let tries = 0; tries < 5; tries++) {
    const page = await start();
    times.push(
      await page.evaluate(async () => {
        sample.codeDelay = 30;
        // Measured inside the page, so the way between test process and browser doesn't count. The
        // frame after opening is waited for as part of the time.
        const begin = performance.now();
        await sample.open("pages/about/index");
        await new Promise(requestAnimationFrame);
        return performance.now() - begin;
      }),
    );
    expect(await headings(page)).toContain("about");
  }
  // The best of five tries counts.
  expect(Math.min(...times)).toBeLessThan(100);
});

test("a toast outlives loading and a change of page; the next one gets its full time", async () => {
  const page = await start();
  // Toast one starts at 0 and is still there after 300 ms, although loading has ended and the page
  // has changed. Toast two replaces it then. After 450 ms more the first one's 600 ms are long
  // over, and two must still stand; another 300 ms later its own time has passed and the text is
  // empty.
  const seen = await page.evaluate(async () => {
    const text = () => document.querySelector("#toast")?.textContent;
    const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));
    const done = sample.loading();
    sample.toast("one", { duration: 600 });
    done();
    await sample.open("pages/about/index");
    await wait(300);
    const first = text();
    sample.toast("two", { duration: 600 });
    await wait(450);
    const second = text();
    await wait(300);
    return [first, second, text()];
  });
  expect(seen).toEqual(["one", "two", ""]);
});
