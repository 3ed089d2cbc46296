import { setTimeout as wait } from "node:timers/promises";
import type { Context, Hono, Next } from "hono";
import * as v from "valibot";

const slowness = 3000;
const fault = v.object({
  path: v.pipe(v.string(), v.startsWith("/api/v1/")),
  kind: v.picklist(["slow", "fail", "cut", "401"]),
  times: v.pipe(v.number(), v.integer(), v.minValue(0)),
});
type Fault = v.InferOutput<typeof fault>;
const reports = v.object({ fail: v.pipe(v.number(), v.integer(), v.minValue(0)) });
const clock = v.object({
  now: v.nullable(v.pipe(v.string(), v.transform(Date.parse), v.number())),
});

/** Sets the clock and breaks requests, for tests alone: the server begins it only when told so. */
export class TestControl {
  #ahead = 0;
  #faults: Fault[] = [];
  #reportFailures = 0;

  now = () => Date.now() + this.#ahead;

  takeReportFailure = () => this.#reportFailures > 0 && this.#reportFailures-- > 0;

  #strike = async (context: Context, next: Next) => {
    const found = this.#faults.find(({ path, times }) => times > 0 && context.req.path.startsWith(path));
    if (!found) return next();
    found.times--;
    switch (found.kind) {
      case "slow":
        await wait(slowness);
        return next();
      case "fail":
        return context.json({ message: "测试故障 · Test fault" }, 500);
      case "401":
        return context.json({ message: "登录已过期，请重新登录" }, 401);
      case "cut":
        context.env?.incoming?.socket?.destroy();
        return context.body(null, 500);
    }
  };

  addTo(app: Hono) {
    app.post("/__test/clock", async (context) => {
      const { now } = v.parse(clock, await context.req.json());
      this.#ahead = now === null ? 0 : now - Date.now();
      return context.json({ now: new Date(this.now()).toISOString() });
    });
    app.post("/__test/fault", async (context) => {
      const wanted = v.parse(fault, await context.req.json());
      this.#faults = [wanted, ...this.#faults.filter(({ path }) => path !== wanted.path)];
      return context.json({});
    });
    app.post("/__test/reports", async (context) => {
      this.#reportFailures = v.parse(reports, await context.req.json()).fail;
      return context.json({});
    });
    app.use(this.#strike);
  }
}
