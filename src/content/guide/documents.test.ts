/*
 * Compares the build of the three editions, not their wording: the same ids, nodes, list lengths
 * and table widths as the Chinese one.
 */
import { expect, test } from "vitest";
import { type UserGuideChapter, type UserGuideNode, userGuideDocFor } from "./documents";

/**
 * A table row whose width differs from the head gives false instead of its length.
 */
const nodeShape = (node: UserGuideNode) =>
  node.kind === "list"
    ? [node.ordered, node.items.length]
    : node.kind === "table"
      ? node.rows.map((row) => row.length === node.head.length && row.length)
      : node.kind;
const chapterShape = ({ id, sections }: UserGuideChapter) => [
  id,
  sections.map(({ id, nodes, subs }) => [
    id,
    nodes.map(nodeShape),
    subs.map((sub) => sub.nodes.map(nodeShape)),
  ]),
];

test("the three editions tell the same, and every number in them is known", async () => {
  const [zh, ...others] = await Promise.all((["zh", "zh-Hant", "en"] as const).map(userGuideDocFor));
  for (const other of others) {
    expect(other.chapters.map(chapterShape)).toEqual(zh?.chapters.map(chapterShape));
    expect(other.glossary.nodes.map(nodeShape)).toEqual(zh?.glossary.nodes.map(nodeShape));
  }
  // No placeholder left unfilled, no empty text, no section without content.
  expect(JSON.stringify([zh, others])).not.toMatch(/\{\{|"text":""|"nodes":\[\],"subs":\[\]/);
  // One wish for each of fourteen chapters.
  expect(zh?.guide.rows.map(([, number]) => number).join()).toBe(
    "一,二,三,四,五,六,七,八,九,十,十一,十二,十三,十四",
  );
});
