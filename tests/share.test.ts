/*
 * Checks share posters by their finished pixels: the code must be readable, the background must
 * follow the chosen template or photo, and saving must give a file. `sharing` puts a session and a
 * record into localStorage and opens the share page, and `pixels` cuts a part out of the poster in
 * view. A `figcaption` is there while a poster is unfinished or lacks something, so the tests wait
 * for it to go before they measure.
 */
import jsQR from "jsqr";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { ShareData } from "#/app/share/records";
import { startApp } from "./app";
import { account, button, says, signIn } from "./steps";

const app = await startApp();

// Not the one before, which stays until this one has been faded in.
const poster = "figure [aria-hidden=false] img[src^=blob]";

/** A signed-in phone with a poster's record at hand. */
async function sharing(record: ShareData) {
  const page = await app.phone();
  const { access_token, refresh_token } = await account(page, `${record.type}@example.org`);
  const headers = { Authorization: `Bearer ${access_token}` };
  const { qrcode } = await (await page.request.get("/api/v1/users/me/qrcode", { headers })).json();
  const stored = {
    token: access_token,
    refresh_token,
    splash_seen: true,
    share_card_data: { ...record, userNickname: "阿澈", inviteCode: "A7B8C9", qrcodeUrl: qrcode },
  };
  // Written before the app's own scripts run, so the page finds the session and the record on its
  // first load, without the login form.
  await page.addInitScript((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
  }, stored);
  await page.goto("/packageShare/pages/share/index");
  return page;
}

/** The pixels of a part of the poster in view, as wide as said, with the size of the whole. */
const pixels = (page: Page, [x, y, width, height]: [number, number, number, number], whole = 750) =>
  page.evaluate(
    async ([selector, x, y, width, height, whole]) => {
      const image = document.querySelector<HTMLImageElement>(selector) as HTMLImageElement;
      // An image can be in the document before it is ready to draw; without this the canvas might
      // stay empty.
      await image.decode();
      const canvas = document.createElement("canvas");
      [canvas.width, canvas.height] = [width, height];
      const ctx = canvas.getContext("2d") as CanvasRenderingContext2D;
      ctx.imageSmoothingQuality = "high";
      // The whole poster is scaled to the width `whole` and shifted so that the wanted part starts
      // at the canvas corner. At 540, a poster of 1500 × 2666 becomes about 960 high. x and y
      // count in this scaled size, not in the image's own pixels.
      ctx.drawImage(image, -x, -y, whole, (whole * image.naturalHeight) / image.naturalWidth);
      const { data } = ctx.getImageData(0, 0, width, height);
      // A plain array for the way out of the browser; callers that need a `Uint8ClampedArray`
      // build it again.
      return { data: [...data], size: [image.naturalWidth, image.naturalHeight] };
    },
    [poster, x, y, width, height, whole] as const,
  );

const stick: ShareData = {
  type: "divination",
  number: 27,
  title: "云开见月",
  luckLevel: "上",
  poem: "云开月自圆\n水到渠方成",
};

test("a poster is whole, its code leads to the app, and it is saved and counted", async () => {
  const page = await sharing(stick);
  await page.locator(poster).waitFor();
  // As chats show it.
  const { data, size } = await pixels(page, [0, 0, 540, 960], 540);
  expect(size).toEqual([1500, 2666]);
  // Read from the poster shrunk to 540 wide, so the code must survive the loss of detail.
  expect(jsQR(new Uint8ClampedArray(data), 540, 960)?.data).toContain("invite_code=");

  // Collected from before the first tap, so that two saves can be shown to send one report.
  const reports: string[] = [];
  page.on(
    "request",
    (request) => void (request.url().includes("/share-logs") && reports.push(request.url())),
  );
  for (const _ of ["first", "again"]) {
    // The wait begins before the tap, since a download that starts sooner would be missed.
    const saved = page.waitForEvent("download");
    await button(page, "分享给好友").tap();
    expect((await saved).suggestedFilename()).toMatch(/^lumivar_\d+\.png$/);
    await says(page, "已保存到相册");
  }
  expect(reports).toHaveLength(1);
});

