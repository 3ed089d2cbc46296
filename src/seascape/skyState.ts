export interface SkyState {
  /** 0 at night, 1 by day, between them at dawn and dusk. */
  dayness: number;
  /** How far along its arc: 0 where it rises, 1 where it sets, beyond these while it is down. */
  sun: number;
  moon: number;
  /** Age of the moon as a share of its month: 0 new, 0.5 full. */
  phase: number;
}

const newMoon = Date.UTC(2000, 0, 6, 18, 14);
const lunarMonth = 29.530588853 * 86_400_000;

export function smooth(value: number) {
  const part = Math.min(1, Math.max(0, value));
  return part * part * (3 - 2 * part);
}

const remainder = (value: number, of: number) => ((value % of) + of) % of;

/** The sky over the reader's head, by the local clock. */
export function skyState(date = new Date()): SkyState {
  const hour = date.getHours() + date.getMinutes() / 60 + date.getSeconds() / 3600;
  return {
    dayness: smooth((hour - 5) / 2) - smooth((hour - 17) / 2),
    sun: (hour - 6) / 12,
    moon: remainder(hour - 18, 24) / 12,
    phase: remainder((date.getTime() - newMoon) / lunarMonth, 1),
  };
}
