import { useRef } from "react";
import { authApi } from "#/app/api/auth";
import { call } from "#/app/api/client";
import { userApi } from "#/app/api/user";
import { getDefaultAvatar } from "#/app/avatars/lookup";
import { adoptLanguage } from "#/app/languageChoice";
import { askProvider, type Provider } from "#/app/providers";
import { beginSession, isSignedIn } from "#/app/session/session";
import { toastFailure } from "#/app/toastFailure";
import type { LoginResult } from "#/contract/auth";
import { type TextKey, t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { launch } from "#/platform/launch";
import { log } from "#/platform/log";
import { usePage, useShown } from "#/platform/page";
import { loadPageCode } from "#/platform/pageCode";
import { deviceStore } from "#/platform/stores";
import { type Form, toDraft } from "./form";
import { bonusText, emailRequest, phoneRequest, socialRequest } from "./rules";

const welcomes = {
  apple: { done: "login.appleLoginSuccess", failed: "login.appleLoginFailed" },
  google: { done: "login.googleLoginSuccess", failed: "login.googleLoginFailed" },
} as const satisfies Record<Provider, Record<string, TextKey>>;

interface Arrival {
  result: LoginResult;
  isNew: boolean;
  welcome: TextKey;
}

/** What somebody entered for a new account stays; whoever only signs in has entered nothing. */
function remember(form?: Form) {
  deviceStore.set("last_login_ts", Date.now());
  if (form?.mode === "register") deviceStore.set("login_draft", toDraft(form));
}

/** If it fails, the account goes without until its owner picks one. */
const giveAvatar = ({ avatar, gender }: Form) =>
  userApi.updateMe({ avatar: avatar || getDefaultAvatar(gender) }).catch(() => {});

/** Points are given to new accounts alone. The register form opens older ones too, and changes nothing there. */
function arrivalOf(result: LoginResult, { mode }: Form, done: TextKey): Arrival {
  const isNew = (result.beta_bonus_points ?? 0) > 0;
  return { result, isNew, welcome: mode === "register" && !isNew ? "login.hadAccount" : done };
}

/** Whoever comes here with a session that still holds goes straight home, unless sent here on purpose. */
function useWayHome() {
  const page = usePage<"pages/login/index">();
  const check = useRef<AbortController>(null);
  useShown((first) => {
    if (!first || page.values.from || !isSignedIn()) return;
    check.current = new AbortController();
    call("GET /users/me", { timeout: 6000, signal: check.current.signal }).then(
      () => page.open("pages/home/index"),
      () => {},
    );
  });
  return () => check.current?.abort();
}

/** The four ways to sign in; one at a time, and busy until the next page takes over. */
export function useSignIn() {
  const page = usePage();
  const [busy, run] = useBusy();
  const stay = useWayHome();
  const shownAgain = useRef(() => {});
  useShown(() => shownAgain.current());

  const onTop = () =>
    new Promise<void>((done) => {
      if (page.onTop()) done();
      else shownAgain.current = done;
    });

  /** The legal texts may lie over this page when the time has come: then it waits. */
  async function leave(isNew: boolean, delay: number) {
    const next = isNew ? "pages/reveal/index" : "pages/splash/index";
    loadPageCode(next).catch(() => {});
    await new Promise<void>((done) => void page.after(delay, done));
    while (!page.isClosed()) {
      await onTop();
      await page.replace(next);
    }
  }

  async function enter({ result, isNew, welcome }: Arrival) {
    void adoptLanguage();
    const bonus = bonusText(result);
    const isLong = bonus !== "" || welcome === "login.hadAccount";
    if (isLong) toast(bonus || t(welcome), { duration: 3000 });
    else toast(t(welcome), { icon: "success" });
    await leave(isNew, isLong ? 3000 : 1000);
  }

  const attempt = (failed: TextKey, signIn: () => Promise<Arrival | undefined>) =>
    run(async () => {
      stay();
      const arrival = await signIn().catch((error) => {
        log.error("[login]", error);
        if (!page.isClosed()) toastFailure(error, t(failed));
        return undefined;
      });
      if (arrival) await enter(arrival);
    });

  const withForm = (form: Form) =>
    attempt("login.loginFailed", async () => {
      const result = await (form.method === "email"
        ? authApi.login(emailRequest(form, launch()))
        : authApi.loginPhone(phoneRequest(form, launch())));
      if (page.isClosed()) return;
      beginSession(result);
      remember(form);
      const arrival = arrivalOf(result, form, "login.loginSuccess");
      if (arrival.isNew) void giveAvatar(form);
      return arrival;
    });

  const withProvider = (provider: Provider, form: Form) =>
    attempt(welcomes[provider].failed, async () => {
      const token = await askProvider(provider);
      if (token === null) return undefined;
      const ask = provider === "apple" ? authApi.appleLogin : authApi.googleLogin;
      const result = await ask(token, socialRequest(form, launch()));
      if (page.isClosed()) return;
      beginSession(result);
      remember();
      return arrivalOf(result, form, welcomes[provider].done);
    });

  return { busy, withForm, withProvider };
}
