/*
 * Shows the fields for signing in, by email and password or by phone and code, as `form.method`
 * says. What is typed goes straight into the shared form, so it outlives a change of method.
 */
import { useState } from "react";
import { Button, TextButton } from "#/components/Button";
import { TextField } from "#/components/TextField";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import type { Login } from "./useLogin";

export function Credentials({ login }: { login: Login }) {
  return login.form.method === "email" ? <EmailFields login={login} /> : <PhoneFields login={login} />;
}

function EmailFields({ login: { form, change, mistake } }: { login: Login }) {
  const { t } = useTranslation();
  // Lives in this component, so going to the phone fields and back masks the password again.
  const [shown, setShown] = useState(false);
  // Of the mistakes only the one about the password's length is shown here, at its field. The mode
  // tells password managers whether to offer a new password or fill in a stored one.
  return (
    <>
      <TextField
        label={t("login.emailLabel")}
        placeholder={t("login.emailPlaceholder")}
        value={form.email}
        onChange={(email) => change({ email })}
        limit={limits.email}
        name="email"
        inputMode="email"
        autoComplete="username"
        autoCapitalize="none"
        spellCheck={false}
      />
      <TextField
        label={t("login.passwordLabel")}
        placeholder={t("login.passwordPlaceholder")}
        value={form.password}
        onChange={(password) => change({ password })}
        limit={limits.longestPassword}
        kind={shown ? "text" : "masked"}
        error={mistake === "login.passwordMinLength" ? t(mistake) : undefined}
        name="password"
        autoComplete={form.mode === "register" ? "new-password" : "current-password"}
        autoCapitalize="none"
        spellCheck={false}
        side={
          <TextButton onClick={() => setShown(!shown)}>{t(shown ? "login.hide" : "login.show")}</TextButton>
        }
      />
    </>
  );
}

/**
 * The code can be requested only once the phone field holds more than spaces, and the button is
 * busy while `sendingCode` lasts.
 */
function PhoneFields({ login: { form, change, sendCode, sendingCode } }: { login: Login }) {
  const { t } = useTranslation();
  return (
    <>
      <TextField
        label={t("login.phoneLabel")}
        placeholder={t("login.phonePlaceholder")}
        value={form.phone}
        onChange={(phone) => change({ phone })}
        limit={limits.phone}
        name="phone"
        inputMode="tel"
        autoComplete="tel"
        side={
          <Button small look="secondary" busy={sendingCode} disabled={!form.phone.trim()} onClick={sendCode}>
            {t("login.sendCode")}
          </Button>
        }
      />
      <TextField
        label={t("login.codeLabel")}
        placeholder={t("login.codePlaceholder")}
        value={form.code}
        onChange={(code) => change({ code })}
        limit={limits.code}
        kind="number"
        name="code"
        autoComplete="one-time-code"
      />
    </>
  );
}
