// npm run bench: how fast the app is on a slow phone, side by side with a page that holds React alone.
// Times depend on the machine, so they are printed and not tested.
import { spawn } from "node:child_process";
import { cpSync, mkdtempSync, rmSync } from "node:fs";
import { join } from "node:path";
import "./setup.mjs";
import { ensureBrowser } from "./browser.mjs";
import { build, compress } from "./build.mjs";
import { root } from "./setup.mjs";

/**
 * Odd, so that a median is a measured value and not a choice between two. Measurements that throw
 * away warm-up runs add them on top, which leaves 9 here too.
 */
const rounds = 9;
const port = 4688;
const address = `http://127.0.0.1:${port}`;
/**
 * Sorts a copy by number; without the comparator 1000 would come before 90, as text. Of 9 values
 * it takes index 4.
 */
const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
const row = (name, value, limit = "") => console.log(`${name.padEnd(52)} ${value.padStart(12)}  ${limit}`);
const ms = (value) => `${value.toFixed(0)} ms`;

/** The bare page is served by the same server, with the same compression. */
async function buildBare(folder) {
  // The base has to match pages/bare, the folder this is built into, or the page would ask for its
  // scripts at the wrong address.
  const vite = await import("vite");
  await vite.build({
    root: `${root}scripts/bench`,
    base: "/bare/",
    configFile: false,
    logLevel: "warn",
    build: { outDir: folder, emptyOutDir: true, rollupOptions: { input: `${root}scripts/bench/bare.html` } },
  });
  await compress(folder);
}

/**
 * Resolves with the child process once it answers; the caller has to kill it. Its data goes into
 * the given folder and is removed along with it.
 */
async function startServer(folder, port) {
  const server = spawn(process.execPath, [join(folder, "server/main.js")], {
    env: { ...process.env, PORT: String(port), DATA_DIR: join(folder, "data"), TEST_CONTROL: "1" },
    stdio: ["ignore", "ignore", "inherit"],
  });
  // Up to 100 tries with 50 ms between them, so about 5 seconds if connections are refused at
  // once. An error status also counts as an answer, since fetch rejects only when the request
  // itself fails.
  for (let tries = 0; tries < 100; tries++) {
    if (await fetch(`http://127.0.0.1:${port}/`).catch(() => null)) return server;
    await new Promise((next) => setTimeout(next, 50));
  }
  throw new Error("The server did not start");
}

/** A cheap phone in an ordinary mobile network. */
async function slowPhone(browser) {
  // A new context has an empty cache and storage, so what one round loaded cannot speed up the
  // next. Callers close it through page.context().
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  await devtools.send("Network.enable");
  // The protocol wants bytes per second: 9 Mbit/s is 1,179,648 bytes.
  const speed = (9 * 1024 * 1024) / 8;
  await devtools.send("Network.emulateNetworkConditions", {
    offline: false,
    latency: 100,
    downloadThroughput: speed,
    uploadThroughput: speed,
  });
  return page;
}

async function firstPaint(browser, url) {
  const times = [];
  for (let round = 0; round < rounds; round++) {
    const page = await slowPhone(browser);
    await page.goto(url);
    // The entry may come after the load event. Waiting for it does not distort the result, as
    // startTime is recorded by the browser and counts from the start of the navigation.
    await page.waitForFunction(() => performance.getEntriesByName("first-contentful-paint").length > 0);
    times.push(
      await page.evaluate(() => performance.getEntriesByName("first-contentful-paint")[0].startTime),
    );
    await page.context().close();
  }
  return median(times);
}

/** From the tap on a tab until its page is drawn. */
const timeTap = (page, tab) =>
  page
    .locator("nav button")
    .nth(tab)
    .evaluate(
      (button) =>
        new Promise((done) => {
          // Timed inside the page, so the messages between Node and the browser are not counted.
          const start = performance.now();
          button.click();
          // aria-current tells that the tab has been switched, and the frame after it ends the
          // measurement. A tab that is already current would pass at once, so callers must tap
          // another one.
          const look = () =>
            button.getAttribute("aria-current")
              ? requestAnimationFrame(() => done(performance.now() - start))
              : setTimeout(look, 1);
          look();
        }),
    );

