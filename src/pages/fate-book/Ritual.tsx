/*
 * Plays a short ceremony over the page while a book is being written. useRitual schedules the
 * phases around a promise and gives back its answer; Ritual draws the current phase, and nothing
 * once it is "done". The phase is the only link between them.
 */
import { useState } from "react";
import { HandScroll } from "#/components/book/HandScroll";
import { SealPicture } from "#/components/SealPicture";
import { type TextKey, useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { wait } from "#/platform/timers";
import styles from "./Ritual.module.css";

/**
 * "done" has no entry in ritualSteps, which is how Ritual knows to draw nothing.
 */
type Phase = "ink" | "scroll" | "seal" | "done";

/** Laying out the paper, writing, sealing. */
const ritualSteps: { phase: Phase; textKey: TextKey; duration: number }[] = [
  { phase: "ink", textKey: "fateBook.ritualInk", duration: 1200 },
  { phase: "scroll", textKey: "fateBook.ritualScroll", duration: 1500 },
  { phase: "seal", textKey: "fateBook.ritualSeal", duration: 900 },
];
/**
 * 1200 + 1500 + 900 = 3600 ms.
 */
const whole = ritualSteps.reduce((sum, { duration }) => sum + duration, 0);

/** Runs while a book is written, and long enough after it to be seen to its end. */
export function useRitual() {
  const page = usePage();
  const [phase, setPhase] = useState<Phase>("done");

  async function during<Answer>(work: Promise<Answer>) {
    let start = 0;
    const stops = ritualSteps.map((step) => {
      // Start times add up from the durations: 0, 1200 and 2700 ms.
      const stop = page.after(start, () => setPhase(step.phase));
      start += step.duration;
      return stop;
    });
    try {
      const answer = await work;
      // Counted from the answer, not from the start: work of 10 s holds the overlay for 13.6 s,
      // resting on the seal. Failed work skips this wait.
      await wait(whole);
      return answer;
    } finally {
      // After an early failure, steps still scheduled would otherwise bring the overlay back after
      // "done".
      for (const stop of stops) stop();
      setPhase("done");
    }
  }
  return [phase, during] as const;
}

export function Ritual({ phase }: { phase: Phase }) {
  const { t } = useTranslation();
  const step = ritualSteps.find((step) => step.phase === phase);
  if (!step) return null;
  return (
    <div className={styles.overlay}>
      <div className={styles.ink} />
      <HandScroll className={phase === "ink" ? styles.rolled : styles.scroll}>
        <div className={styles.sheet}>
          <p className={styles.title}>{t("fateBook.scrollTitle")}</p>
          <i />
          <i />
          <i />
          {phase === "seal" && (
            <span className={styles.seal}>
              <SealPicture name="book" size={160} />
            </span>
          )}
        </div>
      </HandScroll>
      <p key={phase} className={styles.text} role="status">
        {t(step.textKey)}
      </p>
      <p className={styles.dots} aria-hidden="true">
        {ritualSteps.map((one) => (
          <i key={one.phase} data-now={one.phase === phase || undefined} />
        ))}
      </p>
    </div>
  );
}
