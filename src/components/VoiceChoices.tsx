/*
 * Offers the entries of `ttsVoices` with translated names and notes; a choice is stored first,
 * then confirmed by a toast, then reported to the parent.
 */
import { setTtsVoice, ttsVoices } from "#/app/voice";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import { ChoiceList } from "./ChoiceList";

interface VoiceChoicesProps {
  value: string;
  /** The voice is kept already. */
  onChoose(voice: string): void;
}

/** The voices that read the companion's replies aloud. */
export function VoiceChoices({ value, onChoose }: VoiceChoicesProps) {
  const { t } = useTranslation();
  return (
    <ChoiceList
      label={t("profileDetail.ttsVoicePickerTitle")}
      choices={ttsVoices.map(({ voice, nameKey, descKey }) => ({
        key: voice as string,
        title: t(nameKey),
        note: t(descKey),
      }))}
      value={value}
      onChoose={(voice) => {
        setTtsVoice(voice);
        toast(t("profileDetail.ttsVoiceSaved"), { icon: "success" });
        // The choice isn't held here: the list shows the new one as chosen only when the parent
        // passes it back as `value`.
        onChoose(voice);
      }}
    />
  );
}
