/*
 * For each version short of the newest, builds an old database, fills its tables and opens it
 * through Database. That must bring the rows across unchanged and leave no broken foreign key. The
 * raw file has to be closed before Database takes over the same path.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "@photostructure/sqlite";
import { afterAll, expect, test } from "vitest";
import { Database, type Value } from "./database";
import { migrations } from "./migrations";

const folder = mkdtempSync(join(tmpdir(), "lumivar-"));
afterAll(() => rmSync(folder, { recursive: true }));

type Column = { name: string; type: string; notnull: number; pk: number };
type Row = Record<string, Value>;

const tablesOf = (db: Pick<Database, "all">) =>
  db.all<{ name: string }>(
    "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  );

/** Two rows that speak of each other's rows with the same number; every column is filled in one of them at least. */
function fill(file: InstanceType<typeof DatabaseSync>, table: string) {
  const columns = file.prepare(`PRAGMA table_info(${table})`).all() as Column[];
  for (const row of [1, 2]) {
    const values = columns.map(({ name, type, notnull, pk }, at) => {
      // Nullable columns take turns: row 1 leaves out even positions, row 2 odd ones. In catches,
      // bottle_id (2) and official (3) therefore never are both null or both set, as its CHECK
      // demands.
      if (!notnull && !pk && (at + row) % 2) return null;
      if (type === "TEXT") return `${name} ${row}`;
      return type === "BLOB" ? new Uint8Array([row]) : row;
    });
    file.prepare(`INSERT INTO ${table} VALUES (${values.map(() => "?").join()})`).run(...values);
  }
}

/** What an upgrade gives up on purpose, and the version from which on it is kept. */
const givenUp: Record<string, number> = { sessions: 4, failed_sign_ins: 6, phone_codes: 6 };

const versions = migrations.slice(1).map((_, at) => at + 1);
test.each(versions)("version %i is brought up to date with all its rows", (version) => {
  const path = join(folder, `${version}.db`);
  const file = new DatabaseSync(path);
  // SQLite has no nfc of its own, and the seventh migration calls it. The tables are still empty
  // then, so returning the text unchanged is enough.
  file.function("nfc", (text: string) => text);
  file.exec("PRAGMA foreign_keys = OFF; PRAGMA synchronous = OFF");
  for (const migration of migrations.slice(0, version)) file.exec(migration);
  file.exec(`PRAGMA user_version = ${version}`);
  const all = <R>(sql: string) => file.prepare(sql).all() as R[];
  // At version 3 sessions is left out, from 4 on it is compared.
  const tables = tablesOf({ all }).filter(({ name }) => version >= (givenUp[name] ?? 0));
  for (const { name } of tables) fill(file, name);
  const before = tables.map(({ name }) => [name, all<Row>(`SELECT * FROM ${name}`)] as const);
  file.close();

  const db = new Database(path);
  // Columns added later may be there as well, but the number of rows must be equal.
  for (const [name, rows] of before) expect(db.all(`SELECT * FROM ${name}`), name).toMatchObject(rows);
  expect(db.all("PRAGMA foreign_key_check")).toEqual([]);
  db.close();
});
