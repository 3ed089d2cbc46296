import { closeSync, mkdirSync, openSync } from "node:fs";
import { dirname } from "node:path";
import { DatabaseSync } from "@photostructure/sqlite";
import { migrations } from "./migrations";
import { SetupError } from "./settings";

export type Value = string | number | null | Uint8Array;
type File = InstanceType<typeof DatabaseSync>;
type Statement = ReturnType<File["prepare"]>;

/** The one place that knows the database. Values are always bound, never written into a statement. */
export class Database {
  #file: File;
  #statements = new Map<string, Statement>();

  constructor(path: string) {
    try {
      this.#file = this.#open(path);
      this.#migrate();
    } catch (cause) {
      if (cause instanceof SetupError) throw cause;
      throw new SetupError(`The database ${path} cannot be used: ${(cause as Error).message}`, { cause });
    }
  }

  #open(path: string) {
    if (path !== ":memory:") {
      mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
      // For the owner alone in any folder; the files that SQLite puts beside it are made alike.
      closeSync(openSync(path, "a", 0o600));
    }
    const file = new DatabaseSync(path);
    // FULL: what was answered is on the disk, even when the power goes.
    file.exec("PRAGMA busy_timeout = 5000; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
    // What is deleted is overwritten, or anybody could still read it in the file.
    file.exec("PRAGMA foreign_keys = ON; PRAGMA secure_delete = ON");
    return file;
  }

  #migrate() {
    const version = this.get<{ user_version: number }>("PRAGMA user_version")?.user_version ?? 0;
    if (version > migrations.length)
      throw new SetupError("The data folder belongs to a newer version of the app.");
    this.#file.function("nfc", (text: string) => text.normalize("NFC"));
    for (let next = version; next < migrations.length; next++) {
      this.transaction(() => {
        this.#file.exec(migrations[next] ?? "");
        this.#file.exec(`PRAGMA user_version = ${next + 1}`);
      });
    }
    // Earlier versions left what was deleted in unused pages of the file.
    if (version === 1) this.#file.exec("VACUUM");
  }

  #prepare(sql: string) {
    const known = this.#statements.get(sql);
    if (known) return known;
    const statement = this.#file.prepare(sql);
    this.#statements.set(sql, statement);
    return statement;
  }

  #bind(values: Value[]) {
    // SQLite would give a text back only up to its first NUL.
    return values.map((value) => (typeof value === "string" ? value.replaceAll("\0", "") : value));
  }

  get<Row>(sql: string, ...values: Value[]) {
    return this.#prepare(sql).get(...this.#bind(values)) as Row | undefined;
  }

  all<Row>(sql: string, ...values: Value[]) {
    return this.#prepare(sql).all(...this.#bind(values)) as Row[];
  }

  /** Answers how many rows changed. */
  run(sql: string, ...values: Value[]) {
    return Number(this.#prepare(sql).run(...this.#bind(values)).changes);
  }

  /** Answers the new row's id. */
  insert(sql: string, ...values: Value[]) {
    return Number(this.#prepare(sql).run(...this.#bind(values)).lastInsertRowid);
  }

  /** All of it or nothing. The work must not wait for anything: others would write into it. */
  transaction<T>(work: () => T): T {
    this.#file.exec("BEGIN IMMEDIATE");
    try {
      const result = work();
      if (result instanceof Promise) throw new Error("A transaction cannot wait.");
      this.#file.exec("COMMIT");
      return result;
    } catch (error) {
      if (this.#file.isTransaction) this.#file.exec("ROLLBACK");
      throw error;
    }
  }

  /** Brings everything into the one file: a copy of it is whole, and nothing deleted is left beside it. */
  gather() {
    this.#file.exec("PRAGMA wal_checkpoint(TRUNCATE)");
  }

  close() {
    try {
      this.gather();
    } catch {
      // Without room for it, or while another program reads: the next start does it.
    }
    this.#file.close();
  }
}
