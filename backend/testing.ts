import type { TokenPair } from "#/contract/auth";
import type { Failure, Ok } from "#/contract/common";
import type { AnswerOf, BodyOf, Operation, Optional, SentWith } from "#/contract/operations";
import { createApp } from "./app";
import { readSettings, type Settings } from "./settings";

/** Without an offset (null) a request is like those that bypass the client. */
type Visitor = {
  token?: string;
  lang?: string;
  offset?: number | null;
  timeZone?: string;
  address?: string;
  device?: string;
  /** Leaves before the answer has come. */
  signal?: AbortSignal;
};
type Answer<Body> = {
  status: number;
  body: Body & Partial<Failure>;
  /** What is no JSON. */
  text: string;
  location: string | null;
};

type Ask = {
  /** One operation of the contract, sent and answered as it says. */
  <O extends Operation>(
    operation: O,
    ...options: Optional<SentWith<O> & Visitor>
  ): Promise<Answer<AnswerOf<O> extends Ok ? unknown : AnswerOf<O>>>;
  /** Any other request, such as a wrong one. A text or a form is sent as it stands. */
  raw: (request: string, options?: { body?: unknown } & Visitor) => Promise<Answer<unknown>>;
};
type Sent = { params?: Record<string, unknown>; query?: object; body?: unknown } & Visitor;

/** The typed way to ask, made of one that sends anything. */
function asking(send: (request: string, options: Sent) => Promise<Answer<unknown>>): Ask {
  const ask = (operation: string, { params = {}, query, ...rest }: Sent = {}) => {
    const path = operation.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String(params[name])));
    const values = Object.entries(query ?? {}).map(([name, value]) => [name, String(value)]);
    return send(values.length ? `${path}?${new URLSearchParams(values)}` : path, rest);
  };
  return Object.assign(ask as Ask, { raw: (request: string, options = {}) => send(request, options) });
}

/** A server in memory, with a clock that tests set. */
export function startTestServer(env: Record<string, string> = {}, own: Partial<Settings> = {}) {
  const lines: string[] = [];
  const settings = {
    ...readSettings({ TEST_CONTROL: "1", SHOW_PHONE_CODES: "1", ...env }),
    ...(!env.DATA_DIR && { dataFolder: ":memory:" }),
    passwordCost: 2,
    reportPace: { least: 0, most: 0 },
    chatPace: { least: 0, most: 0 },
    ...own,
  };
  const { app, close, service } = createApp(settings, (line) => lines.push(line));

  async function send(request: string, { body, ...visitor }: Sent): Promise<Answer<unknown>> {
    const [method = "GET", path = ""] = request.split(" ");
    const headers: Record<string, string> = { "Accept-Language": visitor.lang ?? "zh" };
    if (visitor.offset !== null) headers["X-TZ-Offset"] = String(visitor.offset ?? 480);
    if (visitor.timeZone) headers["X-Time-Zone"] = visitor.timeZone;
    if (visitor.token) headers.Authorization = `Bearer ${visitor.token}`;
    if (visitor.device) headers["X-Device"] = visitor.device;
    const content = typeof body === "string" || body instanceof FormData ? body : JSON.stringify(body);
    const incoming = { socket: { remoteAddress: visitor.address ?? "127.0.0.1" } };
    const sent = { method, headers, body: content, signal: visitor.signal };
    const answer = await app.request(`/api/v1${path}`, sent, { incoming });
    const type = answer.headers.get("content-type") ?? "";
    return {
      status: answer.status,
      body: type.includes("json") ? await answer.json() : {},
      text: type.includes("json") ? "" : await answer.text(),
      location: answer.headers.get("location"),
    };
  }
  const ask = asking(send);

  async function setClock(now: string) {
    await app.request("/__test/clock", { method: "POST", body: JSON.stringify({ now }) });
  }

  let phones = 0;
  /** Registers somebody by phone, which needs no slow password. Their session renews itself. */
  async function join(fields: Partial<BodyOf<"POST /auth/login-phone">> = {}) {
    const phone = `1380000${String(phones++).padStart(4, "0")}`;
    const { body } = await ask("POST /auth/send-code", { body: { phone } });
    const birth = { birth_year: 1990, birth_month: 6, birth_day: 15, birth_hour: 11, gender: "male" };
    const newcomer = { phone, code: body.dev_code ?? "", nickname: "小满", ...birth, ...fields };
    let session: TokenPair = (await ask("POST /auth/login-phone", { body: newcomer })).body;
    return asking(async (request, options) => {
      const answer = await send(request, { ...options, token: session.access_token });
      if (answer.status !== 401) return answer;
      const { refresh_token } = session;
      session = (await ask("POST /auth/refresh", { body: { refresh_token } })).body;
      return send(request, { ...options, token: session.access_token });
    });
  }

  return { ask, setClock, join, db: service.db, close, lines };
}
