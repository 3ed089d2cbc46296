import { useEffect, useState } from "react";
import type { GenerationStatus } from "#/contract/collectorsEdition";
import { usePage } from "#/platform/page";
import { wait } from "#/platform/timers";
import { fateBookX2Api } from "./api/collectorsEdition";
import { fusionReportApi } from "./api/fusionReport";
import { tokens } from "./session/tokens";

/** For so long somebody waits who is still there. */
const patience = 180_000;

/**
 * Asks until the report is written or has failed; what still runs after three minutes is "generating".
 * Requests that fail only mean another one. Goes on when its page has closed: the caller looks.
 */
async function settled(ask: () => Promise<GenerationStatus>, interval: number): Promise<GenerationStatus> {
  const end = Date.now() + patience;
  const session = tokens.session();
  for (;;) {
    await wait(interval);
    if (Date.now() >= end || session !== tokens.session()) return { status: "generating" };
    const answer = await ask().catch(() => undefined);
    if (answer?.status === "ready" || answer?.status === "failed") return answer;
  }
}

export const pollX2GenStatus = (id: number) => settled(() => fateBookX2Api.getX2Status(id), 5000);
export const waitForSettle = () => settled(fusionReportApi.getStatus, 3000);

/** How far a job has probably come since it began: nobody knows exactly, so never to the end. */
export function useJobProgress(isRunning: boolean, full = 95) {
  const page = usePage();
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    if (!isRunning) return;
    const start = Date.now();
    setProgress(0);
    return page.every(1000, () => setProgress(progressAfter(Date.now() - start, full)));
  }, [isRunning, full, page]);
  return progress;
}

/** In percent. */
export const progressAfter = (ms: number, full: number) => Math.min(95, Math.round((ms / patience) * full));
