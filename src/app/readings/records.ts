import { t } from "#/locales";
import { dayKey } from "#/lore/days";
import { kindOf, tools } from "./tools";

/** The pictograph and name of a reading; one of a kind that came later keeps its own name. */
export function typeOf(type: string) {
  const kind = kindOf(type);
  return kind
    ? { mark: kind.mark ?? tools[kind.tool].mark, label: t(kind.name) }
    : { mark: "📜", label: type };
}

export const isLocalToday = (time: string, now = new Date()) => dayKey(new Date(time)) === dayKey(now);

/** "今天 08:07" or "3/5 08:07", by the clock of the device. */
export function formatTime(time?: string, now = new Date()) {
  if (!time) return "";
  const date = new Date(time);
  const clock = [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, "0")).join(":");
  if (isLocalToday(time, now)) return t("insight.today", { time: clock });
  return `${date.getMonth() + 1}/${date.getDate()} ${clock}`;
}

/** What was asked, in one line; the input is the request as it was once sent. */
export const summaryOf = (type: string, input: object = {}) =>
  kindOf(type)?.asked((value) => String((input as Record<string, unknown>)[value] || "")) ?? "";
