import type { ExtensionChapter } from "#/contract/extension";
import type { Read } from "#/platform/routes";

export type ChapterName = ExtensionChapter["chapter"];

const names: readonly string[] = ["shensha", "xingchong", "changsheng", "yingqi"] satisfies ChapterName[];
const isName = (text?: string): text is ChapterName => text !== undefined && names.includes(text);

const numberOr = (other: number, text = "") => {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? other : number;
};

/** What the address asks for; this month's stars when it doesn't say. */
export const readRoute = (
  { year, month, chapter }: Read<"pages/extension-chapter/index">,
  now = new Date(),
) => ({
  year: numberOr(now.getFullYear(), year),
  month: numberOr(now.getMonth() + 1, month),
  chapter: isName(chapter) ? chapter : "shensha",
});
