import { clampFs, wrapMeasured } from "#/share/fitting";
import { lettersWidth } from "./letters";
import type { Sizes } from "./sizes";

/** What a markup renderer knows of style: lengths in pixels of a poster 750 wide, the border inside. */
export interface Style {
  width?: number;
  height?: number;
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
  marginTop?: number;
  marginLeft?: number;
  marginRight?: number;
  paddingTop?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  paddingRight?: number;
  borderWidth?: number;
  borderRadius?: number;
  fontSize?: number;
  lineHeight?: number;
  position?: "absolute" | "relative";
  flexDirection?: "column" | "row";
  alignItems?: "center" | "flex-start";
  justifyContent?: "center" | "space-between";
  textAlign?: "left" | "center" | "right";
  verticalAlign?: "middle";
  fontWeight?: "bold";
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
}

export interface Piece {
  tag: "view" | "text" | "image";
  /** In lower case, its words joined by "-". */
  name: string;
  style: Style;
  text?: string;
  src?: string;
  pieces?: Piece[];
}

/** Some pieces are left out where there is nothing to show. */
export type Pieces = (Piece | "" | false | null | undefined)[];
const shown = (pieces: Pieces) => pieces.filter((piece): piece is Piece => Boolean(piece));

const outerHeight = ({ style: { height = 0, marginTop = 0 } }: Piece) => height + marginTop;
const inFlow = ({ style }: Piece) => style.position !== "absolute";
const paddingsOf = ({ paddingTop = 0, paddingBottom = 0, borderWidth = 0 }: Style) =>
  paddingTop + paddingBottom + 2 * borderWidth;

/** One below the other, as high as they are together. */
export function column(name: string, style: Style, all: Pieces): Piece {
  const pieces = shown(all);
  const inner = pieces.filter(inFlow).reduce((sum, piece) => sum + outerHeight(piece), 0);
  return {
    tag: "view",
    name,
    style: {
      position: "relative",
      flexDirection: "column",
      alignItems: "center",
      height: inner + paddingsOf(style),
      ...style,
    },
    pieces,
  };
}

/** Side by side, as high as the highest. */
export function row(name: string, style: Style, all: Pieces): Piece {
  const pieces = shown(all);
  const inner = Math.max(0, ...pieces.filter(inFlow).map(outerHeight));
  return {
    tag: "view",
    name,
    style: {
      position: "relative",
      flexDirection: "row",
      alignItems: "center",
      height: inner + paddingsOf(style),
      ...style,
    },
    pieces,
  };
}

export const box = (name: string, style: Style): Piece => ({ tag: "view", name, style });
export const image = (name: string, src: string, style: Style): Piece => ({ tag: "image", name, src, style });

/** The text's column on a card. */
export const textWidth = 614;

interface Words {
  width?: number;
  /** Of the line. */
  height: number;
  gap?: number;
  size: number;
  color: string;
  bold?: boolean;
  align?: "left" | "center" | "right";
}

const linesOf = (text: string, most: number, fontSize: number, { width = textWidth, bold }: Words) =>
  wrapMeasured(text, width, most, (part) => lettersWidth(part, fontSize, bold));

/** The largest size at which each of the texts fits into one line. */
export const sizeFor = (texts: string[], width: number, size: number, bold?: boolean) =>
  clampFs(
    Math.min(size, ...texts.map((text) => Math.floor((10 * width) / lettersWidth(text, 1, bold)) / 10)),
  );

const styleOf = (
  s: Sizes,
  { width = textWidth, height, color, bold, align = "center" }: Words,
  fontSize: number,
) => ({
  width,
  height: s.line(height),
  fontSize,
  lineHeight: s.line(height),
  color,
  textAlign: align,
  verticalAlign: "middle" as const,
  ...(bold && { fontWeight: "bold" as const }),
});

/** One line: shrunk first, and cut where that is not enough. Lines that stand together share a size. */
export function line(s: Sizes, name: string, text: string, words: Words, company: string[] = []): Piece {
  const { width = textWidth, gap = 0, size, bold } = words;
  const fontSize = sizeFor([text, ...company], width, s.font(size), bold);
  return {
    tag: "text",
    name,
    text: linesOf(text, 1, fontSize, words)[0] ?? "",
    style: { ...styleOf(s, words, fontSize), marginTop: s.gap(gap) },
  };
}

/** Broken into its lines here, so that its height is known and no word is torn. */
export function paragraph(
  s: Sizes,
  name: string,
  text: string,
  most: number,
  { gap = 0, ...words }: Words,
): Piece {
  const { width = textWidth } = words;
  const fontSize = s.font(words.size);
  const style = styleOf(s, words, fontSize);
  return column(
    name,
    { width, marginTop: s.gap(gap) },
    linesOf(text, most, fontSize, words).map((part) => ({
      tag: "text",
      name: `${name}-line`,
      text: part,
      style,
    })),
  );
}

/** On a ground of its own. */
export const panel = (
  s: Sizes,
  name: string,
  { gap, padding, ...look }: { gap: number; padding: number; backgroundColor: string; borderColor: string },
  pieces: Pieces,
) =>
  column(
    name,
    {
      width: textWidth,
      marginTop: s.gap(gap),
      paddingTop: s.pad(padding),
      paddingBottom: s.pad(padding),
      borderWidth: 1,
      borderRadius: 10,
      ...look,
    },
    pieces,
  );

/** With a bar along its left edge. */
export function barred(piece: Piece, inset: number, backgroundColor: string): Piece {
  const height = (piece.style.height ?? 0) - 2 * inset;
  const bar = box(`${piece.name}-bar`, {
    position: "absolute",
    left: 0,
    top: inset,
    width: 3,
    height,
    backgroundColor,
  });
  return { ...piece, pieces: [...(piece.pieces ?? []), bar] };
}

/** A short rule across the middle. */
export const rule = (s: Sizes, gap: number): Piece =>
  box("card-rule", {
    width: 96,
    height: 2,
    marginTop: s.gap(gap),
    backgroundColor: "rgba(196,168,130,0.9)",
  });
