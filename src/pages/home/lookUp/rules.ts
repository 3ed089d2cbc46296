import { kindOf } from "#/app/readings/tools";
import type { InsightRecord } from "#/contract/insight";
import { t } from "#/locales";

/** What is handed to a tool: no more than it takes. */
export const matterOf = (typed: string) => [...typed.trim()].slice(0, 30).join("");

type Asked = { event?: string; question?: string; matter?: string } & Partial<
  Record<"birth_year" | "birth_month" | "birth_day", number>
>;

function age(time: string, now: number) {
  const hours = (now - Date.parse(time)) / 3_600_000;
  if (!(hours >= 1)) return t("home.relJustNow");
  return hours < 24
    ? t("home.relHoursAgo", { n: Math.floor(hours) })
    : t("home.relDaysAgo", { n: Math.floor(hours / 24) });
}

/** "六爻 · 要不要换工作 · 3 小时前" */
export function readingText(record: Pick<InsightRecord, "type" | "input" | "created_at">, now = Date.now()) {
  const asked: Asked = record.input ?? {};
  const birth = asked.birth_year && [asked.birth_year, asked.birth_month, asked.birth_day].join("-");
  const matter = asked.event || asked.question || asked.matter || birth || "";
  const kind = kindOf(record.type);
  const when = record.created_at ? age(record.created_at, now) : "";
  return [kind && t(kind.name), [...matter].slice(0, 12).join(""), when].filter(Boolean).join("\u00a0· ");
}
