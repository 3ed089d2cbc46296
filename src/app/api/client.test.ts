// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import { beginSession, endSession } from "#/app/session/session";
import { tokens } from "#/app/session/tokens";
import type { TokenPair } from "#/contract/auth";
import { relaunch } from "#/platform/navigation";
import { type Answer, ConnectionError, sendJson } from "#/platform/network";
import { deviceStore } from "#/platform/stores";
import { apiClient, call } from "./client";
import { readAs } from "./shared";
import { userApi } from "./user";

vi.mock("#/platform/navigation", () => ({ relaunch: vi.fn(async () => {}) }));
vi.mock("#/platform/network", async (original) => ({
  ...(await original<typeof import("#/platform/network")>()),
  sendJson: vi.fn(),
}));
vi.mock("#/platform/log", () => ({ log: { error: vi.fn(), warn: vi.fn(), info: vi.fn() } }));

type Sent = { path: string; method: string; token?: string; body: unknown; headers: Record<string, string> };
let sent: Sent[] = [];
/** Answers as a backend that knows one valid access token. */
let answer: (request: Sent) => Answer | Promise<Answer>;

const refused: Answer = { status: 401, body: { message: "no" } };
const pair = (n: number) => ({ access_token: `access${n}`, refresh_token: `refresh${n}` });

beforeEach(() => {
  vi.mocked(relaunch).mockClear();
  sent = [];
  vi.mocked(sendJson).mockImplementation(async (address, { method = "GET", headers = {}, body } = {}) => {
    const path = address.replace(/^.*\/api\/v1/, "");
    const request = { path, method, token: headers.Authorization?.slice(7), body, headers };
    sent.push(request);
    return answer(request);
  });
  beginSession(pair(1));
});

const onlyAccepts = (token: string, renewed: Answer | Error) => (request: Sent) => {
  if (request.path === "/auth/refresh") {
    if (renewed instanceof Error) throw renewed;
    return renewed;
  }
  return request.token === token ? { status: 200, body: { id: 7 } } : refused;
};

test("another website's answer is no success, and no tokens are taken from it", async () => {
  answer = () => ({ status: 200, body: "<h1>Welcome to our café</h1>" });
  await expect(call("DELETE /users/me")).rejects.toThrow("common.offline");
  expect(() => beginSession({} as TokenPair)).toThrow();
  expect(tokens.access()).toBe("access1");
});

test("calls that meet an expired token together renew it once and are repeated once", async () => {
  answer = onlyAccepts("access2", { status: 200, body: pair(2) });
  const answers = await Promise.all([
    call("GET /users/me"),
    call("GET /users/me/card"),
    call("GET /almanac/today"),
  ]);
  expect(answers).toHaveLength(3);
  expect(sent.filter(({ path }) => path === "/auth/refresh")).toHaveLength(1);
  expect(sent).toHaveLength(7);
  expect(deviceStore.get("refresh_token")).toBe("refresh2");
});

test("a refused renewal ends the session and opens the sign-in page once", async () => {
  deviceStore.set("cache:mirror:latest", { data: 1, expiresAt: 1 });
  deviceStore.set("login_draft", { nicknameInput: "Mei" });
  answer = () => refused;
  const calls = await Promise.allSettled([call("GET /users/me"), call("GET /users/me/card")]);
  expect(calls.map(({ status }) => status)).toEqual(["rejected", "rejected"]);
  expect(relaunch).toHaveBeenCalledExactlyOnceWith("pages/login/index", { from: "expired" });
  expect(deviceStore.keys()).toEqual(["device_secret", "login_draft"]);
});

test.each([
  ["no connection", new ConnectionError("offline")],
  ["a broken backend", { status: 503, body: null }],
])("a renewal that fails for %s keeps the session", async (_, failure) => {
  answer = onlyAccepts("access2", failure);
  await expect(call("GET /users/me")).rejects.toThrow();
  expect(tokens.refresh()).toBe("refresh1");
  expect(relaunch).not.toHaveBeenCalled();
});

test("a pair that another window has renewed is taken instead of asking again", async () => {
  deviceStore.set("token", "access2");
  deviceStore.set("refresh_token", "refresh2");
  answer = onlyAccepts("access2", refused);
  await expect(call("GET /users/me")).resolves.toEqual({ id: 7 });
  expect(sent.map(({ path }) => path)).not.toContain("/auth/refresh");
});

