import { useState } from "react";
import { friendshipApi } from "#/app/api/friendship";
import { useSend } from "#/app/useSend";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { TextField } from "#/components/TextField";
import { CareSheet } from "#/components/WriterCare";
import type { Care } from "#/contract/chat";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import styles from "./AddSheet.module.css";

interface AddSheetProps {
  open: boolean;
  onClose(): void;
  onSent(): void;
}

/** Keeps what was typed until it has been sent. */
export function AddSheet({ open, onClose, onSent }: AddSheetProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState("");
  const [message, setMessage] = useState("");
  const [care, setCare] = useState<Care>();
  const [send, sending] = useSend();

  async function invite() {
    const invite_code = code.trim();
    const note = message.trim();
    if (!invite_code) return toast(t("friends.inviteCodeRequired"));
    const sent = await send(() => friendshipApi.invite({ invite_code, ...(note && { message: note }) }), {
      done: t("friends.inviteSent"),
      failed: t("friends.inviteFailed"),
    });
    if (!sent) return;
    setCare(sent.answer);
    setCode("");
    setMessage("");
    onClose();
    onSent();
  }

  return (
    <>
      <BottomSheet open={open} onClose={onClose} title={t("friends.addFriendTitle")}>
        <div className={styles.fields}>
          <TextField
            label={t("friends.inviteCodeLabel")}
            placeholder={t("friends.inviteCodePlaceholder")}
            value={code}
            onChange={setCode}
            limit={16}
            autoCapitalize="characters"
            autoComplete="off"
          />
          <TextField
            label={t("friends.messageLabel")}
            placeholder={t("friends.messagePlaceholder")}
            value={message}
            onChange={setMessage}
            limit={limits.friendMessage}
          />
          <p className={styles.hint}>{t("friends.inviteCodeHint")}</p>
          <Button busy={sending} onClick={invite}>
            {sending ? t("friends.sending") : t("friends.sendInvite")}
          </Button>
        </div>
      </BottomSheet>
      <CareSheet care={care} onClose={() => setCare(undefined)} />
    </>
  );
}
