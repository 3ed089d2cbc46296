/*
 * Builds the request handler from its settings: it opens the database, sets up the report desk and
 * lays middleware around the routes under /api/v1. A request passes the log, the check of the host
 * name and CORS before it reaches a route, and whatever is thrown on the way becomes an answer in
 * onError. Old data is erased at the start and then daily until close is called.
 */
import { join } from "node:path";
import { Hono } from "hono";
import { cors } from "hono/cors";
import { HTTPException } from "hono/http-exception";
import type { Failure as FailureAnswer, Lang } from "#/contract/common";
import { eraseOldRows } from "./accounts/users";
import { readLang, type Service } from "./call";
import { Database } from "./database";
import { dayLength } from "./days";
import { Failure } from "./failure";
import { removeSamplePeople, tendSamplePeople } from "./friends/samplePeople";
import { answersTo } from "./hosts";
import { type Log, logNothing } from "./log";
import { forgetOldMails } from "./outbox";
import { ReportDesk } from "./reports/desk";
import { writers, writings } from "./reports/writers";
import { routes } from "./routes";
import type { Settings } from "./settings";
import { TestControl } from "./testControl";

const unknownAddress = new Failure(404, { zh: "没有这个地址", en: "There is nothing at this address." });
const broken = { zh: "服务器出错了，请稍后再试", en: "Something went wrong. Please try again later." };

/** The whole service as one request handler; pages are added by whoever serves them. */
export function createApp(settings: Settings, log: Log = logNothing) {
  // Joined to a folder, this name would become a file on the disk.
  const inMemory = settings.dataFolder === ":memory:";
  const db = new Database(inMemory ? ":memory:" : join(settings.dataFolder, "lumivar.db"));
  const control = settings.isTestControlled ? new TestControl() : undefined;
  const now = control?.now ?? Date.now;
  const reports = new ReportDesk({
    db,
    now,
    log,
    writers,
    writings,
    pace: settings.reportPace,
    mustFail: control?.takeReportFailure,
  });
  const service: Service = { db, now, settings, log, reports };

  const app = new Hono();
  // Comes first so that its time covers all the rest. Hono has already turned a thrown error into
  // an answer when next returns, so the status is the final one.
  app.use(async (context, next) => {
    const begin = performance.now();
    await next();
    // Without the query, which may hold secrets, and still encoded, so that no address writes lines of its own.
    const { pathname } = new URL(context.req.url);
    const time = (performance.now() - begin).toFixed(1);
    log(`${context.req.method} ${pathname} ${context.res.status} ${time} ms`);
  });
  app.use(async (context, next) => {
    if (!answersTo(new URL(context.req.url), settings))
      return context.text("This server has another name. PUBLIC_URL can give it one.", 400);
    await next();
    context.header("X-Content-Type-Options", "nosniff");
  });
  control?.addTo(app);
  // Set on the whole app and not on single routes, so that failures carry the header too.
  app.use(cors({ origin: settings.appOrigins, maxAge: 86400 }));

  const api = new Hono();
  api.use(async (context, next) => {
    await next();
    context.header("Cache-Control", "no-store");
  });
  if (settings.hasSamplePeople)
    api.use(async (_, next) => {
      db.transaction(() => tendSamplePeople(service));
      await next();
    });
  else removeSamplePeople(db);
  for (const route of routes) route.add(api, service);
  // Has to follow the routes, as Hono tries handlers in the order they were added. Throwing lets
  // onError pick the language.
  api.all("*", () => {
    throw unknownAddress;
  });
  app.route("/api/v1", api);

  app.onError((error, context) => {
    const lang: Lang = context.get("lang") ?? readLang(context) ?? "zh";
    if (error instanceof Failure) {
      const answer: FailureAnswer = { message: error.text[lang] };
      if (error.code) answer.code = error.code;
      return context.json(answer, error.status);
    }
    if (error instanceof HTTPException) return error.getResponse();
    // The details go to the log alone; the caller gets a general sentence.
    log(`Failed: ${error.stack ?? error.message}`);
    return context.json({ message: broken[lang] }, 500);
  });

  let soon: NodeJS.Timeout | undefined;
  const tidy = () => {
    try {
      const isMore = db.transaction(() => eraseOldRows(db, service.now()));
      forgetOldMails(settings, service.now());
      db.gather();
      // Each run erases at most 1,000 events, so 2,500 old ones take three runs, with 200 ms
      // between them for requests.
      if (isMore) soon = setTimeout(tidy, 200).unref();
    } catch (error) {
      // Such as a full disk or a database that another program holds. It can wait a day.
      log(`Old data could not be deleted: ${error}`);
    }
  };
  tidy();
  const daily = setInterval(tidy, dayLength).unref();
  // The timers and the report desk use the database, so it is closed last.
  const close = () => {
    clearInterval(daily);
    clearTimeout(soon);
    reports.close();
    db.close();
  };
  return { app, close, service };
}
