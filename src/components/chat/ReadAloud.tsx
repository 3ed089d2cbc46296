import { LineIcon } from "#/components/LineIcon";
import { useTranslation } from "#/locales";
import styles from "./ReadAloud.module.css";

interface ReadAloudProps {
  state?: "idle" | "loading" | "playing";
  onClick(): void;
}

/** Starts or ends the reading of one message. */
export function ReadAloud({ state = "idle", onClick }: ReadAloudProps) {
  const { t } = useTranslation();
  const playing = state === "playing";
  return (
    <button
      type="button"
      className={styles.button}
      data-state={state}
      aria-label={t(playing ? "aiChat.ttsStopLabel" : "aiChat.ttsPlayLabel")}
      aria-disabled={state === "loading" || undefined}
      onClick={onClick}
    >
      <LineIcon name={playing ? "mute" : "volume"} size={25} />
      {playing && <SoundBars />}
    </button>
  );
}

/** Somebody is speaking. */
export const SoundBars = () => (
  <span className={styles.bars} aria-hidden="true">
    {[10, 26, 18, 28, 12].map((height) => (
      <i key={height} style={{ height: `${height / 40}rem` }} />
    ))}
  </span>
);
