/*
 * Opens the app's pages one after another on several phones and hands each, once it has come to
 * rest, to a callback whose findings are returned with the address. The phones of signed-in
 * readers take their addresses from one shared list, while another phone opens a few pages as a
 * guest. The account with some history is made once and used by later walks too. For a slow walk a
 * small proxy stands between the browser and the app and holds answers back.
 */
import { createServer, request } from "node:http";
import type { AddressInfo } from "node:net";
import type { Page, Request } from "playwright-core";
import type { PageValues, Route } from "#/platform/routes";
import type { App } from "./app";
import { account } from "./steps";

/** With what each page is opened; one with several lists is opened several times. */
const values: { [Own in Route]: NonNullable<PageValues[Own]>[] | undefined } = {
  "pages/home/index": undefined,
  "pages/daily/index": undefined,
  "pages/mirror/index": undefined,
  "pages/kin/index": undefined,
  "pages/me/index": undefined,
  "pages/login/index": undefined,
  "pages/reveal/index": undefined,
  "pages/splash/index": undefined,
  "pages/profile-detail/index": undefined,
  "pages/settings/index": undefined,
  "pages/push/index": undefined,
  "pages/about/index": [{ type: "privacy" }],
  "pages/bazi-detail/index": undefined,
  "pages/dayun-detail/index": undefined,
  "pages/archive/index": undefined,
  "pages/fortune-book/index": undefined,
  "pages/fortune-monthly/index": undefined,
  "pages/extension-chapter/index": [
    { chapter: "shensha" },
    { chapter: "xingchong" },
    { chapter: "changsheng" },
    { chapter: "yingqi" },
  ],
  "pages/fate-book/index": undefined,
  "pages/fate-book-lite/index": undefined,
  "pages/fate-book-x2/index": undefined,
  "pages/fusion-report/index": undefined,
  "pages/divination/index": undefined,
  "pages/talisman/index": undefined,
  "pages/charms/index": undefined,
  "pages/almanac/index": undefined,
  "pages/sign-wall/index": undefined,
  "pages/ryne/index": undefined,
  "pages/insight-detail/index": [
    { type: "tarot" },
    { type: "liuyao" },
    { type: "bazi" },
    { type: "naming" },
    { type: "company_naming" },
    { type: "compatibility" },
    { type: "date_selection" },
    { record_id: 1 },
    { record_id: 2 },
  ],
  "pages/insight-history/index": undefined,
  "pages/zodiac-detail/index": undefined,
  "pages/jieqi-detail/index": undefined,
  "pages/guardian-detail/index": undefined,
  "pages/culture/library": undefined,
  "pages/culture/detail": [{ topic: "bazi" }, { topic: "tarot" }],
  "pages/user-guide/index": undefined,
  "pages/user-guide-chapter/index": undefined,
  "pages/ai-chat/index": undefined,
  "pages/kin-star/index": undefined,
  "pages/zodiac-match/index": undefined,
  "pages/compendium/index": undefined,
  "pages/collection/index": undefined,
  "pages/friends/index": undefined,
  "pages/friends/compare": [{ id: 1 }],
  "pages/growth-journal/index": undefined,
  "pages/badges/index": undefined,
  "pages/drift/index": undefined,
  "packageShare/pages/share/index": [{ type: "invite" }],
};
/**
 * A route without values is opened once with an empty query; `{ type: "privacy" }` gives
 * “/pages/about/index?type=privacy”. Several pairs in one entry would be joined by commas and not
 * by “&”, so each entry has a single one.
 */
const allAddresses = Object.entries(values).flatMap(([route, own = [{}]]) =>
  own.map((one) => `/${route}?${Object.entries(one).map((pair) => pair.join("="))}`),
);

/**
 * Opened without tokens, in addition to the visit that a signed-in reader pays them.
 */
const forGuests = ["/pages/home/index", "/pages/login/index", "/packageShare/pages/share/index?type=invite"];

/**
 * The promise is kept, not its result: two walks that start together must not both set up the
 * account.
 */
let known: ReturnType<typeof regular> | undefined;

/** Somebody who has used most parts of the app, and hasn't checked in yet: who has, did so on this phone. */
async function regular(app: App) {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, "regular@example.com");
  const post = async (path: string, data = {}) => {
    const headers = { Authorization: `Bearer ${access_token}` };
    const answer = await page.request.post(`/api/v1/${path}`, { data, headers });
    // A step that fails stops the walk here, before pages are judged that lack their content.
    if (!answer.ok()) throw new Error(`${path}: ${answer.status()} ${await answer.text()}`);
  };
  // Sent together, so none of these may depend on another being done.
  await Promise.all([
    post("fate-books/fate-book/generate"),
    post("fate-books/fortune-book/generate"),
    post("fate-books/fate-book-x2/generate?tier=teaser"),
    post("fusion-report/generate-async"),
    post("divinations/draw"),
    post("talismans/draw"),
    post("collections/1"),
    post("growth-journals", { content: "今天慢一点", is_public: true }),
    post("insights/iching", { question: "要不要换工作？" }),
  ]);
  // Only the tokens are needed from here on; the readers put them into the storage of their own
  // phones.
  await page.context().close();
  return { token: access_token, refresh_token };
}

