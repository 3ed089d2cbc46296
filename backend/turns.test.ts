import { setImmediate as next } from "node:timers/promises";
import { expect, test } from "vitest";
import { Turns } from "./turns";

test("two at a time, whoever fails makes room, and a crowd is sent away at once", async () => {
  const turns = new Turns(2);
  let [running, most, done] = [0, 0, 0];
  const work = async () => {
    most = Math.max(most, ++running);
    await next();
    running--;
    if (++done % 3 === 0) throw new Error("broken");
  };
  const results = await Promise.allSettled(Array.from({ length: 30 }, () => turns.take(work)));
  expect([most, done]).toEqual([2, 22]);
  expect(results.slice(22).map((result) => "reason" in result && result.reason.status)).toEqual(
    Array(8).fill(503),
  );
  await turns.take(work);
});
