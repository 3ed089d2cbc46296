import { useBusy } from "#/platform/busy";
import { loading, toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { toastFailure } from "./toastFailure";

interface Told {
  /** Said when it worked. */
  done?: string;
  /** Said when it failed and the backend gives no reason. */
  failed: string;
  /** For how long, in ms. */
  failedFor?: number;
  /** Shown meanwhile, "" for the sign alone. */
  wait?: string;
  /** Shows the change ahead of the answer, and gives the way back for a failure. */
  ahead?(): () => void;
}

/**
 * Sends what the user does, once however often they tap, and says how it went unless the page has closed.
 * Gives the answer, or nothing when it failed or the one before was still on its way: whatever can be tapped
 * beside something else needs its own.
 */
export function useSend() {
  const page = usePage();
  const [sending, run] = useBusy();

  async function send<Answer>(request: () => Promise<Answer>, told: Told) {
    let sent: { answer: Answer } | undefined;
    await run(async () => {
      const undo = told.ahead?.();
      const endWait = told.wait === undefined ? undefined : loading(told.wait, { mask: told.wait !== "" });
      try {
        sent = { answer: await request() };
      } catch (error) {
        undo?.();
        if (!page.isClosed()) toastFailure(error, told.failed, told.failedFor);
      } finally {
        endWait?.();
      }
    });
    if (sent && told.done && !page.isClosed()) toast(told.done, { icon: "success" });
    return sent;
  }

  return [send, sending] as const;
}
