import { clampFs } from "./fitting";

export const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** How much larger than designed things are drawn: all of them, and above that lines, gaps and paddings. */
export class Scale {
  constructor(
    readonly geo = 1,
    readonly lineF = 1,
    readonly gapF = 1,
    readonly padF = 1,
    /** Paragraphs have been broken by the canvas, no longer by estimate. */
    readonly exact = false,
  ) {}
  /** Heights of lines. */
  line = (length: number) => length * this.geo * this.lineF;
  /** Everything that only grows with the whole. */
  part = (length: number) => length * this.geo;
  font = (size: number) => clampFs(size * this.geo * this.lineF);
}

/** A piece of the card; they stand one below the other. */
export interface Block {
  /** Room above it. */
  gap?: number;
  height(scale: Scale): number;
  draw?(top: number, scale: Scale): void;
}

export interface PosterPlan {
  blocks: Block[];
  /** Above the first block; the last one has as much room below it. */
  padding: [top: number, bottom: number];
  /** Lines keep their height, and with them the letters. */
  still?: boolean;
  /** The seal in what room is left. */
  seal?: { text: string; picture?: string };
  print?: {
    name: "foot-clouds" | "foot-peaks" | "foot-river" | "foot-sea";
    /** How far above the end of the text it begins. */
    above?: number;
    /** The block it lies under, in place of the end of the text. */
    under?: Block;
  };
  /** Hardly seen, in the card's lower right corner. */
  corner?: HTMLImageElement;
  /** The constellation that hangs from the frame. */
  dipper?: boolean;
  /** Of the card's inner line, in place of the theme's own. */
  frame?: string;
  /** How small a card that is full may be drawn. */
  least?: number;
}

export interface CardFill {
  lineF: number;
  gapF: number;
  padF: number;
}

/** Spends free height on lines first, then on gaps, then on paddings: on each as much as looks well. */
export function resolveCardFill(slack: number, gapRef: number, padRef: number, lineRef = 0): CardFill {
  let rest = Math.max(0, slack);
  function spend(reference: number, most: number) {
    if (rest <= 0 || reference <= 0) return 1;
    const factor = clamp(1 + rest / reference, 1, most);
    rest = Math.max(0, rest - reference * (factor - 1));
    return factor;
  }
  return { lineF: spend(lineRef, 1.5), gapF: spend(gapRef, 2), padF: spend(padRef, 2.4) };
}

const gapsOf = ({ blocks }: PosterPlan) => blocks.reduce((sum, { gap = 0 }) => sum + gap, 0);
const linesOf = ({ blocks }: PosterPlan, scale: Scale) =>
  blocks.reduce((sum, block) => sum + block.height(scale), 0);
const paddingOf = ({ padding }: PosterPlan) => padding[0] + padding[1];

/** The card's height with gaps and paddings as designed. */
const naturalAt = (plan: PosterPlan, geo: number, lineF: number) =>
  geo * (gapsOf(plan) + paddingOf(plan)) + linesOf(plan, new Scale(geo, lineF));

const least = 0.85;
const most = 1.15;

function levers(plan: PosterPlan, boxH: number, geo: number) {
  const gapRef = gapsOf(plan);
  const lineRef = plan.still ? 0 : naturalAt(plan, 1, 1) - gapRef - paddingOf(plan);
  const fillAt = (lineF: number) =>
    resolveCardFill(boxH - naturalAt(plan, geo, lineF), gapRef * geo, paddingOf(plan) * geo, lineRef * geo);
  // Taller lines hold larger letters, which break into more lines: hence in steps towards it.
  let lineF = 1;
  for (let step = 0; step < 3; step++) {
    const fill = fillAt(lineF);
    const next = lineF + 0.6 * (fill.lineF - lineF);
    if (Math.abs(next - lineF) < 0.005) return new Scale(geo, fill.lineF, fill.gapF, fill.padF, true);
    lineF = next;
  }
  const { gapF, padF } = fillAt(lineF);
  return new Scale(geo, lineF, gapF, padF, true);
}

/** Where each block begins, and where the last one ends. */
export function placesOf(plan: PosterPlan, top: number, scale: Scale) {
  let y = top + scale.part(plan.padding[0]) * scale.padF;
  const tops = plan.blocks.map((block) => {
    const own = y + scale.part(block.gap ?? 0) * scale.gapF;
    y = own + block.height(scale);
    return own;
  });
  return { tops, end: y };
}

/** For the seal and the landscape, as long as the text leaves it to them. */
const footRoom = { seal: 180, print: 130 };

/** The scale at which the card fills its box. */
export function scaleFor(plan: PosterPlan, boxH: number): Scale {
  const foot = plan.seal ? footRoom.seal : plan.print ? footRoom.print : 0;
  for (const room of [foot, foot / 2]) {
    const scale = fitting(plan, boxH - room);
    if (scale.geo >= 1) return scale;
  }
  return fitting(plan, boxH);
}

/** Smaller again where the canvas needs more room than estimated. */
function fitting(plan: PosterPlan, boxH: number): Scale {
  const floor = plan.least ?? least;
  const first = clamp(boxH / naturalAt(plan, 1, 1), floor, most);
  let geo = clamp((boxH * first) / naturalAt(plan, first, 1), floor, most);
  let scale = levers(plan, boxH, geo);
  const isTooTall = () => placesOf(plan, 0, scale).end > boxH - 12;
  for (let tries = 0; tries < 12 && isTooTall(); tries++) {
    if (scale.lineF > 1.02) scale = new Scale(geo, Math.max(1, scale.lineF * 0.96), 1, 1, true);
    else {
      geo = Math.max(floor, geo * 0.95);
      scale = new Scale(geo, 1, 1, 1, true);
    }
  }
  return scale;
}
