import { useState } from "react";
import { userApi } from "#/app/api/user";
import { toastFailure } from "#/app/toastFailure";
import { BottomSheet } from "#/components/BottomSheet";
import { TextField } from "#/components/TextField";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import styles from "./profileDetail.module.css";
import { type Passwords, passwordProblem } from "./rules";
import { SaveRow } from "./SaveRow";

interface PasswordSheetProps {
  open: boolean;
  onClose(): void;
}

export function PasswordSheet({ open, onClose }: PasswordSheetProps) {
  const { t } = useTranslation();
  const page = usePage();
  const [saving, run] = useBusy();
  const close = () => saving || onClose();

  const submit = (typed: Passwords) =>
    run(async () => {
      const problem = passwordProblem(typed);
      if (problem) return toast(t(problem));
      try {
        await userApi.updatePassword(typed.old, typed.fresh);
      } catch (error) {
        if (!page.isClosed()) toastFailure(error, t("profileDetail.passwordSaveFailed"));
        return;
      }
      if (page.isClosed()) return;
      toast(t("profileDetail.passwordSaved"), { icon: "success" });
      onClose();
    });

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
