import type { DriftTemplate } from "#/contract/drift";

/** Whom a stored value belongs to: the signed-in user (forgotten with the session) or the device. */
interface Key<Value> {
  belongsTo: "user" | "device";
  /** Never there: it only carries the type. */
  value?: Value;
}
const user = <Value>(): Key<Value> => ({ belongsTo: "user" });
const device = <Value>(): Key<Value> => ({ belongsTo: "device" });

type Birth = { year: string; month: string; day: string };
interface Bottle {
  template: DriftTemplate;
  content: string;
  /** Missing until the reader writes one: the nickname stands there. */
  byline?: string;
  anonymous: boolean;
  tagged: boolean;
}

/** Every key of the device store. A name that ends in "*" stands for all that begin so. */
const deviceKeys = {
  token: user<string>(),
  refresh_token: user<string>(),
  "cache:*": user<{ data: unknown; expiresAt: number }>(),
  "checkinResult_*": user<{ points: number; streak: number; wish: string; date: string }>(),
  "fate_book_bootstrap_day_*": user<string>(),
  fateBookReadKeys: user<string[]>(),
  kin_seen_traveler_ids: user<(string | number)[]>(),
  share_card_data: user<Record<string, unknown>>(),
  divination_other_birth_draft: user<Birth & { hour: string; gender: string; name: string }>(),
  talisman_other_birth_draft: user<Birth>(),
  drift_draft: user<Bottle>(),
  custom_bg_path: user<string>(),
  fortune_style: user<"zen" | "warm" | "savage">(),
  last_login_ts: user<number>(),
  home_hour_prompt_off: user<string>(),
  analytics_pending_events: user<Record<string, unknown>[]>(),
  login_draft: user<Record<string, unknown>>(),

  device_secret: device<string>(),
  analytics_device_id: device<string>(),
  analytics_session_id: device<string>(),
  lang_pref: device<"auto" | "zh" | "zh-Hant" | "en">(),
  themeMode: device<"auto" | "locked">(),
  themeLocked: device<string>(),
  themeApplied: device<string>(),
  westernOn: device<boolean>(),
  "poster_template_*": device<string>(),
  "archive_fold_*": device<"0" | "1">(),
  "guide_seen_*": device<"1">(),
  splash_seen: device<boolean>(),
  lumivar_rate_prompted_v1: device<boolean>(),
  ota_dismissed_version: device<string>(),
  tts_auto: device<"0" | "1">(),
};

/** Raw texts in the same storage. */
export const plainKeys = ["tts_voice", "vad_silence_ms", "voice_vad_mode"] as const;
/** Raw texts that end with the browser tab. */
export const tabKeys = ["demo_access_token", "demo_session_at"] as const;

type Table = typeof deviceKeys;
type Named<Row> = Row extends `${infer Start}*` ? `${Start}${string}` : Row;

export type DeviceValues = {
  [Row in keyof Table as Named<Row>]: NonNullable<Table[Row]["value"]>;
};
export type DeviceKey = keyof DeviceValues;

/** The row of a key, undefined for one that is not ours. */
export function deviceKeyRow(key: string) {
  const name = Object.keys(deviceKeys).find((row) =>
    row.endsWith("*") ? key.startsWith(row.slice(0, -1)) : key === row,
  );
  return name === undefined ? undefined : deviceKeys[name as keyof Table];
}
