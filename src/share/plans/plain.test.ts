/*
 * Checks which lines sparse records of several types yield, with the language set to zh
 * beforehand. Each table row holds a name, the fields of the record and the lines expected after
 * the title.
 */
import { beforeAll, expect, test } from "vitest";
import type { ShareData } from "#/app/share/records";
import { setCurrentLanguage } from "#/locales";
import { plainWords } from "./plain";

beforeAll(() => setCurrentLanguage("zh"));

const owner = {} as ShareData;

test.each<[string, Partial<ShareData>, (string | undefined)[]]>([
  ["a poem of one line", { type: "divination", title: "上签", poem: "\n 云开月出 \n" }, ["上签", "云开月出"]],
  ["a star without a saying", { type: "kin", celebName: "张衡", matchScore: 91 }, ["91% · 命理共鸣度"]],
  [
    "no score and no pillar",
    { type: "daily", date: "2026-12-23" },
    [expect.stringMatching(/^\d{4}\.\d\d\.\d\d$/)],
  ],
  [
    "a relation in free words",
    { type: "compatibility", relationshipType: "mentor", relationshipTypeCn: "师徒", overallScore: 87.6 },
    ["师徒", "综合默契度 88%"],
  ],
  ["a hexagram that stays", { type: "liuyao", originalName: "乾为天", changedName: "乾为天" }, ["乾为天"]],
  ["an event without days", { type: "date_selection", eventLabel: "搬家" }, ["搬家"]],
])("%s", (_, record, lines) => {
  // The title is dropped here. Without words the list is empty.
  const [, ...found] = plainWords({ ...owner, ...record } as ShareData) ?? [];
  // Blank lines may occur in the result, so they are removed before comparing, much as the plain
  // poster does.
  expect(found.map((text) => text?.trim()).filter(Boolean)).toEqual(lines);
});
