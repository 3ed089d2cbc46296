import type { XingchongContent } from "#/contract/extension";

export type Row = XingchongContent["relations"][number];

const neutral = "#C4A882";

/** The gravest first. */
export const relationClasses = [
  { kinds: ["xing"], color: "#C0392B", text: "extChapter.relXing" },
  { kinds: ["chong"], color: "#E8A04F", text: "extChapter.relChong" },
  { kinds: ["hai"], color: "#9A8F80", text: "extChapter.relHai" },
  { kinds: ["liu_he", "ban_he", "gong_he"], color: "#85A77D", text: "extChapter.relHe" },
] as const;

const classOf = (kind: string) =>
  relationClasses.find(({ kinds }) => (kinds as readonly string[]).includes(kind));

export const relationColor = (kind: string) => classOf(kind)?.color ?? neutral;

/** Of the gravest relation; a union of the stems has none of its own. */
export const lineColor = ({ zhi_rels = [] }: Row) =>
  relationClasses.find((one) => zhi_rels.some(({ kind }) => classOf(kind) === one))?.color ?? neutral;

export const width = 480;
export const height = 420;
const slots = { year: 0, month: 1, day: 2, hour: 3 };
const xs = { year: 176, month: 240, day: 176, hour: 304 };

export const nodeOf = (pillar: Row["pillar"]) => ({ x: xs[pillar], y: 62 + 96 * slots[pillar] });
export const monthNode = nodeOf("month");

/** Where the tags of a pillar begin: on its line, nearer to the month above it than below. */
export function relTagPos(pillar: Row["pillar"]) {
  if (pillar === "month") return { x: 280, y: 216 };
  const { x, y } = nodeOf(pillar);
  const share = y < monthNode.y ? 0.3 : 0.75;
  return { x: monthNode.x + share * (x - monthNode.x), y: monthNode.y + share * (y - monthNode.y) };
}

export const place = ({ x, y }: { x: number; y: number }) => ({
  left: `${(100 * x) / width}%`,
  top: `${(100 * y) / height}%`,
});
