import type { PushLog, PushSubscription, PushType } from "#/contract/push";
import { type TextKey, t } from "#/locales";

/** In the order in which they are offered. */
export const pushTypes: { type: PushType; mark: string; title: TextKey; note: TextKey }[] = [
  { type: "daily_sign", mark: "🌅", title: "push.typeDailySign", note: "push.typeDailySignDesc" },
  { type: "kin_match", mark: "🎎", title: "push.typeKinMatch", note: "push.typeKinMatchDesc" },
  { type: "weekly_fortune", mark: "🌙", title: "push.typeWeeklyFortune", note: "push.typeWeeklyFortuneDesc" },
  { type: "anniversary", mark: "🎂", title: "push.typeAnniversary", note: "push.typeAnniversaryDesc" },
  { type: "recall", mark: "💌", title: "push.typeRecall", note: "push.typeRecallDesc" },
];

/** What a newer backend names and this version doesn't know shows as it came. */
export function typeName(type: string) {
  const known = pushTypes.find((each) => each.type === type);
  return known ? t(known.title) : type;
}

const statusTexts: Record<PushLog["status"], TextKey> = {
  pending: "push.statusPending",
  sent: "push.statusSent",
  failed: "push.statusFailed",
  delivered: "push.statusDelivered",
  clicked: "push.statusClicked",
};
export const statusName = (status: string) =>
  Object.hasOwn(statusTexts, status) ? t(statusTexts[status as PushLog["status"]]) : status;

/** As far as anybody knows. */
export const hasArrived = ({ status }: PushLog) => ["sent", "delivered", "clicked"].includes(status);

export const channelName = (channel: string) =>
  channel === "wechat_subscribe" ? t("push.wechatSubscribe") : channel;

/** Whatever an active subscription covers, in the order of the subscriptions. */
export const typesOf = (subscriptions: PushSubscription[]) => [
  ...new Set(subscriptions.flatMap((each) => (each.is_active ? each.push_types : []))),
];

/** "剩余 ∞ 次 · 勿扰 22:00-08:00" */
export function termsOf({ remaining_quota, quiet_hours }: PushSubscription) {
  const count = remaining_quota === -1 ? t("push.infinite") : remaining_quota;
  const quiet = quiet_hours && t("push.quietHours", { hours: quiet_hours });
  return [t("push.remainingQuota", { count }), quiet].filter(Boolean).join("\u00a0· ");
}

/** "03-05 08:07" by the clock of the device; "" for no time. */
export function formatTime(time?: string) {
  const date = new Date(time ?? "");
  if (Number.isNaN(date.getTime())) return "";
  const [month, day, hour, minute] = [
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
  ].map((part) => String(part).padStart(2, "0"));
  return `${month}-${day} ${hour}:${minute}`;
}
