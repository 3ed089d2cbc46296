import type { Database } from "./database";

const running = new WeakMap<Database, Map<string, Promise<unknown>>>();

/** Work that goes on already under the same name is waited for, not begun again. */
export function together<Result>(db: Database, name: string, work: () => Promise<Result>): Promise<Result> {
  const all = running.get(db) ?? new Map<string, Promise<unknown>>();
  running.set(db, all);
  const known = all.get(name);
  if (known) return known as Promise<Result>;
  const begun = work().finally(() => all.delete(name));
  all.set(name, begun);
  return begun;
}
