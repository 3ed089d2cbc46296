import { expect, test } from "vitest";
import { isPhoneContact } from "#/components/CareCard";
import type { ChatToolResult } from "#/contract/chat";
import { toolValues } from "./tools";

const other = { person_b_birth_year: "1990", person_b_birth_month: 5, person_b_birth_day: 12 };

test.each<[tool: string, params: unknown, values: object | null]>([
  ["bazi", { year: 1994, month: 7, day: 18, hour: 0 }, { birth_year: 1994, birth_hour: 0 }],
  ["bazi", { year: 1994, month: 7, day: 18, hour: 9 }, { birth_day: 18, birth_hour: 10 }],
  ["bazi", { year: "1994&type=tarot", month: 7, day: 18 }, null],
  ["bazi", undefined, null],
  ["tarot", { question: " 去不去？ " }, { question: "去不去？" }],
  ["iching", { question: 7 }, null],
  ["date-selection", { event: "搬家" }, { event: "搬家" }],
  ["compatibility", other, { person_b_birth_year: 1990, relationship_type: "friend" }],
  ["compatibility", { ...other, person_b_birth_year: 1900 }, null],
  ["naming", { family_name: "林", gender: "other" }, { family_name: "林", gender: undefined }],
  ["constructor", {}, null],
])("%s with %o", (tool, params, values) => {
  const result = toolValues({ tool, params } as ChatToolResult);
  if (values) expect(result).toMatchObject({ type: tool, ...values });
  else expect(result).toBeNull();
});

test("only a first person with a whole date is filled in", () => {
  const born = { person_a_birth_year: 1994, person_a_birth_month: 7 };
  const ask = (day: number) =>
    toolValues({ tool: "compatibility", params: { ...other, ...born, person_a_birth_day: day } });
  expect(ask(18)).toMatchObject({ person_a_manual: "1", birth_year: 1994, birth_day: 18 });
  expect(ask(0)).not.toHaveProperty("person_a_manual");
});

test.each([
  ["12356", true],
  ["+86 (010) 8295-1332", true],
  ["--", false],
  ["微信 abc123", false],
])("%s can be called: %s", (contact, can) => expect(isPhoneContact(contact)).toBe(can));