test("a call that meets a changed password goes on with the new tokens", async () => {
  let change = (_: Answer) => {};
  answer = async ({ path, token }) => {
    if (path === "/users/me/password") return new Promise<Answer>((done) => (change = done));
    if (path === "/auth/refresh") {
      change({ status: 200, body: pair(2) });
      await new Promise((next) => setTimeout(next));
    }
    return token === "access2" ? { status: 200, body: {} } : refused;
  };
  await Promise.all([userApi.updatePassword("old", "new"), call("GET /users/me/card")]);
  expect(deviceStore.get("refresh_token")).toBe("refresh2");
  expect(relaunch).not.toHaveBeenCalled();
});

test("a renewal that arrives after signing out does not bring the session back", async () => {
  answer = (request) => {
    if (request.path !== "/auth/refresh") return refused;
    endSession();
    return { status: 200, body: pair(2) };
  };
  await expect(call("GET /users/me")).rejects.toThrow();
  expect(deviceStore.get("token")).toBeUndefined();
  expect(tokens.access()).toBe("");
});

test("an answer that arrives after somebody else has signed in reaches nobody", async () => {
  answer = () => {
    beginSession(pair(3));
    return { status: 200, body: { id: 7 } };
  };
  await expect(call("GET /users/me")).rejects.toThrow();
  expect(tokens.access()).toBe("access3");
  expect(relaunch).not.toHaveBeenCalled();
});

test("a refused password is a plain failure with the backend's own words", async () => {
  answer = () => ({ status: 401, body: { message: "Wrong password" } });
  const login = call("POST /auth/login", { auth: false, body: { email: "a@b.c", password: "x" } });
  await expect(login).rejects.toMatchObject({ message: "Wrong password", httpStatus: 401 });
  expect(tokens.access()).toBe("access1");
});

test.each([
  [
    { status: 200, body: { code: 400001, message: "twice" } },
    { message: "twice", code: 400001, httpStatus: undefined },
  ],
  [
    { status: 404, body: { message: "none", code: 7 } },
    { message: "none", code: 7, httpStatus: 404 },
  ],
])("a failure keeps what the answer says: %j", async (given, expected) => {
  answer = () => given;
  await expect(call("GET /users/me")).rejects.toMatchObject(expected);
});

test("values are encoded into the address, and the language goes with every GET", async () => {
  answer = () => ({ status: 200, body: {} });
  await call("GET /celebrities/avatar", { query: { name: "A b&c" } });
  await call("POST /collections/:id", { params: { id: 5 } });
  await apiClient.request({ url: "/almanac/today?lang=en" });
  expect(sent.map(({ path }) => path)).toEqual([
    "/celebrities/avatar?name=A%20b%26c&lang=zh",
    "/collections/5",
    "/almanac/today?lang=en",
  ]);
  expect(() => call("GET /almanac/:date", { params: { date: ".." } })).toThrow();
});

test("parts of pages share an answer for a moment: never twice, nor after a change, a failure or another user", async () => {
  const told = new Map<object, number>();
  const [home, mirror, kin] = [{}, {}, {}];
  const read = (who: object) => readAs(who, () => call("GET /users/me")).then(({ id }) => told.set(who, id));
  answer = async ({ method }) => ({ status: 200, body: { id: method === "GET" ? sent.length : 0 } });
  const answers = async (...readers: object[]) => {
    await Promise.all(readers.map(read));
    return readers.map((who) => told.get(who));
  };
  expect(await answers(home, mirror)).toEqual([1, 1]);
  expect(await answers(home, mirror)).toEqual([2, 2]);
  expect(await answers(kin)).toEqual([2]);

  const late = answers(home);
  await call("POST /collections/:id", { params: { id: 5 } });
  expect([await late, await answers(mirror)]).toEqual([[3], [5]]);

  beginSession(pair(2));
  expect(await answers(home)).toEqual([6]);
  expect(sent.at(-1)?.token).toBe("access2");

  answer = async () => ({ status: 503, body: null });
  await expect(answers(home)).rejects.toThrow();
  await expect(answers(mirror)).rejects.toThrow();
  expect(sent).toHaveLength(8);

  answer = async () => ({ status: 200, body: { id: sent.length } });
  const clock = vi.spyOn(performance, "now").mockReturnValue(0);
  await answers(home);
  clock.mockReturnValue(11_000);
  expect(await answers(mirror)).toEqual([10]);
  clock.mockRestore();
});
