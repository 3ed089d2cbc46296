/*
 * Shows a bottom sheet where the user picks a voice and the length of the silence that ends their
 * speech. The outer component handles opening and closing, and the inner one holds both choices in
 * state read from the stored settings. The two choices end differently: a voice closes the sheet
 * at once, a silence leaves it open and confirms with a toast.
 */
import { useState } from "react";
import { getTtsVoice, getVadSilenceMs, setVadSilenceMs, vadSilenceOptions } from "#/app/voice";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { ChoiceList } from "#/components/ChoiceList";
import { VoiceChoices } from "#/components/VoiceChoices";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import styles from "./VoiceSheet.module.css";

interface VoiceSheetProps {
  open: boolean;
  onClose(): void;
}

/** How the companion speaks, and how long a pause ends what one says to it. */
export function VoiceSheet({ open, onClose }: VoiceSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      open={open}
      onClose={onClose}
      title={t("profileDetail.ttsVoicePickerTitle")}
      note={t("profileDetail.ttsVoicePickerDesc")}
    >
      <Choices onClose={onClose} />
    </BottomSheet>
  );
}

// Built anew each time the sheet opens, so it knows a voice chosen on another page.
function Choices({ onClose }: { onClose(): void }) {
  const { t } = useTranslation();
  // The getter itself is passed, not its result, so React calls it for the first render and not on
  // later ones.
  const [voice, setVoice] = useState(getTtsVoice);
  const [silence, setSilence] = useState(getVadSilenceMs);

  function chooseSilence(ms: number) {
    // The setting is stored before the state changes and the toast appears, so if storing throws,
    // neither claims a success.
    setVadSilenceMs(ms);
    setSilence(ms);
    toast(t("profileDetail.vadSilenceSaved"), { icon: "success" });
  }

  // Each silence option shows its length in seconds with one decimal, so 1500 ms would read
  // "1.5s".
  return (
    <>
      <VoiceChoices
        value={voice}
        onChoose={(chosen) => {
          setVoice(chosen);
          onClose();
        }}
      />
      <h3 className={styles.title}>{t("profileDetail.vadSilencePickerTitle")}</h3>
      <p className={styles.note}>{t("profileDetail.vadSilencePickerDesc")}</p>
      <ChoiceList
        label={t("profileDetail.vadSilencePickerTitle")}
        choices={vadSilenceOptions.map(({ ms, labelKey }) => ({
          key: ms as number,
          title: t(labelKey),
          note: `${(ms / 1000).toFixed(1)}s`,
        }))}
        value={silence}
        onChoose={chooseSilence}
      />
      <Button look="secondary" className={styles.close} onClick={onClose}>
        {t("profileDetail.cancel")}
      </Button>
    </>
  );
}
