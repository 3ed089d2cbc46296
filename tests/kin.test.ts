/*
 * Lets two signed-in people befriend each other, compare charts, part, and withdraw an invitation.
 * Each has a phone of their own, and what one does reaches the other's page when that page is
 * opened again. That is why open comes before each look at the other side.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { startApp } from "./app";
import { button, field, says, signIn } from "./steps";

const app = await startApp();

/** A phone of one's own, signed in and on the page of friends. */
async function phoneOf(name: string, email: string) {
  const page = await app.phone();
  await signIn(page, email, name);
  await open(page);
  return page;
}

const open = (page: Page) => page.goto("/pages/friends/index");
const tab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
/**
 * The last button of the dialog is the one that agrees.
 */
const confirm = (page: Page) => page.getByRole("alertdialog").getByRole("button").last().click();
const codeOf = (page: Page) => page.getByText(/^[A-Z0-9]{6}$/).innerText();

/**
 * Leaves the form open if the code is refused, so the test can correct the code and send again.
 */
async function invite(page: Page, code: string, message = "") {
  await button(page, "＋ 添加好友").click();
  await field(page, "好友邀请码").fill(code);
  await field(page, "附言（可选）").fill(message);
  await button(page, "发送邀请").click();
}

test("two people find each other, compare their charts and part again", async () => {
  const [an, bo] = [await phoneOf("安安", "an@example.com"), await phoneOf("波波", "bo@example.com")];

  await invite(an, "WRONG1", "你好呀");
  await says(an, "没有找到这个邀请码");
  // What was typed is still there.
  expect(await field(an, "附言（可选）").inputValue()).toBe("你好呀");
  // A leading space and small letters must not keep the code from being found.
  await field(an, "好友邀请码").fill(` ${(await codeOf(bo)).toLowerCase()}`);
  // Two clicks may send one invitation only, which the count in "邀请 1" shows on the other phone.
  await button(an, "发送邀请").dblclick();
  await says(an, "邀请已发送");

  await open(bo);
  await tab(bo, "邀请 1");
  await says(bo, "「你好呀」");
  await button(bo, "接受").dblclick();
  await says(bo, "已接受");
  await says(bo, "暂无邀请");
  await bo.getByRole("tab", { name: "全部好友 1" }).waitFor();

  await open(an);
  await tab(an, "全部好友 1");
  await an.getByRole("button", { name: "合盘" }).click();
  await says(an, "你们生于同月同日");
  await says(an, "五维契合度");
  await an.goBack();

  // One side is enough to end the friendship: the other's list is empty at the next visit too.
  await button(an, "删除").click();
  await confirm(an);
  await says(an, "还没有好友");
  await open(bo);
  await says(bo, "还没有契宿好友");

  await invite(bo, await codeOf(an));
  await tab(bo, "邀请");
  // Withdrawn before it was answered, the invitation must be gone for both.
  await button(bo, "撤销").click();
  await confirm(bo);
  await says(bo, "暂无邀请");
  await open(an);
  await tab(an, "邀请");
  await says(an, "暂无邀请");
});
