/*
 * Runs together() with asks that answer or throw at once, to settle which answers are kept and
 * which error comes out.
 */
import { expect, test } from "vitest";
import { together } from "./together";

const comes = (text: string) => async () => text;
const fails = (text: string) => async (): Promise<string> => {
  throw new Error(text);
};

test("what may fail alone keeps its last value, what must come does not", async () => {
  const shown = { card: "old", count: "old", log: "old" };
  const ask = together({ card: comes("new") }, { count: comes("new"), log: fails("log") });
  // The failed log keeps its old value beside the two new ones; asked without earlier data, as in
  // the next line, there is none to keep.
  await expect(ask(shown)).rejects.toMatchObject({ data: { card: "new", count: "new", log: "old" } });
  await expect(ask()).rejects.toMatchObject({ data: { card: "new", count: "new" } });
  // When a needed ask fails, its own error comes out, although log fails too.
  await expect(together({ card: fails("card") }, { log: fails("log") })(shown)).rejects.toThrow("card");
});

test("a page without any answer has failed, and is not an empty one", async () => {
  await expect(together({}, { a: fails("offline"), b: fails("offline") })()).rejects.toThrow("offline");
  expect(await together({}, { a: comes("a"), b: comes("b") })()).toEqual({ a: "a", b: "b" });
});
