/*
 * Lets the user change a nickname in a bottom sheet. The typed text lives in the inner form, while
 * the outer component trims it, checks it and sends it through useSave, which passes the saved
 * fields on to onSaved. The sheet closes after a successful save or when nothing has changed, and
 * stays open otherwise.
 */
import { useState } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { TextField } from "#/components/TextField";
import { limits } from "#/contract/limits";
import type { UserUpdate } from "#/contract/user";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import styles from "./profileDetail.module.css";
import { SaveRow } from "./SaveRow";
import { useSave } from "./useProfile";

interface NicknameSheetProps {
  open: boolean;
  onClose(): void;
  nickname: string;
  /** When it can be changed. */
  rule: string;
  onSaved(update: UserUpdate): void;
}

export function NicknameSheet({ open, onClose, nickname, rule, onSaved }: NicknameSheetProps) {
  const { t } = useTranslation();
  const [save, saving] = useSave(onSaved);
  // While a save is running the `||` stops at `saving`, so neither the sheet nor the cancel button
  // can close it midway.
  const close = () => saving || onClose();

  async function submit(typed: string) {
    const name = typed.trim();
    if (!name) return toast(t("profileDetail.nicknameRequired"));
    // Compared after trimming: " Ana " typed over "Ana" closes the sheet without a request.
    if (name === nickname) return onClose();
    if (await save({ nickname: name }, { done: t("profileDetail.nicknameSaved") })) onClose();
  }

  return (
    <BottomSheet open={open} onClose={close} title={t("profileDetail.nicknameModalTitle")} note={rule}>
      <NicknameForm nickname={nickname} saving={saving} onCancel={close} onSave={submit} />
    </BottomSheet>
  );
}

interface NicknameFormProps {
  nickname: string;
  saving: boolean;
  onCancel(): void;
  onSave(typed: string): void;
}

function NicknameForm({ nickname, saving, onCancel, onSave }: NicknameFormProps) {
  const { t } = useTranslation();
  // The prop is only the starting value; a later change of it doesn't overwrite what is being
  // typed.
  const [typed, setTyped] = useState(nickname);
  return (
    <>
      <TextField
        className={styles.field}
        aria-label={t("profileDetail.nicknameLabel")}
        placeholder={t("profileDetail.nicknamePlaceholder")}
        value={typed}
        onChange={setTyped}
        limit={limits.nickname}
      />
      <SaveRow text={t("common.save")} saving={saving} onCancel={onCancel} onSave={() => onSave(typed)} />
    </>
  );
}
