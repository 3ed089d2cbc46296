/*
 * Covers the order of delivery, a listener that throws and the stop functions. The listeners live
 * in the module, so the test stops its own at the end.
 */
import { expect, test, vi } from "vitest";
import { events } from "./events";
import { log } from "./log";

test("all listeners hear an event before the next one, also when one of them fails", () => {
  const heard: string[] = [];
  const error = vi.spyOn(log, "error").mockImplementation(() => {});
  const stops = [
    events.on("user:updated", () => {
      heard.push("first");
      // Raised in the midst of another event, this one waits in the queue until "second" is heard.
      events.emit("gamification:updated");
      throw new Error("broken");
    }),
    events.on("user:updated", () => heard.push("second")),
    events.on("gamification:updated", () => heard.push("next event")),
  ];
  events.emit("user:updated");
  expect(heard).toEqual(["first", "second", "next event"]);
  expect(error).toHaveBeenCalledOnce();

  for (const stop of stops) stop();
  events.emit("user:updated");
  expect(heard).toHaveLength(3);
});
