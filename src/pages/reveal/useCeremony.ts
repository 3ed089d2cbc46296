import { useRef, useState } from "react";
import { reducedMotion } from "#/platform/device";
import { useOpened, usePage } from "#/platform/page";

export const steps = [
  "reveal.stepCalibrate",
  "reveal.stepPillars",
  "reveal.stepMaster",
  "reveal.stepStars",
] as const;

const stepTime = 800;
const computingTime = 2600;
const introTime = 1500;

type Phase = "computing" | "intro" | "reveal";

/** Casting the chart, a greeting, the chart. */
export function useCeremony() {
  const page = usePage();
  const [phase, setPhase] = useState<Phase>(() => (reducedMotion() ? "reveal" : "computing"));
  const [step, setStep] = useState(0);
  const timers = useRef<(() => void)[]>([]);

  useOpened(() => {
    if (phase === "reveal") return;
    timers.current = [
      ...steps.slice(1).map((_, index) => page.after(stepTime * (index + 1), () => setStep(index + 1))),
      page.after(computingTime, () => setPhase("intro")),
      page.after(computingTime + introTime, () => setPhase("reveal")),
    ];
  });

  function skip() {
    for (const stop of timers.current) stop();
    setPhase("reveal");
  }
  return { phase, step: steps[step] ?? steps[0], skip };
}
