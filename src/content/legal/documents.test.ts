import { expect, test } from "vitest";
import { type LegalSection, loadLegalDocument } from "./documents";

const shape = ({ paras = [], bullets = [], parasAfter = [], subs = [] }: LegalSection) =>
  [paras, bullets, parasAfter, subs].map((part) => part.length);

test.each([
  ["privacy", 13],
  ["agreement", 11],
] as const)("%s says the same in all languages", async (kind, topics) => {
  const [zh, ...others] = await Promise.all(
    (["zh", "zh-Hant", "en"] as const).map((language) => loadLegalDocument(kind, language)),
  );
  expect(zh?.sections).toHaveLength(topics);
  for (const other of others) expect(other.sections.map(shape)).toEqual(zh?.sections.map(shape));
  // Nothing else is filled in.
  const blanks = JSON.stringify([zh, others]).match(/\{\{.*?\}\}/g);
  expect(new Set(blanks)).toEqual(new Set(["{{operator}}", "{{email}}"]));
});
