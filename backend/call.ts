import type { Context } from "hono";
import type { Day, Lang } from "#/contract/common";
import type { User } from "./accounts/users";
import { addressOf, deviceOf } from "./caller";
import type { Database } from "./database";
import { dayAt } from "./days";
import type { Log } from "./log";
import type { ReportDesk } from "./reports/desk";
import type { Settings } from "./settings";

declare module "hono" {
  interface ContextVariableMap {
    lang: Lang | undefined;
  }
}

/** What one running server holds. */
export type Service = { db: Database; now: () => number; settings: Settings; log: Log; reports: ReportDesk };

/** Who asks, when and in which language. */
export type Visit = Service & {
  lang: Lang;
  /** Minutes east of UTC. */
  offset: number;
  /** As the device names it: Asia/Shanghai. */
  timeZone?: string;
  /** The moment of the request, the same from its beginning to its end. */
  at: number;
  today: Day;
  /** The address under which others find this server. */
  origin: string;
  /** Where the request comes from. */
  address: string;
  /** Stands for a secret of the caller's device; "" when it told none. */
  device: string;
  /** Tells when whoever asked no longer waits for the answer. */
  left: AbortSignal;
};

export type Call<Input, Who> = Visit & Input & { user: Who };

function langOf(tag: string | undefined): Lang | undefined {
  if (!tag) return undefined;
  return tag.trim().toLowerCase().startsWith("en") ? "en" : "zh";
}

export const readLang = (context: Context) =>
  langOf(context.req.query("lang")) ?? langOf(context.req.header("accept-language"));

function readOffset(context: Context) {
  const text = context.req.header("x-tz-offset") ?? "";
  const offset = /^-?\d{1,3}$/.test(text) ? Number(text) : Number.NaN;
  return Math.abs(offset) <= 14 * 60 ? offset : undefined;
}

/**
 * Some requests carry the token alone: then the user's last offset and language count. The browser adds a
 * language of its own to these, so only one that comes with an offset is the app's.
 */
export function beginVisit(context: Context, service: Service, user: User | undefined): Visit {
  const at = service.now();
  const offset = readOffset(context);
  const isBare = offset === undefined && !context.req.query("lang");
  const lang = (isBare && user?.last_lang) || readLang(context);
  if (user && offset !== undefined && lang && (offset !== user.last_offset || lang !== user.last_lang)) {
    service.db.run("UPDATE users SET last_offset = ?, last_lang = ? WHERE id = ?", offset, lang, user.id);
  }
  const place = offset ?? user?.last_offset ?? 480;
  return {
    ...service,
    at,
    lang: lang ?? "zh",
    offset: place,
    timeZone: context.req.header("x-time-zone"),
    today: dayAt(at, place),
    origin: service.settings.publicOrigin || new URL(context.req.url).origin,
    address: addressOf(context, service.settings),
    device: deviceOf(context),
    left: context.req.raw.signal,
  };
}
