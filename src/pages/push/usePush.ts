import { useState } from "react";
import { pushApi } from "#/app/api/push";
import { toastFailure } from "#/app/toastFailure";
import type { PushLog, PushSubscription, PushType } from "#/contract/push";
import { t } from "#/locales";
import { useBusy, useNewestOnly } from "#/platform/busy";
import { confirm, toast } from "#/platform/feedback";
import { useOpened, usePage } from "#/platform/page";
import { typesOf } from "./rules";

export function usePush() {
  const page = usePage();
  const begin = useNewestOnly();
  const [subscriptions, setSubscriptions] = useState<PushSubscription[]>();
  const [log, setLog] = useState<PushLog[]>([]);
  const [selected, setSelected] = useState<PushType[]>([]);
  const [failed, setFailed] = useState(false);
  const [subscribing, runSubscribe] = useBusy();
  const [, runOther] = useBusy();

  async function load() {
    const isNewest = begin();
    setFailed(false);
    try {
      const [found, { items }] = await Promise.all([
        pushApi.listSubscriptions(),
        pushApi.logs({ page: 1, page_size: 20 }),
      ]);
      if (!isNewest() || page.isClosed()) return;
      setSubscriptions(found);
      setSelected(typesOf(found));
      setLog(items);
    } catch (error) {
      if (!isNewest() || page.isClosed()) return;
      setFailed(true);
      if (subscriptions) toastFailure(error, t("push.loadFailed"));
    }
  }
  useOpened(() => void load());

  /** Sends one request and says how it went; the page keeps what it shows when it failed. */
  async function send(request: Promise<unknown>, done: string, failure: string) {
    try {
      await request;
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, failure);
      return false;
    }
    if (page.isClosed()) return false;
    toast(done, { icon: "success" });
    return true;
  }

  async function subscribe() {
    if (!selected.length) return toast(t("push.selectAtLeastOne"));
    const request = pushApi.subscribe({
      channel: "wechat_subscribe",
      device_token: "auto",
      push_types: selected,
      remaining_quota: 1,
    });
    if (await send(request, t("push.subscribeSuccess"), t("push.subscribeFailed"))) await load();
  }

  async function cancel(id: number) {
    const yes = await confirm({
      title: t("push.unsubscribeTitle"),
      content: t("push.unsubscribeMsg"),
      confirmText: t("push.unsubscribeConfirm"),
      cancelText: t("push.unsubscribeCancel"),
    });
    if (yes && (await send(pushApi.unsubscribe(id), t("push.unsubscribed"), t("push.operateFailed"))))
      await load();
  }

  async function test() {
    if (!(await send(pushApi.test("daily_sign"), t("push.testSent"), t("push.testFailed")))) return;
    // Only the log has changed: switches that wait to be sent stay as they are.
    page.after(1000, async () => {
      const { items } = await pushApi.logs({ page: 1, page_size: 20 }).catch(() => ({ items: log }));
      if (!page.isClosed()) setLog(items);
    });
  }

  return {
    subscriptions,
    log,
    selected,
    failed,
    subscribing,
    load,
    toggle: (type: PushType, on: boolean) =>
      setSelected((own) => (on ? [...own, type] : own.filter((other) => other !== type))),
    subscribe: () => void runSubscribe(subscribe),
    cancel: (id: number) => void runOther(() => cancel(id)),
    test: () => void runOther(test),
  };
}
