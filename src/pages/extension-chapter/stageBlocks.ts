import type { ProseBlock } from "#/components/prose/blocks";

type Group = "detail" | "pacing" | "trends" | "coda" | "science";

const isPacingHead = ({ t, text }: ProseBlock) => t === "h3" && /本月节奏建议|This month's pacing/.test(text);
const isTrendHead = ({ t, text }: ProseBlock) =>
  t === "h3" && /未来三月趋势|The next three months/.test(text);

const isWheelHead = ({ t, text }: ProseBlock) => t === "h3" && /全景图|twelve-stage wheel/i.test(text);
/** The wheel shows what these list. */
const isFlowLine = ({ t, text }: ProseBlock) => t === "p" && text.includes("→") && /\(.+?\)/.test(text);
const isWheelBullet = ({ t, text }: ProseBlock) => t === "p" && /^- .+?\(.+?\)/.test(text);

const ownPlaces: [Group, RegExp][] = [
  ["coda", /^(\*\*一句话总纲|In one line:)/],
  ["detail", /^\*\*(当前宫详解|Where you stand)/],
  [
    "science",
    /^(\*\*(为什么叫十二长生|Why twelve stages)|顺带回答一个常见疑问|Why does everyone born the same day share a stage\?)/,
  ],
];

/** Divides the text of the twelve stages round their wheel. Without a place for one there is no division. */
export function splitChangshengBody(blocks: ProseBlock[]) {
  const head = blocks.findIndex(isWheelHead);
  if (head < 0) return;
  const after = blocks.slice(head + 1);
  const first = after.findIndex((block) => !isFlowLine(block) && !isWheelBullet(block));
  const groups: Record<Group, ProseBlock[]> = { detail: [], pacing: [], trends: [], coda: [], science: [] };
  let current: Group = "detail";
  for (const block of first < 0 ? [] : after.slice(first)) {
    if (isPacingHead(block)) current = "pacing";
    else if (isTrendHead(block)) current = "trends";
    const own = block.t === "p" && ownPlaces.find(([, opening]) => opening.test(block.text));
    groups[own ? own[0] : current].push(block);
  }
  const { detail, pacing, trends, coda, science } = groups;
  return { lead: blocks.slice(0, head), rest: [...detail, ...pacing, ...trends, ...coda, ...science] };
}
