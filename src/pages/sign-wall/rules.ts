import type { Day } from "#/contract/common";
import type { BlessingLevel, DailySignHistory, DailySignHistoryItem, SignWall } from "#/contract/dailySign";
import { blessingLevels } from "#/contract/rewards";
import { t } from "#/locales";

export type SignItem = SignWall["items"][number];
export type SignMonth = { year: number; month: number; items: SignItem[] };

/** In the order of the list; an item without a proper date belongs nowhere. */
export function byMonth(items: readonly SignItem[]) {
  const months = new Map<string, SignMonth>();
  for (const item of items) {
    const [, year, month] = /^(\d{4})-(\d{2})/.exec(item.sign_date) ?? [];
    if (!year || !month) continue;
    const key = `${year}-${month}`;
    const group = months.get(key) ?? { year: Number(year), month: Number(month), items: [] };
    months.set(key, group);
    group.items.push(item);
  }
  return [...months.values()];
}

/** Nothing for a day without a score. */
export function moodOf(score: unknown): BlessingLevel | undefined {
  if (typeof score !== "number" || Number.isNaN(score)) return undefined;
  if (score >= blessingLevels.superior_plus) return "superior_plus";
  if (score >= blessingLevels.superior) return "superior";
  return score >= blessingLevels.middle ? "middle" : "inferior";
}

export type SignedDay = { mood?: BlessingLevel; repaired: boolean };

const pageSize = 50;
const mostPages = 40;

/** Reads the history, newest first, as far back as the month reaches. */
export async function signedDaysOf(
  month: string,
  ask: (page: number, size: number) => Promise<DailySignHistory>,
) {
  const days = new Map<Day, SignedDay>();
  for (let page = 1; page <= mostPages; page++) {
    const answer = await ask(page, pageSize);
    const list: DailySignHistoryItem[] = "list" in answer ? answer.list : [];
    for (const { sign_date, fortune_score, repaired, repair_source } of list) {
      const date = sign_date.slice(0, 10);
      if (!date.startsWith(month)) continue;
      days.set(date, { mood: moodOf(fortune_score), repaired: repaired || Boolean(repair_source) });
    }
    const isPast = list.some(({ sign_date }) => sign_date < `${month}-01`);
    if (isPast || list.length < pageSize || ("list" in answer && answer.has_more === false)) break;
  }
  return days;
}

const titleStart =
  /^(?:第\s*[0-9零〇一二三四五六七八九十百千]+\s*签|(?:poem|sign|stick)\s*(?:no\.?\s*)?\d+|no\.?\s*\d+)/i;

/** A title such as "第12签 上上" or "Sign 12 · Excellent", in two lines; nothing for any other. */
export function splitSignTitle(title: string) {
  const text = title.trim();
  const number = titleStart.exec(text)?.[0];
  return number && { number, luck: text.slice(number.length).replace(/^\s*[·:：.．\-–—]?\s*/, "") };
}

/** As the stick's own page writes its number. */
export function slotTitle(slot: { title: string; poem_id: number | string }): {
  number?: string;
  luck: string;
} {
  const { title, poem_id } = slot;
  const parts = splitSignTitle(title);
  if (!parts) return { luck: title };
  const id = String(poem_id).trim();
  if (!/^\d{1,3}$/.test(id)) return parts;
  return {
    ...parts,
    number: t("divination.stickNumber", { number: Number(id) }).replace(/第\s*(\d+)\s*(?=[签籤])/, "第$1"),
  };
}
