/*
 * Lays out the login page, where one form serves both signing in and registering, by email or by
 * phone. `useLogin` holds the whole state and is handed down to the groups of fields, which read
 * `form` and report through `change`. The mode decides which groups are shown, and submitting goes
 * to `login.submit`, which checks the form before anything is sent. The buttons of the providers
 * stand outside the form and take their own way through `submitWith`.
 */
import { type Provider, providers } from "#/app/providers";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Agreement } from "./Agreement";
import { BirthFields } from "./BirthFields";
import { Choice } from "./Choice";
import { Credentials } from "./Credentials";
import { GenderRow } from "./GenderRow";
import { Hero } from "./Hero";
import styles from "./login.module.css";
import { PersonFields } from "./PersonFields";
import { hasBlanks } from "./rules";
import { Signs } from "./Signs";
import { type Login as LoginState, useLogin } from "./useLogin";

export default function Login() {
  const { t } = useTranslation();
  const page = usePage();
  const login = useLogin();
  const { form, change, busy } = login;
  // Switching to "login" only takes the fields of a new account out of view. Their values stay in
  // `form` and are there again on switching back, so the functions that build the requests must
  // look at the mode too.
  const isNew = form.mode === "register";
  const action = form.method === "email" ? t("login.emailLoginBtn") : t("login.phoneLoginBtn");
  // The form has `noValidate`, so the browser's own checks do not step in before `submit` can name
  // the mistake. The button is disabled for blank fields alone: a missing birthday, gender or
  // consent leaves it enabled, so that pressing it can tell what is wanted.
  return (
    <main className={styles.page}>
      <Hero />
      <h1 className={styles.title}>{t("login.formTitle")}</h1>
      <p className={styles.line}>{t("login.brandSlogan")}</p>
      <p className={styles.line}>{t("login.formDesc")}</p>
      <form
        className={styles.form}
        noValidate
        onSubmit={(event) => {
          // Without this the browser would send the form itself and load the page anew, losing the
          // state.
          event.preventDefault();
          login.submit();
        }}
      >
        <div className={styles.choices}>
          <Choice
            choices={[
              { key: "login", label: t("login.modeLogin") },
              { key: "register", label: t("login.modeRegister") },
            ]}
            value={form.mode}
            onChoose={(mode) => change({ mode })}
          />
          <Choice
            small
            choices={[
              { key: "email", label: t("login.tabEmail") },
              { key: "phone", label: t("login.tabPhone") },
            ]}
            value={form.method}
            onChoose={(method) => change({ method })}
          />
        </div>
        {isNew && <p className={styles.line}>{t("login.completeHint")}</p>}
        {isNew && <PersonFields login={login} />}
        <Credentials login={login} />
        {isNew && (
          <>
            <BirthFields login={login} />
            <TextField
              label={t("login.inviteCodeLabel")}
              placeholder={t("login.inviteCodePlaceholder")}
              value={form.inviteCode}
              onChange={(inviteCode) => change({ inviteCode })}
              limit={16}
              autoComplete="off"
              autoCapitalize="characters"
            />
            <GenderRow login={login} />
            <Signs date={form.date} />
            <Agreement login={login} />
          </>
        )}
        <Button type="submit" busy={busy} disabled={!busy && hasBlanks(form)}>
          {busy ? t("login.loggingIn") : action}
        </Button>
      </form>
      {providers.length > 0 && <Providers login={login} />}
      <TextButton leads className={styles.guest} onClick={() => page.open("pages/home/index")}>
        {t("reveal.skip")}
      </TextButton>
    </main>
  );
}

/**
 * A provider added to the type without a text here fails to compile.
 */
const texts = { apple: "login.signInWithApple", google: "login.signInWithGoogle" } as const satisfies Record<
  Provider,
  string
>;

/**
 * These buttons do not wait for blank fields, because signing in with a provider needs neither
 * password nor code. They share `busy` with the submit button, so all of them show it while any
 * sign-in runs.
 */
function Providers({ login }: { login: LoginState }) {
  const { t } = useTranslation();
  return (
    <div className={styles.providers}>
      <p className={styles.or}>{t("login.or")}</p>
      <ButtonRow>
        {providers.map((provider) => (
          <Button
            key={provider}
            look="secondary"
            busy={login.busy}
            onClick={() => login.submitWith(provider)}
          >
            {t(texts[provider])}
          </Button>
        ))}
      </ButtonRow>
    </div>
  );
}
