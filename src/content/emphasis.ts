/**
 * Cuts marked text into styled runs: the keys here are the tags that the token pattern accepts,
 * the values the classes given to their runs.
 */
const classes = { hl: "hl-cinnabar", gold: "hl-gold", strong: "hl-strong" } as const;

export interface TextSegment {
  text: string;
  cls: "" | (typeof classes)[keyof typeof classes];
}

/**
 * A new tag must be added here as well as in classes. The content ends at the first closing brace,
 * so marks can't nest. matchAll throws without the g flag.
 */
const token = /\{\{(hl|gold|strong):([^}]*)\}\}/g;

/** A text with `{{hl:…}}`, `{{gold:…}}` and `{{strong:…}}`, cut into its plain and emphasised runs. */
export function parseSegments(text: string): TextSegment[] {
  const runs: TextSegment[] = [];
  // Where the last mark stopped; the plain run before the next one starts here.
  let end = 0;
  for (const { 0: whole, 1: tag, 2: content = "", index } of text.matchAll(token)) {
    runs.push(
      { text: text.slice(end, index), cls: "" },
      { text: content, cls: classes[tag as keyof typeof classes] },
    );
    end = index + whole.length;
  }
  runs.push({ text: text.slice(end), cls: "" });
  // Drops the empty runs that arise at either end, between adjoining marks or from an empty mark.
  return runs.filter((run) => run.text);
}
