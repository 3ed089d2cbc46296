import { type ReactNode, useEffect } from "react";
import { CloudEdge } from "#/components/CloudEdge";
import { LineIcon } from "#/components/LineIcon";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Moon } from "./Moon";
import styles from "./Night.module.css";
import type { Talk } from "./useTalk";

const words = {
  idle: "common.loading",
  starting: "common.loading",
  listening: "aiChat.voiceStateListening",
  transcribing: "aiChat.voiceStateTranscribing",
  thinking: "aiChat.voiceStateThinking",
  speaking: "aiChat.voiceStateSpeaking",
} as const;

/** Scattered evenly, but not behind the words. */
const stars = Array.from({ length: 64 }, (_, index) => {
  const part = (step: number) => (index * step) % 1;
  return {
    x: Math.round(750 * part(0.6181)),
    y: Math.round(60 + 880 * part(0.3517)),
    r: 1 + 1.6 * part(0.27),
  };
}).filter(({ x, y }) => y < 500 || Math.abs(x - 375) > 250);

interface NightProps {
  voice: Talk["voice"];
  /** The answer is being read aloud already, while more of it is still being written. */
  isSpeaking: boolean;
  /** What was typed before can still be sent. */
  onSend(): void;
  /** In the place of the hint. */
  children?: ReactNode;
}

/** Covers the lower part of the page during a conversation without hands. */
export function Night({ voice, isSpeaking, onSend, children }: NightProps) {
  const { t } = useTranslation();
  const page = usePage();
  const own = voice.state.use();
  const state = own === "thinking" && isSpeaking ? "speaking" : own;
  // What was said last stays in view above it.
  useEffect(() => page.scrollTo(Number.MAX_SAFE_INTEGER, { duration: 280 }), [page]);
  return (
    <section className={styles.night} aria-label={t("aiChat.voiceModeOnLabel")}>
      <svg
        className={styles.stars}
        viewBox="0 0 750 960"
        preserveAspectRatio="xMidYMin slice"
        aria-hidden="true"
      >
        {stars.map(({ x, y, r }) => (
          <circle key={x} cx={x} cy={y} r={r} />
        ))}
      </svg>
      <CloudEdge above color="var(--bg-surface)" />
      <div className={styles.sky}>
        <Moon level={voice.level} state={state} />
        <Picture
          src="static/images/assets/rerod/01-rerod-rest.png"
          alt=""
          fit="width"
          size={[360, 360]}
          className={styles.mascot}
        />
      </div>
      <p className={styles.state} role="status">
        {t(words[state])}
      </p>
      <div className={styles.hint}>{children || t("aiChat.voiceHoldHint")}</div>
      <div className={styles.foot}>
        <button type="button" className={styles.end} onClick={voice.end}>
          {t("aiChat.voiceModeOffLabel")}
        </button>
        <button
          type="button"
          className={styles.send}
          aria-label={t("common.send")}
          onClick={() => own !== "speaking" && onSend()}
        >
          <LineIcon name="send" size={25} />
        </button>
      </div>
    </section>
  );
}
