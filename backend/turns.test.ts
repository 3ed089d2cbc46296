/*
 * Sends thirty calls at once to a small `Turns`, so that who runs, waits or is refused is settled
 * in call order before any place is freed.
 */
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
  const results = await Promise.allSettled(Array.from({ length: 30 }, () => turns.take("here", work)));
  // Two run and twenty wait, ten for each running place; the other eight are refused.
  expect([most, done]).toEqual([2, 22]);
  expect(results.slice(22).map((result) => "reason" in result && result.reason.status)).toEqual(
    Array(8).fill(503),
  );
  // Failed work gave its place back, and this 23rd run doesn't throw.
  await turns.take("here", work);
});

test("nobody can keep the others out, or waiting", async () => {
  const turns = new Turns(1);
  const served: string[] = [];
  const come = (address: string) => turns.take(address, async () => void served.push(address));
  const crowd = Array.from({ length: 30 }, () => come("stranger"));
  const others = ["an", "bo", "cy"].map(come);
  const results = await Promise.allSettled([...crowd, ...others]);
  // One ran and ten waited; the three others took over places of the stranger.
  expect(results.filter(({ status }) => status === "fulfilled").length).toBe(11);
  expect(served.slice(0, 5)).toEqual(["stranger", "an", "bo", "cy", "stranger"]);
});