async function almanacShown(browser) {
  const times = [];
  for (let round = 0; round < rounds; round++) {
    const page = await slowPhone(browser);
    // Returns as soon as the response begins, so the check below is already polling while the page
    // loads.
    await page.goto(address, { waitUntil: "commit" });
    // Gives null until the list exists, then the time since the navigation began. That number is
    // truthy, so it both ends the wait and is its result.
    const isShown = () => document.querySelector("[data-route='pages/home/index'] dl") && performance.now();
    times.push(await (await page.waitForFunction(isShown, null, { polling: "raf" })).jsonValue());
    await page.context().close();
  }
  return median(times);
}

/** As soon as there are tabs, while the rest of the start is still on its way. */
async function answerToFirstTap(browser) {
  const times = [];
  for (let round = 0; round < rounds; round++) {
    const page = await slowPhone(browser);
    await page.goto(address, { waitUntil: "commit" });
    await page.locator("nav button").first().waitFor();
    times.push(await timeTap(page, 4));
    await page.context().close();
  }
  return median(times);
}

async function answerToTap(browser) {
  const page = await slowPhone(browser);
  // Waits for the network to fall quiet, so that loading does not compete with the taps.
  await page.goto(address, { waitUntil: "networkidle" });
  const times = [];
  // Taps tab 4, then 0, then 4 again, so that each tap really changes the tab.
  for (let round = 0; round < rounds + 1; round++) times.push(await timeTap(page, round % 2 === 0 ? 4 : 0));
  await page.context().close();
  // The first tap also draws the page for the first time.
  return median(times.slice(1));
}

/** Scripts and style sheets that a first visit fetches before anything is tapped. */
async function filesAtStart(browser) {
  const page = await slowPhone(browser);
  await page.goto(address);
  // Two seconds after the start come the other tabs.
  await page.waitForTimeout(3000);
  await page.waitForLoadState("networkidle");
  // Read from the page's own resource timing. The pattern is tied to the end of the address, so
  // one with a query string would not count.
  const files = await page.evaluate(
    () => performance.getEntriesByType("resource").filter(({ name }) => /\.(js|css)$/.test(name)).length,
  );
  await page.context().close();
  return files;
}

