import * as v from "valibot";
import type { Page } from "#/contract/common";
import { digits } from "./checks";
import type { Database, Value } from "./database";

export const pageQuery = {
  page: v.optional(digits(1, 1_000_000), "1"),
  page_size: v.optional(digits(1, 100), "20"),
};

/** One page of all the rows that a statement finds. It must order them fully, or some come twice. */
export function pageOf<Row>(
  { db, query: { page, page_size } }: { db: Database; query: Required<Page> },
  sql: string,
  ...values: Value[]
) {
  const count = db.get<{ total: number }>(`SELECT count(*) AS total FROM (${sql})`, ...values);
  const total = count?.total ?? 0;
  const list = db.all<Row>(`${sql} LIMIT ? OFFSET ?`, ...values, page_size, (page - 1) * page_size);
  return { list, total, has_more: page * page_size < total };
}
