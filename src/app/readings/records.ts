import type { InsightRecordType } from "#/contract/insight";
import { type TextKey, t } from "#/locales";
import { dayKey } from "#/lore/days";
import { industries } from "./industries";

const types: Record<InsightRecordType | "divination", { mark: string; label: TextKey }> = {
  bazi: { mark: "🏛", label: "insight.labelBazi" },
  iching: { mark: "🎯", label: "insight.labelIching" },
  liuyao: { mark: "📜", label: "insight.labelLiuyao" },
  tarot: { mark: "🃏", label: "insight.labelTarot" },
  compatibility: { mark: "💞", label: "insight.labelCompatibility" },
  date_selection: { mark: "📅", label: "insight.labelDateSelection" },
  naming: { mark: "✒️", label: "insight.labelNaming" },
  company_naming: { mark: "🏢", label: "insight.labelCompanyNaming" },
  divination: { mark: "🎋", label: "archive.divinationLabel" },
};

/** The pictograph and name of a reading; one of a kind that came later keeps its own name. */
export function typeOf(type: string) {
  if (!Object.hasOwn(types, type)) return { mark: "📜", label: type };
  const { mark, label } = types[type as keyof typeof types];
  return { mark, label: t(label) };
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
export function summaryOf(type: string, input: object = {}): string {
  const its = (name: string) => String((input as Record<string, unknown>)[name] || "");
  const gender = t(its("gender") === "female" ? "insight.female" : "insight.male");
  switch (type) {
    case "bazi":
      return t("insight.summaryBazi", {
        year: its("birth_year"),
        month: its("birth_month"),
        day: its("birth_day"),
        gender,
      });
    case "iching":
    case "tarot":
      return its("question");
    case "liuyao":
      return its("matter") || its("question");
    case "compatibility":
      return t("insight.summaryCompatibility", {
        yearA: its("person_a_birth_year"),
        yearB: its("person_b_birth_year"),
      });
    case "date_selection":
      return its("event_type") || its("date_range_start")
        ? `${its("event_type")} · ${its("date_range_start")}`
        : its("event") || " · ";
    case "naming":
      return t("insight.summaryNaming", { name: its("family_name"), gender });
    case "company_naming": {
      const known = industries.find(({ key }) => key === its("industry"));
      return known ? t(known.label) : its("industry");
    }
    default:
      return "";
  }
}
