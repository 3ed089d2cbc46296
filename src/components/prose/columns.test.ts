import { expect, test } from "vitest";
import { colWidths } from "./columns";

test.each([
  [
    [4, 100],
    [17, 83],
  ],
  [
    [2, 2, 400],
    [13, 13, 88],
  ],
])("columns of %j letters", (lengths, widths) => {
  const row = lengths.map((length) => "字".repeat(length));
  expect(
    colWidths(
      row.map(() => ""),
      [row],
    ),
  ).toEqual(widths);
});
