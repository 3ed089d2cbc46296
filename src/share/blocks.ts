/*
 * Builds the blocks that a card is stacked from: a line, a paragraph, a rule, and a panel that
 * holds other blocks. A block tells its height at a given scale and draws itself from a given top,
 * so both calls need the same scale, or the drawing no longer matches the room kept for it.
 */
import { type Brush, type Font, middle, type Words } from "./brush";
import { estimateTextLines } from "./measure";
import type { Block, Scale } from "./plan";

/** The text's column on a card: its left edge, its width, its right edge. */
export const column = { left: 68, width: 614, right: 682 };

interface LineStyle extends Omit<Words, "size"> {
  size: number;
  /** Of the row; the letters stand on its lower edge. */
  height: number;
  gap?: number;
}

/** Sizes grow with the lines. */
export const line = (b: Brush, text: string, { height, gap, size, ...words }: LineStyle): Block => ({
  gap,
  height: (s) => s.line(height),
  draw: (top, s) =>
    void b.write(text, top + s.line(height), { width: column.width, ...words, size: s.font(size) }),
});

interface ParagraphStyle extends Omit<Words, "width"> {
  width?: number;
  lineH: number;
  most: number;
  gap?: number;
}

export function paragraph(b: Brush, text: string, style: ParagraphStyle): Block {
  // x goes with align: a centered paragraph has to bring its own x, since the default is the
  // column's left edge.
  const { gap, lineH, most, width = column.width, x = column.left, align = "left", ...words } = style;
  const linesAt = (s: Scale) => {
    const font: Font = { ...words, size: s.font(words.size) };
    return align === "center" ? b.evenLines(text, width, most, font) : b.lines(text, width, most, font);
  };
  // An exact scale breaks the text for real, any other only estimates the lines. Measured text
  // that is empty still holds one row.
  const countAt = (s: Scale) =>
    s.exact
      ? Math.max(1, linesAt(s).length)
      : Math.min(most, estimateTextLines(text, s.font(words.size), width));
  return {
    gap,
    height: (s) => countAt(s) * s.line(lineH),
    draw: (top, s) =>
      b.paragraph(linesAt(s), top, s.line(lineH), { ...words, x, align, size: s.font(words.size) }),
  };
}

/** A short rule across the middle. */
export const rule = (b: Brush, gap: number, width = 96, color = "rgba(196,168,130,0.9)"): Block => ({
  gap,
  height: () => 2,
  draw: (top) => b.box(middle - width / 2, top, width, 2, { fill: color }),
});

interface PanelStyle {
  gap?: number;
  fill: string;
  stroke?: string;
  /** A bar along its left edge. */
  bar?: string;
  padding: number;
}

/** Blocks on a ground of their own. */
export function panel(b: Brush, blocks: Block[], { gap, padding, bar, ...look }: PanelStyle): Block {
  const gapAt = (block: Block, s: Scale) => s.line(block.gap ?? 0);
  // Has to add up just what draw walks through. Unscaled, a padding of 20 and two blocks of 30,
  // the second with a gap of 10, make 40 + 30 + 10 + 30 = 110.
  const height = (s: Scale) =>
    blocks.reduce((sum, block) => sum + gapAt(block, s) + block.height(s), 2 * s.line(padding));
  return {
    gap,
    height,
    draw(top, s) {
      const { left, width } = column;
      b.box(left, top, width, height(s), { radius: 8, ...look });
      const inset = s.line(12);
      if (bar) b.box(left, top + inset, 3, height(s) - 2 * inset, { fill: bar });
      let y = top + s.line(padding);
      for (const block of blocks) {
        y += gapAt(block, s);
        // A block without draw still takes up its height.
        block.draw?.(y, s);
        y += block.height(s);
      }
    },
  };
}
