import { expect, test } from "vitest";
import { typewriter } from "./typewriter";

/** What each tick shows; `gushes` come before the tick of their number. */
function write(gushes: Record<number, string>) {
  let tick: (() => void) | undefined;
  let shown = "";
  const ticks: string[] = [];
  const pen = typewriter({
    every(fn) {
      tick = fn;
      return () => {
        tick = undefined;
      };
    },
    show(text) {
      ticks[ticks.length - 1] += text.slice(shown.length);
      shown = text;
    },
  });
  let isWritten = false;
  const last = Math.max(...Object.keys(gushes).map(Number));
  for (let at = 0; at < 500 && !isWritten; at++) {
    ticks.push("");
    if (tick) tick();
    pen.add(gushes[at] ?? "");
    if (at === last)
      pen.end(() => {
        isWritten = true;
      });
  }
  expect(isWritten).toBe(true);
  return ticks;
}

test.each([
  ["one character at a time", { 0: "你好呀" }, ["你", "好", "呀"]],
  ["a rest after each part of a sentence", { 0: "好。嗯，行" }, ["好", "。", "", "嗯", "，", "", "行"]],
  ["words as a whole", { 0: "It's fine, Mei." }, ["It's ", "fine, ", "Mei."]],
  ["a character cut between two gushes", { 0: "月\ud83c", 3: "\udf19了" }, ["月", "", "", "🌙", "了"]],
  ["an emoji of several signs", { 0: "👩‍👧好" }, ["👩‍👧", "好"]],
  ["nothing for an empty gush", { 0: "好", 2: "", 3: "的" }, ["好", "", "", "的"]],
])("shows %s", (_, gushes, ticks) => expect(write(gushes)).toEqual(ticks));

test("hurries while it lies far behind", () => {
  const lengths = write({ 0: "字".repeat(450) }).map(({ length }) => length);
  const count = (step: number) => lengths.filter((length) => length === step).length;
  expect(lengths).toEqual([...lengths].sort((a, b) => b - a));
  expect([count(3), count(2), count(1)]).toEqual([84, 49, 100]);
});
