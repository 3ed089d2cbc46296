/*
 * Holds the state of the login page and the actions its parts call. Edits arrive through `change`;
 * `submit` checks the form and either starts the sign-in or tells the first mistake, pointing out
 * the row when a birthday or gender is missing. The sign-in itself is left to `useSignIn`, whose
 * `busy` is passed on.
 */
import { useRef, useState } from "react";
import { authApi } from "#/app/api/auth";
import type { Provider } from "#/app/providers";
import { useSend } from "#/app/useSend";
import { type TextKey, t } from "#/locales";
import { toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import { emptyForm, type Form, fromDraft } from "./form";
import { findMistake } from "./rules";
import { useSignIn } from "./useSignIn";

/**
 * The order counts: the draft overrides the empty form, and the mode comes last, from the way the
 * page was opened.
 */
const firstForm = (isWelcome: boolean): Form => ({
  ...emptyForm,
  ...fromDraft(deviceStore.get("login_draft")),
  mode: isWelcome ? "register" : "login",
});

/** Ids of the rows that are pointed out when nothing was chosen in them. */
type Choice = "birthDate" | "gender";

function useWarning() {
  const page = usePage();
  const [warned, setWarned] = useState<Choice>();
  // Cancels the timer of the warning now shown. It starts as an empty function, so it can be
  // called before there was any warning.
  const end = useRef(() => {});
  const calm = () => {
    end.current();
    setWarned(undefined);
  };

  function warn(row: Choice) {
    const box = page.box(page.find(row));
    const height = page.windowHeight();
    // Scrolls only when part of the row is out of view: in a window 800 high, a row at 700 with a
    // height of 120 ends at 820 and is brought up.
    if (box && height && (box.top < 24 || box.top + box.height > height))
      page.scrollTo(row, { offset: 24, duration: 300 });
    // Without this an earlier timer would end the new warning too soon: warned at 0 and again at
    // 1500 ms, the row would lose its mark at 2000, after only 500 ms.
    end.current();
    setWarned(row);
    end.current = page.after(2000, () => setWarned(undefined));
  }
  return { warned, warn, calm };
}

export function useLogin() {
  const page = usePage<"pages/login/index">();
  // Passed as a function so that the draft is read once, not on every render.
  const [form, setForm] = useState(() => firstForm(page.values.from === "welcome"));
  const [send, sendingCode] = useSend();
  const [mistake, setMistake] = useState<TextKey>();
  const signIn = useSignIn();
  const warning = useWarning();

  useOpened(() => {
    if (page.values.from === "expired") toast(t("common.loginExpired"));
  });

  function change(part: Partial<Form>) {
    if (part.gender || part.date) warning.calm();
    setMistake(undefined);
    // Builds on the latest state and not on the `form` of this render, so two changes in a row do
    // not undo each other.
    setForm((form) => ({ ...form, ...part }));
  }

  function submit() {
    const mistake = findMistake(form);
    if (!mistake) return void signIn.withForm(form);
    setMistake(mistake);
    toast(t(mistake));
    if (mistake === "login.birthRequired") warning.warn("birthDate");
    if (mistake === "login.genderRequired") warning.warn("gender");
  }

  function submitWith(provider: Provider) {
    // Only consent is asked for here; the other checks of `findMistake` do not apply to a
    // provider.
    if (form.mode === "register" && !form.agreed) return toast(t("login.agreeRequired"));
    void signIn.withProvider(provider, form);
  }

  async function sendCode() {
    const phone = form.phone.trim();
    if (!phone) return toast(t("login.phoneRequired"));
    const sent = await send(() => authApi.sendCode(phone), { failed: t("login.codeSendFailed") });
    // The page may have been closed while the request was under way; then neither the form nor a
    // toast is touched.
    if (!sent || page.isClosed()) return;
    const { dev_code: code } = sent.answer;
    if (code) change({ code });
    const told = code ? t("login.codeSent") : `${t("login.codeSent")} · ${t("login.codePlaceholder")}`;
    toast(told, { icon: "success", duration: code ? 1500 : 3000 });
  }

  return {
    form,
    change,
    mistake,
    busy: signIn.busy,
    submit,
    submitWith,
    sendCode,
    sendingCode,
    warned: warning.warned,
  };
}

/**
 * Taken from what the hook returns, so the parts of the page that receive it as a prop follow any
 * change there.
 */
export type Login = ReturnType<typeof useLogin>;
