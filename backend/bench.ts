/*
 * Measures how fast a running server answers, over HTTP and with accounts it registers itself. It
 * first times plain requests, then books ordered by many readers at once, and last the plain
 * requests again while a crowd keeps registering.
 */
import type { LoginResult } from "#/contract/auth";

type Measure = { name: string; perSecond: number; p99: number };

const together = 8;
const crowd = 64;
const readers = 20;
const length = 3000;

function summary(name: string, times: number[], passed: number): Measure {
  // Sorts the caller's array in place. The index is rounded down, so with 20 times the 99th
  // percentile is the last and slowest, and no times at all give 0.
  times.sort((a, b) => a - b);
  return {
    name,
    perSecond: Math.round((1000 * times.length) / passed),
    p99: Math.round(10 * (times[Math.floor(0.99 * times.length)] ?? 0)) / 10,
  };
}

/** Asks as fast as eight callers can, and tells requests in a second and the 99th percentile in ms. */
async function measure(name: string, ask: (caller: number) => Promise<unknown>): Promise<Measure> {
  const times: number[] = [];
  const begin = performance.now();
  const caller = async (_: unknown, number: number) => {
    // Looks at the clock only before a request, so the last ones end after the 3 seconds. That is
    // why the time that really passed goes into the summary.
    while (performance.now() - begin < length) {
      const start = performance.now();
      await ask(number);
      times.push(performance.now() - start);
    }
  };
  await Promise.all(Array.from({ length: together }, caller));
  return summary(name, times, performance.now() - begin);
}

/** Measures a running server; it should have a data folder of its own. */
export async function benchBackend(origin: string): Promise<Measure[]> {
  const send = async <Answer>(method: string, path: string, body?: object, token = ""): Promise<Answer> => {
    const headers: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {};
    const answer = await fetch(`${origin}/api/v1${path}`, { method, headers, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`);
    return (await answer.json()) as Answer;
  };
  // Given to measure as it is, this gets the caller's number as its name and so signs in to the
  // accounts 0 to 7 registered below.
  const signIn = (name: string | number, profile: object = {}) =>
    send<LoginResult>("POST", "/auth/login", {
      email: `bench-${name}@example.com`,
      password: "a long password",
      ...profile,
    });
  const register = (name: string | number) =>
    signIn(name, {
      nickname: `No. ${name}`.slice(0, 12),
      gender: "female",
      birth_year: 1990,
      birth_month: 6,
      birth_day: 15,
      birth_hour: 11,
    });

  const members = await Promise.all(Array.from({ length: together }, (_, caller) => register(caller)));
  const get = (path: string) => (caller: number) =>
    send("GET", path, undefined, members[caller]?.access_token);
  const quiet = [
    await measure("chart", get("/bazi/chart?polish=0")),
    await measure("profile", get("/users/me")),
    await measure("sign-in", signIn),
  ];

  const tokens: string[] = [];
  // One after the other, since only a few may register at once.
  for (let reader = 0; reader < readers; reader++)
    tokens.push((await register(`reader-${reader}`)).access_token);
  const books = async (name: string, path: string) => {
    // All readers count from the same moment, so a wait includes the time spent in the queue.
    const begin = performance.now();
    const waits = tokens.map(async (token) => {
      await send("POST", `/fate-books/${path}`, undefined, token);
      return performance.now() - begin;
    });
    const times = await Promise.all(waits);
    return summary(`${name} for ${readers} at once (pages wait 120 s)`, times, Math.max(...times));
  };
  const written = [
    await books("a year's book", "fortune-book/generate?force=false&year=2026&lang=zh"),
    await books("a collector's edition", "fate-book-x2/unlock/full?force=true"),
  ];

  let isOver = false;
  const newcomers = Array.from({ length: crowd }, async (_, newcomer) => {
    // Most are told to come back later, and do so at once.
    for (let n = 0; !isOver; n++) await register(`${newcomer}-${n}`).catch(() => {});
  });
  const crowded = [
    await measure(`profile, while ${crowd} register (limit 500 ms)`, get("/users/me")),
    await measure(`sign-in, while ${crowd} register`, signIn),
  ];
  // The newcomers loop until this is set, so waiting for them first would never end.
  isOver = true;
  await Promise.all(newcomers);
  return [...quiet, ...written, ...crowded];
}
