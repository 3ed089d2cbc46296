/*
 * Checks that written addresses read back with their values intact and that odd ones still yield a
 * route and values. Nothing is opened: URL merely splits the text into the parts readAddress
 * takes.
 */
import { expect, test } from "vitest";
import { asValues, readAddress, writeAddress } from "./addresses";

const read = (address: string) => readAddress(new URL(address, "http://host/"));

test("values survive the way through an address", () => {
  const given = { a: "a&b=c", b: "50%25", c: "1+1", d: "", e: "🎐#?/", __proto: "x", f: 0 };
  const values = asValues({ ...given, g: undefined, h: null });
  expect(read(writeAddress("pages/about/index", values))).toEqual({
    route: "pages/about/index",
    values: { ...given, f: "0" },
  });
});

test("half an emoji at the end of a cut text opens its page all the same", () => {
  // The slice keeps 好 and the first half of the emoji, on which encodeURIComponent alone would
  // throw.
  expect(read(writeAddress("pages/about/index", { q: "好🎐".slice(0, 2) })).values).toEqual({
    q: "好\uFFFD",
  });
});

// In the fifth row %E4%BD is a cut-off character, so decoding fails and the whole value stays raw,
// even its plus and %41.
test.each([
  ["/", "", {}],
  ["/pages/x/index/", "pages/x/index", {}],
  ["/pages/x/index?a", "pages/x/index", { a: "" }],
  ["/pages/x/index?a=b=c&&d=1+1", "pages/x/index", { a: "b=c", d: "1 1" }],
  ["/pages/x/index?q=%E4%BD+%41", "pages/x/index", { q: "%E4%BD+%41" }],
  ["/?ref=1#/pages/y/index?a=1", "pages/y/index", { a: "1" }],
  ["/pages/x/index#part", "pages/x/index", {}],
])("%s names %s", (address, route, values) => {
  expect(read(address)).toEqual({ route, values });
});
