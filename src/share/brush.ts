import { fontsReady, readStyle } from "#/platform/document";
import { splitQuoteLines } from "./accents";
import { clampFs, posterMinFs, wrapEvenly, wrapMeasured } from "./fitting";
import { drawRoundRect } from "./paint";

/** Song for titles and names of things, verse for words that the build doesn't know, Hei for what is read. */
export type Face = "hei" | "song" | "verse";

export const middle = 375;

export interface Font {
  size: number;
  face?: Face;
  /** Hei alone: the other two are always strong. */
  strong?: boolean;
  spacing?: number;
}

export interface Words extends Font {
  color: string;
  /** Of the left edge, the middle or the right one, as `align` says. */
  x?: number;
  align?: "left" | "center" | "right";
  /** Longer words shrink, and are cut where that is not enough. */
  width?: number;
  /** `y` is the middle of the line, not its base. */
  centered?: boolean;
  /** Round the letters, where lines run through them. */
  outline?: string;
  /** Stays in its own script: the initial of a name looks like any other character. */
  own?: boolean;
}

interface Look {
  radius?: number;
  fill?: string | CanvasGradient;
  stroke?: string;
  thickness?: number;
}

/** Writes and draws on a poster, in the app's own faces and in the reader's script. */
export class Brush {
  private readonly faces: Record<Face, string>;
  private readonly known = new Map<string, string[]>();
  private readonly written: Record<Face, string> = { hei: "", song: "", verse: "" };
  private readonly rewrite: (text: string) => string;

  constructor(
    readonly ctx: CanvasRenderingContext2D,
    rewrite: (text: string) => string = String,
  ) {
    // Behind a pictograph it asks for the phone's colored sticker.
    this.rewrite = (text) => rewrite(text).replaceAll("\uFE0F", "");
    const face = (name: Face) => readStyle(`--${name}`) || "serif";
    // Chinese fonts draw the middle dot a whole character wide.
    this.faces = { hei: face("hei"), song: `"LV Dot", ${face("song")}`, verse: `"LV Dot", ${face("verse")}` };
  }

  private setFont({ size, face = "hei", strong, spacing = 0 }: Font) {
    const weight = face === "hei" && !strong ? 400 : 600;
    this.ctx.font = `${weight} ${clampFs(size)}px ${this.faces[face]}`;
    // Older phones don't know it and ignore it.
    this.ctx.letterSpacing = `${spacing}px`;
  }

  /** Until the faces of all that has been written are here; lines are broken anew from then on. */
  async lettersReady() {
    const faces = ["hei", "song", "verse"] as const;
    await Promise.all(faces.map((face) => fontsReady(`600 20px ${this.faces[face]}`, this.written[face])));
    this.known.clear();
  }

  widthOf(text: string, font: Font) {
    this.setFont(font);
    return this.ctx.measureText(this.rewrite(text)).width;
  }

  /** Plans ask for the same lines again and again. */
  private broken(wrap: typeof wrapMeasured, text: string, width: number, most: number, font: Font) {
    const key = JSON.stringify([
      wrap === wrapEvenly,
      text,
      width,
      most,
      font.size,
      font.face,
      font.strong,
      font.spacing,
    ]);
    let lines = this.known.get(key);
    if (!lines) {
      this.setFont(font);
      lines = wrap(text, width, most, (line) => this.ctx.measureText(this.rewrite(line)).width);
      this.known.set(key, lines);
    }
    return lines;
  }

  /** The largest size at which each of the texts fits into one line. */
  sizeFor(texts: string[], width: number, font: Font) {
    const size = clampFs(font.size);
    const widest = Math.max(0, ...texts.map((text) => this.widthOf(text, { ...font, size })));
    return widest > width ? clampFs(Math.floor((2 * size * width) / widest) / 2) : size;
  }

  /** One line. Gives the room it has taken. */
  write(text: string, y: number, words: Words) {
    const { color, x = middle, align = "center", width, centered, outline, own } = words;
    let shown = text;
    let { size } = words;
    if (width !== undefined && this.widthOf(text, words) > width) {
      size = Math.max(posterMinFs, Math.floor((2 * size * width) / this.widthOf(text, words)) / 2);
      shown = wrapMeasured(text, width, 1, (line) => this.widthOf(line, { ...words, size }))[0] ?? "";
    }
    const taken = this.widthOf(shown, { ...words, size });
    const written = own ? shown : this.rewrite(shown);
    this.written[words.face ?? "hei"] += written;
    const { ctx } = this;
    ctx.fillStyle = color;
    ctx.textAlign = align;
    ctx.textBaseline = "alphabetic";
    const base = centered ? y + 0.36 * size : y;
    if (outline) {
      ctx.strokeStyle = outline;
      ctx.lineWidth = 6;
      ctx.lineJoin = "round";
      ctx.strokeText(written, x, base);
    }
    ctx.fillText(written, x, base);
    return taken;
  }

  lines(text: string, width: number, most: number, font: Font) {
    return this.broken(wrapMeasured, text, width, most, font);
  }

  evenLines(text: string, width: number, most: number, font: Font) {
    const lines = this.broken(wrapEvenly, text, width, most, font);
    if (lines.length !== 2) return lines;
    const parts = text.split(/\s· /);
    const halves = parts
      .slice(1)
      .map((_, index) => [parts.slice(0, index + 1), parts.slice(index + 1)].map((half) => half.join(" · ")))
      .map((half) => ({ half, widest: Math.max(...half.map((line) => this.widthOf(line, font))) }))
      .filter(({ widest }) => widest <= width)
      .sort((a, b) => a.widest - b.widest);
    return halves[0]?.half ?? splitQuoteLines(text, width, font.size) ?? lines;
  }

  /** Lines of text, the first one `lineH` below `top`, less what keeps it in the middle of its row. */
  paragraph(lines: string[], top: number, lineH: number, words: Words) {
    const base = top + lineH / 2 + 0.36 * words.size;
    lines.forEach((line, row) => void this.write(line, base + row * lineH, words));
  }

  box(
    x: number,
    y: number,
    width: number,
    height: number,
    { radius = 0, fill, stroke, thickness = 1 }: Look,
  ) {
    const { ctx } = this;
    drawRoundRect(ctx, x, y, width, height, Math.min(radius, width / 2, height / 2));
    if (fill) {
      ctx.fillStyle = fill;
      ctx.fill();
    }
    if (!stroke) return;
    ctx.strokeStyle = stroke;
    ctx.lineWidth = thickness;
    ctx.stroke();
  }

  /** Inside a frame of its own, so that nothing it sets is left behind. */
  aside(draw: (ctx: CanvasRenderingContext2D) => void) {
    this.ctx.save();
    draw(this.ctx);
    this.ctx.restore();
  }
}