/** The same app, whose answers and pictures come as late as on a train. */
async function slowApp(address: string) {
  const server = createServer((question, answer) => {
    const { url = "", method, headers } = question;
    const isPicture = /\.(png|jpe?g|svg)$/.test(url);
    // Pictures take half a second, answers of the backend 100 to 399 ms, other files nothing
    // extra. The delay follows from the length of the address, 310 ms for 30 characters, so it
    // differs between requests but is the same in each run.
    const wait = isPicture ? 500 : url.startsWith("/api/") ? 100 + ((37 * url.length) % 300) : 0;
    setTimeout(() => {
      // A connection that was kept may just be closing.
      const asked = request(address + url, { method, headers, agent: false }, (given) => {
        // From the browser's cache a picture would be there at once on the next page, and its late
        // arrival would go untested.
        if (isPicture) given.headers["cache-control"] = "no-store";
        answer.writeHead(given.statusCode ?? 502, given.headers);
        given.pipe(answer);
      });
      // Breaks the connection to the browser, which would otherwise wait for an answer that never
      // comes.
      asked.on("error", () => answer.destroy());
      // Passes the body on and ends the request; without it the app would wait for the rest.
      question.pipe(asked);
    }, wait);
  });
  // Port 0 lets the system choose a free one, which is known only after listening has begun.
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}`, close: () => server.close() };
}

/** Until nothing more is on its way, and the page has drawn what came. */
function arrivals(page: Page) {
  // A set and not a count, so that the end of a request which was dropped from it earlier changes
  // nothing.
  const open = new Set<Request>();
  const close = (one: Request) => open.delete(one);
  page.on("request", (one) => open.add(one));
  page.on("requestfinished", close).on("requestfailed", close);
  return async () => {
    const end = Date.now() + 5000;
    // Needs two quiet rounds in a row, each a frame and 40 ms long, since what has just come may
    // ask for more. A round that ends with open requests starts the count anew. After five seconds
    // it goes on regardless.
    for (let quiet = 0; quiet < 2 && Date.now() < end; quiet = open.size ? 0 : quiet + 1)
      await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done, 40))));
    // What is still open after the time limit must not hold up the next page as well.
    open.clear();
  };
}

export type Language = "zh" | "zh-Hant" | "en";

/** Opens every page as if for the first time, and gives what `ask` finds there. */
export async function onEveryPage<Found>(
  app: App,
  { language, slow }: { language: Language; slow: boolean },
  ask: (page: Page) => Promise<Found>,
) {
  // The first walk sets up the account, later ones wait for the same promise.
  known ??= regular(app);
  const tokens = await known;
  const server = slow ? await slowApp(app.address) : undefined;
  const found: { address: string; found: Found }[] = [];
  async function read(addresses: string[], session = {}) {
    const page = await app.phone({
      baseURL: server?.address ?? app.address,
      reducedMotion: "reduce",
      deviceScaleFactor: 1,
    });
    // Runs before the app's own scripts, so they find the session and the language at their very
    // start.
    await page.addInitScript(
      (stored) => {
        // Else it forgets what the later pages load.
        performance.setResourceTimingBufferSize(5000);
        for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value));
      },
      { ...session, lang_pref: language, splash_seen: true },
    );
    const arrived = arrivals(page);
    // Loads the app once. From here on pages change within the same document, so even the first
    // address on the list is reached like the others.
    await page.goto("/pages/about/index");
    await arrived();
    // Readers share this array. Nothing is awaited between the look at an address and its removal,
    // so no two of them get the same one. They work from the end of the list.
    for (let address = addresses.pop(); address; address = addresses.pop()) {
      await page.evaluate(async (next) => {
        // Answers kept by an earlier page would make this one look quicker than on a first visit.
        for (const key of Object.keys(localStorage))
          if (key.startsWith("cache:")) localStorage.removeItem(key);
        // The key of the topmost entry tells whether the app has really opened another page.
        const top = () => window.history.state?.stack.at(-1).key;
        const last = top();
        // Some addresses lead back to the page that is open already.
        const end = performance.now() + 2000;
        window.location.hash = `#${next}`;
        // Goes on once the hash is empty again and another entry is on top, or after two seconds
        // at the latest.
        while ((window.location.hash || top() === last) && performance.now() < end)
          await new Promise(requestAnimationFrame);
      }, address);
      await arrived();
      // Findings come in the order in which the readers finish, not in that of the addresses.
      found.push({ address, found: await ask(page) });
    }
    await page.context().close();
  }
  // A copy, because the readers empty their list and the next walk needs it whole.
  const addresses = allAddresses.slice();
  const readers = Array.from({ length: 4 }, () => read(addresses, tokens));
  await Promise.all([read(forGuests.slice()), ...readers]);
  // Only after the last reader is done, as their pages load through this proxy.
  server?.close();
  return found;
}
