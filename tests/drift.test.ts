/*
 * Follows one bottle between two phones on the same backend: the writer casts it with a photo, a
 * finder nets it and writes back, and the writer nets the answer. The steps build on each other,
 * so their order is fixed. Faults are injected on the way to show that a failed request loses
 * neither the bottle nor the words typed.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, field, says, signIn } from "./steps";

const app = await startApp();

/** A phone of one's own, signed in and at the sea. */
async function phoneOf(name: string, email: string) {
  const page = await app.phone();
  await signIn(page, email, name);
  // Comes with some catches and covers the letter, unless the next net closes it.
  const keepsake = page.getByRole("dialog", { name: "潮水捎来一件小东西" });
  const take = keepsake.getByRole("button", { name: "收下" });
  // Playwright calls this whenever the dialog is in the way of an action. The tap may come too
  // late for a dialog that has just closed, so it gives up after a second and its failure is
  // ignored.
  await page.addLocatorHandler(keepsake, () => take.click({ timeout: 1000 }).catch(() => {}));
  await page.goto("/pages/drift/index");
  return page;
}

/** As a phone held upright takes it: lying on its side, with a note that says so and where it was taken. */
async function photoFrom(page: Page, place: string) {
  const plain = await page.evaluate(() => {
    const canvas = document.createElement("canvas");
    [canvas.width, canvas.height] = [4000, 2000];
    canvas.getContext("2d")?.fillRect(0, 0, 1000, 2000);
    return canvas.toDataURL("image/jpeg").split(",")[1] ?? "";
  });
  const turned = "4578696600004949 2a0008000000 0100 1201030001000000 06000000 00000000";
  // The spaces have to go first, because Node stops decoding hex at the first character that isn't
  // a hex digit.
  const note = Buffer.concat([Buffer.from(turned.replaceAll(" ", ""), "hex"), Buffer.from(place)]);
  // The length in a JPEG segment includes its own two bytes: 32 of the note, 18 of this place and
  // 2 make 52. Only the low byte is filled, so the place may have at most 221 bytes.
  const head = Buffer.from([0xff, 0xd8, 0xff, 0xe1, 0, note.length + 2]);
  // The first two bytes of the drawn picture are its start marker, which the new head already
  // brings.
  return Buffer.concat([head, note, Buffer.from(plain, "base64").subarray(2)]);
}

const letter = (page: Page) => field(page, "写下你想放进海里的那句话…");
const cast = (page: Page) => page.getByRole("button", { name: "投入星海" }).click();
const fish = (page: Page) => page.getByRole("button", { name: /^(免费竿|再撒一次网)/ }).click();

/** The sea also holds bottles of the app itself, and some nets stay empty. */
async function catchLetter(text: string) {
  // Six finders with two nets each, so twelve tries at most. The page is returned with the bottle
  // still open on it.
  for (let tries = 0; tries < 6; tries++) {
    const page = await phoneOf("海盐", `finder${tries}@example.com`);
    for (let net = 0; net < 2; net++) {
      await fish(page);
      await button(page, "回到星海").waitFor();
      if (await page.getByText(text).isVisible()) return page;
    }
  }
  throw new Error("Nobody has caught the bottle");
}

test("words of despair stay ashore; a bottle goes out with a photo and comes back with a letter", async () => {
  const writer = await phoneOf("阿澈", "writer@example.com");
  await writer.getByRole("button", { name: /^投一瓶/ }).click();
  await letter(writer).fill("我不想再醒来了");
  await cast(writer);
  await says(writer, "我们更在意你");
  await writer.getByRole("link", { name: "12356" }).waitFor();
  expect(await letter(writer).inputValue()).toBe("我不想再醒来了");
  await button(writer, "我知道了").click();

  await letter(writer).fill("外婆，茉莉今天开了。");
  await writer.reload();
  await writer.getByRole("button", { name: /^投一瓶/ }).click();
  expect(await letter(writer).inputValue()).toBe("外婆，茉莉今天开了。");
  // Has to be waiting before the tap that opens the chooser.
  const choosing = writer.waitForEvent("filechooser");
  await button(writer, "拍照或从相册选择").click();
  const buffer = await photoFrom(writer, "25.0330N 121.5654E");
  await (await choosing).setFiles({ name: "IMG_1.jpg", mimeType: "image/jpeg", buffer });
  await button(writer, "换一张").waitFor();
  await cast(writer);
  await says(writer, "瓶子已入海");
  await says(writer, "海中漂流");
  await writer.reload();
  await writer.getByRole("button", { name: /^投一瓶/ }).click();
  // A draft outlives a reload, but not the casting of its bottle.
  expect(await letter(writer).inputValue()).toBe("");
  await button(writer, "取消").click();

  const finder = await catchLetter("外婆，茉莉今天开了。");
  const photo = finder.getByRole("img", { name: "随瓶而来的小物件" });
  const size = () => photo.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  // The picture of 4000 by 2000 has been turned upright and scaled by 0.64: 2000 becomes 1280 and
  // 4000 becomes 2560.
  await expect.poll(size).toEqual([1280, 2560]);
  // Looks into the bytes that the finder is sent, which must no longer tell the place.
  const sent = await finder.request.get((await photo.getAttribute("src")) ?? "");
  expect((await sent.body()).includes("25.0330N")).toBe(false);
  await app.fault("/api/v1/drift/pick", "fail");
  await fish(finder);
  await says(finder, "这次没捞到，再撒一次网");
  // A failed net must leave the bottle caught before on the screen.
  await photo.waitFor();
  await button(finder, "写回信放回大海").click();
  await field(finder, "给这枚瓶子写一封回信").fill("寄到了。");
  await app.fault("/api/v1/drift/bottles", "fail");
  const send = button(finder, "放回星海");
  await send.click();
  await says(finder, "测试故障");
  expect(await field(finder, "给这枚瓶子写一封回信").inputValue()).toBe("寄到了。");
  // The fault was good for one request, so the same words go through now.
  await send.click();
  await says(finder, "你的回信已随瓶子放回星海");

  await fish(writer);
  await says(writer, "你的漂流瓶回来了");
  await says(writer, "寄到了。");
  await says(writer, "已漂回你手中");
});
