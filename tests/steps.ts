/*
 * Holds the steps the flow tests have in common: finding things by the names a user sees, and
 * getting an account through the API instead of the form.
 */
import type { Page } from "playwright-core";
import type { LoginResult } from "#/contract/auth";

/**
 * Exact, or "登录" would also find "去登录" and "邮箱登录 / 注册".
 */
export const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
export const says = (page: Page, text: string) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** Registers past the pages, or signs in. */
export async function account(page: Page, email: string, nickname = "阿澈", birth_year = 1994) {
  const profile = { nickname, gender: "female", birth_year, birth_month: 7, birth_day: 18 };
  const answer = await page.request.post("/api/v1/auth/login", {
    data: { email, password: "secret12", ...profile },
  });
  return (await answer.json()) as LoginResult;
}

/** Every page that this one opens from now on is signed in. */
export async function signIn(page: Page, email: string, nickname?: string, birthYear?: number) {
  const session = await account(page, email, nickname, birthYear);
  // Runs before the scripts of a page at every load, reloads included, so call signIn before goto.
  // A page already open stays as it is.
  await page.addInitScript(({ access_token, refresh_token }) => {
    localStorage.setItem("token", JSON.stringify(access_token));
    localStorage.setItem("refresh_token", JSON.stringify(refresh_token));
  }, session);
  return session;
}
