import { addDays, dayKey } from "#/lore/days";

export interface Month {
  year: number;
  month: number;
}

export function turned({ year, month }: Month, step: number): Month {
  const count = year * 12 + month - 1 + step;
  return { year: Math.floor(count / 12), month: (count % 12) + 1 };
}

export const monthOf = (date: string): Month => ({
  year: Number(date.slice(0, 4)),
  month: Number(date.slice(5, 7)),
});

/** Where good days are searched. */
export const searchWindow = (today = new Date()) => ({
  start: dayKey(today),
  end: dayKey(addDays(today, 60)),
  limit: 10,
});
