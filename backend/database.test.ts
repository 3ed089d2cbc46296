/*
 * Tries Database on real files in a temporary folder that both tests share. The order matters: the
 * first test looks at every file in the folder, so the damaged one may only be written after it.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { Database } from "./database";
import { SetupError } from "./settings";

const folder = mkdtempSync(join(tmpdir(), "lumivar-"));
afterAll(() => rmSync(folder, { recursive: true }));
const bytes = () => readdirSync(folder).map((name) => readFileSync(join(folder, name), "latin1"));

test("the files are their owner's alone, and keep nothing that was deleted", () => {
  const db = new Database(join(folder, "lumivar.db"));
  const add = "INSERT INTO phone_codes (phone, caller, code_hash, until) VALUES (?, '', 'somebody', 0)";
  for (let n = 0; n < 500; n++) db.run(add, String(n));
  // Shows that the search can find the text at all; without this, not finding it later would prove
  // nothing.
  expect(bytes().join()).toContain("somebody");
  for (const name of readdirSync(folder)) expect(statSync(join(folder, name)).mode & 0o77, name).toBe(0);
  db.run("DELETE FROM phone_codes");
  db.gather();
  expect(bytes().join()).not.toContain("somebody");
  db.close();
});

test("a damaged file is named in one line", () => {
  const path = join(folder, "damaged.db");
  writeFileSync(path, "no database ".repeat(1000));
  expect(() => new Database(path)).toThrow(SetupError);
  // The dot matches no line break, so the path and the reason must share a line.
  expect(() => new Database(path)).toThrow(/damaged\.db .*not a database$/);
});
