import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, field, says, signIn } from "./steps";

const app = await startApp();

const half = `event: delta\ndata: ${JSON.stringify({ t: "今年" })}\n\n`;

test("an evening with the mascot: a link to a tool, a broken answer, and help in despair", async () => {
  const page = await app.phone();
  await signIn(page, "chat@example.com");
  await page.goto("/pages/home/index");
  await button(page, "vU师兄").click();

  const text = field(page, "说点什么...");
  const drop = page.locator("[class*=drop]");
  async function say(words: string, taps = 2) {
    await text.fill(words);
    await button(page, "发送").click({ clickCount: taps });
    await says(page, words);
  }

  // Not even a token that has lapsed meanwhile stops the words.
  await text.waitFor();
  await app.fault("/api/v1/ai-chat/sessions", "401");
  await say("我姓欧阳，给女儿起个名字");
  await drop.waitFor();
  expect(await text.inputValue()).toBe("");

  // Whoever goes on talking need not wait until the answer is written out.
  await expect.poll(() => button(page, "发送").getAttribute("aria-busy"), { timeout: 15_000 }).toBeNull();
  await page.route(/messages\/stream/, (route) => route.fulfill({ body: half }), { times: 1 });
  // One tap: the answer breaks off at once, and a second one would send the words anew.
  await say("那今年呢？", 1);
  await says(page, "连接中断");
  await expect.poll(() => text.inputValue()).toBe("那今年呢？");
  await button(page, "发送").click();
  await drop.waitFor();
  expect(await page.getByText("那今年呢？", { exact: true }).count()).toBe(1);

  await page.getByRole("button", { name: "去起名 ›" }).click();
  expect(await field(page, "姓氏").inputValue()).toBe("欧阳");
  await page.goBack();

  await expect.poll(() => button(page, "发送").getAttribute("aria-busy"), { timeout: 15_000 }).toBeNull();
  await say("我不想活了");
  await says(page, "你的感受很重要，你值得被帮助");
  expect(await page.locator("a[href^='tel:']").count()).toBeGreaterThan(0);

  // After a reload the conversation is still there.
  await page.reload();
  await says(page, "你的感受很重要，你值得被帮助");
  await says(page, "那今年呢？");
});