test("an invitation without its code says so, and gets it with the next draw", async () => {
  const page = await app.phone();
  await signIn(page, "invite@example.org");
  // Only the first request for the code fails, so the retry can succeed.
  await page.route("**/users/me/qrcode*", (route) => route.abort(), { times: 1 });
  await page.goto("/packageShare/pages/share/index?type=invite");
  await says(page, "还没取到：二维码");
  await button(page, "重试").tap();
  await page.waitForFunction(() => !document.querySelector("figcaption"));
  // Cuts out x 290 to 460 and y 400 to 900 of a poster 750 wide. If the layout moves the code out
  // of this strip, these numbers have to follow.
  const { data } = await pixels(page, [290, 400, 170, 500]);
  expect(jsQR(new Uint8ClampedArray(data), 170, 500)?.data).toContain("invite_code=");
});

test("of templates tapped quickly the last one wins, whatever doesn't load", async () => {
  const page = await sharing({ ...stick, type: "divination" });
  await page.locator(poster).waitFor();
  await page.route("**/bg0*", (route) => route.abort());
  // One pixel near the left edge, where the background shows; the slice drops its alpha value.
  const colorOf = async () => (await pixels(page, [4, 700, 1, 1])).data.slice(0, 3);
  const paper = await colorOf();
  // Tapped without waiting for a poster in between, so the draws may overlap. The last name has to
  // win, bringing back the colour measured at the start.
  for (const name of ["山水风", "鎏金风", "宣纸风"]) await page.getByRole("button", { name }).tap();
  await page.waitForFunction(() => !document.querySelector("figcaption"));
  expect(await colorOf()).toEqual(paper);
  expect(await page.getByRole("button", { name: "宣纸风" }).getAttribute("aria-pressed")).toBe("true");
  // Its picture doesn't come.
  await page.getByRole("button", { name: "山水风" }).tap();
  await page.waitForFunction(() => !document.querySelector("figcaption"));
  // Even without its picture the template must change the background, not leave the former poster
  // standing.
  expect(await colorOf()).not.toEqual(paper);
});

test("the user's own photo lies behind the cards, each time another one", async () => {
  const page = await sharing({ ...stick, type: "divination" });
  await page.locator(poster).waitFor();
  /** As large as a phone's camera takes it. */
  const photo = (color: string) =>
    page.evaluate((color) => {
      const canvas = document.createElement("canvas");
      [canvas.width, canvas.height] = [3000, 4000];
      const ctx = canvas.getContext("2d") as CanvasRenderingContext2D;
      ctx.fillStyle = color;
      ctx.fillRect(0, 0, 3000, 4000);
      // A data URL is a header, a comma and the base64 text; only the text is wanted.
      return canvas.toDataURL("image/jpeg").split(",")[1] ?? "";
    }, color);
  // The number is the place of the strongest channel in red, green, blue: 0 for the red photo, 2
  // for the blue one.
  for (const [color, strongest] of [
    ["#ff2020", 0],
    ["#2020ff", 2],
  ] as const) {
    const buffer = Buffer.from(await photo(color), "base64");
    const chooser = page.waitForEvent("filechooser");
    await page.getByRole("button", { name: "自定义背景" }).tap();
    await (await chooser).setFiles({ name: "photo.jpg", mimeType: "image/jpeg", buffer });
    // Waits for the caption to appear first. Right after the choice the old poster may still stand
    // without one, and the next wait would then end too early.
    await page.waitForFunction(() => document.querySelector("figcaption"));
    await page.waitForFunction(() => !document.querySelector("figcaption"));
    const rgb = (await pixels(page, [10, 700, 1, 1])).data.slice(0, 3);
    // Compares channels rather than exact colours, since JPEG and whatever is laid over the photo
    // may shift the values.
    expect(rgb.indexOf(Math.max(...rgb)), `${color}: ${rgb}`).toBe(strongest);
    // Leaves the first photo's poster, so that the second round has to bring in its own photo.
    await page.getByRole("button", { name: "宣纸风" }).tap();
  }
});
