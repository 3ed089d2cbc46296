/*
 * Collects the old password and the new one twice, and sends the change. The form keeps all three
 * texts in one state object and hands it over whole on saving. The sheet runs passwordProblem over
 * it first, so a request goes out only when that finds nothing wrong, and only the old and the
 * fresh password are sent. A failed request leaves the sheet open with the typed texts still in
 * the form.
 */
import { useState } from "react";
import { userApi } from "#/app/api/user";
import { useSend } from "#/app/useSend";
import { BottomSheet } from "#/components/BottomSheet";
import { TextField } from "#/components/TextField";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import styles from "./profileDetail.module.css";
import { type Passwords, passwordProblem } from "./rules";
import { SaveRow } from "./SaveRow";

interface PasswordSheetProps {
  open: boolean;
  onClose(): void;
}

export function PasswordSheet({ open, onClose }: PasswordSheetProps) {
  const { t } = useTranslation();
  const [send, saving] = useSend();
  // Closing is ignored while the request is under way.
  const close = () => saving || onClose();

  async function submit(typed: Passwords) {
    // The result is a text key for the first broken rule, or undefined. With several mistakes the
    // user meets them one at a time.
    const problem = passwordProblem(typed);
    if (problem) return toast(t(problem));
    const sent = await send(() => userApi.updatePassword(typed.old, typed.fresh), {
      done: t("profileDetail.passwordSaved"),
      failed: t("profileDetail.passwordSaveFailed"),
    });
    if (sent) onClose();
  }

  return (
    <BottomSheet open={open} onClose={close} title={t("profileDetail.passwordFormTitle")}>
      <PasswordForm saving={saving} onCancel={close} onSave={submit} />
    </BottomSheet>
  );
}

interface PasswordFormProps {
  saving: boolean;
  onCancel(): void;
  onSave(typed: Passwords): void;
}

function PasswordForm({ saving, onCancel, onSave }: PasswordFormProps) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<Passwords>({ old: "", fresh: "", again: "" });
  // `as const` keeps each `part` a literal, so it can index Passwords and serve as the key that
  // the change handler overwrites. The order here is the order on the screen.
  const fields = [
    { part: "old", text: t("profileDetail.oldPasswordPlaceholder"), kept: "current-password" },
    { part: "fresh", text: t("profileDetail.newPasswordPlaceholder"), kept: "new-password" },
    { part: "again", text: t("profileDetail.confirmPasswordPlaceholder"), kept: "new-password" },
  ] as const;
  return (
    <>
      <div className={styles.field}>
        {fields.map(({ part, text, kept }) => (
          <TextField
            key={part}
            kind="masked"
            aria-label={text}
            placeholder={text}
            autoComplete={kept}
            value={typed[part]}
            onChange={(value) => setTyped((own) => ({ ...own, [part]: value }))}
            limit={limits.longestPassword}
          />
        ))}
      </div>
      <SaveRow
        text={t("profileDetail.passwordSubmit")}
        saving={saving}
        onCancel={onCancel}
        onSave={() => onSave(typed)}
      />
    </>
  );
}