/** All work of the page's thread for one frame while the home tab shows its sea. */
async function seaFrame(browser) {
  const page = await slowPhone(browser);
  await page.goto(address);
  await page.locator("#homeHeroWave[data-painted]").waitFor();
  // By then the start is over.
  await page.waitForTimeout(5000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Performance.enable");
  // TaskDuration is a running total in seconds, so only the difference between two readings, here
  // in milliseconds, means anything.
  const worked = async () => {
    const { metrics } = await devtools.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration").value * 1000;
  };
  const before = await worked();
  const frames = await page.evaluate(
    () =>
      new Promise((done) => {
        const end = performance.now() + 4000;
        let count = 0;
        // The count is raised before the time is checked, so the last frame is included.
        const next = () => (++count && performance.now() < end ? requestAnimationFrame(next) : done(count));
        requestAnimationFrame(next);
      }),
  );
  const time = (await worked()) - before;
  await page.context().close();
  // This is work per frame, not the time between frames: 1200 ms of work over 240 frames gives 5
  // ms.
  return time / frames;
}

const posters = [
  {
    type: "divination",
    number: 27,
    title: "云开见月",
    luckLevel: "上",
    poem: "云开月自圆\n水到渠方成\n莫嫌行路慢\n慢处有真晴",
    interpretation: "事在将成未成之间。急则伤，缓则得。",
    interpretationAi: "签里说水到渠方成，眼下那件拖了很久的事，不是卡住了，是水还在涨。".repeat(4),
  },
  {
    type: "daily",
    date: "2026-12-22",
    ganzhiDay: "庚午",
    overallScore: 78,
    idiomWord: "水到渠成",
    idiomMeaning: "功夫已经下足，今天顺势收尾就好",
    luckyNumber: 6,
    yi: ["拆卸", "求医", "扫舍"],
    ji: ["动土", "出行", "移徙"],
    interpretation: "适合拆掉旧习惯，新约定改天再许。上午做要动脑的，下午做要动手的。",
  },
  {
    type: "book",
    fourPillars: { year: "甲戌", month: "辛未", day: "乙巳", hour: "辛巳" },
    dayMaster: "乙",
    elements: [
      { cn: "木", count: 3, percent: 60, color: "#5B8C5A" },
      { cn: "土", count: 2, percent: 40, color: "#A48862" },
    ],
    summary: "你是乙木，像沿着墙爬到屋顶的藤。别人硬碰硬的地方，你绕一绕就过去了。",
  },
];

/** From the tap on another look until the finished picture hangs there. */
async function newPoster(browser, record) {
  const page = await slowPhone(browser);
  // Runs before the page's own scripts, so the record is already stored when the app starts.
  await page.addInitScript((record) => {
    localStorage.setItem("splash_seen", "true");
    localStorage.setItem("share_card_data", JSON.stringify(record));
  }, record);
  await page.goto(`${address}/packageShare/pages/share/index`);
  await page.locator("figure img[src^=blob]").waitFor();
  const times = [];
  // Presses button 1, then 0, then 1 again. Pressing the same look twice could leave the picture
  // as it is, and the wait below would not end.
  for (let round = 0; round < rounds + 2; round++) {
    await page.waitForTimeout(500);
    times.push(
      await page.evaluate(
        (chip) =>
          new Promise((done) => {
            const poster = () => document.querySelector("figure img[src^=blob]");
            // Kept from before the click: a different address shows that a new picture has been
            // hung, and complete that it has loaded.
            const old = poster().src;
            const start = performance.now();
            document.querySelectorAll("main button[aria-pressed]")[chip].click();
            const look = () =>
              poster().src !== old && poster().complete
                ? requestAnimationFrame(() => done(performance.now() - start))
                : setTimeout(look, 4);
            look();
          }),
        (round + 1) % 2,
      ),
    );
  }
  await page.context().close();
  // At first the pictures are still on their way.
  return median(times.slice(2));
}

/**
 * Declared outside the try, so that the cleanup can reach whatever was started before a failure
 * and skip the rest.
 */
let folder;
let server;
let browser;
try {
  await build();
  // Below the project, where the server finds its packages.
  folder = mkdtempSync(`${root}dist/bench-`);
  // Works on a copy, so the bare page and the server's data stay out of the real build.
  for (const part of ["pages", "server"])
    cpSync(`${root}dist/${part}`, join(folder, part), { recursive: true });
  await buildBare(join(folder, "pages/bare"));
  server = await startServer(folder, port);
  const { chromium } = await import("playwright-core");
  browser = await chromium.launch({ executablePath: await ensureBrowser() });

  console.log("\nProcessor slowed 4 times, 9 Mbit/s, 100 ms; medians\n");
  row("first paint, home tab", ms(await firstPaint(browser, address)), "limit 1200 ms");
  row("first paint, a bare React page", ms(await firstPaint(browser, `${address}/bare/bare.html`)));
  row("scripts and style sheets at the start", String(await filesAtStart(browser)));
  row("today's almanac on the screen", ms(await almanacShown(browser)), "limit 1700 ms");
  row("answer to a tap right after the start", ms(await answerToFirstTap(browser)), "limit 450 ms");
  row("answer to a later tap on a tab", ms(await answerToTap(browser)), "limit 70 ms");

  row("a frame of the sea", `${(await seaFrame(browser)).toFixed(1)} ms`, "limit 10 ms");

  for (const record of posters)
    row(
      `a poster, drawn and exported: ${record.type}`,
      ms(await newPoster(browser, record)),
      "limit 1000 ms",
    );

  console.log("\nBackend, 8 callers at once\n");
  // Lets Vite translate the TypeScript module, which is then run in this process against the
  // server started above.
  const { runnerImport } = await import("vite");
  const { module } = await runnerImport(`${root}backend/bench.ts`);
  for (const { name, perSecond, p99 } of await module.benchBackend(address))
    row(name, `${perSecond} /s`, `99th percentile ${p99} ms`);
} finally {
  // The folder goes last, because the server runs from it and keeps its data there.
  await browser?.close();
  server?.kill();
  if (folder) rmSync(folder, { recursive: true, force: true });
}
