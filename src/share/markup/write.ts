import type { Piece, Style } from "./pieces";

/** What a markup renderer draws: nested elements, and the style of each of their classes. */
export interface Markup {
  wxml: string;
  style: Record<string, Style>;
}

/** Nothing but the beginning of a tag has a meaning in markup. */
const escapeText = (value: unknown) => String(value).replaceAll("<", "＜");

const styleKey = (name: string) => name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());

/** Pieces of one name but different styles are numbered. */
export function writeMarkup(root: Piece, rewrite: (text: string) => string = String): Markup {
  const style: Markup["style"] = {};
  const known = new Map<string, string>();

  function classOf({ name, style: own }: Piece) {
    const look = `${name} ${JSON.stringify(own)}`;
    let found = known.get(look);
    for (let number = 0; !found; number++) {
      const free = number ? `${name}-${number}` : name;
      if (styleKey(free) in style) continue;
      style[styleKey(free)] = own;
      known.set(look, free);
      found = free;
    }
    return found;
  }

  function write(piece: Piece): string {
    const { tag, text, src, pieces = [] } = piece;
    const source = src === undefined ? "" : ` src="${src}"`;
    const content = text === undefined ? pieces.map(write).join("") : escapeText(rewrite(text));
    return `<${tag} class="${classOf(piece)}"${source}>${content}</${tag}>`;
  }
  return { wxml: write(root), style };
}
