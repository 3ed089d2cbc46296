/*
 * Draws short texts as bordered boxes in one row, measuring ahead so that a closing "…" still
 * finds room when items are left over.
 */
import type { Brush } from "#/share/brush";

export interface Tone {
  bg: string;
  border: string;
  color: string;
}

const size = 16;
const height = 28;
const most = 5;

/** One row of chips. "…" ends it where not all of them fit. */
export function drawChips(b: Brush, items: string[], x: number, top: number, room: number, tone: Tone) {
  const end = x + room;
  const widthOf = (text: string) => b.widthOf(text, { size }) + 20;
  const draw = (text: string, width: number) => {
    b.box(x, top, width, height, { radius: 4, fill: tone.bg, stroke: tone.border });
    b.write(text, top + height / 2, {
      size,
      color: tone.color,
      x: x + width / 2,
      width: width - 16,
      centered: true,
    });
    // Moves the parameter x itself, so the checks in the loop measure from the end of the last
    // chip and its gap.
    x += width + 8;
  };
  for (const [index, item] of items.entries()) {
    const isLast = index === items.length - 1;
    // An item with others behind it also needs room for a gap and the "…" that may have to follow.
    const needed = widthOf(item) + (isLast ? 0 : widthOf("…") + 8);
    // At most five items are drawn. The first is drawn whatever its width, cut to the room there
    // is, so the row does not consist of "…" alone.
    if (index === most || (index > 0 && x + needed > end)) {
      // The last one needs no room behind it.
      if (index < most && isLast && x + widthOf(item) <= end) draw(item, widthOf(item));
      else if (x + widthOf("…") <= end) draw("…", widthOf("…"));
      return;
    }
    draw(item, Math.min(widthOf(item), end - x));
  }
}
