import { reducedMotion } from "#/platform/device";
import styles from "./Moon.module.css";
import type { Talk } from "./useTalk";
import type { VoiceState } from "./voiceMode";

const radius = 150;
const crescent = 0.12;

/** The lit part of a moon that grows from the right. */
function litPart(part: number) {
  const bulge = Math.abs(1 - 2 * part) * radius;
  return `M0 ${-radius}A${radius} ${radius} 0 0 1 0 ${radius}A${bulge} ${radius} 0 0 ${part < 0.5 ? 0 : 1} 0 ${-radius}Z`;
}

interface MoonProps {
  level: Talk["voice"]["level"];
  state: VoiceState;
}

/** Grows with the voice that is heard; the rings around it show who has the word. */
export function Moon({ level, state }: MoonProps) {
  const loud = level.use();
  const shown = reducedMotion() ? Math.round(4 * loud) / 4 : loud;
  return (
    <svg className={styles.moon} data-state={state} viewBox="-226 -226 452 452" aria-hidden="true">
      <circle className={styles.ring} r="186" />
      <circle className={styles.ring} r="222" />
      <circle className={styles.dark} r={radius} />
      <path className={styles.lit} d={litPart(crescent + (1 - crescent) * shown)} />
      <path
        className={styles.star}
        d="M0 -204Q2.6 -188.6 18 -186Q2.6 -183.4 0 -168Q-2.6 -183.4 -18 -186Q-2.6 -188.6 0 -204Z"
      />
    </svg>
  );
}
