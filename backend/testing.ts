import type { LoginResult } from "#/contract/auth";
import type { DailyCheckinResult, WeekSignCell } from "#/contract/dailySign";
import type { UserProfile } from "#/contract/user";
import { createApp } from "./app";
import { readSettings } from "./settings";

/** Whatever tests read out of an answer. */
type Told = LoginResult &
  UserProfile &
  DailyCheckinResult & { dev_code: string; days: WeekSignCell[]; code?: number };
type Answer = { status: number; body: Told; location: string | null };
/** Without an offset (null) a request is like those that bypass the client. */
type Visitor = { token?: string; lang?: string; offset?: number | null; address?: string };

/** A server in memory, with a clock that tests set. */
export function startTestServer(env: Record<string, string> = {}) {
  const lines: string[] = [];
  const settings = {
    ...readSettings({ TEST_CONTROL: "1", ...env }),
    ...(!env.DATA_DIR && { dataFolder: ":memory:" }),
    passwordCost: 2,
  };
  const { app, close, service } = createApp(settings, (line) => lines.push(line));

  async function ask(operation: string, body?: unknown, visitor: Visitor = {}): Promise<Answer> {
    const [method = "GET", path = ""] = operation.split(" ");
    const headers: Record<string, string> = {
      "Accept-Language": visitor.lang ?? "zh",
    };
    if (visitor.offset !== null) headers["X-TZ-Offset"] = String(visitor.offset ?? 480);
    if (visitor.token) headers.Authorization = `Bearer ${visitor.token}`;
    const content = typeof body === "string" ? body : body && JSON.stringify(body);
    const incoming = { socket: { remoteAddress: visitor.address ?? "127.0.0.1" } };
    const address = path.startsWith("/__test") ? path : `/api/v1${path}`;
    const answer = await app.request(address, { method, headers, body: content as string }, { incoming });
    const type = answer.headers.get("content-type") ?? "";
    const told = (type.includes("json") ? await answer.json() : {}) as Told;
    return { status: answer.status, body: told, location: answer.headers.get("location") };
  }

  const setClock = (now: string) => ask("POST /__test/clock", { now });

  let phones = 0;
  /** Registers somebody by phone, which needs no slow password. Their session renews itself. */
  async function join(fields: object = {}) {
    const phone = `1380000${String(phones++).padStart(4, "0")}`;
    const { body } = await ask("POST /auth/send-code", { phone });
    const birth = { birth_year: 1990, birth_month: 6, birth_day: 15, birth_hour: 11, gender: "male" };
    const newcomer = { phone, code: body.dev_code, nickname: "小满", ...birth, ...fields };
    let session = (await ask("POST /auth/login-phone", newcomer)).body;
    return async (operation: string, content?: unknown, visitor: Visitor = {}) => {
      const send = () => ask(operation, content, { ...visitor, token: session.access_token });
      const answer = await send();
      if (answer.status !== 401) return answer;
      session = (await ask("POST /auth/refresh", { refresh_token: session.refresh_token })).body;
      return send();
    };
  }

  return { ask, setClock, join, db: service.db, close, lines };
}
