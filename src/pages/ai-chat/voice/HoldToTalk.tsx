import type { PointerEvent } from "react";
import { TextButton } from "#/components/Button";
import { MicButton } from "#/components/chat/MicButton";
import { useTranslation } from "#/locales";
import styles from "./HoldToTalk.module.css";
import type { Talk } from "./useTalk";

interface HoldToTalkProps {
  dictation: Talk["dictation"];
  disabled: boolean;
}

export function HoldToTalk({ dictation, disabled }: HoldToTalkProps) {
  const { t } = useTranslation();
  const state = dictation.state.use();
  const isRecording = state === "recording";
  const isWriting = state === "transcribing";
  const label = isRecording
    ? "aiChat.asrCancelLabel"
    : isWriting
      ? "aiChat.asrTranscribingLabel"
      : "aiChat.asrHoldLabel";
  // Fingers stay with the button they have touched; only a mouse leaves it.
  const leave = ({ pointerType }: PointerEvent) => pointerType === "mouse" && dictation.cancel();
  return (
    <MicButton
      aria-label={t(label)}
      aria-busy={isWriting || undefined}
      disabled={disabled || isWriting}
      recording={isRecording}
      onPointerDown={({ button }) => button === 0 && dictation.press()}
      onPointerUp={dictation.release}
      onPointerCancel={dictation.cancel}
      onPointerLeave={leave}
      // Keyboards and screen readers can't hold it: they press once to begin and once to end.
      onClick={({ detail }) => detail === 0 && (isRecording ? dictation.release() : dictation.press())}
      onContextMenu={(event) => event.preventDefault()}
    />
  );
}

/** In the place of the text field while somebody speaks or their words are written down. */
export function Dictation({ dictation }: { dictation: Talk["dictation"] }) {
  const { t } = useTranslation();
  const seconds = dictation.seconds.use();
  if (dictation.state.use() === "transcribing")
    return <span role="status">{t("aiChat.asrTranscribingLabel")}</span>;
  return (
    <div className={styles.recording}>
      <span className={styles.time}>
        {Math.floor(seconds / 60)}:{String(seconds % 60).padStart(2, "0")}
      </span>
      <span className={styles.hint}>{t("aiChat.asrReleaseHint")}</span>
      <TextButton onClick={dictation.cancel}>{t("aiChat.asrCancelLabel")}</TextButton>
    </div>
  );
}
