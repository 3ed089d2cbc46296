/*
 * Holds the state of the push page: the loaded subscriptions and log, and the switches the user
 * has moved. Until a switch is moved the choice follows the active subscriptions; from then on it
 * is kept apart, until a successful subscribe or cancel reloads the list and drops it.
 */
import { useState } from "react";
import { pushApi } from "#/app/api/push";
import { toastFailure } from "#/app/toastFailure";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { PushType } from "#/contract/push";
import { t } from "#/locales";
import { confirm, toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { typesOf } from "./rules";

const readLog = async () => (await pushApi.logs({ page: 1, page_size: 20 })).items;

export function usePush() {
  const page = usePage();
  // One sender for each action, so only subscribing sets the `sending` that the button shows.
  const [sendChoice, sending] = useSend();
  const [sendEnd] = useSend();
  const [sendTest] = useSend();
  /** As switched, until they are sent. */
  const [switched, setSwitched] = useState<PushType[]>();

  const loaded = useLoaded(together({ subscriptions: pushApi.listSubscriptions }, { log: readLog }), {
    once: true,
    // Without `kept` data no toast is raised.
    onFailure: (error, kept) => kept && toastFailure(error, t("push.loadFailed")),
  });
  // An empty array is a choice too: `??` falls back only when nothing has been switched.
  const selected = switched ?? typesOf(loaded.data?.subscriptions ?? []);

  async function subscribe() {
    if (!selected.length) return toast(t("push.selectAtLeastOne"));
    const request = () =>
      pushApi.subscribe({
        channel: "wechat_subscribe",
        device_token: "auto",
        push_types: selected,
        remaining_quota: 1,
      });
    if (!(await sendChoice(request, { done: t("push.subscribeSuccess"), failed: t("push.subscribeFailed") })))
      return;
    // Reload first, then clear: the other way round the switches would briefly fall back to the
    // old subscriptions.
    await loaded.load();
    setSwitched(undefined);
  }

  async function cancel(id: number) {
    const yes = await confirm({
      title: t("push.unsubscribeTitle"),
      content: t("push.unsubscribeMsg"),
      confirmText: t("push.unsubscribeConfirm"),
      cancelText: t("push.unsubscribeCancel"),
    });
    if (!yes) return;
    const told = { done: t("push.unsubscribed"), failed: t("push.operateFailed") };
    if (!(await sendEnd(() => pushApi.unsubscribe(id), told))) return;
    await loaded.load();
    setSwitched(undefined);
  }

  async function test() {
    const told = { done: t("push.testSent"), failed: t("push.testFailed") };
    if (!(await sendTest(() => pushApi.test("daily_sign"), told))) return;
    // Reads the log again a second after the test was sent and swaps in only that part. A failure
    // here is swallowed, and the old log stays.
    page.after(1000, () =>
      readLog().then(
        (log) => loaded.change(() => ({ log })),
        () => {},
      ),
    );
  }

  return {
    loaded,
    selected,
    sending,
    // Builds on `selected`, so the first move copies the subscribed types into the choice instead
    // of starting from nothing.
    toggle: (type: PushType, on: boolean) =>
      setSwitched(on ? [...selected, type] : selected.filter((other) => other !== type)),
    subscribe,
    cancel,
    test,
  };
}
