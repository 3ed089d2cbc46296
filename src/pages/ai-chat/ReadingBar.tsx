import { SoundBars } from "#/components/chat/ReadAloud";
import { LineIcon } from "#/components/LineIcon";
import { useTranslation } from "#/locales";
import styles from "./aiChat.module.css";

interface ReadingBarProps {
  isSpeaking: boolean;
  onStop(): void;
}

/** Above the field while a reply is read aloud by itself. */
export function ReadingBar({ isSpeaking, onStop }: ReadingBarProps) {
  const { t } = useTranslation();
  return (
    <>
      <span className={styles.reading} role="status">
        {t(isSpeaking ? "aiChat.ttsAutoOnLabel" : "aiChat.ttsGenerating")}
        {isSpeaking && <SoundBars />}
      </span>
      <button
        type="button"
        className={`${styles.stop} reach`}
        aria-label={t("aiChat.ttsStopAllLabel")}
        onClick={onStop}
      >
        <LineIcon name="stop" size={22} />
      </button>
    </>
  );
}
