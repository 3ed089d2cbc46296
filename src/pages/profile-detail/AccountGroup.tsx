/*
 * Shows the points, the password row for those who have one, and the reading voice. One piece of
 * state says which of the two sheets is open, so they can't both be open at once. The chosen voice
 * is mirrored in local state, from which both its row and the picker are drawn.
 */
import { useState } from "react";
import { getTtsVoice, ttsVoices } from "#/app/voice";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { Rows } from "#/components/Card";
import { ListRow } from "#/components/ListRow";
import { VoiceChoices } from "#/components/VoiceChoices";
import { useTranslation } from "#/locales";
import { PasswordSheet } from "./PasswordSheet";
import styles from "./profileDetail.module.css";

interface AccountGroupProps {
  points: number;
  /** Whoever signs in by phone, Apple or Google has none. */
  hasPassword: boolean;
}

export function AccountGroup({ points, hasPassword }: AccountGroupProps) {
  const { t } = useTranslation();
  // Undefined means that both sheets are closed.
  const [open, setOpen] = useState<"password" | "voice">();
  // The function itself is passed, so React reads the stored voice on the first render only; later
  // changes reach the row through setVoice.
  const [voice, setVoice] = useState(getTtsVoice);
  // A voice that is not in the list falls back to the first one, so the row still has a name and a
  // description.
  const { nameKey, descKey } = ttsVoices.find((each) => each.voice === voice) ?? ttsVoices[0];
  const close = () => setOpen(undefined);

  return (
    <>
      <Rows title={t("profileDetail.groupAccount")}>
        <ListRow
          title={t("profileDetail.pointsLabel")}
          value={t("profileDetail.pointsValue", { count: points })}
        />
        {hasPassword && (
          <ListRow
            title={t("profileDetail.passwordLabel")}
            value={t("profileDetail.passwordAction")}
            onClick={() => setOpen("password")}
          />
        )}
        <ListRow
          title={t("profileDetail.ttsVoiceLabel")}
          value={`${t(nameKey)} · ${t(descKey)}`}
          onClick={() => setOpen("voice")}
        />
      </Rows>
      <PasswordSheet open={open === "password"} onClose={close} />
      <BottomSheet
        open={open === "voice"}
        onClose={close}
        title={t("profileDetail.ttsVoicePickerTitle")}
        note={t("profileDetail.ttsVoicePickerDesc")}
      >
        <VoiceChoices
          value={voice}
          onChoose={(chosen) => {
            // Without this the row would keep the old name after the sheet closes.
            setVoice(chosen);
            close();
          }}
        />
        <Button look="secondary" className={styles.cancel} onClick={close}>
          {t("profileDetail.cancel")}
        </Button>
      </BottomSheet>
    </>
  );
}
