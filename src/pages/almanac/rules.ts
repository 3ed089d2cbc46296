import { addDays, dayKey, type Month } from "#/lore/days";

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
